namespace Fortress.Game;

// The message board of the game: what screens ask for, and what the server has told.
public sealed partial class Server
{
    /// <summary>The one main connection; the other connections find its address and the player's ids here.</summary>
    public static Server? Instance;

    /// <summary>Whether the home scene plays.</summary>
    public static bool isHomeScene;

    /// <summary>What the loading page waits for: level icon, arena button, cup icon, chest places, season.</summary>
    public static bool Load1, Load2, Load3, Load4, Load5;

    /// <summary>Loading has been completed in this run.</summary>
    public static bool IsLoad;

    /// <summary>A connection was lost. All connections are dropped then, and none comes back in this run.</summary>
    public static bool Disconnected_AllServer;

    // Account pages.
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

    // Tutorial and settings.
    public static bool Tutorial_Update;
    public static bool ChangeName_SendEvent;
    public static bool ChangeAvatar_SendEvent;
    public static bool Music_StatusChange;
    public static string? MusicName_StatusChange;

    // Boards, reports and rewards.
    public static bool GetBattleReports_SendEvent;
    public static bool GetLeaderBoard_SendEvent;
    public static bool GetProfileData_SendEvent;
    public static bool GetProfileData_LB_User_SendEvent;
    public static bool ReceivedArenaRewards_SendEvent;
    public static string? ReceivedArenaRewards_RewardName;
    public static bool QuintarTicket_Get_RW;
    public static int QuintarTicket_Number_RW;

    // Chests, by the name of their place: "Chest1" to "Chest4".
    public static bool Update_Chest1Time, Update_Chest2Time, Update_Chest3Time, Update_Chest4Time;
    public static string? Chest_Unlock;
    public static string? Chest_Open;
    /// <summary>The chest that is being unlocked, opened at once with gems.</summary>
    public static string? Chest_OpenDM;
    /// <summary>A locked chest, opened at once with gems.</summary>
    public static string? OtherChest_OpenDM;

    // What the server has told, replaced whole each time.
    public static UserClass? DSJson1;
    public static SessionClass? Session_Class;
    public static Quintar_Session? QuintarSession_ID;
    public static Email_Login_Data? ResendCode_Data;
    public static MagicalObjects? MagicalObjects_Data;
    public static UseArenaRewards_Class? UseArenaRewards_Data;
    public static BDFull? BD_Full_List;
    public static userSeason? userSeason_Data;
    public static StatusReply? ResultReceivedSeasonRewardData;
    public static BattleDeckReports_Class? BattleDeckReports_Data;
    public static FortressDefensiveReports_Class? FortressDefensiveReports_Data;
    public static LeaderBoard_Data? LeaderBoard_MyArena_Data;
    public static LeaderBoard_Data? LeaderBoard_All_Data;
    public static Profile_Data_Class? Profile_Data;
    public static Profile_LB_User_Data_Class? profile_LB_User_Data;

    public static bool PassedTutorial;
    public static int TutorialStep;
    public static bool IsCurrentSeason;

    /// <summary>Season score won in the last battle.</summary>
    public static int Number_GameScore;
}
