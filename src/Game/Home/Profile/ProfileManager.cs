namespace Fortress.Game;

/// <summary>The player's own profile. Who the player is, the game knows; what was achieved in battles is asked for anew each time.</summary>
public sealed partial class ProfileManager : Component
{
    public PagePlace Profile_Page { get; private set; } = null!;

    protected override void Created() => Profile_Page = Object.Add(new PagePlace(() => new ProfilePage(Server.OwnProfile)));

    public void ShowProfilePage()
    {
        Active_ProfilePage = false;
        Server.OwnProfile.Ask();
        Profile_Page.Open();
    }

    protected override void Update()
    {
        if (Profile_Page.Page is not ProfilePage page || Server.DSJson1 is not { } player || Server.Profile_Data is not { } deeds
            || !Take(ref Active_ProfilePage))
            return;
        var profile = new Profile_LB_User_Data_Class { QuintarTicket = Server.userSeason_Data is { QuintarTicket: true } };
        profile.CopyFrom(deeds);
        profile.CopyFrom(player);
        page.Fill(profile, player.Avatar);
    }
}
