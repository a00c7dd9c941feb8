using System.Collections.Specialized;
using System.Net;
using System.Text.Json;
using Microsoft.Extensions.DependencyInjection;
using SocketIOClient;
using SocketIOClient.Common;
using SocketIOClient.Protocol.WebSocket;

namespace Fortress.Game;

/// <summary>
/// One connection to the game server. A request is sent again and again until the server confirms it or fifteen seconds have
/// passed; every data event is confirmed, taken once, and served on the frame loop.
/// </summary>
public sealed class Link
{
    const float Repeat = .5f, GiveUp = 15;

    readonly Stage stage;
    readonly IReadOnlyDictionary<string, string?> known;
    readonly SocketIO socket;
    readonly Dictionary<string, Answer> answers;
    readonly Dictionary<string, double> latchedUntil = [];
    readonly Dictionary<string, int> confirmations = [];
    int losses;
    bool closed;

    /// <param name="known">Values that the client fills into its requests by itself, by their keys.</param>
    public Link(Stage stage, string address, string token, IReadOnlyDictionary<string, string?> known, IEnumerable<Answer> answers)
    {
        this.stage = stage;
        this.known = known;
        this.answers = answers.ToDictionary(answer => answer.Event);
        var server = new Uri(address);
        socket = new SocketIO(server, new SocketIOOptions
        {
            EIO = EngineIO.V4,
            Transport = TransportProtocol.WebSocket,
            Query = new NameValueCollection { ["token"] = token },
            Reconnection = true,
            ReconnectionAttempts = 5,
            ReconnectionDelayMax = 5000,
        },
        services =>
        {
            // Where all of the world is reached through a proxy, this very machine still isn't.
            if (server.IsLoopback)
                services.AddSingleton(new WebSocketOptions { Proxy = new WebProxy() });
        });
        socket.OnConnected += (_, _) => stage.Post(Greet);
        socket.OnDisconnected += (_, _) => stage.Post(Lose);
        socket.OnAny((name, context) =>
        {
            string raw = context.RawText;
            stage.Post(() => Receive(name, raw));
            return Task.CompletedTask;
        });
    }

    public event Action? Connected;
    public event Action? Disconnected;

    public bool IsConnected => !closed && socket.Connected;

    /// <summary>Whether the last request has been confirmed, so that there is time for small talk.</summary>
    public bool IsQuiet { get; private set; }

    /// <summary>Begins to connect; <see cref="Connected"/> tells when it is done.</summary>
    public void Open() => _ = Unattended(socket.ConnectAsync);

    /// <summary>Closes the connection for good. What is still on its way is not heard any more.</summary>
    public async Task Close()
    {
        closed = true;
        await Unattended(socket.DisconnectAsync).ConfigureAwait(false);
        socket.Dispose();
    }

    /// <summary>Sends an event with a bare text, once.</summary>
    public void Say(string name, string text)
    {
        if (IsConnected)
            _ = Unattended(() => socket.EmitAsync(name, [text]));
    }

    /// <summary>
    /// The sequence that delivers a request. It ends when the server has confirmed a request of this kind, when the connection is
    /// lost, or after fifteen seconds; it never says which.
    /// </summary>
    public IEnumerable<Wait> Deliver(Request request, params object?[] values)
    {
        IsQuiet = false;
        string text = request.Write(Customnanoid.GenerateNonSecure(), known, values);
        yield return new Wait(request.WaitBefore);

        int confirmed = Confirmations(request.AcknowledgedBy);
        int lost = losses;
        double start = stage.Clock.Now;
        while (Confirmations(request.AcknowledgedBy) == confirmed && losses == lost && !stage.Clock.HasReached(start + GiveUp))
        {
            Say(request.Event, text);
            yield return new Wait(Repeat);
        }
    }

    /// <summary>The sequence that keeps the line alive with pings while nothing else is said on it.</summary>
    /// <param name="isWanted">Whether somebody still needs this line.</param>
    public IEnumerable<Wait> KeepAlive(Func<bool> isWanted)
    {
        yield return new Wait(5);
        while (true)
        {
            yield return new Wait(1);
            if (!IsQuiet || !isWanted())
                continue;
            yield return new Wait(4);
            int pongs = Confirmations("Pong");
            for (int tries = 0; tries < 8 && Confirmations("Pong") == pongs; tries++)
            {
                Say("Ping", "PingServer");
                yield return new Wait(1);
            }
        }
    }

    /// <summary>How often the server has sent this confirmation.</summary>
    int Confirmations(string acknowledgement) => confirmations.GetValueOrDefault(acknowledgement);

    /// <summary>The socket may come back once more while it is being closed.</summary>
    void Greet()
    {
        if (!closed)
            Connected?.Invoke();
    }

    void Lose()
    {
        losses++;
        Disconnected?.Invoke();
    }

    void Receive(string name, string raw)
    {
        if (closed)
            return;
        if (!answers.TryGetValue(name, out Answer? answer))
        {
            confirmations[name] = Confirmations(name) + 1;
            IsQuiet |= name != "Pong";
            return;
        }

        if (answer.Reply is not null)
            Say(answer.Reply, answer.ReplyText);
        if (latchedUntil.TryGetValue(answer.Family, out double end) && !stage.Clock.HasReached(end))
            return;
        latchedUntil[answer.Family] = stage.Clock.Now + answer.Latch;

        try
        {
            using JsonDocument message = JsonDocument.Parse(raw);
            answer.Take(message.RootElement.GetArrayLength() > 1 ? message.RootElement[1] : default);
        }
        catch (Exception fault) when (fault is JsonException or FormatException or InvalidOperationException)
        {
            // What it held may be private, so only its name is told.
            Console.Error.WriteLine($"The server's event \"{name}\" could not be read and was dropped.");
        }
    }

    /// <summary>A socket may close at any moment. Nothing that is sent counts before it is confirmed, so a failure needs no answer.</summary>
    static async Task Unattended(Func<Task> action)
    {
        try
        {
            await action().ConfigureAwait(false);
        }
        catch (Exception fault) when (fault is not OutOfMemoryException)
        {
            Console.Error.WriteLine($"Connection: {fault.Message}");
        }
    }
}
