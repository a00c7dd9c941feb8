/*
 * Plays the game against the local server and checks that both hold the same state after requests
 * were delayed, lost or repeated. Errands ties a request to the word of agreement and to the taps
 * that cause it; Prepare sets up a player who can do these things, and the helpers at the end do
 * the tapping. A typical test starts a GameRun, lets home settle, sets its mischief through Wires
 * or Mishaps, begins the errand, and lets time pass before it compares. The order matters, since
 * mischief set after the taps could miss the request. The tests share the static Server.Instance
 * and one xUnit collection, whose tests don't run in parallel.
 */
using Fortress.Game;
using Fortress.LocalServer;
using Fortress.Rules;
using static Fortress.Tests.Game.CardRoomTests;
using Request = Fortress.Game.Request;

namespace Fortress.Tests.Game;

/// <summary>All that players want of the server, and all that can happen to it on its way.</summary>
[Collection(nameof(GameRun))]
public class ErrandTests
{
    /// <param name="Word">The event by which the server agrees; null where it only confirms the request.</param>
    /// <param name="Begin">Lets the player ask for it, and press once more for good measure.</param>
    sealed record Errand(Request Request, string? Word, Action<GameRun> Begin);

    /// <summary>
    /// The key is what the theories pass along, so it also names the case in a test report. Several
    /// entries share one request and differ in what is tapped: BuyPack serves coins, gems, super
    /// cards and the ticket. Purchases need the shop to be open before Begin is called; the tests
    /// recognize them by an event that starts with "Buy".
    /// </summary>
    static readonly Dictionary<string, Errand> Errands = new()
    {
        ["coins"] = new(Server_Shop_Scenes.BuyPack, "Successfully_BuyCoin", game => ShopTests.Buy(game, "CoinBag")),
        ["an offer"] = new(Server_Shop_Scenes.BuyOffer, "Successfully_BuyDayliOffer", game => ShopTests.Buy(game, "Offer2")),
        ["a free offer"] = new(Server_Shop_Scenes.BuyOffer, "Successfully_BuyDayliOffer", game => ShopTests.Buy(game, "Offer1")),
        ["a great chest"] = new(Server_Shop_Scenes.BuyChest, "RewardsChestShop", game => ShopTests.Buy(game, "TurquoiseChest")),
        ["gems"] = new(Server_Shop_Scenes.BuyPack, null, game => Take(game, "DiamondBag")),
        ["super cards"] = new(Server_Shop_Scenes.BuyPack, null, game => Take(game, Tables.Shop.SuperCardPacks[0].Item)),
        ["the ticket"] = new(Server_Shop_Scenes.BuyPack, null, game => Take(game, SeasonTicket.PackName)),
        ["a reward of the season"] = new(Server.SeasonReward, "Successfully_ReceivedSeasonReward", game => Claim(game, Tables.Season.NameFa, "Reward16")),
        ["a reward of the arenas"] = new(Server.ArenaReward, "Successfully_ReceivedArenaRewards", game => Claim(game, Labels.Home.Arenas, "Reward1")),
        ["the lock of a chest"] = new(Server.UnlockChest, "ChestTime1", game => Open(game, 0, nameof(UnlockButton))),
        ["a chest"] = new(Server.OpenChest, "RewardsChest", game => Open(game, 1, null)),
        ["a level"] = new(Server_Card_Scenes.UpgradeForCoins, Server_Card_Scenes.Upgraded, game => Upgrade(game, "SRN")),
        ["a level for gems"] = new(Server_Card_Scenes.UpgradeForGems, Server_Card_Scenes.Upgraded, game =>
        {
            // Level 13 costs 6500 coins and Prepare gives 5000, so this press leads to the
            // NotEnough page, where gems are offered. Copies are no obstacle: 320 are needed and
            // 5000 are there.
            Upgrade(game, "ZUS");
            // The page gets a second to open before its button is looked up.
            game.Pass(1);
            Press(game, Room(game).NotEnough.Find(nameof(BuyButton))!);
        }),
        ["copies"] = new(Server_Card_Scenes.AddToCard, Server_Card_Scenes.Added, game =>
        {
            ChooseForSuperCards(Enter(game));
            Press(game, "+3");
        }),
        ["a new attacker"] = new(Server_Card_Scenes.SwitchBD, Server_Card_Scenes.Switched, game => Press(game, DeckTests.Choose(Enter(game), "MUM")[1])),
        ["defenders that change places"] = new(Server_Card_Scenes.SwitchFD, Server_Card_Scenes.Switched, game => Press(game, DeckTests.Choose(Enter(game), "SPX")[0])),
        ["a flag"] = new(Server_Card_Scenes.ChangeFlag, null, game => PutOn(game, Labels.Cards.Flags, Tables.Badges.Decorations.Flags[1].Title)),
        ["a sticker"] = new(Server_Card_Scenes.ChangeFlagSticker, null, game => PutOn(game, Labels.Cards.FlagStickers, Tables.Badges.Decorations.FlagStickers[2].Title)),
        ["a card cover"] = new(Server_Card_Scenes.ChangeCover, null, game => PutOn(game, Labels.Cards.CardCovers, Tables.Badges.Decorations.CardCovers[0].Title)),
        ["a badge"] = new(Server_Card_Scenes.ChangeBadge, null, game => PutOn(game, Labels.Cards.Badges, Tables.Badges.Achievements.First(badge => badge.Name == "AllKilledCards_Badg").Titles[1])),
        ["a name"] = new(Server.ChangeName, null, game => SettingsTests.Change(game, Labels.Home.ChangeName)),
        ["a face"] = new(Server.ChangeAvatar, null, game => SettingsTests.Change(game, Labels.Home.ChangeAvatar)),
    };

