namespace Fortress.Game;

public sealed partial class LoginController : Component
{
    public required SceneObject Welcom_Page { get; init; }
    /// <summary>Makes room for the welcome page, which stands before the same palace.</summary>
    public required SceneObject LoadProgress { get; init; }

    /// <summary>The welcome page has made way for a guest who isn't in yet.</summary>
    bool guestIsComing;

    /// <summary>A guest who wasn't let in is back on the welcome page.</summary>
    public void TurnBack() => ShowWelcom_Page |= guestIsComing && Server.DSJson1 is null;

    protected override void Update()
    {
        if (!ConnectionManager.Error_NotConnectin && Take(ref ShowWelcom_Page))
        {
            Welcom_Page.Active = true;
            guestIsComing = false;
        }
        if (Take(ref Creat_GuestAccount) && !ConnectionManager.Error_NotConnectin)
        {
            Server.Send_CreatGuestAccount = guestIsComing = true;
            Welcom_Page.Active = false;
        }
        LoadProgress.Active = !Welcom_Page.Active;
    }
}
