/*
 * Checks which messages game and server exchange, and in which order. A test drives a game against
 * the local server by taps, requests or static flags, lets time pass, and then compares
 * game.Wires.Said with a written conversation. In its lines C marks what the game says and S what
 * the server says, followed by a path on some lines, the message's name, and its fields or text.
 * AssertSaid looks at each paragraph by itself and passes over messages that are not in it;
 * AssertStart also demands that no other message came.
 */
using Fortress.Game;
using Fortress.Rules;

namespace Fortress.Tests.Game;

/// <summary>
/// Many tests here set static flags and read static state of Server, which two games running at the
/// same time would share; within one collection xunit runs them in turn.
/// </summary>
[Collection(nameof(GameRun))]
public class ConversationTests
{
    /// <summary>
    /// The only part in which the two kinds of start differ. AssertStart puts it between the
    /// version check and the card list without a blank line, so its order is checked together with
    /// theirs.
    /// </summary>
    const string
        AsGuest = """
            C Guest_SignIn: MassageID DeviceUniqueID DeviceName DeviceModel DeviceOperatingSystem DeviceIP TimeZone MarketName
            S VerifySend_GuestSignIn: true
            S signin: {}
            C VerifySend_Signin: Verify_Send_Signin
            """,
        ByItself = """
            C autologin: MassageID QuintarID SessionID DeviceUniqueID DeviceIP TimeZone
            S VerifySend_auto_login: true
            S userdata: {}
            C VerifySend_user_data: VerifySend_userdata
            """;

    [Fact]
    public void A_guest_comes_home_by_these_words_and_the_next_start_by_nearly_the_same()
    {
        string[] first, second;
        // Both games use this folder, which is how the second one can know the guest of the first.
        DirectoryInfo home = Scratch.Folder();
        // The first game is disposed at the end of its block, before the second opens the same
        // folder; what was said is therefore taken out while the game still lives.
        using (var game = GameRun.Start(player => player.SkipTutorial(), home))
        {
            game.Tap(Labels.Account.Guest);
            StayAWhile(game);
            first = game.Wires.Said;
        }
        // Nobody is prepared and nothing is tapped this time: the game must sign in with what it
        // finds in the folder.
        using (var game = GameRun.Start(home: home))
        {
            StayAWhile(game);
            second = game.Wires.Said;
        }

        AssertStart(AsGuest, first);
        AssertStart(ByItself, second);
    }

