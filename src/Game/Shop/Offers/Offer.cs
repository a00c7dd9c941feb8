namespace Fortress.Game;

/// <summary>One of the six offers of the day.</summary>
/// <param name="Number">1 to 6; the first is free.</param>
/// <param name="Card">Null where it gives coins, or has nothing to sell.</param>
/// <param name="Price">In coins.</param>
/// <param name="Held">Copies that the player has of the card.</param>
/// <param name="Need">Copies that its next level takes.</param>
public sealed record Offer(int Number, Card? Card, int Amount, int Price = 0, int Held = 0, int Need = 0)
{
    public bool IsBought { get; init; }

    /// <summary>The player has as many copies as the card can take.</summary>
    public bool IsComplete { get; init; }

    /// <summary>The server has found no card to sell: there isn't even a price.</summary>
    public bool IsGone { get; init; }

    /// <summary>By which the server knows it.</summary>
    public string Id => $"Offer{Number}";

    public bool IsFree => Number == 1;

    public string Name => IsComplete ? Texts.Complete : Card?.NameFa ?? Texts.CoinName;

    /// <summary>How rare it is, in words.</summary>
    public string Kind => IsComplete ? "" : Card is null ? Texts.CoinType : Labels.Of(Card.Rarity);

    /// <summary>Of those words: the colour of the rarity, light enough for a ground of the same colour.</summary>
    public SKColor KindColour => Card is null ? Palette.Gold : Lit(Palette.Of(Card.Rarity));

    static SKColor Lit(SKColor colour) => new((byte)(colour.Red / 2 + 128), (byte)(colour.Green / 2 + 128), (byte)(colour.Blue / 2 + 128));

    static OfferTexts Texts => Tables.Shop.DailyOffers.Texts;
}
