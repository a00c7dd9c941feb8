/*
 * Checks what a battle does to cups, chests and reports when it is won, abandoned or cut off by
 * the end of the server. Start sets up a player past the tutorial, and Enter opens a second
 * connection under the ids of the main one and begins a battle there. For a quick win, a test
 * passes LastStand to Start and calls StrikeLast with the record from "gameData". Cups are then
 * read from the result, from the stored player or after a new connection has returned with the
 * same ids.
 */
using System.Text.Json;
using Fortress.LocalServer;
using Fortress.Rules;

namespace Fortress.Tests.LocalServer;

/// <summary>However a battle ends, it counts once.</summary>
public sealed class BattleEndTests
{
    /// <summary>
    /// From 100 cups a loss leaves 92 and a win makes 130.
    /// </summary>
    const int Cups = 100, Win = 30, Loss = 8;

    /// <summary>Only one card is left to the opponent, and any blow breaks it.</summary>
    static readonly Namespace LastStand = Namespaces.Battle with
    {
        Requests =
        [
            new("startgame", "VerifySend_start_game", Keys.AllIds, call =>
            {
                // This "startgame" has to stand before the usual requests, which bring one of
                // their own, so that it is the one taken. The player's side is built from the real
                // attack deck.
                var opponent = new Fighter(Crowd.At(call.Now)[0], [.. Enumerable.Range(1, 6).Select(Card)]);
                Battles.Begin(call, new Battle(Fighter.Of(call.Player, call.Player.AttackDeck), opponent));
            }),
            .. Namespaces.Battle.Requests,
        ],
    };

    /// <summary>
    /// Slots run from 1 to 6, and Killed is false for slot 1 alone.
    /// </summary>
    static BattleCard Card(int slot) => new() { Id = "STRCard1", Health = 1, Killed = slot > 1 };

    [Theory]
    [InlineData("the game is closed")]
    [InlineData("the server is killed")]
    [InlineData("another one is begun")]
    public async Task A_battle_that_is_left_is_lost(string how)
    {
        await using ServerRun run = await Start();
        await using Caller main = await run.Connect();
        await main.StartAsGuest();
        // Not bound by "await using", because one of the cases closes it in the middle of the
        // test.
        Caller field = await Enter(run, main);
        await field.Hear("gameData");
        // The server that the player comes back to: a second one if the first is "killed",
        // otherwise the same.
        ServerRun then = run;
        if (how.StartsWith("the game"))
            await field.DisposeAsync();
        else if (how.StartsWith("the server"))
            then = await ServerRun.Start(folder: run.CopyFolder());
        else
            await Enter(run, main);

        await using Caller next = await then.Connect();
        // A running server may notice the loss a moment later, so the test waits for the cups to
        // fall. A second server must have settled it by the time the player returns, and the
        // condition is true at once.
        await next.Until(() => then != run || run.Server.Player(main.QuintarID).Cup < Cups, "the loss");
        Assert.Equal(Cups - Loss, (await next.Return((main.QuintarID, main.SessionID))).Number("cup"));
        await next.Ask("GetBattleDeckReports");
        JsonElement reports = await next.Hear("BattleDeckReports");
        Assert.Equal(("Opponent_Won", -Loss), (reports.Text("GameResult_1"), reports.Number("ReceivedCup_Player_1")));
        // No blow was struck, yet the report shows a full defeat: 0 to 3 in score and 0 to 6 in
        // kills.
        Assert.Equal((0, 3), (reports.Number("Score_Player_1"), reports.Number("Score_Opponent_1")));
        Assert.Equal((0, 6), (reports.Number("Kills_Player_1"), reports.Number("Kills_Opponent_1")));
        if (then != run)
            await then.DisposeAsync();
    }

    /// <summary>
    /// If the server ends with the game, its end counts as leaving the battle: 92 cups and a
    /// report. Otherwise the battle leaves no trace: 100 cups and no report.
    /// </summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public async Task The_end_of_the_server_costs_nobody_a_battle_but_the_player_who_has_ended_it(bool endsWithGame)
    {
        await using ServerRun run = await Start(endsWithGame: endsWithGame);
        await using Caller main = await run.Connect();
        await main.StartAsGuest();
        await using Caller field = await Enter(run, main);
        await field.Hear("gameData");
        // Has to be finished before the folder is copied, so that whatever the server stores on
        // its way out is in the copy.
        await run.Server.DisposeAsync();

        await using ServerRun then = await ServerRun.Start(folder: run.CopyFolder());
        await using Caller next = await then.Connect();
        Assert.Equal(endsWithGame ? Cups - Loss : Cups, (await next.Return((main.QuintarID, main.SessionID))).Number("cup"));
        await next.Ask("GetBattleDeckReports");
        Assert.Equal(endsWithGame, (await next.Hear("BattleDeckReports")).TryGetProperty("GameResult_1", out _));
    }

    [Fact]
    public async Task A_won_battle_counts_though_the_game_is_closed_before_the_result()
    {
        await using ServerRun run = await Start(LastStand);
        await using Caller main = await run.Connect();
        await main.StartAsGuest();
        // The connection closes at the end of this statement, before anything asks for EndGame.
        // The win must therefore be stored by the blow itself.
        await using (Caller field = await Enter(run, main))
            await StrikeLast(field, await field.Hear("gameData"));

        await using Caller next = await run.Connect();
        JsonElement record = await next.Return((main.QuintarID, main.SessionID));
        Assert.Equal((Cups + Win, "NormalChestCup1"), (record.Number("cup"), record.Text("Ches1")));
    }