    [Fact]
    public void The_home_screen_asks_and_hears_in_these_words()
    {
        // Gems, cups and season score are set so that the rewards and chests asked for below can
        // be granted.
        using var game = GameRun.StartAtHome(player =>
        {
            (player.Gem, player.Cup, player.SeasonAt(GameClock.Start).Score) = (1000, 60, 15);
            // Each of the three chests goes another way below: the first is unlocked and then
            // opened with gems, the second is opened with gems at once, the third is opened as it
            // is.
            for (int slot = 1; slot <= 3; slot++)
                player.Chest(slot, "NormalChestCup1");
        });

        // These requests are not delivered but flagged; the game sends them when it next looks at
        // its flags. As they stand in separate paragraphs, their order among each other does not
        // matter.
        Server.Tutorial_Update = Server.GetLeaderBoard_SendEvent = Server.GetProfileData_SendEvent = Server.GetBattleReports_SendEvent = true;
        (Server.MusicName_StatusChange, Server.Music_StatusChange) = ("GameMusic", true);
        (ClickedLeaderBoardItems.UserID_LB_User, Server.GetProfileData_LB_User_SendEvent) = ("U1", true);
        Server.Update_ChestTime[3] = true;
        Server server = Server.Instance!;
        foreach ((Fortress.Game.Request request, object value) in ((Fortress.Game.Request, object)[])
        [
            (Server.ChangeName, "Falcon"), (Server.ChangeAvatar, "Avatar2"), (Server.ArenaReward, "Reward1"), (Server.SeasonReward, 1),
            (Server.UnlockChest, "Chest1"), (Server.OpenOtherChestWithGems, "Chest2"), (Server.OpenChest, "Chest3"),
        ])
            server.Deliver(request, value);
        // The answers must be in before the next requests, which build on them.
        game.Pass(4);
        // The same reward for the second time: the server must now answer with NotPossible.
        server.Deliver(Server.SeasonReward, 1);
        // Works on the chest that was unlocked above, so the unlocking has to come first in the
        // conversation too.
        server.Deliver(Server.OpenChestWithGems, "Chest1");
        server.CatchUp();
        game.Pass(4);

        // A line that recurs is written once, at its first place. So the second request for the
        // season reward shows only in the error that follows the success, and the server's {}
        // stands for a record whose content is not compared here.
        AssertSaid("""
            C Tutorial_Controller: MassageID QuintarID Passed_Tutorial Tutorial_Step
            S VerifySend_TutorialController: true

            C UserNameEdit: MassageID SessionID DisposableToken QuintarID New_Name
            S VerifySend_UserName_Edit: true

            C AvatarChange: MassageID SessionID DisposableToken QuintarID New_AvatarName
            S VerifySend_Avatar_Change: true

            C Music_StatusChange: MassageID SessionID DisposableToken QuintarID MusicType
            S VerifySend_MusicStatusChange: true

            C GetLeaderBoard: MassageID QuintarID LeaderBoardMood
            S VerifySend_Get_LeaderBoard: true
            S LeaderBoard_MyArena: {}
            C VerifySend_LeaderBoardMyArena: VerifySend_LeaderBoard_MyArena
            S LeaderBoard_All: {}
            C VerifySend_LeaderBoardAll: VerifySend_LeaderBoard_All

            C GetProfile: MassageID SessionID QuintarID DisposableToken
            S VerifySend_Get_Profile: true
            S Profile_Data: {}
            C VerifySend_ProfileData: VerifySend_Profile_Data

            C GetProfile_LB_User: MassageID SessionID QuintarID DisposableToken userID
            S VerifySend_GetProfileLBUser: true
            S Profile_LB_User_Data: {}
            C VerifySend_Profile_LB_UserData: VerifySend_Profile_LB_User_Data

            C GetBattleDeckReports: MassageID QuintarID
            S VerifySend_Get_BattleDeckReports: true
            S BattleDeckReports: {}
            C VerifySend_BattleDeck_Reports: VerifySend_BattleDeckReports
            C GetFortressDefensiveReports: MassageID QuintarID
            S VerifySend_Get_FortressDefensiveReports: true
            S FortressDefensiveReports: {}
            C VerifySend_FortressDefensive_Reports: VerifySend_FortressDefensiveReports

            C Received_ArenaRewards: MassageID QuintarID SessionID DisposableToken RewardName
            S VerifySend_ReceivedArenaRewards: true
            S Successfully_ReceivedArenaRewards: {}
            C VerifySendSuccessfullyReceivedArenaRewards: VerifySend_SuccessfullyReceivedArenaRewards

            C GetSeasonReward: MassageID DisposableToken SessionID QuintarID Number_RW
            S VerifySend_Get_SeasonReward: true
            S Successfully_ReceivedSeasonReward: {}
            C VerifySendSuccessfullyReceivedSeasonReward: VerifySend_SuccessfullyReceivedSeasonReward
            S SeasonRewardError: NotPossible
            C VerifySend_GetSeasonReward_Data: VerifySend_GetSeasonRewardData

            C UpdateChestTime: MassageID QuintarID Chest
            S VerifySend_UpdateChest_Time: true

            C UnlockChest: MassageID SessionID DisposableToken QuintarID Chest
            S VerifySend_Unlock_Chest: true
            C OpenChest_WithDiamond: MassageID SessionID DisposableToken QuintarID Chest
            S VerifySend_OpenChestWithDiamond: true

            C OpenOtherChest_WithDiamond: MassageID SessionID DisposableToken QuintarID Chest
            S VerifySend_OpenOtherChestWithDiamond: true
            S RewardsChest: {}
            C VerifySend_ChestRW: VerifySendChestReward

            C OpenChest: MassageID SessionID DisposableToken QuintarID Chest
            S VerifySend_Open_Chest: true

            C /CardController autologin: MassageID QuintarID
            S /CardController VerifySend_auto_login: true
            S /CardController userdata: {}
            C /CardController VerifySendUserData: Verify_SendUserData
            C /CardController GetCardList: MassageID QuintarID
            S /CardController VerifySend_Get_CardList: true
            S /CardController cardlist: {}
            C /CardController VerifySendcardlist: Verify_Sendcardlist
            """, game.Wires.Said);
        // The lines above show only the names of the fields; this compares the whole texts, which
        // must be the same for both messages.
        Assert.Equal(game.Wires.Texts["autologin"], game.Wires.Texts["GetCardList"]);
    }

