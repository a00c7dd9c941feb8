/*
 * Draws pieces of landscape onto the canvas of the Place, each at an x and mostly on a foot line,
 * from which heights are subtracted because y grows downwards. Many shapes are drawn 100 units
 * high and scaled to the height asked for. What is called later lies on top, so a scene has to go
 * from far to near. Variation comes from generators with set seeds or from remainders of the loop
 * counter, so a call with the same arguments gives the same picture. Rock and Island return the
 * height of their top, on which a caller can set other things.
 */
namespace Fortress.Painter.Art;

/// <summary>What grows, flows and burns.</summary>
sealed partial class Place
{
    /// <summary>
    /// 200 wide with its flat side on the origin; Cloud divides by that 200.
    /// </summary>
    static readonly SKPath Puff = Svg("M-100 0C-108 -28 -74 -44 -56 -34C-50 -66 -4 -74 12 -48C30 -64 66 -52 64 -28C92 -32 108 -12 100 0Z");

    /// <summary>Mountains from edge to edge, each with a bright and a dark side.</summary>
    public void Range(float foot, float rise, float wide, int seed, string top, string bottom, bool snow = false)
    {
        // Each peak takes three numbers, for place, width and height, so another draw in between
        // would change the mountains after it. The centres are at most .82 of wide apart and each
        // foot is at least wide across, which leaves no gaps in the range. The loop advances by
        // wide, which must be above zero or it would not end.
        var random = new Random(seed);
        for (float x = -Edge; x < Edge + wide; x += wide * .62f)
            Peak(x + wide * .2f * random.NextSingle(), foot, wide * (1 + .5f * random.NextSingle()),
                rise * (.6f + .4f * random.NextSingle()), top, bottom, snow);
    }

    /// <summary>One mountain, perhaps with snow on it.</summary>
    public void Peak(float x, float foot, float width, float height, string top, string bottom, bool snow = true)
    {
        // The data is written for a box of 100 by 100 and stretched separately in each direction:
        // a width of 300 and a height of 200 give factors of 3 and 2.
        SKPath Shape(string data) => Svg(data).Placed(x, foot, width / 100, height / 100);
        SKPath all = Shape("M-50 0L-36 -18L-30 -31L-21 -50L-16 -57L-9 -84L-5 -98L-1 -95L3 -100L7 -94L11 -78L17 -63L21 -51L30 -32L37 -17"
            + "L50 0Z");
        SKColor shade = Hex(bottom).Mix(Hex("#2A3AA8"), .5f);
        canvas.Fill(all, Down(top, bottom));
        // Holds to the end of the method, so snow, shade and ridges may run past the outline, as
        // the snow does with its corners at -110.
        using var clip = canvas.Within(all);
        if (snow)
            canvas.Fill(Shape("M-40 -46L-24 -52L-21 -40L-17 -56L-13 -34L-9 -58L-4 -28L0 -54L5 -38L9 -60L14 -34L18 -54L22 -44L34 -50"
                + "L40 -110H-40Z"), Down("#FFFFFF", "#F4F8FF", "#C4DCF8"));
        // Its zigzag left edge is the crest between the bright and the dark side; the rest of the
        // shape reaches beyond the mountain and is cut off.
        canvas.Fill(Shape("M3 -100L1 -82L7 -66L3 -48L11 -30L8 -14L16 0H60V-110Z"), shade.Fade(.45f));
        foreach (string ridge in (string[])["M-5 -96L-12 -66L-10 -44L-20 -22L-18 0H-27L-25 -24L-17 -46L-17 -62Z",
            "M-2 -80L-5 -50L-1 -30L-8 0H-13L-9 -30L-10 -52Z", "M9 -80L17 -50L16 -34L28 0H21L13 -30L14 -50Z",
            "M-28 -36L-32 -20L-42 0H-48L-36 -18Z"])
            canvas.Fill(Shape(ridge), shade.Fade(.3f));
    }

