namespace Fortress.Game;

public sealed partial class UpdatePage : Component
{
    /// <summary>A newer version of the game is needed.</summary>
    public required SceneObject Update_Page { get; init; }
    /// <summary>The server is in maintenance.</summary>
    public required SceneObject ServerUpdate_Page { get; init; }

    protected override void Update()
    {
        Update_Page.Active |= Take(ref UpdatePage_Active);
        ServerUpdate_Page.Active |= Take(ref ServerUpdatePage_Active);
    }
}
