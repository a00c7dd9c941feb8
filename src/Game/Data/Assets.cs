namespace Fortress.Game;

/// <summary>The data that all screens share. Made once for a run of the game and handed to whoever reads or changes it.</summary>
public sealed class Assets
{
    public readonly Purse Purse = new();
    public readonly MainData MainData;
    public readonly CardPageData CardPageData;
    /// <summary>Each battle has its own, so nothing of one can reach the next.</summary>
    public GameSceneData GameSceneData { get; set; } = new();

    public Assets() => (MainData, CardPageData) = (new(Purse), new(Purse));

    // What follows only tells, and is made when the first page asks.
    public CardBDInfoData CardBDInfoData => field ??= new();
    public CardFDInfoData CardFDInfoData => field ??= new();
    public CardsBD_AmountUpgrade CardsBD_AmountUpgrade => field ??= new();
    public CardsFD_AmountUpgrade CardsFD_AmountUpgrade => field ??= new();
    public Decorations_Data Decorations_Data => field ??= new();

    /// <summary>The words about the cards of a deck.</summary>
    public CardInfoData WordsOf(Deck deck) => deck == Deck.BD ? CardBDInfoData : CardFDInfoData;
}
