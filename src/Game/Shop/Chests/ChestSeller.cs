namespace Fortress.Game;

/// <summary>
/// Sells the three great chests. One that is bought waits on its stand until the server has told what it holds, then leaps out and opens.
/// By then all of that is the player's, so nothing can be lost, however the page ends.
/// </summary>
public sealed class ChestSeller : Seller
{
    public required Server_Shop_Scenes Connection { get; init; }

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
        if (Till.IsBuying(Server_Shop_Scenes.BuyChest))
            page.Find(nameof(BuyButton))?.Shake();
        else if (!Purse.Holds(gems: chest.Gems))
        {
            ShopChest wanted = chest;
            WayToGems.Open(chest.Gems, () => Open(wanted), page.Close);
        }
        else
        {
            page.Close();
            Run(Sell(chest));
        }
    }

    IEnumerable<Wait> Sell(ShopChest chest)
    {
        Belongings? before = null;
        Haul? haul = null;
        Purchase purchase = Till.Buy(new Sale(Server_Shop_Scenes.BuyChest, chest.Name, "RewardsChestShop")
        {
            Gems = chest.Gems,
            Refusal = Messages.Shop.Error_ChestShop_MassagePage,
            Held = () =>
            {
                // Asked first when it is the turn of this chest. Should the server's word be lost, what has come since tells what was in it.
                var now = new Belongings(Purse, Assets.CardPageData);
                before ??= now;
                return now.Total;
            },
            Give = () => haul = Haul.Give(Connection.DSJson4!, Purse, Assets.CardPageData),
        });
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
        RevealPage opening = null!;
        opening = Till.Object.Add(new RevealPage(Tables.Chests.ShopRewards.Best(chest))
        {
            Sounds = sound => Play(sound, opening.Shines),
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

    /// <param name="shines">How rare is what the player sees now.</param>
    static void Play(RevealSound sound, Rarity? shines)
    {
        _ = sound switch
        {
            RevealSound.Lands => UISoundEffectController_ShopScenes.ChestLands_Play_Shop = true,
            RevealSound.Trembles => UISoundEffectController_ShopScenes.ChestTrembles_Play_Shop = true,
            RevealSound.Opens => UISoundEffectController_ShopScenes.UISound_OpenChest_Play_Shop = true,
            RevealSound.Next => UISoundEffectController_ShopScenes.UISound_ShowNextReward_Play_Shop = true,
            RevealSound.Coin => UISoundEffectController_ShopScenes.UISound_AddCoin_RewardPage_Play_Shop = true,
            RevealSound.Card => UISoundEffectController_ShopScenes.UISound_AddCard_RewardPage_Play_Shop = true,
            _ => (UISoundEffectController_ShopScenes.Rarity_Play_Shop = shines) is not null,
        };
        UISoundEffectController_ShopScenes.LegendComes_Play_Shop = sound == RevealSound.Next && shines == Rarity.Legend;
    }
}
