using static Fortress.Game.Answer;

namespace Fortress.Game;

// Signing in and up, and whose record and ids this run goes by.
public sealed partial class Server
{
    /// <summary>The player's record, replaced whole when the server sends a new one.</summary>
    public static UserClass? DSJson1;
    public static SessionClass? Session_Class;
    public static Quintar_Session? QuintarSession_ID;
    public static Email_Login_Data? ResendCode_Data;

    public static bool Send_CreatGuestAccount;
    /// <summary>E-mail and password; then the code.</summary>
    public static bool[] Signin_SendEvent = new bool[2];
    /// <inheritdoc cref="Signin_SendEvent"/>
    public static bool[] Login_SendEvent = new bool[2];
    public static bool LoginEmailPass_SendEvent;
    /// <summary>E-mail and kind of the pending code; sent when both are there.</summary>
    public static string?[] Resend_Verify_Code = new string?[2];
    /// <inheritdoc cref="Resend_Verify_Code"/>
    public static string?[] Cancel_VerifyCode_SendEvent = new string?[2];

    /// <summary>Everything that a new sign-in tells about the machine.</summary>
    static readonly string[] Facts =
        ["DeviceUniqueID", "DeviceName", "DeviceModel", "DeviceOperatingSystem", "DeviceIP", "TimeZone", "MarketName"];

    public static readonly Request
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

    /// <summary>Seconds for which a missing answer holds up the next question. As long as nobody asks one, it may still come.</summary>
    const float LongestLookUp = 5;

    /// <summary>Other accounts of this machine, one of which the server may know if it doesn't know the one that comes in.</summary>
    Queue<User_Data> others = [];

    /// <summary>Tells the page that asked last whether an e-mail has an account; null once it has been told.</summary>
    Action<string>? tellEmailResult;
    Sequence? lookUp;
    StatusReply? codeStatus, tooManyTries;

    void AskForAccount()
    {
        if (Take(ref Send_CreatGuestAccount))
            Run(BeginAsGuest());
        if (Take(ref Signin_SendEvent[0]))
            Run(SignIn(SigninEmail, SigninController.Email_Signin, SigninController.Password_Signin));
        if (Take(ref Signin_SendEvent[1]))
            Deliver(SigninEmailCompletion, SigninController.VerifyCode_Signin);
        if (Take(ref Login_SendEvent[0]))
            Run(AskForCode());
        if (Take(ref Login_SendEvent[1]))
            Run(SignIn(LoginEmailCompletion, LoginController.Email_Login, LoginController.VerifyCode_Login));
        if (Take(ref LoginEmailPass_SendEvent))
            Run(SignIn(LoginEmailPass, EmailPassLoginController.Email_EmailPassLogin, EmailPassLoginController.Password_EmailPassLogin));

        // Whoever has asked about another address meanwhile waits for the answer to that.
        LookUp(ref SigninController.CheckEmail_Signin, result =>
            SigninController.ResultCheckEmail_Signin = SigninController.CheckEmail_Signin is null ? result : null);
        LookUp(ref LoginController.CheckEmail_Login, result =>
            LoginController.ResultCheckEmail_Login = LoginController.CheckEmail_Login is null ? result : null);
        AskAboutCode(ResendCode, Resend_Verify_Code);
        AskAboutCode(CancelCode, Cancel_VerifyCode_SendEvent);
    }

