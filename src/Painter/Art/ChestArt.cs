/*
 * Draws treasure chests closed, glowing, or open and full of coins, all from one set of fixed
 * paths coloured by a `Make` looked up by rarity. Each public method moves the canvas so that the
 * unit point 200, 340 falls on the caller's x, y, then paints from back to front, since later
 * layers hide the ends of earlier ones. `FullChest` paints coins first and then reuses `Chest`,
 * clipped below the lid. `RaisedLid` is separate and has to be drawn before `FullChest`, at the
 * same place and width, to stand behind it.
 */
namespace Fortress.Painter.Art;

/// <summary>The four chests, drawn in 400 x 340 units, standing on a ground line.</summary>
public static class ChestArt
{
    /// <summary>What a chest is made of: metal, three colours of its wood or enamel, and the stone in its lock.</summary>
    sealed record Make(SKColor[] Metal, SKColor[] Wood, SKColor Stone);

    /// <summary>
    /// A rarity without an entry makes the lookups below throw. Shading picks colours by index:
    /// metal 0 is the light end and 3 the dark one, so a ramp needs at least four colours, and wood
    /// runs from light to dark in exactly the three that are read.
    /// </summary>
    static readonly Dictionary<Rarity, Make> Makes = new()
    {
        [Rarity.Normal] = new(
            Hex("#EAF1FA", "#AEBCCD", "#6E7F95", "#33415A", "#7C8DA5"),
            Hex("#C98A4E", "#97592B", "#5A2F16"), Hex("#7FB2E8")),
        [Rarity.Epic] = new(
            Hex("#FFF3DA", "#E8C9FF", "#A873E8", "#4A1E8C", "#B27CF0"),
            Hex("#8E5BF0", "#5A2AB8", "#2A0F66"), Hex("#D26BFF")),
        [Rarity.Scarce] = new(
            Hex("#FFF1D0", "#FFC48A", "#E2703A", "#7A2412", "#EE8A4C"),
            Hex("#F2505A", "#B81E3C", "#5C0A24"), Hex("#FF3F5F")),
        [Rarity.Legend] = new(
            GoldMetal,
            Hex("#27C9C0", "#0C8490", "#063E52"), Ruby),
    };

    /// <summary>
    /// These paths are built once and shared by every draw, so shift or mirror a copy and never the
    /// path itself. Body starts at y 170 and Lid ends at 172; the overlap leaves no gap at the
    /// seam.
    /// </summary>
    static readonly SKPath Body = Svg("M34 170H366L354 326H46Z");
    static readonly SKPath Lid = Svg("M22 172V118C24 54 74 22 130 18H270C326 22 376 54 378 118V172Z");
    /// <summary>
    /// Straps, corner and foot exist for the left side only; `Fittings` mirrors them at x 200.
    /// </summary>
    static readonly SKPath LidStrap = Svg("M62 172V98C62 56 80 30 86 17H122C110 34 106 60 106 98V172Z");
    static readonly SKPath BodyStrap = Svg("M62 172H106L109 326H65Z");
    static readonly SKPath Corner = Svg("M45.5 326H107.5Q101.5 306 81.5 300Q63.5 292 61.5 268Q57.5 252 42.2 246Z");
    static readonly SKPath Foot = Round(Box(44, 318, 46, 20), 8);
    static readonly SKPath Lock = Svg("M156 140Q200 118 244 140L248 196C246 228 222 240 200 252C178 240 154 228 152 196Z");
    static readonly SKPath Hasp = Svg("M156 172H244L248 206C246 236 222 248 200 260C178 248 154 236 152 206Z");
    /// <summary>
    /// The open lid reaches up to y -14, where the closed one ends at 18; `RaisedLid` lifts the
    /// crown to match.
    /// </summary>
    static readonly SKPath OpenLid = Svg("M18 150L6 64C4 14 60 -10 120 -14H280C340 -10 396 14 394 64L382 150Z");
    static readonly SKPath LidInside = Svg("M38 150L30 72C30 34 76 14 126 12H274C324 14 370 34 370 72L362 150Z");
    static readonly SKPath Horn = Svg("M50 24C4 16 -6 -18 22 -42C16 -12 40 2 82 14Z");

