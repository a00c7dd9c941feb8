namespace Fortress.Game;

/// <summary>Lies above a scene with a connection of its own, and tells when that is in doubt or gone. Then only a new start leads on.</summary>
public sealed class ConnectionPages : SceneObject
{
    public ConnectionPages()
    {
        Doubt = Add(new ConnectionSign { At = (24, 780) });
        Lost = AddPage(Messages.Home.DisconnectError_MassagePage);
        Offline = AddPage(Messages.Home.CheckInternetConnection_Massage);
    }

    /// <summary>The sign of a connection in doubt.</summary>
    public SceneObject Doubt { get; }

    /// <summary>For every reason for which the scene can't go on.</summary>
    public SceneObject Lost { get; }

    /// <summary>Says that this machine has no network.</summary>
    public SceneObject Offline { get; }

    PagePlace AddPage(Message message) =>
        Add(new PagePlace(() => new MessagePage(message, () => ScenesLoadController.Restart_App_in_Android = true) { LeadsOut = true }));

    /// <param name="retries">Missed answers that are borne before the scene gives up.</param>
    public void Watch(SceneConnection connection, int retries = 4) => Add(new ConnectionManager
    {
        Connection = connection,
        Retries = retries,
        ErrorConnection_Icon = Doubt,
        ErrorConnectToServer_Massage = Lost,
        CheckInternetConnection_Massage = Offline,
    });
}
