using System.Collections.Concurrent;
using Fortress.LocalServer;

namespace Fortress.Tests.LocalServer;

/// <summary>A server of its own for one test: an empty folder, a clock that stands still, and all that it logs and mails.</summary>
sealed class ServerRun : IAsyncDisposable
{
    public required GameServer Server { get; init; }
    public required DirectoryInfo Folder { get; init; }
    public HeldClock Clock { get; private init; } = new();
    public ConcurrentQueue<string> Log { get; private init; } = [];
    /// <summary>The codes that were sent, the last one last.</summary>
    public ConcurrentQueue<string> Codes { get; private init; } = [];

    /// <param name="prepare">Gives every new player something on the way.</param>
    /// <param name="change">Changes what else is set.</param>
    public static async Task<ServerRun> Start(
        Action<Player>? prepare = null, DirectoryInfo? folder = null, Func<GameServerOptions, GameServerOptions>? change = null)
    {
        folder ??= Scratch.Folder();
        HeldClock clock = new();
        ConcurrentQueue<string> log = [], codes = [];
        var options = new GameServerOptions
        {
            DataFolder = folder.FullName,
            Clock = clock,
            Chance = new Random(1),
            Log = log.Enqueue,
            SendMail = (_, text) => codes.Enqueue(text[^6..]),
            Prepare = prepare ?? (_ => { }),
        };
        GameServer server = await GameServer.Start(change?.Invoke(options) ?? options);
        return new ServerRun { Server = server, Folder = folder, Clock = clock, Log = log, Codes = codes };
    }

    /// <summary>The players' file as a killed server would leave it now.</summary>
    public DirectoryInfo CopyFolder()
    {
        DirectoryInfo copy = Scratch.Folder();
        foreach (FileInfo file in Folder.GetFiles("server.db*"))
            file.CopyTo(Path.Combine(copy.FullName, file.Name));
        return copy;
    }

    /// <summary>Changes the players' file behind the server's back, when nobody else does.</summary>
    public Task Run(FormattableString sql) => Server.StoreTurns.Take(() => Server.Store.Run(sql));

    public Task<Caller> Connect(string space = "") => Caller.Connect(Server.Address + space, log: Log);

    public async ValueTask DisposeAsync()
    {
        await Server.DisposeAsync();
        Folder.Delete(recursive: true);
    }
}

/// <summary>Dates stand still until a test lets time pass; short waits go by real time, or faster.</summary>
sealed class HeldClock : TimeProvider
{
    /// <summary>So many seconds of waiting pass in one.</summary>
    public int Haste { get; set; } = 1;

    /// <summary>The same for pings, which nobody on a busy machine answers any faster.</summary>
    public int HasteOfPings { get; set; } = 1;

    public override ITimer CreateTimer(TimerCallback callback, object? state, TimeSpan dueTime, TimeSpan period) => base.CreateTimer(
        callback, state, dueTime > TimeSpan.Zero ? dueTime / (dueTime == SocketIo.PingInterval ? HasteOfPings : Haste) : dueTime, period);

    DateTimeOffset now = new(2025, 6, 1, 10, 0, 0, TimeSpan.Zero);

    public override DateTimeOffset GetUtcNow() => now;

    public void Pass(double minutes) => now = now.AddMinutes(minutes);
}
