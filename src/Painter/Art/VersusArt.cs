namespace Fortress.Painter.Art;

/// <summary>The two grounds of the page before a battle, the blade of light that parts them, and the star on it.</summary>
public static class VersusArt
{
    static readonly SKPath Above = Polygon(0, 0, 1080, 0, 1080, 826, 0, 1014);
    static readonly SKPath Below = Polygon(0, 1014, 1080, 826, 1080, 1920, 0, 1920);

    /// <summary>The opponent's side.</summary>
    public static void OpponentGround(this SKCanvas canvas) =>
        canvas.Half(Above, Down("#2A0B33", "#8A1F48", "#E2503E"), 430, "#FF9A5A", "#FFE9D0");

    /// <summary>The player's side.</summary>
    public static void PlayerGround(this SKCanvas canvas)
    {
        canvas.Half(Below, Down("#2F9FE0", "#1B4FC0", "#0A1448"), 1390, "#6FEBFF", "#E6FBFF");
        canvas.FadeOut(1640);
    }

    /// <summary>The blade of light that parts the two grounds.</summary>
    public static void Blade(this SKCanvas canvas)
    {
        using var leaning = canvas.Leaning(-9.87f, 540, 920);
        canvas.Fill(Box(-200, 896, 1480, 48), GoldGlow.Fade(.9f), 26);
        canvas.Solid(Rectangle(Box(-200, 909, 1480, 22)), Metal(GoldMetal), 12);
        canvas.Fill(Box(-200, 915, 1480, 5), White.Fade(.9f));
    }

    /// <summary>The star with the letters that stand between two players.</summary>
    public static void VersusStar(this SKCanvas canvas, float x, float y)
    {
        canvas.MetalStar(x, y, 172, GoldMetal);
        SKPath field = Star(x, y, 138, .8f);
        canvas.Line(field, 6, GoldInk);
        canvas.Fill(field, Down("#0C1540", "#2F52B8"));
        canvas.TileWork(field, 64, Lapis3.Fade(.14f));
        canvas.Sunk(field, 14, .6f, 12);

        SKPath word = Lettering.WordShape("VS", Title(212)).Placed(x, y - 4);
        canvas.Thickness(word, 5, 3.2f, 24, Night);
        canvas.Thickness(word, 4, 2.5f, 10, "#7A1E08");
        canvas.Fill(word, Down("#FFFDF0", "#FFE27A", "#FF9A2E", "#FFC85A"));
        canvas.Rim(word, 6, .95f, .4f);
    }

    static void Half(this SKCanvas canvas, SKPath ground, Ink ink, float lightY, string light, string rays)
    {
        canvas.Fill(ground, ink);
        using (canvas.Within(ground))
        {
            canvas.Haze(540, lightY, 650, Hex(light), .58f);
            canvas.Sunbeams(540, lightY, 1300, 22, Hex(rays), .6f, .05f);
        }
        canvas.TileWork(ground, 120, White.Fade(.055f), 3);
    }
}
