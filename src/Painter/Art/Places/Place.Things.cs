/*
 * Draws the movable and decorative things of a scene: figures, flags, lamps, strings of lights,
 * creatures, signs and the like. The methods paint straight onto the shared canvas the moment they
 * are called, so a later call covers an earlier one and the caller has to go from back to front. Y
 * grows downwards: a foot is the larger number and a top is foot minus height. Bigger things are
 * put together from smaller ones, as when the scoreboard calls Neon, Clock and Garland, and
 * Garland in turn calls Light. Nothing is remembered between calls; Plinth alone hands back a
 * height on which the next thing can stand.
 */
namespace Fortress.Painter.Art;

/// <summary>What hangs, shines and lives in a place.</summary>
sealed partial class Place
{
    /// <summary>A statue, an animal or a thing out of the set of icons, standing on its foot.</summary>
    public void Figure(string icon, float x, float foot, float height, SKColor colour, float way = 1)
    {
        // Moves the origin to the foot of the figure until the method ends. A way of -1 then
        // mirrors everything below around that point, so the figure turns without leaving its
        // place.
        using var place = canvas.At(x, foot, 1);
        canvas.Scale(way, 1);
        // The box is twice as wide as it is high and ends at 0, so wide icons have room and the
        // feet touch the ground.
        SKRect box = Box(-height, -height, height * 2, height);
        SKPath figure = IconArt.Icon(icon, box);
        canvas.Line(figure, 10, Night);
        // Filling the outlines one at a time also darkens those that are holes in the whole
        // figure. The coloured fill afterwards leaves the holes open, and they show this dark
        // shade instead of the background.
        foreach (SKPath outline in figure.Outlines())
            canvas.Fill(outline, colour.Darker(.5f));
        canvas.Fill(figure, Down(colour.Lighter(.55f), colour, colour.Darker(.35f)).Between(-height, 0));
        canvas.TileWork(figure, 20 + height * .06f, PaleGold.Fade(.24f), 1.8f);
        canvas.Rim(figure, 3.5f, .7f, .35f);
    }

    /// <summary>A block with a tiled edge for a statue; returns its top.</summary>
    public float Plinth(float x, float foot, float width, float height) => Beam(x, Wall(x, foot, width, height) + 4, width + 18, 20);

    /// <summary>A long flag that hangs from its rod.</summary>
    public void Banner(float x, float top, float width, float height, SKColor colour, string icon = "")
    {
        // The cloth is drawn in units of 100 by 100 with its middle at 0, hence the division by
        // 100. Its sides end at 84 and only the point reaches 100, which is why the two strips
        // below stop at .84 of the height.
        SKPath cloth = Svg("M-50 0H50V84L0 100L-50 84Z").Placed(x, top, width / 100, height / 100);
        canvas.Solid(cloth, Down(colour.Lighter(.15f), colour, colour.Darker(.5f)), 8);
        canvas.Fill(Box(x - width * .3f, top, width * .16f, height * .84f), White.Fade(.16f));
        canvas.Fill(Box(x + width * .16f, top, width * .16f, height * .84f), Night.Fade(.2f));
        canvas.Line(cloth, 4, Metal(Gilt));
        // An empty name means a plain flag without an icon.
        if (icon != "")
            canvas.FlatIcon(icon, Centred(x, top + height * .42f, width * .66f, width * .66f), Down(PaleGold, DeepGold), 2);
        // The rod comes last so that it covers the upper edge of the cloth.
        canvas.Solid(Round(Box(x - width * .62f, top - 7, width * 1.24f, 13), 6), Metal(Gilt), 6);
    }