    [Fact]
    public void The_card_room_asks_and_hears_in_these_words()
    {
        // Coins and gems are measured for two rises: 50 of the 60 coins pay for Echidna, and what
        // is then missing for Zeus is paid with gems. Five copies of each card are just enough for
        // one rise.
        using var game = GameRun.StartAtHome(player =>
        {
            (player.Coin, player.Gem, player.SuperCards[Rarity.Epic], player.Deeds.Attack.Killed) = (60, 9, 9, 60);
            player.Cards["ECHD"].Copies = player.Cards["ZUS"].Copies = 5;
        });
        game.Tap(Labels.Home.Cards);
        // Requests are delivered only when the load page has gone, that is, after the lists of the
        // room have arrived.
        game.Until(() => game.Stage.Scene!.Name == Scenes.Cards && !game.Stage.Scene.Find(nameof(RoomLoadPage))!.Shown);
        // The requests go straight to the component that talks to the server, so the test does not
        // depend on the room's pages and buttons.
        var room = game.Stage.Scene!.Components.OfType<Server_Card_Scenes>().Single();
        // The values stand in the order of the message's own fields: for the first request,
        // ZUSCard becomes CardNameBD and CardBD becomes CardPlaceBD.
        foreach ((Request request, string[] values) in (ReadOnlySpan<(Request, string[])>)[
            (Server_Card_Scenes.SwitchBD, ["ZUSCard", "CardBD"]), (Server_Card_Scenes.SwitchFD, ["SPXCard", "CardFD5"]),
            (Server_Card_Scenes.UpgradeForCoins, ["ECHDCard"]), (Server_Card_Scenes.UpgradeForGems, ["ZUSCard"]),
            (Server_Card_Scenes.AddToCard, ["ECHDcardAmount", "EpicSuperCard"]),
            (Server_Card_Scenes.ChangeFlag, ["Flag_1"]), (Server_Card_Scenes.ChangeFlagSticker, ["FlagSticker_1"]),
            (Server_Card_Scenes.ChangeBadge, ["AllKilledCards_Badg", "Badge1"]), (Server_Card_Scenes.ChangeCover, ["CoverCard_1"])])
        {
            room.Deliver(request, values);
            // Gives each request time to be answered, so that the purse is already charged for one
            // rise when the next is asked for.
            game.Pass(1.2f);
        }

        // A refusal would leave a line in the log, as the chest that is too dear does in the
        // shop's test; here all requests have to be granted.
        Assert.Empty(game.Log);
        // All three opening messages must carry the very same text, so only one distinct text may
        // remain.
        Assert.Single(new[] { "autologin", "GetCardList", "GetCollectionData" }.Select(name => game.Wires.Texts[name]).Distinct());
        // The seven lists are joined by blank lines, so each is a paragraph of its own: they may
        // come in any order, but each confirmation must follow its list. For "cardlist" the
        // template gives the record cardlist and then VerifySendcardlist with the text
        // Verify_Sendcardlist. With two dollar signs only double braces are filled in, so the
        // single {} stays as it is.
        AssertSaid($$"""
            C /CardController autologin: MassageID QuintarID
            S /CardController VerifySend_auto_login: true
            C /CardController GetCardList: MassageID QuintarID
            S /CardController VerifySend_Get_CardList: true
            C /CardController GetCollectionData: MassageID QuintarID
            S /CardController VerifySend_GetCollection_Data: true

            {{string.Join("\n\n", from list in (string[])["cardlist", "cardBDlist", "cardFDlist", "CoversCardList", "FlagsList", "FlagStickersList", "BadgesList"]
                                  select $$"""
            S /CardController {{list}}: {}
            C /CardController VerifySend{{list}}: Verify_Send{{list}}
            """)}}

            S /CardController userdata: {}
            C /CardController VerifySendUserData: Verify_SendUserData

            C /CardController CardSwitchBD: MassageID DisposableToken SessionID QuintarID CardNameBD CardPlaceBD
            S /CardController VerifySend_CardSwitch_BD: true
            S /CardController Successfully_CardSwitching: {}
            C /CardController VerifySend_Successfully_CardSwitching: VerifySend_SuccessfullyCardSwitching
            C /CardController CardSwitchFD: MassageID DisposableToken SessionID QuintarID CardNameFD CardPlaceFD
            S /CardController VerifySend_CardSwitch_FD: true

            C /CardController UpgradeCardValue: MassageID DisposableToken SessionID QuintarID UPGDCard
            S /CardController VerifySend_Upgrade_CardValue: true
            S /CardController Successfully_CardUpgraded: {}
            C /CardController VerifySend_Successfully_CardUpgraded: VerifySend_SuccessfullyCardUpgraded
            C /CardController UpgradeCard_WithGem: MassageID DisposableToken SessionID QuintarID UPGDCard
            S /CardController VerifySend_UpgradeCard_With_Gem: true

            C /CardController AddSuperCardsToCard: MassageID SessionID QuintarID DisposableToken CardName CardType
            S /CardController VerifySend_Add_SuperCardsToCard: true
            S /CardController Successfully_AddSuperCards: {}
            C /CardController VerifySend_Successfully_AddSuperCards: VerifySend_SuccessfullyAddSuperCards

            C /CardController FlagChanger: MassageID DisposableToken SessionID QuintarID FlagSelectedName
            S /CardController VerifySend_Flag_Changer: true

            C /CardController FlagStickerChanger: MassageID DisposableToken SessionID QuintarID FlagStickerSelectedName
            S /CardController VerifySend_FlagSticker_Changer: true

            C /CardController BadgeChanger: MassageID DisposableToken SessionID QuintarID BadgeSelectedName NumberBadgeSelected
            S /CardController VerifySend_Badge_Changer: true

            C /CardController CardCoverChanger: MassageID DisposableToken SessionID QuintarID CardCoverSelectedName
            S /CardController VerifySend_CardCover_Changer: true
            """, game.Wires.Said);
    }

