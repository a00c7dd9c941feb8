namespace Fortress.Painter.Art;

/// <summary>What lies behind the pages.</summary>
public static class GroundArt
{
    /// <summary>The canvas that all screens are drawn on.</summary>
    public static readonly SKRect Screen = Box(0, 0, 1080, 1920);

    /// <summary>The quiet ground of lists and pages: a colour above, the night below, faint tile work.</summary>
    public static void PageGround(this SKCanvas canvas, string top, string bottom)
    {
        (SKColor upper, SKColor lower) = (Hex(top), Hex(bottom));
        canvas.Fill(Screen, Down(upper, lower, lower.Darker(.45f)));
        canvas.Glow(540, 500, 900, Lapis4, .35f);
        canvas.TileWork(Screen, 120, Lapis3.Fade(.07f), 3);
        canvas.Fill(Screen, Around(540, 900, 1250, Night9.Fade(0), Night9.Fade(0), Night9.Fade(.6f)));
    }

    /// <summary>The hall of great moments: light around the thing that matters, through three colours into the night.</summary>
    public static void Hall(this SKCanvas canvas, float x, float y, string light, string middle, string outer, string rim)
    {
        canvas.Fill(Screen, Around(x, y, 1320, light, middle, outer, rim, "#060A20").At(0, .25f, .53f, .81f, 1));
        canvas.TileWork(Screen, 120, White.Fade(.03f), 3);
    }
}
