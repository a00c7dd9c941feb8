namespace Fortress.Game;

/// <summary>Sells coins for gems.</summary>
public sealed class CoinSeller : Seller
{
    PagePlace page = null!;
    CoinPack pack = Tables.Shop.CoinPacks[0];

    protected override void Created()
    {
        page = AddPage(() => new CoinPackPage(pack, Purse.gem) { Buy = Buy });
        Room.CoinsTapped = Open;
    }

    void Open(CoinPack chosen)
    {
        pack = chosen;
        page.Open();
    }

    void Buy()
    {
        if (ConnectionManager.Error_NotConnectin || Till.IsBuying(Server_Shop_Scenes.BuyCoin))
            return;
        page.Close();
        if (Purse.Holds(gems: pack.Gems))
            Run(Sell(pack));
        else
            WayToGems.Open(pack.Gems, page.Open);
    }

    IEnumerable<Wait> Sell(CoinPack pack)
    {
        Purchase purchase = Till.Buy(new Sale(Server_Shop_Scenes.BuyCoin, pack.Name, "Successfully_BuyCoin")
        {
            Gems = pack.Gems,
            Held = () => Purse.coin,
            Give = () => Purse.Add(coins: pack.Coins),
        });
        yield return Wait.For(purchase);
        if (purchase.IsMade)
            Room.Receive("coin", pack.Coins);
    }
}