    [Fact]
    public void The_shop_asks_and_hears_in_these_words()
    {
        // Enough gems for the purchases that should succeed, but far from the 3500 that one chest
        // costs.
        using var game = GameRun.StartAtHome(player => player.Gem = 450);
        game.Tap(Labels.Home.Shop);
        game.Until(() => game.Stage.Scene!.Name == Scenes.Shop && !game.Stage.Scene.Find(nameof(RoomLoadPage))!.Shown);
        var shop = game.Stage.Scene!.Components.OfType<Server_Shop_Scenes>().Single();
        // The two chests are meant to end differently: the first brings its rewards, the second is
        // refused, and the conversation expects the answers in this order.
        foreach ((Request request, string name) in (ReadOnlySpan<(Request, string)>)[
            (Server_Shop_Scenes.BuyPack, "CoinBag"), (Server_Shop_Scenes.BuyChest, "TurquoiseChest"), (Server_Shop_Scenes.BuyChest, "RoyalChest"),
            (Server_Shop_Scenes.BuyOffer, "Offer1"), (Server_Shop_Scenes.BuyOfferWithGem, "Offer2")])
        {
            shop.Deliver(request, name);
            game.Pass(1.2f);
        }
        // Set only after the purchases, since the conversation expects the refresh as its last
        // request.
        Server_Shop_Scenes.NewDay_ReFresh_Shop = true;
        game.Pass(8);

        // The refused chest must be the only thing logged, and the line must name its price.
        Assert.Contains("costs 3500 gems", Assert.Single(game.Log));
        // Three records follow one pattern: UserData gives UserData_Shop, confirmed by
        // VerifySendUserData with the text VerifySendUser_Data. The daily offer has other names
        // and is written out. A chest's rewards and its refusal are confirmed under the same
        // message name and differ only in the text.
        AssertSaid($$"""
            C /ShopNamespace UserData: MassageID DisposableToken SessionID QuintarID
            S /ShopNamespace VerifySend_User_Data: true

            {{string.Join("\n\n", from record in (string[])["UserData", "ShopData", "CardsData"]
                                  select $$"""
            S /ShopNamespace {{record}}_Shop: {}
            C /ShopNamespace VerifySend{{record}}: VerifySend{{record.Replace("Data", "_Data")}}
            """)}}

            S /ShopNamespace DailyOffer: {}
            C /ShopNamespace VerifySendDailyOffer: VerifySend_DailyOffer

            C /ShopNamespace BuyCoin_Resource: MassageID DisposableToken SessionID QuintarID PackName
            S /ShopNamespace VerifySend_BuyCoinResource: true
            S /ShopNamespace Successfully_BuyCoin: {}
            C /ShopNamespace VerifySendSuccessfullyBuyCoin: VerifySend_SuccessfullyBuyCoin
            C /ShopNamespace BuyChest: MassageID DisposableToken SessionID QuintarID ChestName
            S /ShopNamespace VerifySend_Buy_Chest: true
            S /ShopNamespace RewardsChestShop: {}
            C /ShopNamespace VerifySend_ChestShopRW: VerifySendChestShopReward
            S /ShopNamespace Error_ChestShop: NotValid_Error
            C /ShopNamespace VerifySend_ChestShopRW: VerifySendChestShopError
            C /ShopNamespace BuyDailyOffer: MassageID DisposableToken SessionID QuintarID OfferName
            S /ShopNamespace VerifySend_Buy_DailyOffer: true
            S /ShopNamespace Successfully_BuyDayliOffer: {}
            C /ShopNamespace VerifySendSuccessfullyBuyDayliOffer: VerifySend_SuccessfullyBuyDayliOffer
            C /ShopNamespace BuyDailyOffer_WithGem: MassageID DisposableToken SessionID QuintarID OfferName_WithGem
            S /ShopNamespace VerifySend_BuyDailyOfferWithGem: true
            C /ShopNamespace NewDay_ReFreshShop: MassageID SessionID QuintarID
            S /ShopNamespace VerifySend_NewDay_ReFreshShop: true
            """, game.Wires.Said);
    }

