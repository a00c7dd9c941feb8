using System.Collections.Concurrent;
using Topten.RichTextKit;

namespace Fortress.Painter.Drawing;

/// <summary>Writes on the canvas: Persian from right to left, Persian digits, outline, and shrinking to the width there is.</summary>
public static class Lettering
{
    const char NoBreakSpace = '\u00A0';

    /// <summary>A shaped text: its glyphs as one path that begins at 0 and stands on the base line.</summary>
    sealed record Shaped(SKPath Path, float Width);

    static readonly ConcurrentDictionary<(string Text, string Font, float Size), Shaped> Known = [];

    /// <summary>Writes one line whose visual middle lies at y, and returns its width.</summary>
    public static float Write(this SKCanvas canvas, string text, float x, float y, TextStyle style)
    {
        if (text.Length == 0)
            return 0;

        Shaped shaped = Shape(style.AsTyped ? text : WithPersianDigits(text), style);
        float scale = style.Widest > 0 && shaped.Width > style.Widest ? style.Widest / shaped.Width : 1;
        float width = shaped.Width * scale;
        float left = style.Align switch { Align.Left => x, Align.Middle => x - width / 2, _ => x - width };
        using SKPath letters = shaped.Path.Placed(left, y + style.Size * HalfHeight(text, style.Font) * scale, scale);

        if (style.Outline > 0)
        {
            canvas.Line(letters.Placed(0, style.Outline * .7f), style.Outline * 2, style.Edge);
            canvas.Line(letters, style.Outline * 2, style.Edge);
        }
        else
        {
            canvas.Shadow(letters, Math.Max(2, style.Size * .05f), 1.5f, .55f);
        }
        canvas.Fill(letters, style.Letters is null
            ? style.Colour
            : Down(style.Letters).Between(y - style.Size * .42f, y + style.Size * .38f));
        return width;
    }

    /// <summary>Several lines, broken at the width of the box.</summary>
    public static void WriteLines(this SKCanvas canvas, string text, SKRect box, TextStyle style)
    {
        var block = new TextBlock
        {
            BaseDirection = TextDirection.RTL,
            MaxWidth = box.Width,
            Alignment = TextAlignment.Right,
        };
        block.AddText(WithPersianDigits(text),
            new Style { FontFamily = style.Font, FontSize = style.Size, TextColor = style.Colour });
        block.Paint(canvas, box.Location);
    }

    /// <summary>How wide a text will be.</summary>
    public static float Width(string text, TextStyle style) => Shape(WithPersianDigits(text), style).Width;

    /// <summary>The letters as a shape around 0, 0, for words that are drawn like things.</summary>
    public static SKPath WordShape(string text, TextStyle style)
    {
        SKPath path = Shape(text, style).Path;
        return path.Placed(-path.TightBounds.MidX, -path.TightBounds.MidY);
    }

    /// <summary>Persian digits, and thousands kept together: a plain space would make the groups change places.</summary>
    static string WithPersianDigits(string text)
    {
        bool Digit(int at) => at >= 0 && at < text.Length && char.IsAsciiDigit(text[at]);

        return string.Concat(text.Select((letter, at) =>
            Digit(at) ? (char)('۰' + letter - '0')
            : letter == ' ' && Digit(at - 1) && Digit(at + 1) ? NoBreakSpace
            : letter));
    }

    static Shaped Shape(string text, TextStyle style) =>
        Known.GetOrAdd((text, style.Font, style.Size), _ => ShapeAnew(text, style));

    static Shaped ShapeAnew(string text, TextStyle style)
    {
        // Signs and fractions without letters are laid out from the left: +۴۲, ۱۲/۲۰, ۲:۴۷:۱۰.
        var block = new TextBlock { BaseDirection = text.Any(IsPersianLetter) ? TextDirection.RTL : TextDirection.LTR };
        block.AddText(text, new Style { FontFamily = style.Font, FontSize = style.Size });
        block.Layout();

        using var glyphs = new SKPathBuilder();
        IReadOnlyList<FontRun> runs = block.Lines[0].Runs;
        foreach (FontRun run in runs)
        {
            using var font = new SKFont(run.Typeface, style.Size) { Subpixel = true };
            for (int i = 0; i < run.Glyphs.Length; i++)
            {
                using SKPath? glyph = font.GetGlyphPath(run.Glyphs[i]);
                if (glyph is not null)
                    glyphs.AddPath(glyph, run.GlyphPositions[i].X, run.GlyphPositions[i].Y);
            }
        }

        SKPath path = glyphs.Detach();
        path.Transform(SKMatrix.CreateTranslation(-path.Bounds.Left, -BaseLine(runs[0])));
        return new Shaped(path, path.Bounds.Width);
    }

    /// <summary>The height at which most glyphs stand; marks above and below have places of their own.</summary>
    static float BaseLine(FontRun run)
    {
        var heights = new List<float>();
        for (int i = 0; i < run.GlyphPositions.Length; i++)
            heights.Add(run.GlyphPositions[i].Y);
        heights.Sort();
        return heights[heights.Count / 2];
    }

    static bool IsPersianLetter(char letter) => letter is >= '\u0621' and <= '\u06D3' && char.IsLetter(letter);

    /// <summary>Distance from the base line to the visual middle, as a part of the size.</summary>
    static float HalfHeight(string text, string font) =>
        font == Fonts.Lalezar ? .29f
        : font == Fonts.Cinzel ? .35f
        : text.Any(char.IsLetter) ? .30f
        : .355f;
}
