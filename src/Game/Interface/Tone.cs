namespace Fortress.Game;

/// <summary>The colours of buttons, bars and ribbons, by which the painter paints and the game writes. Slate is for what can't be used now.</summary>
/// <param name="Name">Of its pictures.</param>
/// <param name="Glow">Its lightest colour.</param>
/// <param name="Lip">The edge under the face of a button.</param>
/// <param name="Ink">Outline of everything written on it.</param>
public sealed record Tone(string Name, SKColor Glow, SKColor Top, SKColor Bottom, SKColor Lip, SKColor Ink)
{
    public static readonly Tone Gold = new("gold", 0xFFFFF0A6, 0xFFFFC93F, 0xFFF0941B, 0xFF8A430A, 0xFF52290F);
    public static readonly Tone Green = new("green", 0xFFD6FF8F, 0xFF7BDB45, 0xFF2FA347, 0xFF0E5430, 0xFF0A3325);
    public static readonly Tone Blue = new("blue", 0xFFBFE6FF, 0xFF4FA4F7, 0xFF2563D6, 0xFF10286E, 0xFF0B1949);
    public static readonly Tone Teal = new("teal", 0xFFC6FFF2, 0xFF3BD6C6, 0xFF128C96, 0xFF064450, 0xFF062938);
    public static readonly Tone Red = new("red", 0xFFFFC6A8, 0xFFF7654B, 0xFFD02F3A, 0xFF650F22, 0xFF3D0B1D);
    public static readonly Tone Purple = new("purple", 0xFFE9C8FF, 0xFFA86BFA, 0xFF6F35D6, 0xFF300F75, 0xFF1E0B4D);
    public static readonly Tone Slate = new("slate", 0xFFC3CAD9, 0xFF8D97AD, 0xFF667088, 0xFF333A4E, 0xFF202437);

    public static readonly Tone[] All = [Gold, Green, Blue, Teal, Red, Purple, Slate];

    /// <summary>What belongs to a rarity.</summary>
    public static Tone Of(Rarity rarity) => rarity switch
    {
        Rarity.Normal => Blue,
        Rarity.Epic => Purple,
        Rarity.Scarce => Red,
        _ => Gold,
    };

    /// <summary>Health changes its colour when it runs out.</summary>
    public static Tone OfHealth(float share) => share > .5f ? Green : share > .25f ? Gold : Red;
}
