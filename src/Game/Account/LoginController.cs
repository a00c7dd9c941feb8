namespace Fortress.Game;

public sealed partial class LoginController : Component
{
    public required SceneObject Welcom_Page { get; init; }
    /// <summary>Makes room for the welcome page, which stands before the same palace.</summary>
    public required SceneObject LoadProgress { get; init; }

    protected override void Update()
    {
        if (!ConnectionManager.Error_NotConnectin && Take(ref ShowWelcom_Page))
            Welcom_Page.Active = true;
        if (Take(ref Creat_GuestAccount) && !ConnectionManager.Error_NotConnectin)
        {
            Server.Send_CreatGuestAccount = true;
            Welcom_Page.Active = false;
        }
        LoadProgress.Active = !Welcom_Page.Active;
    }
}
