/*
 * Checks that requests and answers survive a bad line, a jumping clock and the end of the server.
 * A repeat is made by sending the very same text again with Say, so that its MassageID stays the
 * same, and the stored player then shows whether it was acted on once or more often. Most tests
 * use a ServerRun, whose server can be looked into; the last two start a LoneServer on a folder
 * and judge it by what a client hears or by the file it leaves.
 */
using System.Diagnostics;
using System.Text.Json;
using Fortress.LocalServer;

namespace Fortress.Tests.LocalServer;

public sealed class DeliveryTests
{
    [Fact]
    public async Task A_request_whose_confirmation_is_lost_is_acted_on_once()
    {
        await using var run = await ServerRun.Start(player =>
        {
            player.Gem = 100;
            player.Chest(2, "NormalChestCup1");
        });
        await using Caller game = await run.Connect();
        await game.StartAsGuest();

        // Who hears no confirmation says the same again.
        string request = game.Text(("Chest", "Chest2")).ToJsonString();
        for (int time = 0; time < 3; time++)
        {
            await game.Say("OpenOtherChest_WithDiamond", request);
            // Each repeat must be confirmed, though only the first opens the chest; otherwise the
            // client would go on sending.
            await game.Hear("VerifySend_OpenOtherChestWithDiamond");
        }
        await game.Hear("RewardsChest");

        Player player = run.Server.Player(game.QuintarID);
        // Opening costs 18 gems. Acted on three times, the request would have left 46.
        Assert.Equal((82, 1), (player.Gem, player.OpenedChests));
        Assert.DoesNotContain("RewardsChest", game.Heard);
        Assert.Empty(run.Log);
    }

    /// <summary>
    /// The handler begins anew after each slow work: it runs once up to "first", once up to
    /// "second" and once to its end, which makes three. Gems, the stored try and Afterwards must
    /// still count once, while plain side effects such as begun++ are repeated.
    /// </summary>
    [Fact]
    public async Task What_a_request_stores_before_its_slow_work_is_stored_once()
    {
        int begun = 0, ended = 0;
        var slow = new Request("Slow", "VerifySend_Slow", Keys.AllIds, call =>
        {
            begun++;
            call.Afterwards(() => ended++);
            call.Player.Gem++;
            call.Store.Save(call.Player);
            Tries.Add(call, "something slow");
            call.Answer("Done", call.Slowly(() => "first, ") + call.Slowly(() => "second"));
        });
        Namespace room = Namespaces.Cards with { Requests = [slow] };
        // Root has to stay among the spaces, because main signs in there before game can join.
        await using var run = await ServerRun.Start(player => player.Gem = 100, change: options => options with { Spaces = [Namespaces.Root, room] });
        await using Caller main = await run.Connect(), game = await run.Connect(room.Name);
        await main.StartAsGuest();
        game.JoinAs(main);

        // Say and not Ask, which looks up the confirmation in Namespaces.All, where this request
        // isn't listed.
        await game.Say("Slow", game.Text().ToJsonString());
        Assert.Equal("first, second", $"{await game.Hear("Done")}");
        Assert.Equal((3, 1), (begun, ended));
        Assert.Equal(101, run.Server.Player(game.QuintarID).Gem);
        Assert.Single(run.Server.Store.Read($"SELECT 1 FROM tries WHERE what = 'something slow'", row => true));
    }

    /// <summary>
    /// An hour passes after each sending, so a repeat can't be recognised by how recent it is on
    /// the game's clock. The change costs 500 gems; charged twice, it would leave 1000.
    /// </summary>
    [Fact]
    public async Task A_request_is_known_again_when_the_clock_has_jumped()
    {
        await using var run = await ServerRun.Start(player => (player.NameChanges, player.Gem) = (2, 2000));
        await using Caller game = await run.Connect();
        await game.StartAsGuest();
        string name = game.Text(("New_Name", "Falcon")).ToJsonString();
        for (int time = 0; time < 2; time++)
        {
            await game.Say("UserNameEdit", name);
            await game.Hear("VerifySend_UserName_Edit");
            run.Clock.Pass(minutes: 60);
        }
        Assert.Equal(1500, run.Server.Player(game.QuintarID).Gem);
    }

    [Fact]
    public async Task Answers_of_one_event_come_so_far_apart_that_the_client_takes_each_and_never_with_the_same_id()
    {
        await using var run = await ServerRun.Start();
        await using Caller game = await run.Connect();
        await game.StartAsGuest();
        await game.Ask("GetProfile");
        // Starts before the first request, so it spans both answers. If they came without a pause,
        // the second would be there well before .4 seconds.
        var watch = Stopwatch.StartNew();
        await game.Ask("GetProfile_LB_User", ("userID", "U1"));
        await game.Ask("GetProfile_LB_User", ("userID", "U2"));

        JsonElement first = await game.Hear("Profile_LB_User_Data");
        JsonElement second = await game.Hear("Profile_LB_User_Data");
        Assert.InRange(watch.Elapsed.TotalSeconds, .4, 10);
        Assert.NotEqual(first.Text("Response_ID"), second.Text("Response_ID"));
    }

    [Fact]
    public async Task A_server_can_lose_its_clients_and_end_while_they_are_connected()
    {
        // Not declared with await using, because ending the server is itself a step of the test,
        // taken while game is still connected.
        var run = await ServerRun.Start();
        await using Caller lost = await run.Connect();
        run.Server.DropConnections();
        // The Caller never reconnects by itself, so a dropped connection stays visible.
        await lost.Until(() => !lost.IsConnected, "the end of the line");

        await using Caller game = await run.Connect();
        await game.StartAsGuest();
        // WaitAsync turns a server that waits for its clients into a failure after five seconds
        // instead of a test that hangs.
        await run.DisposeAsync().AsTask().WaitAsync(TimeSpan.FromSeconds(5));
        await game.Until(() => !game.IsConnected, "the end of the server");
    }

    /// <summary>
    /// Both servers work on the same folder, and the second one knows the player only from there.
    /// The first is disposed before its Caller, so Dispose is called again at the end of the block
    /// and must bear that.
    /// </summary>
    [Fact]
    public async Task What_was_confirmed_outlives_a_killed_server()
    {
        string folder = Scratch.Folder().FullName;
        (string, string) ids;
        using (var server = await LoneServer.Start(folder))
        {
            await using Caller game = await Caller.Connect(server.Address);
            await game.StartAsGuest();
            await game.Ask("UserNameEdit", ("New_Name", "Falcon"));
            // Once this is heard the new name must be stored, as the server ends right afterwards.
            await game.Hear("VerifySend_UserName_Edit");
            ids = (game.QuintarID, game.SessionID);
            // In the middle of the conversation: nobody says goodbye.
            server.Dispose();
        }

        using (var server = await LoneServer.Start(folder))
        {
            await using Caller game = await Caller.Connect(server.Address);
            Assert.Equal("Falcon", (await game.Return(ids)).Text("userName"));
        }
    }

    /// <summary>
    /// The expected path is the one on Linux; elsewhere the test returns at once and counts as
    /// passed. The file has to exist as soon as Start returns, before any client connects.
    /// </summary>
    [Fact]
    public async Task On_a_new_machine_the_players_lie_at_home()
    {
        if (!OperatingSystem.IsLinux())
            return;
        string home = Scratch.Folder().FullName;
        using var server = await LoneServer.Start(folder: "", home);
        Assert.True(File.Exists(Path.Combine(home, ".local", "share", "Fortress", "server.db")));
    }
}