    /// <summary>
    /// Crosses the errands with the mishaps. Gems have no word, so they are tried with every mishap
    /// but TooLate; coins are tried with that one as well. A row holds two strings, and the test
    /// looks the errand up by its key.
    /// </summary>
    public static IEnumerable<object[]> All =>
        from errand in Errands
        from way in (string[])[.. Mishaps.All, Mishaps.TooLate, Mishaps.Never]
        // Without a word nobody hears of what is done late, before the next room tells.
        where way != Mishaps.TooLate || errand.Value.Word is not null
        select new[] { errand.Key, way };

    /// <summary>
    /// Plays sixty seconds one by one, so that a message of failure is noticed even if it is gone
    /// again at the end. The first comparison makes sure that a difference found by the last one
    /// comes from the errand.
    /// </summary>
    [Theory]
    [MemberData(nameof(All))]
    public void Game_and_server_agree_in_the_end(string errand, string way)
    {
        using GameRun game = GameRun.StartAtHome(Prepare);
        game.Pass(2);
        Errand wanted = Errands[errand];
        bool inShop = wanted.Request.Event.StartsWith("Buy");
        if (inShop)
            ShopTests.Enter(game);
        game.AssertAlike();
        string[] before = game.Stored();
        // Has to come before Begin, or the request could pass undisturbed.
        Mishaps.Befall(game, way, [wanted.Request], [wanted.Word]);
        wanted.Begin(game);
        // With these two mishaps the player may be told of a failure. With the others the errand
        // has to succeed without a complaint.
        bool isHopeless = way is Mishaps.Never or Mishaps.TooLate;
        for (int seconds = 0; seconds < 60; seconds++)
        {
            game.Pass(1);
            bool isToldSomething = game.Stage.Scene!.Find(nameof(MessagePage)) is not null;
            // Two messages are no failure: one that is left with Continue, and the one about an
            // opened chest.
            Assert.True(isHopeless || !isToldSomething || game.Reads(Labels.Game.Continue) || game.Reads(Messages.Home.ChestOpened.Text), "The player is told of a failure.");
        }
        game.AssertAlike();
        Assert.Equal(0, game.World.Assets.MainData.CoinRW);
        // Both sides would also agree if nothing had happened at all. So the stored state must
        // have changed in each case but Never, and with TooLate too, where the server has done it
        // although the player may have been told otherwise.
        Assert.Equal(way == Mishaps.Never, before.SequenceEqual(game.Stored()));
    }

