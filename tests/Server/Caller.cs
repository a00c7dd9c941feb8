using System.Collections.Specialized;
using System.Net;
using System.Text.Json;
using System.Text.Json.Nodes;
using Fortress.LocalServer;
using Microsoft.Extensions.DependencyInjection;
using SocketIOClient;
using SocketIOClient.Common;
using SocketIOClient.Protocol.WebSocket;

namespace Fortress.Tests.LocalServer;

/// <summary>A game reduced to its connection: says what the test says and keeps all that it hears, in order.</summary>
sealed class Caller : IAsyncDisposable
{
    readonly SocketIO socket;
    readonly Namespace space;
    readonly List<(string Name, JsonElement Content)> heard = [];
    string? disposableToken;

    Caller(string address, string token)
    {
        space = Namespaces.All.Single(space => space.Name == new Uri(address).AbsolutePath);
        socket = new SocketIO(new Uri(address), new SocketIOOptions
        {
            EIO = EngineIO.V4,
            Transport = TransportProtocol.WebSocket,
            Query = new NameValueCollection { ["token"] = token },
            Reconnection = false,
            ConnectionTimeout = OtherThreads.Patience,
        },
        services => services.AddSingleton(new WebSocketOptions { Proxy = new WebProxy() }));
        socket.OnAny((name, context) =>
        {
            using JsonDocument arguments = JsonDocument.Parse(context.RawText);
            lock (heard)
                heard.Add((name, arguments.RootElement[1].Clone()));
            return Task.CompletedTask;
        });
    }

    /// <summary>The server's log, to tell why something was never heard.</summary>
    public IEnumerable<string> Log { get; init; } = [];

    public static async Task<Caller> Connect(
        string address, string token = "fortress-client", IEnumerable<string>? log = null)
    {
        var caller = new Caller(address, token) { Log = log ?? [] };
        await caller.socket.ConnectAsync();
        return caller;
    }

    public bool IsConnected => socket.Connected;
    public string QuintarID { get; private set; } = "";
    public string SessionID { get; private set; } = "";

    /// <summary>Names of the events that were heard and not taken yet.</summary>
    public string[] Heard
    {
        get
        {
            lock (heard)
                return [.. heard.Select(item => item.Name)];
        }
    }

    public Task Say(string name, string text) => socket.EmitAsync(name, [text]);

    /// <summary>A new request with all that the client knows by itself.</summary>
    public JsonObject Text(params (string Key, object? Value)[] values)
    {
        var text = new JsonObject
        {
            ["MassageID"] = Guid.NewGuid().ToString("N")[..21],
            ["SessionID"] = SessionID,
            ["QuintarID"] = QuintarID,
            ["DisposableToken"] = disposableToken,
        };
        foreach (string fact in Keys.DeviceFacts)
            text[fact] = "test";
        foreach ((string key, object? value) in values)
            text[key] = JsonSerializer.SerializeToNode(value);
        return text;
    }

    /// <summary>Sends a request every half second until the server confirms it, as the client does.</summary>
    public async Task Ask(string name, params (string Key, object? Value)[] values)
    {
        JsonObject text = Text(values);
        string confirmation = space.Find(name)!.Acknowledgement;
        int before = Count(confirmation), sends = 0;
        while (Count(confirmation) == before)
        {
            if (sends++ == 20)
                throw new TimeoutException($"{name} was never confirmed\n{string.Join('\n', Log)}");
            await Say(name, text.ToJsonString());
            for (int wait = 0; wait < 50 && Count(confirmation) == before; wait++)
                await Task.Delay(10);
        }
        if (sends > 1)
            await ForgetRepeats(confirmation, before + 1);
    }

    /// <summary>Each sending is confirmed. The next request must not take one of these confirmations for its own.</summary>
    async Task ForgetRepeats(string confirmation, int keep)
    {
        await Say("Ping", "PingServer");
        await Hear("Pong");
        int found = 0;
        lock (heard)
            heard.RemoveAll(item => item.Name == confirmation && ++found > keep);
    }

    int Count(string name) => Heard.Count(other => other == name);

    /// <summary>Takes the next event of a name that was not taken yet.</summary>
    public async Task<JsonElement> Hear(string name)
    {
        await Await(name);
        lock (heard)
        {
            int index = heard.FindIndex(item => item.Name == name);
            JsonElement content = heard[index].Content;
            heard.RemoveAt(index);
            return content;
        }
    }

    /// <summary>Waits for an event without taking it.</summary>
    public Task Await(string name) => Until(() => Heard.Contains(name), name);

    public async Task Until(Func<bool> happened, string what)
    {
        for (DateTime end = DateTime.UtcNow + OtherThreads.Patience; !happened(); await Task.Delay(5))
            if (DateTime.UtcNow > end)
                throw new TimeoutException(
                    $"Never heard {what}, only: {string.Join(", ", Heard)}\n{string.Join('\n', Log)}");
    }

    public async Task<JsonElement> StartAsGuest()
    {
        await Ask("Guest_SignIn");
        return await TakeIds("signin");
    }

    public async Task<JsonElement> Return((string QuintarID, string SessionID) ids)
    {
        await Ask("autologin", ("QuintarID", ids.QuintarID), ("SessionID", ids.SessionID));
        return await TakeIds("userdata");
    }

    /// <summary>Goes on with the ids of a record or session, as the client does.</summary>
    public async Task<JsonElement> TakeIds(string name)
    {
        JsonElement record = await Hear(name);
        QuintarID = record.Text("QuintarID")!;
        SessionID = record.Text("SessionID")!;
        disposableToken = (await Hear("disposableToken")).Text("DisposableToken");
        return record;
    }

    /// <summary>Speaks for the player who has signed in on another connection.</summary>
    public void JoinAs(Caller main) =>
        (QuintarID, SessionID, disposableToken) = (main.QuintarID, main.SessionID, main.disposableToken);

    public async ValueTask DisposeAsync()
    {
        await socket.DisconnectAsync();
        socket.Dispose();
    }
}

static class Reading
{
    public static string? Text(this JsonElement record, string key) => record.GetProperty(key).GetString();
    public static int Number(this JsonElement record, string key) => record.GetProperty(key).GetInt32();
    public static bool Flag(this JsonElement record, string key) => record.GetProperty(key).GetBoolean();
}