    /// <summary>A pennant that flies from its pole.</summary>
    public void Pennant(float x, float foot, float height, SKColor colour, float way = 1)
    {
        canvas.Line(x, foot, x, foot - height, 9, Night);
        canvas.Line(x, foot, x, foot - height, 4, LightGold);
        // The cloth is 60 units long for a pole of 70, so it grows with the pole. Only the
        // sideways scale is multiplied by way: -1 lets it fly to the left and keeps it upright.
        canvas.Solid(Svg("M0 0C20 -8 34 8 60 2C48 8 48 14 58 22C36 30 20 14 0 26Z")
            .Placed(x, foot - height, height / 70 * way, height / 70),
            Down(colour.Lighter(.3f), colour.Darker(.2f)), 5);
    }

    /// <summary>Lights on a cord between two points.</summary>
    public void Garland(float x0, float y0, float x1, float y1, float sag, int count, params SKColor[] colours)
    {
        // A straight line plus a parabola. The factor 4 * share * (1 - share) is 0 at both ends
        // and 1 in the middle, so a sag of 40 hangs exactly 40 below the straight line at share
        // .5.
        SKPoint On(float share) => new(x0 + (x1 - x0) * share, y0 + (y1 - y0) * share + sag * 4 * share * (1 - share));
        for (int i = 0; i < 20; i++)
        {
            (SKPoint from, SKPoint to) = (On(i / 20f), On((i + 1) / 20f));
            canvas.Line(from.X, from.Y, to.X, to.Y, 4, Night);
        }
        // Dividing by count + 1 keeps lamps off both ends: 3 lamps hang at .25, .5 and .75.
        // Counting from 1 means that the first lamp takes the second colour if there is one. At
        // least one colour must be given when count is above 0, because the remainder divides by
        // their number.
        for (int i = 1; i <= count; i++)
        {
            SKPoint lamp = On(i / (count + 1f));
            Light(lamp.X, lamp.Y + 8, 7, colours[i % colours.Length]);
        }
    }

    /// <summary>A small round light.</summary>
    public void Light(float x, float y, float radius, SKColor colour)
    {
        // The glow goes first, so the lamp itself stays sharp on top of it.
        canvas.Glow(x, y, radius * 5, colour, .6f);
        canvas.Solid(Circle(x, y, radius), Around(x, y - radius * .3f, radius, colour.Lighter(.9f), colour), 4);
    }

    /// <summary>A lamp on a post.</summary>
    public void LampPost(float x, float foot, float height, SKColor light)
    {
        // Height measures the post alone. The lantern adds 44 above it and its roof another 24, so
        // a post of 200 reaches 268.
        canvas.Glow(x, foot - height, height * .5f, light, .6f);
        canvas.Solid(Polygon(x - 10, foot, x - 4, foot - height, x + 4, foot - height, x + 10, foot), Rounded(Hex("#3A4468")), 7);
        canvas.Solid(Polygon(x - 13, foot - height, x - 20, foot - height - 44, x + 20, foot - height - 44, x + 13, foot - height),
            Down(light.Lighter(.85f), light), 8);
        canvas.Solid(Polygon(x - 27, foot - height - 44, x, foot - height - 68, x + 27, foot - height - 44), Metal(Gilt), 7);
    }

    /// <summary>Birds or bats far away.</summary>
    public void Birds(float x, float y, int count, int seed, SKColor colour, float size = 1)
    {
        // The same seed gives the same flock on each drawing. Each bird takes three numbers in the
        // order x, y, size; changing that order or adding a draw moves the birds that follow.
        var random = new Random(seed);
        for (int i = 0; i < count; i++)
        {
            // Birds scatter up to 180 to each side and 85 up or down, at .6 to 1.3 times the given
            // size.
            canvas.Fill(Svg("M0 4C-6 -8 -18 -10 -28 -4C-20 -4 -12 0 -8 6L0 10L8 6C12 0 20 -4 28 -4C18 -10 6 -8 0 4Z")
                .Placed(x + (random.NextSingle() - .5f) * 360, y + (random.NextSingle() - .5f) * 170,
                    size * (.6f + .7f * random.NextSingle())), colour);
        }
    }

