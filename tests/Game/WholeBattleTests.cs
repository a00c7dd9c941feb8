/*
 * Plays battles through the real client against the real rules and compares what both sides hold.
 * ComeIn gives the player a deck and swaps the battle namespace for that of an Arranged, whose
 * Start lays the chosen defenders. EnterBattle then goes from home into the first turn, Fight
 * strikes until the result is there, and GoHome waits for the score. Arranged.Battle shows the
 * server's state and GameSceneData the client's; the former is null until the client has asked for
 * a battle, so it is read after EnterBattle.
 */
using Fortress.Game;
using Fortress.LocalServer;
using Fortress.Rules;

namespace Fortress.Tests.Game;

/// <summary>Whole battles against the game's own server, from the battle button to the result and back home.</summary>
[Collection(nameof(GameRun))]
public class WholeBattleTests
{
    [Theory]
    [InlineData("DVL ARLV ANBT FRFT ECHD CRBS", "GNBS WBLK RLDS IBVK GR PXAR")]
    [InlineData("HRP DJ ATC ARLV DVL ZUS", "SPX WZRD JK RLDS WBLK IBVK")]
    public void Client_and_server_agree_on_every_card(string attackers, string defenders)
    {
        var arena = new Arranged(defenders.Split(' '));
        using GameRun game = ComeIn(attackers.Split(' '), arena);
        GameSceneData data = EnterBattle(game);
        Fight(game, data);
        AssertAgreement(arena.Battle!, data);

        game.Tap(Labels.Game.Continue);
        game.Until(() => game.Stage.Scene!.Name == Scenes.Home);
    }

    /// <param name="left">Seconds of the turn that are left when the server wakes up.</param>
    [Theory]
    [InlineData(0)]
    [InlineData(4)]
    public void An_opponent_who_takes_too_long_loses_the_turn_on_both_sides(float left)
    {
        var arena = new Arranged(["GNBS", "WBLK", "RLDS", "IBVK", "GR", "PXAR"]);
        using GameRun game = ComeIn(["DVL", "ARLV", "ANBT", "FRFT", "ECHD", "CRBS"], arena);
        GameSceneData data = EnterBattle(game);
        game.Until(() => !data.Turn);
        // The server's timers no longer ring though its clock goes on, so whatever the opponent
        // was to do falls overdue.
        game.ServerSleeps = true;
        // With 4 the server wakes while a little of the turn is left; with 0 the wait lasts until
        // the time is below zero or the turn has come back.
        game.Until(() => data.Turn || TurnController.Main_TurnTime < left);
        game.ServerSleeps = false;
        game.Until(() => data.Turn);
        Assert.DoesNotContain(data.Opponent.Cards, card => card.Exposed);
        game.Pass(5);
        AssertAgreement(arena.Battle!, data);
        Fight(game, data);
        AssertAgreement(arena.Battle!, data);
    }

    /// <summary>
    /// Compares the cards in their order, each as a text of id, health, powers and death, so a
    /// failure names the card that differs. Used and Exposed are not part of it.
    /// </summary>
    static void AssertAgreement(Battle battle, GameSceneData data)
    {
        Assert.Equal(Describe(battle.Player.Cards), Describe(data.Player.Cards));
        Assert.Equal(Describe(battle.Opponent.Cards), Describe(data.Opponent.Cards));
        Assert.Equal(battle.TurnNumber, data.TurnNumber);
    }

    [Fact]
    public void A_card_that_grows_tells_by_how_much()
    {
        using GameRun game = ComeIn(["ZUS", "ZUS", "ZUS", "ZUS", "ZUS", "ZUS"], new Arranged(["WBLK", "WBLK", "WBLK", "WBLK", "WBLK", "WBLK"]));
        BattleCard card = EnterBattle(game).Opponent.Cards[0];
        card.Exposed = true;
        int before = card.Power;
        game.Until(() => card.Power > before);
        // No frame passes after the power has risen, so the words must be there at that very
        // moment: a rise from 50 to 65 would have to read +15.
        Assert.True(game.Reads($"+{card.Power - before}"));
    }

    [Fact]
    public void An_eager_player_strikes_once_a_turn()
    {
        var arena = new Arranged(["JK", "JK", "JK", "JK", "JK", "JK"]);
        using GameRun game = ComeIn(["ZUS", "ZUS", "ZUS", "ZUS", "ZUS", "ZUS"], arena);
        GameSceneData data = EnterBattle(game);
        for (int card = 1; card <= 6 && data.Turn; card++)
        {
            // Either is enough: the action has been played, or the turn is gone, and then the taps
            // below must do nothing.
            game.Until(() => data is { ActioninPlaying: false } or { Turn: false });
            game.Tap(game.Stage.Find($"PLYCard{card}")!);
            game.Tap(game.Stage.Find("OPPCard1")!);
            game.Pass(.5f);
        }
        Assert.Single(data.Player.Cards, card => card.Used);
        game.Until(() => data.Turn);
        // Checked only once the turn has come back, so that the server has had time to note a
        // strike that it turned down.
        Assert.DoesNotContain(game.Log, line => line.Contains("refused"));
    }

