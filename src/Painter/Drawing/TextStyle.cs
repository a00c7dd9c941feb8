namespace Fortress.Painter.Drawing;

/// <summary>Which point of a text stands at the given place.</summary>
public enum Align { Left, Middle, Right }

/// <summary>How a text looks. Start with one of the kinds below and change what differs: <c>Number(40) with { … }</c>.</summary>
public sealed record TextStyle(string Font, float Size)
{
    public Align Align { get; init; } = Align.Middle;
    public SKColor Colour { get; init; } = Palette.Text;

    /// <summary>Colours from the top of the letters to their foot, instead of the one colour.</summary>
    public SKColor[]? Letters { get; init; }

    /// <summary>Width of the outline; texts on pictures always have one.</summary>
    public float Outline { get; init; }
    public SKColor Edge { get; init; } = Night9.Fade(.95f);

    /// <summary>A longer text shrinks to this width; 0 lets it run.</summary>
    public float Widest { get; init; }

    /// <summary>Player names, e-mails and codes keep the digits that were typed.</summary>
    public bool AsTyped { get; init; }

    /// <summary>Lalezar: result words, titles, buttons and tabs.</summary>
    public static TextStyle Title(float size, float outline = 3.5f) => new(Fonts.Lalezar, size) { Outline = outline };

    /// <summary>Vazirmatn Black: numbers and names.</summary>
    public static TextStyle Number(float size, float outline = 3) => new(Fonts.Black, size) { Outline = outline };

    /// <summary>Vazirmatn ExtraBold: labels.</summary>
    public static TextStyle Label(float size, float outline = 2.5f) => new(Fonts.ExtraBold, size) { Outline = outline };

    /// <summary>Vazirmatn Bold: running text and remarks.</summary>
    public static TextStyle Running(float size, float outline = 0) =>
        new(Fonts.Bold, size) { Outline = outline, Colour = SecondText };

    /// <summary>Cinzel: Latin display text.</summary>
    public static TextStyle Latin(float size, float outline = 3) =>
        new(Fonts.Cinzel, size) { Outline = outline, AsTyped = true };
}
