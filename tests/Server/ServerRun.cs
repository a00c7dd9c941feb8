using System.Collections.Concurrent;
using Fortress.LocalServer;

namespace Fortress.Tests.Server;

/// <summary>A server of its own for one test, with an empty folder.</summary>
sealed class ServerRun : IAsyncDisposable
{
    readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("fortress");

    public required GameServer Server { get; init; }
    public required ConcurrentQueue<string> Log { get; init; }
    public required ConcurrentQueue<string> Mail { get; init; }

    public static async Task<ServerRun> Start(Func<GameServerOptions, GameServerOptions>? set = null)
    {
        var folder = Directory.CreateTempSubdirectory("fortress");
        ConcurrentQueue<string> log = new(), mail = new();
        var options = new GameServerOptions
        {
            DataFolder = folder.FullName,
            Chance = new Random(1),
            Log = log.Enqueue,
            SendMail = (address, text) => mail.Enqueue(text[^6..]),
        };
        return new ServerRun { Server = await GameServer.Start(set?.Invoke(options) ?? options), Log = log, Mail = mail };
    }

    public Task<Caller> Connect(string space = "") => Caller.Connect(Server.Address + space, log: Log);

    public async ValueTask DisposeAsync()
    {
        await Server.DisposeAsync();
        folder.Delete(recursive: true);
    }
}
