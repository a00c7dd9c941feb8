/*
 * Plays battles against a ScriptedBattle, which answers as a test has set it up and keeps the
 * messages it gets in Heard. Enter loads the battle and waits for the first turn; Load alone
 * serves battles that don't get that far. Tests then act through taps, as Attack does, or write to
 * GameSceneData and the static SideActions.OPP, and wait with Until for the outcome. Many compare
 * Heard as a whole, so a message too many fails as well as a missing one or a wrong order.
 */
using Fortress.Game;
using Fortress.Rules;

namespace Fortress.Tests.Game;

/// <summary>What a battle does when the server, the connection or the player does something odd: there is always a way on.</summary>
[Collection(nameof(GameRun))]
public class BattleTests
{
    [Fact]
    public void A_blow_lands_the_card_is_used_and_the_turn_passes_to_and_fro()
    {
        var server = new ScriptedBattle();
        using GameRun game = Enter(server);
        GameSceneData data = game.World.Assets.GameSceneData;
        Attack(game, 1, 4);
        // A card begins with 30 health and a plain blow takes 20.
        game.Until(() => data.Opponent.Cards[3].Health == 10);
        Assert.True(data.Player.Cards[0].Used);
        game.Until(() => !data.ActioninPlaying);
        // One blow a turn: who goes on tapping until the turn has passed does nothing.
        Attack(game, 2, 2);
        // The rail already names the next side while the banner still hides it.
        game.Until(() => IsOnRail(game, Labels.Game.EnemyTurn));
        Assert.True(data.Turn);
        game.Until(() => !data.Turn);
        game.Until(() => data.Turn);
        game.Pass(.2f);
        // The player has turn 1, the opponent turn 2, and turn 3 is the player's again.
        Assert.Equal(3, data.TurnNumber);
        // A turn that ends with a blow passes without a message. TurnChange is heard only for a
        // turn in which nothing was played, here the opponent's, as no Counter is set.
        Assert.Equal(["startgame", "PLYCard1 OPPCard4", "TurnChange"], server.Heard);
    }

    [Fact]
    public void What_is_chosen_while_the_opponent_strikes_is_served_when_the_turn_begins()
    {
        // The opponent's card 3 strikes the player's card 1.
        var server = new ScriptedBattle { Counter = "RMSOCard_3to1_OPP" };
        using GameRun game = Enter(server);
        GameSceneData data = game.World.Assets.GameSceneData;
        game.Until(() => !data.Turn);
        // This comes too early in the opponent's turn and is dropped: no message about card 1 is
        // heard at the end.
        Attack(game, 1, 1);
        // From here on a choice is kept for the coming turn, though the turn is still the
        // opponent's.
        game.Until(() => TurnController.IsPlayerNext);
        Attack(game, 2, 4);
        // The first full choice stands, and this second one doesn't replace it; only the blow of
        // card 2 is heard.
        Attack(game, 3, 5);
        Assert.False(data.Turn);
        game.Until(() => data.Opponent.Cards[3].Health == 10);
        game.Until(() => !data.Turn);
        Assert.Equal(["startgame", "TurnChange", "PLYCard2 OPPCard4"], server.Heard);
    }

    [Fact]
    public void Who_was_chosen_and_falls_by_the_opponents_blow_is_chosen_anew()
    {
        var server = new ScriptedBattle { Counter = "RMSOCard_3to1_OPP" };
        using GameRun game = Enter(server);
        GameSceneData data = game.World.Assets.GameSceneData;
        // Less than the 20 that a blow takes, so the card falls while it is chosen.
        data.Player.Cards[0].Health = 10;
        game.Until(() => TurnController.IsPlayerNext);
        Attack(game, 1, 4);
        // The choice has been accepted, so what follows shows that it is given up and not that it
        // was missed.
        Assert.Equal("OPPCard4", data.Target_Destination);
        game.Until(() => data.Player.Cards[0].Health <= 0);
        game.Pass(.1f);
        Attack(game, 2, 4);
        game.Until(() => data.Opponent.Cards[3].Health == 10);
        // The choice of the fallen card was not sent, and it didn't block the new one.
        Assert.Equal(["startgame", "TurnChange", "PLYCard2 OPPCard4"], server.Heard);
    }

