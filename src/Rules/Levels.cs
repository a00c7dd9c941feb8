using System.Collections.Immutable;

namespace Fortress.Rules;

/// <summary>What a card's next level takes, copies of it and coins, and the experience that the player gains.</summary>
public static class Levels
{
    public const int Highest = 18;

    /// <summary>Copies of a card of this rarity that reaching a level (2 to 18) takes.</summary>
    public static int Copies(Rarity rarity, int level) => Tables.Upgrade.Of(rarity).Copies[level - 2];

    /// <summary>Copies that the next level takes; none for a card that can't rise.</summary>
    public static int CopiesAfter(Rarity rarity, int level) => level is 0 or Highest ? 0 : Copies(rarity, level + 1);

    public static int Coins(int level) => Tables.Upgrade.Coins[level - 2];

    public static int Experience(int level) => Tables.Upgrade.Experience[level - 2];

    /// <summary>Coins that one gem stands for where a price is higher than the purse.</summary>
    const int CoinsPerGem = 12;

    /// <summary>The gems that pay what coins don't.</summary>
    public static int GemsFor(int price, int coins) => (Math.Max(0, price - coins) + CoinsPerGem - 1) / CoinsPerGem;
}

/// <param name="Rarities">In the order of <see cref="Rarity"/>.</param>
/// <param name="Coins">For reaching levels 2 to 18, like the copies and the experience.</param>
public sealed record UpgradeTable(
    ImmutableArray<RarityRules> Rarities, ImmutableArray<int> Coins, ImmutableArray<int> Experience)
{
    public RarityRules Of(Rarity rarity) => Rarities[(int)rarity];

    /// <summary>Those whose super cards have this name ("NormalSuperCards"); null if it means something else.</summary>
    public RarityRules? OfSuperCards(string name) => Rarities.FirstOrDefault(kind => kind.SuperCards == name);
}

/// <summary>What all cards of a rarity share.</summary>
/// <param name="Prefix">Begins the names of its values in the price tables: "NLC_LRE2".</param>
/// <param name="SuperCards">The stock of super cards that become copies of such cards.</param>
/// <param name="SuperCardCap">The most that this stock can hold.</param>
/// <param name="Order">Codes of its cards as they stand in the list that takes super cards.</param>
public sealed record RarityRules(
    Rarity Rarity, string Prefix, string LabelFa, string SuperCards, int SuperCardCap, ImmutableArray<int> Copies,
    ImmutableArray<string> Order);
