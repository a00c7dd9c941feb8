/*
 * Paints single large landmarks, one per method, straight onto the shared canvas; no method here
 * calls another, so a scene may use them in whatever order suits its overlaps. Plants, ship,
 * skull, car and throne first open a scope on the canvas that puts the origin at the foot and
 * makes 100 units the asked size, then draw in plain numbers until the scope is disposed. Tent,
 * wheel, coil, tank and mirror work in the place's own coordinates instead. Y grows downward, so
 * upward is negative, and later strokes cover earlier ones, which makes the order of statements
 * part of the picture.
 */
namespace Fortress.Painter.Art;

/// <summary>Large things of one piece, each of which makes a place known from afar.</summary>
sealed partial class Place
{
    /// <summary>A hollow tree as large as a house, with a crown of leaves.</summary>
    public void Trunk(float x, float foot, float height, SKColor bark, SKColor leaves)
    {
        // The scope lasts until the method returns. The crown reaches 102 + 22 = 124 units up, so
        // a trunk of height 400 has leaves up to 496 above its foot.
        using var place = canvas.At(x, foot, height / 100);
        (float X, float Y, float R)[] crown = [(-42, -84, 17), (42, -84, 17), (-26, -96, 19), (26, -96, 19), (0, -102, 22), (-14, -86, 16),
            (14, -86, 16)];
        SKPath trunk = Svg("M-46 0C-32 -4 -26 -16 -24 -34C-24 -50 -34 -60 -46 -72L-40 -76C-30 -66 -22 -64 -16 -72L-18 -90H-8L-4 -74H4"
            + "L8 -90H18L16 -72"
            + "C22 -64 30 -66 40 -76L46 -72C34 -60 24 -50 24 -34C26 -16 32 -4 46 0Z");
        canvas.Solid(trunk, Rounded(bark), 2.6f);
        using (canvas.Within(trunk))
        {
            // Grain follows the waist of the trunk: the line for i = 5 starts at 40, draws in to
            // 20 halfway up and spreads to 35. Invariant formatting is needed because a decimal
            // comma would turn 10.8 into two numbers of the path. Odd negative i leave -1, so the
            // test against 0 still alternates the colours.
            for (int i = -5; i <= 5; i++)
                canvas.Line(Svg(FormattableString.Invariant($"M{i * 8} 0C{i * 3.6f} -20 {i * 4} -40 {i * 7} -80")), 1.1f,
                    (i % 2 == 0 ? Night : bark.Lighter(.5f)).Fade(.35f));
        }
        // Outlines of the whole crown come before its fills. The fills then hide the lines inside
        // neighbouring circles and the inner half of each stroke, leaving one outline 1.3 wide
        // around the crown; in a single loop later outlines would cut across earlier leaves.
        foreach ((float right, float up, float radius) in crown)
            canvas.Line(Circle(right, up, radius), 2.6f, Night);
        foreach ((float right, float up, float radius) in crown)
            canvas.Fill(Circle(right, up, radius), Around(right - 3, up - radius * .6f, radius * 1.7f, leaves.Lighter(.45f), leaves,
                leaves.Darker(.5f)));
    }

