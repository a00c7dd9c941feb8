/*
 * Binds the event names that clients send to the handlers that carry them out, in five tables
 * built once when the class is first used. Each entry gives the event's name, a second
 * "VerifySend_" name, the keys that its message carries, and a handler that gets a Call. The
 * handler reads the texts and the player through that Call and replies through it with Tell,
 * Answer or AnswerStatus. Beside the entries, each table has questions that are answered from the
 * time alone, and the gaps in seconds between events sent to clients. The tables keep nothing
 * about players, since all progress lives in call.Player.
 */
using System.Text.Json.Nodes;
using Fortress.Rules;
using static Fortress.LocalServer.Keys;

namespace Fortress.LocalServer;

/// <summary>Everything that clients may ask, one table for each namespace.</summary>
static class Namespaces
{
    /// <summary>Tells clients that the server is under maintenance.</summary>
    public const string Updating = "is_Server_Updating";

    /// <summary>Clients take some events only every four seconds.</summary>
    const double Long = 4.5;

    /// <summary>
    /// Handlers come in two shapes: some return nothing, others return a text that says why they
    /// refused, or null when all went well, as Offers.Buy does. The lambdas here read call.Player,
    /// and none of their entries is marked ByAnyone; keep it so, because that mark stands on
    /// entries such as the logins, which come before a player is known. The key lists have to spell
    /// each key just as the handler asks for it. Both report entries share one writer: "Player"
    /// goes with the player's own attacks, "Opponent" with the defences.
    /// </summary>
    public static readonly Namespace Root = new("/",
        [
            new("VS_Controller", "VerifySend_VSController", ["APPVersion"], Accounts.CheckVersion) { ByAnyone = true },
            new("autologin", "VerifySend_auto_login", [QuintarID, SessionID, "DeviceUniqueID", "DeviceIP", "TimeZone"],
                Accounts.Return) { ByAnyone = true },
            new("Guest_SignIn", "VerifySend_GuestSignIn", [.. DeviceFacts], Accounts.StartAsGuest) { ByAnyone = true },
            // Clients wait for the answer, whatever was typed.
            new("CheckEmailInDB", "VerifySend_CheckEmailIn_DB", [], Accounts.LookUpEmail) { ByAnyone = true },
            new("SigninEmail", "VerifySend_Signin_Email",
                [SessionID, QuintarID, "email", "pass", "DeviceUniqueID", "DeviceIP"], Accounts.SignUp),
            new("SigninEmail_Completion", "VerifySend_SigninEmailCompletion",
                [SessionID, QuintarID, "VerifyCode"], Accounts.CompleteSignUp),
            new("LoginEmail", "VerifySend_Login_Email", ["email", "DeviceUniqueID", "DeviceIP"],
                Accounts.AskForCode) { ByAnyone = true },
            new("LoginEmail_Completion", "VerifySend_LoginEmailCompletion", ["email", "VerifyCode", .. DeviceFacts],
                Accounts.LoginWithCode) { ByAnyone = true },
            new("Login_EmailPass", "VerifySend_LoginEmailPass", ["email", "pass", .. DeviceFacts],
                Accounts.LoginWithPassword) { ByAnyone = true },
            new("ResendVerifyCode", "VerifySend_Resend_VerifyCode", ["email", "ActionType"],
                Accounts.ResendCode) { ByAnyone = true },
            new("CancelVerifyCode", "VerifySend_Cancel_VerifyCode", ["email", "ActionType"],
                Accounts.CancelCode) { ByAnyone = true },

            new("CardList", "VerifySend_Card_List", [QuintarID],
                call => call.Tell("CardListdata", Records.CardList(call.Player))),
            new("GetBDFull", "VerifySend_Get_BDFull", [QuintarID],
                call => call.Answer("List_BDFull", Records.DeckOf(call.Player, Deck.BD))),

            new("UpdateChestTime", "VerifySend_UpdateChest_Time", [QuintarID, Chest], Chests.TellTime),
            new("UnlockChest", "VerifySend_Unlock_Chest", [.. AllIds, Chest], Chests.Unlock),
            new("OpenChest", "VerifySend_Open_Chest", [.. AllIds, Chest], Chests.Open),
            new("OpenChest_WithDiamond", "VerifySend_OpenChestWithDiamond", [.. AllIds, Chest], Chests.OpenEarly),
            new("OpenOtherChest_WithDiamond", "VerifySend_OpenOtherChestWithDiamond", [.. AllIds, Chest],
                Chests.OpenLocked),

            new("Received_ArenaRewards", "VerifySend_ReceivedArenaRewards", [.. AllIds, "RewardName"],
                ArenaRewards.Take),
            new("GetUserSeasonData", "VerifySend_Get_UserSeason_Data", AllIds,
                call => call.Answer("UserSeasonData", Records.Season(call.Player, call.Now))),
            new("GetSeasonReward", "VerifySend_Get_SeasonReward", [.. AllIds, "Number_RW"], Seasons.TakeReward),

            new("GetLeaderBoard", "VerifySend_Get_LeaderBoard", [QuintarID, "LeaderBoardMood"], Boards.Show),
            new("GetProfile", "VerifySend_Get_Profile", AllIds,
                call => call.Answer("Profile_Data", Records.Deeds(call.Player))),
            new("GetProfile_LB_User", "VerifySend_GetProfileLBUser", [.. AllIds, "userID"], Boards.ShowProfile),
            new("GetBattleDeckReports", "VerifySend_Get_BattleDeckReports", [QuintarID],
                call => call.Answer("BattleDeckReports", BattleReport.Write(call.Player.Attacks, "Player"))),
            new("GetFortressDefensiveReports", "VerifySend_Get_FortressDefensiveReports", [QuintarID],
                call => call.Answer("FortressDefensiveReports", BattleReport.Write(call.Player.Defences, "Opponent"))),

            new("UserNameEdit", "VerifySend_UserName_Edit", [.. AllIds, "New_Name"], Settings.ChangeName),
            new("AvatarChange", "VerifySend_Avatar_Change", [.. AllIds, "New_AvatarName"], Settings.ChangeAvatar),
            new("Music_StatusChange", "VerifySend_MusicStatusChange", [.. AllIds, "MusicType"], Settings.SwitchMusic),
            new("Tutorial_Controller", "VerifySend_TutorialController", [QuintarID, "Passed_Tutorial", "Tutorial_Step"],
                Settings.KeepTutorialStep),
            // The day's offers follow the server's clock by themselves.
            new("ReFreshShop_NewDay", "VerifySend_NewDay_ReFreshShop", [SessionID, QuintarID], _ => { }),
        ],
        [
            new("GetTimeNow", "TimeNowFromServer", time => time),
            new("Ping", "Pong", _ => "Pong"),
        ])
    {
        // Half a second applies to whatever isn't listed below. The listed names are those of
        // events sent to clients, not of the requests: a client asks for CardList, but the entry
        // that counts is CardListdata, the name its handler tells. So a name changed in a handler
        // has to change here too, or it falls back from 4.5 to 0.5 seconds and clients that take
        // it only every four seconds miss the second of two. UserSeasonData isn't listed, so it
        // keeps 0.5.
        Gap = 0.5,
        OtherGaps = new()
        {
            ["disposableToken"] = 0,
            ["UserNotFound"] = 0,
            ["DisposableToken_NotValid"] = 0,
            ["VS_SupportCheck"] = Long,
            [Updating] = Long,
            ["signin"] = Long,
            ["Login"] = Long,
            ["LoginWithEmailPass"] = Long,
            ["userdata"] = Long,
            ["CardListdata"] = Long,
            ["List_BDFull"] = Long,
            ["MagicalObjectsdata"] = Long,
            ["ResUserSeasonCreator"] = Long,
        },
    };

