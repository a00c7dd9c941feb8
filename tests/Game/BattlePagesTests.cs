/*
 * Checks the pages around a battle at two levels. The first two tests need no server: one opens an
 * AroundBattle on a bare stage, the other asks the badge rule directly. The rest set up a
 * ScriptedBattle, go in through Enter, usually leave the opponent one card with LeaveOne, strike
 * with Attack and then read the result page. LeaveOne has to come before Attack, as it makes that
 * blow the last one.
 */
using Fortress.Gallery;
using Fortress.Game;
using Fortress.LocalServer;
using Fortress.Rules;

namespace Fortress.Tests.Game;

/// <summary>What is shown before and after a battle, and that everybody finds home.</summary>
[Collection(nameof(GameRun))]
public class BattlePagesTests
{
    /// <summary>
    /// An arena spans 200 cups and its upper half is in the evening: 4799 / 200 is 23 with 199
    /// left, hence arena 24 in the evening. 4899 leaves 99, hence arena 25 by day. 5000 still
    /// belongs to arena 25, and what lies outside 0 to 5000 has no arena.
    /// </summary>
    [Theory]
    [InlineData(0, 1, false)]
    [InlineData(99, 1, false)]
    [InlineData(100, 1, true)]
    [InlineData(199, 1, true)]
    [InlineData(200, 2, false)]
    [InlineData(4799, 24, true)]
    [InlineData(4899, 25, false)]
    [InlineData(5000, 25, true)]
    [InlineData(5001, null, false)]
    [InlineData(-1, null, false)]
    public void Cups_decide_ground_medal_and_music(int cups, int? arena, bool evening)
    {
        // Part of the battle's state is static, so what earlier tests left behind is cleared
        // first.
        Statics.Reset();
        BattlePages pages = null!;
        // The callback keeps the pages for the checks and sets the cups, since no server is there
        // to tell them.
        var field = new AroundBattle((opened, data) => (pages, data.Player.cup) = (opened, cups));
        var stage = new Stage();
        stage.Scenes["Battle"] = () => field;
        stage.Load("Battle");
        // These are the names expected where the cups belong to no arena.
        string ground = "grounds/battle", medal = "tokens/cup", music = "Music_Game_MainTheme";
        // 90 frames of 0.02 seconds let 1.8 seconds of the opening pass.
        for (int frame = 0; frame < 90; frame++)
            stage.Frame(.02f);

        // Pictures have two digits and music has none: arena 1 gives arenas-battle/01 and
        // BackGroundMusic_Cup1.
        if (arena is int number)
            (ground, medal, music) = ($"arenas-battle/{number:00}", $"arenas-medal/{number:00}", $"BackGroundMusic_Cup{number}");
        Assert.Equal(ground, field.Board!.Ground.Texture);
        Assert.Equal(evening, field.Board.Ground.Tint != SKColors.White);
        Assert.Equal((medal, $"{cups}"), (pages.IntroPage.Player.Cups.Token.Texture, pages.IntroPage.Player.Cups.Label.Value));
        Assert.Contains(field.Board.Sounds.Components.OfType<SoundPlayer>(), player => player.Clip!.Name == music);
        // The entry at index 0 is left out of this check.
        Assert.All(Server_Game_Scene.Start_Game[1..], Assert.True);
    }

    /// <summary>
    /// A null stands for a name that the table of badges doesn't know, and such a name comes back
    /// unchanged. AllCardsEarned_Badg5 comes back unchanged too, but as a known one.
    /// </summary>
    [Theory]
    [InlineData("AllKilledCards_Badg0", "AllKilledCards_Badg1")]
    [InlineData("ZeroYearOfPlaying_Badg", "OneYearOfPlaying_Badg")]
    [InlineData("BattleWonWithORQLCard_Badg0", "BattleWonWithORQLCard_Badg1")]
    [InlineData("AllCardsEarned_Badg5", "AllCardsEarned_Badg5")]
    [InlineData("LegendCardsEarned_Badg4", null)]
    [InlineData("AllOpenedChests_Badg4", null)]
    [InlineData("BattleWonWithFRDCard_Badg1", null)]
    public void A_badge_that_is_not_earned_yet_is_worn_as_its_first_step(string name, string? worn)
    {
        Assert.Equal(worn is not null, Tables.Badges.Tiers.ContainsKey(name));
        Assert.Equal(worn ?? name, InitBadges_IntroPage.Worn(name));
    }

    /// <summary>
    /// A missing chest and NotValidChest lead to the same words; only Fullchest blames the places.
    /// </summary>
    [Theory]
    [InlineData(null, Labels.Game.NoChest)]
    [InlineData("NotValidChest", Labels.Game.NoChest)]
    [InlineData("Fullchest", Labels.Game.ChestPlacesFull)]
    [InlineData("EpicChestCup12", "صندوقچه حماسی")]
    public void A_victory_shows_its_chest_or_says_why_there_is_none(string? chest, string words)
    {
        var server = new ScriptedBattle();
        (server.Result!["chest"], server.Result["OPPScore"]) = (chest, 1000);
        using GameRun game = Enter(server, player => player.SkipTutorial());
        LeaveOne(game);
        Attack(game);
        // Both texts have to be there at the same moment, so the reason appears beside the
        // headline of a victory.
        game.Until(() => game.Reads(words) && game.Reads(Labels.Game.Won));
        game.Tap(Labels.Game.Continue);
        game.Until(() => game.Stage.Scene!.Name == Scenes.Home);
    }

