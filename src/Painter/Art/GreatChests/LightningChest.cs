/*
 * Paints a chest of pale blue metal as layers of Skia paths, in a space whose middle is x = 200.
 * Two colour ramps go to the base constructor, the properties give the outlines of lid, body and
 * inside, and the overrides add bolts, facets, cracks, corners and a lock. Details for the two
 * sides are written once and go through BothSides. Later strokes cover earlier ones, so the order
 * of calls is part of the picture.
 */
namespace Fortress.Painter.Art;

/// <summary>A block of dark steel that lightning has struck, and never left.</summary>
sealed class LightningChest() : GreatChest(Electrum, Hex("#8E78FF", "#4A2FD0", "#22127A", "#0E0740"))
{
    static readonly SKColor[] Electrum = Hex("#F4FCFF", "#A6DCFF", "#4F86E8", "#16246E", "#79B8FF");
    static readonly SKColor[] Bolt = Hex("#FFFFF0", "#FFEE6A", "#FFB020");
    static readonly SKColor Spark = Hex("#6FD8FF");

    protected override SKPath Lid { get; } = Svg("M18 172L30 92L92 38L150 20H250L308 38L370 92L382 172Z");
    protected override SKPath Body { get; } = Svg("M32 170H368L340 326H60Z");
    protected override SKPath OpenLid { get; } = Svg("M14 150L4 62L74 4L140 -14H260L326 4L396 62L386 150Z");
    /// <summary>
    /// The inside starts 28 below the top of the open lid and 26 in from its lower corners, so a
    /// rim of lid stays visible.
    /// </summary>
    protected override SKPath Inside { get; } = Svg("M40 150L32 74L86 30L148 14H252L314 30L368 74L360 150Z");

    protected override void DrawBehind(SKCanvas canvas)
    {
        foreach (SKPath bolt in BothSides(Svg("M72 62L22 6L54 2L12 -68L98 -8L68 -2L112 50Z")))
        {
            canvas.Line(bolt, 34, Spark.Fade(.55f), blur: 12);
            canvas.Ornament(bolt, Down(Bolt));
        }
    }

    protected override void DrawOnLid(SKCanvas canvas)
    {
        using (canvas.Within(Lid))
        {
            canvas.Fill(Polygon(150, 20, 250, 20, 270, 172, 130, 172), White.Fade(.14f));
            canvas.Fill(Polygon(308, 38, 370, 92, 382, 172, 270, 172, 250, 20), Enamel[3].Fade(.28f));
            canvas.Fill(Polygon(18, 172, 30, 92, 92, 38, 106, 172), White.Fade(.1f));
        }
        // These ribs follow the facets and lie outside the clip, so that they cover the seams: at
        // the bottom the rib runs to 128, the facet to 130.
        foreach (SKPath edge in BothSides(Svg("M150 20L128 172M92 38L74 172")))
            canvas.Metal(edge, Metal, 9, 3);
    }

    protected override void DrawOnBody(SKCanvas canvas)
    {
        // The facets start at 160, above the body's top at 170, and rely on this clip to trim
        // them.
        using (canvas.Within(Body))
        {
            canvas.Fill(Polygon(60, 160, 200, 160, 200, 260, 96, 330), Enamel[0].Fade(.25f));
            canvas.Fill(Polygon(200, 160, 350, 160, 310, 330, 200, 260), Enamel[3].Fade(.3f));
        }
        canvas.Sunk(Body, 22, .6f, 12);
        foreach (SKPath crack in BothSides(Svg("M78 200L104 232L84 246L122 300M104 232L132 226")))
        {
            // The wide glow comes first; drawn second, it would tint the white core.
            canvas.Line(crack, 12, Hex("#9FF0FF").Fade(.6f), blur: 5);
            canvas.Line(crack, 4.5f, White);
        }
    }

    protected override void DrawCorners(SKCanvas canvas)
    {
        foreach (SKPath post in BothSides(Svg("M30 178H70L96 326H54Z")))
            canvas.Casting(post, Metal, 7);
        foreach (SKPath foot in BothSides(Svg("M42 318H104L110 340H36Z")))
            canvas.Casting(foot, Metal, 7);
    }

    protected override void DrawLock(SKCanvas canvas)
    {
        // Drawn around 0, 0 and 172 tall, the bolt stands out 28 above and below the disc of
        // radius 58.
        SKPath bolt = Svg("M14 -86L-52 8H-10L-26 86L52 -18H8L34 -86Z");
        canvas.MetalDisc(0, 0, 58, Metal);
        canvas.Well(Circle(0, 0, 44), Down("#0A0C3A", "#2A2F9E"), 6);
        canvas.Line(bolt, 36, Spark.Fade(.6f), blur: 12);
        canvas.Ornament(bolt, Down(Bolt));
    }
}