    /// <summary>A tent in stripes with a pennant on its top.</summary>
    public float Tent(float x, float foot, float width, float height, SKColor first, SKColor second, int stripes = 9)
    {
        SKPath roof = Svg("M0 -100C8 -76 28 -56 52 -46H-52C-28 -56 -8 -76 0 -100Z").Placed(x, foot, width / 100, height / 100);
        SKPath wall = Svg("M-48 -46H48L50 0H-50Z").Placed(x, foot, width / 100, height / 100);
        // The wall goes first so that the roof laps over it.
        foreach (SKPath cloth in (SKPath[])[wall, roof])
        {
            canvas.Solid(cloth, first, 10);
            using (canvas.Within(cloth))
            {
                // Roof stripes are triangles that meet at the tip. Wall stripes are upright strips
                // whose top only has to lie above the wall, since the clip cuts off the rest.
                float top = cloth == roof ? foot - height : foot - height * 3;
                for (int i = 0; i < stripes; i += 2)
                {
                    // The factor 1.04 matches the roof, which spans 104 units against 100 at the
                    // foot of the wall. With width 200 and 9 stripes, the first runs from x - 104
                    // for 23.1. The cast keeps the division from being a whole-number one, which
                    // would give 0 for every stripe.
                    float left = x + width * 1.04f * (i / (float)stripes - .5f), right = left + width * 1.04f / stripes;
                    canvas.Fill(Polygon(cloth == roof ? x : left, top, cloth == roof ? x : right, top, right, foot, left, foot), second);
                }
                canvas.Fill(cloth, Across(White.Fade(.22f), White.Fade(0), Night.Fade(.45f)));
                canvas.Fill(cloth, Down(Night.Fade(0), Night.Fade(.3f)));
            }
        }
        // Scallops hide the seam between roof and wall: they hang from .47 of the height down to
        // about .41, across the seam at .46. Each takes the colour of the wall stripe below it, so
        // the parity test must agree with the loop above.
        for (int i = 0; i < stripes; i++)
        {
            float middle = x + width * 1.04f * ((i + .5f) / stripes - .5f);
            canvas.Solid(Svg("M-50 0H50V20C50 60 -50 60 -50 20Z")
                .Placed(middle, foot - height * .47f, width * 1.04f / stripes / 100, height * .0012f), i % 2 == 0 ? second : first, 5);
        }
        Knob(x, foot - height, 9);
        return foot - height;
    }

    /// <summary>A wheel of cabins that shine.</summary>
    public void GreatWheel(float x, float y, float radius, SKColor metal, params SKColor[] cabins)
    {
        foreach (float leg in (float[])[-.55f, .55f])
            canvas.Line(x, y, x + radius * leg, y + radius * 1.35f, 14, metal.Darker(.3f));
        // Spokes and cabins use the same step of 30 degrees, so a cabin hangs at the end of each
        // spoke; change both loops together.
        for (int i = 0; i < 12; i++)
            canvas.Line(x, y, OnCircle(x, y, radius, i * MathF.PI / 6).X, OnCircle(x, y, radius, i * MathF.PI / 6).Y, 4, metal);
        canvas.Line(Circle(x, y, radius), 15, Night);
        canvas.Line(Circle(x, y, radius), 8, metal.Lighter(.3f));
        canvas.Line(Circle(x, y, radius * .8f), 4, metal);
        for (int i = 0; i < 12; i++)
        {
            SKPoint cabin = OnCircle(x, y, radius, i * MathF.PI / 6);
            SKColor colour = cabins[i % cabins.Length];
            canvas.Glow(cabin.X, cabin.Y + 12, 40, colour, .5f);
            // The cabin is only moved, never turned, so it hangs upright from the rim wherever it
            // is on the wheel.
            canvas.Solid(Svg("M-18 0H18L14 22H-14Z").Placed(cabin.X, cabin.Y), Down(colour.Lighter(.5f), colour.Darker(.2f)), 6);
        }
        Knob(x, y + 12, 14);
    }

