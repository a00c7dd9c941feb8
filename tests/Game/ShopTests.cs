/*
 * Buys coins, offers and chests in a running shop and checks that a purchase is paid once,
 * whatever happens to the request or its answer. Start goes from home into the shop by way of
 * Enter, Buy opens the page of a thing and presses its button, and Have counts what the player
 * owns on the server. Slow holds requests back and Play spoils answers, so both have to be called
 * before Buy. Other tests cover what the shelves show when offers come late, run out or pass
 * midnight.
 */
using Fortress.Game;
using Fortress.LocalServer;
using Fortress.Rules;

namespace Fortress.Tests.Game;

/// <summary>
/// Server_Shop_Scenes and Server keep static state, and the shared collection stops xUnit from
/// running these tests at the same time as others in it.
/// </summary>
[Collection(nameof(GameRun))]
public class ShopTests
{
    /// <summary>
    /// The names by which the stands are found, and the cases that Buy tells apart. What is neither
    /// CoinBag nor Chest counts as an offer: Offer1 is the first of the day and costs nothing,
    /// Offer2 is the second and costs coins.
    /// </summary>
    const string CoinBag = "CoinBag", CardOffer = "Offer2", FreeOffer = "Offer1", Chest = "TurquoiseChest";

    /// <summary>
    /// Single throws if the table has no such pack or two of them, so a changed table fails here
    /// and not with a wrong sum later.
    /// </summary>
    internal static readonly CoinPack Bag = Tables.Shop.CoinPacks.Single(pack => pack.Name == CoinBag);
    static readonly ShopChest Great = Tables.Chests.ShopChests.Single(chest => chest.Name == Chest);
    static readonly ShopChestContents InGreat = Tables.Chests.ShopContents.First(contents => contents.Type == Great.Type);

    static readonly string Refusal = Messages.Shop.Purchase_Error.Text;

    static readonly Fortress.Game.Request[] Requests =
        [Server_Shop_Scenes.BuyPack, Server_Shop_Scenes.BuyOffer, Server_Shop_Scenes.BuyOfferWithGem, Server_Shop_Scenes.BuyChest];

    /// <summary>
    /// The events that answer a purchase. Mishaps and Play take them by name, apart from the
    /// requests above.
    /// </summary>
    static readonly string[] Words = ["Successfully_BuyCoin", "Successfully_BuyDayliOffer", "RewardsChestShop"];

    /// <summary>
    /// Four cases for each mishap. The names are strings, so the array of strings can serve as an
    /// array of objects.
    /// </summary>
    public static IEnumerable<object[]> Purchases =>
        from way in Mishaps.All
        from thing in new[] { CoinBag, CardOffer, FreeOffer, Chest }
        select new[] { thing, way };

    [Theory]
    [MemberData(nameof(Purchases))]
    public void What_the_server_sells_is_paid_once_and_never_called_a_failure(string thing, string way)
    {
        using GameRun game = Start(player => (player.Coin, player.Gem) = (5000, 500));
        (int coins, int gems, int copies) = Have(game);
        // Set after Start, so that the way into the shop is undisturbed and the mishap meets the
        // purchase.
        Mishaps.Befall(game, way, Requests, Words);
        Buy(game, thing);
        PassWithoutRefusal(game, 30);

        game.AssertAlike();
        DayOffer[] offers = game.Player().Shop.Offers;
        // Buy presses three times, yet the price is taken off once. For the bag the coins grow by
        // Bag.Coins, the gems shrink by Bag.Gems and the cards stay. The free offer gives coins
        // and takes nothing.
        Assert.Equal(thing switch
        {
            CoinBag => (coins + Bag.Coins, gems - Bag.Gems, copies),
            CardOffer => (coins - offers[1].Price, gems, copies + offers[1].Amount),
            Chest => (coins + InGreat.Coins, gems - Great.Gems, copies + InGreat.Cards),
            _ => (coins + offers[0].Amount, gems, copies),
        }, Have(game));
        // A stand that still waited would show a purchase under way that has long been settled.
        Assert.DoesNotContain(Room(game).Stands, stand => stand.IsAwaited);
        Assert.Equal(thing == Chest, game.Stage.Scene!.Find(nameof(RevealPage)) is RevealPage { Step: 1 });
    }

