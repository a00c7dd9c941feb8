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
        CoinPack chosen = pack;
        BuyFrom(page, Server_Shop_Scenes.BuyCoin, chosen.Gems, () => Open(chosen), Sell(chosen));
    }

    IEnumerable<Wait> Sell(CoinPack pack)
    {
        int flying = 0;
        Purchase purchase = Till.Buy(new Sale(Server_Shop_Scenes.BuyCoin, pack.Name, "Successfully_BuyCoin")
        {
            Gems = pack.Gems,
            Held = () => Purse.coin,
            Give = () =>
            {
                Purse.Add(coins: pack.Coins);
                Assets.MainData.CoinRW += flying = pack.Coins;
            },
        });
        yield return Wait.For(purchase);
        if (!purchase.IsMade)
            yield break;
        UISoundEffectController_ShopScenes.UISound_BuyCoin_Play_Shop = true;
        Room.Receive("coin", pack.Coins, Room.Find(pack.Name));
        yield return Seconds(ShopRoom.Flying);
        Assets.MainData.CoinRW -= flying;
    }
}
