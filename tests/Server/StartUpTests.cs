/*
 * Plays the client's side of its first exchanges with a server and checks which events come back,
 * in which order and with which values. A test starts a ServerRun of its own, connects Callers to
 * it, sends with Ask or Say and waits with Hear or Await. Players, the clock and maintenance are
 * set directly on the run. Callers are declared after the run, so they are disposed before it.
 */
using System.Text.Json;
using Fortress.Rules;

namespace Fortress.Tests.LocalServer;

public sealed class StartUpTests
{
    [Fact]
    public async Task A_new_guest_hears_everything_that_the_home_screen_waits_for_in_order()
    {
        await using var run = await ServerRun.Start();
        await using Caller game = await run.Connect();

        // The exact text can be expected because the run's clock only moves when a test passes
        // time.
        await game.Say("GetTimeNow", "Get_TimeNow");
        Assert.Equal("2025-06-01T10:00:00.000Z", (await game.Hear("TimeNowFromServer")).GetString());
        await game.Ask("VS_Controller", ("APPVersion", "1.0"));
        Assert.Equal("Supported", (await game.Hear("VS_SupportCheck")).GetString());

        await game.Ask("Guest_SignIn");
        // Await ends with the last event of the sign-in, so the whole list can be compared, in
        // order. What Hear has returned above is no longer in Heard, but VerifySend_VSController,
        // which nobody took, still is.
        await game.Await("ResUserSeasonCreator");
        Assert.Equal(
            [
                "VerifySend_VSController", "VerifySend_GuestSignIn", "signin", "disposableToken",
                "MagicalObjectsdata", "UseArenaRewardsData",
                "ChestDate1", "ChestTime1", "ChestDate2", "ChestTime2", "ChestDate3", "ChestTime3", "ChestDate4", "ChestTime4",
                "ResUserSeasonCreator",
            ],
            game.Heard);

        JsonElement player = await game.TakeIds("signin");
        Assert.Equal(("NotChest", null), (player.Text("ChesStatus1"), player.Text("Ches1")));
        Assert.Equal("1/1/0001 12:00:00 AM", player.Text("VerifyCode_Time"));

        await game.Ask("CardList");
        // A card with 5 fields adds 7 entries to this flat record, and one entry belongs to no
        // card.
        JsonElement cards = await game.Hear("CardListdata");
        // Beside the values of each card stand its id and its copies.
        Assert.Equal(Cards.All.Sum(card => card.Fields.Length + 2) + 1, cards.EnumerateObject().Count());
        Assert.Equal(("ECHDCard1", "Unearned"), (cards.Text("ECHDcard"), cards.Text("MUMcard")));
        await game.Ask("GetBDFull");
        Assert.Equal("HRPCard", (await game.Hear("List_BDFull")).Text("cardBD1"));
        await game.Ask("GetUserSeasonData");
        // The number is fixed, so a field added to the season's data or taken from it must change
        // it here too.
        Assert.Equal(187, (await game.Hear("UserSeasonData")).EnumerateObject().Count());
    }

    [Fact]
    public async Task A_returning_player_finds_the_account_and_a_stranger_none()
    {
        await using var run = await ServerRun.Start();
        var ids = run.Server.AddPlayer(player => (player.Name, player.Coin) = ("پولاد", 777));

        await using Caller game = await run.Connect();
        JsonElement record = await game.Return(ids);
        Assert.Equal(("پولاد", 777), (record.Text("userName"), record.Number("coin")));

        await using Caller stranger = await run.Connect();
        // The QuintarID exists and only the session is made up: one right id must not open the
        // account.
        await stranger.Ask("autologin", ("QuintarID", ids.QuintarID), ("SessionID", "guessed"));
        await stranger.Hear("UserNotFound");
        // A wrong token already fails while connecting, before any request.
        await Assert.ThrowsAnyAsync<Exception>(() => Caller.Connect(run.Server.Address, token: "wrong"));
    }

    [Fact]
    public async Task Old_games_and_games_during_maintenance_are_told_so()
    {
        await using var run = await ServerRun.Start();
        await using Caller game = await run.Connect();
        await game.Ask("VS_Controller", ("APPVersion", "0.9"));
        Assert.Equal("UnSupported", (await game.Hear("VS_SupportCheck")).GetString());

        // The connected game asks for nothing here; setting the flag must be enough to reach it.
        run.Server.IsUpdating = true;
        await game.Hear("is_Server_Updating");
        await using Caller late = await run.Connect();
        await late.Ask("VS_Controller", ("APPVersion", "1.0"));
        // The notice comes instead of an answer about the version, though 1.0 is supported. Only
        // after it has arrived does the look at Heard mean anything.
        await late.Hear("is_Server_Updating");
        Assert.DoesNotContain("VS_SupportCheck", late.Heard);
    }

    [Fact]
    public async Task The_ping_connection_tells_the_time()
    {
        await using var run = await ServerRun.Start();
        await using Caller ping = await run.Connect("/Ping");
        run.Clock.Pass(minutes: 1);
        await ping.Say("Ping", "Get_TimeNow");
        Assert.Equal("2025-06-01T10:01:00.000Z", (await ping.Hear("Pong")).GetString());
    }
}