    /// <summary>A rock with steep sides and a flat top; returns the height of its top.</summary>
    public float Rock(float x, float foot, float width, float height, int seed, SKColor colour)
    {
        // The numbers are used in a fixed order, first the left side, then the right, then the
        // facets. Keep it, or a known seed gives another rock.
        var random = new Random(seed);
        // Moves a point sideways by up to 4.5 percent of the width.
        float Bump() => (random.NextSingle() - .5f) * width * .09f;
        float half = width / 2;
        const int Steps = 6;
        // Six points from foot to top, each drawn in by a further 3.5 percent of the half width.
        // Dividing by Steps - 1 puts the last exactly at the top: for a height of 100 they rise by
        // 0, 20, 40, 60, 80 and 100. Only x is shaken, so the top stays level and agrees with the
        // value returned.
        SKPoint[] left = [.. Enumerable.Range(0, Steps).Select(i =>
            new SKPoint(x - half * (1 - .035f * i) + Bump(), foot - height * i / (Steps - 1)))];
        SKPoint[] right = [.. Enumerable.Range(0, Steps).Select(i =>
            new SKPoint(x + half * (1 - .035f * i) + Bump(), foot - height * i / (Steps - 1)))];
        // The right side is reversed so that the outline goes up on the left, across the top and
        // down on the right; without that it would cross itself.
        SKPath rock = Polygon(left.Concat(right.Reverse()));
        canvas.Solid(rock, Across(colour.Lighter(.2f), colour, colour.Darker(.5f)), 10);
        using (canvas.Within(rock))
        {
            // About one facet for each 46 units of width, light and dark by turns. They may start
            // near the edge or end below the foot, because the clip trims them.
            for (int i = 0; i < width / 46; i++)
            {
                float at = x - half + width * random.NextSingle(), up = foot - height * (.25f + .75f * random.NextSingle()),
                    wide = 14 + 22 * random.NextSingle();
                float down = up + height * (.15f + .35f * random.NextSingle());
                canvas.Fill(Polygon(at, up, at + wide, up + 14, at + wide * .8f, down, at - wide * .3f, down - 20),
                    (i % 2 == 0 ? White : Night).Fade(.15f));
            }
            canvas.Fill(Box(x - half * 1.2f, foot - height * .4f, width * 1.2f, height * .4f), Down(Night.Fade(0), Night.Fade(.35f)));
        }
        // Stands after the clipped block, so that the rim of light is not cut by it.
        canvas.Rim(rock, 7, .55f, .3f);
        return foot - height;
    }

    /// <summary>Grass or snow that hangs over the edge of a rock.</summary>
    public void Turf(float x, float foot, float width, SKColor colour)
    {
        // Blades are about 26 wide but there are at least three: a width of 130 gives 5, and a
        // width of 50 gives 3 rather than 1.
        int count = Math.Max(3, (int)(width / 26));
        SKPath turf = Built(path =>
        {
            path.MoveTo(x - width / 2, foot - 8);
            path.LineTo(x + width / 2, foot - 8);
            // Walks back from the right end to the left, since the path has just drawn the upper
            // edge from left to right.
            for (int i = count; i > 0; i--)
            {
                float right = x - width / 2 + width * i / count;
                // The remainder varies the depth without a generator: for i from 5 down to 1 the
                // control points lie 16, 37, 23, 44 and 30 below the foot. The curve itself hangs
                // down about half as far.
                path.QuadTo(right - width / count / 2, foot + 16 + i * 7 % 5 * 7, right - width / count, foot);
            }
            path.Close();
        });
        canvas.Solid(turf, Down(colour.Lighter(.35f), colour.Darker(.15f)), 7);
    }

