namespace Fortress.Painter.Art;

/// <summary>Draws a coin, a gem or another sign of value of a given radius.</summary>
public delegate void Token(SKCanvas canvas, float x, float y, float radius);

/// <summary>Everything one can own or win in numbers: coins, gems, cups, health and power.</summary>
public static class TreasureArt
{
    /// <summary>A thick golden coin with a raised star.</summary>
    public static void Coin(this SKCanvas canvas, float x, float y, float radius)
    {
        SKPath coin = Circle(x, y, radius);
        SKPath edge = coin.Placed(0, radius * .16f);
        canvas.Fill(edge, Night.Fade(.5f), radius * .14f);
        canvas.Fill(edge, "#7A3F08");
        canvas.Line(edge, radius * .1f, Night.Fade(.85f));
        canvas.Line(coin, radius * .1f, "#5A2C06");
        canvas.Fill(coin, Down("#FFF3B0", "#FFC93A", "#E8901A"));

        // The inner disc has the colours turned round: it reads as sunk.
        SKPath field = Circle(x, y, radius * .74f);
        canvas.Fill(field, Down("#D07F12", "#F5B22C", "#FFD863"));
        canvas.Line(field, radius * .05f, Hex("#8F4D08").Fade(.8f));
        SKPath star = Star(x, y, radius * .52f, .66f);
        canvas.Fill(star.Placed(0, radius * .06f), Hex("#8A4806").Fade(.85f));
        canvas.Fill(star, Down("#FFFBE0", "#FFDE70"));
        canvas.Fill(Circle(x, y, radius * .17f), "#D98B18");

        using (canvas.Within(coin))
            canvas.Fill(Oval(x - radius * .2f, y - radius * .7f, radius * .7f, radius * .55f), White.Fade(.28f));
        canvas.Rim(coin, radius * .07f, .9f, .3f, radius * .02f);
    }

    /// <summary>The turquoise gem that things are bought with.</summary>
    public static void Gem(this SKCanvas canvas, float x, float y, float radius) => canvas.Gem(x, y, radius, Jewel);

    /// <summary>A cut stone standing on its point: six facets around a table.</summary>
    public static void Gem(this SKCanvas canvas, float x, float y, float radius, SKColor colour)
    {
        SKPoint[] outer = [.. Enumerable.Range(0, 6).Select(i =>
            new SKPoint(x + MathF.Sin(MathF.PI * i / 3) * radius * .92f, y - MathF.Cos(MathF.PI * i / 3) * radius))];
        SKPoint[] inner = [.. outer.Select(p => new SKPoint(x + (p.X - x) * .52f, y - radius * .04f + (p.Y - y) * .52f))];
        SKPath stone = Polygon(outer);
        canvas.Fill(stone.Placed(0, radius * .15f), Night.Fade(.5f), radius * .15f);
        canvas.Line(stone, radius * .2f, colour.Darker(.78f));

        // How light each facet is, clockwise from the upper right one.
        float[] light = [.62f, .15f, -.35f, -.5f, -.12f, .4f];
        for (int i = 0; i < 6; i++)
        {
            int next = (i + 1) % 6;
            SKPath facet = Polygon([outer[i], outer[next], inner[next], inner[i]]);
            canvas.Fill(facet, light[i] >= 0 ? colour.Lighter(light[i]) : colour.Darker(-light[i]));
            canvas.Line(facet, radius * .03f, colour.Lighter(.8f).Fade(.35f));
        }

        canvas.Fill(Polygon(inner), Down(colour.Lighter(.85f), colour.Lighter(.25f), colour));
        canvas.Fill(Polygon([inner[5], inner[0], new(x + radius * .05f, y - radius * .05f),
            new(inner[5].X + radius * .1f, inner[5].Y + radius * .25f)]), White.Fade(.6f));
        canvas.Twinkle(x - radius * .41f, y - radius * .5f, radius * .34f, White);
    }

    /// <summary>The cup that places in the lists are counted in.</summary>
    public static void Cup(this SKCanvas canvas, float x, float y, float radius) =>
        canvas.Relief("trophy", Centred(x, y, radius * 2, radius * 2), GoldMetal, radius * .11f);

