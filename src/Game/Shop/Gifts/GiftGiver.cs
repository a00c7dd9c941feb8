namespace Fortress.Game;

/// <summary>
/// Gives away gems and super cards, twice as many the first time. They are the player's with the tap; what is shown of them follows.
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
        Room.GemsTapped = Take;
        Room.SuperCardsTapped = Take;
    }

    void Take(GemPack pack) => Give(pack.Name, pack.CountField, isFirst =>
    {
        int gems = isFirst ? pack.FirstGems : pack.Gems;
        Purse.Add(gems: gems);
        Assets.MainData.GemRW += gems;
        return () => new GemsGranted(pack, isFirst) { Closed = () => Run(Count(gems)) };
    });

    void Take(SuperCardPack pack)
    {
        RarityRules kind = Tables.Upgrade.Of(pack.Rarity);
        if (Server.MagicalObjects_Data is not MagicalObjects stocks)
            return;
        int stock = stocks[kind];
        // There has to be room for the first gift, also when it is a later one.
        if (!stocks.HasRoom(kind, pack.FirstAmount))
            Refuse(() => new NoSuperCardsPage(kind, pack.LimitTexts[0], pack.LimitTexts[1], stock));
        else if (Taken.Int(pack.DayField) <= 0)
            Refuse(() => new NoSuperCardsPage(kind, pack.SoldOutText.Split("<br>")[0], pack.SoldOutText.Split("<br>")[1]) { TimeLeft = ShopManager.TimeLeft });
        else
            Give(pack.Item, pack.CountField, isFirst =>
            {
                Taken.Set(pack.DayField, Taken.Int(pack.DayField) - 1);
                stocks[kind] = stock + (isFirst ? pack.FirstAmount : pack.Amount);
                return () => new SuperCardsGranted(pack, isFirst, stock);
            });
    }

    void Refuse(Func<Page> why)
    {
        shown = why;
        refusal.Open();
    }

    /// <param name="counter">Counts how often it has been taken.</param>
    /// <param name="give">Gives it to the player, and tells how to show that.</param>
    void Give(string pack, string counter, Func<bool, Func<Page>> give)
    {
        if (gift.Active)
            return;
        Till.Give(pack, () =>
        {
            bool isFirst = Taken.Int(counter) == 0;
            Taken.Set(counter, Taken.Int(counter) + 1);
            shown = give(isFirst);
            ShopManager.Start_initShop = true;
            gift.Open();
        });
    }

    /// <summary>The gems fly to the purse. Whoever needed them for something gets back to it.</summary>
    IEnumerable<Wait> Count(int gems)
    {
        Room.Receive("gem", gems);
        yield return Seconds(ShopRoom.Flying);
        Assets.MainData.GemRW -= gems;
        yield return Seconds(Counting);
        if (!gift.Active)
            WayToGems.GoBack();
    }
}
