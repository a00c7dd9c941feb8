/*
 * Carries a tapped coin pack through to payment: Open remembers it and opens the page, whose
 * button leads to Buy and on through BuyFrom to Sell, which asks for the pack as an Errand.
 */
namespace Fortress.Game;

/// <summary>Sells coins for gems.</summary>
public sealed class CoinSeller : Seller
{
    PagePlace page = null!;
    CoinPack pack = Tables.Shop.CoinPacks[0];

    protected override void Created()
    {
        // The factory reads the field when it runs, so Open sets the pack before it opens the
        // page.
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
        // Kept in a local, so that both callbacks mean this pack even if another tap changes the
        // field meanwhile.
        CoinPack chosen = pack;
        BuyFrom(page, chosen.Gems, () => Open(chosen), () => Sell(chosen));
    }

    void Sell(CoinPack pack) => Ask(new Errand
    {
        Request = Server_Shop_Scenes.BuyPack,
        Values = [pack.Name],
        Answer = "Successfully_BuyCoin",
        Question = Till.Connection.HowThingsStand,
        Held = () => Purse.coin,
        Gems = pack.Gems,
        Give = () => Purse.Add(coins: pack.Coins),
        Made = () =>
        {
            UISoundEffectController_ShopScenes.UISound_BuyCoin_Play_Shop = true;
            HoldBack(coins: pack.Coins);
            Run(Fly(coins: pack.Coins, from: Room.Find(pack.Name)));
        },
    });
}
