namespace Fortress.Game;

public sealed partial class LoginController : Component
{
    public required SceneObject Welcom_Page { get; init; }
    /// <summary>Makes room for the welcome page, which stands before the same palace.</summary>
    public required SceneObject LoadProgress { get; init; }

    /// <summary>Without a connection both wishes are dropped.</summary>
    protected override void Update()
    {
        if (Take(ref ShowWelcom_Page) && !ConnectionManager.Error_NotConnectin)
            Welcom_Page.Active = true;
        if (Take(ref Creat_GuestAccount) && !ConnectionManager.Error_NotConnectin)
        {
            Server.Send_CreatGuestAccount = true;
            Welcom_Page.Active = false;
        }
        LoadProgress.Active = !Welcom_Page.Active;
    }
}
