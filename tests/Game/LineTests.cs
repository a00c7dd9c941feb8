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
        Until(() => connected == 1);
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
        Until(() => (lost, connected) == (1, 2));
        await line.Close();
        await Task.Delay(1000);
        Assert.Equal((0, 2), (between.Open, between.Calls));
    }

    [Fact]
    public async Task A_line_that_is_closed_after_its_loss_stays_closed()
    {
        server.DropConnections();
        Until(() => lost == 1);
        await line.Close();
        // The library tries again after up to five seconds.
        await Task.Delay(5500);
        Until(() => between.Open == 0);
    }

    static void Until(Func<bool> happened) => Assert.True(SpinWait.SpinUntil(happened, TimeSpan.FromSeconds(10)));
}
