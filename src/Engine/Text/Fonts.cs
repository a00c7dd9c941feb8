using System.Collections.Concurrent;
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
    public const string Cinzel = "Cinzel-ExtraBold";

    static readonly ConcurrentDictionary<string, SKTypeface> Faces = [];

    /// <summary>Where the font files lie.</summary>
    public static string Folder { get; set; } = Path.Combine(AppContext.BaseDirectory, "Assets", "fonts");

    /// <summary>The face of a font name.</summary>
    public static SKTypeface Face(string name) => Faces.GetOrAdd(name, static name =>
    {
        string file = Path.Combine(Folder, $"{name}.ttf");
        return SKTypeface.FromFile(file) ?? throw new FileNotFoundException($"The font {file} is missing or damaged.", file);
    });

    /// <summary>
    /// Reads the fonts and writes a first line in the background. Call it before the window opens: it takes as long as that,
    /// and the first text on the screen needn't wait for it.
    /// </summary>
    public static void WarmUp() => Task.Run(() =>
    {
        using var surface = SKSurface.Create(new SKImageInfo(1, 1));
        foreach (string font in new[] { Black, Lalezar, ExtraBold, Bold })
            new Text("<color=red>سلام</color> Hello 12:30", new TextStyle(font, 40) { Outline = 3 }).Render(surface.Canvas);
    });

    /// <summary>Whether a face holds coloured pictures in place of letters; they get no outline.</summary>
    internal static bool IsPainted(SKTypeface face) => !Faces.Values.Contains(face)
        && face.GetTableTags().Any(tag => tag is 0x43424454 or 0x434F4C52 or 0x73626978); // CBDT, COLR, sbix

    static Fonts() => FontFallback.CharacterMatcher = new Stranger();

    /// <summary>Makes the text shaper use these fonts instead of those of the system.</summary>
    internal sealed class Mapper : FontMapper
    {
        public override SKTypeface TypefaceFromStyle(IStyle style, bool ignoreFontVariants) => Face(style.FontFamily);
    }

    /// <summary>Finds a face for a letter that the font of the text lacks: first among ours, then among those of the system.</summary>
    sealed class Stranger : ICharacterMatcher
    {
        readonly ConcurrentDictionary<int, SKTypeface?> known = [];

        public SKTypeface? MatchCharacter(string familyName, int weight, int width, SKFontStyleSlant slant, string[] bcp47, int character) =>
            known.GetOrAdd(character, Find);

        static SKTypeface? Find(int character)
        {
            if (Rune.IsValid(character) && Rune.GetUnicodeCategory(new Rune(character))
                is System.Globalization.UnicodeCategory.Format or System.Globalization.UnicodeCategory.Control)
                return null;
            SKTypeface ours = Face(Black);
            using var font = new SKFont(ours);
            return font.ContainsGlyph(character) ? ours : SKFontManager.Default.MatchCharacter(character);
        }
    }
}
