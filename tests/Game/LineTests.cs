using Fortress.Game;
using Fortress.LocalServer;

namespace Fortress.Tests.Game;

/// <summary>A line through the network, by itself.</summary>
public sealed class LineTests : IDisposable
{
    readonly Relay between = new();
    readonly GameServer server;
    readonly SocketLine line;
    int connected, lost;

    public LineTests()
    {
        server = GameServer.Start(new() { DataFolder = Scratch.Folder().FullName }).Result;
        line = new SocketLine(between.StandBefore(server.Address), "fortress-client");
        line.Connected += () => connected++;
        line.Disconnected += () => lost++;
        line.Open();
        OtherThreads.Until(() => connected == 1);
    }

    public void Dispose()
    {
        between.Dispose();
        server.DisposeAsync().AsTask().Wait();
    }

    [Fact]
    public async Task A_line_that_the_server_closes_in_order_is_lost_and_comes_back_until_it_is_closed()
    {
        between.HangUp();
        OtherThreads.Until(() => (lost, connected) == (1, 2));
        await line.Close();
        OtherThreads.Until(() => between.Open == 0);
        // Whoever takes that for a loss calls again at once.
        await Task.Delay(200);
        Assert.Equal(2, between.Calls);
    }

    [Fact]
    public async Task A_line_that_is_closed_after_its_loss_stays_closed()
    {
        server.DropConnections();
        OtherThreads.Until(() => lost == 1);
        await line.Close();
        // The library may come back once more, after up to five seconds, and is sent away.
        SpinWait.SpinUntil(() => lost == 2, TimeSpan.FromSeconds(7));
        OtherThreads.Until(() => between.Open == 0);
    }
}
