using System.Net;
using System.Text.Encodings.Web;
using System.Threading.RateLimiting;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Hosting;
using Microsoft.AspNetCore.Hosting.Server;
using Microsoft.AspNetCore.Hosting.Server.Features;
using Microsoft.AspNetCore.Http;
using Microsoft.AspNetCore.HttpOverrides;
using Microsoft.Extensions.DependencyInjection;

namespace Fortress.LocalServer;

public sealed record GameServerOptions
{
    /// <summary>Where the files of the game lie unless somebody wants them elsewhere. It may not be there yet.</summary>
    public static string UsualFolder { get; } = Path.Combine(
        Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify),
        "Fortress");

    /// <summary>Holds the players' file.</summary>
    public required string DataFolder { get; init; }
    /// <summary>0 takes any free port.</summary>
    public int Port { get; init; }
    /// <summary>Clients must show the same.</summary>
    public string ClientToken { get; init; } = "fortress-client";
    /// <summary>Web pages that may connect ("https://fortress.example"), beside programs, which name none.</summary>
    public string[] Origins { get; init; } = [];
    /// <summary>Older games are sent to the update page.</summary>
    public Version OldestVersion { get; init; } = new(1, 0);
    public TimeProvider Clock { get; init; } = TimeProvider.System;
    /// <summary>What chests hold is drawn from this.</summary>
    public Random Chance { get; init; } = Random.Shared;
    public Action<string> Log { get; init; } = Printer.Out.WriteLine;
    /// <summary>Takes an address and a text. Where nobody does, mails are put into the folder "mail".</summary>
    public Action<string, string>? SendMail { get; init; }
    /// <summary>Whether the player ends it together with the game. Then a battle that this cuts off was left, and else nobody is to blame.</summary>
    public bool EndsWithGame { get; init; }
    /// <summary>Hears why somebody can't come in: what the folder holds can't be read, or nothing more can be written there.</summary>
    public Action<Exception> Damaged { get; init; } = _ => { };
    /// <summary>Gives every new player something on the way.</summary>
    public Action<Player> Prepare { get; init; } = _ => { };
    /// <summary>What clients can talk about.</summary>
    internal Namespace[] Spaces { get; init; } = Namespaces.All;
}

/// <summary>The game server that comes with the game. It runs within the game for one player, and by itself for friends.</summary>
public sealed class GameServer : IAsyncDisposable
{
    /// <summary>What clients hear whose token is another one. They show the player which setting is meant.</summary>
    public const string WrongToken = "The setting ClientToken must be the same as that of the server.";

    /// <summary>Those of a hundred games. A system lets a server have only so many in all, and one that has none left ends.</summary>
    internal const int MostLinesOfMachine = 300;

    readonly GameServerOptions options;
    readonly WebApplication? host;
    readonly CancellationTokenSource stopping = new();
    readonly List<Conversation> conversations = [];
    readonly PartitionedRateLimiter<string> lines = PartitionedRateLimiter.Create<string, string>(machine =>
        RateLimitPartition.GetConcurrencyLimiter(machine, _ => new() { PermitLimit = MostLinesOfMachine }));
    readonly DateTimeOffset begin;
    readonly long beginStamp;

    GameServer(GameServerOptions options, WebApplication? host, Store store)
    {
        (this.options, this.host, Store) = (options, host, store);
        (begin, beginStamp) = (Clock.GetUtcNow(), Clock.GetTimestamp());
        Notes = new Notes(Log, Clock);
    }

    /// <summary>"http://127.0.0.1:5000": what clients connect to; empty without a network.</summary>
    public string Address { get; private set; } = "";

    internal Store Store { get; }

    /// <summary>One at a time reads and changes the players.</summary>
    internal Turns StoreTurns { get; } = new(1);

    /// <summary>What takes long leaves half of the processor to all others.</summary>
    internal Turns SlowTurns { get; } = new(Math.Max(1, Environment.ProcessorCount / 2));

    /// <summary>What the log says about clients.</summary>
    internal Notes Notes { get; }

    internal TimeProvider Clock => options.Clock;
    /// <summary>Goes on evenly while somebody sets the clock of the computer.</summary>
    internal DateTimeOffset SteadyNow => begin + Clock.GetElapsedTime(beginStamp);
    internal Random Chance => options.Chance;
    internal Version OldestVersion => options.OldestVersion;
    internal void Log(string line) => options.Log(line);
    internal void TellDamage(Exception fault) => options.Damaged(fault as InvalidDataException ?? Store.Explain(fault));
    /// <summary>It closes on players who haven't left.</summary>
    internal bool IsClosing => stopping.IsCancellationRequested && !options.EndsWithGame;

    internal void SendMail(string address, string text)
    {
        if (options.SendMail is { } send)
            send(address, text);
        else
            Log($"There is a new e-mail in {OwnFiles.WriteMail(options.DataFolder, address, text, Clock.GetLocalNow())}");
    }

    /// <summary>What a client has said, in a form that can't pretend to be anything else in a log.</summary>
    internal static string Readable(string text) => JavaScriptEncoder.Default.Encode(text.Length > 60 ? text[..60] + "..." : text);

