namespace Fortress.Game;

/// <summary>Sells the offers of the day, for coins or, where those are short, for all of them and some gems.</summary>
public sealed class OfferSeller : Seller
{
    PagePlace page = null!, coinsShort = null!, complete = null!;
    Offer offer = null!;

    protected override void Created()
    {
        page = AddPage(() => new OfferPage(offer, Purse.coin) { Buy = () => Buy(withGems: false) });
        coinsShort = AddPage(() => new CoinsShortPage(offer.Price, Purse.coin, Purse.gem) { Pay = () => Buy(withGems: true) });
        complete = AddPage(() => new MessagePage(Messages.Shop.AmountOfCardsisOver_MassagePage));
        Room.OfferTapped = Open;
    }

    /// <summary>The offers that are shown hold no more.</summary>
    public void Close()
    {
        coinsShort.Close();
        page.Close();
    }

    void Open(Offer chosen)
    {
        offer = chosen;
        (offer.IsComplete ? complete : page).Open();
    }

    void Buy(bool withGems)
    {
        if (ConnectionManager.Error_NotConnectin || offer.IsBought || IsBuying)
            return;
        int gems = Levels.GemsFor(offer.Price, Purse.coin);
        if (gems > 0 && !withGems)
        {
            coinsShort.Open();
            return;
        }
        coinsShort.Close();
        if (Purse.Holds(gems: gems))
            Run(Sell(offer, Math.Min(offer.Price, Purse.coin), gems));
        else
        {
            page.Close();
            WayToGems.Open(gems, page.Open);
        }
    }

    bool IsBuying => Till.IsBuying(Server_Shop_Scenes.BuyOffer) || Till.IsBuying(Server_Shop_Scenes.BuyOfferWithGem);

    IEnumerable<Wait> Sell(Offer offer, int coins, int gems)
    {
        Purchase purchase = Till.Buy(new Sale(
            gems > 0 ? Server_Shop_Scenes.BuyOfferWithGem : Server_Shop_Scenes.BuyOffer, $"Offer{offer.Number}", "Successfully_BuyDayliOffer")
        {
            Coins = coins,
            Gems = gems,
            Held = () => offer.Card is Card card ? Assets.CardPageData[card, "cardAmount"] : Purse.coin,
            Give = () => Give(offer),
        });
        var shown = page.Page as OfferPage;
        shown?.ShowWaiting();
        yield return Wait.For(purchase);
        if (purchase.IsMade)
            shown?.Celebrate();
        else
            shown?.Close();
    }

    void Give(Offer offer)
    {
        if (offer.Card is Card card)
            Assets.CardPageData[card, "cardAmount"] += offer.Amount;
        else
            Purse.Add(coins: offer.Amount);
        InitDayliOffers.Buy(offer.Number);
        LVLBar_DayliOffers.Update_DayliOfferValue = true;
    }
}