    [Fact]
    public void An_offer_says_the_whole_name_of_its_card()
    {
        // The card's name goes along as the message, so a failure says which of them doesn't fit.
        foreach (Card card in Cards.All)
            Assert.False(GameRun.Find(new OfferStand(new Offer(2, card, 15, 90)), card.NameFa)!.IsCut, card.Name);
    }

    /// <summary>The player has spent it on another machine.</summary>
    [Theory]
    [InlineData(CoinBag)]
    [InlineData(CardOffer)]
    public void What_the_server_refuses_costs_nothing_and_the_player_is_told_once(string thing)
    {
        using GameRun game = Start(player => (player.Coin, player.Gem) = (5000, 500));
        // The game still shows 5000 coins and 500 gems and lets the player buy; the server has 1
        // and 2 and must refuse.
        game.Server.Change(Server.Instance!.Quintar_ID!, player => (player.Coin, player.Gem) = (1, 2));
        Buy(game, thing);
        game.Until(() => game.Reads(Refusal));
        game.AssertAlike();
        Assert.Equal((1, 2), (game.Player().Coin, game.Player().Gem));
        game.Tap("باشه");
        // The button was pressed three times, but after the first message has been closed no other
        // may follow.
        PassWithoutRefusal(game, 30);
    }

    [Fact]
    public void Whoever_looks_again_at_an_offer_on_its_way_sees_that_it_is_bought()
    {
        using GameRun game = Start(player => player.Coin = 5000);
        Slow(game, 3);
        Buy(game, CardOffer);
        game.Tap(game.Stage.Scene!.Find("Close")!);
        game.Pass(.6f);
        game.Tap(Room(game).Find(CardOffer)!);
        // Searched on the offer's page alone, so that the same word on a stand doesn't count.
        game.Until(() => GameRun.Find(game.Stage.Scene!.Find(nameof(OfferPage)), Labels.Shop.Bought) is not null);
    }

    [Fact]
    public void Whoever_buys_two_things_at_once_gets_both_and_can_leave_when_they_are_there()
    {
        using GameRun game = Start(player => (player.Coin, player.Gem) = (5000, 100));
        Slow(game, 3);
        // Noted before anything is bought, as the sum at the end needs the price that was asked.
        int price = game.Player().Shop.Offers[1].Price;
        Buy(game, CoinBag);
        game.Pass(1);
        Room(game).ScrollTo(0);
        Buy(game, CardOffer);
        game.Tap(game.Stage.Scene!.Find("Close")!);
        game.Tap(Labels.Home.Here);
        // Both answers take three seconds, so the player has to wait on this page before home
        // opens.
        Assert.True(game.Stage.Scene!.Find(nameof(LeavingPage))!.Shown);
        game.Until(() => game.Stage.Scene!.Name == Scenes.Home);
        game.AssertAlike();
        Assert.Equal((5000 + Bag.Coins - price, 100 - Bag.Gems), (game.World.Assets.MainData.coin, game.World.Assets.MainData.gem));
    }