    [Fact]
    public void The_tenth_battle_begins_as_clean_as_the_first_and_nothing_is_left_of_the_others()
    {
        var arena = new Arranged(["RMSO", "RMSO", "RMSO", "RMSO", "RMSO", "RMSO"]) { Health = 1 };
        using GameRun game = ComeIn(["DVL", "ZUS", "ZUS", "ZUS", "ZUS", "ZUS"], arena);
        var scenes = new List<WeakReference>();
        string[] clean = [];
        for (int number = 1; number <= 10; number++)
        {
            GameSceneData data = EnterBattle(game);
            // Only home differs before the second one: it has been loaded once more.
            if (number <= 2)
                clean = Statics.Describe();
            // From the third battle on this compares with the second. EnterBattle stops at the
            // same point of each battle, which makes the values comparable.
            Assert.Equal(clean, Statics.Describe());
            // Weak, so that the list itself keeps no scene alive for the count at the end.
            scenes.Add(new WeakReference(game.Stage.Scene));
            Fight(game, data);
            GoHome(game);
        }

        Player player = game.Server.Player(Server.Instance!.Quintar_ID!);
        game.Until(() => game.World.Assets.MainData.cup == player.Cup);
        Assert.InRange(player.Season.Score, 20, 60);
        Assert.Equal(player.Season.Score, Server.userSeason_Data!.UserScore);
        Assert.Equal(player.Chests.Select(chest => chest.Name), game.World.Assets.MainData.Chests.Select(chest => chest.Ches));
        GC.Collect();
        // A battle scene that something still refers to survives the collection; one of the ten
        // may.
        Assert.InRange(scenes.Count(scene => scene.IsAlive), 0, 1);
    }

    [Fact]
    public void Who_closes_the_window_in_a_battle_finds_fewer_cups_at_home()
    {
        // Dispose doesn't delete a folder that was handed in, so the second run finds what the
        // first has stored.
        DirectoryInfo home = Scratch.Folder();
        using (GameRun game = GameRun.StartAtHome(player => player.Cup = 100, home))
        {
            EnterBattle(game);
        }
        using (GameRun game = GameRun.Start(home: home))
        {
            game.Until(() => Server.IsLoad);
            Assert.Equal(100 - Tables.Arenas.At(100).LoseCups, game.World.Assets.MainData.cup);
        }
    }

    /// <summary>Nobody plays to the end what counts for nothing.</summary>
    /// <param name="turn">In which the other device begins a battle; 0 before this one has been seen.</param>
    /// <param name="late">Whether this battle comes after its own end, as it can where both begin at once.</param>
    [Theory]
    [InlineData(0, true)]
    [InlineData(0, false)]
    [InlineData(1, false)]
    [InlineData(4, false)]
    public void Whoever_begins_a_battle_on_another_device_has_lost_this_one_and_is_told_so(int turn, bool late)
    {
        using GameRun game = GameRun.StartAtHome(player => player.Cup = 100);
        if (late)
            game.Wires.Play(Prank.Late, "gameData");
        game.Tap(Labels.Home.Battle);
        // The start request must have gone out, because its text is what the other device repeats
        // below.
        game.Until(() => game.Wires.Texts.ContainsKey("startgame"));
        game.Until(() => turn == 0 || TurnController.StartedTurn && game.World.Assets.GameSceneData.TurnNumber == turn);
        ILine other = game.Wires.Connect(game.Server, "/GameNamespace");
        other.Open();
        // An id 7 becomes B7, so the repeated request carries an id of its own while the rest
        // stays the same.
        other.Say("startgame", game.Wires.Texts["startgame"].Replace("MassageID\":\"", "MassageID\":\"B"));
        double begun = game.Stage.Clock.Now;
        game.Until(() => game.IsFree(Labels.Game.Continue));
        Assert.True(game.Reads(Labels.Game.Ended));
        Assert.InRange(game.Stage.Clock.Now - begun, 0, turn == 0 ? 10 : 5);
        game.Tap(Labels.Game.Continue);
        game.Until(() => game.Stage.Scene!.Name == Scenes.Home && game.World.Assets.MainData.cup == 100 - Tables.Arenas.At(100).LoseCups);
    }

