using System.Collections.Concurrent;
using System.Globalization;
using System.Text;
using Topten.RichTextKit;

namespace Fortress.Engine;

/// <summary>The fonts of the game, by the names that text styles use. Each is read from its file when first needed.</summary>
public static class Fonts
{
    public const string Lalezar = "Lalezar";
    public const string Black = "Vazirmatn-Black";
    public const string ExtraBold = "Vazirmatn-ExtraBold";
    public const string Bold = "Vazirmatn-Bold";

    // For players who write their name in other letters, or draw it.
    static readonly string[] SystemFonts =
        ["Noto Color Emoji", "Segoe UI Emoji", "Apple Color Emoji", "Segoe UI", "DejaVu Sans", "Noto Sans CJK SC", "Droid Sans Fallback", "Arial Unicode MS"];

    static readonly ConcurrentDictionary<string, SKTypeface> Faces = [];
    static readonly ConcurrentDictionary<int, SKTypeface?> Strangers = [];

    /// <summary>Where the font files lie.</summary>
    public static string Folder { get; set; } = Path.Combine(AppContext.BaseDirectory, "Assets", "fonts");

    /// <summary>The face of a font name.</summary>
    public static SKTypeface Face(string name) => Faces.GetOrAdd(name, static name =>
    {
        string file = Path.Combine(Folder, $"{name}.ttf");
        return SKTypeface.FromFile(file) ?? throw new FileNotFoundException($"The font {file} is missing or damaged.", file);
    });

    /// <summary>
    /// Reads the fonts and writes a first line. Call it on another thread before the window opens: it takes as long as that,
    /// and the first text on the screen needn't wait for it.
    /// </summary>
    public static void WarmUp()
    {
        using var surface = SKSurface.Create(new SKImageInfo(1, 1));
        foreach (string font in new[] { Black, Lalezar, ExtraBold, Bold })
            new Text("<color=red>سلام</color> Hello 12:30", new TextStyle(font, 40) { Outline = 3 }).Render(surface.Canvas);
    }

    /// <summary>Whether a face holds coloured pictures in place of letters; they get no outline.</summary>
    internal static bool IsPainted(SKTypeface face) => !Faces.Values.Contains(face)
        && face.GetTableTags().Any(tag => tag is 0x43424454 or 0x434F4C52 or 0x73626978); // CBDT, COLR, sbix

    static Fonts() => FontFallback.CharacterMatcher = new Matcher();

    /// <summary>Makes the text shaper use these fonts instead of those of the system.</summary>
    internal sealed class Mapper : FontMapper
    {
        public override SKTypeface TypefaceFromStyle(IStyle style, bool ignoreFontVariants) => Face(style.FontFamily);
    }

    /// <summary>Whether anybody can write a letter; what nobody can would leave a gap.</summary>
    internal static bool CanWrite(Rune letter) => !IsLetter(letter) || Strangers.GetOrAdd(letter.Value, FindStranger) is not null;

    /// <summary>Joiners and marks change the letters beside them, and nothing is missing without them.</summary>
    static bool IsLetter(Rune letter) => Rune.GetUnicodeCategory(letter)
        is not (UnicodeCategory.Format or UnicodeCategory.Control or UnicodeCategory.NonSpacingMark or UnicodeCategory.EnclosingMark);

    /// <summary>A face for a letter that the font of a text may lack: ours if it can, or one that the system is likely to have.</summary>
    static SKTypeface? FindStranger(int letter)
    {
        foreach (SKTypeface? face in SystemFonts.Select(SKFontManager.Default.MatchFamily).Prepend(Face(Black)))
        {
            if (face is null)
                continue;
            using var font = new SKFont(face);
            if (font.ContainsGlyph(letter))
                return face;
        }
        return null;
    }

    /// <summary>Makes the text shaper ask here for letters that a font lacks.</summary>
    sealed class Matcher : ICharacterMatcher
    {
        public SKTypeface? MatchCharacter(string familyName, int weight, int width, SKFontStyleSlant slant, string[] bcp47, int character) =>
            Rune.IsValid(character) && IsLetter(new Rune(character)) ? Strangers.GetOrAdd(character, FindStranger) : null;
    }
}
