/*
 * Paints goods for the shop around an origin at the middle of their foot, so y is negative
 * upwards. What fills a vessel is passed in as a token, a delegate called with a canvas, a
 * position and a radius, so that one vessel serves for different contents. A vessel is built up in
 * a fixed order: ground shadow, pile, then the body, which hides the lower part of the pile, and
 * last hoops or handles. Pile, Ground, Body, Hoop and Wheel are the shared parts.
 */
namespace Fortress.Painter.Art;

/// <summary>What the shop sells in large amounts: vessels full of coins or gems. They stand on 0, 0, about 200 wide.</summary>
public static class GoodsArt
{
    /// <summary>
    /// From light to dark. Body takes the whole row for its gradient, while seams use index 3 and
    /// spokes index 1, so the order must stay.
    /// </summary>
    static readonly SKColor[] Wood = Hex("#E8B070", "#B8743A", "#7A4420", "#3E1E0C");
    static readonly SKColor[] Wicker = Hex("#FFDFA0", "#DFA050", "#9A5E22", "#4E2A0C");

    /// <summary>A small sack, tied with a golden cord, and a few that have rolled out.</summary>
    public static void Bag(this SKCanvas canvas, Token token, SKColor cloth)
    {
        canvas.Ground(80);
        SKPath sack = Svg("M-30 -116C-98 -74 -96 0 -52 0H52C96 0 98 -74 30 -116Z");
        canvas.Body(sack, [cloth.Lighter(.35f), cloth, cloth.Darker(.25f), cloth.Darker(.55f)]);
        canvas.Line(Svg("M-20 -104Q-50 -70 -52 -36M20 -104Q50 -70 52 -36"), 4, cloth.Darker(.5f).Fade(.5f));
        canvas.Body(Svg("M-32 -118L-54 -156Q-22 -142 0 -158Q22 -142 54 -156L32 -118Z"), [cloth.Lighter(.45f), cloth.Lighter(.1f), cloth.Darker(.4f)]);
        // The cord covers the joint between the sack, which ends at -116, and its neck, which
        // starts at -118.
        canvas.Solid(Round(Centred(0, -117, 76, 15), 7), Metal(GoldMetal), 7);
        token(canvas, 0, -56, 33);
        token(canvas, -78, -17, 20);
        token(canvas, 80, -17, 20);
    }

    /// <summary>A basket of plaited willow under its handle.</summary>
    public static void Basket(this SKCanvas canvas, Token token)
    {
        canvas.Ground(90);
        // The lowest row of five reaches about 92 to each side, as wide as the basket's mouth. The
        // rim, drawn last, covers its lower edge.
        canvas.Pile(token, -78, 5, 23);
        SKPath handle = Svg("M-80 -76C-78 -184 78 -184 80 -76");
        // The wider dark line beneath leaves an outline of 4 on either side of the handle.
        canvas.Line(handle, 20, Night);
        canvas.Line(handle, 12, Down(Wicker[0], Wicker[1], Wicker[2]));
        SKPath body = Svg("M-92 -74H92L72 0H-72Z");
        canvas.Body(body, Wicker);
        using (canvas.Within(body))
        {
            // Odd rows are shifted by 12, half the spacing, like bricks. The loops run past the
            // slanted sides on purpose, and the clip cuts off the rest.
            for (int row = 0; row < 4; row++)
            {
                for (int i = -5; i <= 5; i++)
                    canvas.Line(Round(Centred(i * 24 + row % 2 * 12, -56 + row * 17, 22, 13), 6), 3, Wicker[3].Fade(.65f));
            }
        }
        canvas.Body(Round(Box(-100, -86, 200, 20), 10), Wicker);
    }

