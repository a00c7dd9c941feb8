/*
 * Turns what the server says over the main connection into shared state that pages can read.
 * Answers joins the groups of entries into one table; each entry pairs an event name with a
 * handler that runs when the event arrives. Most handlers put the record into a field first and
 * raise a page's flag afterwards, so a page that reacts to the flag finds the new data. A few go
 * further and send a follow-up request or start a sequence that saves the session. The Take
 * methods at the end hold the steps that are longer or used by several entries.
 */
using static Fortress.Game.Answer;

namespace Fortress.Game;

// What the server tells over the main connection.
public sealed partial class Server
{
    /// <summary>Seconds for which a repeated event is dropped; what a sign-in brings is held back longer.</summary>
    const float Short = .1f, Long = 4;

    /// <summary>
    /// Places count from 1 to 4 and slots from 0 to 3, so place 3 is kept in slot 2. A slot is null
    /// until its first event.
    /// </summary>
    readonly ChestTimeClass?[] chestTimes = new ChestTimeClass?[4];
    readonly ChestDateClass?[] chestDates = new ChestDateClass?[4];
    MyCardClass? cards;
    RewardsChestClass? chestReward;
    StatusReply? codeStatus, tooManyTries, arenaReward;

    /// <summary>Tells the page that asked whether an e-mail has an account; null while nobody waits for that.</summary>
    Action<string>? tellEmailResult;

    /// <summary>
    /// Range(1, 4) means four numbers starting at 1, and Chest gives two entries for each, so eight
    /// chest events are listed. A fifth place would also need longer chest arrays.
    /// </summary>
    protected override IEnumerable<Answer> Answers() => [.. Greetings(), .. Account(), .. Belongings(), .. Rewards(), .. Boards(), .. Enumerable.Range(1, 4).SelectMany(Chest)];

    IEnumerable<Answer> Greetings() =>
    [
        new("TimeNowFromServer", TimeManager.Take),
        new("VS_SupportCheck", "VerifySend_VSSupportCheck", "VerifySend_VS_SupportCheck", Long, Text(TakeVersionCheck)),
        new("is_Server_Updating", null, "", Long, _ => UpdatePage.ServerUpdatePage_Active = true),
        new("disposableToken", "VerifySend_DisposableToken", "VerifySend_Disposable_Token", 0, Record(() => null, (SessionClass session) =>
        {
            // The time given for this event is 0 instead of Short or Long, since a token that
            // comes soon after another must still replace it in known.
            Session_Class = session;
            known[DisposableToken] = session.DisposableToken;
        })),
        new("DisposableToken_NotValid", _ => { }),
    ];

    IEnumerable<Answer> Account() =>
    [
        new("signin", "VerifySend_Signin", "Verify_Send_Signin", Long, Record(() => DSJson1, player =>
        {
            // The ids go in before the session is remembered, because RememberSession writes them
            // to the file half a second later. A "userdata" event goes through TakePlayer alone
            // and brings no new ids.
            TakeIds(player.SessionID, player.QuintarID);
            TakePlayer(player);
            Run(RememberSession(null));
        })),
        new("userdata", "VerifySend_user_data", "VerifySend_userdata", Long, Record(() => DSJson1, TakePlayer)),
        new("UserNotFound", _ => UserNotFound.UserNotFound_InServer = true),

        new("Login", "VerifySend_Login", "VerifySend_login", Long, Record(() => QuintarSession_ID, session =>
        {
            // The final page waits for the session file: this callback runs after RememberSession
            // has written it, while the two flags below are raised at once.
            TakeSession(session, () => LoginController.ShowFinal_Page_Login = true);
            LoginController.ResetInpotfildCode_Login = LoginController.isFinally_Login = true;
        })),
        new("LoginWithEmailPass", "VerifySend_Login_WithEmailPass", "VerifySend_LoginWithEmailPass", Long, Record(() => QuintarSession_ID, session =>
        {
            TakeSession(session, () => EmailPassLoginController.ShowFinal_Page_EmailPassLogin = true);
            // The same field takes the error's name from "EmailPassLogin_Error", so this exact
            // text is what tells success from failure.
            EmailPassLoginController.ResultCheckEmailPass_EmailPassLogin = "EmailPass_Valid";
        })),

        new("ResultCheckEmail", "VerifySend_Result_CheckEmail", "VerifySend_ResultCheckEmail", Short, Text(result =>
        {
            // Told first and cleared second, as the waiting LookUp ends once the field is null. An
            // answer that comes after LookUp's five seconds still reaches the page if no newer
            // question has replaced the callback; with nobody waiting it is dropped.
            tellEmailResult?.Invoke(result);
            tellEmailResult = null;
        })),
        new("Confirm_the_verifycode", "VerifySend_ConfirmTheVerifyCode", "VerifySendConfirmTheVerifyCode", Short, Record(() => codeStatus, status =>
        {
            codeStatus = status;
            // The status goes to both the login and the sign-in page, so either one finds it.
            LoginController.SendVerifyCode_Status_Login = SigninController.SendVerifyCode_Status_Signin = status.Status;
        })),
        new("ResendSuccessFull_VerifyCode", "VerifySend_ResendSuccessFullVerifyCode", "VerifySend_ResendSuccessFull_VerifyCode", Short,
            Record(() => ResendCode_Data, TakeResentCode)),
        new("Error_VerifyCode", "VerifySend_Error_VerifyCode", "VerifySend_ErrorVerifyCode", Short, Text(error =>
            SigninController.ErrorVerifyCode_Signin = LoginController.ErrorVerifyCode_Login = error)),
        new("EmailPassLogin_Error", "VerifySend_EmailPassLoginError", "VerifySend_EmailPassLogin_Error", Short, Text(error =>
            EmailPassLoginController.ResultCheckEmailPass_EmailPassLogin = error)),
        new("SigninEmail_Result", "VerifySend_SigninEmailResult", "VerifySend_SigninEmail_Result", Short, Text(result =>
            SigninController.Result_Signin = result)),
        new("Signin_Error", "VerifySend_Error_SendMail", "VerifySend_ErrorSendMail", Short, Text(error =>
            SigninController.Error_Signin = error)),
        new("OverTryningError_SigninAndLogin", "VerifySendOverTryningError_SigninAndLogin", "VerifySend_OverTryningError_SigninAndLogin", Short,
            Record(() => tooManyTries, status =>
            {
                tooManyTries = status;
                LoginAndSigninButtons.Show_OverTryningError_Page = true;
            })),
    ];

