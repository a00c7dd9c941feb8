namespace Fortress.Painter.Art;

/// <summary>What several pages share: menu, top bar, header band and tabs.</summary>
public static class PageArt
{
    static readonly SKPath ChosenItem = Svg("M-180 1930V1752C-150 1740 -60 1738 0 1712C60 1738 150 1740 180 1752V1930Z");

    /// <summary>The band of the menu, divided into three.</summary>
    public static void MenuBand(this SKCanvas canvas)
    {
        canvas.Fill(Box(0, 1720, 1080, 30), Down(Night.Fade(0), Night.Fade(.6f)));
        canvas.Fill(Box(0, 1748, 1080, 172), Down("#2A3F92", "#101A4C"));
        canvas.TileWork(Box(0, 1752, 1080, 170), 72, Lapis3.Fade(.07f));
        canvas.GoldLine(1744);
        foreach (float x in (float[])[359, 719])
            canvas.Fill(Box(x, 1766, 2, 140), Lapis3.Fade(.18f));
    }

    /// <summary>The raised third around x.</summary>
    public static void MenuChoice(this SKCanvas canvas, float x)
    {
        SKPath field = ChosenItem.Placed(x, 0);
        canvas.Shadow(field, -4, 12, .5f);
        canvas.Fill(field, Down("#4C79E8", "#1D3590"));
        canvas.TileWork(field, 60, White.Fade(.08f));
        canvas.Metal(field, GoldMetal, 5, 2);
        canvas.Glow(x, 1800, 170, Lapis3, .5f);
    }

    /// <summary>The band behind the counters.</summary>
    public static void TopBand(this SKCanvas canvas)
    {
        canvas.Fill(Box(0, 0, 1080, 130), Down("#22357C", "#111B50"));
        canvas.TileWork(Box(0, 0, 1080, 124), 64, Lapis3.Fade(.07f));
        canvas.GoldLine(124);
        canvas.Fill(Box(0, 131, 1080, 16), Down(Night.Fade(.6f), Night.Fade(0)));
    }

    /// <summary>The band of a page, on which its title stands.</summary>
    public static void Header(this SKCanvas canvas, float height, Ink? ink = null)
    {
        SKRect band = Box(0, 0, 1080, height);
        canvas.Fill(Box(0, height, 1080, 32), Down(Night.Fade(.7f), Night.Fade(0)));
        canvas.Fill(band, ink ?? Down("#3F66D8", "#1A2E80"));
        using (canvas.Within(band))
        {
            canvas.Haze(540, 40, 620, White, .18f);
            canvas.Sunbeams(540, 90, 1000, 20, Sunlight, .45f, .08f);
        }
        canvas.TileWork(band, 72, White.Fade(.07f));
        canvas.GoldLine(height - 8);
    }

    /// <summary>One tab; only its upper corners are round.</summary>
    public static void Tab(this SKCanvas canvas, SKRect box, bool chosen)
    {
        using var corners = new SKRoundRect();
        corners.SetRectRadii(box, [new(24, 24), new(24, 24), SKPoint.Empty, SKPoint.Empty]);
        SKPath tab = Built(path => path.AddRoundRect(corners));
        canvas.Solid(tab, chosen ? Down(Tone.Blue.Top, Tone.Blue.Bottom) : Down("#22357C", "#141F56"), 7);
        if (chosen)
            canvas.Rim(tab, 4, .8f, 0);
        else
            canvas.Line(tab, 2, Lapis3.Fade(.3f));
    }

    /// <summary>The golden line that ends a band.</summary>
    public static void GoldLine(this SKCanvas canvas, float y, float left = 0, float width = 1080)
    {
        canvas.Fill(Box(left, y, width, 7), Metal(GoldMetal));
        canvas.Fill(Box(left, y + 7, width, 2), Night);
    }

    /// <summary>Lists fade into the night at the lower edge of the screen.</summary>
    public static void FadeOut(this SKCanvas canvas, float top = 1800) =>
        canvas.Fill(new SKRect(0, top, 1080, 1920), Down(Night.Fade(0), Night.Fade(.7f)));
}
