/*
 * Plays battles in two ways: over a socket against a running server, and in memory on the rules
 * alone. In the socket tests one Caller signs in and a second, on the game namespace, takes over
 * its ids with JoinAs before it asks for a battle. Mirror rebuilds that battle from the record
 * sent to the client, and both copies must then agree strike by strike. The tests in memory build
 * sides with Six to check rewards, or let Fight play many seeded battles to check how hard the
 * opponents are.
 */
using System.Diagnostics;
using System.Text.Json;
using Fortress.LocalServer;
using Fortress.Rules;

namespace Fortress.Tests.LocalServer;

public class BattleTests
{
    /// <summary>More, and a busy machine is too slow for its turn.</summary>
    const int Haste = 12;

    /// <summary>
    /// Replays on the mirror each strike that is heard, so a difference between the server's battle
    /// and the client's shows up as a forbidden strike, a missing event or a wrong final score.
    /// </summary>
    [Fact]
    public async Task A_battle_is_fought_to_its_end_and_pays()
    {
        await using ServerRun run = await ServerRun.Start(player => player.SkipTutorial());
        run.Clock.Haste = Haste;
        await using Caller main = await run.Connect(), field = await run.Connect("/GameNamespace");
        await main.StartAsGuest();
        field.JoinAs(main);
        await field.Ask("startgame");
        JsonElement record = await field.Hear("gameData");
        // Guards the size of the record: a key added to gameData or dropped from it fails here.
        Assert.Equal(117, record.EnumerateObject().Count(value => value.Name != "Response_ID"));
        Assert.True(record.Flag("Turn"));

        Battle mirror = Mirror(record);
        while (!mirror.IsOver)
        {
            (int from, int to) = Defender.Choose(mirror, 100, Random.Shared);
            // Started before the choice goes out, so that the time covers the whole wait for the
            // opponent.
            long start = Stopwatch.GetTimestamp();
            await Choose(field, record, from, to);
            ActionName own = ActionName.Parse((await field.Hear($"ActionAnim_PLY{from}")).Text("ActionAnim_PLYCard"))!;
            Assert.Equal((from, to), (own.From, own.To));
            mirror.Strike(from, to);
            if (mirror.IsOver)
                break;

            // The name of the event ends with the slot of the striking card, which isn't known
            // beforehand. So Until waits for the prefix, and only then does Hear take the event by
            // its full name. Left in the list, it would end the wait of the next turn at once.
            await field.Until(() => field.Heard.Any(IsOpponents), "the opponent");
            // Real seconds times Haste are seconds of the game: if the plan lasts 6 seconds, more
            // than half a real second must have passed.
            Assert.True(Stopwatch.GetElapsedTime(start).TotalSeconds * Haste > ActionPlan.Of(own).UntilNextTurn);
            string name = field.Heard.Single(IsOpponents);
            ActionName other = ActionName.Parse((await field.Hear(name)).Text("ActionAnim_OPPCard"))!;
            Assert.Equal($"ActionAnim_OPP{other.From}", name);
            // Must come before the strike, while the mirror is still in the state in which the
            // server made its choice.
            Assert.True(mirror.Allows(other.From, other.To));
            mirror.Strike(other.From, other.To);
        }

        await field.Ask("EndGame", ("BattleID", record.Text("BattleID")), ("TurnNumber", mirror.TurnNumber));
        JsonElement result = await field.Hear("ResultEndGame");
        Player player = run.Server.Player(main.QuintarID);
        Assert.Equal(mirror.IsWon, result.Flag("PlayerStatus"));
        // Scores are halved and rounded down: five kills give 2, six give 3.
        Assert.Equal((mirror.Kills / 2, mirror.Losses / 2), (result.Number("PLYScore"), result.Number("OPPScore")));
        Assert.Equal((player.Cup, player.Coin), (result.Number("newPLYCup"), Tables.Player.Start.Coins + result.Number("CoinReward")));
        // After a defeat both are null, but the key must still be in the answer, because Text
        // throws when a key is missing.
        Assert.Equal(player.Chests[0].Name, result.Text("chest"));
        Assert.Equal((1, mirror.Kills), (player.Deeds.Attack.Played, player.Season.Score));

        await main.Ask("GetBattleDeckReports");
        JsonElement reports = await main.Hear("BattleDeckReports");
        Assert.Equal((mirror.IsWon ? "Player_Won" : "Opponent_Won", player.Cup), (reports.Text("GameResult_1"), reports.Number("ReceivedCup_Player_1")));
        Assert.Equal(record.Text("userName_Opponent"), reports.Text("userName_Opponent_1"));
        Assert.Equal(record.Text("Card6_Opponent"), reports.Text("Card6_Opponent_1"));
        // One battle was fought, so the numbered keys must stop at 1.
        Assert.False(reports.TryGetProperty("createdAt_2", out _));
    }