    [Fact]
    public void Accounts_are_made_and_found_again_in_these_words()
    {
        const string email = "omid@example.com", password = "secret1";
        using var game = GameRun.Start(player => player.SkipTutorial());
        // Waits for a message of the server by its full name; the colon keeps "Login" from being
        // taken for "LoginWithEmailPass". Said keeps what is past, so a name that has been heard
        // before returns at once and cannot be waited for a second time.
        void Hear(string name) => game.Until(() => game.Wires.Said.Any(message => message.StartsWith($"S {name}:")), $"\"{name}\" was heard");
        // Takes the last six characters of the newest code in the log, so after a resend it gives
        // the code that was sent last.
        string Code() => game.Log.Last(line => line.StartsWith("کد تأیید"))[^6..];
        game.Tap(Labels.Account.Guest);
        game.Until(() => Server.IsLoad);

        // Here the address itself is the signal: no flag has to be raised for the question to be
        // sent.
        SigninController.CheckEmail_Signin = email;
        Hear("ResultCheckEmail");
        (SigninController.Email_Signin, SigninController.Password_Signin, Server.Signin_SendEvent[0]) = (email, password, true);
        // Address and password are assigned before the flag in the tuple above, and tuples assign
        // from left to right, so the flag finds them filled in.
        Hear("Confirm_the_verifycode");
        // The second value tells which of the two procedures the code belongs to; its spelling is
        // part of the message and must be kept.
        Server.Resend_Verify_Code = [email, "SigninAtionType"];
        Hear("ResendSuccessFull_VerifyCode");
        (SigninController.VerifyCode_Signin, Server.Signin_SendEvent[1]) = (Code(), true);
        // The code was read only after the resend had been heard, so it is the new one that
        // completes the registration.
        Hear("SigninEmail_Result");
        // Address and password are still set from before, so the same registration is asked for
        // again and must fail, as the address is now taken.
        Server.Signin_SendEvent[0] = true;
        Hear("Signin_Error");

        (EmailPassLoginController.Email_EmailPassLogin, EmailPassLoginController.Password_EmailPassLogin) = (email, "secret2");
        // The password differs from the registered one, so this must be refused before the right
        // one is let in.
        Server.LoginEmailPass_SendEvent = true;
        Hear("EmailPassLogin_Error");
        (EmailPassLoginController.Password_EmailPassLogin, Server.LoginEmailPass_SendEvent) = (password, true);
        Hear("LoginWithEmailPass");

        (LoginController.Email_Login, Server.Login_SendEvent[0]) = (email, true);
        Hear("VerifySend_Login_Email");
        // The message heard above only confirms that the request arrived. The test goes on when
        // the pending address can also be read from the game's folder.
        game.Until(() => new PendingEmailFile(game.Home.FullName).Read() is not null);
        (LoginController.VerifyCode_Login, Server.Login_SendEvent[1]) = ("12345x", true);
        // The code tried here ends in a letter, so it cannot happen to be the right one.
        Hear("Error_VerifyCode");
        (LoginController.VerifyCode_Login, Server.Login_SendEvent[1]) = (Code(), true);
        // No new code was asked for after the refusal: the one sent before must still open the
        // account.
        Hear("Login");
        // Comes after the login is complete, and no more than the server's confirmation is
        // expected.
        Server.Cancel_VerifyCode_SendEvent = [email, "LoginAtionType"];
        Hear("VerifySend_Cancel_VerifyCode");
        game.Pass(1);

        // Here too a repeated request is written once. In the paragraph of the password login the
        // error therefore stands directly before the success, without a second Login_EmailPass
        // between them.
        AssertSaid("""
            C CheckEmailInDB: MassageID SessionID QuintarID email
            S VerifySend_CheckEmailIn_DB: true
            S ResultCheckEmail: Email_NotFound
            C VerifySend_Result_CheckEmail: VerifySend_ResultCheckEmail

            C SigninEmail: MassageID SessionID QuintarID email pass DeviceUniqueID DeviceIP
            S VerifySend_Signin_Email: true
            S Confirm_the_verifycode: {}
            C VerifySend_ConfirmTheVerifyCode: VerifySendConfirmTheVerifyCode
            S Signin_Error: User_Already_Registered
            C VerifySend_Error_SendMail: VerifySend_ErrorSendMail

            C ResendVerifyCode: MassageID email ActionType
            S VerifySend_Resend_VerifyCode: true
            S ResendSuccessFull_VerifyCode: {}
            C VerifySend_ResendSuccessFullVerifyCode: VerifySend_ResendSuccessFull_VerifyCode

            C SigninEmail_Completion: MassageID SessionID QuintarID VerifyCode
            S VerifySend_SigninEmailCompletion: true
            S SigninEmail_Result: SigninEmail_SuccessFull
            C VerifySend_SigninEmailResult: VerifySend_SigninEmail_Result

            C Login_EmailPass: MassageID email pass DeviceUniqueID DeviceName DeviceModel DeviceOperatingSystem DeviceIP TimeZone MarketName
            S VerifySend_LoginEmailPass: true
            S EmailPassLogin_Error: EmailPass_NotValid
            C VerifySend_EmailPassLoginError: VerifySend_EmailPassLogin_Error
            S LoginWithEmailPass: {}
            C VerifySend_Login_WithEmailPass: VerifySend_LoginWithEmailPass

            C LoginEmail: MassageID email DeviceUniqueID DeviceIP
            S VerifySend_Login_Email: true
            C LoginEmail_Completion: MassageID email VerifyCode DeviceUniqueID DeviceName DeviceModel DeviceOperatingSystem DeviceIP TimeZone MarketName
            S VerifySend_LoginEmailCompletion: true
            S Error_VerifyCode: ErrorNotValid_VerifyCode
            C VerifySend_Error_VerifyCode: VerifySend_ErrorVerifyCode
            S Login: {}
            C VerifySend_Login: VerifySend_login

            C CancelVerifyCode: MassageID email ActionType
            S VerifySend_Cancel_VerifyCode: true
            """, game.Wires.Said);
    }