    /// <summary>Lines that glow: signs, runes, lightning.</summary>
    public void Neon(SKPath line, SKColor colour, float width = 6)
    {
        // From wide and faint to narrow and bright, each stroke lying on the last. With a width of
        // 6 they are 24, 10.2 and 4.2 wide; in another order the wide ones would hide the bright
        // core.
        canvas.Line(line, width * 4, colour.Fade(.45f), width * 2);
        canvas.Line(line, width * 1.7f, colour);
        canvas.Line(line, width * .7f, colour.Lighter(.85f));
    }

    /// <summary>Lightning from one height to another.</summary>
    public void Bolt(float x, float top, float foot, float width, SKColor colour) =>
        Neon(Svg("M0 0L-22 24L10 38L-16 66L16 74L-4 100").Placed(x, top, width / 50, (foot - top) / 100), colour, 5);

    /// <summary>Shining dust in the air of the place.</summary>
    public void Dust(int count, SKColor colour, int seed = 5) => canvas.Sparks(Box(-500, -640, 1000, 660), count, colour, seed, 2, 6);

    public void Glow(float x, float y, float radius, SKColor colour, float strength = .6f) => canvas.Glow(x, y, radius, colour, strength);

    /// <summary>A beam of light that falls from a lamp.</summary>
    public void Beam(float x, float top, float foot, float narrow, float wide, SKColor colour, float strength) =>
        canvas.Fill(Polygon(x - narrow / 2, top, x + narrow / 2, top, x + wide / 2, foot, x - wide / 2, foot),
            Down(colour.Fade(strength), colour.Fade(strength * .5f), colour.Fade(0)), 10, SKBlendMode.Plus);

    /// <summary>A bridge of planks on ropes.</summary>
    public void RopeBridge(float x0, float y0, float x1, float y1, float sag)
    {
        // The control point lies 2 * sag below the middle, which gives a curve that sinks by
        // exactly sag. It is the same curve as that of the planks below, so the rope stays 38
        // above them all the way. Invariant formatting keeps a decimal comma out of the path text.
        SKPath Rope(float up) => Svg(FormattableString.Invariant($"M{x0} {y0 - up}Q{(x0 + x1) / 2} {(y0 + y1) / 2 + sag * 2 - up} {x1} {y1 - up}"));
        // Thirteen planks, none at the ends. They stand a 14th of the span apart but are only a
        // 17th wide, which leaves gaps: a span of 280 gives steps of 20 and planks of about 16.5.
        for (int i = 1; i < 14; i++)
        {
            float share = i / 14f, x = x0 + (x1 - x0) * share, y = y0 + (y1 - y0) * share + sag * 4 * share * (1 - share);
            canvas.Line(x, y, x, y - 38, 3, "#5A3A22");
            canvas.Solid(Round(Centred(x, y, Math.Abs(x1 - x0) / 17, 12), 2), Down("#E0A868", "#7A4A28"), 5);
        }
        canvas.Line(Rope(38), 7, Night);
        canvas.Line(Rope(38), 3.5f, "#D8A868");
    }

    /// <summary>The sign of a house that heals.</summary>
    public void Cross(float x, float y, float size, SKColor colour)
    {
        canvas.Solid(Circle(x, y, size * 1.5f), Down("#FFFFFF", "#C8E8E0"), 9);
        canvas.Line(Circle(x, y, size * 1.5f), 5, Metal(TurquoiseMetal));
        canvas.Glow(x, y, size * 4, colour, .5f);
        // The cross is drawn from -10 to 10, so its arms reach size from the middle and stay
        // inside the disc of 1.5 * size.
        canvas.Fill(Svg("M-3 -10H3V-3H10V3H3V10H-3V3H-10V-3H-3Z").Placed(x, y, size / 10), Down(colour.Darker(.15f), colour.Darker(.45f)));
    }

    /// <summary>The palace between its columns of fire.</summary>
    public void Palace() => canvas.Palace(0, 0, .8f, Burning);