    public static IEnumerable<object[]> Kinds => from errand in Errands.Keys select new[] { errand };

    /// <summary>Other servers may do it once more.</summary>
    [Theory]
    [MemberData(nameof(Kinds))]
    public void What_has_been_done_is_asked_for_once(string errand)
    {
        using GameRun game = GameRun.StartAtHome(Prepare);
        game.Pass(2);
        Errand wanted = Errands[errand];
        if (wanted.Request.Event.StartsWith("Buy"))
            ShopTests.Enter(game);
        wanted.Begin(game);
        game.Pass(3);
        // What the wires hold for this event after three seconds must be the same ten seconds
        // later; a new request with a text of its own would show here.
        string asked = game.Wires.Texts[wanted.Request.Event];
        game.Pass(10);
        Assert.Equal(asked, game.Wires.Texts[wanted.Request.Event]);
    }

    /// <summary>In doubt it is, for nothing else tells what has become of it.</summary>
    /// <param name="seconds">That it takes on its way to the server.</param>
    [Theory]
    [InlineData(4.5f)]
    [InlineData(40)]
    public void A_reward_of_the_arenas_that_has_come_late_isnt_asked_for_once_more(float seconds)
    {
        using GameRun game = GameRun.StartAtHome(Prepare);
        game.Pass(2);
        Errand claim = Errands["a reward of the arenas"];
        game.Wires.Slow[claim.Request.Event] = seconds;
        claim.Begin(game);
        // It arrives with the next frames.
        game.Pass(seconds);
        // Read only after the claim has had time to arrive. Repetitions made in doubt before that
        // are allowed, and just those that follow fail the test.
        string asked = game.Wires.Texts[claim.Request.Event];
        game.Pass(10);
        Assert.Equal(["Reward1"], game.Player().ArenaRewards);
        Assert.Equal(asked, game.Wires.Texts[claim.Request.Event]);
    }

    /// <summary>Nobody here is told of it, and the server agrees as always.</summary>
    /// <param name="seconds">That it takes on its way to the server.</param>
    [Theory]
    [InlineData("coins", 1)]
    [InlineData("an offer", 1)]
    [InlineData("a great chest", 1)]
    [InlineData("a level", 1)]
    [InlineData("copies", 1)]
    [InlineData("a chest", 1)]
    [InlineData("a chest", 5)]
    [InlineData("a reward of the season", 1)]
    [InlineData("a reward of the season", 5)]
    [InlineData("a reward of the arenas", 1)]
    public void What_another_machine_has_spent_during_an_errand_is_known_at_home_at_the_latest(string errand, float seconds)
    {
        using GameRun game = GameRun.StartAtHome(Prepare);
        game.Pass(2);
        Errand wanted = Errands[errand];
        if (wanted.Request.Event.StartsWith("Buy"))
            ShopTests.Enter(game);
        game.Wires.Slow[wanted.Request.Event] = seconds;
        wanted.Begin(game);
        // The purse shrinks on the server while the request is under way. Of 5000 coins and 3000
        // gems, 4700 and 2980 are left, so that there is still plenty to pay with.
        game.Server.Change(Server.Instance!.Quintar_ID!, player => (player.Coin, player.Gem) = (player.Coin - 300, player.Gem - 20));
        game.Pass(10);
        // Loading home is the latest moment at which the game has to learn of the change; until
        // then the two sides may differ.
        game.Stage.Load(Scenes.Home);
        game.Pass(5);
        game.AssertAlike();
    }