    static bool IsOpponents(string name) => name.StartsWith("ActionAnim_OPP");

    static Task Choose(Caller field, JsonElement record, int from, int to) => field.Ask("DeterminationOfTarget_PLY",
        ("BattleID", record.Text("BattleID")), ("CardName", $"PLYCard{from}"), ("TargetName", $"OPPCard{to}"));

    /// <summary>The battle as a client sees it.</summary>
    static Battle Mirror(JsonElement record)
    {
        // The fighters have no player, since the mirror only reckons with cards; code that reads
        // the Player of such a Fighter finds null.
        return new Battle(Side("Player"), Side("Opponent"));

        // Slots count from 1 in the keys. Power2 is read for the opponent only and stays 0 on the
        // player's side.
        Fighter Side(string side) => new(null!, [.. Enumerable.Range(1, 6).Select(slot => new BattleCard
        {
            Id = record.Text($"Card{slot}_{side}"),
            Health = record.Number($"HealthCard{slot}_{side}"),
            Power = record.Number($"PowerCard{slot}_{side}"),
            Power1 = record.Number($"Power1Card{slot}_{side}"),
            Power2 = side == "Opponent" ? record.Number($"Power2Card{slot}_Opponent") : 0,
        })]);
    }

    /// <summary>
    /// Refused requests are confirmed too, so Ask doesn't reveal a refusal; only the log and the
    /// lack of other events do. The log is compared line by line, so the order of the requests here
    /// is the order of the expected refusals.
    /// </summary>
    [Fact]
    public async Task A_repeated_choice_strikes_once_and_nothing_against_the_rules_strikes()
    {
        await using ServerRun run = await ServerRun.Start(player => player.SkipTutorial());
        await using Caller main = await run.Connect(), field = await run.Connect("/GameNamespace"), other = await run.Connect("/GameNamespace");
        await other.Ask("startgame");
        await main.StartAsGuest();
        field.JoinAs(main);
        await field.Ask("startgame");
        JsonElement record = await field.Hear("gameData");
        await field.Ask("EndGame", ("BattleID", record.Text("BattleID")), ("TurnNumber", 16));
        await Choose(other, record, 1, 1);

        // Written by hand so that both sendings carry the same MassageID; Ask would make up a new
        // one for each call.
        string choice = $$"""{"MassageID":"twice","BattleID":"{{record.Text("BattleID")}}","CardName":"PLYCard2","TargetName":"OPPCard5"}""";
        await field.Say("DeterminationOfTarget_PLY", choice);
        await field.Say("DeterminationOfTarget_PLY", choice);
        await Choose(field, record, 3, 1);
        await field.Ask("TurnChange", ("BattleID", record.Text("BattleID")));
        // Say doesn't wait, so the Ask inside Choose may take a late confirmation of the doubled
        // choice for its own. Counting to three, two for card 2 and one for card 3, makes sure
        // that all have been answered.
        await field.Until(() => field.Heard.Count(name => name == "VerifySend_DeterminationOfTargetPLY") == 3, "three confirmations");

        // The clock isn't hastened in this test, so the opponent's strike should still be to come
        // when the events are compared.
        Assert.Equal(["ActionAnim_PLY2"], field.Heard.Where(name => !name.StartsWith("VerifySend")));
        Assert.DoesNotContain(other.Heard, name => !name.StartsWith("VerifySend"));
        Assert.Collection(run.Log.Where(line => line.Contains("refused")),
            line => Assert.Contains("hasn't signed in", line),
            line => Assert.Contains("before the end", line),
            line => Assert.Contains("hasn't signed in", line),
            line => Assert.Contains("against the rules", line),
            line => Assert.Contains("in the turn of the opponent", line));
    }