    /// <summary>A closed chest in the middle of x with its feet on y; one that is ready glows.</summary>
    public static void Chest(this SKCanvas canvas, float x, float y, float width, Rarity rarity, bool ready = false)
    {
        Make make = Makes[rarity];
        using var place = canvas.At(x, y, width / 400);
        // Puts the middle of the ground line at the origin, which `At` has just set to x, y. All
        // numbers below are chest units.
        canvas.Translate(-200, -340);
        canvas.Fill(Oval(200, 334, 206, 26), Night.Fade(.6f), 10);
        if (ready)
            canvas.Glow(200, 170, 300, rarity.Colour, .75f);

        // Both outlines come before both fills, so neither dark line runs across the other part.
        // The fills cover the inner half of each stroke.
        canvas.Line(Lid, 14, Night);
        canvas.Line(Body, 14, Night);
        canvas.ChestBody(make, rarity);
        canvas.ChestLid(make, rarity);
        foreach (bool right in (bool[])[false, true])
            canvas.Fittings(make, right);
        // Spans y 154 to 190 and so hides the seam at 170 to 172 and the ends of the straps; it
        // must follow the fittings.
        canvas.Rail(Box(12, 154, 376, 36), make.Metal);
        // Light leaking out just under the rail, whose lower edge is at 190.
        if (ready)
            canvas.Line(26, 191, 374, 191, 5, "#FFF6C0", blur: 3);

        canvas.Casting(Lock, make.Metal, 8);
        // The plain chest shows a keyhole, a circle of radius 15 around 200, 178 with a slit
        // widening below it. The others have a gem there.
        if (rarity == Rarity.Normal)
            canvas.Fill(Svg("M200 163A15 15 0 0 1 208 190.7L214 216H186L192 190.7A15 15 0 0 1 200 163Z"), "#141B2E");
        else
            canvas.Gem(200, 184, 35, make.Stone);
        canvas.Crown(make, rarity);
    }

    /// <summary>The inside of the lid, seen when it stands behind the chest.</summary>
    public static void RaisedLid(this SKCanvas canvas, float x, float y, float width, Rarity rarity)
    {
        Make make = Makes[rarity];
        using var place = canvas.At(x, y, width / 400);
        canvas.Translate(-200, -340);
        // Here the crown is drawn before the lid, which then covers its roots. The inner `using`
        // ends the shift before the lid is painted.
        using (canvas.At(0, rarity == Rarity.Legend ? -42 : -28))
            canvas.Crown(make, rarity);
        canvas.Line(OpenLid, 14, Night);
        // No outline of its own, because the dark line before it already gives one.
        canvas.Casting(OpenLid, make.Metal, 0);
        canvas.Line(LidInside, 5, make.Metal[3].Darker(.4f));
        // Dark at the top and bright yellow at the bottom, as if lit by the coins below.
        canvas.Fill(LidInside, Down(make.Wood[2].Darker(.45f), make.Wood[1], Hex("#FFE9A0")));
        canvas.TileWork(LidInside, 46, make.Metal[0].Fade(.22f));
        canvas.Sunk(LidInside, 16, .7f, 12);
    }

    /// <summary>The chest without its lid: light and coins in its mouth.</summary>
    public static void FullChest(this SKCanvas canvas, float x, float y, float width, Rarity rarity)
    {
        Make make = Makes[rarity];
        // This placement must end before the clip and the call of `Chest`, which both work in the
        // caller's coordinates.
        using (canvas.At(x, y, width / 400))
        {
            canvas.Translate(-200, -340);
            canvas.CoinsInMouth();
        }

        // Cuts away the lid, the crown and the top of the lock. The clip starts .385 * 400 = 154
        // units above the ground, at y 340 - 154 = 186. The strip of the old rail left between 186
        // and 190 disappears under the new rail, which spans 176 to 210.
        using (canvas.Within(Box(x - width, y - width * .385f, width * 2, width)))
            canvas.Chest(x, y, width, rarity);

        using var place = canvas.At(x, y, width / 400);
        canvas.Translate(-200, -340);
        canvas.Rail(Box(8, 176, 384, 34), make.Metal);
        canvas.Line(16, 176, 384, 176, 6, "#FFF6C0", blur: 3);
        // Has the width of the closed lock and reaches lower, to 260 instead of 252, so it hides
        // what the clip left of lock and gem.
        canvas.Casting(Hasp, make.Metal, 8);
        canvas.Gem(200, 210, 28, make.Stone);
    }

