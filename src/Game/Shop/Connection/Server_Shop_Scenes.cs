using static Fortress.Game.Answer;

namespace Fortress.Game;

/// <summary>
/// The shop's own connection to the game server. It fetches what the shop has today, and carries what the player buys and takes.
/// </summary>
public sealed class Server_Shop_Scenes(Assets assets) : RoomConnection(assets.Purse)
{
    /// <summary>What the player has taken so far. The shop counts on by itself.</summary>
    public static ShopClass? Shop_Data;
    public static MyCardClass? DSJson2;

    /// <summary>What the loading page waits for: the player's level, and the goods.</summary>
    public static bool Load1_Shop, Load2_Shop;

    /// <summary>A new day has begun while the shop is open.</summary>
    public static bool NewDay_ReFresh_Shop;

    /// <summary>The shop can go on, as far as anybody knows.</summary>
    public static bool IsConnected_ShopServer = true;

    public static readonly Request
        BuyChest = ToBuy("BuyChest", "VerifySend_Buy_Chest", "ChestName"),
        BuyPack = ToBuy("BuyCoin_Resource", "VerifySend_BuyCoinResource", "PackName"),
        BuyOffer = ToBuy("BuyDailyOffer", "VerifySend_Buy_DailyOffer", "OfferName"),
        BuyOfferWithGem = ToBuy("BuyDailyOffer_WithGem", "VerifySend_BuyDailyOfferWithGem", "OfferName_WithGem");

    static readonly Request
        UserData = new("UserData", "VerifySend_User_Data", DisposableToken, SessionID, QuintarID) { WaitBefore = .01f },
        NewDay = new("NewDay_ReFreshShop", "VerifySend_NewDay_ReFreshShop", SessionID, QuintarID) { WaitBefore = .02f };

    /// <summary>What the chest holds that was bought last.</summary>
    public RewardsChestShop? DSJson4 { get; private set; }

    protected override string Space => "/ShopNamespace";

    protected override ref bool IsConnected => ref IsConnected_ShopServer;

    protected override Request[] FirstRequests => [UserData];

    static Request ToBuy(string name, string acknowledgedBy, string key) =>
        new(name, acknowledgedBy, DisposableToken, SessionID, QuintarID, key) { WaitBefore = .01f };

    protected override void Started()
    {
        // They may still stand from the visit before.
        Load1_Shop = Load2_Shop = false;
        base.Started();
    }

    protected override void Update()
    {
        base.Update();
        if (!loadpage.Active || !Load1_Shop || !Load2_Shop)
            return;
        Load1_Shop = Load2_Shop = false;
        AddProgress(15);
        loadpage.Active = false;
    }

    protected override void SendWhatWasAsked()
    {
        if (Take(ref NewDay_ReFresh_Shop))
            Run(WelcomeNewDay());
    }

    /// <summary>Not every server tells by itself what the day brings.</summary>
    IEnumerable<Wait> WelcomeNewDay()
    {
        yield return Wait.For(Deliver(NewDay));
        yield return Wait.Until(() => Errands.AreTold);
        HowThingsStand.Ask();
        yield return UntilTold;
        // Where the day begins at another hour there may be nothing new to tell.
        if (IsUpToDate)
            InitDayliOffers.SellToday();
    }

    protected override IEnumerable<Answer> Answers() =>
    [
        Tells<UserClass>("UserData_Shop", "VerifySendUserData", "VerifySendUser_Data", player =>
        {
            assets.MainData.savedShopData(player);
            AddProgress(10);
        }),
        Tells<ShopClass>("ShopData_Shop", "VerifySendShopData", "VerifySendShop_Data", counts =>
        {
            Shop_Data = counts;
            ShopManager.Start_initShop = true;
        }),
        Tells<MyCardClass>("CardsData_Shop", "VerifySendCardsData", "VerifySendCards_Data", cards =>
        {
            DSJson2 = cards;
            assets.CardPageData.savedCardData(cards);
            LVLBar_DayliOffers.Update_DayliOfferValue = true;
            AddProgress(10);
        }),
        Tells<DailyOffer>("DailyOffer", "VerifySendDailyOffer", "VerifySend_DailyOffer", offers =>
        {
            InitDayliOffers.savedDailyOfferData(offers);
            AddProgress(10);
        }),
        Agrees<RewardsChestShop>("RewardsChestShop", "VerifySend_ChestShopRW", "VerifySendChestShopReward", held => DSJson4 = held),
        Agrees("Successfully_BuyCoin", "VerifySendSuccessfullyBuyCoin", "VerifySend_SuccessfullyBuyCoin"),
        Agrees("Successfully_BuyDayliOffer", "VerifySendSuccessfullyBuyDayliOffer", "VerifySend_SuccessfullyBuyDayliOffer"),
        new("Error_ChestShop", "VerifySend_ChestShopRW", "VerifySendChestShopError", 0, Text(fault =>
        {
            if (fault == "NotValid_Error")
                Errands.Hear("RewardsChestShop", agreed: false);
        })),
    ];
}
