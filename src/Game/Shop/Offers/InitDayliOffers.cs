namespace Fortress.Game;

/// <summary>The offers of the day, as the server has told them and the player has bought them since.</summary>
public static class InitDayliOffers
{
    /// <summary>New offers have come.</summary>
    public static bool StartInitDayliOffers;

    /// <summary>What each offer gives: "STRcard" or "FreeCoin", with "_purchased" behind it once it is bought.</summary>
    public static string?[] OfferName = new string?[6];
    public static int[] AmountOffer = new int[6], PriceOffer = new int[6];

    /// <summary>On which they are for sale.</summary>
    static DateTime day;

    static OfferNames Names => Tables.Shop.DailyOffers.Names;

    /// <summary>Takes over what the server tells.</summary>
    public static void savedDailyOfferData(DailyOffer offers)
    {
        for (int number = 1; number <= OfferName.Length; number++)
        {
            (OfferName[number - 1], AmountOffer[number - 1], PriceOffer[number - 1]) =
                (offers.Text($"Offer{number}"), offers.Int($"AmountOffer{number}"), number == 1 ? 0 : offers.Int($"PriceOffer{number}"));
        }
        SellToday();
    }

    /// <summary>What the server has told last is for sale on this day.</summary>
    public static void SellToday()
    {
        day = TimeManager.TimeNow_FromServer.Date;
        StartInitDayliOffers = true;
    }

    /// <summary>All that can be shown: there are none before the server has told those of this day, and the cards.</summary>
    public static Offer[] Read(CardPageData cards) => Server_Shop_Scenes.DSJson2 is not MyCardClass told || day != TimeManager.TimeNow_FromServer.Date
        ? []
        : [.. OfferName.Index().Where(offer => offer.Item is not null).Select(offer => Read(offer.Index + 1, offer.Item!, cards, told))];

    public static void Buy(int number) => OfferName[number - 1] += Names.BoughtEnding;

    public static bool IsBought(int number) => OfferName[number - 1]?.Contains(Names.BoughtEnding.Trim('_')) == true;

    static Offer Read(int number, string name, CardPageData cards, MyCardClass told)
    {
        bool isBought = IsBought(number);
        string key = name.Replace(Names.BoughtEnding, "").Trim();
        (int amount, int price) = (AmountOffer[number - 1], PriceOffer[number - 1]);
        if (key == Names.Coins)
            return new Offer(number, null, amount, price) { IsBought = isBought };
        if (Cards.Find(key) is not Card card || card.Key != key)
            return new Offer(number, null, amount) { IsBought = isBought, IsComplete = true, IsGone = true };
        // Of a card that the player doesn't have yet, copies count towards its second level.
        int level = Math.Max(1, cards.LevelOf(card));
        // What was bought may itself have filled the card up.
        return !isBought && (amount >= told.RoomFor(card) || level == Levels.Highest)
            ? new Offer(number, card, 0) { IsComplete = true }
            : new Offer(number, card, amount, price, cards[card, "cardAmount"], Levels.CopiesAfter(card.Rarity, level)) { IsBought = isBought };
    }
}
