namespace Fortress.Game;

/// <summary>How the watch of one scene talks with the owner of that scene's connection.</summary>
/// <param name="Name">By which the ping connection knows the scene.</param>
/// <param name="Retries">Missed answers that are borne before the watch gives up.</param>
public sealed record WatchedConnection(string Name, int Retries)
{
    /// <summary>Seconds until the first answer is looked for; the connection of a new scene has to come up first.</summary>
    public float FirstCheck { get; init; } = 7;
    /// <summary>Notes that the server has answered.</summary>
    public required Action Answer { get; init; }
    /// <summary>Whether it has answered since the last time this was asked.</summary>
    public required Func<bool> TakeAnswer { get; init; }
    public required Action AskForPing { get; init; }
    public Action<bool> ShowState { get; init; } = _ => { };
    public Func<bool> IsLeaving { get; init; } = () => false;
    public required Action Drop { get; init; }
}

/// <summary>
/// Watches the connection of a scene. While answers are missing, buttons refuse to act and a sign shows; after a few more the
/// player is told that the server can't be reached. It never connects again: only a new start does.
/// </summary>
public sealed class ConnectionManager : Component
{
    const float Pause = 3;

    /// <summary>The connection is in doubt or gone: nearly every button asks this before it acts.</summary>
    public static bool Error_NotConnectin;

    public required WatchedConnection Connection { get; init; }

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
        Run(Watch());
    }

    IEnumerable<Wait> Watch()
    {
        yield return Seconds(Connection.FirstCheck);
        while (true)
        {
            if (Connection.IsLeaving())
            {
                yield return Seconds(Pause);
                continue;
            }

            bool answered = Connection.TakeAnswer();
            Connection.ShowState(answered);
            if (answered)
                TryAgain_Count = 0;
            else if (CheckInternetConnection_Massage.Shown || ++TryAgain_Count > Connection.Retries)
                break;
            Error_NotConnectin = ErrorConnection_Icon.Active = !answered;
            Connection.AskForPing();
            yield return Seconds(Pause);
        }

        Error_NotConnectin = ErrorConnection_Icon.Active = false;
        if (CheckInternetConnection_Massage.Shown)
            yield break;
        ErrorConnectToServer_Massage.Active = true;
        Connection.Drop();
    }
}