    /// <summary>The server is still telling it when the chest is opened.</summary>
    [Fact]
    public void Whoever_opens_a_chest_as_soon_as_home_is_there_hears_all_the_same_what_another_machine_has_spent()
    {
        using GameRun game = GameRun.StartAtHome(Prepare);
        game.Pass(2);
        // Changed before the game asks, so that the answer to CatchUp contains it.
        game.Server.Change(Server.Instance!.Quintar_ID!, player => (player.Coin, player.Gem) = (player.Coin - 300, player.Gem - 20));
        // Set before CatchUp, so that its answer is still on its way when the chest is tapped.
        game.Wires.Lag = () => .2f;
        Server.Instance.CatchUp();
        Errands["a chest"].Begin(game);
        game.Pass(10);
        game.AssertAlike();
    }

    /// <summary>Other servers may say nothing to a claim that is repeated.</summary>
    [Fact]
    public void One_lost_answer_costs_no_other_claim()
    {
        using GameRun game = GameRun.StartAtHome(player => player.Cup = 150);
        game.Pass(2);
        Errand claim = Errands["a reward of the arenas"];
        // The agreement gets lost, and so do up to a hundred answers of the second kind, which
        // leaves the game without news of Reward1.
        game.Wires.Play(Prank.Lost, claim.Word!);
        game.Wires.Play(Prank.Lost, "UseArenaRewardsData", times: 100);
        claim.Begin(game);
        // The player dismisses the failure of Reward1 and claims Reward2 at once, without a new
        // start in between.
        game.Tap(Messages.Home.QuintarTicketReward_ErrorPage.Buttons[0]);
        game.Pass(1);
        game.Tap(game.Stage.Scene!.Find("Reward2")!);
        game.Tap(Labels.Game.Continue);
        // Reward1 is there as well: the server had booked it, and only its answer was lost.
        Assert.Equal(["Reward1", "Reward2"], game.Player().ArenaRewards);
    }

    /// <summary>Other servers may agree to it once more.</summary>
    [Fact]
    public void A_claim_that_was_repeated_is_given_once()
    {
        using GameRun game = GameRun.StartAtHome(player => player.Cup = 50);
        game.Pass(2);
        Errand claim = Errands["a reward of the arenas"];
        // Longer than the game waits, so the first claim ends on the error page.
        game.Wires.Slow[claim.Request.Event] = 100;
        claim.Begin(game);
        game.Tap(Messages.Home.QuintarTicketReward_ErrorPage.Buttons[0]);
        game.Pass(15);
        game.Wires.Slow.Clear();
        game.Tap(game.Stage.Scene!.Find("Reward1")!);
        game.Tap(Labels.Game.Continue);
        // An agreement that nobody waits for any more. If the game took it for a new one, it would
        // hold the reward twice and differ from the server.
        game.Wires.SayUnasked("/", claim.Word!, """{"Status": "Successfully", "Response_ID": "1"}""");
        game.Pass(1);
        game.AssertAlike();
    }

    /// <summary>Other servers may give a record its old id as long as it says the same.</summary>
    [Fact]
    public void Nobody_waits_for_records_that_havent_changed()
    {
        using GameRun game = ShopTests.Start();
        // The record comes without a change up to ten times. A game that waited for a new id would
        // still be busy with the gems when the coins are bought.
        game.Wires.Play(Prank.Unchanged, "CardsData_Shop", times: 10);
        Take(game, "DiamondBag");
        game.Tap(Labels.Game.Continue);
        game.Pass(2);
        ShopTests.Buy(game, "CoinBag");
        game.Pass(1);
        // The gems leave the coins alone, so the sum is the start plus one bag.
        Assert.Equal(Tables.Player.Start.Coins + ShopTests.Bag.Coins, game.Player().Coin);
    }

    /// <summary>The server is asked in the room already, and once more for the gift. Both questions arrive in the same moment.</summary>
    [Fact]
    public void No_gift_is_taken_back_by_what_was_told_before_it()
    {
        using GameRun game = ShopTests.Start(player => player.Gem = 100);
        // A room that has just been told waits before it asks again.
        game.Pass(1);
        // Asked at second 0 and three seconds under way, this answer comes at second 3. The
        // question for the gift is asked at about second 1 and takes two, which makes 3 as well.
        game.Wires.Slow["UserData"] = 3;
        game.Stage.Scene!.Components.OfType<Server_Shop_Scenes>().Single().CatchUp();
        game.Pass(1);
        game.Wires.Slow["UserData"] = 2;
        Take(game, "DiamondBag");
        game.Tap(Labels.Game.Continue);
        game.Pass(5);
        game.AssertAlike();
    }

