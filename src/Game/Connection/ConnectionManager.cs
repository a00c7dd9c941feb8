namespace Fortress.Game;

/// <summary>
/// Watches the connection of a scene. While answers are missing, buttons refuse to act and a sign shows; after a few more the
/// player is told that the server can't be reached. It never connects again: only a new start does.
/// </summary>
public sealed class ConnectionManager : Component
{
    const float Pause = 3;

    /// <summary>The connection is in doubt or gone: nearly every button asks this before it acts.</summary>
    public static bool Error_NotConnectin;

    /// <summary>That of the scene; none where the game plays without a server.</summary>
    public required Connection? Connection { get; init; }

    /// <summary>Seconds until the first answer is looked for; the connection of a new scene has to come up first.</summary>
    public float FirstCheck { get; init; } = 7;

    /// <summary>Missed answers that are borne before it gives up.</summary>
    public int Retries { get; init; } = 4;

    /// <summary>The sign of a connection in doubt.</summary>
    public required SceneObject ErrorConnection_Icon { get; init; }
    /// <summary>Says that the server can't be reached.</summary>
    public required SceneObject ErrorConnectToServer_Massage { get; init; }
    /// <summary>Says that this machine has no network; other components show it.</summary>
    public required SceneObject CheckInternetConnection_Massage { get; init; }

    int TryAgain_Count;

    protected override void Started()
    {
        PingHandler.Watching = Connection;
        if (Connection is not null)
            Run(Watch(Connection));
    }

    protected override void Update()
    {
        // A doubt ends with the first answer, not only when the next one is looked for.
        if (Error_NotConnectin && Connection is { HasAnswered: true, IsOver: false })
            Error_NotConnectin = ErrorConnection_Icon.Active = false;
    }

    IEnumerable<Wait> Watch(Connection connection)
    {
        // The last answer may have come just after the player had left this connection for another one.
        connection.WantsPing = true;
        // A doubt that the player brings along is older than that.
        connection.HasAnswered &= !Error_NotConnectin;
        yield return Seconds(FirstCheck);
        while (!connection.IsOver)
        {
            bool answered = Take(ref connection.HasAnswered);
            if (answered)
                TryAgain_Count = 0;
            else if (CheckInternetConnection_Massage.Shown || ++TryAgain_Count > Retries)
                break;
            Error_NotConnectin = ErrorConnection_Icon.Active = !answered;
            connection.WantsPing = true;
            yield return Seconds(Pause);
        }

        ErrorConnection_Icon.Active = false;
        if (connection.IsOver)
            yield break;
        Error_NotConnectin = false;
        if (CheckInternetConnection_Massage.Shown)
            yield break;
        ErrorConnectToServer_Massage.Active = true;
        connection.Lose();
    }
}
