using Topten.RichTextKit;

namespace Fortress.Painter.Drawing;

/// <summary>The fonts of the game, by the names that text styles use.</summary>
public sealed class Fonts : FontMapper
{
    public const string Lalezar = "Lalezar";
    public const string Black = "Vazirmatn-Black";
    public const string ExtraBold = "Vazirmatn-ExtraBold";
    public const string Bold = "Vazirmatn-Bold";
    public const string Cinzel = "Cinzel-ExtraBold";

    static readonly Dictionary<string, SKTypeface> Faces = new[] { Lalezar, Black, ExtraBold, Bold, Cinzel }
        .ToDictionary(name => name, name => SKTypeface.FromFile(Folder.Game($"fonts/{name}.ttf")));

    /// <summary>Makes the text shaper use these fonts instead of those of the system.</summary>
    public static void Install() => Default = new Fonts();

    /// <summary>The face of a family name; the text shaper asks for it.</summary>
    public override SKTypeface TypefaceFromStyle(IStyle style, bool ignoreFontVariants) =>
        Faces.GetValueOrDefault(style.FontFamily, Faces[ExtraBold]);
}