    /// <summary>A round tree, as olives and oaks are.</summary>
    public void Tree(float x, float foot, float height, SKColor leaves, SKColor? fruit = null)
    {
        using var place = canvas.At(x, foot, height / 100);
        canvas.Solid(Svg("M-6 0C-2 -20 -4 -34 -12 -46L-6 -50L0 -38L8 -52L13 -48C5 -34 4 -18 8 0Z"), Across("#8A5A34", "#4A2A1A"), 4);
        (float X, float Y, float R)[] tufts = [(-24, -52, 19), (24, -54, 20), (-11, -70, 22), (14, -74, 21), (0, -54, 20)];
        // All outlines come before the first fill, so the fills hide the lines inside and the
        // tufts read as one crown with a single edge.
        foreach ((float right, float up, float radius) in tufts)
            canvas.Line(Circle(right, up, radius), 4, Night);
        foreach ((float right, float up, float radius) in tufts)
            canvas.Fill(Circle(right, up, radius), Around(right - 4, up - 10, radius * 1.5f, leaves.Lighter(.35f), leaves,
                leaves.Darker(.45f)));
        // Without a fruit colour the condition fails at once and nothing is drawn. The remainders
        // scatter the fruit over the crown: number 3 lands at x = -15 and y = -57.
        for (int i = 0; i < 11 && fruit is SKColor colour; i++)
            canvas.Fill(Circle(-34 + i * 29 % 68, -46 - i * 17 % 40, 2.6f), colour);
    }

    /// <summary>A fir in four tiers.</summary>
    public void Fir(float x, float foot, float height, SKColor green)
    {
        using var place = canvas.At(x, foot, height / 100);
        canvas.Fill(Box(-3, -12, 6, 12), "#3A2216");
        // Goes from the lowest and widest tier upwards, so each covers the top of the one before.
        // Tiers are 36 high but only 19 apart; the last one ends at -101, which makes the tree as
        // high as asked.
        for (int i = 0; i < 4; i++)
        {
            float wide = 27 - i * 5.4f, low = -8 - i * 19;
            SKPath tier = Built(path =>
            {
                path.MoveTo(0, low - 36);
                path.QuadTo(wide * .4f, low - 12, wide, low);
                path.QuadTo(0, low + 8, -wide, low);
                path.QuadTo(-wide * .4f, low - 12, 0, low - 36);
                path.Close();
            });
            canvas.Solid(tier, Across(green.Lighter(.25f), green, green.Darker(.5f)), 3);
        }
    }

    /// <summary>A bare tree that leans; a negative width looks the other way.</summary>
    public void BareTree(float x, float foot, float height, SKColor bark, float way = 1) =>
        canvas.Solid(Svg("M-7 0C-3 -20 -8 -38 -2 -54C-14 -60 -24 -62 -32 -76C-22 -70 -14 -68 -4 -66C-6 -80 -14 -88 -14 -100"
            + "C-8 -90 0 -84 3 -74"
            + "C10 -82 14 -90 26 -96C18 -84 12 -74 8 -60C18 -62 26 -60 36 -68C28 -54 16 -52 7 -46C4 -30 5 -14 11 0Z")
            .Placed(x, foot, height / 100 * way, height / 100), Across(bark.Lighter(.25f), bark.Darker(.4f)), 6);

    public void Palm(float x, float foot, float height, float way = 1)
    {
        using var place = canvas.At(x, foot, height / 100);
        // Mirrors the palm about its own foot when way is -1; it follows the placing, so x itself
        // is not mirrored.
        canvas.Scale(way, 1);
        canvas.Solid(Svg("M-5 0C-2 -30 4 -56 14 -82L20 -80C12 -54 8 -28 7 0Z"), Across("#C48A50", "#6A4024"), 3.5f);
        SKPath leaf = Svg("M0 0C10 -14 32 -14 44 8C36 4 30 4 26 6C20 0 10 0 0 0Z");
        // The turns are in drawing order, not sorted: the leaf at -88, nearly upright, comes last
        // and lies over the others. They all start at the tip of the trunk.
        foreach (float turn in (float[])[-170, 150, -10, 25, -125, -50, -88])
            canvas.Solid(leaf.Turned(turn).Placed(17, -82), Down("#8ADB6A", "#2A8A4A"), 3.5f);
        canvas.Solid(Circle(14, -78, 4), "#8A5A34", 3);
    }

    /// <summary>
    /// One factor scales both directions, so the width follows from the height.
    /// </summary>
    public void Cypress(float x, float foot, float height, SKColor green) =>
        canvas.Solid(Svg("M0 -100C13.5 -60 19.5 -20 7.5 0H-7.5C-19.5 -20 -13.5 -60 0 -100Z").Placed(x, foot, height / 100),
            Across(green.Lighter(.2f), green, green.Darker(.55f)), 7);

