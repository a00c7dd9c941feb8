/*
 * Paints the shield twice: golden with a gate and crossed blades for the app icon, and in dull
 * steel, whole or split, for a lost battle. Both start from the same outline around 0, 0, so
 * `AppIcon` first moves and scales the canvas, while `DullShield` leaves its placing to the
 * caller. `DullShield` cuts every layer with one shared crack, so that two calls give halves that
 * fit together. `Arrow` stands apart and needs only the point it sticks in.
 */
namespace Fortress.Painter.Art;

/// <summary>The shield with the battlement, sign of the game, in units around its middle.</summary>
public static class EmblemArt
{
    static readonly SKColor[] DullSteel = Hex("#F2F7FF", "#B4C4DA", "#7389A6", "#2A3850", "#8296B0");

    static readonly SKPath Shield = Svg("M-330 -168H-286V-208H-266V-248H-246V-288H-206V-248H-186V-208H-166V-168H-81V-222H-54V-276"
        + "H-27V-330H27V-276H54V-222H81V-168H166V-208H186V-248H206V-288H246V-248H266V-208H286V-168H330V100"
        + "C330 250 150 310 0 384C-150 310 -330 250 -330 100Z");
    /// <summary>
    /// Follows the steps of the battlement 24 units further in. Only the dull shield uses it; the
    /// golden one has the plain field below.
    /// </summary>
    static readonly SKPath ShieldInside = Svg("M-306 -144H-256V-164H-246V-184H-236V-204H-216V-184H-206V-164H-196V-144H-51V-178H-34V-212"
        + "H-17V-246H17V-212H34V-178H51V-144H196V-164H206V-184H216V-204H236V-184H246V-164H256V-144H306V100"
        + "C306 236 150 286 0 358C-150 286 -306 236 -306 100Z");
    static readonly SKPath PlainField = Svg("M-298 -122H298V100C298 230 140 282 0 348C-140 282 -298 230 -298 100Z");
    static readonly SKPath Blade = Svg("M0 -534L26.7 -479L22.4 68H-22.4L-26.7 -479Z");
    /// <summary>
    /// A closed area that covers everything left of a jagged line and reaches far beyond the
    /// shield. Intersect therefore keeps the left half and Difference the right one.
    /// </summary>
    static readonly SKPath Crack = Svg("M-700 -700H30L64 -250L-34 -150L46 -40L-58 60L40 160L-30 262L36 420V700H-700Z");

    /// <summary>The icon of the app, 1024 x 1024 units. It has no letters: it must read at 48 pixels.</summary>
    public static void AppIcon(this SKCanvas canvas)
    {
        SKPath card = Round(Box(0, 0, 1024, 1024), 228);
        // Keeps background and beams inside the rounded square; the corners outside it stay
        // untouched.
        using (canvas.Within(card))
        {
            canvas.Fill(card, Down("#1B3FB0", "#16A0B0", "#0A2A6A").At(0, .62f, 1));
            canvas.Haze(512, 560, 640, Hex("#8CFFF0"), .7f);
            canvas.Sunbeams(512, 560, 900, 16, White, .75f, .1f);
            using (canvas.At(512, 540, 1.06f))
            {
                // The blades come first, so the shield hides their lower ends and the crossing.
                canvas.CrossedBlades();
                canvas.GateShield();
            }
            // Most of this oval lies above the icon. What the clip leaves is a faint gloss over
            // background and shield alike.
            canvas.Fill(Oval(512, -210, 812, 550), White.Fade(.09f));
        }
        // A stroke of 32 along a path 16 units inside the edge fills exactly the outer 32 units.
        // The dark line after it runs on the inner border of that frame.
        canvas.Metal(Round(Box(16, 16, 992, 992), 214), GoldMetal, 32, 0);
        canvas.Line(Round(Box(32, 32, 960, 960), 200), 5, Night.Fade(.7f));
    }

    static void CrossedBlades(this SKCanvas canvas)
    {
        foreach (float degrees in (float[])[-48, 48])
        {
            SKPath blade = Blade.Turned(degrees).Placed(0, -18);
            // Shifted 10 down, the dark line shows more below the blade than above. It also sets
            // the second blade off from the first where they cross.
            canvas.Line(blade.Placed(0, 10), 34, Night);
            canvas.Solid(blade, Down("#FFFFFF", "#D3E2F7", "#7C96C0"), 24);
            canvas.Rim(blade, 7, .8f, .4f);
        }
    }