    [Fact]
    public void Blows_on_one_card_count_up_and_the_killing_one_shows_its_strength()
    {
        var server = new ScriptedBattle();
        // This card hits twice in one blow.
        server.GameData["Card1_Player"] = "ECHDCard1";
        using GameRun game = Enter(server);
        Attack(game, 1, 4);
        // Blows counts the hits still on their way to a slot, here two for card 4. It goes down
        // with each one that lands.
        Assert.Equal([0, 0, 0, 2, 0, 0], Aimed());
        game.Until(() => game.Reads("-20"));
        Assert.Equal([0, 0, 0, 1, 0, 0], Aimed());
        // The number adds up both hits at full strength, 20 + 20, although the card had only 30 to
        // lose. Its health stops at 0 and doesn't go to -10.
        game.Until(() => game.Reads("-40"));
        Assert.Equal(0, game.World.Assets.GameSceneData.Opponent.Cards[3].Health);
        Assert.All(Aimed(), blows => Assert.Equal(0, blows));

        IEnumerable<int> Aimed() => Enumerable.Range(1, 6).Select(number => ((BattleSlot)game.Stage.Find($"OPPCard{number}")!).Blows);
    }

    [Fact]
    public void A_won_battle_ends_once_and_its_gains_are_seen_at_home()
    {
        var server = new ScriptedBattle();
        using GameRun game = Enter(server);
        KillTheLast(game);
        game.Until(() => game.Reads(Labels.Game.Continue));
        // Leaves ample time for a second EndGame, which the comparison below would reveal.
        game.Pass(40);
        // The number after EndGame is the turn in which the battle ended.
        Assert.Equal(["startgame", "PLYCard1 OPPCard6", "EndGame 1"], server.Heard);

        // The server's account changes only now, after the result, so the game can show it at home
        // only by asking again.
        game.Server.Change(Server.Instance!.Quintar_ID!, player =>
        {
            (player.Coin, player.Cup) = (player.Coin + 25, 30);
            player.Chest(1, "NormalChestCup1");
        });
        game.Tap(Labels.Game.Continue);
        game.Until(() => game.Stage.Scene!.Name == Scenes.Home && game.Reads("30"));
        // Place 1 on the server is index 0 in the game.
        Assert.Equal("NormalChestCup1", game.World.Assets.MainData.Chests[0].Ches);
    }

    [Fact]
    public void The_last_blow_slows_down_what_is_seen_but_nothing_that_is_waited_for()
    {
        var server = new ScriptedBattle();
        using GameRun game = Enter(server);
        // The five cards are taken out a while before the blow, so that what they set off is over
        // when the time is measured.
        LeaveTheLast(game);
        game.Pass(1.5f);
        Attack(game, 1, 6);
        game.Until(() => game.Stage.Clock.Pace < 1);
        // This clock keeps running at its usual speed while Pace is below 1, so it measures what
        // is waited for and not what is seen.
        double struck = game.Stage.Clock.Now;
        game.Until(() => server.Heard.Contains("EndGame 1"));
        // EndGame has to be heard after 3.3 seconds, give or take 0.2; a wait stretched by the
        // slower pace would come later.
        Assert.Equal(1.3 + 2, game.Stage.Clock.Now - struck, .2);
        Assert.Equal(1, game.Stage.Clock.Pace);
    }

    [Theory]
    [InlineData(0, Labels.Game.Overtime)]
    [InlineData(1, Labels.Game.TimeIsUp)]
    public void After_the_last_turn_a_lead_decides_and_without_one_the_first_card_that_breaks(int lead, string news)
    {
        var server = new ScriptedBattle();
        using GameRun game = Enter(server);
        GameSceneData data = game.World.Assets.GameSceneData;
        (data.TurnNumber, data.Player.NumberKilledCard, data.Opponent.NumberKilledCard) = (15, 1 + lead, 1);
        Attack(game, 1, 1);
        game.Until(() => game.Reads(news));
        game.Until(() => data.TurnNumber == 16);
        // With a lead no further turn is announced and the rail stays with the player; without one
        // it goes on to the opponent.
        Assert.True(IsOnRail(game, lead > 0 ? Labels.Game.YourTurn : Labels.Game.EnemyTurn));
        // With a lead the end may be marked already or be due by turn 16; both count.
        Assert.Equal(lead > 0, data.ItsEndGame || data.EndsBy(16));
        // In overtime this broken card decides. With a lead the battle ends anyway.
        data.Opponent.Cards[4].Health = 0;
        game.Until(() => game.Reads(Labels.Game.Continue));
        Assert.Equal("EndGame 16", server.Heard[^1]);
    }

