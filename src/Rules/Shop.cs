using System.Collections.Immutable;

namespace Fortress.Rules;

/// <summary>Everything the shop has but its chests.</summary>
/// <param name="NextDayText">Counts down to the next offers.</param>
public sealed record ShopTable(
    ImmutableArray<CoinPack> CoinPacks, ImmutableArray<GemPack> GemPacks, ImmutableArray<SuperCardPack> SuperCardPacks,
    GrantedItems GrantedItems, SeasonTicket SeasonTicket, string NextDayText, DailyOffers DailyOffers);

/// <summary>Coins for gems.</summary>
public sealed record CoinPack(string Name, string TitleFa, int Coins, int Gems, string QuestionFa);

/// <summary>Gems, granted by a tap; twice as many the first time.</summary>
/// <param name="CountField">The player's value that counts these purchases.</param>
public sealed record GemPack(
    string Name, string TitleFa, int Gems, int FirstGems, string CountField, string GrantText, string FirstGrantText);

/// <summary>Super cards, granted by a tap, a few times a day; twice as many the first time.</summary>
/// <param name="CountField">The player's value that counts these purchases; <paramref name="DayField"/> those of today.</param>
public sealed record SuperCardPack(
    string Kind, Rarity Rarity, string Item, string TitleFa, int Amount, int FirstAmount, string CountField, string DayField, int DayStock,
    ImmutableArray<string> LimitTexts, string SoldOutText, string GrantText, string FirstGrantText);

public sealed record GrantedItems(string ButtonText, string FirstBadge);

/// <param name="LeftTexts">From days and hours left down to seconds.</param>
public sealed record SeasonTicket(
    string StickerFa, string DescFa, ImmutableArray<string> LeftTexts, string EndedText)
{
    /// <summary>By this the game asks for it, as for any other pack.</summary>
    public const string PackName = "QuintarTicket";
}

/// <summary>The six offers of the day: the first is free, the others sell copies of cards for coins.</summary>
public sealed record DailyOffers(
    OfferTexts Texts, OfferNames Names, FreeOffer Free, ImmutableArray<OfferSlot> Slots, Dictionary<Rarity, int> PricePerCopy);

public sealed record OfferTexts(string Free, string CoinName, string CoinType, string Complete);

/// <summary>How an offer names what it sells.</summary>
public sealed record OfferNames(string Coins, string NothingToSell, string BoughtEnding);

/// <param name="CoinsInTen">On so many of ten days the free offer is coins, else copies of a Normal card.</param>
public sealed record FreeOffer(int CoinsInTen, OfferAmount Coins, OfferAmount Normal);

/// <summary>Grows with the player's arena.</summary>
public sealed record OfferAmount(int Base, int PerTenArenas)
{
    public int At(int arena) => Base + PerTenArenas * arena / 10;
}

/// <param name="Deck">Sells a card of the player's decks where one has that rarity.</param>
public sealed record OfferSlot(Rarity Rarity, int Base, int PerTenArenas, bool Deck)
{
    public int AmountAt(int arena) => new OfferAmount(Base, PerTenArenas).At(arena);
}