    [Fact]
    public void A_battle_is_fought_in_these_words()
    {
        // Names the opponent's only scripted blow: its card 3 strikes the player's card 1, which
        // is why the test then watches Player.Cards[0] and expects ActionAnim_OPP3.
        var server = new ScriptedBattle { Counter = "RMSOCard_3to1_OPP" };
        using var game = GameRun.StartAtHome(battle: server.Space);
        // The battle scene is loaded directly, without the way through the home screen's buttons.
        game.Stage.Load(Scenes.Game);
        game.Until(() => TurnController.StartedTurn);
        GameSceneData data = game.World.Assets.GameSceneData;
        // Slots are counted from 1 and lists from 0. A health below 30 shows that the blow has not
        // only been announced but has also landed.
        game.Until(() => data.Player.Cards[0].Health < 30);
        // The player may aim only when the turn has come back; the attack is then given by origin
        // and destination, as a drag over the board would leave them.
        game.Until(() => data.Turn);
        (data.Target_Origin, data.Target_Destination) = ("PLYCard2", "OPPCard5");
        game.Until(() => data.Opponent.Cards[4].Health < 30);
        // Raised only after the player's blow has landed, so that the end comes after both actions
        // in the conversation.
        Server_Game_Scene.End_Game = true;
        game.Until(() => game.Reads(Labels.Game.Continue));

        // One single paragraph, so the order is checked from the start to the result, with the
        // first ping before the first change of turn.
        AssertSaid("""
            C /GameNamespace startgame: MassageID DisposableToken SessionID QuintarID
            S /GameNamespace VerifySend_start_game: true
            S /GameNamespace gameData: {}
            C /GameNamespace VerifySendStartGame: Verify_SendStartGame
            C /GameNamespace Ping: PingServer
            S /GameNamespace Pong: Pong
            C /GameNamespace TurnChange: MassageID BattleID
            S /GameNamespace VerifySend_Turn_Change: true
            S /GameNamespace ActionAnim_OPP3: {}
            C /GameNamespace Verify_Hit_OPP: VerifyHitOPP
            C /GameNamespace DeterminationOfTarget_PLY: MassageID BattleID CardName TargetName
            S /GameNamespace VerifySend_DeterminationOfTargetPLY: true
            S /GameNamespace ActionAnim_PLY2: {}
            C /GameNamespace Verify_Hit_PLY: VerifyHitPLY
            C /GameNamespace EndGame: MassageID BattleID TurnNumber
            S /GameNamespace VerifySend_End_Game: true
            S /GameNamespace ResultEndGame: {}
            C /GameNamespace VerifySendEndGame: Verify_SendEndGame
            """, game.Wires.Said);
    }

