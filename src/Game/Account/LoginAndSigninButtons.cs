namespace Fortress.Game;

public sealed partial class LoginAndSigninButtons : Component
{
    /// <summary>The account of the player who is signed in.</summary>
    public required PagePlace First_Page { get; init; }
    /// <summary>Says that somebody tried too often to come in.</summary>
    public required SceneObject OverTryningError_Page { get; init; }

    protected override void Update()
    {
        if (Take(ref Show_Account))
            QuintarID_Button();
        OverTryningError_Page.Active |= Take(ref Show_OverTryningError_Page);
    }

    void QuintarID_Button()
    {
        if (!ConnectionManager.Error_NotConnectin && Server.DSJson1 is not null)
            First_Page.Open();
    }
}