    public void Balloons(float x, float y, int count)
    {
        // The loop picks with i % 5, so this list and that number must change together.
        SKColor[] colours = Hex("#FF5A6A", "#FFD03A", "#3AD8C8", "#A86AFF", "#5AA8FF");
        for (int i = 0; i < count; i++)
        {
            (float right, float up) = (x + i * 37 % 90 - 40, y - i * 41 % 100);
            // Positions come from remainders, not from chance, so the bunch looks the same each
            // time: the first three sit at -40, -3 and 34 sideways and 0, 41 and 82 up. The
            // strings all meet 120 below y and start inside the balloon, which then covers their
            // upper end.
            canvas.Line(right, up + 24, x, y + 120, 2, White.Fade(.6f));
            canvas.Solid(Svg("M0 -26C18 -26 24 -8 18 6C14 16 4 22 0 26C-4 22 -14 16 -18 6C-24 -8 -18 -26 0 -26Z")
                .Placed(right, up), Around(right - 6, up - 12, 34, colours[i % 5].Lighter(.7f), colours[i % 5],
                colours[i % 5].Darker(.4f)), 5);
        }
    }

    /// <summary>Heads of those who watch.</summary>
    public void Crowd(float foot, int rows, SKColor colour)
    {
        // The first row is the highest and farthest; nearer rows are lower, darker and painted
        // over it.
        for (int row = 0; row < rows; row++)
        {
            SKColor shade = colour.Lighter(.2f - row * .08f);
            // Each row starts 22 further right, about half a step of 46, so heads fill the gaps of
            // the row behind.
            for (float x = -Edge + row * 22; x < Edge; x += 46)
            {
                // The remainder lifts heads by 0 to 13 so that they don't stand in a straight
                // line.
                float up = foot - (rows - row) * 34 - MathF.Abs(x * 7 % 13);
                canvas.Solid(Svg("M-24 60C-24 24 -14 20 -8 16C-16 6 -14 -14 0 -14C14 -14 16 6 8 16C14 20 24 24 24 60Z")
                    .Placed(x, up), Down(shade.Lighter(.25f), shade), 4);
            }
        }
    }

    /// <summary>A tight rope.</summary>
    public void Rope(float x0, float y0, float x1, float y1, SKColor colour)
    {
        canvas.Line(x0, y0, x1, y1, 15, Night);
        canvas.Line(x0, y0, x1, y1, 9, colour);
        canvas.Line(x0, y0 - 2, x1, y1 - 2, 3, White.Fade(.55f));
    }

    /// <summary>A cube with grass on it.</summary>
    public void Block(float x, float foot, float side, SKColor colour)
    {
        canvas.Solid(Rectangle(Box(x - side / 2, foot - side, side, side)), Down(colour.Lighter(.3f), colour.Darker(.12f)), 7);
        canvas.Fill(Box(x - side / 2, foot - side, side, side * .28f), colour.Lighter(.55f));
    }

    /// <summary>Coins in a row that float, or lie.</summary>
    public void Coins(float x, float y, int count)
    {
        for (int i = 0; i < count; i++)
        {
            // Centres the row on x: two coins lie at -31 and 31, three at -62, 0 and 62. The 2f
            // matters, as whole-number division would push even counts aside.
            canvas.Glow(x + (i - (count - 1) / 2f) * 62, y, 56, GoldGlow, .45f);
            canvas.Coin(x + (i - (count - 1) / 2f) * 62, y, 26);
        }
    }

    /// <summary>A ball of glass with light in it.</summary>
    public void Orb(float x, float y, float radius, SKColor light)
    {
        canvas.Glow(x, y, radius * 3, light, .7f);
        // The gradient's middle is up and to the left, on the side where the white spot is painted
        // below.
        canvas.Solid(Circle(x, y, radius), Around(x - radius * .2f, y - radius * .3f, radius * 1.3f, light.Lighter(.95f),
            light.Lighter(.3f), light.Darker(.5f)), 8);
        canvas.Line(Oval(x, y, radius * .66f, radius * .24f), radius * .06f, White.Fade(.6f));
        canvas.Fill(Oval(x - radius * .35f, y - radius * .5f, radius * .26f, radius * .15f), White.Fade(.85f));
        canvas.Twinkle(x + radius * .2f, y, radius * .7f, light);
    }

