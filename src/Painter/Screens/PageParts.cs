namespace Fortress.Painter.Screens;

/// <summary>What the pages above the home screen and before the game share.</summary>
public static class PageParts
{
    static readonly SKColor[] Warning = Hex("#FFE6DE", "#FF8A70", "#E0402E", "#060A20");

    /// <summary>Whatever lies behind a page steps back into the night.</summary>
    public static void StepBack(this SKCanvas canvas, float alpha = .66f) => canvas.Fill(GroundArt.Screen, Night.Fade(alpha));

    /// <summary>A message of what went wrong, with its sign on the right.</summary>
    public static void ErrorLine(this SKCanvas canvas, float y, string text, float size = 36)
    {
        float width = canvas.Write(text, 518, y, Label(size, 2) with { Colour = Hex("#FFB8A8") }, 850);
        canvas.Relief("hazard-sign", Box(532 + width / 2, y - 22, 44, 42), Warning, 3);
    }
}
