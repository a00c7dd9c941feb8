namespace Fortress.Game;

/// <summary>
/// Gives away gems and super cards, twice as many the first time.
/// </summary>
public sealed class GiftGiver : Seller
{
    /// <summary>Seconds in which the purse counts the gems.</summary>
    const float Counting = .8f;

    PagePlace gift = null!, refusal = null!;
    Func<Page> shown = null!;

    static ShopClass Taken => Server_Shop_Scenes.Shop_Data!;

    protected override void Created()
    {
        gift = AddPage(() => shown());
        refusal = AddPage(() => shown());
        Room.GemsTapped = pack => Want(pack.Name, () => Take(pack));
        Room.SuperCardsTapped = pack =>
        {
            if (CanTake(pack))
                Want(pack.Item, () => Take(pack));
        };
    }

    /// <summary>How much there is of a gift, and whether any is left, depends on what has been taken before.</summary>
    void Want(string pack, Action take)
    {
        if (!gift.Active && !IsBusy)
            AskFirst(pack, take);
    }

    void Take(GemPack pack)
    {
        var gain = Gain.Of(pack, isFirst: Taken.Int(pack.CountField) == 0);
        Give(pack.Name, pack.CountField, () => Purse.Give(gain.Amount), () => HoldBack(gems: gain.Amount),
            () => new GainPage(gain) { Closed = () => Run(Count(gain.Amount)) });
    }

    void Take(SuperCardPack pack)
    {
        if (!CanTake(pack))
            return;
        Gain gain = GainOf(pack);
        Give(pack.Item, pack.CountField, () => Taken.Set(pack.DayField, Taken.Int(pack.DayField) - 1),
            // The shop isn't told of that stock.
            () => Server.MagicalObjects_Data![Tables.Upgrade.Of(pack.Rarity)] += gain.Amount,
            () => new GainPage(gain));
    }

    /// <summary>Whether there are super cards left, and room for them. If not, the player is told.</summary>
    bool CanTake(SuperCardPack pack)
    {
        RarityRules kind = Tables.Upgrade.Of(pack.Rarity);
        if (Server.MagicalObjects_Data is not MagicalObjects stocks)
            return false;
        Gain gain = GainOf(pack);
        if (!stocks.HasRoom(kind, gain.Amount))
            Refuse(() => new NoSuperCardsPage(kind, pack.LimitTexts[0], pack.LimitTexts[1], gain.Before, gain.Amount));
        else if (Taken.Int(pack.DayField) <= 0)
            Refuse(() => new NoSuperCardsPage(kind, pack.SoldOutText.Split("<br>")[0], pack.SoldOutText.Split("<br>")[1]) { TimeLeft = ShopManager.TimeLeft });
        else
            return true;
        return false;
    }

    static Gain GainOf(SuperCardPack pack) =>
        Gain.Of(pack, isFirst: Taken.Int(pack.CountField) == 0, before: Server.MagicalObjects_Data![Tables.Upgrade.Of(pack.Rarity)]);

    void Refuse(Func<Page> why)
    {
        shown = why;
        refusal.Open();
    }

    /// <param name="counter">Counts how often it has been taken.</param>
    /// <param name="give">Gives what the server tells of in the shop.</param>
    /// <param name="made">Gives the rest.</param>
    /// <param name="show">Shows what was given.</param>
    void Give(string pack, string counter, Action give, Action made, Func<Page> show) => Run(Give(new Errand
    {
        IsGift = true,
        Request = Server_Shop_Scenes.BuyPack,
        Values = [pack],
        Question = Till.Connection.HowThingsStand,
        Held = () => Taken.Int(counter),
        Give = () =>
        {
            Taken.Set(counter, Taken.Int(counter) + 1);
            give();
        },
        Made = made,
    }, show));

    IEnumerable<Wait> Give(Errand errand, Func<Page> show)
    {
        yield return Wait.For(Ask(errand, Messages.Shop.Gift_Error));
        if (!errand.IsMade)
            yield break;
        ShopManager.Start_initShop = true;
        shown = show;
        gift.Open();
    }

    /// <summary>The gems fly to the purse. Whoever needed them for something gets back to it, but isn't called away from anything else.</summary>
    IEnumerable<Wait> Count(int gems)
    {
        yield return Wait.For(Run(Fly(gems: gems)));
        yield return Seconds(Counting);
        if (!Till.HasOpenPage)
            Till.WayToGems.GoBack();
    }
}