    /// <summary>An open book that flies.</summary>
    public void Book(float x, float y, float size, float degrees)
    {
        // From here on 100 units are one size, turned by the given degrees, until the method ends.
        using var place = canvas.At(x, y, size / 100, degrees);
        canvas.Glow(0, -20, 110, Hex("#FFE9A0"), .55f);
        // One half is drawn and mirrored for the other, cover first and pages over it.
        foreach (float way in (float[])[-1, 1])
        {
            canvas.Solid(Svg("M0 8C20 -12 50 -14 70 -2V-52C50 -64 20 -62 0 -42Z").Placed(0, 8, way, 1), Down("#E84A6A", "#7A1A4A"), 9);
            canvas.Fill(Svg("M0 0C20 -18 46 -20 64 -10V-56C46 -66 20 -62 0 -46Z").Placed(0, 4, way, 1), Down("#FFFDF0", "#F0D8A8"));
            for (int i = 0; i < 3; i++)
                canvas.Line(way * 12, -32 + i * 11, way * 54, -42 + i * 11, 3, Hex("#8A6AC8").Fade(.7f));
        }
    }

    /// <summary>A crown that lies on something large.</summary>
    public void Crown(float x, float foot, float width)
    {
        SKPath crown = Svg("M-48 0L-56 -46L-30 -24L-20 -58L0 -28L20 -58L30 -24L56 -46L48 0C20 8 -20 8 -48 0Z").Placed(x, foot, width / 100);
        canvas.Solid(crown, Metal(Gilt), 11);
        canvas.Rim(crown, 5, .9f, .4f);
        // The jewels sink towards the sides by the square of i: at a width of 100 they sit 7, 6.2
        // and 3.8 above the foot. Even places, the middle one included, get the ruby colours.
        for (int i = -2; i <= 2; i++)
            canvas.Solid(Circle(x + i * width * .18f, foot - width * (.07f - .008f * i * i), width * .045f),
                i % 2 == 0 ? Around(x, foot - width * .1f, width * .5f, Ruby.Lighter(.3f), Ruby.Darker(.2f)) : Jewel, 5);
    }

    /// <summary>
    /// A stone with a round top that seems to rise out of the ground.
    /// </summary>
    public void Grave(float x, float foot, float width, float height, SKColor stone)
    {
        // The stone reaches 20 below the foot, and the clip that follows ends exactly at the foot.
        // This cuts it off straight there, while 20 spare units above leave room for the outline.
        SKPath grave = Round(Box(x - width / 2, foot - height, width, height + 20), width * .48f);
        using var clip = canvas.Within(Box(x - width, foot - height - 20, width * 2, height + 20));
        canvas.Solid(grave, Lit(stone.Darker(.15f)), 9);
        canvas.Rim(grave, 4, .7f, .3f);
        canvas.FlatIcon("death-skull", Centred(x, foot - height * .58f, width * .5f, width * .5f), Night.Fade(.45f));
    }

    /// <summary>A frame of light, to stand one within the other.</summary>
    public void Portal(float x, float foot, float width, float height, SKColor light)
    {
        SKPath arch = Arch(x, foot, width, height);
        // A stroke lies half inside the arch, and the fill below covers that half. At a width of
        // 200 the silver stroke is 28 wide, of which 14 stay visible.
        canvas.Line(arch, width * .14f + 8, Night);
        canvas.Line(arch, width * .14f, Metal(Silver));
        canvas.Line(arch, width * .05f, Metal(Gilt));
        canvas.Fill(arch, Down(light.Darker(.55f), light.Darker(.1f), light.Lighter(.55f)));
        canvas.Sunk(arch, 14, .5f, 10);
        canvas.Glow(x, foot - height * .5f, width * .8f, light, .3f);
    }

