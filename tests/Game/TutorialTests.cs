/*
 * Plays the tutorial of a new player in a running game with a local server behind it and checks
 * what leads on, what is barred and where it ends. A test starts a GameRun, with a prepared player
 * where the way is to begin later, enters as a guest and then lets Follow tap along until a
 * condition holds. What the game believes is read from the static Server and the scene, what has
 * been kept from the player record of game.Server. The two can differ for a while, so time is
 * passed before the record is read.
 */
using Fortress.Game;
using Fortress.LocalServer;

namespace Fortress.Tests.Game;

/// <summary>
/// xUnit runs the classes of one collection one after another. These tests need that, because
/// Server, AdderGameRewards and Tutorial_MGR_HomeScence hold static state that two games at once
/// would share.
/// </summary>
[Collection(nameof(GameRun))]
public class TutorialTests
{
    /// <summary>Does what the hand shows and what the court says, and nothing else.</summary>
    /// <param name="seconds">That each change takes on its way to the server.</param>
    [Theory]
    [InlineData(0)]
    [InlineData(4)]
    public void A_new_player_is_led_from_the_greeting_to_the_first_upgrade(float seconds)
    {
        using GameRun game = GameRun.Start();
        game.Tap(Labels.Account.Guest);
        game.Until(() => Server.IsLoad);
        // The delays are set only after loading, so they slow these four changes and not the way
        // in. With 4, Follow looks about eight times, once each half second, before an answer is
        // there, and must find nothing wrong to tap meanwhile.
        foreach (string change in (string[])["CardSwitchBD", "UnlockChest", "OpenChest_WithDiamond", "UpgradeCardValue"])
            game.Wires.Slow[change] = seconds;
        Follow(game, until: () => Server.PassedTutorial);
        // Follow has stopped at the word of the game itself. The seconds let the last messages
        // reach the server, whose record is checked next.
        game.Pass(3);
        Player player = game.Server.Player(Server.Instance!.Quintar_ID!);
        Assert.True(player.PassedTutorial);
        // The deck names the card "ECHDCard" and the collection "ECHD"; level 2 shows that the
        // first upgrade was really made.
        Assert.Equal(("ECHDCard", 2), (player.AttackDeck[0], player.Cards["ECHD"].Level));
    }

    [Fact]
    public void Who_leaves_after_every_step_is_still_led_to_the_end()
    {
        // One folder serves every start, so each game finds what the one before it left behind. A
        // new folder in each round would begin the tutorial again.
        DirectoryInfo home = Scratch.Folder();
        int starts = 0;
        for (bool passed = false; !passed; starts++)
        {
            // Every round has to bring the player at least one step on. If a step is lost each
            // time the game closes, the loop would never end without this bound.
            Assert.True(starts < 60, "The tutorial goes round in circles.");
            using GameRun game = GameRun.Start(home: home);
            // The guest signs in only once; later starts must find their way back from the home
            // folder by themselves.
            if (starts == 0)
                game.Tap(Labels.Account.Guest);
            game.Until(() => Server.IsLoad);
            int step = Server.TutorialStep;
            // Stops at the first step beyond the one this start began with, or at the end of the
            // tutorial, where the step need not grow any more.
            Follow(game, until: () => Server.TutorialStep > step || Server.PassedTutorial);
            // The flag is read after these two seconds and not before, so a tutorial that ends
            // within them needs no further start. The game is then closed by the using at the end
            // of the round.
            game.Pass(2);
            passed = Server.PassedTutorial;
        }
    }

    /// <summary>The server has raised the card, and the game was closed before it heard of that.</summary>
    [Theory]
    [InlineData(23)]
    [InlineData(25)]
    public void Who_has_an_upgrade_has_learnt_everything(int step)
    {
        using GameRun game = GameRun.Start(player =>
        {
            // The step still lies within the tutorial while the card already has level 2, the very
            // level with which the first test ends. The game has to conclude from the card that
            // nothing is left to teach.
            player.TutorialStep = step;
            player.Cards["ECHD"].Level = 2;
        });
        game.Tap(Labels.Account.Guest);
        game.Until(() => Server.IsLoad);
        game.Pass(3);
        Assert.True(game.Server.Player(Server.Instance!.Quintar_ID!).PassedTutorial);
        Assert.True(game.IsFree(Labels.Home.Battle));
    }

