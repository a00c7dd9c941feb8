/*
 * Follows the loading bars while the game changes scenes. Watch looks at the bar of one page four
 * times a second, demands that it has grown each time and that the page stays fully visible until
 * it is full, and then waits for the page to go. The second test starts a battle from home and
 * follows the one WayBar, which may pause but not fall back.
 */
using Fortress.Game;

namespace Fortress.Tests.Game;

/// <summary>The bars on the way in, into a battle, and home again.</summary>
[Collection(nameof(GameRun))]
public class BattleLoadingTests
{
    [Fact]
    public void Loading_bars_never_stand_still_and_are_full_before_their_page_leaves()
    {
        using GameRun game = GameRun.Start(player => player.SkipTutorial(), battle: new ScriptedBattle().Space);
        game.Tap(Labels.Account.Guest);
        Watch<LoadPage>(game, page => page.Bar);
        Enter(game, Scenes.Game);
        Watch<VersusPage>(game, page => page.LoadBar);
        Enter(game, Scenes.Home);
        Watch<LoadPage>(game, page => page.Bar);
    }

    [Fact]
    public void On_the_way_into_a_battle_one_bar_fills_once()
    {
        using GameRun game = GameRun.StartAtHome(battle: new ScriptedBattle().Space);
        game.Tap(Labels.Home.Battle);
        game.Until(() => game.Stage.Find(nameof(WayBar)) is { Shown: true });
        // The bar is looked up by name at every glance, so another object may take over on the
        // way, provided it doesn't show less.
        for (float last = 0; last < 1; game.Pass(.05f))
        {
            var bar = (Bar)game.Stage.Find(nameof(WayBar))!;
            Assert.True(bar is { Shown: true } && bar.Value >= last, $"It goes back from {last:0%} to {bar.Value:0%}.");
            last = bar.Value;
        }
    }

    /// <summary>
    /// Waits until the new scene is there, so that Watch finds its page.
    /// </summary>
    static void Enter(GameRun game, string scene)
    {
        game.Stage.Load(scene);
        game.Until(() => game.Stage.Scene!.Name == scene);
    }

    static void Watch<T>(GameRun game, Func<T, Bar> barOf) where T : SceneObject
    {
        const float glance = .25f;
        var page = (T)game.Stage.Find(typeof(T).Name)!;
        Bar bar = barOf(page);
        // Starting at -1 lets an empty bar pass the first glance; after that an equal value fails.
        for (float last = -1; bar.Value < 1; game.Pass(glance))
        {
            Assert.True(page is { Active: true, Scale: 1 } && bar.Parent!.Opacity == 1, $"{page.Name} leaves at {bar.Value:0%}.");
            Assert.True(bar.Value > last, $"{page.Name} stands still at {last:0%}.");
            last = bar.Value;
        }
        game.Until(() => !page.Active);
    }
}
