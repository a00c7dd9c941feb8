/*
 * Paints a velvet chest in gold, with a halo behind it and a crown on its lid. The outlines are
 * properties, and the overrides paint over them in layers: Quilt lays a lattice of gold lines on
 * lid and body, then bands, shading, legs and paws go on top. Most shapes share the middle x =
 * 200, while the lock is drawn around 0, 0.
 */
namespace Fortress.Painter.Art;

/// <summary>Quilted velvet in gold, on the paws of a lion, before its halo and under its crown.</summary>
sealed class RoyalChest() : GreatChest(GoldMetal, Hex("#FF6A7C", "#C41C46", "#6E0A34", "#36061E"))
{
    protected override SKPath Lid { get; } = Svg("M22 172V112C24 54 74 24 130 20H270C326 24 376 54 378 112V172Z");
    protected override SKPath Body { get; } = Svg("M34 170H366C372 214 366 262 348 322H52C34 262 28 214 34 170Z");
    protected override SKPath OpenLid { get; } = Svg("M18 150L6 64C4 14 60 -10 120 -14H280C340 -10 396 14 394 64L382 150Z");
    protected override SKPath Inside { get; } = Svg("M38 150L30 72C30 34 76 14 126 12H274C324 14 370 34 370 72L362 150Z");

    protected override void DrawBehind(SKCanvas canvas)
    {
        canvas.Glow(200, 70, 215, GoldGlow, .7f);
        // The clip ends at y = 160 (-300 + 460) and cuts the halo, which would otherwise reach 128
        // + 212 = 340. It holds until the method returns; the glow is drawn before it and stays
        // whole.
        using var above = canvas.Within(Box(-200, -300, 800, 460));
        SKPath halo = Star(200, 128, 212, .8f, 20);
        canvas.Solid(halo, Ink.Metal(GoldMetal), 10);
        canvas.Rim(halo, 4, .9f, .5f);
        canvas.Line(Circle(200, 128, 160), 7, GoldMetal[3].Fade(.8f));
    }

    /// <summary>
    /// The name must be a key in icons.json, or the lookup throws. The icon is fitted into the box,
    /// whose lower edge at 30 overlaps the lid's top at 20.
    /// </summary>
    protected override void DrawCrown(SKCanvas canvas) => canvas.Relief("queen-crown", Box(112, -82, 176, 112), GoldMetal, 8);

    protected override void DrawOnLid(SKCanvas canvas)
    {
        Quilt(canvas, Lid);
        foreach (SKPath band in BothSides(Svg("M62 172V100C62 56 80 32 88 20H126C114 36 108 62 108 100V172Z")))
            canvas.Casting(band, Metal, 6);
    }

    protected override void DrawOnBody(SKCanvas canvas)
    {
        Quilt(canvas, Body);
        canvas.Sunk(Body, 22, .6f, 12);
    }

    protected override void DrawCorners(SKCanvas canvas)
    {
        foreach (SKPath leg in BothSides(Svg("M30 178H70C78 218 76 268 92 322H48C30 264 22 220 30 178Z")))
            canvas.Casting(leg, Metal, 7);
        // Paws start at 310 and legs end at 322, so the paws must come second to hide the joint.
        foreach (SKPath paw in BothSides(Svg("M34 340Q28 312 56 310H84Q108 314 104 340Z")))
            canvas.Casting(paw, Metal, 7);
        foreach (SKPath claws in BothSides(Svg("M58 338V324M80 338V324")))
            canvas.Line(claws, 4, GoldInk);
    }

    /// <summary>Pearls.</summary>
    protected override void DrawOnRail(SKCanvas canvas, int place, float x, float y) =>
        canvas.Fill(Circle(x, y, 8), Around(x - 2, y - 3, 10, "#FFFFFF", "#F6E6D2", "#B08A6A"));

    protected override void DrawLock(SKCanvas canvas)
    {
        canvas.MetalStar(0, 0, 68, GoldMetal, .84f);
        canvas.Gem(0, 0, 42, Ruby);
    }

    static void Quilt(SKCanvas canvas, SKPath velvet)
    {
        const float step = 44;
        using var clip = canvas.Within(velvet);
        SKRect area = velvet.Bounds;
        // Each line moves as far sideways as down, which makes 45 degrees: on the body, 170 to
        // 322, the first runs from x = -400 to -248. Starting that far left covers the left edge
        // for velvet up to about 400 high.
        for (float x = -400; x < 800; x += step)
        {
            canvas.Line(x, area.Top, x + area.Height, area.Bottom, 3, GoldMetal[1].Fade(.75f));
            canvas.Line(x + area.Height, area.Top, x, area.Bottom, 3, GoldMetal[1].Fade(.75f));
        }
    }
}
