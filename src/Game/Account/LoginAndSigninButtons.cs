namespace Fortress.Game;

public sealed partial class LoginAndSigninButtons : Component
{
    /// <summary>Says that somebody tried too often to come in.</summary>
    public required SceneObject OverTryningError_Page { get; init; }

    protected override void Update() => OverTryningError_Page.Active |= Take(ref Show_OverTryningError_Page);
}