    /// <summary>The game was closed before it heard that the card had its place, or the server gives new players a complete army.</summary>
    /// <param name="speech">What the player hears next.</param>
    [Theory]
    [InlineData(9, 2)]
    [InlineData(2, 1)]
    public void Nobody_is_sent_to_fill_an_army_that_is_complete_but_everybody_sees_the_cards(int step, int speech)
    {
        using GameRun game = GameRun.Start(player => (player.TutorialStep, player.AttackDeck[0]) = (step, "ECHDCard"));
        game.Tap(Labels.Account.Guest);
        game.Until(() => game.Stage.Scene?.Find(nameof(Speech)) is Speech { IsSaid: true });
        // The speech depends on the step: with the card in its place, step 9 goes on with Home[2]
        // and step 2 with Home[1].
        Assert.True(game.Reads(TutorialTexts.Home[speech].Text));
    }

    /// <summary>The game was closed while the first battle ended.</summary>
    [Fact]
    public void Nobody_is_sent_into_another_battle_who_has_won_the_first_chest()
    {
        using GameRun game = GameRun.Start(player =>
        {
            (player.TutorialStep, player.AttackDeck[0]) = (Lessons.Fight.Step, "ECHDCard");
            player.Chest(1, "NormalChestCup1");
        });
        game.Tap(Labels.Account.Guest);
        game.Until(() => game.Stage.Scene?.Find(nameof(PointingHand)) is not null);
        // The type of the target decides: a hand that pointed to the battle button would also have
        // ended the wait above.
        Assert.IsType<ChestPlace>(((PointingHand)game.Stage.Scene!.Find(nameof(PointingHand))!).Target);
    }

    /// <summary>Through four speeches, and from the card by way of its buttons to its place and home again.</summary>
    [Fact]
    public void It_stays_dark_from_one_lesson_to_the_next()
    {
        using GameRun game = GameRun.Start();
        game.Tap(Labels.Account.Guest);
        game.Until(() => Server.IsLoad);
        // Waits for full opacity, so that the darkness remembered below is one that has settled in
        // the cards scene and not one that is still fading.
        Follow(game, until: () => game.Stage.Scene is { Name: Scenes.Cards } hall && hall.Find(nameof(Dusk)) is { Opacity: 1 });
        SceneObject night = game.Stage.Scene!.Find(nameof(Dusk))!;
        Follow(game, until: () => Server.TutorialStep == Lessons.Ready.Step);
        game.Pass(2);
        // Compares the object itself. A darkness that had gone and come again would look the same
        // by now, but it would be another object.
        Assert.Same(night, game.Stage.Scene.Find(nameof(Dusk)));
    }

    [Fact]
    public void A_tap_in_the_dark_brings_the_speech_and_its_button_but_leads_no_further()
    {
        using GameRun game = GameRun.Start();
        game.Tap(Labels.Account.Guest);
        game.Until(() => Server.IsLoad);
        // The lessons have to stand in the order in which the tutorial reaches them, since Follow
        // only goes forward. The next round also leaves the present speech by its button, which
        // the taps in the dark must not have done.
        foreach (Lesson lesson in (Lesson[])[Lessons.Greeting, Lessons.TwoDecks, Lessons.Defenders, Lessons.HowToStrike])
        {
            Follow(game, until: () => Server.TutorialStep == lesson.Step && game.Stage.Scene!.Find(nameof(Dusk)) is not null);
            // More than one tap, because the first may only hurry the speech; the others find it
            // already hurried and must still not lead on.
            for (int taps = 0; taps < 3; taps++)
            {
                game.Tap(game.Stage.Scene!.Find(nameof(Dusk))!);
                game.Pass(.6f);
            }
            Assert.True(game.IsFree(Labels.Home.Next));
            Assert.True(game.Reads(lesson.Says!.Text));
            Assert.Equal(lesson.Step, Server.TutorialStep);
        }
    }

