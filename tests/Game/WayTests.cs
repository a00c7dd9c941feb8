/*
 * Checks when the ways between scenes open, and what becomes of taps and late answers around a
 * change of scene. The theory on the tutorial needs no server: IsOpen puts a lone
 * ScenesLoadController on a bare stage and counts how often the scene is loaded. The other tests
 * drive a whole GameRun, where frames pass in Until, Pass and the Tap that looks for words, but
 * not in the Tap on an object. Both kinds lean on the game's statics, so these are reset before a
 * test sets any.
 */
using Fortress.Game;

namespace Fortress.Tests.Game;

/// <summary>
/// xUnit runs the tests of one collection one after another, which matters here because IsOpen
/// writes the shared statics even without a GameRun.
/// </summary>
[Collection(nameof(GameRun))]
public class WayTests
{
    /// <summary>A way, and the steps of the tutorial that lead over it.</summary>
    [Theory]
    [InlineData(Scenes.Home, 10, 18)]
    [InlineData(Scenes.Cards, 3, 23)]
    [InlineData(Scenes.Shop)]
    [InlineData(Scenes.Game, 13)]
    public void A_way_is_open_once_the_tutorial_allows_it_and_while_nothing_else_goes_on(string scene, params int[] steps)
    {
        Statics.Reset();
        Server.BD_Full_List = KeyedRecord.Read<BDFull>($"{{{string.Join(',', BDFull.Places.Select(place => $"\"{place}\":\"STRCard\""))}}}");
        // For the shop the expected list is empty: none of the steps 1 to 25 may open it.
        Assert.Equal(steps, Enumerable.Range(1, 25).Where(step => IsOpen(scene, step)));

        // Step 25, the default of IsOpen, is in none of the lists above, so here it takes the
        // passed tutorial to open the way.
        Server.PassedTutorial = true;
        Assert.True(IsOpen(scene));
        ConnectionManager.Error_NotConnectin = true;
        Assert.False(IsOpen(scene));
        (ConnectionManager.Error_NotConnectin, AdderGameRewards.Is_AddingScore) = (false, true);
        // The error was taken back in the same assignment, so the counting of the score has to
        // close the way by itself.
        Assert.False(IsOpen(scene));
    }

    [Fact]
    public void Who_comes_straight_back_finds_home_open()
    {
        using GameRun game = GameRun.StartAtHome();
        foreach (string scene in (string[])[Scenes.Shop, Scenes.Home])
        {
            game.Stage.Load(scene);
            game.Until(() => game.Stage.Scene!.Name == scene);
        }
        game.Until(() => game.IsFree(Labels.Home.Battle));
    }

    /// <summary>The second finger is there before the scene has changed.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(6)]
    public void Whoever_has_chosen_a_way_opens_no_chest_any_more(int starsThatFly)
    {
        using GameRun game = GameRun.StartAtHome(player => player.Chests[1] = new() { Name = "EpicChestCup2", OpensAt = DateTimeOffset.UnixEpoch });
        Server.Number_GameScore = starsThatFly;
        game.Tap(Labels.Home.Shop);
        // At 1/60 s a frame this is about two frames, far less than the half second that a Tap by
        // words would wait.
        game.Pass(.02f);
        game.Tap(((HomePage)game.Stage.Scene!.Find(nameof(HomePage))!).ChestPlaces[1]);
        game.Until(() => game.Stage.Scene!.Name == Scenes.Shop);
        Assert.Equal("EpicChestCup2", game.Player().Chests[1].Name);
    }

    /// <summary>In a long frame both taps come at once.</summary>
    [Fact]
    public void Whoever_opens_a_chest_and_goes_sees_first_what_was_in_it()
    {
        using GameRun game = GameRun.StartAtHome(player => player.Chests[1] = new() { Name = "EpicChestCup2", OpensAt = DateTimeOffset.UnixEpoch });
        var home = (HomePage)game.Stage.Scene!.Find(nameof(HomePage))!;
        game.Pass(1);
        game.Tap(home.ChestPlaces[1]);
        // No frame passes between these two taps, so the stage has both before its next one.
        game.Tap(home.Menu.ButtonTo(2));
        game.Pass(3);
        Assert.True(game.Reads(Labels.Home.RewardsLeft));
        game.AssertAlike();
    }

    /// <summary>Who is in a hurry after a battle needn't press again.</summary>
    [Fact]
    public void A_way_that_is_chosen_while_the_score_is_counted_is_taken_right_after()
    {
        using GameRun game = GameRun.StartAtHome();
        (Server.Number_GameScore, Server.userSeason_Data!.UserScore) = (6, 20);
        game.Until(() => AdderGameRewards.Is_AddingScore);
        game.Tap(Labels.Home.Shop);
        game.Pass(1);
        Assert.True(AdderGameRewards.Is_AddingScore);
        game.Pass(2);
        // 26 is 20 + 6: the whole score was added although the shop had been chosen in between.
        Assert.Equal((Scenes.Shop, 26), (game.Stage.Scene!.Name, Server.userSeason_Data!.UserScore));
    }

    /// <summary>A room has one line, also when home hears only now that something was done after all. Other servers may break the older of two.</summary>
    [Fact]
    public void Whatever_home_hears_late_opens_no_second_line_to_the_card_room()
    {
        using GameRun game = GameRun.StartAtHome(player => player.Chest(1, "NormalChestCup1"));
        game.Pass(2);
        game.Wires.Slow[Server.UnlockChest.Event] = 40;
        Server.Instance!.Ask(Server.UnlockChest, 0);
        game.Pass(30);
        game.Tap(Labels.Cards.AllCards);
        game.Until(() => game.Stage.Scene!.Name == Scenes.Cards);
        game.Pass(2);
        int lines = game.Wires.Opened.Count;
        // 30 + 2 + 15 seconds outlast the 40 set above, so the late answer falls into this
        // stretch, after the lines were counted.
        game.Pass(15);
        Assert.Equal((HomeChest.Opening, lines), (game.World.Assets.MainData.Chests[0].ChesStatus, game.Wires.Opened.Count));
    }

    /// <summary>Presses the button twice: that leads there once or not at all.</summary>
    static bool IsOpen(string scene, int step = 25)
    {
        Server.TutorialStep = step;
        int loads = 0;
        var stage = new Stage();
        stage.Scenes[scene] = () =>
        {
            loads++;
            return new FirstPicture();
        };
        var ways = new ScenesLoadController();
        stage.Keep(new SceneObject()).Add(ways);
        for (int press = 0; press < 2; press++)
        {
            switch (scene)
            {
                case Scenes.Home: ways.Load_HomeScenes(); break;
                case Scenes.Cards: ways.Load_CardScenes(); break;
                case Scenes.Shop: ways.Load_ShopScenes(); break;
                case Scenes.Game: ways.Load_GameScenes(); break;
            }
        }
        for (int frame = 0; frame < 30; frame++)
            stage.Frame(.1f);
        // Two loads have to fail here, since the comparison below would pass them off as a closed
        // way.
        Assert.InRange(loads, 0, 1);
        return loads == 1;
    }
}
