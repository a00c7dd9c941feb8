namespace Fortress.Game;

/// <summary>Starts the game anew when a scene plays without a player who is signed in.</summary>
public sealed class QuintarIDController : Component
{
    public required SceneObject LoadPage { get; init; }

    bool StartCheck;

    protected override void Update()
    {
        if (StartCheck || LoadPage.Shown || Server.Instance?.Quintar_ID is not null)
            return;
        StartCheck = ScenesLoadController.Restart_App_in_Android = true;
    }
}
