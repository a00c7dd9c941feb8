using static Fortress.Game.Answer;

namespace Fortress.Game;

/// <summary>
/// The shop's own connection to the game server. It fetches what the shop has today, and carries what the player buys and takes.
/// </summary>
public sealed class Server_Shop_Scenes(Assets assets) : SceneConnection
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

    /// <summary>Seconds that the server has to tell how things stand.</summary>
    const float LongestAnswer = 5;

    public static readonly Request
        BuyChest = ToBuy("BuyChest", "VerifySend_Buy_Chest", "ChestName"),
        BuyCoin = ToBuy("BuyCoin_Resource", "VerifySend_BuyCoinResource", "PackName"),
        BuyOffer = ToBuy("BuyDailyOffer", "VerifySend_Buy_DailyOffer", "OfferName"),
        BuyOfferWithGem = ToBuy("BuyDailyOffer_WithGem", "VerifySend_BuyDailyOfferWithGem", "OfferName_WithGem");

    static readonly Request
        UserData = new("UserData", "VerifySend_User_Data", DisposableToken, SessionID, QuintarID) { WaitBefore = .01f },
        NewDay = new("NewDay_ReFreshShop", "VerifySend_NewDay_ReFreshShop", SessionID, QuintarID) { WaitBefore = .02f };

    /// <summary>All that the server tells when it is asked for the player's data.</summary>
    static readonly string[] HowThingsStand = ["UserData_Shop", "ShopData_Shop", "CardsData_Shop", "DailyOffer"];

    readonly HashSet<string> awaited = [];

    /// <summary>Counts what the server has told, so that others see whether it has told anything meanwhile.</summary>
    public int Told { get; private set; }

    /// <summary>It has been asked how things stand, and hasn't told everything yet.</summary>
    public bool IsAsked => awaited.Count > 0;

    /// <summary>What the chest holds that was bought last.</summary>
    public RewardsChestShop? DSJson4 { get; private set; }

    /// <summary>Called when the server agrees to a purchase or refuses it, with the event that says so.</summary>
    public Action<string, bool> Decided { get; set; } = (_, _) => { };

    protected override string Space => "/ShopNamespace";

    protected override ref bool IsConnected => ref IsConnected_ShopServer;

    protected override Request[] FirstRequests => [UserData];

    static Request ToBuy(string name, string acknowledgedBy, string key) =>
        new(name, acknowledgedBy, DisposableToken, SessionID, QuintarID, key) { WaitBefore = .01f };

    /// <summary>Asks for all that the shop shows, and waits for it. Without an answer nobody knows what the player has.</summary>
    public IEnumerable<Wait> AskHowThingsStand()
    {
        for (int tries = 0; tries < 3 && !IsOver; tries++)
        {
            awaited.UnionWith(HowThingsStand);
            Deliver(UserData);
            yield return Wait.Until(() => awaited.Count == 0 || IsOver, atMost: LongestAnswer);
            if (awaited.Count == 0)
                yield break;
        }
        Lose();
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
            Deliver(NewDay);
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
        Agrees<StatusReply>("Successfully_BuyCoin", "VerifySendSuccessfullyBuyCoin", "VerifySend_SuccessfullyBuyCoin", _ => { }),
        Agrees<StatusReply>("Successfully_BuyDayliOffer", "VerifySendSuccessfullyBuyDayliOffer", "VerifySend_SuccessfullyBuyDayliOffer", _ => { }),
        new("Error_ChestShop", "VerifySend_ChestShopRW", "VerifySendChestShopError", 0, Text(fault =>
        {
            if (fault == "NotValid_Error")
                Decided("RewardsChestShop", false);
        })),
    ];

    /// <summary>
    /// A record of how things stand. Each visit begins anew: the first is taken also where the server gives all of them the same id.
    /// </summary>
    Answer Tells<T>(string name, string reply, string replyText, Action<T> take) where T : KeyedRecord, new()
    {
        T? last = null;
        Action<System.Text.Json.JsonElement> record = Record(() => last, told =>
        {
            last = told;
            Told++;
            take(told);
        });
        return new(name, reply, replyText, Latch, json =>
        {
            record(json);
            awaited.Remove(name);
        });
    }

    /// <summary>The server has agreed to a purchase. It names no thing.</summary>
    Answer Agrees<T>(string name, string reply, string replyText, Action<T> take) where T : Reply, new()
    {
        T? last = null;
        return new(name, reply, replyText, Latch, Record(() => last, result =>
        {
            take(last = result);
            Decided(name, true);
        }));
    }
}