    /// <summary>
    /// The gems are enough for either thing alone. While the bag is on its way the game must
    /// already count its price as spent, and so turn the chest down by itself.
    /// </summary>
    [Fact]
    public void Whoever_can_pay_only_the_first_of_two_things_doesnt_get_the_other()
    {
        using GameRun game = Start(player => player.Gem = Great.Gems);
        Slow(game, 3);
        Buy(game, CoinBag);
        game.Pass(1);
        Buy(game, Chest);
        // This is the shop's own page for too few gems, which shows that no request for the chest
        // was needed.
        game.Tap(Messages.Shop.Error_ChestShop_MassagePage.Buttons[0]);
        game.Pass(5);
        game.AssertAlike();
        Assert.Equal((Great.Gems - Bag.Gems, false), (game.Player().Gem, game.Reads(Messages.Home.DisconnectError_MassagePage.Text)));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Whoever_loses_the_game_after_the_tap_finds_the_purchase_made_or_not_but_never_half(bool arrives)
    {
        // Expects the whole purchase if the request reached the server, and otherwise none of it:
        // 5000 coins and 500 gems as before.
        DirectoryInfo home = Scratch.Folder();
        (int coins, int gems) = arrives ? (5000 + Bag.Coins, 500 - Bag.Gems) : (5000, 500);
        using (GameRun game = Start(player => (player.Coin, player.Gem) = (5000, 500), home))
        {
            Play(game, Prank.Lost);
            if (!arrives)
                Slow(game, 100);
            Buy(game, CoinBag);
            game.Pass(1);
            // The line breaks while the purchase is open. The game can't know how it ended, so it
            // may speak of the connection but not of a refusal.
            game.Server.DropConnections();
            game.Pass(5);
            Assert.True(game.Reads(Messages.Home.DisconnectError_MassagePage.Text));
            Assert.False(game.Reads(Refusal));
        }
        // Starts on the same folder without preparing the player anew, so the purse is the one
        // that the first run left.
        using (GameRun game = GameRun.Start(home: home))
        {
            game.Until(() => Server.IsLoad);
            Enter(game);
            game.AssertAlike();
            Assert.Equal((coins, gems), (game.Player().Coin, game.Player().Gem));
        }
    }

    /// <summary>The page that the first tap opens can have its price wherever the finger comes down next.</summary>
    [Fact]
    public void Whoever_taps_again_and_again_buys_nothing_that_has_come_meanwhile()
    {
        using GameRun game = Start(player => player.Gem = 500);
        SceneObject stand = Room(game).Find(CoinBag)!;
        ((ScrollView)Room(game).Find(nameof(ScrollView))!).ScrollTo(stand, into: 200);
        game.Tap(stand);
        // These taps come .2, .4 and .6 seconds after the page was opened, and none may buy. In
        // Buy a first tap after .6 seconds does count, so here it is the taps before it that put
        // the button off.
        for (int taps = 0; taps < 3; taps++)
        {
            game.Pass(.2f);
            game.Tap(game.Stage.Scene!.Find(nameof(BuyButton))!);
        }
        // Whoever knows the place needn't wait for longer.
        game.Pass(.27f);
        Assert.Equal(500, game.Player().Gem);
        game.Tap(game.Stage.Scene!.Find(nameof(BuyButton))!);
        game.Pass(1);
        // Exactly one price is gone, which also rules out that one of the early taps was carried
        // out later.
        Assert.Equal(500 - Bag.Gems, game.Player().Gem);
    }

    [Fact]
    public void Gems_pay_what_the_coins_do_not()
    {
        using GameRun game = Start(player => (player.Coin, player.Gem) = (10, 500));
        // The gems for what is lacking when the 10 coins are used first; both are asserted below,
        // with no coins left.
        int gems = Levels.GemsFor(game.Player().Shop.Offers[1].Price, 10);
        Buy(game, CardOffer);
        game.Pass(1);
        game.Tap(game.Stage.Scene!.Find(nameof(CoinsShortPage))!.Find(nameof(BuyButton))!);
        game.Until(() => game.Reads(Labels.Shop.Bought));
        game.AssertAlike();
        Assert.Equal((0, 500 - gems), (game.Player().Coin, game.Player().Gem));
    }

    /// <summary>The server takes whatever the coins lack, and these were spent on another machine.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Nobody_pays_more_gems_than_the_button_says(bool isTold)
    {
        using GameRun game = Start(player => (player.Coin, player.Gem) = (100, 500));
        // What the offer costs in gems once the coins are gone; the button at first names less, as
        // the game still counts on 100 coins.
        int price = game.Player().Shop.Offers[1].Price, gems = Levels.GemsFor(price, 0);
        Buy(game, CardOffer);
        game.Server.Change(Server.Instance!.Quintar_ID!, player => player.Coin = 0);
        // Either the game asks and hears of the empty purse before the player pays, or it learns
        // of it through the attempt. Both ways must lead to a second question.
        if (isTold)
            game.Stage.Scene!.Components.OfType<Server_Shop_Scenes>().Single().HowThingsStand.Ask();
        // Waits until the button names this sum before pressing it, so that a wrong or missing
        // price stops the test.
        void Pay(int said)
        {
            game.Until(() => game.Reads(string.Format(Labels.Shop.PayBoth, said)));
            game.Pass(1);
            game.Tap(game.Stage.Scene!.Find(nameof(CoinsShortPage))!.Find(nameof(BuyButton))!);
        }
        Pay(Levels.GemsFor(price, 100));
        // The first press has bought nothing, or the page wouldn't ask again with the higher sum.
        // This one agrees to it.
        Pay(gems);
        game.Until(() => game.Reads(Labels.Shop.Bought));
        game.AssertAlike();
        Assert.Equal(500 - gems, game.Player().Gem);
    }

    /// <summary>An offer that would fill a card up finds it complete already.</summary>
    [Fact]
    public void Only_cards_with_room_for_more_are_for_sale()
    {
        using GameRun game = Start(player =>
        {
            // STR gets one offer for exactly the room that is left and one for a card less. Since
            // HRP is at the highest level, it has no room at all.
            int room = player.RoomFor(Cards.Find("STR")!);
            player.Cards["HRP"].Level = Levels.Highest;
            // Dated today, so that the offers below pass for those of this day.
            player.Shop.Day = DateOnly.FromDateTime(GameClock.Start.LocalDateTime);
            player.Shop.Offers =
            [
                new(Tables.Shop.DailyOffers.Names.NothingToSell, 0), new("STRcard", room, 70), new("STRcard", room - 1, 70),
                new("HRPcard", 1, 70), new("ANAcard", 1, 70), new("HRPcard", 9, 70) { IsBought = true },
            ];
        });
        Ware[] stands = Room(game).Stands[..6];
        // What was bought is still shown as it was sold.
        Assert.NotNull(GameRun.Find(stands[5], Cards.Find("HRP")!.NameFa));
        // In order: nothing to sell has no price; STR with the whole room counts as complete and
        // shows 0; with one card less it costs 70; HRP is full and shows 0; ANA costs 70; what was
        // bought has no price any more.
        Assert.Equal([null, "0", "70", "0", "70", null], stands.Select(stand => (stand.Find(nameof(PriceButton)) as PriceButton)?.Label.Value));
        // A price of 0 on a complete card must not be worded as a gift.
        Assert.False(game.Reads(Tables.Shop.DailyOffers.Texts.Free));
        // The three stands without anything to buy answer a tap with a message. It is closed each
        // time, or it would cover the next stand.
        foreach (Ware full in (Ware[])[stands[0], stands[1], stands[3]])
        {
            game.Tap(full);
            game.Tap(Messages.Shop.AmountOfCardsisOver_MassagePage.Buttons[0]);
            game.Pass(.5f);
        }
    }

    /// <summary>What an earlier visit has left behind.</summary>
    [Fact]
    public void The_shop_opens_again_and_also_after_a_visit_without_network()
    {
        using GameRun game = Start();
        for (int visit = 0; visit < 2; visit++)
        {
            game.Tap(Labels.Home.Here);
            game.Until(() => game.Stage.Scene!.Name == Scenes.Home);
            // The static flag outlives a visit. The first round enters with it set, as after a
            // good connection, the second with it cleared, as after a visit without network.
            Server_Shop_Scenes.IsConnected_ShopServer = visit == 0;
            Enter(game);
            game.Pass(2);
            // Exactly six: fewer would mean that the offers didn't come, more that those of the
            // last visit were kept.
            Assert.Equal(6, Room(game).Stands.OfType<OfferStand>().Count());
            Assert.False(game.Reads(Messages.Home.DisconnectError_MassagePage.Text));
        }
    }

    /// <summary>They lie above the gems.</summary>
    [Fact]
    public void Whoever_comes_for_gems_finds_them_also_when_the_offers_come_late()
    {
        using GameRun game = GameRun.StartAtHome();
        game.Wires.Play(Prank.Late, "DailyOffer");
        game.Stage.Scene!.Find(nameof(HomePage))!.Components.OfType<ScenesLoadController>().Single().GoToGems(1);
        game.Until(() => game.Stage.Scene!.Name == Scenes.Shop && !game.Stage.Scene.Find(nameof(RoomLoadPage))!.Shown);
        Assert.NotNull(Room(game).Find(FreeOffer));
        // Time for the list to arrive at the gems after the offers have taken their place above
        // them.
        game.Pass(1);
        Assert.True(game.IsFree(Tables.Shop.GemPacks[^1].TitleFa));
    }

    [Fact]
    public void Offers_that_come_late_push_nothing_down()
    {
        using GameRun game = GameRun.StartAtHome();
        game.Wires.Play(Prank.Late, "DailyOffer");
        game.Tap(Labels.Home.Shop);
        // Measured on the canvas and not within the list, so it shows whether the chest moves
        // before the player's eyes.
        float Height() => Room(game).Find(Chest)!.MatrixToCanvas.MapPoint(0, 0).Y;
        game.Until(() => game.Stage.Scene!.Name == Scenes.Shop && Room(game).Find(Chest) is not null);
        float before = Height();
        Assert.Null(Room(game).Find(FreeOffer));
        game.Until(() => Room(game).Find(FreeOffer) is not null);
        Assert.Equal(before, Height());
    }

    /// <summary>It is asked before each gift, and mostly has nothing new to tell.</summary>
    /// <param name="from">Where the player begins to scroll: the list glides on, or springs back from its end.</param>
    [Theory]
    [InlineData(0)]
    [InlineData(10_000)]
    public void The_shelves_glide_on_when_the_server_has_told_how_things_stand(float from)
    {
        using GameRun game = Start();
        game.Pass(1);
        Room(game).ScrollTo(from);
        game.Stage.Hand.Down(100, 1500);
        // Eleven moves of 60 units, a frame apart, give the list the speed with which it glides on
        // after the finger is lifted.
        for (float y = 1500; y >= 900; y -= 60)
        {
            game.Stage.Hand.Move(100, y);
            game.Pass(1 / 60f);
        }
        game.Stage.Hand.Up(100, 900);
        game.Stage.Scene!.Components.OfType<Server_Shop_Scenes>().Single().HowThingsStand.Ask();
        game.Pass(.2f);
        var list = (ScrollView)Room(game).Market;
        // Taken .2 seconds after the question, when its answer may have been worked in. If that
        // had stopped the list, the position would be the same .2 seconds later; a difference of
        // up to 1 doesn't count as movement.
        float before = list.Position;
        game.Pass(.2f);
        Assert.NotEqual(before, list.Position, 1f);
    }

    /// <summary>The server knows them by their places alone.</summary>
    [Fact]
    public void Nobody_can_buy_an_offer_of_yesterday()
    {
        using GameRun game = Start();
        // Both words are three seconds late, so there is a time after midnight in which the game
        // has no new offers. One second into it the old ones must be gone already.
        game.Wires.Slow["NewDay_ReFreshShop"] = game.Wires.Slow["UserData"] = 3;
        game.Sleep(hours: 24);
        game.Pass(1);
        Assert.Null(Room(game).Find(CardOffer));
        game.Until(() => Room(game).Find(CardOffer) is not null);
        game.Tap(Labels.Home.Here);
        game.Until(() => game.Stage.Scene!.Name == Scenes.Home);

        game.Wires.Slow.Clear();
        // This time the offers are lost on the way and the day has changed outside the shop. The
        // stand must stay empty instead of showing what was known before.
        game.Wires.Play(Prank.Lost, "DailyOffer");
        game.Sleep(hours: 24);
        Enter(game);
        Assert.Null(Room(game).Find(CardOffer));
    }

    [Fact]
    public void A_new_day_brings_new_offers_while_the_shop_is_open()
    {
        using GameRun game = Start();
        Buy(game, FreeOffer);
        game.Until(() => game.Reads(Labels.Shop.Bought));
        game.Sleep(hours: 24);
        // The word vanishes with the old offers and their page, though the player did nothing.
        game.Until(() => !game.Reads(Labels.Shop.Bought));
        game.Pass(2);
        game.AssertAlike();
        Assert.Null(game.Stage.Scene!.Find(nameof(OfferPage)));
        // The free offer can be had again, so what was bought yesterday must not block the same
        // place today.
        Buy(game, FreeOffer);
        game.Until(() => game.Reads(Labels.Shop.Bought));
        game.AssertAlike();
    }

    /// <summary>Other servers may begin theirs at another hour, and give offers their old id as long as they are the same.</summary>
    [Fact]
    public void Offers_that_outlast_midnight_are_still_for_sale()
    {
        using GameRun game = Start();
        game.Wires.Play(Prank.Unchanged, "DailyOffer", times: 10);
        game.Sleep(hours: 24);
        game.Pass(10);
        // The offers were told again after midnight, if unchanged, and so they count for the new
        // day.
        Assert.NotNull(Room(game).Find(CardOffer));
    }

    /// <summary>
    /// The first offer and the second have different buttons, and both must be locked when the card
    /// is complete.
    /// </summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void A_card_that_can_take_no_more_is_not_offered(int number)
    {
        var stand = new OfferStand(new Offer(number, Cards.Find("SRN"), 0) { IsComplete = true });
        Assert.All(stand.Children.OfType<Button>(), button => Assert.False(button.Enabled));
    }

    /// <summary>
    /// Counts on the server, not on the screen. The copies are summed over all cards, so it doesn't
    /// matter which one was bought.
    /// </summary>
    static (int Coins, int Gems, int Copies) Have(GameRun game) =>
        (game.Player().Coin, game.Player().Gem, game.Player().Cards.Values.Sum(card => card.Copies));

    static void Slow(GameRun game, float seconds)
    {
        foreach (var request in Requests)
            game.Wires.Slow[request.Event] = seconds;
    }

    static void Play(GameRun game, Prank prank) => Array.ForEach(Words, word => game.Wires.Play(prank, word));

    /// <summary>
    /// Looks every half second, as a refusal might be gone again at the end: 30 seconds make 60
    /// looks.
    /// </summary>
    static void PassWithoutRefusal(GameRun game, float seconds)
    {
        for (float passed = 0; passed < seconds; passed += .5f)
        {
            game.Pass(.5f);
            Assert.False(game.Reads(Refusal));
        }
    }

    /// <summary>Opens the page of a thing and presses its button three times, as nervous players do.</summary>
    internal static void Buy(GameRun game, string thing)
    {
        SceneObject stand = Room(game).Find(thing)!;
        ((ScrollView)Room(game).Find(nameof(ScrollView))!).ScrollTo(stand, into: 200);
        game.Tap(stand);
        // The button doesn't count taps that come too soon after the page has opened, so a shorter
        // wait would buy nothing.
        game.Pass(.6f);
        SceneObject page = game.Stage.Scene!.Find(thing switch
        {
            CoinBag => nameof(CoinPackPage),
            Chest => nameof(ShopChestPage),
            _ => nameof(OfferPage),
        })!;
        // What is free has a plain button without a price. It is looked up once, so the three taps
        // go to the same button even if the page changes meanwhile.
        SceneObject button = page.Find(thing == FreeOffer ? nameof(MainButton) : nameof(BuyButton))!;
        for (int times = 0; times < 3; times++)
        {
            game.Tap(button);
            game.Pass(.04f);
        }
    }

    internal static GameRun Start(Action<Player>? prepare = null, DirectoryInfo? home = null)
    {
        GameRun game = GameRun.StartAtHome(prepare, home);
        Enter(game);
        return game;
    }

    /// <summary>
    /// Starts at home, where the button for the shop is, and returns when the shop can be used.
    /// </summary>
    internal static void Enter(GameRun game)
    {
        game.Tap(Labels.Home.Shop);
        // The scene's name is tested first, since the loading page is looked up in the shop alone
        // and would be missing at home.
        game.Until(() => game.Stage.Scene!.Name == Scenes.Shop && !game.Stage.Scene.Find(nameof(RoomLoadPage))!.Shown);
    }

    /// <summary>
    /// Looks the room up anew at each call, since a new visit may have built another. Outside the
    /// shop there is none, and using the result fails.
    /// </summary>
    internal static ShopRoom Room(GameRun game) => (ShopRoom)game.Stage.Scene!.Find(nameof(ShopRoom))!;
}