    /// <summary>
    /// Only startgame carries the player's ids; the later events name their battle by BattleID
    /// instead. OwnKeys narrows two keys for this table alone: CardName must be one of the player's
    /// six cards and TargetName one of the opponent's six, so PLYCard6 fits the first, while
    /// PLYCard7 or OPPCard1 doesn't. The card room also has a key called CardName, which has no
    /// such limit there, so these rules can't move to a place that all tables share.
    /// </summary>
    public static readonly Namespace Battle = new("/GameNamespace",
        [
            new("startgame", "VerifySend_start_game", AllIds, Battles.Start),
            new("DeterminationOfTarget_PLY", "VerifySend_DeterminationOfTargetPLY", [BattleID, "CardName", "TargetName"],
                Battles.Strike),
            new("TurnChange", "VerifySend_Turn_Change", [BattleID], Battles.PassTurn),
            new("EndGame", "VerifySend_End_Game", [BattleID, "TurnNumber"], Battles.End),
        ],
        [new("Ping", "Pong", _ => "Pong")])
    {
        Gap = 0,
        OwnKeys = new()
        {
            ["CardName"] = OneOf("PLYCard1", "PLYCard2", "PLYCard3", "PLYCard4", "PLYCard5", "PLYCard6"),
            ["TargetName"] = OneOf("OPPCard1", "OPPCard2", "OPPCard3", "OPPCard4", "OPPCard5", "OPPCard6"),
        },
    };