    /// <summary>A cloud, lit from above.</summary>
    public void Cloud(float x, float y, float width, string colour, float alpha = 1)
    {
        // The y given is the flat underside. Below, the colour keeps a quarter of alpha, so the
        // cloud dissolves downwards instead of ending in a hard line.
        SKPath cloud = Puff.Placed(x, y, width / 200);
        SKColor white = Hex(colour);
        canvas.Fill(cloud, Down(white.Lighter(.6f).Fade(alpha), white.Fade(alpha), white.Fade(alpha * .25f)));
    }

    /// <summary>A bank of mist from edge to edge.</summary>
    public void Mist(float y, float height, string colour, float alpha = .7f)
    {
        SKColor mist = Hex(colour);
        // y is the middle of the bank, which reaches height both above and below it. The mist is
        // densest there and fades to nothing at both edges.
        canvas.Fill(Box(-Edge, y - height, Edge * 2, height * 2), Down(mist.Fade(0), mist.Fade(alpha), mist.Fade(0)));
    }

    /// <summary>Water, lava or light that falls, with spray at its foot.</summary>
    public void Fall(float x, float top, float foot, float width, string colour)
    {
        SKColor water = Hex(colour);
        // Scaled by the distance from top to foot, so foot must be the larger of the two. The
        // stream widens from 80 to 100 percent of width.
        SKPath fall = Svg("M-40 0C-44 30 -50 70 -50 100H50C50 70 44 30 40 0Z").Placed(x, top, width / 100, (foot - top) / 100);
        canvas.Solid(fall, Down(water.Lighter(.6f), water, water.Lighter(.35f)), 7);
        // The six streaks spread from .325 of the width at the top to .375 at the foot, which
        // keeps them inside the stream. The remainders stagger their ends so that they do not line
        // up.
        for (int i = 0; i < 6; i++)
            canvas.Line(x + (i - 2.5f) * width * .13f, top + 8 + i * 37 % 50, x + (i - 2.5f) * width * .15f, foot - i * 23 % 60, 3,
                White.Fade(.55f));
        // Glow and foam come last to cover the straight lower edge of the stream.
        canvas.Glow(x, foot, width * 1.3f, water.Lighter(.4f), .6f);
        for (int i = -2; i <= 2; i++)
            canvas.Fill(Circle(x + i * width * .24f, foot + 2, width * .17f), White.Fade(.55f), 3);
    }

    /// <summary>Still water before the ground, which throws back the light.</summary>
    public void Water(float top, float foot, string colour)
    {
        SKColor water = Hex(colour);
        canvas.Fill(Box(-Edge, top, Edge * 2, foot - top), Down(water.Lighter(.45f), water, water.Darker(.45f)));
        // The fixed seed keeps the glints in place from one drawing to the next.
        var random = new Random(3);
        for (int i = 0; i < 90; i++)
        {
            // Keeps the glints 6 below the upper edge and 4 above the lower one.
            float y = top + 6 + (foot - top - 10) * random.NextSingle(), x = (random.NextSingle() - .5f) * Edge * 2,
                wide = 16 + 60 * random.NextSingle();
            canvas.Fill(Oval(x, y, wide, 2.2f), White.Fade(.15f + .3f * random.NextSingle()));
        }
    }

    /// <summary>Tongues of fire side by side.</summary>
    public void Flames(float x, float foot, float width, float size)
    {
        // One tongue for each 46 units at size 1, and at least one: a width of 300 gives 6. Size
        // must be above zero, because it is a divisor. The flame is some 70 wide, so neighbours
        // overlap.
        int count = Math.Max(1, (int)(width / (size * 46)));
        for (int i = 0; i < count; i++)
        {
            // Centres the row on x: six tongues stand at -115 to 115 for size 1. The 2f matters,
            // as a whole-number division would shift an even number of tongues by half a step. The
            // sizes vary between .8 and 1.28.
            using var place = canvas.At(x + (i - (count - 1) / 2f) * size * 46, foot, size * (.8f + i * 7 % 5 * .12f));
            canvas.Fire(0, 0);
        }
    }