    [Fact]
    public async Task Whoever_has_all_cups_wins_none()
    {
        // The player starts at the upper end of the last arena, 5000 cups. The win is still told,
        // with 5000 as the new number and 0 as the gain.
        await using ServerRun run = await Start(LastStand, Tables.Arenas.Arenas[^1].CupsTo);
        await using Caller main = await run.Connect();
        await main.StartAsGuest();
        await using Caller field = await Enter(run, main);
        JsonElement record = await field.Hear("gameData");
        await StrikeLast(field, record);
        await field.Ask("EndGame", ("BattleID", record.Text("BattleID")), ("TurnNumber", 1));
        JsonElement result = await field.Hear("ResultEndGame");
        Assert.Equal((5000, 0), (result.Number("newPLYCup"), result.Number("PLYCupValue")));
    }

    [Fact]
    public async Task The_first_battle_can_be_left_and_begun_anew()
    {
        // SkipTutorial isn't called here, so the battle is the one of the tutorial. Leaving it
        // must bring the same opponent again, not the next kind of battle.
        await using ServerRun run = await ServerRun.Start(player => player.AttackDeck[0] = "ECHDCard");
        await using Caller main = await run.Connect();
        await main.StartAsGuest();
        await (await Enter(run, main)).DisposeAsync();
        await using Caller field = await Enter(run, main);
        Assert.Equal(Tables.Player.TutorialBattle.Opponent, (await field.Hear("gameData")).Text("userName_Opponent"));
    }

    [Fact]
    public async Task A_full_disk_costs_nobody_the_reward()
    {
        await using ServerRun run = await Start(LastStand);
        await using Caller main = await run.Connect();
        await main.StartAsGuest();
        await using Caller field = await Enter(run, main);
        JsonElement record = await field.Hear("gameData");

        // The trigger makes each update of a player fail with this text, which is then looked for
        // in the log.
        await run.Run($"CREATE TRIGGER full BEFORE UPDATE ON players BEGIN SELECT RAISE(ABORT, 'the disk is full'); END");
        run.Log.Clear();
        // Not awaited yet: the trigger has to stay until a save has failed, and be gone before the
        // blow can be stored.
        Task strike = StrikeLast(field, record);
        while (!run.Log.Any(line => line.Contains("the disk is full")))
            await Task.Delay(5);
        await run.Run($"DROP TRIGGER full");
        await strike;
        await field.Ask("EndGame", ("BattleID", record.Text("BattleID")), ("TurnNumber", 1));
        Assert.Equal(Cups + Win, (await field.Hear("ResultEndGame")).Number("newPLYCup"));
        // Exactly one win, 130, in the answer and in the store: failed saves must neither lose the
        // reward nor add it twice.
        Assert.Equal(Cups + Win, run.Server.Player(main.QuintarID).Cup);
    }

    [Fact]
    public async Task Of_several_battles_at_once_only_the_last_one_pays_and_the_others_are_over()
    {
        await using ServerRun run = await Start(LastStand);
        await using Caller main = await run.Connect();
        await main.StartAsGuest();
        // The order matters: beginning the second battle makes the first one lost, so 100 becomes
        // 92 before any blow falls.
        await using Caller first = await Enter(run, main), second = await Enter(run, main);
        foreach (Caller field in (Caller[])[first, second])
        {
            JsonElement record = await field.Hear("gameData");
            await StrikeLast(field, record);
            await field.Ask("EndGame", ("BattleID", record.Text("BattleID")), ("TurnNumber", 1));
        }
        // The first battle's blow comes too late and pays nothing. The loss is told as a positive
        // 8, with the status false; the second battle then goes from 92 to 122.
        Assert.Equal((false, Cups - Loss, Loss), Told(await first.Hear("ResultEndGame")));
        Assert.Equal((true, Cups - Loss + Win, Win), Told(await second.Hear("ResultEndGame")));
        // Hear has taken one result away, so another here would mean that the battle was told
        // twice.
        Assert.DoesNotContain("ResultEndGame", first.Heard);
        Assert.Equal(Cups - Loss + Win, run.Server.Player(main.QuintarID).Cup);

        static (bool, int, int) Told(JsonElement result) =>
            (result.GetProperty("PlayerStatus").GetBoolean(), result.Number("newPLYCup"), result.Number("PLYCupValue"));
    }

    /// <summary>
    /// Without a battle of its own, a test gets the usual namespaces; with one, just the root and
    /// that battle are served.
    /// </summary>
    static Task<ServerRun> Start(Namespace? battle = null, int cups = Cups, bool endsWithGame = false) => ServerRun.Start(
        player =>
        {
            player.SkipTutorial();
            player.Cup = cups;
        },
        change: options => options with { EndsWithGame = endsWithGame, Spaces = battle is null ? options.Spaces : [Namespaces.Root, battle] });

    /// <summary>
    /// Needs a main connection that already has its ids. It leaves "gameData" unheard, so a caller
    /// that needs the BattleID must hear it first.
    /// </summary>
    static async Task<Caller> Enter(ServerRun run, Caller main)
    {
        Caller field = await run.Connect("/GameNamespace");
        field.JoinAs(main);
        await field.Ask("startgame");
        return field;
    }

    /// <summary>
    /// One blow decides the battle only with LastStand, where OPPCard1 is the last card standing.
    /// </summary>
    static Task StrikeLast(Caller field, JsonElement record) => field.Ask("DeterminationOfTarget_PLY",
        ("BattleID", record.Text("BattleID")), ("CardName", "PLYCard1"), ("TargetName", "OPPCard1"));
}