    /// <summary>A sailing ship seen from the side.</summary>
    public void Ship(float x, float foot, float size, float degrees, SKColor wood, SKColor sails)
    {
        using var place = canvas.At(x, foot, size / 100, degrees);
        // Masts end at y = -16, below the deck line at -22, and the hull painted afterwards covers
        // their feet.
        foreach ((float mast, float high) in ((float, float)[])[(-26, 84), (4, 100), (32, 78)])
        {
            canvas.Solid(Rectangle(Box(mast - 1.2f, -high, 2.4f, high - 16)), Across("#D89A5A", "#6A3A1E"), 1.8f);
            for (int i = 0; i < 2; i++)
            {
                // On the mast of 100 the sails start at -95 and -59 with half widths 11 and 14.
                // Each is .31 of the mast high, so the upper one ends at -64 and leaves a gap of
                // 5.
                float top = -high + 5 + i * high * .36f, wide = 11 + i * 3;
                SKPath sail = Svg("M-100 0H100C86 34 92 70 110 100C40 84 -40 84 -110 100C-92 70 -86 34 -100 0Z")
                    .Placed(mast, top, wide / 100, high * .0031f);
                canvas.Solid(sail, Down(sails.Lighter(.4f), sails, sails.Darker(.3f)), 1.8f);
                canvas.Line(mast - wide - 2, top, mast + wide + 2, top, 2.4f, "#6A3A1E");
            }
            canvas.Solid(Svg("M0 0C6 -3 9 3 16 0C13 4 13 6 16 8C9 10 6 5 0 8Z")
                .Placed(mast, -high - 2, .8f), Down("#F05A4A", "#8A1A2A"), 1.6f);
        }
        // The keel lies 8 units below the foot, so the ship sits a little deeper than the y it is
        // given.
        SKPath hull = Svg("M-62 -34L-40 -32L-38 -22H34L38 -36H60C56 -14 48 2 38 8H-34C-46 2 -54 -14 -62 -34Z");
        canvas.Solid(hull, Down(wood.Lighter(.4f), wood, wood.Darker(.6f)), 2.2f);
        using (canvas.Within(hull))
        {
            for (int i = 0; i < 6; i++)
                canvas.Line(-64, -26 + i * 6, 64, -26 + i * 6, .8f, Night.Fade(.35f));
        }
        canvas.Line(-40, -21, 36, -21, 2.4f, LightGold);
        // Window light comes from the place's Lamp, which must be set before the call.
        for (int i = 0; i < 6; i++)
        {
            canvas.Solid(Round(Centred(-30 + i * 12, -11, 6, 6), 1), Down(Lamp.Lighter(.7f), Lamp), 1.6f);
        }
        canvas.Line(-60, -33, -84, -46, 2.6f, "#8A5A34");
    }

    /// <summary>A skull as large as a hill, with light in its eyes; its mouth is the way in.</summary>
    public void Skull(float x, float foot, float width, SKColor bone, SKColor light)
    {
        using var place = canvas.At(x, foot, width / 100);
        SKPath head = Svg("M0 -100C34 -100 52 -78 50 -52C49 -40 44 -36 42 -28L38 -20L30 -18V0H-30V-18L-38 -20L-42 -28"
            + "C-44 -36 -49 -40 -50 -52C-52 -78 -34 -100 0 -100Z");
        canvas.Solid(head, Around(-8, -84, 90, bone.Lighter(.5f), bone, bone.Darker(.55f)), 2.6f);
        canvas.Line(Svg("M10 -99L6 -86L14 -80L8 -70M-30 -88L-24 -80L-30 -74"), 1.1f, Night.Fade(.5f));
        canvas.Rim(head, 1.6f, .7f, .5f, .4f);
        // A factor of -1 mirrors the right eye to the left; the centres of its gradient and glow
        // need the same sign.
        foreach (float way in (float[])[-1, 1])
        {
            SKPath eye = Svg("M6 -46C8 -62 32 -62 36 -50C36 -38 28 -32 20 -32C10 -32 5 -38 6 -46Z").Placed(0, 0, way, 1);
            canvas.Solid(eye, Around(20 * way, -42, 18, light.Lighter(.7f), light, light.Darker(.75f)), 2.4f);
            canvas.Glow(20 * way, -44, 26, light, .55f);
        }
        canvas.Solid(Svg("M0 -36L7 -22H-7Z"), Down("#2A0E1E", "#5A1E2E"), 1.6f);
        SKPath mouth = Arch(0, 0, 32, 19);
        canvas.Solid(mouth, Down(light.Darker(.5f), light, light.Lighter(.7f)), 2.4f);
        // Teeth follow the mouth so that they hang in front of its light.
        for (int i = -3; i <= 3; i++)
            canvas.Solid(Svg("M-3 0H3L2 7H-2Z").Placed(i * 7.6f, -18), Down(bone.Lighter(.7f), bone), 1.3f);
    }

