/*
 * Plays the card room against a local server and checks that the game shows what the server has
 * stored. Start prepares the player and goes from home into the room; Open, OpenCard and Upgrade
 * then tap their way to a card, and ChooseForSuperCards does so for super cards. These helpers do
 * not wait for the server's answer, so a test lets time pass before it compares. AssertAlike
 * compares the game's card page with the stored player, and Stored gives that player for checks of
 * exact numbers.
 */
using Fortress.Game;
using Fortress.LocalServer;
using Fortress.Rules;

namespace Fortress.Tests.Game;

[Collection(nameof(GameRun))]
public class CardRoomTests
{
    const string Upgraded = "Successfully_CardUpgraded";

    [Fact]
    public void A_card_rises_for_coins_and_the_player_with_it()
    {
        using GameRun game = Start(player => (player.Coin, player.Cards["ECHD"].Copies) = (500, 7));
        // One rise costs 50 coins and 5 copies here (500 to 450, 7 to 2) and brings 25 experience;
        // the other tests count on the same numbers.
        Upgrade(game, "ECHD");
        game.Until(() => game.IsFree(Labels.Game.Continue));
        Assert.Equal("10/2", ((Copies)Room(game).Upgrades.UPpage.Find(nameof(Copies))!).Bar.Label.Value);
        game.Tap(Labels.Game.Continue);
        game.Pass(4);
        AssertAlike(game);
        Assert.Equal((450, 2, 2, 25), (Stored(game).Coin, Stored(game).Cards["ECHD"].Copies, Stored(game).Cards["ECHD"].Level, Stored(game).Experience));

        // The home screen keeps its figures in MainData, not in the CardPageData compared above,
        // so they are checked on their own.
        game.Tap(Labels.Home.Here);
        game.Until(() => game.Stage.Scene!.Name == Scenes.Home);
        Assert.Equal((450, 25f), (game.World.Assets.MainData.coin, game.World.Assets.MainData.levelRate));
    }

    /// <summary>The server agrees while the finger is down for the second time.</summary>
    [Fact]
    public void Whoever_taps_twice_lets_a_card_rise_once()
    {
        using GameRun game = Start(player => (player.Coin, player.Cards["ECHD"].Copies) = (500, 50));
        Upgrade(game, "ECHD");
        SceneObject button = Room(game).InfoPage.Page!.Find(nameof(UpgradeButton))!;
        // The point is worked out while the button is still there. The raw hand then presses on
        // that spot, whatever has happened to the page by the time the finger lifts.
        SKPoint at = button.MatrixToCanvas.MapPoint(button.Width / 2, button.Height / 2);
        game.Pass(.05f);
        game.Stage.Hand.Down(at.X, at.Y);
        game.Pass(.1f);
        game.Stage.Hand.Up(at.X, at.Y);
        game.Pass(5);
        AssertAlike(game);
        // 500 coins and 50 copies are far more than one rise costs, so the second tap is not
        // stopped by a lack of either.
        Assert.Equal((450, 2), (Stored(game).Coin, Stored(game).Cards["ECHD"].Level));
    }

    [Fact]
    public void Gems_pay_what_the_coins_do_not_and_a_new_level_is_celebrated()
    {
        using GameRun game = Start(player => (player.Coin, player.Gem, player.Cards["ECHD"].Copies, player.Experience) = (10, 5, 5, 80));
        // A rise costs 50 coins and the player has 10, so 4 of the 5 gems pay for the missing 40.
        // The experience goes from 80 to 105, which is level 2 with 5 left over.
        Upgrade(game, "ECHD");
        game.Pass(1);
        game.Tap(Room(game).NotEnough.Find(nameof(BuyButton))!);
        game.Tap(Labels.Game.Continue);
        game.Until(() => game.Reads("شما به سطح 2 ارتقاء یافتید"));
        game.Pass(5);
        AssertAlike(game);
        Assert.Equal((0, 1, 2, 5), (Stored(game).Coin, Stored(game).Gem, Stored(game).Level, Stored(game).Experience));
    }

    [Fact]
    public void Whoever_goes_home_with_a_new_level_is_congratulated_first()
    {
        using GameRun game = Start(player => (player.Coin, player.Cards["ECHD"].Copies, player.Experience) = (500, 50, 80));
        Upgrade(game, "ECHD");
        game.Tap(Labels.Game.Continue);
        // Home is tapped half a second after the card's page is left, while the congratulation is
        // still to come; the way home has to wait until that has been confirmed.
        game.Pass(.5f);
        game.Tap(Labels.Home.Here);
        game.Until(() => Room(game).Level.UPLevelPage.Shown);
        game.Tap(Labels.Game.Continue);
        game.Until(() => game.Stage.Scene!.Name == Scenes.Home);
    }