    /// <summary>When two cards fall at once, the plate of the victor may still lack a star. Another server may give more.</summary>
    [Theory]
    [InlineData(2)]
    [InlineData(3)]
    public void The_stars_that_rise_are_those_of_the_result_and_what_is_missing_follows(int given)
    {
        var server = new ScriptedBattle();
        server.Result!["PLYScore"] = given;
        using GameRun game = Enter(server);
        GameSceneData data = game.World.Assets.GameSceneData;
        (data.TurnNumber, data.Player.NumberKilledCard, data.Player.Score) = (16, 5, 1);
        // Gives null until the result page is there, so it can be asked from the start.
        RatingStars? Stars() => game.Stage.Find(nameof(ResultPage))?.Children.OfType<RatingStars>().Single();
        game.Until(() => Stars()?.Earned > 0);
        // Two stars rise first in both cases. A third one from the server is added by the time the
        // player can go on.
        Assert.Equal(2, Stars()!.Earned);
        game.Until(() => game.Reads(Labels.Game.Continue));
        Assert.Equal(given, Stars()!.Earned);
    }

    /// <summary>Nobody can lose the first one.</summary>
    [Theory]
    [InlineData(true, nameof(Nightfall))]
    [InlineData(false, nameof(Downfall))]
    public void The_end_that_is_seen_is_that_of_the_result(bool knowsTheGame, string end)
    {
        using GameRun game = Enter(new());
        Server.PassedTutorial = knowsTheGame;
        // NumberKilledCard counts what a side has killed, so six for the opponent means a lost
        // battle, without a blow being played.
        game.World.Assets.GameSceneData.Opponent.NumberKilledCard = 6;
        SceneObject? seen = null;
        // Waits for whichever of the two comes, so that a wrong one fails by its name and not by a
        // timeout.
        game.Until(() => (seen = game.Stage.Find(nameof(Nightfall)) ?? game.Stage.Find(nameof(Downfall))) is not null);
        Assert.Equal(end, seen!.Name);
    }

    [Fact]
    public void An_early_result_ends_the_battle_and_leads_home()
    {
        var server = new ScriptedBattle { EndsEarly = true };
        using GameRun game = Enter(server);
        Attack(game, 1, 1);
        game.Until(() => game.Reads(Labels.Game.Continue));
        game.Pass(20);
        // The early result takes the place of EndGame, which must not be sent even after 20 more
        // seconds.
        Assert.Equal(["startgame", "PLYCard1 OPPCard1"], server.Heard);
        game.Tap(Labels.Game.Continue);
        game.Until(() => game.Stage.Scene!.Name == Scenes.Home);
    }

    [Fact]
    public void A_result_that_never_comes_is_not_waited_for()
    {
        using GameRun game = Enter(new() { Result = null });
        // The battle ends as usual but no result comes back, so the only way on is the message
        // about the lost connection.
        KillTheLast(game);
        game.Tap(Messages.Home.DisconnectError_MassagePage.Buttons[0]);
        game.Until(() => game.Stage.Ending);
    }

    [Fact]
    public void A_choice_that_is_not_finished_in_time_is_forgotten()
    {
        var server = new ScriptedBattle();
        using GameRun game = Enter(server);
        GameSceneData data = game.World.Assets.GameSceneData;
        // Only the first half of a choice: who strikes, but not whom.
        game.Tap(game.Stage.Find("PLYCard3")!);
        Assert.Equal("PLYCard3", data.Target_Origin);
        game.Until(() => !data.Turn);
        game.Until(() => data.Turn);
        // One round later a tap on a target must not complete the old half; otherwise a blow would
        // be heard.
        game.Tap(game.Stage.Find("OPPCard1")!);
        game.Pass(1);
        // One TurnChange for the player's turn and one for the opponent's, as neither struck.
        Assert.Equal(["startgame", "TurnChange", "TurnChange"], server.Heard);
        Attack(game, 3, 1);
        game.Until(() => data.Opponent.Cards[0].Health == 10);
    }

    /// <summary>
    /// The first case is held for 0.6 and 0.45 seconds with a gap of 0.05 and opens the page. The
    /// twelve short taps add up to 1.2 seconds, more than that, and still must not open it, so
    /// pressed time can't simply be summed.
    /// </summary>
    [Theory]
    [InlineData(true, .6f, .45f)]
    [InlineData(false, .1f, .1f, .1f, .1f, .1f, .1f, .1f, .1f, .1f, .1f, .1f, .1f)]
    public void Holding_a_card_opens_its_page_and_tapping_it_often_does_not(bool opens, params float[] presses)
    {
        using GameRun game = Enter(new());
        // The hand works in the coordinates of the canvas, so a point inside the card has to be
        // mapped there first.
        SKPoint card = game.Stage.Find("PLYCard2")!.MatrixToCanvas.MapPoint(100, 100);
        foreach (float seconds in presses)
        {
            game.Stage.Hand.Down(card.X, card.Y);
            game.Pass(seconds);
            game.Stage.Hand.Up(card.X, card.Y);
            game.Pass(.05f);
        }
        Assert.Equal(opens, game.World.Assets.GameSceneData.isshow_CardPaper);
    }