    /// <summary>Each of these badges lacked this one battle.</summary>
    [Fact]
    public void A_battle_won_earns_badges_that_the_card_room_shows_next()
    {
        string[] army = ["DVL", "ZUS", "ECHD", "HRP", "SRN", "AFT"];
        using GameRun game = ComeIn(army, new Arranged(["RMSO", "RMSO", "RMSO", "RMSO", "RMSO", "RMSO"]) { Health = 1 });
        game.Server.Change(Server.Instance!.Quintar_ID!, player =>
        {
            // One win makes 50 played, 25 won and 10 with each card of the army; the first card
            // killed makes 50 as well.
            player.Deeds.Attack = new BattleDeeds { Played = 49, Won = 24, Killed = 49 };
            player.Deeds.WonWith = army.ToDictionary(card => card, _ => 9);
        });
        Fight(game, EnterBattle(game));
        GoHome(game);
        game.Tap(Labels.Home.Cards);
        game.Until(() => Server_Card_Scenes.BadgsClass is not null);
        Badgs_Class told = Server_Card_Scenes.BadgsClass!;
        string[] earned = ["AllKilledCards_Badg1", "AllBattleFought_Badg1", "AllWinnedGames_Badg1", .. army.Select(card => $"BattleWonWith{card}Card_Badg1")];
        // Both sides are sorted because the order doesn't matter. The lists must match exactly, so
        // a badge beyond the three general ones and the six of the army fails too.
        Assert.Equal(earned.Order(), Tables.Badges.Tiers.Where(tier => tier.Value.Step > 0 && told.Text(tier.Value.Badge) == tier.Key).Select(tier => tier.Key).Order());
        Assert.Equal((50, 25, 10), (told.Float("AllBattleFought_Number"), told.Float("AllWinnedGames_Number"), told.Float("BattleWonWithDVLCard_Number")));
    }

    /// <summary>
    /// The deck keeps repeated codes: six times ZUS makes six cards in it, but a single entry among
    /// the owned ones. The defenders come in through the namespace, which GameRun puts in place of
    /// the one with the same name.
    /// </summary>
    static GameRun ComeIn(string[] attackers, Arranged arena) => GameRun.StartAtHome(player =>
    {
        player.AttackDeck = [.. attackers.Select(code => Cards.Find(code)!.BaseId)];
        foreach (string code in attackers)
            player.Cards[code] = new OwnedCard { Level = 7 };
    }, battle: arena.Space);

    static GameSceneData EnterBattle(GameRun game)
    {
        game.Tap(Labels.Home.Battle);
        game.Until(() => game.Stage.Scene!.Name == Scenes.Game && TurnController.StartedTurn);
        game.Pass(1);
        return game.World.Assets.GameSceneData;
    }

    /// <summary>Leaves the result, and waits until all that was won has been counted.</summary>
    static void GoHome(GameRun game)
    {
        game.Tap(Labels.Game.Continue);
        game.Until(() => game.Reads(Labels.Home.Battle));
        // A score can wait in Number_GameScore before the counting starts, so neither condition is
        // enough alone.
        game.Until(() => Server.Number_GameScore == 0 && !AdderGameRewards.Is_AddingScore);
    }

    /// <summary>Plays until the result is there: any card that may strikes the weakest.</summary>
    internal static void Fight(GameRun game, GameSceneData data)
    {
        while (!game.Reads(Labels.Game.Continue))
        {
            game.Until(() => data is { Turn: true, ActioninPlaying: false, ItsEndGame: false } && TurnController.StartedTurn
                || game.Reads(Labels.Game.Continue));
            // FindIndex gives -1 if no card may strike, which the added 1 turns into 0; otherwise
            // the sum is the number in the object's name, from PLYCard1 on.
            int from = Array.FindIndex(data.Player.Cards, card => !card.Used && !card.Killed) + 1;
            // With healths 30, 0 (killed), 20 and 20 the third and fourth card tie; OrderBy keeps
            // their order, so this gives 3. If all are killed it gives 0.
            int to = data.Opponent.Cards.Index().Where(card => !card.Item.Killed).OrderBy(card => card.Item.Health)
                .Select(card => card.Index + 1).FirstOrDefault();
            if (data.ItsEndGame || from == 0 || to == 0)
                continue;
            game.Tap(game.Stage.Find($"PLYCard{from}")!);
            game.Tap(game.Stage.Find($"OPPCard{to}")!);
            // Without a frame in between, the wait above would see the same state and the same
            // cards would be tapped again.
            game.Pass(.1f);
        }
    }

    static IEnumerable<string> Describe(BattleCard[] cards) =>
        cards.Select(card => $"{card.Id}: {card.Health} {card.Power} {card.Power1} {card.Power2}{(card.Killed ? " dead" : "")}");

    /// <summary>The server's battle, with an opponent of the test's choice.</summary>
    sealed class Arranged(string[] defenders)
    {
        Conversation? client;

        public Battle? Battle => client?.Battle;

        /// <summary>Of every defender, if it isn't what the card table says.</summary>
        public int? Health { get; init; }

        /// <summary>
        /// A copy under the same name, by which GameRun finds the namespace to replace. Its own
        /// startgame stands ahead of the usual requests, which all stay in the list.
        /// </summary>
        public Namespace Space => Namespaces.Battle with
        {
            Requests = [new("startgame", "VerifySend_start_game", Keys.AllIds, Start), .. Namespaces.Battle.Requests],
        };

        void Start(Call call)
        {
            var opponent = new Fighter(new Player { QuintarID = "" }, [.. defenders.Select(code => Fighter.Lay(Cards.Find(code)!.Id(8)))]);
            // Done before Begin, so the battle starts with these values. If Health is null, each
            // card keeps its own.
            foreach (BattleCard card in opponent.Cards)
                card.Health = Health ?? card.Health;
            client = call.Client;
            Battles.Begin(call, new Battle(Fighter.Of(call.Player, call.Player.AttackDeck), opponent));
        }
    }
}
