using System.Collections.Immutable;

namespace Fortress.Rules;

/// <summary>The chests of the home screen, won and unlocked, and those of the shop, bought and opened at once.</summary>
/// <param name="Contents">What pages say of each kind of home chest in each arena.</param>
/// <param name="BattleChestCycle">The kinds that won battles bring, in turn.</param>
/// <param name="Rewards">How the game server fills a home chest.</param>
/// <param name="ShopRewards">How the game server fills a shop chest.</param>
public sealed record ChestTable(
    ImmutableArray<ChestKind> Kinds, FirstChest FirstChest, OpeningNow OpeningNow, ImmutableArray<ChestContents> Contents,
    ImmutableArray<ChestContentsException> ContentExceptions, ImmutableArray<string> BattleChestCycle, ChestRewards Rewards,
    ImmutableArray<ShopChest> ShopChests, ImmutableArray<ShopChestContents> ShopContents, ShopChestRewards ShopRewards)
{
    public ChestKind Kind(string kind) => Kinds.First(chest => chest.Kind == kind);

    public ChestContents ContentsOf(string kind, int arena) =>
        Contents.First(contents => contents.Kind == kind && contents.Arena == arena);

    /// <summary>The marker on the page of a locked chest in a place, 1 to 4; one differs from what other pages say.</summary>
    public string MarkerOnLockedPage(ChestContents contents, int slot) => ContentExceptions.FirstOrDefault(other =>
        (other.Kind, other.Arena) == (contents.Kind, contents.Arena) && other.Slots.Contains(slot))?.Marker ?? contents.Marker;

    public ShopChestContents ShopContentsOf(string type, int arena) =>
        ShopContents.First(contents => contents.Type == type && contents.Arena == arena);

    /// <summary>The arena by which shop chests are filled. Its cups begin one later than those of the battlefield, and never end.</summary>
    public int ShopArenaAt(int cups) => (ShopContents.FirstOrDefault(contents => cups <= contents.CupsTo) ?? ShopContents[^1]).Arena;

    /// <summary>The gems that open a chest before its time: whole minutes count, and a part of ten costs a gem too.</summary>
    public int GemsFor(TimeSpan left) =>
        Math.Max(OpeningNow.LeastGems, (int)Math.Ceiling(Math.Floor(left.TotalMinutes) / OpeningNow.MinutesPerGem));
}

/// <param name="OpenNowGems">For a chest whose lock hasn't been touched.</param>
public sealed record ChestKind(string Kind, string NameFa, int UnlockMinutes, string UnlockText, int OpenNowGems)
{
    public Rarity Rarity { get; } = Enum.Parse<Rarity>(Kind.Replace("Chest", ""));
}

/// <summary>The chest of the first battle: it opens soon, and what it holds is settled.</summary>
public sealed record FirstChest(int UnlockMinutes, string UnlockText, int Slot, int Coins, ImmutableArray<ChestCard> Cards);

/// <param name="Name">The card's key: "ECHDcard".</param>
public sealed record ChestCard(string Name, int Amount);

public sealed record OpeningNow(int MinutesPerGem, int LeastGems);

/// <summary>Texts shown as they stand: coins and cards as ranges, and the marker of the scarce cards.</summary>
public sealed record ChestContents(string Kind, int Arena, string Coins, string Cards, string Marker);

/// <summary>Pages of these slots show another marker.</summary>
public sealed record ChestContentsException(string Kind, int Arena, ImmutableArray<int> Slots, string Marker);

/// <param name="Most">The most copies of a rarity, in all kinds but the legendary.</param>
/// <param name="Home">By kind of chest: its three cards.</param>
public sealed record ChestRewards(
    MarkerOverride MarkerOverride, Dictionary<Rarity, int> Most, Dictionary<string, ImmutableArray<ChestRewardSlot>> Home);

public sealed record MarkerOverride(string Kind, int Arena, int Marker);

/// <summary>One of the cards in a home chest. The first takes what the others leave.</summary>
/// <param name="Share">Percent of the chest's copies, without those that the marker promises.</param>
/// <param name="Copies">"marker": as many as the scarce-card marker says, in place of a share.</param>
/// <param name="Odds">Percent by rarity.</param>
public sealed record ChestRewardSlot(Dictionary<Rarity, int> Odds, int Share = 0, string? Copies = null);

public sealed record ShopChest(string Type, string Name, string NameFa, int Gems)
{
    /// <summary>How its pictures are called.</summary>
    public string Look { get; } = Type.ToLowerInvariant();
}

/// <summary>What a shop chest holds for a player with up to so many cups, shown and given.</summary>
public sealed record ShopChestContents(
    string Type, int Arena, int CupsTo, int Cards, int Coins, int Epic, int Scarce, int Legend = 0);

/// <param name="Slots">By type of chest: the rarities of its five cards.</param>
public sealed record ShopChestRewards(Dictionary<string, ImmutableArray<Rarity>> Slots)
{
    /// <summary>The best that a chest holds, in whose light it opens.</summary>
    public Rarity Best(ShopChest chest) => Slots[chest.Type].Max();
}