    [Fact]
    public void The_page_of_a_card_shows_how_badly_it_is_hit_and_does_not_hide_the_end_of_the_battle()
    {
        using GameRun game = Enter(new());
        GameSceneData data = game.World.Assets.GameSceneData;
        (data.TurnNumber, data.Player.NumberKilledCard) = (15, 1);
        data.Player.Cards[1].Health = 3;
        game.Pass(.5f);
        SceneObject card = game.Stage.Find("PLYCard2")!;
        SKPoint at = card.MatrixToCanvas.MapPoint(100, 100);
        game.Stage.Hand.Down(at.X, at.Y);
        game.Until(() => data.isshow_CardPaper && game.Stage.Find(nameof(CardPaper)) is not null);
        game.Stage.Hand.Up(at.X, at.Y);
        // 3 of 30 health fill a tenth of the bar.
        Assert.Equal(.1f, BarOf(game.Stage.Find(nameof(CardPaper))!).Value, .01f);

        game.Until(() => data.ItsEndGame);
        game.Pass(.4f);
        Assert.False(data.isshow_CardPaper);
        game.Stage.Hand.Down(at.X, at.Y);
        // Long enough to open the page during a battle, but not after its end.
        game.Pass(1.05f);
        Assert.False(data.isshow_CardPaper);

        // Searches depth first. A branch without a bar gives null, which lets the search go on
        // with the next child.
        static Bar BarOf(SceneObject one) => one as Bar ?? one.Children.Select(BarOf).FirstOrDefault(bar => bar is not null)!;
    }

    [Theory]
    [InlineData(null)]
    [InlineData("")]
    public void An_action_that_is_never_named_does_not_hold_the_battle(string? name)
    {
        // The server answers the blow without naming an action, whichever cards are chosen.
        var server = new ScriptedBattle { Act = (_, _, _) => name };
        using GameRun game = Enter(server);
        GameSceneData data = game.World.Assets.GameSceneData;
        Attack(game, 1, 1);
        game.Until(() => !data.Turn);
        game.Until(() => data.Turn);
        game.Pass(.2f);
        Assert.False(data.ActioninPlaying);
        // The blow was sent but not played, so the player's turn ends like an idle one, with a
        // TurnChange of its own.
        Assert.Equal(["startgame", "PLYCard1 OPPCard1", "TurnChange", "TurnChange"], server.Heard);
    }

    [Fact]
    public void An_action_that_comes_in_the_last_moment_of_a_turn_still_belongs_to_it()
    {
        var server = new ScriptedBattle();
        using GameRun game = Enter(server);
        GameSceneData data = game.World.Assets.GameSceneData;
        // Less than 0.3 seconds are left of the opponent's turn, less than the action takes.
        game.Until(() => !data.Turn && TurnController.Main_TurnTime < .3f);
        // Index 2 belongs to the opponent's card 3, the one that the action names.
        SideActions.OPP.AnimNameFromServer[2] = "RMSOCard_3to1_OPP";
        SideActions.OPP.GetActionFromServer = true;
        game.Until(() => data.Player.Cards[0].Health < 30);
        // The blow has landed and the turn is still the opponent's: it waits for the action.
        Assert.False(data.Turn);
        game.Until(() => data.Turn);
        Assert.Equal(3, data.TurnNumber);
        // The only TurnChange is that of the player's idle first turn; the late action spares the
        // opponent one.
        Assert.Equal(["startgame", "TurnChange"], server.Heard);
    }

    [Fact]
    public void Who_loses_the_connection_can_start_anew()
    {
        using GameRun game = Enter(new());
        // The connection breaks while the blow is under way, so its answer can't be relied on.
        Attack(game, 1, 1);
        game.Server.DropConnections();
        game.Tap(Messages.Home.DisconnectError_MassagePage.Buttons[0]);
        game.Until(() => game.Stage.Ending && ScenesLoadController.Restart_App_in_Android);
    }