    [Fact]
    public void Records_are_understood_on_all_lines_also_where_they_come_as_texts()
    {
        using var game = GameRun.Start(player => player.SkipTutorial(), battle: new ScriptedBattle().Space);
        // Must be set before the sign-in, or the first records would still come in their usual
        // form.
        game.Wires.SendsTexts = true;
        game.Tap(Labels.Account.Guest);
        // No conversation is compared in this test: that the game gets on from scene to scene is
        // the proof that it could read the records.
        game.Until(() => Server.IsLoad && Server.BD_Full_List is not null);
        // Shop and card room each talk on a line of their own, so both are visited before the
        // battle, which has another.
        foreach (string room in (string[])[Labels.Home.Shop, Labels.Home.Cards])
        {
            game.Tap(room);
            // Asks only whether home has been left, so that the same condition serves both rooms.
            game.Until(() => game.Stage.Scene!.Name != Scenes.Home && !game.Stage.Scene.Find(nameof(RoomLoadPage))!.Shown);
            game.Tap(Labels.Home.Here);
            game.Until(() => game.Stage.Scene!.Name == Scenes.Home);
        }
        game.Stage.Load(Scenes.Game);
        game.Until(() => TurnController.StartedTurn);
        GameSceneData data = game.World.Assets.GameSceneData;
        (data.Target_Origin, data.Target_Destination) = ("PLYCard2", "OPPCard5");
        // The health changes only if the battle's records, too, were understood when they came as
        // texts.
        game.Until(() => data.Opponent.Cards[4].Health < 30);
    }