    /// <summary>A lamp of crystal on a chain.</summary>
    public void Chandelier(float x, float y, float width)
    {
        canvas.Line(x, y - 400, x, y - width * .3f, 7, Night);
        canvas.Line(x, y - 400, x, y - width * .3f, 3.5f, LightGold);
        canvas.Glow(x, y, width * 1.4f, Hex("#FFE9C0"), .7f);
        // Two rings: a half-sized one .3 of the width higher, then the full one in front.
        foreach ((float share, float down) in ((float, float)[])[(.5f, -.3f), (1, 0)])
        {
            canvas.Solid(Svg("M-50 0C-30 16 30 16 50 0V8C30 26 -30 26 -50 8Z")
                .Placed(x, y + width * down, width * share / 100), Metal(Gilt), 6);
            for (int i = -2; i <= 2; i++)
            {
                // Crystals hang lowest in the middle, following the curve of the ring. At a width
                // of 200 the large ring has them 32, 28 and 16 below its height.
                float right = x + i * width * share * .23f, top = y + width * down + width * share * (.16f - .02f * i * i);
                canvas.Solid(Svg("M0 0L7 14L0 34L-7 14Z").Placed(right, top, width * share / 100), Down("#FFFFFF", "#F0B0FF", "#9A6AE8"),
                    4);
                Light(right, y + width * down - width * share * .06f, width * .035f, Hex("#FFE08A"));
            }
        }
    }

    /// <summary>A stair with a golden rail that winds around a tower.</summary>
    public void Spiral(float x, float foot, float width, float height, SKColor rail)
    {
        // Keeps the stair between the foot and 18 below the top. Draw the tower first, because
        // only the turns in front of it are painted here.
        using var clip = canvas.Within(Box(x - width, foot - height + 18, width * 2, height - 18));
        // Runs 60 past the top so that a turn which only partly reaches into the clip is still
        // drawn. With a height of 300 that makes four turns.
        for (float y = foot; y > foot - height - 60; y -= 92)
        {
            SKPath turn = Svg(FormattableString.Invariant($"M{x - width / 2} {y}Q{x} {y + 14} {x + width / 2} {y - 58}V{y - 40}Q{x} {y + 34} {x - width / 2} {y + 20}Z"));
            canvas.Solid(turn, Metal(Gilt), 7);
            // The rail colour is used for the light of these windows; the band itself is gilt.
            Window(x - 10, y - 36, 28, 42, light: rail);
        }
    }

    /// <summary>A board on chains that tells who fights whom, and for how long.</summary>
    public void Scoreboard(float x, float foot, float width, float height, SKColor first, SKColor second)
    {
        foreach (float way in (float[])[-1, 1])
            canvas.Line(x + way * width * .4f, foot - height - 200, x + way * width * .4f, foot - height, 8, Night);
        SKPath board = Round(Box(x - width / 2, foot - height, width, height), 18);
        canvas.Solid(board, Down("#3A3474", "#12102E"), 14);
        canvas.Metal(board, Gilt, 9);
        foreach ((float way, SKColor colour) in ((float, SKColor)[])[(1, first), (-1, second)])
        {
            // Built left of 0 rather than left of x, so that mirroring with -1 brings the second
            // glove to the right side, facing the first.
            SKPath glove = IconArt.Icon("boxing-glove", Centred(-width * .3f, foot - height / 2, width * .26f, height * .6f));
            Neon(glove.Placed(x, 0, way, 1), colour, 5);
        }
        Clock(x, foot - height / 2, height * .26f);
        // With a sag of 0 the lights form a straight row along the lower edge.
        Garland(x - width / 2, foot + 4, x + width / 2, foot + 4, 0, 11, Hex("#FFE27A"), Hex("#FFFFFF"));
    }
}
