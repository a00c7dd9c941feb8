/*
 * Breaks or slows the connection at different places in the game and checks that a real loss is
 * told, while a mere delay passes without a trace. GoTo brings a run to the welcome page, the home
 * scene or a battle. The tests then bend the traffic through game.Wires and read
 * ConnectionManager.Error_NotConnectin, a static flag that is raised while the connection is in
 * doubt and has to fall with the next answer.
 */
using Fortress.Game;
using Fortress.LocalServer;

namespace Fortress.Tests.Game;

/// <summary>However a connection ends, the player is told at once, and nothing of it is left.</summary>
[Collection(nameof(GameRun))]
public class LossTests
{
    static readonly string Lost = Messages.Home.DisconnectError_MassagePage.Text;

    [Theory]
    [InlineData("welcome")]
    [InlineData(Scenes.Home)]
    [InlineData(Scenes.Game)]
    public void A_lost_server_is_told_wherever_the_player_is(string place)
    {
        using var game = GoTo(place);
        game.Server.DropConnections();
        game.Pass(3);
        Assert.True(game.Reads(Lost));
        Assert.True(ConnectionManager.Error_NotConnectin);
    }

    [Fact]
    public void A_battle_that_gives_up_ends_the_main_connection_too()
    {
        using var game = GoTo(Scenes.Game);
        Assert.Equal(["/", "/GameNamespace", "/Ping"], game.Wires.Open);
        // So many lost answers amount to a ping that is never answered. The battle's line and the
        // main one must both close, and only the ping's own line may stay.
        game.Wires.Play(Prank.Lost, "Pong", times: 1000);
        game.Until(() => game.Reads(Lost));
        game.Until(() => game.Wires.Open is ["/Ping"]);
    }

    [Fact]
    public void Who_leaves_home_while_the_server_answers_finds_the_line_alive_on_the_way_back()
    {
        using var game = GoTo(Scenes.Home);
        game.Wires.Slow["Ping"] = .5f;
        // Forgetting the last text makes the wait below end at a fresh ping. Home is then left at
        // once, while the answer is still half a second away.
        game.Wires.Texts.Remove("Ping");
        game.Until(() => game.Wires.Texts.GetValueOrDefault("Ping") == "Get_TimeNow");
        foreach (string scene in (string[])[Scenes.Cards, Scenes.Home])
        {
            game.Stage.Load(scene);
            game.Pass(6);
        }
        Assert.False(ConnectionManager.Error_NotConnectin);
    }

    [Fact]
    public void Who_walks_from_room_to_room_pings_no_more_than_who_stays()
    {
        using var game = GoTo(Scenes.Home);
        double first = Ping();
        game.Stage.Load(Scenes.Shop);
        // The next ping keeps its distance from the last one in spite of the change of room. A
        // room that pinged on entry would bring the difference close to zero.
        Assert.InRange(Ping() - first, 3, 4);

        double Ping()
        {
            game.Wires.Texts.Remove("Ping");
            game.Until(() => game.Wires.Texts.GetValueOrDefault("Ping") == "Get_TimeNow");
            return game.Stage.Clock.Now;
        }
    }

    [Fact]
    public void A_doubt_that_comes_along_on_the_way_home_ends_with_the_first_answer()
    {
        using var game = GoTo(Scenes.Home);
        game.Stage.Load(Scenes.Cards);
        game.Pass(6);
        // Raises the doubt by hand on the way, so that the home scene begins with it and has to
        // clear it with its first answer.
        ConnectionManager.Error_NotConnectin = true;
        game.Stage.Load(Scenes.Home);
        game.Until(() => game.Stage.Scene!.Name == Scenes.Home);
        game.Pass(.5f);
        Assert.False(ConnectionManager.Error_NotConnectin);
    }

    /// <summary>Buttons do nothing until then.</summary>
    [Fact]
    public void A_doubt_ends_with_an_answer_that_comes_late()
    {
        using var game = GoTo(Scenes.Home);
        game.Wires.Slow["Ping"] = 4;
        game.Until(() => ConnectionManager.Error_NotConnectin);
        // The doubt comes up while the four-second answer is under way. A little over a second
        // later the answer must be in and the flag down.
        game.Pass(1.1f);
        Assert.False(ConnectionManager.Error_NotConnectin);
    }

    [Fact]
    public void A_doubt_that_has_ended_stays_away_though_the_next_answer_takes_longer()
    {
        using var game = GoTo(Scenes.Home);
        game.Wires.Play(Prank.Lost, "Pong", times: 2);
        game.Until(() => ConnectionManager.Error_NotConnectin);
        game.Until(() => !ConnectionManager.Error_NotConnectin);
        game.Wires.Lag = () => .1f;
        // Looks after each tenth of ten seconds, because a flag raised only briefly between two
        // pings would escape a single look at the end.
        for (int tenths = 0; tenths < 100; tenths++)
        {
            game.Pass(.1f);
            Assert.False(ConnectionManager.Error_NotConnectin);
        }
    }

    /// <summary>
    /// Any place other than welcome and the battle ends at home. The battle scene is loaded
    /// directly, without the button, once the player's data and BD_Full_List are there, and is
    /// ready when a turn has started.
    /// </summary>
    static GameRun GoTo(string place)
    {
        var game = GameRun.Start(player => player.SkipTutorial());
        game.Until(() => game.Reads(Labels.Account.Guest));
        if (place == "welcome")
            return game;
        game.Tap(Labels.Account.Guest);
        game.Until(() => Server.IsLoad && Server.BD_Full_List is not null);
        if (place == Scenes.Game)
        {
            game.Stage.Load(Scenes.Game);
            game.Until(() => TurnController.StartedTurn);
        }
        return game;
    }
}
