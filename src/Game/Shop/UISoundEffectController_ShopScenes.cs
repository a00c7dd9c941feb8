using Fortress.Game.Sound;

namespace Fortress.Game;

/// <summary>All that is heard in the shop.</summary>
public sealed class UISoundEffectController_ShopScenes() : MenuSounds("shop")
{
    public static bool UISound_ButtonClick_Play_Shop;
    /// <summary>The server has agreed to a purchase.</summary>
    public static bool UISound_BuyCoin_Play_Shop, UISound_BuyOffer_Play_Shop;
    /// <summary>A coin or a gem has landed in the purse.</summary>
    public static bool UISound_AddCoin_Play_Shop, UISound_AddDiamond_Play_Shop;
    /// <summary>Another copy or coin of an offer is counted.</summary>
    public static bool UISound_AddCard_Offer_Play_Shop, UISound_AddCoin_Offer_Play_Shop;
    /// <summary>A chest that was bought drops in, trembles, opens, and gives one thing after the other.</summary>
    public static bool ChestLands_Play_Shop, ChestTrembles_Play_Shop, UISound_OpenChest_Play_Shop, UISound_ShowNextReward_Play_Shop;
    /// <summary>One sees how rare something is.</summary>
    public static Rarity? Rarity_Play_Shop;
    /// <summary>A legendary card keeps its back to the player for a while.</summary>
    public static bool LegendComes_Play_Shop;
    /// <summary>Another coin or another copy of a card out of a chest is counted.</summary>
    public static bool UISound_AddCoin_RewardPage_Play_Shop, UISound_AddCard_RewardPage_Play_Shop;

    /// <summary>Where offers are bought.</summary>
    public required OfferSeller Offers { get; init; }

    protected override void Serve()
    {
        // One hears how rare it is, and nothing else.
        if (Rarity_Play_Shop is not null)
        {
            Sounds.Hush("LegendComes");
            Sounds.Hush("Rarity");
        }
        Sounds.Serve(ref UISound_AddCoin_Play_Shop, "UISound_AddCoin");
        Sounds.Serve(ref UISound_ButtonClick_Play_Shop, "UISound_ButtonClick");
        Sounds.Serve(ref ChestLands_Play_Shop, "ChestLands");
        Sounds.Serve(ref ChestTrembles_Play_Shop, "ChestTrembles");
        Sounds.Serve(ref UISound_OpenChest_Play_Shop, "UISound_OpenChest");
        Sounds.Serve(ref UISound_ShowNextReward_Play_Shop, "UISound_ShowNextReward");
        Sounds.Serve(ref Rarity_Play_Shop, "Rarity");
        Sounds.Serve(ref LegendComes_Play_Shop, "LegendComes");
        Sounds.Serve(ref UISound_BuyCoin_Play_Shop, "UISound_BuyCoin");
        Sounds.Serve(ref UISound_BuyOffer_Play_Shop, "UISound_BuyOffer");
        Sounds.Serve(ref UISound_AddCard_Offer_Play_Shop, "UISound_AddCardOffer", Offers.IsOpen);
        Sounds.Serve(ref UISound_AddCoin_Offer_Play_Shop, "UISound_AddCoinOffer", Offers.IsOpen);
        Sounds.Serve(ref UISound_AddDiamond_Play_Shop, "UISound_AddDiamond");
        Sounds.Serve(ref UISound_AddCoin_RewardPage_Play_Shop, "UISound_AddCoin_RewardPage", Hall.IsOpen);
        Sounds.Serve(ref UISound_AddCard_RewardPage_Play_Shop, "UISound_AddCard_RewardPage", Hall.IsOpen);
    }
}