    /// <summary>Light and coins that fill an open chest to its rim.</summary>
    internal static void CoinsInMouth(this SKCanvas canvas)
    {
        // Expects a canvas already in chest units. The coins run from x 58 to 342 in an arch: the
        // outer ones lie at y 170, the middle one at 170 - 22 = 148, and odd ones sit 10 lower.
        // The chest drawn afterwards hides their lower parts.
        canvas.Solid(Oval(200, 164, 176, 42), Down("#FFB53A", "#FFF3B8", "#FFFFFF"));
        for (int i = 0; i < 13; i++)
            canvas.Coin(58 + i / 12f * 284, 170 - MathF.Sin(i / 12f * MathF.PI) * 22 + i % 2 * 10, 22);
    }

    static void ChestBody(this SKCanvas canvas, Make make, Rarity rarity)
    {
        canvas.Fill(Body, Down(make.Wood[2], make.Wood[1], make.Wood[1].Mix(make.Wood[2], .5f)).At(0, .35f, 1));
        // The seams divide the body, y 170 to 326, into four planks of 39 units.
        if (rarity == Rarity.Normal)
            canvas.Planks(Body, [209, 248, 287]);
        else
            canvas.TileWork(Body, 52, make.Metal[1].Fade(.4f), 2.4f);
        canvas.Sunk(Body, 22, .6f, 12);
    }

    static void ChestLid(this SKCanvas canvas, Make make, Rarity rarity)
    {
        canvas.Fill(Lid, Down(make.Wood[0].Lighter(.35f), make.Wood[0], make.Wood[1], make.Wood[2]).At(0, .22f, .68f, 1));
        // Visible planks get narrower towards the top, about 42, 38, 32 and 24 units above the
        // rail, which makes the lid look rounded.
        if (rarity == Rarity.Normal)
            canvas.Planks(Lid, [42, 74, 112]);
        else
            canvas.TileWork(Lid, 52, make.Metal[0].Fade(.42f), 2.4f);
        using (canvas.Within(Lid))
            canvas.Fill(Oval(200, 30, 150, 24), White.Fade(.28f), 10);
        canvas.Rim(Lid, 5, .75f, .4f, 1.5f);
    }

    static void Planks(this SKCanvas canvas, SKPath wood, float[] seams)
    {
        // The seams run from 20 to 380, wider than the wood, and rely on this clip to end at its
        // slanted sides.
        using var clip = canvas.Within(wood);
        foreach (float y in seams)
        {
            canvas.Line(20, y, 380, y, 4, Hex("#2E1608").Fade(.75f));
            // A light line right below the dark one makes the seam look like a groove.
            canvas.Line(20, y + 3.5f, 380, y + 3.5f, 2, Hex("#F0BC84").Fade(.35f));
        }
    }

