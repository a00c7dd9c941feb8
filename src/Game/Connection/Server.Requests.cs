/*
 * Turns what screens leave in static fields into requests to the server. SendWhatWasAsked looks
 * through flags and texts in a fixed order and hands on to AskForAccounts, AskForChests and
 * AskForBelongings. A plain request goes straight to Deliver; one that has to wait, or to tidy up
 * after sending, runs as a routine of Wait steps. A flag is consumed by Take, while a text or pair
 * of texts is its own signal and is emptied once sent, so that the next pass doesn't send it
 * again.
 */
namespace Fortress.Game;

// What the main connection asks the server for.
public sealed partial class Server
{
    /// <summary>
    /// These are the names under which the ids travel, not the ids themselves. A request lists
    /// them, but callers of Deliver don't pass them.
    /// </summary>
    const string SessionID = "SessionID", QuintarID = "QuintarID", DisposableToken = "DisposableToken";

    /// <summary>Everything that a new sign-in tells about the machine.</summary>
    static readonly string[] Facts =
        ["DeviceUniqueID", "DeviceName", "DeviceModel", "DeviceOperatingSystem", "DeviceIP", "TimeZone", "MarketName"];

    /// <summary>
    /// Callers pass values only for the names that are neither ids nor facts about the machine, in
    /// the order listed: LoginEmailPass gets an e-mail and a password, and no value for the seven
    /// Facts. Static fields are initialised from top to bottom, so Facts must stay above these
    /// requests; spreading it while it is still null would throw.
    /// </summary>
    static readonly Request
        VersionCheck = new("VS_Controller", "VerifySend_VSController", "APPVersion") { WaitBefore = .02f },
        AutoLogin = new("autologin", "VerifySend_auto_login", QuintarID, SessionID, "DeviceUniqueID", "DeviceIP", "TimeZone") { WaitBefore = .1f },
        GuestSignIn = new("Guest_SignIn", "VerifySend_GuestSignIn", Facts) { WaitBefore = .1f },
        CheckEmail = new("CheckEmailInDB", "VerifySend_CheckEmailIn_DB", SessionID, QuintarID, "email"),
        SigninEmail = new("SigninEmail", "VerifySend_Signin_Email", SessionID, QuintarID, "email", "pass", "DeviceUniqueID", "DeviceIP"),
        SigninEmailCompletion = new("SigninEmail_Completion", "VerifySend_SigninEmailCompletion", SessionID, QuintarID, "VerifyCode"),
        LoginEmail = new("LoginEmail", "VerifySend_Login_Email", "email", "DeviceUniqueID", "DeviceIP"),
        LoginEmailCompletion = new("LoginEmail_Completion", "VerifySend_LoginEmailCompletion", ["email", "VerifyCode", .. Facts]) { WaitBefore = .1f },
        LoginEmailPass = new("Login_EmailPass", "VerifySend_LoginEmailPass", ["email", "pass", .. Facts]) { WaitBefore = .1f },
        ResendCode = new("ResendVerifyCode", "VerifySend_Resend_VerifyCode", "email", "ActionType"),
        CancelCode = new("CancelVerifyCode", "VerifySend_Cancel_VerifyCode", "email", "ActionType");

    static readonly Request
        CardList = new("CardList", "VerifySend_Card_List", QuintarID) { WaitBefore = .01f },
        BattleDeck = new("GetBDFull", "VerifySend_Get_BDFull", QuintarID) { WaitBefore = .01f },
        Season = new("GetUserSeasonData", "VerifySend_Get_UserSeason_Data", DisposableToken, SessionID, QuintarID),
        SeasonReward = new("GetSeasonReward", "VerifySend_Get_SeasonReward", DisposableToken, SessionID, QuintarID, "Number_RW"),
        ArenaReward = new("Received_ArenaRewards", "VerifySend_ReceivedArenaRewards", QuintarID, SessionID, DisposableToken, "RewardName"),
        NewDay = new("ReFreshShop_NewDay", "VerifySend_NewDay_ReFreshShop", SessionID, QuintarID) { WaitBefore = .02f };

    static readonly Request
        Tutorial = new("Tutorial_Controller", "VerifySend_TutorialController", QuintarID, "Passed_Tutorial", "Tutorial_Step"),
        ChangeName = new("UserNameEdit", "VerifySend_UserName_Edit", SessionID, DisposableToken, QuintarID, "New_Name"),
        ChangeAvatar = new("AvatarChange", "VerifySend_Avatar_Change", SessionID, DisposableToken, QuintarID, "New_AvatarName"),
        SwitchMusic = new("Music_StatusChange", "VerifySend_MusicStatusChange", SessionID, DisposableToken, QuintarID, "MusicType");