    IEnumerable<Answer> Belongings() =>
    [
        new("CardListdata", "VerifySend_CardList_data", "VerifySend_CardListdata", Long, Record(() => cards, list =>
        {
            // Filling this field also lets AskForBelongings ask for the battle deck, which it
            // holds back while cards is null.
            cards = list;
            cardPageData.savedCardData(list);
        })),
        new("List_BDFull", "VerifySend_ListBDFull", "Verify_Send_List_BDFull", Long, Record(() => BD_Full_List, deck => BD_Full_List = deck)),
        new("MagicalObjectsdata", "VerifySend_MagicalObjects_data", "VerifySend_MagicalObjectsdata", Long,
            Record(() => MagicalObjects_Data, stock => MagicalObjects_Data = stock)),
        new("UseArenaRewardsData", "VerifySend_UseArenaRewards_Data", "VerifySend_UseArenaRewardsData", Short,
            Record(() => UseArenaRewards_Data, claimed => UseArenaRewards_Data = claimed)),
    ];

    IEnumerable<Answer> Rewards() =>
    [
        new("ResUserSeasonCreator", "VerifySend_Res_UserSeasonCreator", "VerifySend_ResUserSeasonCreator", Long, Text(TakeSeasonNews)),
        new("UserSeasonData", "VerifySend_UserSeason_Data", "VerifySend_UserSeasonData", Short, Record(() => userSeason_Data, season =>
        {
            userSeason_Data = season;
            // Load5 is raised here and also when there is no active season, so it says that the
            // season question is settled, and IsCurrentSeason says how.
            QuintarTicket_PageButton.SeasonDate_ConvertTime = IsCurrentSeason = Load5 = true;
        })),
        new("Successfully_ReceivedSeasonReward", "VerifySendSuccessfullyReceivedSeasonReward", "VerifySend_SuccessfullyReceivedSeasonReward", Short,
            Record(() => ResultReceivedSeasonRewardData, status =>
            {
                ResultReceivedSeasonRewardData = status;
                QuintarTicket_RewardsHandler.ReceivedQuintarTicketReward_ServerIsSuccessfully = true;
            })),
        new("SeasonRewardError", "VerifySend_GetSeasonReward_Data", "VerifySend_GetSeasonRewardData", Short, _ =>
            QuintarTicket_ResponceReward.Error_QuintarTicketReward = true),
        new("Successfully_ReceivedArenaRewards", "VerifySendSuccessfullyReceivedArenaRewards", "VerifySend_SuccessfullyReceivedArenaRewards", Short,
            Record(() => arenaReward, status =>
            {
                arenaReward = status;
                ArenaRewardPage.ReceivedArenaRewards_ServerIsSuccessfully = true;
            })),
        new("RewardsChest", "VerifySend_ChestRW", "VerifySendChestReward", Short, Record(() => chestReward, reward =>
        {
            chestReward = reward;
            maindata.CopyFrom(reward);
        })),
    ];