    /// <summary>A crystal or a block of ice on its end, leaning by degrees.</summary>
    public void Crystal(float x, float foot, float width, float height, SKColor colour, float degrees = 0)
    {
        // The lean belongs to the placing, so the glow and the facets below turn together with the
        // body.
        using var place = canvas.At(x, foot, 1, degrees);
        SKPath Shape(string data) => Svg(data).Placed(0, 0, width / 100, height / 100);
        SKPath all = Shape("M-34 6L-50 -70L-6 -100L50 -64L34 6Z");
        canvas.Glow(0, -height * .5f, height * .6f, colour, .3f);
        canvas.Solid(all, Down(colour.Lighter(.6f), colour, colour.Darker(.4f)), 8);
        // The three facets share corners with the outline and with one another, such as (-16, -60)
        // and (18, -56). What they leave free shows the body as the front face. Move a corner in
        // each path that uses it.
        canvas.Fill(Shape("M-34 6L-50 -70L-16 -60L-10 6Z"), Down(colour.Lighter(.85f), colour.Lighter(.2f)));
        canvas.Fill(Shape("M34 6L50 -64L18 -56L14 6Z"), Down(colour.Darker(.1f), colour.Darker(.5f)));
        canvas.Fill(Shape("M-50 -70L-6 -100L50 -64L18 -56L-16 -60Z"), colour.Lighter(.75f));
    }

    /// <summary>A bunch of crystals.</summary>
    public void Crystals(float x, float foot, float size, SKColor colour)
    {
        // The two leaning ones come first, then the tallest before them, and last a small one that
        // stands 4 lower and so looks nearest.
        Crystal(x - size * .3f, foot, size * .24f, size * .6f, colour, -22);
        Crystal(x + size * .3f, foot, size * .26f, size * .7f, colour, 20);
        Crystal(x, foot, size * .34f, size, colour, -2);
        Crystal(x + size * .14f, foot + 4, size * .2f, size * .4f, colour.Lighter(.2f), 10);
    }

    /// <summary>Small things strewn over the ground beside the floor, nearer ones larger.</summary>
    public void Strewn(int count, int seed, Action<float, float, float> thing)
    {
        var random = new Random(seed);
        for (int i = 0; i < count; i++)
        {
            // Runs from far to near, so nearer things cover farther ones. With a count of 10 the
            // first gets foot 13.5 and size .535, the last foot 184.5 and size 1.165. Only x is
            // random, within .8 of Edge on either side.
            float depth = (i + .5f) / count;
            thing((random.NextSingle() - .5f) * Edge * 1.6f, 4 + depth * 190, .5f + depth * .7f);
        }
    }

    /// <summary>Flowers or grass in a meadow.</summary>
    public void Meadow(int count, SKColor flower, SKColor stalk) => Strewn(count, 8, (x, foot, size) =>
    {
        canvas.Line(x, foot, x + 2, foot - 22 * size, 3.5f * size, stalk);
        // A larger dark disc beneath the blossom serves as its outline. Each measure is multiplied
        // by size so that distant flowers keep their proportions.
        canvas.Fill(Circle(x + 2, foot - 26 * size, 10 * size), Night.Fade(.5f));
        canvas.Fill(Circle(x + 2, foot - 27 * size, 8.5f * size), Down(flower.Lighter(.3f), flower.Darker(.15f)));
        canvas.Fill(Circle(x + 2, foot - 26 * size, 3 * size), Night.Fade(.75f));
    });

    /// <summary>
    /// A single outline runs around the trunk and both arms, so no seams show where they join.
    /// </summary>
    public void Cactus(float x, float foot, float height) =>
        canvas.Solid(Svg("M-9 0V-40H-20C-30 -40 -32 -48 -32 -56V-70C-32 -78 -20 -78 -20 -70V-54H-9V-90C-9 -104 9 -104 9 -90V-40H20V-60"
            + "C20 -68 32 -68 32 -60V-42C32 -32 28 -26 20 -26H9V0Z")
            .Placed(x, foot, height / 100), Across("#8AD06A", "#3A9A5A", "#14503E"), 8);

