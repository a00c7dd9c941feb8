namespace Fortress.Game;

/// <summary>
/// Sells the three great chests. One that is bought waits on its stand until the server has told what it holds, then leaps out and opens.
/// By then all of that is the player's, so nothing can be lost, however the page ends.
/// </summary>
public sealed class ChestSeller : Seller
{
    PagePlace page = null!;
    ShopChest chest = Tables.Chests.ShopChests[0];

    protected override void Created()
    {
        page = AddPage(() => new ShopChestPage(chest, Tables.Chests.ShopArenaAt(Assets.MainData.cup), Purse.gem) { Buy = Buy });
        Room.ChestTapped = Open;
    }

    void Open(ShopChest chosen)
    {
        chest = chosen;
        page.Open();
    }

    void Buy()
    {
        ShopChest chosen = chest;
        BuyFrom(page, chosen.Gems, () => Open(chosen), () => Run(Sell(chosen)));
    }

    IEnumerable<Wait> Sell(ShopChest chest)
    {
        Belongings? before = null;
        Haul? haul = null;
        Errand purchase = Ask(new Errand
        {
            Request = Server_Shop_Scenes.BuyChest,
            Values = [chest.Name],
            Answer = "RewardsChestShop",
            Question = Till.Connection.HowThingsStand,
            Held = () =>
            {
                // Asked first when it is the turn of this chest. Should the server's word be lost, what has come since tells what was in it.
                var now = new Belongings(Purse, Assets.CardPageData);
                before ??= now;
                return now.Total;
            },
            Gems = chest.Gems,
            Give = () => haul = Haul.Give(Till.Connection.DSJson4!, Purse, Assets.CardPageData),
        }, Messages.Shop.Error_ChestShop_MassagePage);
        // The page that sold it goes first.
        yield return Seconds(.15f);
        yield return Wait.For(purchase);
        if (purchase.IsMade)
            Reveal(chest, haul ?? before!.Since());
    }

    void Reveal(ShopChest chest, Haul haul)
    {
        // Perhaps the player looks at another chest by now, which may have become too dear.
        bool isLooking = page.Active;
        page.Active = false;
        RevealPage opening = Till.Object.Add(new RevealPage(Tables.Chests.ShopRewards.Best(chest))
        {
            Look = chest.Look,
            Source = (Room.Find(chest.Name) as ChestStand)?.Chest,
            Closed = () =>
            {
                page.Active = isLooking;
                // The offers may be of the same cards.
                LVLBar_DayliOffers.Update_DayliOfferValue = true;
            },
        });
        opening.Show(haul);
    }
}