    /// <summary>The card room. Its first words name only the player, who has signed in on the main connection.</summary>
    public static readonly Namespace Cards = new("/CardController",
        [
            new("autologin", "VerifySend_auto_login", [QuintarID], Collections.Greet),
            new("GetCardList", "VerifySend_Get_CardList", [QuintarID], Collections.ShowCards),
            new("GetCollectionData", "VerifySend_GetCollection_Data", [QuintarID], Collections.ShowCollection),
            new("CardSwitchBD", "VerifySend_CardSwitch_BD", [.. AllIds, "CardNameBD", "CardPlaceBD"], call => Collections.Place(call, Deck.BD)),
            new("CardSwitchFD", "VerifySend_CardSwitch_FD", [.. AllIds, "CardNameFD", "CardPlaceFD"], call => Collections.Place(call, Deck.FD)),
            new("UpgradeCardValue", "VerifySend_Upgrade_CardValue", [.. AllIds, "UPGDCard"], Collections.Upgrade),
            new("UpgradeCard_WithGem", "VerifySend_UpgradeCard_With_Gem", [.. AllIds, "UPGDCard"], Collections.UpgradeWithGems),
            new("AddSuperCardsToCard", "VerifySend_Add_SuperCardsToCard", [.. AllIds, "CardName", "CardType"], Collections.AddSuperCards),
            new("FlagChanger", "VerifySend_Flag_Changer", [.. AllIds, "FlagSelectedName"], Decorations.ChangeFlag),
            new("FlagStickerChanger", "VerifySend_FlagSticker_Changer", [.. AllIds, "FlagStickerSelectedName"], Decorations.ChangeFlagSticker),
            new("CardCoverChanger", "VerifySend_CardCover_Changer", [.. AllIds, "CardCoverSelectedName"], Decorations.ChangeCardCover),
            new("BadgeChanger", "VerifySend_Badge_Changer", [.. AllIds, "BadgeSelectedName", "NumberBadgeSelected"], Decorations.ChangeBadge),
        ],
        [new("Ping", "Pong", _ => "Pong")])
    {
        // The client drops what comes within a second of the last of its name.
        Gap = 1.1,
    };

    /// <summary>
    /// The two offer entries end in the same private Offers.Buy and differ in the key they read,
    /// OfferName or OfferName_WithGem, and in whether gems may pay. Its value counts from one:
    /// "Offer1" is the first offer of the day, at index 0, and a name that matches no offer is
    /// refused before anything is paid. Buying never draws new offers; of the entries for offers,
    /// only NewDay_ReFreshShop does, when the day has changed, and it sends the list even when it
    /// hasn't.
    /// </summary>
    public static readonly Namespace Shop = new("/ShopNamespace",
        [
            new("UserData", "VerifySend_User_Data", AllIds, Purchases.Greet),
            new("BuyChest", "VerifySend_Buy_Chest", [.. AllIds, "ChestName"], Purchases.BuyChest),
            // Gems, super cards and the season's ticket are asked for like packs of coins, but given without a word.
            new("BuyCoin_Resource", "VerifySend_BuyCoinResource", [.. AllIds, "PackName"], Purchases.BuyPack),
            new("BuyDailyOffer", "VerifySend_Buy_DailyOffer", [.. AllIds, "OfferName"], Offers.Buy),
            new("BuyDailyOffer_WithGem", "VerifySend_BuyDailyOfferWithGem", [.. AllIds, "OfferName_WithGem"], Offers.BuyWithGems),
            new("NewDay_ReFreshShop", "VerifySend_NewDay_ReFreshShop", [SessionID, QuintarID], Offers.Tell),
        ],
        [new("Ping", "Pong", _ => "Pong")])
    {
        Gap = 1.1,
        OtherGaps = new() { ["Error_ChestShop"] = 0 },
    };

    /// <summary>
    /// Has no events, only one question, and hands back the time it is given, where the Ping of the
    /// other tables answers with the fixed text "Pong".
    /// </summary>
    public static readonly Namespace Ping = new("/Ping", [], [new("Ping", "Pong", time => time)]) { Gap = 0 };

    /// <summary>
    /// Has to stay below the five tables: static fields are set in the order in which they are
    /// written, so a table declared further down would still be null when this array copies it. A
    /// new table must be added here as well, or code that goes through the array won't meet it.
    /// </summary>
    public static readonly Namespace[] All = [Root, Battle, Cards, Shop, Ping];
}
