/*
 * Paints a tiled chest with a pointed lid, turrets, lit windows and columns. The base constructor
 * gets the ivory and turquoise ramps, and the overrides build up the picture from tile work to
 * castings. Turrets, capitals and columns come from different methods but share the axis x = 41,
 * mirrored by BothSides, so moving one means moving them all.
 */
namespace Fortress.Painter.Art;

/// <summary>A pavilion of turquoise tiles under its dome, light in its windows.</summary>
sealed class TurquoiseChest() : GreatChest(Ivory, Hex("#8CFBEF", "#1FC9C4", "#0A7488", "#063A52"))
{
    static readonly SKColor[] Ivory = Hex("#FFFFFF", "#FFF6E2", "#DCC8A0", "#7C6644", "#F0E0BC");

    protected override SKPath Lid { get; } =
        Svg("M24 172V134C24 96 46 78 84 62C138 40 178 26 200 -8C222 26 262 40 316 62C354 78 376 96 376 134V172Z");

    protected override SKPath Body { get; } = Svg("M40 170H360L352 326H48Z");

    protected override SKPath OpenLid { get; } =
        Svg("M18 150L8 70C12 20 96 4 146 -16C174 -28 190 -42 200 -66C210 -42 226 -28 254 -16C304 4 388 20 392 70L382 150Z");

    protected override SKPath Inside { get; } =
        Svg("M40 150L32 80C36 44 108 28 156 10C178 0 192 -14 200 -30C208 -14 222 0 244 10C292 28 364 44 368 80L360 150Z");

    protected override float CrownSinks => -30;

    protected override void DrawCrown(SKCanvas canvas)
    {
        // The stem runs from -34 to 0 and so overlaps the lid's tip at -8; the star, drawn next,
        // covers its upper end.
        canvas.Solid(Round(Box(192, -34, 16, 34), 6), Ink.Metal(Metal), 7);
        canvas.MetalStar(200, -44, 26, GoldMetal, .7f);
        SKPath dome = Svg("M-25 -28Q-29 -36 -27 -48C-24 -70 -4 -74 0 -94C4 -74 24 -70 27 -48Q29 -36 25 -28Z");
        // The dome is outlined around its own origin. Placed at y = 158, its foot at -28 lands on
        // 130, and the capital, from 127 to 157, is drawn later to cover it.
        foreach (SKPath turret in BothSides(dome.Placed(41, 158)))
            canvas.Casting(turret, TurquoiseMetal, 7);
        foreach (SKPath capital in BothSides(Round(Centred(41, 142, 58, 30), 7)))
            canvas.Casting(capital, Metal, 7);
    }

    protected override void DrawOnLid(SKCanvas canvas)
    {
        canvas.TileWork(Lid, 40, White.Fade(.34f), 2.2f);
        foreach (SKPath rib in BothSides(Svg("M200 -8C150 40 84 80 76 172")))
            canvas.Metal(rib, Metal, 11, 3);
    }

    protected override void DrawOnBody(SKCanvas canvas)
    {
        canvas.TileWork(Body, 40, White.Fade(.3f), 2.2f);
        canvas.Sunk(Body, 22, .6f, 12);
        foreach (SKPath niche in BothSides(Arch(112, 318, 66, 112)))
            canvas.Solid(niche, Ink.Metal(Metal), 6);
        // Window and niche stand on the same line, 318. The window is 20 narrower and 16 lower,
        // which leaves a metal frame of 10 at the sides and 16 above.
        foreach (SKPath window in BothSides(Arch(112, 318, 46, 96)))
            canvas.Well(window, Down("#FF9A2E", "#FFE27A", "#FFFDF0"), 9, 4);
    }

    protected override void DrawCorners(SKCanvas canvas)
    {
        foreach (SKPath column in BothSides(Svg("M18 338V182Q18 176 24 176H58Q64 176 64 182V338Q41 344 18 338Z")))
            canvas.Casting(column, Metal, 7);
        foreach (SKPath foot in BothSides(Round(Box(10, 318, 62, 22), 8)))
            canvas.Casting(foot, Metal, 7);
    }

    protected override void DrawOnRail(SKCanvas canvas, int place, float x, float y)
    {
        // Places 1 to 10 get a star; 0, 11 and anything beyond stay bare.
        if (place is > 0 and < 11)
            canvas.Fill(Star(x, y, 10, .62f), "#128C96");
    }

    protected override void DrawLock(SKCanvas canvas)
    {
        // The radii shrink from 66 to 42 to 36, so a ring of the blue well, 6 wide, shows around
        // the gem.
        canvas.MetalStar(0, 0, 66, Metal, .78f);
        canvas.Well(Circle(0, 0, 42), Down("#0D2A78", "#2F66D8"), 5, 4);
        canvas.Gem(0, 0, 36, Jewel);
    }
}
