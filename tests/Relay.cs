using System.Net;
using System.Net.WebSockets;

namespace Fortress.Tests;

/// <summary>Stands on the network between a game and its server, and passes everything on until it is told to hang up.</summary>
sealed class Relay : IDisposable
{
    HttpListener line = new();
    readonly List<WebSocket> open = [];

    /// <summary>Takes its place before a server. Gives the address by which the game finds both.</summary>
    public string StandBefore(string server)
    {
        string address = Start();
        _ = Listen(new UriBuilder(server) { Scheme = "ws" }.Uri);
        return address;
    }

    /// <summary>Where it listens: a port that is known to be free only once it is taken.</summary>
    string Start()
    {
        while (true)
        {
            string address = $"http://127.0.0.1:{Random.Shared.Next(20000, 32000)}";
            line.Prefixes.Add(address + "/");
            try
            {
                line.Start();
                return address;
            }
            catch (HttpListenerException)
            {
                // Somebody else listens there.
                line = new HttpListener();
            }
        }
    }

    /// <summary>How many lines there are on which the game has greeted the server.</summary>
    public int Open
    {
        get
        {
            lock (open)
                return open.Count;
        }
    }

    /// <summary>How often the game has tried to open a line.</summary>
    public int Calls { get; private set; }

    /// <summary>Closes all lines to the game as a server does that shuts down in order.</summary>
    public void HangUp()
    {
        lock (open)
            open.ForEach(game => game.CloseOutputAsync(WebSocketCloseStatus.NormalClosure, null, default).Wait());
    }

    async Task Listen(Uri server)
    {
        while (line.IsListening)
            _ = Connect(await line.GetContextAsync(), server);
    }

    async Task Connect(HttpListenerContext call, Uri server)
    {
        Calls++;
        using var there = new ClientWebSocket { Options = { Proxy = null } };
        await there.ConnectAsync(new Uri(server, call.Request.RawUrl), default);
        using WebSocket here = (await call.AcceptWebSocketAsync(null)).WebSocket;
        await Task.WhenAny(Pass(here, there, Note), Pass(there, here, _ => { }));
        lock (open)
            open.Remove(here);

        void Note(ReadOnlySpan<byte> packet)
        {
            if (!packet.StartsWith("40"u8))
                return;
            lock (open)
                open.Add(here);
        }
    }

    static async Task Pass(WebSocket from, WebSocket to, Action<ReadOnlySpan<byte>> note)
    {
        var buffer = new byte[4096];
        while (await from.ReceiveAsync(buffer, default) is { MessageType: WebSocketMessageType.Text } part)
        {
            note(buffer.AsSpan(0, part.Count));
            await to.SendAsync(buffer.AsMemory(0, part.Count), part.MessageType, part.EndOfMessage, default);
        }
    }

    public void Dispose() => line.Close();
}
