using Fortress.Game.Sound;

namespace Fortress.Game;

/// <summary>All that is heard in the shop.</summary>
public sealed class UISoundEffectController_ShopScenes() : ChestSounds("shop")
{
    public static bool UISound_ButtonClick_Play_Shop;
    /// <summary>The server has agreed to a purchase.</summary>
    public static bool UISound_BuyCoin_Play_Shop, UISound_BuyOffer_Play_Shop;
    /// <summary>A coin or a gem has landed in the purse.</summary>
    public static bool UISound_AddCoin_Play_Shop, UISound_AddDiamond_Play_Shop;
    /// <summary>Another copy or coin of an offer is counted.</summary>
    public static bool UISound_AddCard_Offer_Play_Shop, UISound_AddCoin_Offer_Play_Shop;

    /// <summary>Where offers are bought.</summary>
    public required OfferSeller Offers { get; init; }

    protected override void Serve()
    {
        base.Serve();
        Sounds.Serve(ref UISound_AddCoin_Play_Shop, "UISound_AddCoin");
        Sounds.Serve(ref UISound_ButtonClick_Play_Shop, "UISound_ButtonClick");
        Sounds.Serve(ref UISound_BuyCoin_Play_Shop, "UISound_BuyCoin");
        Sounds.Serve(ref UISound_BuyOffer_Play_Shop, "UISound_BuyOffer");
        Sounds.Serve(ref UISound_AddCard_Offer_Play_Shop, "UISound_AddCardOffer", Offers.IsOpen);
        Sounds.Serve(ref UISound_AddCoin_Offer_Play_Shop, "UISound_AddCoinOffer", Offers.IsOpen);
        Sounds.Serve(ref UISound_AddDiamond_Play_Shop, "UISound_AddDiamond");
    }
}
