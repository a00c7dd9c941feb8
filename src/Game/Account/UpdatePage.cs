namespace Fortress.Game;

/// <summary>Says that the game or the server is being renewed.</summary>
public sealed class UpdatePage : Component
{
    public static bool UpdatePage_Active, ServerUpdatePage_Active;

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
