namespace Fortress.Game;

/// <summary>Sells the offers of the day, for coins or, where those are short, for all of them and some gems.</summary>
public sealed class OfferSeller : Seller
{
    PagePlace page = null!, coinsShort = null!, complete = null!;
    Offer offer = null!;

    protected override void Created()
    {
        page = AddPage(() => new OfferPage(offer, Purse.coin) { Buy = () => Buy(), Counted = Count, IsAwaited = () => Till.IsAwaited(offer.Id) });
        coinsShort = AddPage(() =>
        {
            int gems = Lacking(offer);
            return new CoinsShortPage(offer.Price, Purse.coin, Purse.gem) { Pay = () => Buy(gems) };
        });
        complete = AddPage(() => new MessagePage(Messages.Shop.AmountOfCardsisOver_MassagePage));
        Room.OfferTapped = Open;
    }

    /// <summary>The player looks at one of them.</summary>
    public bool IsOpen => page.Shown;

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

    /// <param name="agreed">Gems that the player was told to pay besides all coins.</param>
    void Buy(int agreed = 0)
    {
        if (IsBusy)
        {
            // Whoever taps twice wants it once.
            if (!Till.IsAwaited(offer.Id))
                (agreed > 0 ? coinsShort : page).Find(nameof(BuyButton))?.Shake();
            return;
        }
        if (!IsThere(offer))
        {
            Close();
            return;
        }
        int gems = Lacking(offer);
        if (gems > agreed)
        {
            // It may still tell of fewer.
            coinsShort.Active = false;
            coinsShort.Open();
            return;
        }
        coinsShort.Close();
        if (!Till.WayToGems.CanPay(gems, page.Close, ComeBackTo(offer)))
            return;
        Offer wanted = offer;
        if (gems > 0)
            AskFirst(wanted.Id, () => SellForGems(wanted, agreed));
        else
            Run(Sell(wanted, wanted.Price, gems: 0));
    }

    /// <summary>The server takes as many gems as the coins lack, whatever the player was told. If those are more, the player is asked again.</summary>
    void SellForGems(Offer wanted, int agreed)
    {
        int gems = Lacking(wanted);
        if (IsThere(wanted) && gems <= agreed)
            Run(Sell(wanted, Math.Min(wanted.Price, Purse.coin), gems));
        else if (offer == wanted)
            Buy();
    }

    /// <summary>Gems that pay what the coins don't.</summary>
    int Lacking(Offer wanted) => Levels.GemsFor(wanted.Price, Purse.coin);

    /// <summary>Whether an offer can still be had. Its card may have grown.</summary>
    bool IsThere(Offer wanted) =>
        InitDayliOffers.Read(Assets.CardPageData).Any(now => now with { Held = wanted.Held, Need = wanted.Need } == wanted);

    /// <summary>Shows an offer again, if it is still the same.</summary>
    Action ComeBackTo(Offer wanted) => () =>
    {
        if (InitDayliOffers.Read(Assets.CardPageData).Contains(wanted))
            Open(wanted);
    };

    IEnumerable<Wait> Sell(Offer sold, int coins, int gems)
    {
        Errand purchase = Ask(new Errand
        {
            Request = gems > 0 ? Server_Shop_Scenes.BuyOfferWithGem : Server_Shop_Scenes.BuyOffer,
            Values = [sold.Id],
            Answer = "Successfully_BuyDayliOffer",
            Question = Till.Connection.HowThingsStand,
            Held = () => InitDayliOffers.IsBought(sold.Number) ? 1 : 0,
            Coins = coins,
            Gems = gems,
            Give = () => Give(sold),
        });
        yield return Wait.For(purchase);
        // Whoever has left its page meanwhile may be back there.
        OfferPage? shown = offer == sold ? page.Page as OfferPage : null;
        // Of what gems have helped to pay, only the copies are heard.
        UISoundEffectController_ShopScenes.UISound_BuyOffer_Play_Shop = purchase.IsMade && gems == 0;
        if (purchase.IsMade)
            shown?.Celebrate();
        else
            shown?.Close();
    }

    void Count()
    {
        UISoundEffectController_ShopScenes.UISound_AddCard_Offer_Play_Shop = offer.Card is not null;
        UISoundEffectController_ShopScenes.UISound_AddCoin_Offer_Play_Shop = offer.Card is null;
    }

    void Give(Offer offer)
    {
        if (offer.Card is Card card)
            Assets.CardPageData.AddCopies(card, offer.Amount);
        else
            Purse.Add(coins: offer.Amount);
        InitDayliOffers.Buy(offer.Number);
        LVLBar_DayliOffers.Update_DayliOfferValue = true;
    }
}