    [Fact]
    public void A_purchase_that_changes_nothing_has_failed_and_the_shop_stays_open()
    {
        using GameRun game = ShopTests.Start(player => player.Gem = 350);
        // These records do arrive, but say that nothing has changed, while the purchase itself is
        // held up for ten thousand seconds. From that the game has to conclude that nothing was
        // bought.
        foreach (string record in (string[])["UserData_Shop", "ShopData_Shop", "CardsData_Shop", "DailyOffer"])
            game.Wires.Play(Prank.Unchanged, record, times: 100);
        game.Wires.Slow["BuyCoin_Resource"] = 10_000;
        ShopTests.Buy(game, "CoinBag");
        game.Until(() => game.Reads(Messages.Shop.Purchase_Error.Text));
        Assert.False(game.Reads(Messages.Home.DisconnectError_MassagePage.Text));
    }

    /// <summary>A new start tells whether it was paid.</summary>
    [Fact]
    public void Nobody_goes_on_in_a_room_that_cant_tell_what_became_of_an_errand()
    {
        using GameRun game = ShopTests.Start(player => player.Gem = 350);
        // Here UserData is held up too, so neither an agreement nor the purse tells whether the
        // coins were bought. The game then has to report a lost connection and mustn't claim that
        // the purchase failed.
        game.Wires.Slow["BuyCoin_Resource"] = game.Wires.Slow["UserData"] = 10_000;
        ShopTests.Buy(game, "CoinBag");
        game.Until(() => game.Reads(Messages.Home.DisconnectError_MassagePage.Text));
        Assert.False(game.Reads(Messages.Shop.Purchase_Error.Text));
    }

    /// <summary>They were asked for in doubt about the errand before, and come in the middle of the next.</summary>
    [Fact]
    public void Old_records_take_nothing_back()
    {
        using GameRun game = GameRun.StartAtHome(Prepare);
        game.Pass(2);
        (game.Wires.Slow["UpgradeCardValue"], game.Wires.Slow["AddSuperCardsToCard"]) = (4.5f, 3);
        Errands["a level"].Begin(game);
        // Slowed only after the level was asked for, so that what was asked on the way to the
        // cards isn't held up. With 8 seconds to go, the answers are still missing when the next
        // errand begins after 5.
        foreach (string question in (string[])["autologin", "GetCardList", "GetCollectionData"])
            game.Wires.Slow[question] = 8;
        game.Pass(5);
        game.Tap(Labels.Game.Continue);
        Errands["copies"].Begin(game);
        game.Pass(30);
        game.AssertAlike();
    }

    /// <summary>It is done after the purse was told, and before the cards are.</summary>
    [Fact]
    public void What_is_done_while_the_server_tells_how_things_stand_is_paid()
    {
        using GameRun game = GameRun.StartAtHome(Prepare);
        game.Pass(2);
        (game.Wires.Slow["UpgradeCardValue"], game.Wires.Slow["GetCardList"]) = (4.5f, 1);
        // GetCardList alone is held up for a second, which opens the gap between purse and cards
        // into which the upgrade falls.
        Errands["a level"].Begin(game);
        game.Pass(15);
        game.AssertAlike();
    }

    /// <summary>By those, the purse no longer holds what the button said: some of it was spent on another machine.</summary>
    [Fact]
    public void What_the_server_agrees_to_counts_also_where_older_records_come_after_that()
    {
        using GameRun game = GameRun.StartAtHome(Prepare);
        game.Pass(2);
        game.Wires.Slow["UpgradeCard_WithGem"] = 4.5f;
        Errands["a level for gems"].Begin(game);
        // Level 13 costs 6500 coins, so the button was made for 1500 that were lacking. With 4700
        // coins left, 1800 are lacking, but the request under way still says what the button said.
        game.Server.Change(Server.Instance!.Quintar_ID!, player => player.Coin -= 300);
        game.Wires.Play(Prank.Late, "cardlist");
        game.Pass(15);
        Assert.False(game.Reads(Messages.Cards.Upgrade_Error.Text));
        game.AssertAlike();
    }