    IEnumerable<Answer> Boards() =>
    [
        new("LeaderBoard_MyArena", "VerifySend_LeaderBoardMyArena", "VerifySend_LeaderBoard_MyArena", Short,
            Record(() => LeaderBoard_MyArena_Data, board =>
            {
                LeaderBoard_MyArena_Data = board;
                // The board of all players is asked for only once that of the player's own arena
                // is here, so the two arrive in a chain. Without this call nothing in the handler
                // would lead to the second board.
                Deliver(LeaderBoardOfAll, "All");
            })),
        new("LeaderBoard_All", "VerifySend_LeaderBoardAll", "VerifySend_LeaderBoard_All", Short,
            Record(() => LeaderBoard_All_Data, board => LeaderBoard_All_Data = board)),
        new("Profile_Data", "VerifySend_ProfileData", "VerifySend_Profile_Data", Short, Record(() => Profile_Data, profile =>
        {
            Profile_Data = profile;
            ProfileManager.Active_ProfilePage = true;
        })),
        new("Profile_LB_User_Data", "VerifySend_Profile_LB_UserData", "VerifySend_Profile_LB_User_Data", Short,
            Record(() => profile_LB_User_Data, profile =>
            {
                profile_LB_User_Data = profile;
                LB_User_ProfileManager.Active_Profile_LB_User_Page = true;
            })),
        new("BattleDeckReports", "VerifySend_BattleDeck_Reports", "VerifySend_BattleDeckReports", Short, Record(() => BattleDeckReports_Data, reports =>
        {
            BattleDeckReports_Data = reports;
            BattleReportsPageBD_Manager.ISData_ReportsPage_BD = true;
            // Defence reports follow the battle reports in the same way, after the first page has
            // been told that its data is there.
            Deliver(DefenceReports);
        })),
        new("FortressDefensiveReports", "VerifySend_FortressDefensive_Reports", "VerifySend_FortressDefensiveReports", Short,
            Record(() => FortressDefensiveReports_Data, reports =>
            {
                FortressDefensiveReports_Data = reports;
                BattleReportsPageFD_Manager.ISData_ReportsPage_FD = true;
            })),
    ];

    /// <summary>
    /// Place must be 1 to 4, as it picks the slot and is part of the names. For place 2 the events
    /// are "ChestTime2" and "ChestDate2", the slot is 1 and the record's keys are "ChesDate2" and
    /// "ChesStatus2". The time event updates maindata, the date event the player's record.
    /// </summary>
    IEnumerable<Answer> Chest(int place) =>
    [
        new($"ChestTime{place}", $"VerifySend_ChestTime_{place}", $"VerifySend_ChestTime{place}", Short, Record(() => chestTimes[place - 1], chest =>
        {
            chestTimes[place - 1] = chest;
            (maindata.Chests[place - 1].ChesDate, maindata.Chests[place - 1].ChesStatus) = (chest.Time(place), chest.Status(place));
            // Raised last, so that date and status are already in maindata when the chest places
            // are set up.
            ChestPlace_Init.StartInit_ChestPlace = true;
        })),
        new($"ChestDate{place}", $"VerifySend_ChestDate_{place}", $"VerifySend_ChestDate{place}", Short, Record(() => chestDates[place - 1], chest =>
        {
            chestDates[place - 1] = chest;
            // Before the player's record has come, the values stay in chestDates and are not
            // copied.
            DSJson1?.Set($"ChesDate{place}", chest.Date(place));
            DSJson1?.Set($"ChesStatus{place}", chest.Status(place));
        })),
    ];

    void TakeIds(string? session, string? player) => (known[SessionID], known[QuintarID]) = (session, player);

    void TakePlayer(UserClass player)
    {
        // Has to precede savedData, which reads DSJson1 without a null check.
        DSJson1 = player;
        savedData();
    }

    void TakeSession(Quintar_Session session, Action showEnd)
    {
        QuintarSession_ID = session;
        TakeIds(session.SessionID, session.QuintarID);
        // Started after TakeIds so that the new ids are the ones saved; showEnd is called when the
        // file is written.
        Run(RememberSession(showEnd));
    }

    void TakeResentCode(Email_Login_Data code)
    {
        // When the mail failed, this word stands in place of the address. The saved times then
        // stay as they were, but the word is still passed on below, so the pages can see the
        // failure.
        if (code.email != "ErrorSendMail")
            VerifyCodeManager.LoginTime_Save = LoginController.LoginTime_Save_Login = TimeManager.ToLocal(code.LoginTime);
        ResendCode_Data = code;
        VerifyCodeManager.ResendVerifyCode_SuccessFull_EmailAddress = code.email;
        SigninController.ResendVerifyCode_SuccessFull_EmailAddress_Signin = code.email;
        LoginController.ResendVerifyCode_SuccessFull_EmailAddress_Login = code.email;
        // Matches only if there is a record and its pending action is this one. The record gets
        // the time as the server sent it, while the pages above get it converted to local time.
        if (DSJson1 is { UserActionType: "SigninAtionType" } player)
            player.VerifyCode_Time = code.LoginTime;
    }

    void TakeSeasonNews(string news)
    {
        // An active season only sets seasonWanted; Load5 waits for "UserSeasonData". Without a
        // season no data will follow, so Load5 is raised here. Other words change nothing.
        if (news == "ActiveSeason")
            seasonWanted = true;
        else if (news == "NotActiveSeason")
            (IsCurrentSeason, Load5) = (false, true);
    }
}
