namespace Fortress.Game;

/// <summary>A connection of its own on which the server is asked for a sign of life, and answers with its time.</summary>
public sealed class PingHandler : Component
{
    /// <summary>Seconds between two pings. Who comes into another scene meanwhile hears the answer to the last one there.</summary>
    const float Pause = 3;

    /// <summary>The connection that an answer speaks for: that of the scene that plays.</summary>
    public static Connection? Watching;

    /// <summary>Asks for one ping.</summary>
    public static bool PingTo_Server;

    Link? link;
    double next;

    protected override void Started() => Run(Connect());

    protected override void Update()
    {
        if (link is not { IsConnected: true } || !Stage.Clock.HasReached(next) || !Take(ref PingTo_Server))
            return;
        link.Say("Ping", "Get_TimeNow");
        next = Stage.Clock.Now + Pause;
    }

    protected override void Quit() => link?.Close().Wait(TimeSpan.FromSeconds(1));

    IEnumerable<Wait> Connect()
    {
        yield return Wait.Until(() => Server.Instance?.Server_URL is not null);
        if (!Device.IsOnline(Server.Instance!.Server_URL!))
            yield break;
        link = new Link(Stage, Server.Instance.LineTo("/Ping"), Server.Instance.Known, [new Answer("Pong", time =>
        {
            Watching?.HasAnswered = true;
            TimeManager.Take(time);
        })]);
        link.Open();
    }
}