    /// <summary>It is done after the purse was told, and home isn't told of it.</summary>
    [Fact]
    public void Whoever_leaves_right_after_a_slow_purchase_takes_the_right_purse_along()
    {
        using GameRun game = ShopTests.Start(player => player.Gem = 350);
        game.Wires.Slow["BuyCoin_Resource"] = 4.5f;
        game.Wires.Play(Prank.Lost, "DailyOffer");
        ShopTests.Buy(game, "CoinBag");
        game.Tap(Labels.Home.Here);
        game.Until(() => game.Stage.Scene!.Name == Scenes.Home);
        // Compared as soon as home is loaded, without time for further news, so the purse has to
        // be right on arrival.
        game.AssertAlike();
    }

    [Fact]
    public void Whoever_leaves_while_a_great_chest_is_on_its_way_sees_what_is_in_it()
    {
        using GameRun game = ShopTests.Start(player => player.Gem = 350);
        game.Wires.Slow["BuyChest"] = 3;
        ShopTests.Buy(game, "TurquoiseChest");
        // Half a second into the three, the chest has been asked for but isn't there yet.
        game.Pass(.5f);
        game.Tap(Labels.Home.Here);
        game.Until(() => game.Stage.Scene!.Find(nameof(RevealPage)) is RevealPage { Step: 1 });
        // The page must also take taps, and not lie beneath something that covers the room while
        // it is being left.
        Assert.True(game.IsFree(game.Stage.Scene!.Find(nameof(RevealPage))!));
        // The number of taps depends on the contents, so the loop ends with the button and not
        // with a count.
        while (!game.Reads(Labels.Game.Continue))
        {
            game.Pass(.5f);
            game.Tap(game.Stage.Scene!.Find(nameof(RevealPage))!);
        }
        game.Tap(Labels.Game.Continue);
        game.Until(() => game.Stage.Scene!.Name == Scenes.Home);
        game.AssertAlike();
    }

    [Theory]
    [InlineData(Scenes.Shop)]
    [InlineData(Scenes.Game)]
    public void Whoever_leaves_while_a_reward_is_on_its_way_sees_it_first(string scene)
    {
        using GameRun game = GameRun.StartAtHome(Prepare);
        game.Pass(2);
        game.Wires.Slow[Server.ArenaReward.Event] = 3;
        Errands["a reward of the arenas"].Begin(game);
        game.Tap(game.Stage.Scene!.Find(nameof(ArenaTrackPage))!.Find("Close")!);
        game.Tap(scene == Scenes.Shop ? Labels.Home.Shop : Labels.Home.Battle);
        // The next room is loaded only after this tap, which shows that the reward was seen first.
        game.Tap(Labels.Game.Continue);
        game.Until(() => game.Stage.Scene!.Name == scene);
        Assert.Equal(["Reward1"], game.Player().ArenaRewards);
    }

