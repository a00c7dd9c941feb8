namespace Fortress.Game;

/// <summary>The colours in which buttons, bars and ribbons are painted. Slate is for what can't be used now.</summary>
/// <param name="Name">Of its pictures.</param>
/// <param name="Ink">Outline of everything written on it.</param>
/// <param name="Glow">Its lightest colour.</param>
public sealed record Tone(string Name, SKColor Ink, SKColor Glow)
{
    public static readonly Tone Gold = new("gold", 0xFF52290F, 0xFFFFF0A6);
    public static readonly Tone Green = new("green", 0xFF0A3325, 0xFFD6FF8F);
    public static readonly Tone Blue = new("blue", 0xFF0B1949, 0xFFBFE6FF);
    public static readonly Tone Teal = new("teal", 0xFF062938, 0xFFC6FFF2);
    public static readonly Tone Red = new("red", 0xFF3D0B1D, 0xFFFFC6A8);
    public static readonly Tone Purple = new("purple", 0xFF1E0B4D, 0xFFE9C8FF);
    public static readonly Tone Slate = new("slate", 0xFF202437, 0xFFC3CAD9);

    /// <summary>Health changes its colour when it runs out.</summary>
    public static Tone OfHealth(float share) => share > .5f ? Green : share > .25f ? Gold : Red;
}
