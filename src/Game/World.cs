using Fortress.LocalServer;

namespace Fortress.Game;

/// <summary>What one run of the game has beside its scenes: settings, shared data, and the connections that outlive every scene.</summary>
public sealed class World(Settings settings)
{
    /// <summary>Nobody waits longer for a window to close.</summary>
    static readonly TimeSpan LongestEnd = TimeSpan.FromSeconds(5);

    GameServer? ownServer;

    public Settings Settings { get; } = settings;
    public Assets Assets { get; } = new();
    public SessionFile Session => field ??= new(Settings.DataFolder, Settings.Cipher(), Settings.Server_URL);

    /// <summary>How the game reaches its server: an address and the client's token give a line.</summary>
    public Func<string, string, ILine> Lines { get; init; } = (address, token) => new SocketLine(address, token);

    /// <summary>Puts the connections on the stage, which begin to connect with its first frame.</summary>
    public void Connect(Stage stage)
    {
        stage.Hand.Counts = () => TapRules.Counts;
        stage.Hand.TappedInVain += button => button.Shake();
        stage.Keep(new SceneObject { Name = "Server" }).Add(new Server(Settings, Assets, Session, FindServer(), Lines));
        stage.Keep(new SceneObject { Name = "Ping" }).Add(new PingHandler());
    }

    /// <summary>The server of the settings, or the game's own one, which then starts beside the first frames.</summary>
    async Task<string> FindServer()
    {
        if (Settings.Server_URL != "")
            return Settings.Server_URL;
        ownServer = await Task.Run(() => GameServer.Start(new()
        {
            DataFolder = Settings.DataFolder,
            ClientToken = Settings.ClientToken,
            EndsWithGame = true,
            Damaged = fault => Server.Instance?.Fault = fault,
        })).ConfigureAwait(false);
        return ownServer.Address;
    }

    /// <summary>Ends the game's own server. From then on the players' file alone holds all that was played.</summary>
    public void End() => ownServer?.DisposeAsync().AsTask().Wait(LongestEnd);
}
