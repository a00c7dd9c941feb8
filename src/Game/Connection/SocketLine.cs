using System.Collections.Specialized;
using System.Net;
using System.Net.WebSockets;
using System.Text.Json;
using Microsoft.Extensions.DependencyInjection;
using Microsoft.Extensions.Logging;
using SocketIOClient;
using SocketIOClient.Common;
using SocketIOClient.Protocol.WebSocket;

namespace Fortress.Game;

/// <summary>A line through the network.</summary>
public sealed class SocketLine : ILine
{
    readonly SocketIO socket;
    volatile bool closed;

    public SocketLine(string address, string token)
    {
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
            services.AddScoped<IWebSocketClient, AttentiveSocket>();
            // Where all of the world is reached through a proxy, this very machine still isn't.
            if (server.IsLoopback)
                services.AddSingleton(new WebSocketOptions { Proxy = new WebProxy() });
        });
        socket.OnConnected += (_, _) =>
        {
            // An attempt to come back after a loss goes on, also when the line has been closed meanwhile.
            if (closed)
                _ = Close();
            else
                Connected?.Invoke();
        };
        socket.OnDisconnected += (_, _) => Disconnected?.Invoke();
        socket.OnError += (_, reason) => Heard?.Invoke(ILine.Refused, JsonSerializer.Serialize((string[])[ILine.Refused, reason]));
        socket.OnAny((name, context) =>
        {
            Heard?.Invoke(name, context.RawText);
            return Task.CompletedTask;
        });
    }

    public event Action? Connected;
    public event Action? Disconnected;
    public event Action<string, string>? Heard;

    public bool IsConnected => socket.Connected;

    public void Open() => _ = Unattended(socket.ConnectAsync);

    public void Say(string name, string text) => _ = Unattended(() => socket.EmitAsync(name, [text]));

    public async Task Close()
    {
        closed = true;
        socket.Options.Reconnection = false;
        await Unattended(socket.DisconnectAsync).ConfigureAwait(false);
        socket.Dispose();
    }

    /// <summary>A socket may close at any moment.</summary>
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

    /// <summary>Reports a loss when the server says goodbye, of which the library itself takes no notice.</summary>
    sealed class AttentiveSocket(ILogger<SystemClientWebSocket> logger, WebSocketOptions options)
        : SystemClientWebSocket(logger, options), IWebSocketClient
    {
        public new async Task<WebSocketReceiveResult> ReceiveAsync(ArraySegment<byte> buffer, CancellationToken stop)
        {
            WebSocketReceiveResult part = await base.ReceiveAsync(buffer, stop).ConfigureAwait(false);
            // In any other state the game has closed it, and a loss would make the library connect again.
            return State == WebSocketState.CloseReceived ? throw new WebSocketException(WebSocketError.ConnectionClosedPrematurely) : part;
        }
    }
}
