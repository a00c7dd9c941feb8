using System.Net.WebSockets;
using System.Text;
using System.Text.Json;
using Fortress.LocalServer;

namespace Fortress.Tests.LocalServer;

/// <summary>What clients do who are no official ones: nobody else notices.</summary>
public sealed class GuardTests
{
    [Theory]
    [InlineData("https://evil.example", false)]
    [InlineData("https://fortress.example", true)]
    [InlineData(null, true)]
    public async Task Only_pages_of_the_settings_may_connect(string? origin, bool welcome)
    {
        await using var run = await ServerRun.Start(change: options => options with { Origins = ["https://fortress.example"] });
        using var page = new ClientWebSocket { Options = { Proxy = null } };
        if (origin is not null)
            page.Options.SetRequestHeader("Origin", origin);
        Task connecting = page.ConnectAsync(AddressOf(run), default);
        if (welcome)
            await connecting;
        else
            await Assert.ThrowsAsync<WebSocketException>(() => connecting);
    }

    [Fact]
    public async Task Who_asks_for_more_than_can_be_sent_loses_the_line()
    {
        await using var run = await ServerRun.Start();
        await using Caller game = await run.Connect();
        await game.StartAsGuest();
        await game.Until(() =>
        {
            _ = game.Say("GetBDFull", JsonSerializer.Serialize(new { MassageID = $"{Guid.NewGuid()}", game.QuintarID }));
            return !game.IsConnected;
        }, "the end of the line");
    }

    [Fact]
    public async Task Who_reads_nothing_loses_the_line()
    {
        await using var run = await ServerRun.Start();
        using ClientWebSocket stranger = await Open(run, "wrong");
        byte[] packet = Encoding.UTF8.GetBytes($"40/{new string('x', 60_000)},");
        using var patience = new CancellationTokenSource(OtherThreads.Patience);
        await Assert.ThrowsAsync<WebSocketException>(async () =>
        {
            while (true)
                await stranger.SendAsync(packet, WebSocketMessageType.Text, true, patience.Token);
        });
    }

    [Fact]
    public async Task Who_never_answers_a_ping_is_let_go()
    {
        await using var run = await ServerRun.Start();
        run.Clock.HasteOfPings = 25;
        using ClientWebSocket silent = await Open(run);
        await using Caller game = await run.Connect();
        using var patience = new CancellationTokenSource(OtherThreads.Patience);
        await Assert.ThrowsAsync<WebSocketException>(async () =>
        {
            while (true)
                await silent.ReceiveAsync(new byte[1000], patience.Token);
        });
        Assert.True(game.IsConnected);
    }

    [Fact]
    public async Task A_machine_cant_take_the_lines_of_all_others()
    {
        await using var run = await ServerRun.Start();
        ClientWebSocket[] greedy = await Task.WhenAll(Enumerable.Range(0, GameServer.MostLinesOfMachine).Select(_ => Open(run, "wrong")));
        Assert.False(MayCome());
        using var other = new ClientWebSocket { Options = { Proxy = null } };
        other.Options.SetRequestHeader("X-Forwarded-For", "192.168.1.7");
        await other.ConnectAsync(AddressOf(run), default);

        Array.ForEach(greedy, line => line.Dispose());
        OtherThreads.Until(MayCome);

        bool MayCome()
        {
            try
            {
                Open(run).Result.Dispose();
                return true;
            }
            catch (AggregateException)
            {
                return false;
            }
        }
    }

    [Fact]
    public async Task Who_waits_for_the_players_file_holds_no_thread()
    {
        await using var run = await ServerRun.Start();
        using ManualResetEventSlim begun = new(), end = new();
        Task busy = Task.Run(() => run.Server.StoreTurns.Take(() =>
        {
            begun.Set();
            end.Wait();
        }));
        begun.Wait();
        await using Caller ping = await run.Connect("/Ping");
        var waiting = new List<Task>();
        Task crowd = Task.Run(() =>
        {
            for (int client = 0; client < 200; client++)
                waiting.Add(run.Server.Join("/", new DeafLine())!.Hear("VS_Controller", $$"""{"MassageID":"{{client}}","APPVersion":"1.0"}"""));
        });
        try
        {
            await crowd.WaitAsync(OtherThreads.Patience);
            await ping.Say("Ping", "Get_TimeNow");
            await ping.Hear("Pong");
            Assert.DoesNotContain(waiting, request => request.IsCompleted);
        }
        finally
        {
            end.Set();
        }
        await Task.WhenAll([busy, .. waiting]);
    }

