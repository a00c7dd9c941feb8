namespace Fortress.Painter.Data;

/// <summary>One of the four rarities of cards and chests, and the colours that show it.</summary>
public sealed record Rarity(string Name, string PersianName, SKColor[] Metal, SKColor Enamel, SKColor Colour, int Stones)
{
    /// <summary>As the names of pictures write it.</summary>
    public string FileName { get; } = Name.ToLowerInvariant();

    public static readonly Rarity Normal = new("Normal", "عادی", Steel, Hex("#22324C"), Hex("#A9BCD6"), 1);
    public static readonly Rarity Epic = new("Epic", "حماسی", VioletMetal, Hex("#2F1064"), Hex("#B06BFF"), 2);
    public static readonly Rarity Scarce = new("Scarce", "کمیاب", RubyMetal, Hex("#560A28"), Hex("#FF5468"), 3);
    public static readonly Rarity Legend = new("Legend", "افسانه‌ای", Gold, Hex("#0B4A58"), Hex("#FFC43D"), 4);

    /// <summary>From the commonest to the rarest.</summary>
    public static readonly Rarity[] All = [Normal, Epic, Scarce, Legend];

    /// <summary>The rarity with this English name, as the tables write it.</summary>
    public static Rarity Named(string name) => All.Single(rarity => rarity.Name == name);
}