    [Fact]
    public void A_speech_that_is_cleared_away_while_the_player_hurries_it_begins_anew()
    {
        using GameRun game = GameRun.Start();
        game.Tap(Labels.Account.Guest);
        game.Until(() => game.Stage.Scene?.Find(nameof(Speech)) is not null);
        game.Tap(game.Stage.Scene!.Find(nameof(Dusk))!);
        // Asks for the speech to be cleared away just after the tap has hurried it. The test wants
        // it gone a tenth of a second later, and then its button free again, which takes a new
        // speech.
        Tutorial_MGR_HomeScence.Delete_CharAndDialogue = true;
        game.Pass(.1f);
        Assert.Null(game.Stage.Scene.Find(nameof(Speech)));
        game.Until(() => game.IsFree(Labels.Home.Next));
    }

    [Fact]
    public void The_first_stars_fly_in_the_light()
    {
        using GameRun game = GameRun.Start();
        game.Tap(Labels.Account.Guest);
        game.Until(() => Server.IsLoad);
        Follow(game, until: () => AdderGameRewards.Is_AddingScore);
        // Looks every tenth of a second for as long as the score is being added, so even a hand
        // that appears briefly is noticed. Only afterwards must it come.
        for (; AdderGameRewards.Is_AddingScore; game.Pass(.1f))
            Assert.Null(game.Stage.Scene!.Find(nameof(PointingHand)));
        game.Until(() => game.Stage.Scene!.Find(nameof(PointingHand)) is not null);
    }

    /// <summary>Nobody points into it either before anything has come out, however long the server takes to tell what that is.</summary>
    [Fact]
    public void The_first_chest_opens_in_the_light()
    {
        using GameRun game = GameRun.Start();
        game.Tap(Labels.Account.Guest);
        game.Until(() => Server.IsLoad);
        Follow(game, until: () => game.World.Assets.MainData.Chests[0].ChesStatus == HomeChest.Opening);
        // Lets the time of the opening chest run on before the answer to "OpenChest" is slowed, so
        // that the six seconds fall into the time when the page is already there.
        game.Pass(300);
        game.Wires.Slow["OpenChest"] = 6;
        Follow(game, until: () => game.Stage.Scene!.Find(nameof(RevealPage)) is not null);
        var chest = (RevealPage)game.Stage.Scene!.Find(nameof(RevealPage))!;
        // Step stays 0 until something has come out. The first look comes after half a second, the
        // others a tenth apart, and none may find the darkness.
        for (game.Pass(.5f); chest.Step == 0; game.Pass(.1f))
            Assert.Null(game.Stage.Scene.Find(nameof(Dusk)));
        game.Until(() => game.Stage.Scene.Find(nameof(PointingHand)) is not null);
    }

    [Fact]
    public void Nobody_is_cut_short_who_speaks_to_a_new_player()
    {
        // No game is started here: each text is laid out in a speech of its own. A text that Find
        // doesn't come upon ends the test with an exception instead of passing unnoticed.
        foreach (Bubble words in (Bubble[])[.. TutorialTexts.Home, .. TutorialTexts.Cards, .. TutorialTexts.Game])
            Assert.False(GameRun.Find(new Speech(words), words.Text)!.IsCut);
    }

    /// <summary>The other places shake their heads, and the page waits until the first one is filled.</summary>
    [Fact]
    public void The_first_card_has_one_place_and_no_way_past_it()
    {
        using GameRun game = GameRun.Start();
        game.Tap(Labels.Account.Guest);
        game.Until(() => Server.IsLoad);
        Follow(game, until: () => Server.TutorialStep == Lessons.Place.Step);
        game.Pass(1);
        var page = (DeckPage)game.Stage.Scene!.Find(nameof(DeckPage))!;
        // Places 1 to 5 are the wrong ones and place 0 the right one. Neither they nor the close
        // button may shut the page or send a "CardSwitch" message.
        for (int place = 1; place < 6; place++)
            game.Tap(page[place]);
        game.Tap(page.Find("Close")!);
        game.Pass(2);
        Assert.True(page.Shown);
        Assert.DoesNotContain(game.Wires.Said, message => message.Contains("CardSwitch"));

        game.Tap(page[0]);
        game.Until(() => !page.Shown);
        Assert.Equal("ECHDCard", game.Server.Player(Server.Instance!.Quintar_ID!).AttackDeck[0]);
    }