    /// <summary>A dry bush that the wind rolls about.</summary>
    public void Tumbleweed(float x, float foot, float radius)
    {
        canvas.Fill(Oval(x, foot, radius, radius * .3f), Night.Fade(.4f));
        // Five ellipses, from .3 to .9 of the radius in height, are each turned by a further 40
        // degrees about their own middle. They are then lifted by one radius, so that the ball
        // rests on its foot.
        for (int i = 0; i < 5; i++)
            canvas.Line(Oval(0, 0, radius, radius * (.3f + .15f * i)).Turned(i * 40)
                .Placed(x, foot - radius), 2.5f, i % 2 == 0 ? "#8A5A2A" : "#E0B870");
    }

    /// <summary>A rib of something that was very large.</summary>
    public void Rib(float x, float foot, float height, float way) =>
        canvas.Solid(Svg("M-7 0C22 -30 26 -74 -22 -100C8 -68 4 -32 -19 0Z")
            .Placed(x, foot, height / 100 * way, height / 100), Across("#FFF6DE", "#E8CFA0", "#8A6A5A"), 9);

    /// <summary>
    /// The hat comes after the stalk and hides its upper end; the spots follow the hat.
    /// </summary>
    public void Toadstool(float x, float foot, float height)
    {
        using var place = canvas.At(x, foot, height / 100);
        canvas.Glow(0, -60, 90, Hex("#FF8A5A"), .35f);
        canvas.Solid(Svg("M-12 0C-8 -20 -10 -40 -8 -56H8C10 -40 8 -20 12 0Z"), Across("#FFF6DE", "#C8A070"), 7);
        SKPath hat = Svg("M0 -100C34 -100 52 -70 50 -50C20 -42 -20 -42 -50 -50C-52 -70 -34 -100 0 -100Z");
        canvas.Solid(hat, Down("#FF8A6A", "#D8342E", "#7A1424"), 7);
        foreach ((float right, float up, float radius) in ((float, float, float)[])[(-20, -74, 8), (8, -84, 9), (28, -64, 7), (-2, -58, 5)])
            canvas.Fill(Circle(right, up, radius), "#FFF6DE");
    }

    /// <summary>Gaps in a low sun, wider towards its foot.</summary>
    public void SunBands(float y, float radius)
    {
        // The sun is taken to stand at x = 0. The clip is 2 wider than its radius, so that the
        // bands also reach over its edge.
        using var clip = canvas.Within(Circle(0, y, radius + 2));
        // The bands are .14 of the radius apart, but their thickness grows from 5 to 24.2 whatever
        // the radius. Below a radius of 150 the lowest two would run together.
        for (int i = 0; i < 7; i++)
            canvas.Fill(Box(-radius, y + radius * (.14f * i - .3f), radius * 2, 5 + i * 3.2f), Hex("#8A2AB0").Fade(.75f));
    }

    public void Corn(float x, float foot, float height, SKColor colour)
    {
        using var place = canvas.At(x, foot, height / 100);
        // The leaves turn about the foot of the plant, the outer ones first; the cob follows and
        // covers their tips.
        foreach (float turn in (float[])[-34, 30, -14, 12])
            canvas.Solid(Svg("M0 0C-7 -30 -4 -60 0 -84C5 -60 7 -30 0 0Z").Turned(turn), Down(colour.Lighter(.25f), colour.Darker(.45f)), 4);
        canvas.Solid(Oval(0, -84, 7, 17), Down("#FFF0A0", "#D89A2E"), 4);
    }

    /// <summary>A hedge cut straight.</summary>
    public void Hedge(float x, float foot, float width, float height, SKColor green)
    {
        SKPath hedge = Round(Box(x - width / 2, foot - height, width, height), 16);
        canvas.Solid(hedge, Lit(green), 9);
        using var clip = canvas.Within(hedge);
        // One dab for about 260 square units: 300 by 80 gives 93. The remainders spread them
        // evenly enough without a generator, and the clip trims those at the edges.
        for (int i = 0; i < width * height / 260; i++)
            canvas.Fill(Circle(x - width / 2 + i * 37 % width, foot - i * 23 % height, 7),
                (i % 2 == 0 ? green.Lighter(.4f) : green.Darker(.4f)).Fade(.5f));
    }