    IEnumerable<Answer> Account =>
    [
        new("signin", "VerifySend_Signin", "Verify_Send_Signin", Long, Record(() => DSJson1, player =>
        {
            TakeIds(player.SessionID, player.QuintarID);
            TakePlayer(player);
        })),
        new("userdata", "VerifySend_user_data", "VerifySend_userdata", Long, Record(() => DSJson1, TakePlayer)),
        // Said twice, it would be taken for that to the next account.
        new("UserNotFound", null, "", Short, _ => TryNext()),

        new("Login", "VerifySend_Login", "VerifySend_login", Long, Record(() => QuintarSession_ID, session =>
        {
            TakeSession(session, () => LoginController.ShowFinal_Page_Login = true);
            LoginController.ResetInpotfildCode_Login = LoginController.isFinally_Login = true;
        })),
        new("LoginWithEmailPass", "VerifySend_Login_WithEmailPass", "VerifySend_LoginWithEmailPass", Long, Record(() => QuintarSession_ID, session =>
        {
            TakeSession(session, () => EmailPassLoginController.ShowFinal_Page_EmailPassLogin = true);
            EmailPassLoginController.ResultCheckEmailPass_EmailPassLogin = "EmailPass_Valid";
        })),
        new("disposableToken", "VerifySend_DisposableToken", "VerifySend_Disposable_Token", 0, Record(() => null, (SessionClass session) =>
        {
            Session_Class = session;
            known[DisposableToken] = session.DisposableToken;
        })),

        new("ResultCheckEmail", "VerifySend_Result_CheckEmail", "VerifySend_ResultCheckEmail", Short, Text(result =>
        {
            tellEmailResult?.Invoke(result);
            tellEmailResult = null;
        })),
        new("Confirm_the_verifycode", "VerifySend_ConfirmTheVerifyCode", "VerifySendConfirmTheVerifyCode", Short, Record(() => codeStatus, status =>
        {
            codeStatus = status;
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

    /// <summary>Signs in whoever played here last, or shows the welcome page.</summary>
    IEnumerable<Wait> getData()
    {
        if (sessionFile.Find() is not { } accounts)
        {
            Fault = new ClosedSessionException();
            yield break;
        }
        others = new(accounts);
        yield return Seconds(.3f);
        TryNext();
        LoadPageController.Loading_Number = 2;
    }

    /// <summary>Comes in with the next account that the server may know. If it knows none, only who played last is told so.</summary>
    void TryNext()
    {
        if (others.TryDequeue(out User_Data? account))
        {
            TakeIds(account.SessionID, account.QuintarID);
            Run(SignIn(AutoLogin));
        }
        else if (sessionFile.Trouble is { } trouble)
            // Whoever began now would be a stranger at the next start.
            Fault = trouble;
        else if (sessionFile.Read() is null)
            LoginController.ShowWelcom_Page = true;
        else
            UserNotFound.UserNotFound_InServer = true;
    }

    /// <summary>Whoever has given up signing in may be let in all the same, and is no guest then. Two accounts would get mixed up in one run.</summary>
    IEnumerable<Wait> BeginAsGuest()
    {
        yield return Wait.Until(() => DSJson1 is not null || !Expects(LoginEmailPass) && !Expects(LoginEmailCompletion));
        if (DSJson1 is null)
            yield return Wait.For(Run(SignIn(GuestSignIn)));
    }

    /// <summary>Signing in tells the server about this machine, whose public address may still be on its way.</summary>
    IEnumerable<Wait> SignIn(Request request, params object?[] values)
    {
        yield return Wait.Until(() => publicAddress.IsCompleted);
        known["DeviceIP"] = publicAddress.Result;
        yield return Wait.For(Run(Knock(request, values)));
    }

    /// <summary>Delivers what leads into the game. A server that never confirms it lets nobody in, and the player is told.</summary>
    IEnumerable<Wait> Knock(Request request, params object?[] values)
    {
        Delivery delivery = Deliver(request, values);
        yield return Wait.For(delivery);
        if (delivery.Outcome == Outcome.NotAcknowledged && DSJson1 is null)
            Lose();
    }

    /// <summary>
    /// The address is remembered, confirmed or not: the code may come after the game was left. Who has given up meanwhile is not
    /// reminded of it.
    /// </summary>
    IEnumerable<Wait> AskForCode()
    {
        if (LoginController.Email_Login is not string email)
            yield break;
        yield return Wait.For(Run(SignIn(LoginEmail, email)));
        if (LoginController.Email_Login is null)
            yield break;
        DateTime now = TimeManager.IsKnown ? TimeManager.TimeNow_FromServer : DateTime.Now;
        pendingEmail.Write(new(email, now.AddMinutes(15)));
    }

    /// <summary>A pending code is named by its e-mail and its kind.</summary>
    void AskAboutCode(Request request, string?[] code)
    {
        if (code is not [string email, string kind])
            return;
        Deliver(request, email, kind);
        Array.Clear(code);
    }

    /// <summary>Asks whether an e-mail has an account. One such question is under way at a time.</summary>
    void LookUp(ref string? email, Action<string> tell)
    {
        if (lookUp is { Running: true } || email is not { Length: > 2 })
            return;
        lookUp = Run(LookUp(email, tell));
        email = null;
    }

    IEnumerable<Wait> LookUp(string email, Action<string> tell)
    {
        tellEmailResult = tell;
        yield return Wait.For(Deliver(CheckEmail, email));
        yield return Wait.Until(() => tellEmailResult is null, atMost: LongestLookUp);
    }

    void TakeIds(string? session, string? player) => (known[SessionID], known[QuintarID]) = (session, player);

    void TakePlayer(UserClass player)
    {
        DSJson1 = player;
        savedData();
        others.Clear();
        Run(RememberSession(null));
    }

    void savedData()
    {
        UserClass player = DSJson1!;
        (PassedTutorial, TutorialStep) = (player.PassedTutorial, player.TutorialStep);
        LoadPageController.Loading_Number = 3;
        maindata.savedData(player);
    }

    void TakeSession(Quintar_Session session, Action showEnd)
    {
        QuintarSession_ID = session;
        TakeIds(session.SessionID, session.QuintarID);
        Run(RememberSession(showEnd));
    }

    /// <summary>Keeps the new session for the next start.</summary>
    IEnumerable<Wait> RememberSession(Action? then)
    {
        yield return Seconds(.5f);
        sessionFile.Write(Session_ID, Quintar_ID);
        then?.Invoke();
    }

    void TakeResentCode(Email_Login_Data code)
    {
        if (code.email != CodeController.MailFailed)
            VerifyCodeManager.LoginTime_Save = LoginController.LoginTime_Save_Login = TimeManager.ToLocal(code.LoginTime);
        ResendCode_Data = code;
        VerifyCodeManager.ResendVerifyCode_SuccessFull_EmailAddress = code.email;
        SigninController.ResendVerifyCode_SuccessFull_EmailAddress_Signin = code.email;
        LoginController.ResendVerifyCode_SuccessFull_EmailAddress_Login = code.email;
        if (DSJson1 is { UserActionType: SigninController.Action } player)
            player.VerifyCode_Time = code.LoginTime;
    }
}

/// <summary>Signing in with an e-mail address and a code; also the welcome page.</summary>
public sealed partial class LoginController
{
    public static bool ShowWelcom_Page, Creat_GuestAccount;
    public static string? CheckEmail_Login, ResultCheckEmail_Login;
    public static string? Email_Login, SendVerifyCode_Status_Login, VerifyCode_Login, ErrorVerifyCode_Login;
    public static bool isFinally_Login, ResetInpotfildCode_Login, ShowFinal_Page_Login;
    public static string? ResendVerifyCode_SuccessFull_EmailAddress_Login;
    public static DateTime LoginTime_Save_Login;
    /// <summary>Whoever tried too often is not answered any more.</summary>
    public static bool Reset_CheckEmailVariable_Login;
}

/// <summary>Giving a guest's account an e-mail address and a password.</summary>
public sealed partial class SigninController
{
    public static string? CheckEmail_Signin, ResultCheckEmail_Signin;
    public static string? Email_Signin, Password_Signin, SendVerifyCode_Status_Signin, VerifyCode_Signin;
    public static string? ErrorVerifyCode_Signin, Result_Signin, Error_Signin;
    public static string? ResendVerifyCode_SuccessFull_EmailAddress_Signin;
}

/// <summary>Signing in with an e-mail address and a password.</summary>
public sealed partial class EmailPassLoginController
{
    public static string? Email_EmailPassLogin, Password_EmailPassLogin;
    /// <summary>"EmailPass_Valid", or the name of the error.</summary>
    public static string? ResultCheckEmailPass_EmailPassLogin;
    public static bool ShowFinal_Page_EmailPassLogin;
    /// <inheritdoc cref="LoginController.Reset_CheckEmailVariable_Login"/>
    public static bool Reset_CheckEmailVariable_LoginEmailPass;
}

/// <summary>A code that was asked for before the game was left.</summary>
public sealed partial class VerifyCodeManager
{
    public static string? ResendVerifyCode_SuccessFull_EmailAddress;
    public static DateTime LoginTime_Save;
}

/// <summary>The ways between the account pages.</summary>
public sealed partial class LoginAndSigninButtons
{
    public static bool Show_OverTryningError_Page;
    /// <summary>Raised at home: the player wants to see the account, or to leave it.</summary>
    public static bool Show_Account, Show_ExitAccount;
}

/// <summary>Says that the server doesn't know the account.</summary>
public sealed partial class UserNotFound
{
    public static bool UserNotFound_InServer;
}