    /// <summary>
    /// The change has no sign; won tells its direction. Both ends are limited: 4990 cups and a win
    /// of 30 would pass 5000, so only 10 are added, and whoever has 6 cups loses 6 instead of 10.
    /// </summary>
    [Theory]
    [InlineData(0, true, 6, 0, 30, 30, "NormalChestCup1")]
    [InlineData(200, true, 4, 3, 230, 30, "NormalChestCup2")]
    [InlineData(4990, true, 4, 3, 5000, 10, "NormalChestCup25")]
    [InlineData(6, false, 2, 3, 0, 6, null)]
    [InlineData(250, false, 0, 6, 240, 10, null)]
    public void A_result_changes_cups_and_brings_a_chest(int cups, bool won, int kills, int losses, int after, int change, string? chest)
    {
        var player = new Player { QuintarID = "", Cup = cups };
        player.SkipTutorial();
        // The fallen of the first side are the player's losses and those of the second his kills,
        // hence the crossed order.
        Spoils spoils = Spoils.Give(player, new Battle(Six(player, losses), Six(player, kills)), DateTimeOffset.UtcNow);
        Assert.Equal((won, change, chest), (spoils.Won, spoils.Cups, spoils.Chest));
        Assert.Equal((after, chest), (player.Cup, player.Chests[0].Name));
        Assert.Equal(Tables.Player.Start.Coins + spoils.Coins, player.Coin);
    }

    /// <summary>
    /// The fallen fill the slots from the front: with killed at 2 they are slots 0 and 1, with 0
    /// none, with 6 all.
    /// </summary>
    static Fighter Six(Player player, int killed) =>
        new(player, [.. Enumerable.Range(0, 6).Select(slot => new BattleCard { Id = "ZUSCard1", Killed = slot < killed })]);

    /// <summary>
    /// SkipTutorial is left out on purpose: the tutorial battle must still lie ahead. The same lost
    /// battle is then paid twice, first as a victory and then as the defeat it is, so Give has to
    /// change the player in between.
    /// </summary>
    [Fact]
    public void The_first_battle_is_won_whatever_happens()
    {
        var player = new Player { QuintarID = "" };
        Fighter six = Six(player, 6);
        Assert.Equal(Tables.Player.TutorialBattle.Opponent, Opponents.For(six, DateTimeOffset.UtcNow, Random.Shared).Player.Name);
        var lost = new Battle(six, Six(player, 0));
        Assert.Equal([true, false], Enumerable.Range(0, 2).Select(_ => Spoils.Give(player, lost, DateTimeOffset.UtcNow).Won));
    }

    [Fact]
    public void Without_a_place_no_chest_is_lost_from_the_row()
    {
        var player = new Player { QuintarID = "" };
        player.SkipTutorial();
        var won = new Battle(Six(player, 0), Six(player, 6));
        // The array is filled at once, so all five calls of Give are done before WonChests is
        // read. Four chests take the places; the fifth win brings "Fullchest" and isn't counted.
        string[] chests = [.. Enumerable.Range(0, 5).Select(_ => Spoils.Give(player, won, DateTimeOffset.UtcNow).Chest!)];
        Assert.Equal(["NormalChestCup1", "NormalChestCup1", "EpicChestCup1", "NormalChestCup1", "Fullchest"], chests);
        Assert.Equal(4, player.WonChests);
    }

