namespace Fortress.Game;

/// <summary>Keeps the page of the lost connection up: only a new start of the game connects again.</summary>
public sealed class DesconnectPage_Controller : Component
{
    public static bool IsConnected_MainServer = true;

    public required SceneObject DisconnectError_MassagePage { get; init; }

    protected override void Update() => DisconnectError_MassagePage.Active |= !IsConnected_MainServer;
}
