namespace Fortress.Game;

/// <summary>The colours in which a card strikes, from the white heart of its fire to the light that it throws.</summary>
public sealed record Blaze(string Name, SKColor Heart, SKColor Flame, SKColor Glow)
{
    public static readonly Blaze[] All =
    [
        new("fire", 0xFFFFF6C8, 0xFFFFC23A, 0xFFFF8A2E),
        new("ice", 0xFFF4FFFF, 0xFF8CE8FF, 0xFF4FB8FF),
        new("venom", 0xFFF8FFD8, 0xFFB4F04A, 0xFF7BE04A),
        new("magic", 0xFFFDF2FF, 0xFFD79BFF, 0xFFA86BFA),
        new("steel", 0xFFFFFFFF, 0xFFDCE7FA, 0xFFB4C8F0),
        new("gold", 0xFFFFFFE8, 0xFFFFE45A, 0xFFFFC93F),
        new("blood", 0xFFFFF0E0, 0xFFFF7A5A, 0xFFFF4A3A),
        new("rose", 0xFFFFF4FA, 0xFFFFB0D8, 0xFFFF7AB8),
    ];

    public string Burst { get; } = $"effects/burst-{Name}";
    public string Trail { get; } = $"effects/trail-{Name}";

    public static Blaze Of(Card card) => Array.Find(All, blaze => blaze.Name == card.Action.Blaze)!;
}