    /// <summary>
    /// How many of a hundred battles are won with any deck by whoever lets the first card strike the first target, and how many by
    /// whoever thinks; everywhere cards fall on both sides.
    /// </summary>
    [Theory]
    [InlineData(0, 45, 65, 80)]
    [InlineData(250, 45, 65, 85)]
    [InlineData(1000, 30, 50, 75)]
    [InlineData(2000, 15, 35, 55)]
    [InlineData(4900, 15, 35, 45)]
    public void Half_of_the_first_battles_are_won_without_a_thought_and_ever_fewer_later(int cups, int fewest, int most, int fewestCareful)
    {
        (int won, _, _) = Fight(cups, 0, (battle, _) => (from own in Enumerable.Range(1, 6)
                                                         from other in Enumerable.Range(1, 6)
                                                         where battle.Allows(own, other)
                                                         select (own, other)).First());
        Assert.InRange(won, fewest, most);
        (won, double turns, double cards) = Fight(cups, 0, (battle, chance) => Defender.Choose(battle, 100, chance));
        // Even a careful player must lose sometimes: 199 wins of 200 are cut to 99, and only 200
        // of 200 would give 100.
        Assert.InRange(won, fewestCareful, 99);
        Assert.InRange(turns, 11, 16);
        Assert.InRange(cards, 2.5, 5.5);
    }

    /// <summary>Whoever makes cards stronger has something of it, though the server looks for opponents who fit.</summary>
    [Fact]
    public void Stronger_cards_win_more_battles()
    {
        // All three runs use the same seeds, so what sets them apart from the start is the level
        // of the cards.
        int[] won = [.. new[] { 0, 2, 4 }.Select(levels => Fight(2000, levels, (battle, chance) => Defender.Choose(battle, 100, chance)).Won)];
        Assert.True(won[0] < won[1] && won[1] < won[2], string.Join(' ', won));
    }

    /// <summary>Gives how many of a hundred battles are won, how many turns each takes, and how many cards the side loses that loses fewer.</summary>
    /// <param name="levels">By which the cards are above those that others with as many cups have.</param>
    static (int Won, double Turns, double Fallen) Fight(int cups, int levels, Func<Battle, Random, (int From, int To)> choose)
    {
        const int Battles = 200;
        int won = 0, turns = 0, kills = 0, losses = 0;
        // Battles run on several threads in no fixed order, so choose must bear being called at
        // the same time. The four sums are shared and may only be changed through Interlocked.
        Parallel.For(0, Battles, number =>
        {
            // A Random of its own, seeded with the number, gives a battle the same draws in each
            // run of the test, whichever thread plays it.
            var chance = new Random(number);
            var player = new Player { QuintarID = "", Cup = cups };
            player.SkipTutorial();
            // Without cups the player keeps the cards he began with, and levels has no effect.
            if (cups > 0)
            {
                // Battles take their cards from the near players in rotation: with 8 of them,
                // battle 10 uses index 2. An empty array would throw on the remainder.
                Player[] near = Opponents.Near(player, GameClock.Start);
                // Makes new OwnedCard objects, so the raised levels don't reach the player whose
                // cards serve as the pattern.
                player.Cards = near[number % near.Length].Cards.ToDictionary(card => card.Key, card => new OwnedCard { Level = card.Value.Level + levels });
                // Owned cards are keyed by Code but a deck lists BaseId. The random order makes it
                // a shuffle, from which six are taken at most.
                player.AttackDeck = [.. Cards.BD.Where(card => player.Cards.ContainsKey(card.Code)).OrderBy(_ => chance.Next()).Take(6).Select(card => card.BaseId)];
            }
            Fighter attacker = Fighter.Of(player, player.AttackDeck), defender = Opponents.For(attacker, GameClock.Start, chance);
            var battle = new Battle(attacker, defender);
            // Turn is true while the attacker is to strike. The defender plays with the care that
            // CareOf gives him, in the place where the careful attacker passes 100.
            while (!battle.IsOver)
            {
                (int from, int to) = battle.Turn ? choose(battle, chance) : Defender.Choose(battle, Opponents.CareOf(defender.Player), chance);
                battle.Strike(from, to);
            }
            Interlocked.Add(ref won, battle.IsWon ? 1 : 0);
            Interlocked.Add(ref turns, battle.TurnNumber - 1);
            Interlocked.Add(ref kills, battle.Kills);
            Interlocked.Add(ref losses, battle.Losses);
        });
        // Whole-number division cuts 131 wins to 65 per cent. The fallen are compared as sums over
        // all battles, not battle by battle: 1000 kills and 800 losses give 4.
        return (won * 100 / Battles, turns / (double)Battles, Math.Min(kills, losses) / (double)Battles);
    }
}
