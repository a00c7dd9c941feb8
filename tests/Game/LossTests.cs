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
    public void A_server_that_says_goodbye_is_gone(string place)
    {
        using var line = new Overheard();
        using var game = GoTo(place, line);
        line.HangUp();
        game.Pass(3);
        Assert.True(game.Reads(Lost));
        Assert.True(ConnectionManager.Error_NotConnectin);
    }

    [Fact]
    public void A_battle_that_gives_up_ends_the_main_connection_too()
    {
        using var line = new Overheard();
        using var game = GoTo(Scenes.Game, line);
        Assert.Equal(["/", "/GameNamespace", "/Ping"], line.Open);
        game.Server.Play(Prank.Lost, "Pong", times: 1000);
        game.Until(() => game.Reads(Lost));
        game.Until(() => line.Open is ["/Ping"]);
    }

    static GameRun GoTo(string place, Overheard line)
    {
        var game = GameRun.Start(player => player.SkipTutorial(), overheard: line);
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