    /// <summary>An old car, seen from the side.</summary>
    public void Car(float x, float foot, float width, SKColor paint)
    {
        using var place = canvas.At(x, foot, width / 100);
        canvas.Fill(Oval(0, 0, 52, 4), Night.Fade(.6f));
        canvas.Solid(Svg("M-50 -8C-52 -20 -44 -24 -30 -24L-26 -40C-25 -43 -23 -44 -20 -44H14C18 -44 20 -42 21 -39L25 -25H42"
            + "C50 -24 52 -18 51 -8Z"),
            Down(paint.Lighter(.4f), paint, paint.Darker(.4f)), 2.6f);
        canvas.Solid(Svg("M-24 -26L-21 -39H-3V-26ZM1 -26V-39H14L19 -26Z"), Down("#FFF3C0", "#E8A84A"), 1.8f);
        canvas.Line(-48, -17, 48, -17, 1.4f, "#DCE6F4");
        // Wheels reach from -17 to 1, just past the foot, so they sit in the shadow painted first.
        foreach (float wheel in (float[])[-31, 31])
        {
            canvas.Solid(Circle(wheel, -8, 9), "#1A1C2C", 2);
            canvas.Fill(Circle(wheel, -8, 4.6f), Metal(Silver));
        }
        // The lamp at the right end shows which way the car faces. The glow goes first to leave
        // the lamp crisp.
        canvas.Glow(52, -16, 26, Hex("#FFE9A0"), .8f);
        canvas.Solid(Circle(49, -16, 3), Hex("#FFFBE0"), 1.6f);
    }

    /// <summary>A coil that throws lightning.</summary>
    public void Coil(float x, float foot, float height, SKColor light)
    {
        canvas.Solid(Polygon(x - 40, foot, x - 28, foot - 34, x + 28, foot - 34, x + 40, foot), Rounded(Hex("#5A7080")), 8);
        // Only the number of windings grows with the height; their size is fixed. A height of 200
        // gives 8 rings, from foot - 40 to foot - 145, and 80 or less gives none.
        for (float y = foot - 40; y > foot - height + 40; y -= 15)
            canvas.Solid(Round(Centred(x, y, 46, 13), 6), Across("#5A2A12", "#D8843A", "#FFE0A0", "#D8843A", "#4A2010"), 5);
        canvas.Glow(x, foot - height, 150, light, .8f);
        canvas.Solid(Oval(x, foot - height + 14, 58, 24), Metal(Silver), 8);
        canvas.Solid(Oval(x, foot - height - 14, 30, 20), Metal(Silver), 7);
    }

    /// <summary>A tank of glass with something in it.</summary>
    public void Tank(float x, float foot, float width, float height, SKColor fluid, string icon)
    {
        SKPath glass = Round(Box(x - width / 2, foot - height, width, height), width * .45f);
        canvas.Glow(x, foot - height / 2, height * .8f, fluid, .55f);
        canvas.Solid(glass, Across(fluid.Darker(.5f), fluid, fluid.Lighter(.6f), fluid, fluid.Darker(.55f)), 10);
        // The icon comes before bubbles and gleam, so that it seems to lie behind the glass.
        canvas.FlatIcon(icon, Centred(x, foot - height * .5f, width * .7f, height * .5f), fluid.Darker(.75f).Fade(.85f));
        // Remainders scatter the bubbles without chance, so the same size gives the same picture.
        // For width 200 and height 400, i = 5 lands at x - 68 + 45 and foot - 30 - 265 with radius
        // 5. Both truncated sizes must be at least 1, as they are divisors.
        for (int i = 0; i < 9; i++)
            canvas.Line(Circle(x - width * .34f + i * 37 % (int)(width * .7f), foot - 30 - i * 53 % (int)(height * .8f), 3 + i % 4 * 2),
                2.5f, White.Fade(.6f));
        canvas.Fill(Round(Box(x - width * .36f, foot - height * .86f, width * .12f, height * .66f), width * .06f), White.Fade(.45f), 3);
        Beam(x, foot, width * 1.16f, 30);
        Beam(x, foot - height + 34, width * 1.1f, 28);
    }

