using System.Net.WebSockets;
using System.Text;
using System.Text.Json;
using System.Threading.Channels;

namespace Fortress.LocalServer;

/// <summary>
/// One client's WebSocket. Speaks as much of Socket.IO (protocol 5 over Engine.IO 4) as any official client needs here: no
/// polling, no binary data, no receipts on the level of the protocol.
/// </summary>
/// <param name="machine">Where the client is.</param>
/// <param name="join">Opens a namespace for the client; null where it may not come in.</param>
/// <param name="refusal">What it hears then.</param>
sealed class SocketIo(WebSocket socket, string machine, TimeProvider clock, Func<string, SocketIo, Conversation?> join, string refusal) : IClientLine
{
    const int LongestMessage = 64 * 1024;

    /// <summary>Letters that may wait for a client who doesn't read them.</summary>
    const int MostUnsent = 1024 * 1024;

    internal static readonly TimeSpan PingInterval = TimeSpan.FromSeconds(25);

    readonly Dictionary<string, Conversation> conversations = [];
    readonly Channel<string> outbox = Channel.CreateUnbounded<string>(new() { SingleReader = true });
    int unsent;
    bool hasSpoken = true;

    public string Machine => machine;

    public void Emit(string space, string name, string argument) =>
        Send($"42{Prefix(space)}[\"{name}\",{argument}]");

    public void Drop() => socket.Abort();

    public async Task Run(CancellationToken stop)
    {
        using var closing = CancellationTokenSource.CreateLinkedTokenSource(stop);
        Send($$"""
            0{"sid":"{{Secrets.NewId()}}","upgrades":[],"pingInterval":25000,"pingTimeout":20000,"maxPayload":{{LongestMessage}}}
            """);
        Task writing = Write(closing.Token), pinging = Ping(closing.Token);
        try
        {
            while (await Read(closing.Token) is { } packet)
            {
                hasSpoken = true;
                await Take(packet);
            }
        }
        catch (Exception end) when (end is WebSocketException or OperationCanceledException)
        {
            // The client has gone, or the server stops: both end the conversation and nothing else.
        }
        finally
        {
            foreach (Conversation conversation in conversations.Values)
                await conversation.Leave();
            closing.Cancel();
            await Task.WhenAll(writing, pinging);
            outbox.Writer.Complete();
            while (outbox.Reader.TryRead(out _)) { }
        }
    }

    async Task Take(string packet)
    {
        if (!packet.StartsWith('4') || packet.Length < 2)
            return;

        // "42/Ping,17["event","argument"]": kind, namespace unless it is the root, number of a wished receipt, content.
        string rest = packet[2..], space = "/";
        if (rest.StartsWith('/'))
        {
            int comma = rest.IndexOf(',');
            space = comma < 0 ? rest : rest[..comma];
            rest = comma < 0 ? "" : rest[(comma + 1)..];
            space = space.Split('?')[0];
        }

        switch (packet[1])
        {
            case '0' when conversations.ContainsKey(space):
                break;
            case '0' when join(space, this) is { } joined:
                conversations[space] = joined;
                Send($$"""40{{Prefix(space)}}{"sid":"{{Secrets.NewId()}}"}""");
                break;
            case '0':
                Send($$"""44{{Prefix(space)}}{"message":"{{refusal}}"}""");
                break;
            case '1' when conversations.Remove(space, out Conversation? left):
                await left.Leave();
                break;
            case '2' when conversations.TryGetValue(space, out Conversation? conversation):
                await Hear(conversation, rest[Math.Max(0, rest.IndexOf('['))..]);
                break;
        }
    }

    static async Task Hear(Conversation conversation, string content)
    {
        string name, text;
        try
        {
            using JsonDocument document = JsonDocument.Parse(content);
            JsonElement[] arguments = [.. document.RootElement.EnumerateArray()];
            name = arguments[0].GetString() ?? "";
            text = arguments.Length < 2 ? "" :
                arguments[1].ValueKind == JsonValueKind.String ? arguments[1].GetString()! : arguments[1].GetRawText();
        }
        catch (Exception fault) when (fault is JsonException or InvalidOperationException or IndexOutOfRangeException)
        {
            conversation.Note("sent an event that can't be read");
            return;
        }
        await conversation.Hear(name, text);
    }

    void Send(string packet)
    {
        if (Interlocked.Add(ref unsent, packet.Length) > MostUnsent)
            Drop();
        else
            outbox.Writer.TryWrite(packet);
    }

    async Task Write(CancellationToken stop)
    {
        try
        {
            await foreach (string packet in outbox.Reader.ReadAllAsync(stop))
            {
                await socket.SendAsync(Encoding.UTF8.GetBytes(packet), WebSocketMessageType.Text, true, stop);
                Interlocked.Add(ref unsent, -packet.Length);
            }
        }
        catch (Exception end) when (end is WebSocketException or OperationCanceledException or ObjectDisposedException)
        {
        }
    }

    async Task Ping(CancellationToken stop)
    {
        try
        {
            while (true)
            {
                // Each wait begins anew: a periodic timer would make up for what a stopped game has missed, and leave no time to answer.
                await Task.Delay(PingInterval, clock, stop);
                // Who hasn't even answered the last ping is gone.
                if (!hasSpoken)
                    Drop();
                hasSpoken = false;
                Send("2");
            }
        }
        catch (OperationCanceledException)
        {
        }
    }

    /// <summary>The next packet; null when the client has said goodbye.</summary>
    async Task<string?> Read(CancellationToken stop)
    {
        byte[] buffer = new byte[4096];
        using var message = new MemoryStream();
        while (true)
        {
            WebSocketReceiveResult part = await socket.ReceiveAsync(buffer, stop);
            if (part.MessageType == WebSocketMessageType.Close)
            {
                await socket.CloseOutputAsync(WebSocketCloseStatus.NormalClosure, null, stop);
                return null;
            }
            message.Write(buffer, 0, part.Count);
            if (message.Length > LongestMessage)
            {
                await socket.CloseOutputAsync(WebSocketCloseStatus.MessageTooBig, null, stop);
                return null;
            }
            if (part.EndOfMessage)
                return Encoding.UTF8.GetString(message.GetBuffer(), 0, (int)message.Length);
        }
    }

    static string Prefix(string space) => space == "/" ? "" : space + ",";
}