    /// <summary>
    /// LeaderBoardOfAll is copied from LeaderBoard and so has to come after it.
    /// </summary>
    static readonly Request
        LeaderBoard = new("GetLeaderBoard", "VerifySend_Get_LeaderBoard", QuintarID, "LeaderBoardMood"),
        LeaderBoardOfAll = LeaderBoard with { WaitBefore = 1.5f },
        Profile = new("GetProfile", "VerifySend_Get_Profile", SessionID, QuintarID, DisposableToken),
        ProfileOfOther = new("GetProfile_LB_User", "VerifySend_GetProfileLBUser", SessionID, QuintarID, DisposableToken, "userID"),
        AttackReports = new("GetBattleDeckReports", "VerifySend_Get_BattleDeckReports", QuintarID) { WaitBefore = .01f },
        DefenceReports = new("GetFortressDefensiveReports", "VerifySend_Get_FortressDefensiveReports", QuintarID) { WaitBefore = .01f };

    static readonly Request
        ChestTime = new("UpdateChestTime", "VerifySend_UpdateChest_Time", QuintarID, "Chest"),
        UnlockChest = ForChest("UnlockChest", "VerifySend_Unlock_Chest"),
        OpenChest = ForChest("OpenChest", "VerifySend_Open_Chest"),
        OpenChestWithGems = ForChest("OpenChest_WithDiamond", "VerifySend_OpenChestWithDiamond"),
        OpenOtherChestWithGems = ForChest("OpenOtherChest_WithDiamond", "VerifySend_OpenOtherChestWithDiamond");

    /// <summary>
    /// The four chest requests carry the same values and differ only in name and acknowledgement.
    /// The one value a caller gives is the name of the place.
    /// </summary>
    static Request ForChest(string name, string acknowledgedBy) =>
        new(name, acknowledgedBy, SessionID, DisposableToken, QuintarID, "Chest");

    static readonly string[] ChestPlaces = ["Chest1", "Chest2", "Chest3", "Chest4"];

    protected override void SendWhatWasAsked()
    {
        if (Take(ref Tutorial_Update))
            Deliver(Tutorial, PassedTutorial, TutorialStep);
        AskForAccounts();

        if (Take(ref ChangeName_SendEvent))
            Deliver(ChangeName, SettingsButtons.UserNameChange_NewName);
        if (Take(ref ChangeAvatar_SendEvent))
            Run(TakeNewAvatar());
        if (Take(ref GetBattleReports_SendEvent))
            Deliver(AttackReports);
        // Only the arena board is asked for in this pass; "All" is not.
        if (Take(ref GetLeaderBoard_SendEvent))
            Deliver(LeaderBoard, "MyArena");
        if (Take(ref GetProfileData_SendEvent))
            Deliver(Profile);
        if (Take(ref GetProfileData_LB_User_SendEvent))
            Deliver(ProfileOfOther, ClickedLeaderBoardItems.UserID_LB_User);
        // The name is tested first because && stops there: while it is null, Take isn't reached
        // and the flag stays raised for a later pass. The music switch below works the same way.
        if (ReceivedArenaRewards_RewardName is not null && Take(ref ReceivedArenaRewards_SendEvent))
            Run(ClaimArenaReward());
        if (MusicName_StatusChange is not null && Take(ref Music_StatusChange))
            Deliver(SwitchMusic, MusicName_StatusChange);
        if (Take(ref QuintarTicket_Get_RW))
            Run(ClaimSeasonReward());

        AskForChests();
        AskForBelongings();
    }

    void AskForAccounts()
    {
        if (Take(ref Send_CreatGuestAccount))
            Run(SignIn(GuestSignIn));
        if (Take(ref Signin_SendEvent[0]))
            Run(SignIn(SigninEmail, SigninController.Email_Signin, SigninController.Password_Signin));
        // This request carries no DeviceIP, so unlike the sign-ins around it, it needn't wait for
        // the public address.
        if (Take(ref Signin_SendEvent[1]))
            Deliver(SigninEmailCompletion, SigninController.VerifyCode_Signin);
        if (Take(ref Login_SendEvent[0]))
            Run(AskForCode());
        // The remembered address wins; without one, the address last used here serves. It is kept
        // in emailOfCode, so a second try still has it if pendingEmail gives nothing by then.
        if (Take(ref Login_SendEvent[1]))
            Run(SignIn(LoginEmailCompletion, emailOfCode = pendingEmail.Read()?.Email ?? emailOfCode, LoginController.VerifyCode_Login));
        if (Take(ref LoginEmailPass_SendEvent))
            Run(SignIn(LoginEmailPass, EmailPassLoginController.Email_EmailPassLogin, EmailPassLoginController.Password_EmailPassLogin));

        // Both lookups share tellEmailResult. If both fields are filled, the sign-in address goes
        // first and the login address waits in its field.
        LookUp(ref SigninController.CheckEmail_Signin, result => SigninController.ResultCheckEmail_Signin = result);
        LookUp(ref LoginController.CheckEmail_Login, result => LoginController.ResultCheckEmail_Login = result);
        AskAboutCode(ResendCode, Resend_Verify_Code);
        AskAboutCode(CancelCode, Cancel_VerifyCode_SendEvent);
    }

