using System.Net;
using System.Net.Sockets;
using System.Net.WebSockets;
using System.Text;
using System.Text.Json;

namespace Fortress.Tests;

/// <summary>Stands on the line between a game and its server, passes everything on, and writes down what they say.</summary>
sealed class Overheard : IDisposable
{
    readonly HttpListener line = new();
    readonly List<string> messages = [];
    readonly List<(WebSocket Game, string Space)> open = [];

    /// <summary>Takes its place before a server. Gives the address by which the game finds both.</summary>
    public string StandBefore(string server)
    {
        string address;
        using (var free = new TcpListener(IPAddress.Loopback, 0))
        {
            free.Start();
            address = $"http://{free.LocalEndpoint}";
        }
        line.Prefixes.Add(address + "/");
        line.Start();
        _ = Listen(new UriBuilder(server) { Scheme = "ws" }.Uri);
        return address;
    }

    /// <summary>
    /// Every different message in the order in which they came: who speaks (C for the client), the event, and its text or the keys of the
    /// request. Records of the server are only marked.
    /// </summary>
    public string[] Messages
    {
        get
        {
            lock (messages)
                return [.. messages.Distinct()];
        }
    }

    /// <summary>The parts of the server to which the game has a line now.</summary>
    public string[] Open
    {
        get
        {
            lock (messages)
                return [.. open.Select(one => one.Space).Order()];
        }
    }

    /// <summary>Closes all lines to the game as a server does that shuts down in order.</summary>
    public void HangUp()
    {
        lock (messages)
            open.ForEach(one => one.Game.CloseOutputAsync(WebSocketCloseStatus.NormalClosure, null, default).Wait());
    }

    async Task Listen(Uri server)
    {
        while (line.IsListening)
            _ = Connect(await line.GetContextAsync(), server);
    }

    async Task Connect(HttpListenerContext call, Uri server)
    {
        using var there = new ClientWebSocket { Options = { Proxy = null } };
        await there.ConnectAsync(new Uri(server, call.Request.RawUrl), default);
        using WebSocket here = (await call.AcceptWebSocketAsync(null)).WebSocket;
        await Task.WhenAny(Pass("C", here, there), Pass("S", there, here));
        lock (messages)
            open.RemoveAll(one => one.Game == here);
    }

    async Task Pass(string speaker, WebSocket from, WebSocket to)
    {
        var buffer = new byte[4096];
        using var packet = new MemoryStream();
        while (await from.ReceiveAsync(buffer, default) is { MessageType: WebSocketMessageType.Text } part)
        {
            packet.Write(buffer, 0, part.Count);
            if (!part.EndOfMessage)
                continue;
            string text = Encoding.UTF8.GetString(packet.ToArray());
            if (speaker == "C")
                NoteGreeting(from, text);
            Note(speaker, text);
            await to.SendAsync(packet.ToArray(), WebSocketMessageType.Text, true, default);
            packet.SetLength(0);
        }
    }

    /// <summary>A game that has a line greets with "40" and the name of the part that it wants.</summary>
    void NoteGreeting(WebSocket game, string packet)
    {
        if (!packet.StartsWith("40"))
            return;
        lock (messages)
            open.Add((game, packet is "40" ? "/" : packet[2..].TrimEnd(',')));
    }

    /// <summary>Events begin with "42" and, on any line but the main one, with its name.</summary>
    void Note(string speaker, string packet)
    {
        if (!packet.StartsWith("42"))
            return;
        int start = packet.IndexOf('[');
        using JsonDocument message = JsonDocument.Parse(packet[start..]);
        lock (messages)
            messages.Add($"{speaker} {packet[2..start].Replace(',', ' ')}{message.RootElement[0]}: {Describe(message.RootElement[1])}");
    }

    static string Describe(JsonElement content)
    {
        if (content.ValueKind != JsonValueKind.String)
            return content.ValueKind == JsonValueKind.Object ? "{}" : content.GetRawText();
        string text = content.GetString()!;
        if (!text.StartsWith('{'))
            return DateTime.TryParse(text, out _) ? "(time)" : text;
        using JsonDocument request = JsonDocument.Parse(text);
        return string.Join(' ', request.RootElement.EnumerateObject().Select(value => value.Name));
    }

    public void Dispose() => line.Close();
}