    /// <summary>The health of a card.</summary>
    public static void Heart(this SKCanvas canvas, float x, float y, float radius) =>
        canvas.Relief("hearts", Centred(x, y, radius * 2, radius * 2),
            Hex("#FFD0C8", "#FF6A62", "#D41F3C", "#5A0820"), radius * .15f);

    /// <summary>The power of a card.</summary>
    public static void Power(this SKCanvas canvas, float x, float y, float radius) =>
        canvas.Relief("broadsword", Centred(x, y, radius * 2, radius * 2),
            Hex("#FFFFFF", "#FFE9A8", "#F5B13A", "#5A2C06"), radius * .15f);

    /// <summary>The second power of a card, which also hits the neighbours of its target.</summary>
    public static void SidePower(this SKCanvas canvas, float x, float y, float radius) =>
        canvas.Relief("fire-ray", Centred(x, y, radius * 2, radius * 2), Fire, 5);

    /// <summary>Whom a card hits.</summary>
    public static void Target(this SKCanvas canvas, float x, float y, float radius) =>
        canvas.Relief("eye-target", Centred(x, y, radius * 2, radius * 2), Ice, 5);

    /// <summary>Beaten cards are counted in skulls.</summary>
    public static void Skull(this SKCanvas canvas, float x, float y, float radius) =>
        canvas.Relief("death-skull", Centred(x, y, radius * 2, radius * 2), Bone, 3);

    /// <summary>Heaped coins or gems, nearest row last.</summary>
    public static void Heap(this SKCanvas canvas, Token token, float x, float y, int rows, float radius, int seed)
    {
        var random = new Random(seed);
        for (int row = rows; row >= 1; row--)
        {
            for (int i = 0; i < row * 2 - 1; i++)
            {
                float size = radius * (.92f + .12f * random.NextSingle());
                token(canvas, x + (i - (row - 1)) * radius * 1.02f, y - (rows - row) * radius * .62f, size);
            }
        }
    }

    /// <summary>Seven large gems, as one grabs them.</summary>
    public static void GemPile(this SKCanvas canvas, float x, float y)
    {
        foreach ((float dx, float dy, float size) in (ReadOnlySpan<(float, float, float)>)
            [(-64, -58, 44), (64, -54, 46), (0, -86, 58), (-104, 18, 46), (104, 18, 48), (-36, 14, 60), (44, 24, 56)])
            canvas.Gem(x + dx, y + dy, size);
    }

    /// <summary>A large sack, tied with a golden cord, with its coin or gem on it.</summary>
    public static void Sack(this SKCanvas canvas, float x, float y, float size, Token token, SKColor cloth)
    {
        SKPath sack = Svg("M-34 -62C-110 -10 -100 80 0 80C100 80 110 -10 34 -62Z").Placed(x, y, size / 100);
        canvas.Shadow(sack, 8, 8);
        canvas.Solid(sack, Down(cloth.Lighter(.35f), cloth, cloth.Darker(.55f)));
        canvas.TileWork(sack, size * .33f, LightGold.Fade(.26f), size * .012f);
        using (canvas.Within(sack))
            canvas.Fill(Oval(x - size * .38f, y - size * .27f, size * .24f, size * .38f), White.Fade(.2f), size * .09f);
        canvas.Rim(sack, 5, .5f, .5f, 1.5f);

        SKPath neck = Svg("M-36 -66L-58 -102Q-20 -86 0 -102Q20 -86 58 -102L36 -66Z").Placed(x, y, size / 100);
        canvas.Solid(neck, Down(cloth.Lighter(.45f), cloth.Darker(.2f)), 7);
        canvas.Solid(Round(Box(x - size * .42f, y - size * .74f, size * .84f, size * .16f), size * .08f), Metal(GoldMetal), 5);
        token(canvas, x, y + size * .12f, size * .38f);
    }

    /// <summary>Two cards that lie face down: which ones they are is not known yet.</summary>
    public static void TwoCards(this SKCanvas canvas, float x, float y)
    {
        var back = new Emblem("crossed-swords", LightGold, Hex("#6FB0FF"), Hex("#1B3CA8"));
        canvas.CardCover(x - 62, y - 66, 86, back, -12);
        canvas.CardCover(x - 26, y - 62, 86, back, 9);
    }
}
