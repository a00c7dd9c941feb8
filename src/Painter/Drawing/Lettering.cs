namespace Fortress.Painter.Drawing;

/// <summary>Writes as the game writes.</summary>
public static class Lettering
{
    static Lettering() => Engine.Fonts.Folder = Folder.Game("fonts");

    /// <summary>Writes one line whose visual middle lies at y, and returns its width. What is wider than it may be shrinks.</summary>
    public static float Write(this SKCanvas canvas, string text, float x, float y, TextStyle style, float widest = 0)
    {
        Engine.Text line = Line(text, style);
        line.Size = (widest, 0);
        line.At = (style.Align switch { Align.Left => x, Align.Middle => x - widest / 2, _ => x - widest }, y);
        line.Render(canvas);
        return line.Extent.Width;
    }

    /// <summary>A Latin word as a shape around 0, 0, for words that are drawn like things.</summary>
    public static SKPath WordShape(string word, TextStyle style)
    {
        using var font = new SKFont(Engine.Fonts.Face(style.Font), style.Size);
        SKPath path = font.GetTextPath(word);
        return path.Placed(-path.TightBounds.MidX, -path.TightBounds.MidY);
    }

    /// <summary>Signs and fractions without letters are laid out from the left: +42, 12/20, 2:47:10.</summary>
    static Engine.Text Line(string text, TextStyle style) =>
        new(text, style with { LeftToRight = !Engine.Persian.IsWrittenIn(text) });
}