    public static async Task<GameServer> Start(GameServerOptions options)
    {
        Task<Store> opening = Task.Run(() => new Store(options.DataFolder));

        WebApplicationBuilder builder = WebApplication.CreateEmptyBuilder(new() { ContentRootPath = AppContext.BaseDirectory });
        builder.WebHost.UseKestrelCore().ConfigureKestrel(kestrel => kestrel.Listen(IPAddress.Loopback, options.Port));
        WebApplication host = builder.Build();
        var server = new GameServer(options, host, await opening);
        // Players from elsewhere come through a web server on this machine, which names them.
        host.UseForwardedHeaders(new() { ForwardedHeaders = ForwardedHeaders.XForwardedFor });
        host.UseWebSockets();
        host.Run(server.Serve);
        try
        {
            await host.StartAsync();
        }
        catch
        {
            await server.DisposeAsync();
            throw;
        }
        // The first sign-in needs the game's tables: they are read while the client is still connecting.
        _ = Task.Run(() => Records.CardList(new Player { QuintarID = "" }));
        IServer listening = host.Services.GetRequiredService<IServer>();
        server.Address = listening.Features.Get<IServerAddressesFeature>()!.Addresses.Single();
        return server;
    }

    /// <summary>A server without a network, for clients in the same process: they <see cref="Join"/> it.</summary>
    internal static GameServer StartHere(GameServerOptions options) => new(options, null, new Store(options.DataFolder));

    async Task Serve(HttpContext context)
    {
        if (!context.WebSockets.IsWebSocketRequest || context.Request.Path != "/socket.io/")
        {
            context.Response.StatusCode = StatusCodes.Status404NotFound;
            return;
        }
        string machine = $"{context.Connection.RemoteIpAddress}";
        // A web page that somebody happens to have open must not speak for the player.
        if (context.Request.Headers.Origin.ToString() is { Length: > 0 } origin && !options.Origins.Contains(origin))
        {
            Notes.Write(machine, $"The web page {Readable(origin)} was turned away");
            context.Response.StatusCode = StatusCodes.Status403Forbidden;
            return;
        }
        using RateLimitLease line = lines.AttemptAcquire(machine);
        if (!line.IsAcquired)
        {
            Notes.Write(machine, "A client was turned away, for its machine has too many lines already");
            context.Response.StatusCode = StatusCodes.Status429TooManyRequests;
            return;
        }
        bool known = context.Request.Query["token"] == options.ClientToken;
        if (!known)
            Notes.Write(machine, "A client with another ClientToken was turned away");
        using var socket = await context.WebSockets.AcceptWebSocketAsync();
        await new SocketIo(socket, machine, Clock, (name, client) => known ? Join(name, client) : null, known ? "There is no such namespace." : WrongToken)
            .Run(stopping.Token);
    }

    /// <summary>Opens a namespace for a client; null where there is none of that name.</summary>
    internal Conversation? Join(string name, IClientLine line)
    {
        if (options.Spaces.FirstOrDefault(space => space.Name == name) is not { } space)
            return null;
        var conversation = new Conversation(this, space, line);
        lock (conversations)
            conversations.Add(conversation);
        return conversation;
    }

    internal void Forget(Conversation conversation)
    {
        lock (conversations)
            conversations.Remove(conversation);
    }

    Conversation[] Everyone
    {
        get
        {
            lock (conversations)
                return [.. conversations];
        }
    }

    /// <summary>A session that one of the main connections holds now, or null.</summary>
    internal Session? FindSession(Func<Session, bool> fits) => Everyone.Where(client => client.Space == Namespaces.Root)
        .Select(client => client.Session).FirstOrDefault(session => session is not null && fits(session));

    internal IEnumerable<Conversation> ClientsOf(string machine) => Everyone.Where(client => client.Machine == machine);

    internal IEnumerable<Conversation> ClientsOf(Player player) => Everyone.Where(client => client.Session?.QuintarID == player.QuintarID);

    /// <summary>The client on which a battle is being fought; null where nobody is any more.</summary>
    internal Conversation? FieldOf(string battleID) => Everyone.FirstOrDefault(client => client.Battle?.ID == battleID);

    /// <summary>While set, clients show the maintenance page in place of the game.</summary>
    public bool IsUpdating
    {
        get;
        set
        {
            field = value;
            foreach (Conversation client in Everyone.Where(client => value && client.Space == Namespaces.Root))
                client.Say(Namespaces.Updating, true);
        }
    }

    /// <summary>A player who was here before. Gives the ids to sign in with, which the client keeps in its session file.</summary>
    public (string QuintarID, string SessionID) AddPlayer(Action<Player>? prepare = null) => StoreTurns.Take(() =>
    {
        using var change = Store.Begin();
        Player player = NewPlayer();
        prepare?.Invoke(player);
        Store.Save(player);
        string session = NewSession(player);
        change.Commit();
        return (player.QuintarID, session);
    }).Result;

    internal Player NewPlayer()
    {
        var player = new Player { QuintarID = Secrets.NewId(), CreatedAt = Clock.GetUtcNow() };
        options.Prepare(player);
        Store.Add(player);
        return player;
    }

    /// <summary>An id by which the player signs in from now on.</summary>
    internal string NewSession(Player player)
    {
        string session = Secrets.NewId();
        Store.AddSession(session, player);
        return session;
    }

    /// <summary>The player as stored now.</summary>
    public Player Player(string quintarID) => StoreTurns.Take(() => Store.Get(quintarID)).Result;

    /// <summary>Changes a player behind the client's back.</summary>
    public void Change(string quintarID, Action<Player> change) => StoreTurns.Take(() => Store.Change(quintarID, change)).Wait();

    /// <summary>Breaks every connection as a lost network does. Clients may come back.</summary>
    public void DropConnections()
    {
        foreach (Conversation client in Everyone)
            client.Drop();
    }

    public async ValueTask DisposeAsync()
    {
        if (stopping.IsCancellationRequested)
            return;
        stopping.Cancel();
        if (host is not null)
        {
            await host.StopAsync();
            await host.DisposeAsync();
        }
        await StoreTurns.Take(Store.Dispose);
        stopping.Dispose();
        await lines.DisposeAsync();
    }
}
