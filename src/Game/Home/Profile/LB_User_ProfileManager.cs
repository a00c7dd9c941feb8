namespace Fortress.Game;

/// <summary>The profile of somebody from the leaderboard.</summary>
public sealed partial class LB_User_ProfileManager : Component
{
    /// <summary>By which the player is known on the leaderboard. The profile may know a newer name.</summary>
    string? name;

    /// <summary>
    /// Who was looked at before, and the player, who is asked about after a change of name or face: an answer about them may come so late that
    /// the player looks at somebody else by then.
    /// </summary>
    readonly HashSet<string?> others = [];

    public PagePlace Profile_Page { get; private set; } = null!;

    protected override void Created() => Profile_Page = Object.Add(new PagePlace(() => new ProfilePage(Server.TappedProfile)));

    public void Show(string? userID, string? userName)
    {
        others.UnionWith([name, Server.DSJson1?.userName]);
        others.Remove(userName);
        // The leaderboard may still have the player's older name.
        if (userID == Server.DSJson1?.userID)
            others.Remove(Server.DSJson1?.userName);
        (ClickedLeaderBoardItems.UserID_LB_User, name) = (userID, userName);
        Active_Profile_LB_User_Page = false;
        Server.TappedProfile.Ask();
        Profile_Page.Open();
    }

    protected override void Update()
    {
        if (Profile_Page.Page is not ProfilePage page || !Take(ref Active_Profile_LB_User_Page)
            || Server.profile_LB_User_Data is not { } profile || others.Remove(profile.userName))
            return;
        bool isPlayer = ClickedLeaderBoardItems.UserID_LB_User == Server.DSJson1?.userID;
        page.Fill(profile, isPlayer ? profile.Avatar : PictureOf.Kin(profile.Avatar, name));
    }
}
