/*
 * Fetches leaderboards, profiles and battle reports for the pages that show them. A page raises a
 * static flag, directly or through an Inquiry; AskForBoards turns it into a request, and the
 * matching entry of Boards puts the record that comes back into a static field. For profiles and
 * reports that entry then raises a flag on the page's manager class. Boards and reports come in
 * pairs from a single flag: the answer with the first record asks for the second.
 */
using static Fortress.Game.Answer;

namespace Fortress.Game;

// Leaderboards, profiles, and the reports of battles.
public sealed partial class Server
{
    public static bool GetLeaderBoard_SendEvent;
    public static LeaderBoard_Data? LeaderBoard_MyArena_Data;
    public static LeaderBoard_Data? LeaderBoard_All_Data;

    public static bool GetProfileData_SendEvent;
    public static Profile_Data_Class? Profile_Data;
    /// <summary>Asks for the profile of <see cref="ClickedLeaderBoardItems.UserID_LB_User"/>.</summary>
    public static bool GetProfileData_LB_User_SendEvent;
    public static Profile_LB_User_Data_Class? profile_LB_User_Data;

    public static bool GetBattleReports_SendEvent;
    public static BattleDeckReports_Class? BattleDeckReports_Data;
    public static FortressDefensiveReports_Class? FortressDefensiveReports_Data;

    /// <summary>
    /// The two leaderboard requests share their name and acknowledgement. Only the value sent as
    /// LeaderBoardMood, "MyArena" or "All", and the longer WaitBefore tell them apart.
    /// </summary>
    public static readonly Request
        LeaderBoard = new("GetLeaderBoard", "VerifySend_Get_LeaderBoard", QuintarID, "LeaderBoardMood"),
        LeaderBoardOfAll = LeaderBoard with { WaitBefore = 1.5f },
        Profile = new("GetProfile", "VerifySend_Get_Profile", SessionID, QuintarID, DisposableToken),
        ProfileOfOther = new("GetProfile_LB_User", "VerifySend_GetProfileLBUser", SessionID, QuintarID, DisposableToken, "userID"),
        AttackReports = new("GetBattleDeckReports", "VerifySend_Get_BattleDeckReports", QuintarID) { WaitBefore = .01f },
        DefenceReports = new("GetFortressDefensiveReports", "VerifySend_Get_FortressDefensiveReports", QuintarID) { WaitBefore = .01f };

    /// <summary>What the pages about players and their battles ask for.</summary>
    public static readonly Inquiry
        BothBoards = new(() => GetLeaderBoard_SendEvent = true, LeaderBoard, LeaderBoardOfAll),
        OwnProfile = new(() => GetProfileData_SendEvent = true, Profile),
        TappedProfile = new(() => GetProfileData_LB_User_SendEvent = true, ProfileOfOther),
        BothReports = new(() => GetBattleReports_SendEvent = true, AttackReports, DefenceReports);

    /// <summary>By whose id a profile was asked for last. The answer doesn't tell it.</summary>
    string? whoseProfile;

    void AskForBoards()
    {
        // Only the arena board is asked for here; its answer in Boards asks for the board of all.
        if (Take(ref GetLeaderBoard_SendEvent))
            AskAgain(LeaderBoard_MyArena_Data, LeaderBoard, "MyArena");
        if (Take(ref GetProfileData_SendEvent))
            AskAgain(Profile_Data, Profile);
        if (Take(ref GetProfileData_LB_User_SendEvent))
            AskForProfile(ClickedLeaderBoardItems.UserID_LB_User);
        if (Take(ref GetBattleReports_SendEvent))
            AskAgain(BattleDeckReports_Data, AttackReports);
    }

    void AskForProfile(string? userID)
    {
        // Changes as soon as the question is asked, while profile_LB_User_Data keeps the former
        // profile until the answer arrives. In between, the two can belong to different players.
        whoseProfile = userID;
        AskAgain(profile_LB_User_Data, ProfileOfOther, userID);
    }

    /// <summary>Asks for a record that a page waits for. One that hasn't changed since may come under its old id.</summary>
    void AskAgain(Reply? held, Request request, params object?[] values)
    {
        // Only the id is cleared. The held record stays in its field, so it can still be read
        // until the answer replaces it.
        held?.Response_ID = null;
        Deliver(request, values);
    }

    IEnumerable<Answer> Boards =>
    [
        new("LeaderBoard_MyArena", "VerifySend_LeaderBoardMyArena", "VerifySend_LeaderBoard_MyArena", Short,
            Record(() => LeaderBoard_MyArena_Data, board =>
            {
                // Stored before the next request, which goes out only because this answer came:
                // without the arena board, the board of all isn't asked for.
                LeaderBoard_MyArena_Data = board;
                AskAgain(LeaderBoard_All_Data, LeaderBoardOfAll, "All");
            })),
        new("LeaderBoard_All", "VerifySend_LeaderBoardAll", "VerifySend_LeaderBoard_All", Short,
            Record(() => LeaderBoard_All_Data, board => LeaderBoard_All_Data = board)),
        new("Profile_Data", "VerifySend_ProfileData", "VerifySend_Profile_Data", Short, Record(() => Profile_Data, profile =>
        {
            Profile_Data = profile;
            // Raised after the record is stored, so whoever sees the flag finds the new profile.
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
            // The defence reports have their own flag, so a raised ISData_ReportsPage_BD doesn't
            // mean that they are there too.
            AskAgain(FortressDefensiveReports_Data, DefenceReports);
        })),
        new("FortressDefensiveReports", "VerifySend_FortressDefensive_Reports", "VerifySend_FortressDefensiveReports", Short,
            Record(() => FortressDefensiveReports_Data, reports =>
            {
                FortressDefensiveReports_Data = reports;
                BattleReportsPageFD_Manager.ISData_ReportsPage_FD = true;
            })),
    ];
}

public sealed partial class ProfileManager
{
    public static bool Active_ProfilePage;
}

public sealed partial class LB_User_ProfileManager
{
    public static bool Active_Profile_LB_User_Page;
}

/// <summary>Who was tapped last on a leaderboard.</summary>
public static class ClickedLeaderBoardItems
{
    /// <summary>
    /// Read when AskForBoards handles the request, not when the flag goes up, so it must be set
    /// before GetProfileData_LB_User_SendEvent.
    /// </summary>
    public static string? UserID_LB_User;
}

/// <summary>The player's last attacks.</summary>
public static class BattleReportsPageBD_Manager
{
    public static bool ISData_ReportsPage_BD;
}

/// <summary>The last attacks on the player's fortress.</summary>
public static class BattleReportsPageFD_Manager
{
    public static bool ISData_ReportsPage_FD;
}