    [Fact]
    public async Task A_machine_that_makes_guests_without_end_is_held_up()
    {
        await using var run = await ServerRun.Start();
        for (int guest = 0; guest < Tries.MostGuests; guest++)
            await Come(guest);
        Assert.Empty(run.Log);
        await Come(-1);
        Assert.Contains("too often", Assert.Single(run.Log));

        run.Clock.Pass(minutes: 16);
        await Come(-2);
        Assert.Single(run.Log);

        Task Come(int guest) => run.Server.Join("/", new DeafLine())!.Hear("Guest_SignIn", JsonSerializer.Serialize(
            Keys.DeviceFacts.Append("MassageID").ToDictionary(fact => fact, fact => $"{fact} {guest}")));
    }

    /// <summary>Each mail costs two slow hashes, for which everybody else who signs in would have to wait.</summary>
    [Fact]
    public async Task Who_asks_for_many_mails_at_once_is_held_up_before_they_are_reckoned()
    {
        await using var run = await ServerRun.Start();
        using var end = new ManualResetEventSlim();
        using var begun = new CountdownEvent(Math.Max(1, Environment.ProcessorCount / 2));
        Task[] busy = [.. Enumerable.Range(0, begun.InitialCount).Select(_ => Task.Run(() => run.Server.SlowTurns.Take(() =>
        {
            begun.Signal();
            end.Wait();
        })))];
        OtherThreads.Until(() => begun.IsSet);
        var mails = new List<Task>();
        for (int mail = 0; mail < Tries.MostMails + 10; mail++)
        {
            string email = $"rostam{mail}@example.com";
            run.Server.AddPlayer(player => player.Email = email);
            mails.Add(run.Server.Join("/", new DeafLine())!.Hear("LoginEmail", JsonSerializer.Serialize(
                new { MassageID = email, email, DeviceUniqueID = email, DeviceIP = "" })));
        }
        try
        {
            Assert.Equal(10, mails.Count(mail => mail.IsCompleted));
        }
        finally
        {
            end.Set();
        }
        await Task.WhenAll([.. busy, .. mails]);
        Assert.Equal(Tries.MostMails, run.Codes.Count);
    }

    sealed class DeafLine(string machine = "") : IClientLine
    {
        public string Machine => machine;
        public void Emit(string space, string name, string argument) { }
        public void Drop() { }
    }

    [Fact]
    public async Task A_name_can_forge_no_line_in_the_log()
    {
        await using var run = await ServerRun.Start();
        await using Caller game = await run.Connect();
        await game.Say("x\n/ client asked nothing\u001b[2J", "");
        await game.Until(() => !run.Log.IsEmpty, "a line in the log");
        Assert.DoesNotContain(Assert.Single(run.Log), char.IsControl);
    }

    [Fact]
    public async Task A_machine_can_neither_fill_the_log_nor_keep_others_out_of_it()
    {
        await using var run = await ServerRun.Start();
        await Babble("loud", Notes.MostInAMinute * 10);
        Assert.Equal(Notes.MostInAMinute + 1, run.Log.Count);
        await Babble("quiet", 1);
        Assert.Contains("nobody serves", run.Log.Last());

        run.Clock.Pass(minutes: 1);
        run.Log.Clear();
        await Babble("loud", 1);
        Assert.Single(run.Log);

        async Task Babble(string machine, int times)
        {
            for (int time = 0; time < times; time++)
                await run.Server.Join("/", new DeafLine(machine))!.Hear("babble", "");
        }
    }

    static async Task<ClientWebSocket> Open(ServerRun run, string token = "fortress-client")
    {
        var socket = new ClientWebSocket { Options = { Proxy = null } };
        await socket.ConnectAsync(AddressOf(run, token), default);
        return socket;
    }

    static Uri AddressOf(ServerRun run, string token = "fortress-client") =>
        new(run.Server.Address.Replace("http", "ws") + $"/socket.io/?EIO=4&transport=websocket&token={token}");
}