    /// <summary>A sunflower that turns to the reader.</summary>
    public void Sunflower(float x, float foot, float height)
    {
        using var place = canvas.At(x, foot, height / 100);
        // The same stem twice, dark and then narrower in green, leaves an edge of 1.25 on both
        // sides.
        canvas.Line(Svg("M0 0C-4 -30 4 -50 0 -76"), 6.5f, Night);
        canvas.Line(Svg("M0 0C-4 -30 4 -50 0 -76"), 4, "#4AA03A");
        foreach (float way in (float[])[-1, 1])
            canvas.Solid(Svg("M0 -22C10 -40 26 -40 32 -34C26 -22 12 -18 0 -22Z")
                .Placed(0, way * 6, way, 1), Down("#8AD85A", "#2A7A3A"), 2.4f);
        SKPath petal = Svg("M-3 -8C-8 -16 -4 -24 0 -30C4 -24 8 -16 3 -8Z");
        // Two rings of 14 petals, 25.7 degrees apart. The whole-number i / 14 is 0 for the first
        // ring and 1 for the second, which adds 13 degrees and puts the smaller petals into the
        // gaps. Turning must come before the move to -78, while the flower's middle is still the
        // origin.
        for (int i = 0; i < 28; i++)
            canvas.Solid(petal.Placed(0, 0, i < 14 ? 1 : .8f).Turned(i * 360 / 14f + i / 14 * 13)
                .Placed(0, -78), i < 14 ? Down("#FFC83A", "#E07A1A") : Down("#FFF08A", "#FFB82E"), 1.4f);
        canvas.Solid(Circle(0, -78, 10.5f), Around(-2, -82, 13, "#B8703A", "#4A2414"), 2);
        canvas.TileWork(Circle(0, -78, 10), 5, PaleGold.Fade(.4f), .6f);
    }

    /// <summary>A chair for a king.</summary>
    public void Throne(float x, float foot, float height)
    {
        using var place = canvas.At(x, foot, height / 100);
        canvas.Glow(0, -60, 70, GoldGlow, .7f);
        SKPath back = Svg("M-30 0V-70C-30 -84 -16 -86 -12 -94C-8 -90 -4 -92 0 -104C4 -92 8 -90 12 -94C16 -86 30 -84 30 -70V0Z");
        canvas.Solid(back, Metal(Gilt), 3);
        canvas.Rim(back, 1.6f, .9f, .4f, .4f);
        SKPath cushion = Svg("M-20 -14V-64C-20 -76 20 -76 20 -64V-14Z");
        canvas.Solid(cushion, Down("#F05A5A", "#B01E3A", "#5A0A24"), 2);
        canvas.TileWork(cushion, 14, PaleGold.Fade(.5f), .8f);
        canvas.Stud(0, -84, 8);
        // Arms cover the edges of the back, and the seat painted after them covers their inner
        // sides, which gives the order from back to front.
        foreach (float way in (float[])[-1, 1])
        {
            canvas.Solid(Round(Centred(way * 32, -17, 12, 34), 3), Metal(Gilt), 2.4f);
            canvas.Solid(Circle(way * 32, -36, 7.5f), Metal(Gilt), 2.4f);
            canvas.Solid(Circle(way * 30, -72, 5), Around(way * 30, -74, 6, Ruby.Lighter(.7f), Ruby), 2);
        }
        canvas.Solid(Round(Box(-26, -24, 52, 12), 4), Down("#FF7A6A", "#A01A34"), 2.4f);
        canvas.Solid(Rectangle(Box(-30, -12, 60, 12)), Metal(Gilt), 2.4f);
    }

    /// <summary>A mirror in a golden frame, in which the same hall goes on.</summary>
    public void Mirror(float x, float foot, float width, float height, SKColor light)
    {
        SKPath glass = Arch(x, foot, width, height);
        // Strokes lie centred on the edge and the glass then covers their inner halves, so 9 of
        // gold and 4 of dark remain outside the given size.
        canvas.Line(glass, 26, Night);
        canvas.Line(glass, 18, Metal(Gilt));
        canvas.Fill(glass, Down(light.Darker(.45f), light, light.Lighter(.7f)));
        using (canvas.Within(glass))
        {
            // Smaller arches on the same foot make the hall recede: widths .78, .56 and .34,
            // heights .8, .6 and .4, with lines thinning from 6.4 to 3.2.
            for (int i = 1; i < 4; i++)
                canvas.Line(Arch(x, foot, width * (1 - i * .22f), height * (1 - i * .2f)), 8 - i * 1.6f, Metal(Gilt));
            canvas.Fill(Polygon(x - width * .5f, foot - height * .3f, x + width * .1f, foot - height, x + width * .3f, foot - height,
                x - width * .5f, foot - height * .06f), White.Fade(.3f));
        }
        canvas.Sunk(glass, 10, .45f, 8);
    }
}