    /// <summary>Straps with rivets, corner plate and foot of one side.</summary>
    static void Fittings(this SKCanvas canvas, Make make, bool right)
    {
        // Mirrors the shape and not the canvas, so shadows and gradients keep their direction on
        // both sides.
        SKPath Side(SKPath shape) => right ? shape.Mirrored(200) : shape;

        SKColor[] metal = make.Metal;
        canvas.Casting(Side(LidStrap), metal, 6);
        canvas.Solid(Side(BodyStrap), Down(metal[3], metal[2], metal[1], metal[2]).At(0, .25f, .5f, 1), 6);
        canvas.Rim(Side(BodyStrap), 3, .6f, .5f);
        // Two rivets for the lid strap and two for the body strap. The latter slants inwards,
        // hence x 86 instead of 84.
        foreach (float y in (float[])[60, 120, 212, 270])
            canvas.Rivet(Side(Circle(y > 180 ? 86 : 84, y, 6.5f)), metal);

        canvas.Solid(Side(Foot), Down(metal[1], metal[2], metal[3]), 6);
        canvas.Rim(Side(Foot), 3, .8f);
        // Painted after strap and foot, because it covers the lower end of the one and the top of
        // the other.
        canvas.Solid(Side(Corner), Down(metal[..4]), 5);
        canvas.Rim(Side(Corner), 3);
        canvas.Rivet(Side(Circle(61.5f, 313, 6)), metal);
    }

    internal static void Rivet(this SKCanvas canvas, SKPath head, SKColor[] metal)
    {
        // The dark copy 2 units lower shows as a crescent under the head.
        canvas.Fill(head.Placed(0, 2), Night.Fade(.7f));
        canvas.Fill(head, Down(metal[0].Lighter(.4f), metal[3]));
    }

    /// <summary>The bar over the seam of lid and body.</summary>
    internal static void Rail(this SKCanvas canvas, SKRect box, SKColor[] metal)
    {
        canvas.Casting(Round(box, 8), metal, 7);
        canvas.Line(box.Left + 8, box.MidY, box.Right - 8, box.MidY, 2, metal[3].Fade(.6f));
        canvas.Line(box.Left + 8, box.MidY + 2, box.Right - 8, box.MidY + 2, 1.5f, metal[0].Fade(.6f));
    }

    internal static void Casting(this SKCanvas canvas, SKPath shape, SKColor[] metal, float outline)
    {
        // The order matters: the metal covers the shadow, and the rim lies on the metal.
        canvas.Shadow(shape, 8, 7, .7f);
        canvas.Solid(shape, Metal(metal), outline);
        canvas.Rim(shape, 4, .95f, .5f);
    }

    /// <summary>What grows out of the lid of the better chests: horns, spikes, or wings and a crown.</summary>
    static void Crown(this SKCanvas canvas, Make make, Rarity rarity)
    {
        // A normal chest matches no branch and gets nothing.
        if (rarity == Rarity.Epic)
        {
            foreach (SKPath horn in (SKPath[])[Horn, Horn.Mirrored(200)])
                canvas.Ornament(horn, Metal(make.Metal));
        }
        else if (rarity == Rarity.Scarce)
        {
            float[] heights = [28, 38, 52, 38, 28];
            // Spikes are 30 wide and 40 apart; the middle one stands on 185 to 215 with its tip at
            // 200, -32.
            for (int i = 0; i < heights.Length; i++)
                canvas.Ornament(Polygon(105 + i * 40, 20, 120 + i * 40, 20 - heights[i], 135 + i * 40, 20), Down(make.Metal[..3]));
        }
        else if (rarity == Rarity.Legend)
        {
            for (int i = 0; i < 3; i++)
            {
                // Each further feather is shorter, further out and lower, and overlaps the one
                // before: the tips are at 384, -42, then 398, -10, then 412, 22.
                SKPath feather = Svg($"M-26 8C4 -4 26 {-38 + 6 * i} 34 {-62 + 14 * i}C50 -20 34 16 -6 26Z")
                    .Placed(350 + i * 14, 20 + i * 18);
                canvas.Ornament(feather, Metal(make.Metal));
                canvas.Ornament(feather.Mirrored(200), Metal(make.Metal));
            }
            canvas.Relief("crown", Box(142, -32, 116, 62), GoldMetal, 6);
            canvas.Gem(200, 6, 12, Ruby);
        }
    }

    internal static void Ornament(this SKCanvas canvas, SKPath shape, Ink ink)
    {
        canvas.Solid(shape, ink);
        canvas.Rim(shape, 3, .9f, .5f);
    }
}