    /// <summary>
    /// Gives the player what the errands need and leaves something for each to change, since
    /// Game_and_server_agree_in_the_end fails where the stored state stays as it was. SRN has just
    /// the 5 copies that a Normal card needs for level 2, and no card cover is worn, so that
    /// putting one on makes a difference. Mind the tests when changing numbers: 5000 coins have to
    /// be too few for level 13 of ZUS.
    /// </summary>
    static void Prepare(Player player)
    {
        (player.Coin, player.Gem, player.Cup, player.NameChanges) = (5000, 3000, 60, 2);
        player.SeasonAt(GameClock.Start).Score = 248;
        player.Chest(1, "NormalChestCup1");
        // OpensAt lies in 1970, so this chest is ready and needs no unlocking. Open counts places
        // from 0 and looks for it at 1, and for the locked chest at 0.
        player.Chests[1] = new() { Name = "EpicChestCup2", OpensAt = DateTimeOffset.UnixEpoch };
        (player.Cards["SRN"].Copies, player.Cards["ECHD"].Copies) = (5, 2);
        player.Cards["ZUS"] = new OwnedCard { Level = 12, Copies = 5000 };
        // Makes MUM a card that the player owns, so that it can be chosen for the deck.
        player.AddCopies(Cards.Find("MUM")!, 1);
        (player.SuperCards[Rarity.Epic], player.Deeds.Attack.Killed, player.CardCover) = (48, 60, null);
        player.Decorations = [.. player.Decorations, "KingPalace_Flag", "GrunvelMissile_FlagSticker"];
    }

    /// <summary>Twice, as nervous players do.</summary>
    static void Press(GameRun game, SceneObject one)
    {
        for (int times = 0; times < 2; times++)
            game.Tap(one);
    }

    /// <summary>
    /// Waits until the words can be tapped, then half a second more, and looks them up only after
    /// that, because the scene may have changed meanwhile.
    /// </summary>
    static void Press(GameRun game, string words)
    {
        game.Until(() => game.IsFree(words));
        game.Pass(.5f);
        Press(game, GameRun.Find(game.Stage.Scene, words)!);
    }

    static void Upgrade(GameRun game, string card)
    {
        OpenCard(Enter(game), card);
        Press(game, Labels.Cards.Upgrade);
    }

    /// <summary>
    /// A card cover is chosen with one tap, while the other parts need Use as well. Badges then ask
    /// for one more choice on a page that has to be fully visible before its first button is
    /// tapped. Save comes last for all of them.
    /// </summary>
    static void PutOn(GameRun game, string part, string decoration)
    {
        Enter(game).Tap(part);
        game.Tap(decoration);
        if (part != Labels.Cards.CardCovers)
            game.Tap(Labels.Cards.Use);
        if (part == Labels.Cards.Badges)
        {
            game.Until(() => Room(game).Choices.Decorations_CustomizePage.Page is { Opacity: 1 });
            game.Pass(.5f);
            game.Tap(Room(game).Choices.Decorations_CustomizePage.Page!.Children.OfType<Button>().First());
        }
        Press(game, Labels.Cards.Save);
    }

    /// <summary>
    /// Taps the stand itself, twice like Press. The list is scrolled first to bring the stand into
    /// view.
    /// </summary>
    static void Take(GameRun game, string name)
    {
        SceneObject stand = ShopTests.Room(game).Find(name)!;
        ((ScrollView)ShopTests.Room(game).Find(nameof(ScrollView))!).ScrollTo(stand, into: 200);
        for (int times = 0; times < 2; times++)
            game.Tap(stand);
    }

    /// <summary>
    /// The label decides where the reward is looked for: Arenas means the ArenaTrackPage, and any
    /// other label the SeasonPage.
    /// </summary>
    static void Claim(GameRun game, string road, string reward)
    {
        game.Tap(road);
        game.Pass(1);
        SceneObject cell = game.Stage.Scene!.Find(road == Labels.Home.Arenas ? nameof(ArenaTrackPage) : nameof(SeasonPage))!.Find(reward)!;
        for (int times = 0; times < 2; times++)
            game.Tap(cell);
    }

    /// <summary>
    /// Taps the chest, then the named button if there is one, then the chest again. Without a
    /// button the last tap is the second press on a ready chest; with UnlockButton it falls on a
    /// chest whose lock has just been asked for.
    /// </summary>
    static void Open(GameRun game, int place, string? button)
    {
        SceneObject chest = ((HomePage)game.Stage.Scene!.Find(nameof(HomePage))!).ChestPlaces[place];
        game.Tap(chest);
        game.Pass(.5f);
        if (button is not null)
            game.Tap(game.Stage.Scene.Find(button)!);
        game.Tap(chest);
    }
}
