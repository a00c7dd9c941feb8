using Fortress.Rules;

namespace Fortress.LocalServer;

/// <summary>What the shop remembers of a player.</summary>
public sealed class ShopVisits
{
    /// <summary>The day of which the player knows the offers.</summary>
    public DateOnly Day { get; set; }
    public DayOffer[] Offers { get; set; } = [];
    /// <summary>How often each gift has been taken, by the names of their counters.</summary>
    public Dictionary<string, int> Taken { get; set; } = [];
    /// <summary>The same for this day alone.</summary>
    public Dictionary<string, int> TakenToday { get; set; } = [];

    /// <summary>How often super cards of a kind can still be taken on this day.</summary>
    public int Left(SuperCardPack pack) => pack.DayStock - TakenToday.GetValueOrDefault(pack.CountField);

    /// <summary>Counts a gift. The first one of its kind is twice as large.</summary>
    public bool Take(string counter)
    {
        TakenToday[counter] = TakenToday.GetValueOrDefault(counter) + 1;
        Taken[counter] = Taken.GetValueOrDefault(counter) + 1;
        return Taken[counter] == 1;
    }
}

/// <param name="Name">A card's key, or that there are coins or nothing.</param>
public sealed record DayOffer(string Name, int Amount, int Price = 0)
{
    public bool IsBought { get; set; }
}

/// <summary>
/// Six offers a day, drawn for each player. They change when the player is told so, not in the moment between a tap and its arrival here:
/// who buys at midnight gets what stood there.
/// </summary>
static class Offers
{
    static DailyOffers Rules => Tables.Shop.DailyOffers;

    public static void Tell(Call call)
    {
        BeginDay(call);
        call.Tell("DailyOffer", Records.Offers(call.Player));
    }

    /// <summary>A new day has other offers, and super cards are in stock again.</summary>
    public static void BeginDay(Call call)
    {
        var today = DateOnly.FromDateTime(call.Server.Clock.GetLocalNow().DateTime);
        if (call.Player.Shop is var shop && shop.Day != today)
        {
            (shop.Day, shop.Offers) = (today, Draw(call.Player, call.Server.Chance));
            shop.TakenToday.Clear();
        }
    }

    /// <summary>The first is free: coins or a common card, as long as there is one that can take more. The others are cards for coins.</summary>
    public static DayOffer[] Draw(Player player, Random chance)
    {
        int arena = Tables.Arenas.At(player.Cup).Number;
        List<Card> drawn = [];
        Card? gift = chance.Next(10) < Rules.Free.CoinsInTen ? null : Pick(Rarity.Normal, ofDecks: false);
        DayOffer free = gift is null
            ? new DayOffer(Rules.Names.Coins, Rules.Free.Coins.At(arena))
            : Of(gift, Rules.Free.Normal.At(arena)) with { Price = 0 };
        return [free, .. Rules.Slots.Select(slot => Of(Pick(slot.Rarity, slot.Deck), slot.AmountAt(arena)))];

        // Clients take a card for complete if an offer fills it up, so room for one copy more has to be left.
        Card? Pick(Rarity rarity, bool ofDecks)
        {
            Card[] own = ofDecks ? [.. player.AttackDeck.Concat(player.DefenceDeck).Select(id => Cards.Find(id)).OfType<Card>()
                .Where(card => card.Rarity == rarity && !drawn.Contains(card) && player.RoomFor(card) > 1)] : [];
            Card? card = own.Length > 0 ? own[chance.Next(own.Length)] : Contents.DrawCard(player, rarity, arena, drawn, chance, room: 2);
            if (card is not null)
                drawn.Add(card);
            return card;
        }

        DayOffer Of(Card? card, int most)
        {
            if (card is null)
                return new DayOffer(Rules.Names.NothingToSell, 0);
            int amount = Math.Min(most, player.RoomFor(card) - 1);
            return new DayOffer(card.Key, amount, amount * Rules.PricePerCopy[card.Rarity]);
        }
    }

    public static string? Buy(Call call) => Buy(call, call.Text("OfferName"), withGems: false);

    /// <summary>Gems pay what the coins don't.</summary>
    public static string? BuyWithGems(Call call) => Buy(call, call.Text("OfferName_WithGem"), withGems: true);

    static string? Buy(Call call, string name, bool withGems)
    {
        Player player = call.Player;
        if (player.Shop.Offers.Index().FirstOrDefault(offer => name == $"Offer{offer.Index + 1}").Item is not { Amount: > 0 } offer)
            return "names nothing that is on offer";
        if (offer.IsBought)
            return $"is for {name}, which is bought already";
        if (Prices.Pay(call, offer.Price, withGems) is string refusal)
            return refusal;
        if (Cards.Find(offer.Name) is { } card)
            player.AddCopies(card, offer.Amount);
        else
            player.Coin += offer.Amount;
        offer.IsBought = true;
        call.AnswerStatus("Successfully_BuyDayliOffer", "Successfully");
        return null;
    }
}