    void AskForChests()
    {
        if (Take(ref Update_Chest1Time))
            Deliver(ChestTime, "Chest1");
        if (Take(ref Update_Chest2Time))
            Deliver(ChestTime, "Chest2");
        if (Take(ref Update_Chest3Time))
            Deliver(ChestTime, "Chest3");
        if (Take(ref Update_Chest4Time))
            Deliver(ChestTime, "Chest4");
        AskForChest(UnlockChest, ref Chest_Unlock);
        AskForChest(OpenChest, ref Chest_Open);
        AskForChest(OpenChestWithGems, ref Chest_OpenDM);
        AskForChest(OpenOtherChestWithGems, ref OtherChest_OpenDM);
    }

    void AskForChest(Request request, ref string? place)
    {
        // Null or a name outside ChestPlaces sends nothing and is left as it stands.
        if (!ChestPlaces.Contains(place))
            return;
        Deliver(request, place);
        place = null;
    }

    /// <summary>A pending code is named by its e-mail and its kind.</summary>
    void AskAboutCode(Request request, string?[] code)
    {
        // Matches only an array of exactly two texts that aren't null. With the e-mail set and the
        // kind still null, nothing is sent and the e-mail stays until the kind follows.
        if (code is not [string email, string kind])
            return;
        Deliver(request, email, kind);
        Array.Clear(code);
    }

    /// <summary>Asks whether an e-mail has an account. One such question is under way at a time.</summary>
    void LookUp(ref string? email, Action<string> tell)
    {
        // Text of one or two characters is ignored: "ab" stays in its field, "abc" is sent.
        if (tellEmailResult is not null || email is not { Length: > 2 })
            return;
        // Set before sending, so the receiver is in place when the answer comes. While it is set,
        // it also holds back further questions.
        tellEmailResult = tell;
        Deliver(CheckEmail, email);
        email = null;
    }

    /// <summary>Signing in tells the server about this machine, whose public address may still be on its way.</summary>
    IEnumerable<Wait> SignIn(Request request, params object?[] values)
    {
        // Waiting here keeps the read of Result below from blocking the game.
        yield return Wait.Until(() => publicAddress.IsCompleted);
        // DeviceIP isn't among the values passed in, so it has to be in known before Deliver.
        known["DeviceIP"] = publicAddress.Result;
        yield return Wait.For(Deliver(request, values));
    }

    /// <summary>The address is remembered, confirmed or not: the code may come after the game was left.</summary>
    IEnumerable<Wait> AskForCode()
    {
        // Copied to a local, so the address remembered later is the one sent, even if the field
        // has changed meanwhile.
        if (LoginController.Email_Login is not string email)
            yield break;
        yield return Wait.For(Run(SignIn(LoginEmail, email)));
        DateTime now = TimeManager.IsKnown ? TimeManager.TimeNow_FromServer : DateTime.Now;
        // The address is kept with an end 15 minutes ahead: asked at 12:00, it runs to 12:15. The
        // server's time counts if known, otherwise this machine's clock.
        pendingEmail.Write(new(email, now.AddMinutes(15)));
    }

    IEnumerable<Wait> TakeNewAvatar()
    {
        // Read once, so that the server and the player's record get the same name even if another
        // avatar is picked during the wait.
        string? avatar = AvatarChange.AvatarChange_NewAvatarName;
        yield return Wait.For(Deliver(ChangeAvatar, avatar));
        DSJson1?.Avatar = avatar;
        AvatarChange.AvatarChange_NewAvatarName = null;
    }

    IEnumerable<Wait> ClaimArenaReward()
    {
        yield return Wait.For(Deliver(ArenaReward, ReceivedArenaRewards_RewardName));
        yield return Seconds(.1f);
        // Cleared only after delivery and a further 0.1 seconds, so the name can be read until
        // then. Null then closes the test in SendWhatWasAsked until another reward is named.
        ReceivedArenaRewards_RewardName = null;
    }

    /// <summary>The number of the reward may follow its flag by a moment.</summary>
    IEnumerable<Wait> ClaimSeasonReward()
    {
        yield return Seconds(.05f);
        // The number is read after the pause, not when the flag was taken: if it changes from 3 to
        // 4 within those 0.05 seconds, 4 is sent.
        Deliver(SeasonReward, QuintarTicket_Number_RW);
    }
}