    /// <summary>A steel bucket with golden hoops.</summary>
    public static void Bucket(this SKCanvas canvas, Token token)
    {
        canvas.Ground(80);
        canvas.Pile(token, -110, 5, 23);
        SKPath body = Svg("M-86 -106H86L64 0H-64Z");
        canvas.Body(body, Steel);
        using (canvas.Within(body))
        {
            canvas.Fill(Box(-60, -110, 26, 120), White.Fade(.35f), 5);
            canvas.Fill(Box(44, -110, 50, 120), Night.Fade(.3f), 9);
        }
        // The half widths follow the slant of the body: at -30 the bucket is about 70 wide to each
        // side, at -106 it is 86. A hoop that moves needs a new width to still reach round.
        canvas.Hoop(-30, 73);
        canvas.Hoop(-106, 92);
        // This handle hangs down over the front, so it comes after the body and hoops, not before
        // them as in Basket.
        SKPath handle = Svg("M-84 -96C-80 -28 80 -28 84 -96");
        canvas.Line(handle, 13, Night);
        canvas.Line(handle, 7, Metal(Silver));
    }

    /// <summary>A barrel without its lid.</summary>
    public static void Barrel(this SKCanvas canvas, Token token)
    {
        canvas.Ground(80);
        canvas.Pile(token, -124, 5, 21);
        SKPath body = Svg("M-70 -122Q-98 -60 -70 0H70Q98 -60 70 -122Z");
        canvas.Body(body, Wood);
        using (canvas.Within(body))
        {
            foreach (float x in (float[])[-46, -16, 16, 46])
                canvas.Line(Svg($"M{x} -124Q{x * 1.3f} -60 {x} 2"), 4, Wood[3].Fade(.75f));
            canvas.Fill(Box(50, -140, 60, 150), Night.Fade(.35f), 10);
        }
        // The barrel bulges in the middle, so the two lower hoops are wider than the one at the
        // mouth.
        canvas.Hoop(-122, 78);
        canvas.Hoop(-86, 88);
        canvas.Hoop(-34, 87);
        token(canvas, 0, -60, 22);
    }

    /// <summary>A cart that hardly holds its load.</summary>
    public static void Wagon(this SKCanvas canvas, Token token)
    {
        canvas.Ground(104);
        canvas.Pile(token, -102, 6, 24);
        SKPath body = Svg("M-112 -104H112L92 -30H-92Z");
        canvas.Body(body, Wood);
        using (canvas.Within(body))
        {
            foreach (float y in (float[])[-79, -54])
                canvas.Line(-120, y, 120, y, 4, Wood[3].Fade(.75f));
        }
        canvas.Hoop(-104, 116);
        foreach (int side in (int[])[-1, 1])
        {
            // A scale of -1 mirrors the golden post to the left side. The wheel is symmetrical and
            // only changes its place; centred at -29 with radius 30, it touches the ground line.
            canvas.Solid(Svg("M58 -106H74L66 -28H52Z").Placed(0, 0, side, 1), Metal(GoldMetal), 7);
            canvas.Wheel(side * 62, -29, 30);
        }
    }

    /// <summary>A mountain, with no vessel that could hold it.</summary>
    public static void Mountain(this SKCanvas canvas, Token token)
    {
        canvas.Ground(116);
        canvas.Glow(0, -90, 130, Jewel, .45f);
        // The rows rise by 25 * .95, nearly 24, where the usual steepness would give 13. Seven
        // rows hold 28 tokens and need no vessel to hide their foot.
        canvas.Pile(token, -2, 7, 25, .95f);
        foreach ((float x, float y, float radius) in ((float, float, float)[])[(-46, -84, 24), (30, -124, 30), (76, -36, 20)])
            canvas.Twinkle(x, y, radius, White);
    }

    /// <summary>Three super cards of a rarity, spread out.</summary>
    public static void SuperCards(this SKCanvas canvas, Rarity rarity)
    {
        // The upright card comes last to lie on top, and sits 6 higher. The leaning is declared
        // inside the loop, so it ends with each card and does not add up.
        foreach (float degrees in (float[])[-16, 16, 0])
        {
            using var leaning = canvas.Leaning(degrees, 0, 30);
            canvas.SuperCard(0, -84 - (degrees == 0 ? 6 : 0), 112, rarity);
        }
    }

