namespace Fortress.Game;

// What the main connection and the pages tell each other. Each page owns its flags; a page that asks for something sets its
// values before it raises the request on the server's board, and takes the answer from here.

/// <summary>Signing in with an e-mail address and a code; also the welcome page.</summary>
public sealed partial class LoginController
{
    public static bool ShowWelcom_Page, Creat_GuestAccount;
    public static string? CheckEmail_Login, ResultCheckEmail_Login;
    public static string? Email_Login, SendVerifyCode_Status_Login, VerifyCode_Login, ErrorVerifyCode_Login;
    public static bool isFinally_Login, ResetInpotfildCode_Login, ShowFinal_Page_Login;
    public static string? ResendVerifyCode_SuccessFull_EmailAddress_Login;
    public static DateTime LoginTime_Save_Login;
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
}

/// <summary>The settings page.</summary>
public sealed partial class SettingsButtons
{
    public static string? UserNameChange_NewName;
}

/// <summary>The page on which the player picks an avatar.</summary>
public sealed partial class AvatarChange
{
    public static string? AvatarChange_NewAvatarName;
}

/// <summary>The player's own profile.</summary>
public sealed partial class ProfileManager
{
    public static bool Active_ProfilePage;
}

/// <summary>The profile of somebody from the leaderboard.</summary>
public sealed partial class LB_User_ProfileManager
{
    public static bool Active_Profile_LB_User_Page;
}

/// <summary>The rows of the leaderboard.</summary>
public sealed partial class ClickedLeaderBoardItems
{
    public static string? UserID_LB_User;
}

/// <summary>The player's last attacks.</summary>
public sealed partial class BattleReportsPageBD_Manager
{
    public static bool ISData_ReportsPage_BD;
}

/// <summary>The last attacks on the player's fortress.</summary>
public sealed partial class BattleReportsPageFD_Manager
{
    public static bool ISData_ReportsPage_FD;
}

/// <summary>The rewards along the road of arenas.</summary>
public sealed partial class ArenaRewardPage
{
    public static bool ReceivedArenaRewards_ServerIsSuccessfully;
}

/// <summary>The button that opens the season, with the time that is left.</summary>
public sealed partial class QuintarTicket_PageButton
{
    public static bool SeasonDate_ConvertTime;
}

/// <summary>The rewards of the season.</summary>
public sealed partial class QuintarTicket_RewardsHandler
{
    public static bool ReceivedQuintarTicketReward_ServerIsSuccessfully;
}

/// <summary>What a claimed reward of the season answers.</summary>
public sealed partial class QuintarTicket_ResponceReward
{
    public static bool Error_QuintarTicketReward;
}

/// <summary>The four places for chests on the home screen.</summary>
public sealed partial class ChestPlace_Init
{
    public static bool StartInit_ChestPlace;
}

/// <summary>The loading page of the home screen.</summary>
public sealed partial class LoadPageController
{
    /// <summary>How far the start has come: 1 connected, 2 signing in, 3 the player is known, 4 all is ready.</summary>
    public static int Loading_Number;
    /// <summary>Asks for the short loading page of the way back home.</summary>
    public static bool Local_Loading;
}

/// <summary>Says that the connection is lost.</summary>
public sealed partial class DesconnectPage_Controller
{
    public static bool IsConnected_MainServer = true;
}

/// <summary>Says that the account is gone.</summary>
public sealed partial class UserNotFound
{
    public static bool UserNotFound_InServer;
}

/// <summary>Says that the game or the server is being renewed.</summary>
public sealed partial class UpdatePage
{
    public static bool UpdatePage_Active, ServerUpdatePage_Active;
}

/// <summary>Counts what a battle brought into the purse.</summary>
public sealed partial class AdderGameRewards
{
    public static bool Is_AddingScore;
}

/// <summary>The guide of the first days on the home screen.</summary>
public sealed partial class Tutorial_MGR_HomeScence
{
    public static bool Delete_CharAndDialogue;
}
