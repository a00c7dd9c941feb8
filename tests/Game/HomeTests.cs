/*
 * Checks what the home screen shows after a sign-in, how cups and coins are counted up after a
 * battle, and who may go into one. Most tests start at the account screen and use ComeIn to reach
 * home with the server's data loaded. Two of them skip it on purpose, to tap Battle before the
 * server has told of the army.
 */
using Fortress.Game;
using Fortress.Rules;

namespace Fortress.Tests.Game;

/// <summary>
/// The tests read and change static state such as Server.DSJson1, so classes of this collection
/// must not run at the same time.
/// </summary>
[Collection(nameof(GameRun))]
public class HomeTests
{
    [Fact]
    public void Home_shows_what_the_player_has_and_counts_the_cups_of_a_battle()
    {
        using var game = GameRun.Start(player =>
        {
            (player.Coin, player.Cup, player.Level) = (12450, 1399, 14);
            player.Chest(1, "NormalChestCup1");
            player.Chest(3, "ScarceChestCup2");
        });
        ComeIn(game);
        string[] shown = ["12450", "1399", "14", "زمین بازی 7: قلعه‌ی سیاه", "5 دقیقه", "زمین بازی 1", "12 ساعت", "زمین بازی 2"];
        Assert.All(shown, words => Assert.True(game.Reads(words), words));

        // 1399 is the last cup of arena 7. Thirty more lead into arena 8, so the number and the
        // arena's name both have to change.
        game.World.Assets.MainData.new_Cup = 1429;
        game.Until(() => game.Reads("1429") && game.Reads("زمین بازی 8: جنگل چوبی"));
        Assert.Equal(1429, Server.DSJson1!.cup);
    }

    [Fact]
    public void At_the_highest_level_no_experience_is_asked_for()
    {
        using GameRun game = GameRun.StartAtHome(player => player.Level = Tables.Player.HighestLevel);
        game.Until(() => game.Reads(Labels.Cards.Highest));
        game.Tap(Labels.Cards.AllCards);
        game.Until(() => game.Stage.Scene!.Name == Scenes.Cards && game.Reads(Labels.Cards.Highest));
    }

    [Fact]
    public void The_coins_of_a_battle_reach_the_purse_once()
    {
        using var game = GameRun.Start(player => player.Coin = 100);
        ComeIn(game);
        // The purse gets the 30 coins at once, while CoinRW tells home how many to count up on the
        // screen. It must end at 0 and the sum at 130, not 160.
        game.World.Assets.Purse.Add(coins: 30);
        game.World.Assets.MainData.CoinRW = 30;
        game.Pass(.5f);
        Assert.True(game.Reads("100"));
        // The last of them is still in the air.
        game.Pass(1);
        Assert.False(game.Reads("100") || game.Reads("130"));
        game.Until(() => game.Reads("130"));
        game.Pass(2);
        Assert.Equal((130, 130, 0), (game.World.Assets.MainData.coin, Server.DSJson1!.coin, game.World.Assets.MainData.CoinRW));
    }

    /// <summary>
    /// An empty name in the first place leaves the deck one card short.
    /// </summary>
    [Theory]
    [InlineData("ECHDCard", true)]
    [InlineData("", false)]
    public void Only_six_cards_go_into_battle(string first, bool goes)
    {
        using var game = GameRun.Start(player => (player.PassedTutorial, player.AttackDeck[0]) = (true, first));
        // A plain scene takes the place of the battle, as only the change of scene matters here.
        game.Stage.Scenes[Scenes.Game] = () => new FirstPicture();
        ComeIn(game);
        game.Tap(Labels.Home.Battle);
        game.Pass(3);
        Assert.Equal(goes, game.Stage.Scene!.Name == Scenes.Game);
        Assert.Equal(!goes, game.Reads(Messages.Home.BattleDeck_NotFullError.Text));
    }

    /// <summary>The server tells of the army when the player has tapped already.</summary>
    [Fact]
    public void Whoever_lacks_a_card_is_still_told_so_on_the_way_into_a_battle()
    {
        using var game = GameRun.Start(player => player.PassedTutorial = true);
        game.Wires.Slow["GetBDFull"] = 2;
        game.Tap(Labels.Account.Guest);
        game.Tap(Labels.Home.Battle);
        // Makes sure that Battle was tapped before the list arrived; otherwise the test would
        // prove nothing.
        Assert.Null(Server.BD_Full_List);
        game.Tap(Messages.Home.BattleDeck_NotFullError.Buttons[0]);
        game.Tap(Labels.Home.Battle);
        game.Until(() => game.Reads(Messages.Home.BattleDeck_NotFullError.Text));
        Assert.Equal(Scenes.Home, game.Stage.Scene!.Name);
    }

    [Fact]
    public void Whoever_is_faster_than_the_servers_word_about_the_army_fights_all_the_same()
    {
        using var game = GameRun.Start(player => player.SkipTutorial());
        // The list never arrives here, so the battle has to start without it.
        game.Wires.Play(Prank.Lost, "List_BDFull");
        game.Tap(Labels.Account.Guest);
        game.Tap(Labels.Home.Battle);
        game.Until(() => TurnController.StartedTurn);
    }

    /// <summary>
    /// Both ends of the road belong to an arena: 0 to the first and 5000 to the last. One cup
    /// beyond either end gives none, and the number is then null.
    /// </summary>
    [Theory]
    [InlineData(-1, null)]
    [InlineData(0, 1)]
    [InlineData(199, 1)]
    [InlineData(200, 2)]
    [InlineData(4799, 24)]
    [InlineData(5000, 25)]
    [InlineData(5001, null)]
    public void Cups_lead_to_an_arena(int cups, int? arena) => Assert.Equal(arena, new MainData(new()) { cup = cups }.Arena?.Number);

    static void ComeIn(GameRun game)
    {
        game.Tap(Labels.Account.Guest);
        // Waits for the list of the army as well as for the sign-in, so a later tap on Battle is
        // judged by known cards.
        game.Until(() => Server.IsLoad && Server.BD_Full_List is not null);
        game.Pass(1);
    }
}
