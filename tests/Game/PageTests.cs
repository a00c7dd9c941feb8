/*
 * Checks small habits of the game's pages: the back key asks before the game ends, the music
 * switch works at once and is remembered, and the tutorial's button moves on only from certain
 * steps. Most of it plays a whole run with a server; the tutorial test needs just a stage and the
 * static Server.TutorialStep.
 */
using Fortress.Game;

namespace Fortress.Tests.Game;

[Collection(nameof(GameRun))]
public class PageTests
{
    [Fact]
    public void The_back_key_asks_before_the_game_ends()
    {
        using var game = GameRun.Start();
        (string question, string[] answers) = (Messages.Home.ExitGame_Page.Text, Messages.Home.ExitGame_Page.Buttons);
        game.Until(() => game.Reads(Labels.Account.Guest));

        game.Stage.Keyboard.Press(new KeyPress(Key.Escape));
        // The second answer means staying and the first one leaving.
        game.Tap(answers[1]);
        game.Until(() => !game.Reads(question));
        Assert.False(game.Stage.Ending);

        game.Stage.Keyboard.Press(new KeyPress(Key.Escape));
        // Pressing the key again must neither end the game nor take the question away.
        game.Stage.Keyboard.Press(new KeyPress(Key.Escape));
        Assert.True(game.Reads(question));
        game.Tap(answers[0]);
        Assert.True(game.Stage.Ending);
    }

    [Fact]
    public void The_back_key_asks_in_the_card_room_too()
    {
        using GameRun game = CardRoomTests.Start(_ => { });
        game.Stage.Keyboard.Press(new KeyPress(Key.Escape));
        game.Tap(Messages.Home.ExitGame_Page.Buttons[1]);
        game.Pass(1);
        Assert.Equal((false, false), (game.Reads(Messages.Home.ExitGame_Page.Text), game.Stage.Ending));
    }

    [Fact]
    public void The_music_falls_silent_at_once_and_stays_off_in_the_next_run()
    {
        using var game = GameRun.Start();
        game.Tap(Labels.Account.Guest);
        SoundPlayer music = null!;
        // Looks the player up anew on each try, because the scene changes during the wait and
        // brings its own sounds.
        game.Until(() => (music = Music(game)) is { IsPlaying: true });

        // A settings page built by hand. The second toggle lies 200 lower, so that a tap on one
        // cannot meet the other.
        var page = new SceneObject();
        (Toggle main, Toggle battle) = (page.Add(new Toggle()), page.Add(new Toggle { Y = 200 }));
        page.Add(new MusicController_SettingPage { MainMusic_Button = main, GameMusic_Button = battle });
        game.Stage.Scene!.Add(page);
        Assert.True(main.IsOn && battle.IsOn);

        game.Tap(main);
        game.Pass(.1f);
        Assert.False(music.IsPlaying);
        // The next run is not played: what counts is that the server has stored the choice, and
        // has left the battle music on.
        game.Until(() => !game.Server.Player(Server.Instance!.Quintar_ID!).MainMusic);
        Assert.True(game.Server.Player(Server.Instance!.Quintar_ID!).GameMusic);
    }

    static SoundPlayer Music(GameRun game) => game.Stage.Scene!.Find("SceneSounds")!.Get<SoundPlayer>()!;

    /// <summary>
    /// From 1, 5 and 14 the step goes up by one, while 2 and 6 stay as they are. The button
    /// disappears in each case.
    /// </summary>
    [Theory]
    [InlineData(1, 2)]
    [InlineData(2, 2)]
    [InlineData(5, 6)]
    [InlineData(6, 6)]
    [InlineData(14, 15)]
    public void Only_steps_that_are_read_end_with_the_next_button(int before, int after)
    {
        var stage = new Stage();
        Button next = stage.Keep(new Button { Size = (100, 100) });
        next.Add(new Tutorial_NextButton());
        Server.TutorialStep = before;
        stage.Hand.Down(50, 50);
        stage.Hand.Up(50, 50);
        Assert.Equal((after, false), (Server.TutorialStep, next.Active));
    }
}