    /// <summary>The ticket that opens the second row of a season's rewards.</summary>
    public static void SeasonTicket(this SKCanvas canvas)
    {
        using var leaning = canvas.Leaning(-8, 0, -80);
        // The half circles cut into both sides are centred at y = -80, the line on which glow,
        // crown and stars also lie.
        SKPath ticket = Svg("M-116 -140H116V-98A18 18 0 0 0 116 -62V-20H-116V-62A18 18 0 0 0 -116 -98Z");
        canvas.Shadow(ticket, 10, 9);
        canvas.Solid(ticket, Metal(GoldMetal), 10);
        canvas.Rim(ticket, 4, .9f, .5f);
        SKPath field = Round(Box(-84, -126, 168, 92), 12);
        canvas.Well(field, Down("#A86BFA", "#6F35D6", "#3A1480"), 7, 5);
        canvas.TileWork(field, 38, White.Fade(.14f));
        canvas.Glow(0, -80, 64, Hex("#F3DEFF"), .6f);
        canvas.Relief("crown", Centred(0, -80, 96, 62), GoldMetal, 5);
        foreach (int side in (int[])[-1, 1])
            canvas.Solid(Star(side * 98, -80, 9, .6f), PaleGold, 4);
    }

    /// <summary>Rows that grow narrower upwards; what lies in front covers what lies behind.</summary>
    static void Pile(this SKCanvas canvas, Token token, float foot, int widest, float radius, float steepness = .52f)
    {
        // The seed is the number of rows, so piles with equally many rows have the same disorder,
        // and a pile never changes between drawings.
        var random = new Random(widest);
        // The top row has one token and is drawn first; each later row is one token longer and
        // lies lower. For five rows of radius 23 on a foot of -78, the last row is centred near y
        // = -89.5 and runs from x = -69 to 69.
        for (int count = 1; count <= widest; count++)
        {
            for (int i = 0; i < count; i++)
            {
                float x = (i - (count - 1) / 2f) * radius * 1.5f;
                float y = foot - (widest - count) * radius * steepness - radius * .5f;
                // The upper bound of Next is exclusive: tokens shift by -3 to 3 and turn by -24 to
                // 24 degrees. The place ends with each token, so the turns do not pile up.
                using var place = canvas.At(x, y + random.Next(-3, 4), 1, random.Next(-24, 25));
                token(canvas, 0, 0, radius * (.95f + .15f * random.NextSingle()));
            }
        }
    }

    static void Ground(this SKCanvas canvas, float halfWidth) => canvas.Fill(Oval(0, 0, halfWidth, 12), Night.Fade(.55f), 7);

    static void Body(this SKCanvas canvas, SKPath shape, SKColor[] colours)
    {
        canvas.Solid(shape, Down(colours), 10);
        canvas.Rim(shape, 4, .55f, .45f);
    }

    static void Hoop(this SKCanvas canvas, float y, float halfWidth)
    {
        SKPath hoop = Round(Centred(0, y, halfWidth * 2, 17), 7);
        canvas.Solid(hoop, Metal(GoldMetal), 7);
        canvas.Rim(hoop, 2.5f, .8f, .3f);
    }

    static void Wheel(this SKCanvas canvas, float x, float y, float radius)
    {
        canvas.Solid(Circle(x, y, radius), Down(Wood), 8);
        canvas.Fill(Circle(x, y, radius * .68f), Night.Fade(.75f));
        // Each line runs through the hub to the opposite point, so four lines make eight spokes.
        // They end at .75 of the radius, under the golden ring, which covers .74 to .94 and must
        // be drawn after them.
        for (int spoke = 0; spoke < 4; spoke++)
        {
            SKPoint end = OnCircle(x, y, radius * .75f, spoke * MathF.PI / 4);
            canvas.Line(end.X, end.Y, 2 * x - end.X, 2 * y - end.Y, 6, Wood[1]);
        }
        canvas.Line(Circle(x, y, radius * .84f), radius * .2f, Metal(GoldMetal));
        canvas.Solid(Circle(x, y, radius * .26f), Metal(GoldMetal), 5);
    }
}
