namespace Fortress.Engine;

/// <summary>Where the lines of a text stand in its box; without a box, which point of them stands at its place.</summary>
public enum Align { Left, Middle, Right }

/// <summary>How a text looks. Start with one of the kinds below and change what differs: <c>Number(40) with { … }</c>.</summary>
public sealed record TextStyle(string Font, float Size)
{
    static readonly SKColor Cream = new(0xFF, 0xF8, 0xE6);
    static readonly SKColor PaleBlue = new(0xB4, 0xC3, 0xEC);
    static readonly SKColor Night = new(0x06, 0x0A, 0x20, 242);

    public Align Align { get; init; } = Align.Middle;
    public SKColor Colour { get; init; } = Cream;

    /// <summary>Colours from the top of the letters to their foot, instead of the one colour.</summary>
    public SKColor[]? Letters { get; init; }

    /// <summary>Width of the outline; texts on pictures always have one. Without it the letters throw a soft shadow.</summary>
    public float Outline { get; init; }
    public SKColor Edge { get; init; } = Night;

    /// <summary>Distance between two lines, as a part of what the font asks for.</summary>
    public float LineHeight { get; init; } = 1;

    /// <summary>Player names, e-mails and codes: digits stay as typed, and nothing in them is a tag.</summary>
    public bool AsTyped { get; init; }

    /// <summary>Laid out from the left, and numbers keep the order in which they are stored.</summary>
    public bool LeftToRight { get; init; }

    /// <summary>Names of the pictures that the tag &lt;sprite=0&gt; and its sisters show.</summary>
    public IReadOnlyList<string> Pictures { get; init; } = [];

    /// <summary>Lalezar: result words, titles, buttons and tabs.</summary>
    public static TextStyle Title(float size, float outline = 3.5f) => new(Fonts.Lalezar, size) { Outline = outline };

    /// <summary>Vazirmatn Black: numbers and names.</summary>
    public static TextStyle Number(float size, float outline = 3) => new(Fonts.Black, size) { Outline = outline };

    /// <summary>Vazirmatn ExtraBold: labels.</summary>
    public static TextStyle Label(float size, float outline = 2.5f) => new(Fonts.ExtraBold, size) { Outline = outline };

    /// <summary>Vazirmatn Bold: running text and remarks.</summary>
    public static TextStyle Running(float size, float outline = 0) =>
        new(Fonts.Bold, size) { Outline = outline, Colour = PaleBlue };
}