    [Theory]
    [InlineData("Card4_Player", "STRCard1")]
    [InlineData("Card4_Opponent", "Unearned")]
    [InlineData("BattleID", null)]
    public void A_battle_that_can_never_begin_says_so(string key, string? value)
    {
        // The odd value is set before loading. Load is used and not Enter, which would wait for a
        // first turn that doesn't come.
        var server = new ScriptedBattle();
        server.GameData[key] = value;
        using GameRun game = Load(server);
        game.Tap(Messages.Home.DisconnectError_MassagePage.Buttons[0]);
        game.Until(() => game.Stage.Ending);
    }

    /// <summary>However a battle is left, the next one begins like the first.</summary>
    [Fact]
    public void Nothing_of_a_battle_reaches_the_next()
    {
        using GameRun game = Enter(new());
        game.Pass(3);
        // A picture of the static state early in an undisturbed first turn, the measure for every
        // later battle.
        string[] clean = Statics.Describe();
        foreach (Action<GameRun> leave in Interruptions)
        {
            leave(game);
            game.Stage.Load(Scenes.Game);
            // The flag is still up from the battle being left, so it has to go down first;
            // otherwise the next wait would be over before the new battle has begun.
            game.Until(() => !TurnController.StartedTurn);
            game.Until(() => TurnController.StartedTurn);
            game.Pass(3);
            Assert.Equal(clean, Statics.Describe());
            // The static state doesn't cover the cards, so their full health is checked apart.
            Assert.All(game.World.Assets.GameSceneData.Player.Cards, card => Assert.Equal(30, card.Health));
        }
    }

    /// <summary>
    /// Searches the rail alone, as the banner can show the same words.
    /// </summary>
    static bool IsOnRail(GameRun game, string words) => GameRun.Find(game.Stage.Scene!.Find(nameof(TurnClock)), words) is not null;

    /// <summary>
    /// Each of these leaves the battle at another point: a blow just sent, one being played, half a
    /// choice, an open card page, an action of the opponent, the opponent's turn, and the end. They
    /// run one after another in the same game, so a leftover of one would also show in those after
    /// it.
    /// </summary>
    static readonly Action<GameRun>[] Interruptions =
    [
        game => Attack(game, 1, 1),
        game =>
        {
            Attack(game, 2, 1);
            game.Until(() => game.World.Assets.GameSceneData.ActioninPlaying);
            game.Pass(1);
        },
        game => game.Tap(game.Stage.Find("PLYCard5")!),
        game =>
        {
            SKPoint card = game.Stage.Find("PLYCard3")!.MatrixToCanvas.MapPoint(100, 100);
            game.Stage.Hand.Down(card.X, card.Y);
            game.Until(() => game.World.Assets.GameSceneData.isshow_CardPaper);
            game.Stage.Hand.Up(card.X, card.Y);
        },
        game =>
        {
            SideActions.OPP.AnimNameFromServer[2] = "RMSOCard_3to1_OPP";
            // Both flags go up at once, so the scene is left with an action marked as received and
            // started.
            SideActions.OPP.GetActionFromServer = SideActions.OPP.StartAction = true;
        },
        game => game.Until(() => !game.World.Assets.GameSceneData.Turn),
        _ => Server_Game_Scene.End_Game = true,
    ];

    /// <summary>One blow on the last card that the opponent has.</summary>
    static void KillTheLast(GameRun game)
    {
        LeaveTheLast(game);
        Attack(game, 1, 6);
    }

    /// <summary>
    /// Leaves only card 6, with 1 health, so that any blow kills it. The count of 5 has to match
    /// the five marked cards, because the sixth kill ends the battle.
    /// </summary>
    static void LeaveTheLast(GameRun game)
    {
        BattleSide opponent = game.World.Assets.GameSceneData.Opponent;
        foreach (BattleCard card in opponent.Cards)
            card.Health = 1;
        foreach (BattleCard card in opponent.Cards[..5])
            card.Killed = true;
        game.World.Assets.GameSceneData.Player.NumberKilledCard = 5;
    }

    static void Attack(GameRun game, int from, int to)
    {
        // Who strikes is tapped first and whom second; the pause lets the game take in the first
        // choice.
        game.Tap(game.Stage.Find($"PLYCard{from}")!);
        game.Pass(.1f);
        game.Tap(game.Stage.Find($"OPPCard{to}")!);
    }

    static GameRun Enter(ScriptedBattle server)
    {
        GameRun game = Load(server);
        game.Until(() => TurnController.StartedTurn);
        // Half a second more, so that tests begin a little way into the turn and not on its first
        // frame.
        game.Pass(.5f);
        return game;
    }

    static GameRun Load(ScriptedBattle server)
    {
        GameRun game = GameRun.StartAtHome(battle: server.Space);
        game.Stage.Load(Scenes.Game);
        return game;
    }
}