    [Fact]
    public void Who_lacks_gems_as_well_as_coins_is_led_to_some_and_back()
    {
        using GameRun game = Start(player => (player.Coin, player.Gem, player.Cards["ECHD"].Copies) = (10, 3, 5));
        // The missing 40 coins would cost 4 gems and the player has 3, so the purchase leads to
        // the shop instead.
        Upgrade(game, "ECHD");
        game.Pass(1);
        game.Tap(Room(game).NotEnough.Find(nameof(BuyButton))!);
        game.Tap(Labels.Shop.Yes);
        game.Tap("کیسه الماس");
        // Confirming the bought gems must bring the player back to the card room, where the
        // purchase began.
        game.Tap(Labels.Game.Continue);
        game.Until(() => game.Stage.Scene!.Name == Scenes.Cards);
    }

    /// <summary>A high level of a card brings a new player further than the next level.</summary>
    [Fact]
    public void Whoever_rises_two_levels_at_once_is_congratulated_on_the_last()
    {
        using GameRun game = Start(player => (player.Coin, player.Cards["ECHD"].Level, player.Cards["ECHD"].Copies) = (100_000, 17, 950));
        Upgrade(game, "ECHD");
        game.Tap(Labels.Game.Continue);
        game.Until(() => Room(game).Level.UPLevelPage.Shown);
        game.Pass(5);
        AssertAlike(game);
        // Makes sure that more than one level was gained; otherwise the text checked next would
        // prove nothing about the last one.
        Assert.True(Stored(game).Level > 2);
        Assert.True(game.Reads($"شما به سطح {Stored(game).Level} ارتقاء یافتید"));
        game.Tap(Labels.Game.Continue);
        game.Pass(10);
        // Ten seconds later no second congratulation, for a level passed on the way, may have
        // followed.
        Assert.False(Room(game).Level.UPLevelPage.Shown);
    }

    /// <summary>Whatever happens to the answer, the player has what the server says, and can go on.</summary>
    [Theory]
    [InlineData(Prank.Late)]
    [InlineData(Prank.Doubled)]
    [InlineData(Prank.Lost)]
    public void An_upgrade_is_neither_lost_nor_made_twice(Prank prank)
    {
        using GameRun game = Start(player => (player.Coin, player.Cards["ECHD"].Copies, player.Cards["ZUS"].Copies) = (500, 5, 5));
        // The prank has to be set before the upgrade, for it acts on the server's answer to it.
        game.Wires.Play(prank, Upgraded);
        Upgrade(game, "ECHD");
        // Long enough for the game to come right again even where the answer is lost.
        game.Pass(25);
        AssertAlike(game);
        Assert.Equal(2, Stored(game).Cards["ECHD"].Level);
        game.Tap(Labels.Game.Continue);
        game.Pass(1);

        Upgrade(game, "ZUS");
        game.Tap(Labels.Game.Continue);
        game.Pass(4);
        AssertAlike(game);
        // Two rises at 50 coins each leave 400 of 500: the first was paid once, and the game could
        // still make the second.
        Assert.Equal((400, 2), (Stored(game).Coin, Stored(game).Cards["ZUS"].Level));
    }

    [Fact]
    public void A_card_of_the_deck_is_found_among_all_and_an_empty_place_leads_nowhere()
    {
        using GameRun game = Start(player => player.AttackDeck[0] = "");
        // Place 0 has been emptied by the preparation, while place 3 holds Zeus.
        IReadOnlyList<DeckCard> deck = ((DeckBox)Room(game).Find(nameof(DeckBox))!).Places;
        game.Tap(deck[0]);
        game.Pass(1);
        Assert.Null(Room(game).Taps.PopUp);
        game.Tap(deck[3]);
        game.Pass(1);
        Assert.Equal(Cards.Find("ZUS"), Room(game).Taps.PopUp?.Card);
    }

    [Fact]
    public void Whoever_taps_a_card_twice_sees_its_pop_up()
    {
        using GameRun game = Start(_ => { });
        for (int taps = 0; taps < 2; taps++)
        {
            // The taps are only a tenth of a second apart, so the second comes while the first is
            // still being dealt with; it must not close the pop-up again.
            game.Tap(Room(game).Grid.Slots[0]);
            game.Pass(.1f);
        }
        Assert.NotNull(Room(game).Taps.PopUp);
    }