    /// <summary>Long enough to hear both pings.</summary>
    static void StayAWhile(GameRun game)
    {
        // The time is counted from the end of the sign-in, however long that took.
        game.Until(() => Server.IsLoad && Server.BD_Full_List is not null);
        game.Pass(12);
    }

    /// <summary>The messages of each paragraph came in this order.</summary>
    static void AssertSaid(string conversation, string[] messages) =>
        Assert.All(conversation.Split("\n\n"), paragraph => Assert.Equal(paragraph.Split('\n'), messages.Where(paragraph.Split('\n').Contains)));

    /// <summary>These messages came and no others.</summary>
    static void AssertStart(string signIn, string[] messages)
    {
        // Blank lines part what may come in any order; within a paragraph the order is fixed. The
        // sign-in adjoins the lines around it, so version check, sign-in, card list and full deck
        // list form one sequence. The four chest places give eight paragraphs, a date and a time
        // for each, and "(time)" stands where a clock value would differ from run to run.
        string conversation = $$"""
            C GetTimeNow: Get_TimeNow
            S TimeNowFromServer: (time)

            C VS_Controller: MassageID APPVersion
            S VerifySend_VSController: true
            S VS_SupportCheck: Supported
            C VerifySend_VSSupportCheck: VerifySend_VS_SupportCheck
            {{signIn}}
            C CardList: MassageID QuintarID
            S VerifySend_Card_List: true
            S CardListdata: {}
            C VerifySend_CardList_data: VerifySend_CardListdata
            C GetBDFull: MassageID QuintarID
            S VerifySend_Get_BDFull: true
            S List_BDFull: {}
            C VerifySend_ListBDFull: Verify_Send_List_BDFull

            S disposableToken: {}
            C VerifySend_DisposableToken: VerifySend_Disposable_Token

            S MagicalObjectsdata: {}
            C VerifySend_MagicalObjects_data: VerifySend_MagicalObjectsdata

            S UseArenaRewardsData: {}
            C VerifySend_UseArenaRewards_Data: VerifySend_UseArenaRewardsData

            {{string.Join("\n\n", Enumerable.Range(1, 4).Select(place => $$"""
            S ChestDate{{place}}: {}
            C VerifySend_ChestDate_{{place}}: VerifySend_ChestDate{{place}}

            S ChestTime{{place}}: {}
            C VerifySend_ChestTime_{{place}}: VerifySend_ChestTime{{place}}
            """))}}

            S ResUserSeasonCreator: ActiveSeason
            C VerifySend_Res_UserSeasonCreator: VerifySend_ResUserSeasonCreator
            C GetUserSeasonData: MassageID DisposableToken SessionID QuintarID
            S VerifySend_Get_UserSeason_Data: true
            S UserSeasonData: {}
            C VerifySend_UserSeason_Data: VerifySend_UserSeasonData

            C /Ping Ping: Get_TimeNow
            S /Ping Pong: (time)

            C Ping: PingServer
            S Pong: Pong
            """;
        // Sorted, both sides must hold the same lines equally often, so a message that is missing,
        // unexpected or doubled fails here. The empty entries are only the gaps between the
        // paragraphs. The order is left to the check that follows.
        Assert.Equal(conversation.Split('\n', StringSplitOptions.RemoveEmptyEntries).Order(), messages.Order());
        AssertSaid(conversation, messages);
    }
}
