namespace Fortress.Game;

/// <summary>The colours of words and of light, in the game as in its pictures: the painter reads this file too.</summary>
public static class Palette
{
    public static readonly SKColor Night = 0xFF060A20;
    public static readonly SKColor Text = 0xFFFFF8E6;
    public static readonly SKColor SecondText = 0xFFB4C3EC;
    public static readonly SKColor Gold = 0xFFFFE08A;
    public static readonly SKColor Turquoise = 0xFF6FEBDD;
    public static readonly SKColor Gain = 0xFF8CFF7A;
    public static readonly SKColor Loss = 0xFFFFD0C4;
    public static readonly SKColor Error = 0xFFF0523F;

    /// <summary>A price that the player can't pay.</summary>
    public static readonly SKColor Short = 0xFFFF8A70;

    /// <summary>Letters of titles, from top to bottom.</summary>
    public static readonly SKColor[] TitleLetters = [0xFFFFFFFF, 0xFFFFE6A8];

    /// <summary>Letters of amounts that can be won.</summary>
    public static readonly SKColor[] AmountLetters = [0xFFFFFFFF, 0xFFFFE08A];

    /// <summary>Letters of names that belong to the owner of a season ticket.</summary>
    public static readonly SKColor[] GoldLetters = [0xFFFFF8D8, 0xFFFFD873, 0xFFE99A22];

    /// <summary>The key colour of each rarity.</summary>
    public static SKColor Of(Rarity rarity) => rarity switch
    {
        Rarity.Normal => 0xFFA9BCD6,
        Rarity.Epic => 0xFFB06BFF,
        Rarity.Scarce => 0xFFFF5468,
        _ => 0xFFFFC43D,
    };
}