    /// <summary>In a long frame both taps come at once.</summary>
    [Fact]
    public void Whoever_taps_a_card_and_then_beside_all_is_left_with_no_pop_up()
    {
        using GameRun game = Start(_ => { });
        game.Tap(Room(game).Grid.Slots[0]);
        // No frame passes between the tap and the closing. The check searches the room itself, so
        // a pop-up that was left behind there would be found.
        Room(game).Taps.Close();
        game.Pass(1);
        Assert.Null(Room(game).Find(nameof(CardPopUp)));
    }

    [Fact]
    public void Super_cards_fill_a_card_up_to_its_next_level()
    {
        using GameRun game = Start(player => (player.Cards["ECHD"].Copies, player.SuperCards[Rarity.Epic]) = (2, 48));
        ChooseForSuperCards(game);
        // The card has 2 copies and needs 5 to rise, so 3 of the 48 super cards are offered and 45
        // remain, on the server and in the game's own record.
        game.Tap("+3");
        game.Tap(Labels.Game.Continue);
        game.Pass(1);
        AssertAlike(game);
        Assert.Equal((5, 45, 45), (Stored(game).Cards["ECHD"].Copies, Stored(game).SuperCards[Rarity.Epic], Server.MagicalObjects_Data!.EpicSuperCards));
    }

    internal static GameRun Start(Action<Player> prepare, DirectoryInfo? home = null) => Enter(GameRun.StartAtHome(prepare, home));

    /// <summary>
    /// The scene's name is checked first, because only the card room is sure to have the load page
    /// that is looked up after it. Tests that start their game in another way can enter from here.
    /// </summary>
    internal static GameRun Enter(GameRun game)
    {
        game.Tap(Labels.Home.Cards);
        game.Until(() => game.Stage.Scene!.Name == Scenes.Cards && !game.Stage.Scene.Find(nameof(RoomLoadPage))!.Shown);
        return game;
    }

    /// <summary>
    /// Needs a player who has signed in, since the id comes from the running client.
    /// </summary>
    internal static Player Stored(GameRun game) => game.Server.Player(Server.Instance!.Quintar_ID!);

    internal static CardRoom Room(GameRun game) => (CardRoom)game.Stage.Scene!.Find(nameof(CardRoom))!;

    internal static GameRun Open(GameRun game, string card)
    {
        GridCard slot = Room(game).Grid.Slots[Cards.Find(card)!.Index];
        // The card has to be scrolled into view and come to rest before it can be tapped; hence
        // the half second.
        Room(game).Grid.ScrollTo(slot, into: 80);
        game.Pass(.5f);
        game.Tap(slot);
        return game;
    }

    internal static void OpenCard(GameRun game, string card) => Open(game, card).Tap(Labels.Cards.Info);

    internal static void Upgrade(GameRun game, string card)
    {
        OpenCard(game, card);
        game.Tap(Labels.Cards.Upgrade);
    }

    /// <summary>Asks for super cards to be added to Echidna.</summary>
    internal static void ChooseForSuperCards(GameRun game)
    {
        game.Tap(Labels.Cards.SuperCard);
        game.Tap(Labels.Of(Rarity.Epic));
        game.Tap(Labels.Cards.Use);
        game.Tap("اکیدنا");
    }

    /// <summary>Game and server tell the same of every card, and of the purse.</summary>
    internal static void AssertAlike(GameRun game)
    {
        CardPageData shown = game.World.Assets.CardPageData;
        Player stored = Stored(game);
        // The stored player goes through the same JSON and the same class as a real answer, so
        // both sides are compared in the form the game reads.
        var told = KeyedRecord.Read<MyCardClass>(Records.CardList(stored).ToJsonString());
        foreach (Card card in Cards.All)
        {
            Assert.Equal((told.Text(card.Key), told[card, "cardAmount"]), (shown.Text(card.Key), shown[card, "cardAmount"]));
            // The field's name stands in both tuples so that a failure tells which value differs.
            Assert.All(card.Stats, stat => Assert.Equal((stat.Field, told[card, stat.Field]), (stat.Field, shown[card, stat.Field])));
        }
        Assert.Equal((stored.Coin, stored.Gem, stored.Level, (float)stored.Experience), (shown.coin, shown.gem, shown.level, shown.levelRate));
    }
}