    static void GateShield(this SKCanvas canvas)
    {
        canvas.Shadow(Shield, 30, 24, .7f);
        canvas.Thickness(Shield, 5, 6, 28, "#3A1C06");
        canvas.Solid(Shield, Metal(GoldMetal), 28);
        canvas.Rim(Shield, 9, .95f, .6f, 1.5f);
        // The fill that follows covers the inner half, which leaves a line of 4.5.
        canvas.Line(PlainField, 9, GoldInk);
        canvas.Fill(PlainField, Down("#3F74EA", "#1C3C9E", "#0C1A56"));
        canvas.TileWork(PlainField, 110, Lapis3.Fade(.2f), 4);
        canvas.Sunk(PlainField, 16, .5f, 8);

        SKPath gate = Arch(0, 236, 300, 430);
        // Strokes nest from wide to narrow: half of 34 leaves 17 of gold around the gate, and half
        // of 52 leaves another 9 of dark around that.
        canvas.Line(gate, 52, Night);
        canvas.Line(gate, 34, Metal(GoldMetal));
        canvas.Fill(gate, Down("#FF9A2E", "#FFE27A", "#FFFDF0"));
        canvas.Sunk(gate, 22, .45f, 12);
        SKPath star = Star(0, 86, 104, .68f);
        canvas.Line(star.Placed(0, 8), 22, "#8A3A08");
        canvas.Line(star, 18, "#8A3A08");
        canvas.Fill(star, Down("#D8FFF6", "#2FD8C8", "#0B7F88"));
        canvas.Rim(star, 7, .95f, .5f);
    }

    /// <summary>The dull shield of a lost battle: whole, or one side of the crack (Difference is the right one).</summary>
    public static void DullShield(this SKCanvas canvas, SKPathOp? side = null)
    {
        // Cutting the paths instead of clipping the canvas lets outline and rim run along the
        // broken edge too. Without a side the shape stays whole.
        SKPath Part(SKPath whole) => side is SKPathOp half ? whole.Op(Crack, half) : whole;

        SKPath half = Part(Shield);
        canvas.Shadow(half, 22, 20, .7f);
        canvas.Thickness(half, 5, 6, 18, "#10182E");
        canvas.Solid(half, Metal(DullSteel), 18);
        canvas.Rim(half, 8, .9f, .6f, 1.5f);

        SKPath field = Part(ShieldInside);
        canvas.Fill(field, Down("#4A66A8", "#26397A", "#121C4A"));
        canvas.TileWork(field, 110, Lapis3.Fade(.14f), 4);
        canvas.Sunk(field, 14, .6f, 10);

        // The star lies across the crack, so each half carries a piece of it.
        SKPath star = Part(Star(0, 60, 150, .72f));
        canvas.Line(star.Placed(0, 10), 18, Night);
        canvas.Solid(star, Metal(DullSteel), 14);
        canvas.Rim(star, 6, .9f, .5f);
    }

    /// <summary>An arrow that sticks where x, y is.</summary>
    public static void Arrow(this SKCanvas canvas, float x, float y, float degrees)
    {
        // The origin becomes the point that is hit, and the arrow turns around it. At 0 degrees
        // the shaft stands straight up, from y 0 to -250.
        using var place = canvas.At(x, y, 1, degrees);
        // The dark hole goes under the shaft, so it shows only around the point.
        canvas.Fill(Star(0, -2, 40, .35f, points: 6), Night.Fade(.75f));
        SKPath shaft = Round(Box(-7, -250, 14, 250), 5);
        canvas.Shadow(shaft, 8, 8, .5f);
        canvas.Solid(shaft, Across("#E0A468", "#7A4422"), 9);
        for (int i = 0; i < 3; i++)
        {
            // The edge at the shaft is 22 long, equal to the step, so the three feathers join
            // without gaps. It starts at x 6, just inside the shaft's half width of 7.
            SKPath feather = Svg("M6 -250L34 -272V-250L6 -228Z").Placed(0, i * 22);
            canvas.Solid(feather, i % 2 == 0 ? "#E0485A" : "#F5D9C8", 6);
            canvas.Solid(feather.Mirrored(0), i % 2 == 0 ? "#E0485A" : "#F5D9C8", 6);
        }
    }
}