    /// <summary>
    /// The last card falls in the same way in both cases, so only PLYCupValue can change the
    /// headline.
    /// </summary>
    [Theory]
    [InlineData(0, Labels.Game.Won)]
    [InlineData(9999, Labels.Game.Ended)]
    public void A_victory_without_cups_is_one_unless_the_server_says_otherwise(int cups, string headline)
    {
        var server = new ScriptedBattle();
        server.Result!["PLYCupValue"] = cups;
        using GameRun game = Enter(server, player => player.SkipTutorial());
        LeaveOne(game);
        Attack(game);
        game.Until(() => game.Reads(Labels.Game.Continue));
        Assert.True(game.Reads(headline));
    }

    [Fact]
    public void A_tap_shows_the_whole_result_at_once()
    {
        using GameRun game = Enter(new(), player => player.SkipTutorial());
        LeaveOne(game);
        Attack(game);
        // The headline can already be tapped while the way on is still missing; that is the moment
        // in which the tap has something to shorten.
        game.Until(() => game.IsFree(Labels.Game.Won));
        Assert.False(game.Reads(Labels.Game.Continue));
        game.Tap(GameRun.Find(game.Stage.Scene, Labels.Game.Won)!);
        game.Pass(.1f);
        Assert.True(game.Reads(Labels.Game.Continue));
    }

    [Fact]
    public void An_early_result_brings_no_score()
    {
        using GameRun game = Enter(new() { EndsEarly = true }, player => player.SkipTutorial());
        // A count other than 0 is needed here, or the zero at the end would prove nothing.
        game.World.Assets.GameSceneData.Player.NumberKilledCard = 3;
        Attack(game);
        game.Until(() => game.Reads(Labels.Game.Continue));
        Assert.Equal((0, 0), (Server.Number_GameScore, game.World.Assets.GameSceneData.Player.NumberKilledCard));
    }

    /// <summary>Wherever an earlier battle has broken off, the player is led on and comes home.</summary>
    [Theory]
    [InlineData(1, true)]
    [InlineData(13, true)]
    [InlineData(14, true)]
    [InlineData(15, false)]
    [InlineData(16, false)]
    [InlineData(17, false)]
    [InlineData(18, false)]
    public void The_first_battle_can_always_be_fought_and_left(int step, bool speaks)
    {
        using GameRun game = Enter(new(), player => player.TutorialStep = step);
        LeaveOne(game);
        // The steps below 15 are talked through, and each tap leads on. From step 15 the loop is
        // skipped and the wait below is over at once.
        while (speaks && Server.TutorialStep < 15)
            game.Tap(Labels.Home.Next);
        game.Until(() => Server.TutorialStep >= 15);
        Attack(game);
        game.Tap(Labels.Game.Continue);
        // Whatever the first step was, the account has to end at step 18.
        game.Until(() => game.Stage.Scene!.Name == Scenes.Home && Server.TutorialStep == 18);
    }

    /// <summary>
    /// Starts at the login and not at home, so that the prepared account, even one in the middle of
    /// the tutorial, goes straight into the battle.
    /// </summary>
    static GameRun Enter(ScriptedBattle server, Action<Player> prepare)
    {
        GameRun game = GameRun.Start(prepare, battle: server.Space);
        game.Tap(Labels.Account.Guest);
        // The scene is loaded directly, so the player's data must have arrived before.
        game.Until(() => Server.IsLoad && Server.BD_Full_List is not null);
        game.Stage.Load(Scenes.Game);
        // The pattern fails on null: the page must exist and have left, not merely be missing.
        game.Until(() => game.Stage.Scene!.Name == Scenes.Game && game.Stage.Find(nameof(VersusPage)) is { Active: false });
        return game;
    }

    /// <summary>Only the opponent's first card is left, and any blow kills it.</summary>
    static void LeaveOne(GameRun game)
    {
        GameSceneData data = game.World.Assets.GameSceneData;
        data.Opponent.Cards[0].Health = 1;
        foreach (BattleCard card in data.Opponent.Cards[1..])
            card.Killed = true;
        // Matches the five cards marked above, so the next kill is the sixth.
        data.Player.NumberKilledCard = 5;
    }

    static void Attack(GameRun game)
    {
        SceneObject card = game.Stage.Find("PLYCard1")!;
        // Right after entering, the card may not take taps yet.
        game.Until(() => game.IsFree(card));
        game.Pass(.2f);
        game.Tap(card);
        game.Pass(.2f);
        game.Tap(game.Stage.Find("OPPCard1")!);
    }
}