    /// <summary>A rock that floats; returns the height of its top.</summary>
    public float Island(float x, float top, float width, float height)
    {
        // Measured downwards from its flat top, unlike Rock, which is built up from its foot. It
        // returns the top it was given, so both can be used in the same way.
        SKPath rock = Svg("M-50 0H50L38 26L24 40L14 74L2 100L-12 66L-26 46L-40 24Z").Placed(x, top, width / 100, height / 100);
        canvas.Solid(rock, Across("#C8B0F8", "#7A62C8", "#3A2A88"), 9);
        canvas.Fill(Svg("M-30 0H-4L-14 40L-24 24Z").Placed(x, top, width / 100, height / 100), White.Fade(.2f));
        return top;
    }

    /// <summary>Rain that slants across everything.</summary>
    public void Rain(int drops)
    {
        var random = new Random(6);
        for (int i = 0; i < drops * 2; i++)
        {
            // Each drop falls by its length and drifts to the left by a quarter of that. Drops
            // start between y = -720 and 160.
            float x = (random.NextSingle() - .5f) * Edge * 2, y = -720 + 880 * random.NextSingle(), length = 20 + 34 * random.NextSingle();
            canvas.Line(x, y, x - length * .25f, y + length, 2.2f, Hex("#C8D8FF").Fade(.15f + .3f * random.NextSingle()));
        }
    }

    /// <summary>A wet ground in which lights stand on their heads.</summary>
    public void Reflect(params SKColor[] lights)
    {
        // Needs at least one light, because the remainder by a length of zero throws. A remainder
        // keeps the sign of i, so the streaks are 16 to 44 wide on the left and up to 72 on the
        // right; for the index Math.Abs prevents a negative value. Plus adds the light to the
        // ground instead of covering it.
        for (int i = -12; i <= 12; i++)
            canvas.Fill(Box(i * 100 - 22, 6, 44 + i * 7 % 3 * 14, 210),
                Down(lights[Math.Abs(i) % lights.Length].Fade(.55f), lights[Math.Abs(i) % lights.Length].Fade(0)), 9, SKBlendMode.Plus);
    }

    /// <summary>Lines of a floor that run together in the distance.</summary>
    public void Grid(SKColor light)
    {
        // The lines all aim at one vanishing point at x = 0, 192.5 above the far edge of the
        // floor.
        for (int i = -16; i <= 16; i++)
            canvas.Line(i * 70, 0, i * 190, 330, 3.5f, light.Fade(.45f));
        // Squares make the cross lines draw apart towards the viewer: 0, 6, 24, 54, 96, 150, 216
        // and 294. They also grow thicker.
        for (int i = 0; i < 8; i++)
            canvas.Line(-Edge, i * i * 6, Edge, i * i * 6, 2 + i * .4f, light.Fade(.45f));
    }

    /// <summary>Water thrown in a bow, which spreads on its way.</summary>
    public void Jet(float x0, float y0, float x1, float y1)
    {
        for (int i = 0; i < 9; i++)
        {
            // From -36 to 36. The strands leave from one point and land up to 57.6 to each side of
            // the target.
            float spread = (i - 4) * 9;
            // Coordinates are floats, so the text must be built with the invariant culture: a
            // decimal comma would break the path data. The height of the bow is measured from the
            // landing point, y1, and not from the start.
            SKPath jet = Svg(FormattableString.Invariant($"M{x0} {y0}Q{(x0 + x1) / 2 - spread} {y1 - 190 + spread} {x1 + spread * 1.6f} {y1 + i % 3 * 16}"));
            canvas.Line(jet, 6, (i % 2 == 0 ? White : Hex("#6AC8FF")).Fade(.5f), i % 3);
        }
        canvas.Fill(Circle(x1, y1, 50), White.Fade(.4f), 18);
    }
}