    /// <summary>What leads on lies on the first side of the page.</summary>
    [Fact]
    public void The_first_upgrade_stays_in_sight()
    {
        using GameRun game = GameRun.Start(player => (player.TutorialStep, player.AttackDeck[0]) = (Lessons.ToUpgrade.Step, "ECHDCard"));
        game.Tap(Labels.Account.Guest);
        game.Until(() => Server.IsLoad);
        Follow(game, until: () => game.Stage.Scene!.Find(nameof(CardInfoPage)) is not null);
        // Turns to the introduction, which must not take the upgrade button out of reach.
        game.Tap(Labels.Cards.Introduction);
        game.Pass(2);
        Assert.True(game.IsFree(Labels.Cards.Upgrade));
    }

    [Fact]
    public void The_hand_rests_while_the_server_thinks_about_the_first_upgrade()
    {
        using GameRun game = GameRun.Start(player => (player.TutorialStep, player.Cards["ECHD"].Copies) = (Lessons.ToUpgrade.Step, 5));
        game.Tap(Labels.Account.Guest);
        game.Until(() => Server.IsLoad);
        game.Wires.Slow["UpgradeCardValue"] = 3;
        // Ends as soon as the upgrade is on the wire. One second later the answer, slowed by
        // three, is still out, so the page must be open and without a hand.
        Follow(game, until: () => game.Wires.Texts.ContainsKey("UpgradeCardValue"));
        game.Pass(1);
        Assert.NotNull(game.Stage.Scene!.Find(nameof(CardInfoPage)));
        Assert.Null(game.Stage.Scene.Find(nameof(PointingHand)));
        game.Until(() => Server.PassedTutorial);
    }

    [Fact]
    public void Nothing_that_lies_in_the_dark_can_be_pressed_while_somebody_speaks()
    {
        using GameRun game = GameRun.Start();
        game.Tap(Labels.Account.Guest);
        game.Until(() => game.Stage.Scene?.Find(nameof(Speech)) is Speech { Next.Active: true });
        Assert.False(game.IsFree(Labels.Home.Battle));
        Assert.True(game.IsFree(Labels.Home.Next));
    }

    /// <summary>
    /// Plays an obedient player: each round passes half a second and makes at most one move. The
    /// condition is asked first, so nothing is tapped if it already holds. It needs a scene to be
    /// there, which is why callers wait for the game to load.
    /// </summary>
    static void Follow(GameRun game, Func<bool> until)
    {
        for (int taps = 0; !until(); taps++)
        {
            // Rounds in which nothing could be tapped count too, so 400 of them are 200 seconds of
            // waiting, battles aside. The message tells where it got stuck.
            Assert.True(taps < 400, $"Nothing leads on from step {Server.TutorialStep} in {game.Stage.Scene!.Name}.");
            game.Pass(.5f);
            // The order matters: a shown hand goes before a speech, then come the continue button,
            // the chest page and last the first battle, which is fought as a whole. If none of
            // them is there, the round only waits.
            if (game.Stage.Scene!.Find(nameof(PointingHand)) is PointingHand { Shown: true } hand)
                game.Tap(hand.Target);
            else if (game.Stage.Scene.Find(nameof(Speech)) is Speech { Next.Active: true } speech)
                game.Tap(speech.Next);
            else if (GameRun.Find(game.Stage.Scene, Labels.Game.Continue) is Text button)
                game.Tap(button);
            else if (game.Stage.Scene.Find(nameof(RevealPage)) is RevealPage chest)
                game.Tap(chest);
            else if (game.Stage.Scene.Name == Scenes.Game && Server.TutorialStep == Lessons.Fight.Step)
                WholeBattleTests.Fight(game, game.World.Assets.GameSceneData);
        }
    }
}
