/*
 * Plays the life of the chests at home: a lock is started, runs down or is ended with gems, and
 * the contents are revealed and paid. Tests prepare the player on the server, tap on places and
 * pages, let game time pass and compare the client's MainData and Purse with the stored player.
 * Many of them disturb the talk with the server by late, doubled or lost answers, or change the
 * player there as another machine would. Start, TapOn, OpenWhatIsReady and Finish at the end carry
 * the common steps, and Finish needs a reveal that is on its way. The last test needs no game and
 * checks the taking of contents alone.
 */
using Fortress.Game;
using Fortress.LocalServer;
using Fortress.Rules;

namespace Fortress.Tests.Game;

[Collection(nameof(GameRun))]
public class HomeChestTests
{
    /// <summary>
    /// The answers that are disturbed together when a chest is opened whose lock has run out.
    /// </summary>
    static readonly string[] RewardEvents = ["VerifySend_Open_Chest", "RewardsChest"];

    [Fact]
    public void A_won_chest_unlocks_opens_and_pays()
    {
        using GameRun game = Start(player => player.Chest(1, "NormalChestCup1"));
        // The helper that gives a player a chest counts places from 1, while the places on the
        // screen and the client's list count from 0. The chest given as 1 is therefore place 0
        // here.
        game.Tap(Place(game, 0));
        TapOn(game, Home(game).Chests.Pages.UnlockChest_Page[0], nameof(UnlockButton));
        game.Until(() => Chest(game, 0).ChesStatus == HomeChest.Opening);
        game.Until(() => game.Reads("4دقیقه58ثانیه"));
        // The lock runs five minutes. After 4 minutes 58 seconds have been read, 295 more leave
        // about three, and the next line waits for those.
        game.Pass(295);
        game.Until(() => Chest(game, 0).ChesStatus == HomeChest.Opened);
        game.Pass(10);
        // Listening begins only now, so that the sounds of the unlocking aren't among those that
        // are compared.
        List<string> heard = [];
        game.Stage.Mixer.Played += clip => heard.Add(clip.Name);
        OpenWhatIsReady(game);
        // A chest and its cards sound as rare as they are.
        Assert.Equal(["ChestLands", "ChestTrembles", "UISound_OpenChest", "UISound_ShowNextReward", "Rarity 0"],
            heard.SkipWhile(name => name != "ChestLands").Where(name => name != "UISound_ButtonClick").Take(5));
        // Who stays with the rewards isn't left in silence.
        Assert.Single(heard, "AfterBattle");
        Player player = game.Player();
        // The chest adds 40 coins to the 100 of the start, counts as one opened, and the client
        // has the same coins as the server.
        Assert.Equal((140, 1, 140), (player.Coin, player.OpenedChests, game.World.Assets.MainData.coin));
        Assert.Equal(player.Cards["ECHD"].Copies, game.World.Assets.CardPageData.Int("ECHDcardAmount"));
        // An opened chest must leave both its state and its name, or the place would still look
        // taken.
        Assert.Equal((HomeChest.NotChest, null), (Chest(game, 0).ChesStatus, Chest(game, 0).Ches));
    }

    [Fact]
    public void A_chest_whose_time_is_told_before_the_player_has_its_picture_and_its_words()
    {
        using var game = GameRun.Start(player =>
        {
            player.SkipTutorial();
            player.Chest(1, "EpicChestCup2");
        });
        // The answer to the sign-in is late, so the time of the chest reaches the client before
        // the data that say which chest it is.
        game.Wires.Play(Prank.Late, "signin");
        game.Tap(Labels.Account.Guest);
        game.Until(() => Server.IsLoad);
        Assert.True(Home(game).ChestPlaces[0].Chest.Shown);
        // The place must be filled in afterwards, with the six hours and the arena of this chest.
        Assert.True(game.Reads("6 ساعت") && game.Reads(Labels.Arena(2)));
    }

    [Theory]
    [InlineData(18, true)]
    [InlineData(17, false)]
    public void A_chest_opens_at_once_for_gems_if_there_are_enough(int gems, bool opens)
    {
        using GameRun game = Start(player =>
        {
            player.Gem = gems;
            player.Chest(2, "NormalChestCup1");
            player.Chest(3, "NormalChestCup1");
        });
        // Another chest has to be under way first, because the page with the gem button for a
        // second chest is shown only beside a running lock.
        Server.Instance!.Ask(Server.UnlockChest, 1);
        game.Until(() => Chest(game, 1).ChesStatus == HomeChest.Opening);
        game.Tap(Place(game, 2));
        SceneObject button = TapOn(game, Home(game).Chests.Pages.UnlockDMOtherChest_Page[2], nameof(GemButton));
        game.Tap(button);
        // The price stands there until the page has gone.
        game.Pass(.3f);
        // The button still shows 18 after the tap, though the gems may be paid by then.
        Assert.NotNull(GameRun.Find(button, "18"));
        if (opens)
            Finish(game);
        else
        {
            game.Tap(Labels.Shop.Yes);
            game.Until(() => game.Stage.Scene!.Find(nameof(ShopRoom)) is not null && game.IsFree(Labels.Shop.Gems));
        }
        game.Pass(1);
        // With 18 gems the price takes all of them; with 17 nothing may be taken.
        int left = opens ? 0 : gems;
        // The client holds the number in two places and the server in a third, and all must agree.
        Assert.Equal((left, left, left),
            (game.World.Assets.MainData.gem, Server.DSJson1!.gem, game.Player().Gem));
        if (opens)
            return;
        // With enough of them, the player is led back to the chest.
        game.Tap(GameRun.Find(game.Stage.Scene!.Find(nameof(ShopRoom)), "کیسه الماس")!);
        game.Tap(Labels.Game.Continue);
        game.Until(() => game.Stage.Scene!.Name == Scenes.Home);
    }

    [Fact]
    public void A_lock_that_opens_costs_what_the_server_takes_at_every_moment_and_can_be_tapped_from_its_first()
    {
        using GameRun game = Start(player => (player.Gem, player.OpenedChests) = (100, 1));
        // One chest has been opened before, so this lock takes three hours and not the five
        // minutes of the first. Server and client are each given the chest by hand, as it is won
        // after the start.
        game.Server.Change(Server.Instance!.Quintar_ID!, player => player.Chest(1, "NormalChestCup1"));
        game.World.Assets.MainData.PlaceChest("NormalChestCup1");
        ChestButton.ChestTimerIsActive = ChestPlace_Init.StartInit_ChestPlace = true;
        game.Pass(1);
        game.Tap(Place(game, 0));
        TapOn(game, Home(game).Chests.Pages.UnlockChest_Page[0], nameof(UnlockButton));
        // As soon as any time is shown the button must work, so there is no waiting between this
        // line and the next.
        game.Until(() => Chest(game, 0).TimeLeft != "");
        Assert.False(ChestButton.Off_ChestButton);

        // The price has just fallen from 18 to 17.
        game.Pass(500);
        // Three hours are 180 minutes, and the price changes when 171 are left, 540 seconds after
        // the start. The wait ends a tenth of a second beyond that edge, where client and server
        // would most easily disagree.
        game.Until(() => Chest(game, 0).SecondsLeft < 171 * 60 - .1f);
        game.Tap(Place(game, 0));
        // Called directly and without a pause, as the half second that TapOn waits would move the
        // moment away from the edge.
        Home(game).Chests.OpenNow(0);
        Finish(game);
        // 100 less 17 is 83. A server that still took 18 would have left 82.
        Assert.Equal((83, 83), (game.World.Assets.MainData.gem, game.Player().Gem));
    }

    [Fact]
    public void No_page_offers_a_lock_while_another_one_is_awaited()
    {
        using GameRun game = Start(player =>
        {
            player.Chest(2, "EpicChestCup2");
            player.Chest(3, "NormalChestCup1");
        });
        // The answer to the unlocking takes three seconds, and the taps that follow fall into this
        // gap.
        game.Wires.Slow["UnlockChest"] = 3;
        ChestPages pages = Home(game).Chests.Pages;
        game.Tap(Place(game, 1));
        TapOn(game, pages.UnlockChest_Page[1], nameof(UnlockButton));
        game.Pass(1);
        game.Tap(Place(game, 1));
        game.Pass(.5f);
        game.Tap(Place(game, 2));
        game.Until(() => Chest(game, 1).ChesStatus == HomeChest.Opening);
        // The chest that is waited for shows no page to unlock it again, and the other one is
        // offered for gems only, as if the first lock were already running.
        Assert.Equal((false, false, true), (pages.UnlockChest_Page[1].Shown, pages.UnlockChest_Page[2].Shown, pages.UnlockDMOtherChest_Page[2].Shown));
    }

    /// <summary>The server has told the time a few seconds ago.</summary>
    [Fact]
    public void The_time_of_a_lock_never_runs_backwards()
    {
        using GameRun game = Start(player => player.Chest(1, "NormalChestCup1"));
        Server.Instance!.Ask(Server.UnlockChest, 0);
        game.Until(() => Chest(game, 0).SecondsLeft > 0);
        // 3100 tenths are 310 seconds, a little more than the five minutes of the lock, so its end
        // is passed as well.
        for (int tenths = 0; tenths < 3100; tenths++)
        {
            double before = Chest(game, 0).SecondsLeft;
            game.Pass(.1f);
            // Standing still is allowed, as is zero, but no step may show more time than the one
            // before.
            Assert.InRange(Chest(game, 0).SecondsLeft, 0, before);
        }
        Assert.Equal(HomeChest.Opened, Chest(game, 0).ChesStatus);
    }

    [Fact]
    public void Every_second_of_a_lock_is_counted_once()
    {
        using GameRun game = Start(player => player.Chest(1, "EpicChestCup1"));
        Server.Instance!.Ask(Server.UnlockChest, 0);
        game.Until(() => Chest(game, 0).SecondsLeft > 0);
        // The time is compared with the first reading and not with the last one, so small errors
        // can't hide by being spread over the 24 steps.
        for (double before = Chest(game, 0).SecondsLeft, passed = 0; passed < 12; passed += .5)
        {
            Assert.Equal(before - passed, Chest(game, 0).SecondsLeft, tolerance: .1);
            game.Pass(.5f);
        }
    }

    /// <summary>Nobody is offered for gems what has opened by itself, however late the server's answer comes.</summary>
    [Theory]
    [InlineData(120, "2دقیقه", true)]
    [InlineData(400, "0ثانیه", false)]
    public void A_lock_goes_on_while_the_player_is_in_another_room(float seconds, string left, bool isOffered)
    {
        using GameRun game = Start(player => player.Chest(1, "NormalChestCup1"));
        Server.Instance!.Ask(Server.UnlockChest, 0);
        game.Until(() => Chest(game, 0).SecondsLeft > 0);
        // Of the 300 seconds five pass at home. After 120 more in the shop under three minutes are
        // left; after 400 the lock has long run out.
        game.Pass(5);
        game.Tap(Labels.Home.Shop);
        game.Until(() => game.Stage.Scene!.Name == Scenes.Shop && !game.Stage.Scene.Find(nameof(RoomLoadPage))!.Shown);
        game.Pass(seconds);
        // With both answers five seconds late, what is seen on coming home can only be the
        // client's own count.
        foreach (string late in (string[])[Server.ChestTime.Event, Server_Card_Scenes.Greeting.Event])
            game.Wires.Slow[late] = 5;
        game.Tap(Labels.Home.Here);
        game.Until(() => game.Stage.Scene!.Name == Scenes.Home && game.IsFree(Labels.Home.Battle));
        Assert.StartsWith(left, Chest(game, 0).TimeLeft);
        game.Tap(Place(game, 0));
        game.Pass(.5f);
        // Half a second after the tap the server still hasn't answered. A lock that has run out
        // must not be offered for gems even then.
        Assert.Equal(isOffered, Home(game).Chests.Pages.UnlockDMChest_Page[0].Shown);
        // When the answers have come, the state agrees with what the client had counted.
        game.Until(() => Chest(game, 0).ChesStatus == (isOffered ? HomeChest.Opening : HomeChest.Opened));
    }

    [Fact]
    public void No_lock_takes_longer_than_ever_because_the_clock_is_set_back()
    {
        using GameRun game = Start(player => player.Chest(2, "NormalChestCup1"));
        Server.Instance!.Ask(Server.UnlockChest, 1);
        game.Pass(60);
        // The lock's end now seems a day and nearly three hours away.
        game.Clock.SetBy = TimeSpan.FromDays(-1);
        game.Pass(15);
        // After 60 and 15 seconds a plain count would stand near 178 minutes 45 seconds, below
        // this range. The count begins again at the full three hours, but goes no higher, and so
        // the price stays at 18.
        Assert.InRange(Chest(game, 1).SecondsLeft, 179 * 60, 180 * 60);
        Assert.Equal(18, Chest(game, 1).DMRQ_OPChest);
    }

    /// <summary>The first lock of all opens in five minutes, whatever way the first chest was opened; none after it does.</summary>
    [Fact]
    public void Only_the_first_chest_of_all_opens_soon()
    {
        using GameRun game = Start(player =>
        {
            player.Gem = 20;
            player.Chest(1, "NormalChestCup1");
        });
        // The short time is promised before the lock is started.
        Assert.True(game.Reads("5 دقیقه"));
        game.Tap(Place(game, 0));
        TapOn(game, Home(game).Chests.Pages.UnlockChest_Page[0], nameof(UnlockButton));
        game.Until(() => Chest(game, 0).TimeLeft != "");
        game.Pass(1);
        game.Tap(Place(game, 0));
        TapOn(game, Home(game).Chests.Pages.UnlockDMChest_Page[0], nameof(GemButton));
        Finish(game);
        // The first chest was opened with gems and not by waiting, and still the next one in the
        // same place takes three hours.
        game.World.Assets.MainData.PlaceChest("NormalChestCup1");
        Assert.Equal("3 ساعت", game.World.Assets.MainData.UnlockText(0));
    }

    /// <summary>Whatever happens on the way, the player has in the end what the server says, and can go on.</summary>
    [Theory]
    [InlineData(Prank.Late, 1)]
    [InlineData(Prank.Doubled, 1)]
    [InlineData(Prank.Lost, 1)]
    public void Nothing_is_lost_or_doubled_when_the_answer_is_late_comes_twice_or_never(Prank prank, int times)
    {
        using GameRun game = Start(player => player.Chests[1] = new() { Name = "EpicChestCup2", OpensAt = DateTimeOffset.UnixEpoch });
        foreach (string name in RewardEvents)
            game.Wires.Play(prank, name, times);
        // A chest whose time to open lies in 1970 is ready, so one tap on its place asks for the
        // contents.
        game.Tap(Place(game, 1));
        // Without an answer there is nothing to reveal, and a message says that the chest was
        // opened. Late and doubled answers lead to the usual reveal.
        if (prank == Prank.Lost)
            game.Tap(Messages.Home.ChestOpened.Buttons[0]);
        else
            Finish(game);
        game.Pass(2);
        // The contents aren't fixed by the test, so it asks only for more than the 100 coins of
        // the start.
        Assert.True(game.Player().Coin > 100);
        game.AssertAlike();
        // The place is free for the next chest.
        Assert.Equal((HomeChest.NotChest, null), (Chest(game, 1).ChesStatus, Chest(game, 1).Ches));
        // A second copy of the answer must not open another reveal after the first was closed.
        Assert.Null(game.Stage.Scene!.Find(nameof(RevealPage)));
    }

    [Fact]
    public void Whose_chest_stays_shut_is_told_so_and_finds_it_in_its_place()
    {
        using GameRun game = Start(player => player.Chests[1] = new() { Name = "EpicChestCup2", OpensAt = DateTimeOffset.UnixEpoch });
        // So long a delay means no answer within the test, and the client has to give up by
        // itself.
        game.Wires.Slow[Server.OpenChest.Event] = 10_000;
        game.Tap(Place(game, 1));
        // Whoever wants to leave in the same moment is told first.
        game.Tap(GameRun.Find(game.Stage.Scene, Labels.Home.Shop)!);
        game.Tap(Messages.Home.QuintarTicketReward_ErrorPage.Buttons[0]);
        // From here the server answers in time, so the second try can succeed.
        game.Wires.Slow.Clear();
        game.Tap(Labels.Home.Here);
        game.Until(() => game.Stage.Scene!.Name == Scenes.Home && game.IsFree(Labels.Home.Battle));
        // The chest is still in its place, and opening it now pays it in the ordinary way.
        game.Tap(Place(game, 1));
        Finish(game);
        game.AssertAlike();
    }

    [Fact]
    public void Whoever_taps_twice_opens_a_chest_once_also_if_the_answer_is_lost()
    {
        using GameRun game = Start(player =>
        {
            player.Gem = 100;
            player.Chests[0] = new() { Name = "NormalChestCup1", OpensAt = GameClock.Start.AddHours(1) };
        });
        game.Wires.Play(Prank.Lost, "RewardsChest");
        game.Tap(Place(game, 0));
        // TapOn has tapped the button already and returns it, so this is the second tap on the
        // same object.
        game.Tap(TapOn(game, Home(game).Chests.Pages.UnlockDMChest_Page[0], nameof(GemButton)));
        game.Tap(Messages.Home.ChestOpened.Buttons[0]);
        // Gives a second opening, or a second payment, time to show up before both sides are
        // compared.
        game.Pass(20);
        game.AssertAlike();
    }

    /// <param name="telling">Seconds that the server takes to tell the purse after the cards. In these it opens the chest.</param>
    [Theory]
    [InlineData(0)]
    [InlineData(5)]
    public void A_chest_that_opens_when_nobody_hopes_for_it_any_more_is_paid(float telling)
    {
        using GameRun game = Start(player => (player.Gem, player.Chests[0]) = (100, new() { Name = "EpicChestCup2", OpensAt = GameClock.Start.AddHours(2) }));
        // The message of failure comes long before these 30 seconds are over. The server opens the
        // chest only after the player has dismissed it.
        game.Wires.Slow[Server.OpenChestWithGems.Event] = 30;
        game.Wires.Slow[Server_Card_Scenes.Greeting.Event] = telling;
        game.Tap(Place(game, 0));
        TapOn(game, Home(game).Chests.Pages.UnlockDMChest_Page[0], nameof(GemButton));
        game.Tap(Messages.Home.QuintarTicketReward_ErrorPage.Buttons[0]);
        game.Pass(40);
        // Proves that the server did take the gems in the end. Without this both sides could be
        // alike because nothing had happened.
        Assert.True(game.Player().Gem < 100);
        game.AssertAlike();
    }

    /// <param name="price">Of the chest that was opened on another machine; 0 if its lock was open.</param>
    /// <param name="next">Stands in its place by now.</param>
    [Theory]
    [InlineData(0, null)]
    [InlineData(0, "LegendChestCup3")]
    [InlineData(12, null)]
    [InlineData(12, "LegendChestCup3")]
    public void Whose_chest_is_gone_is_told_so_and_has_what_it_held(int price, string? next)
    {
        using GameRun game = Start(player => (player.Gem, player.OpenedChests, player.Chests[0]) =
            (100, 1, new() { Name = "NormalChestCup1", OpensAt = price > 0 ? GameClock.Start.AddHours(2) : DateTimeOffset.UnixEpoch }));
        // Does on the server what another machine would have done: pays the price, gives 40 coins
        // and five cards, and puts the next chest, or none, in the place. The client isn't told.
        game.Server.Change(Server.Instance!.Quintar_ID!, player =>
        {
            (player.Coin, player.Gem, player.Chests[0]) = (player.Coin + 40, player.Gem - price, new() { Name = next });
            player.AddCopies(Cards.Find("ECHD")!, 5);
        });
        // Other servers may refuse without a word.
        game.Wires.Play(Prank.Lost, "ChestTime1");
        game.Tap(Place(game, 0));
        // A running lock needs the gem button. An open one has been asked for by the tap on its
        // place.
        if (price > 0)
            TapOn(game, Home(game).Chests.Pages.UnlockDMChest_Page[0], nameof(GemButton));
        game.Pass(5);
        Assert.True(game.Reads(Messages.Home.ChestOpened.Text));
        // The client must take over the coins, the gems, the cards and whatever stands in the
        // place now.
        game.AssertAlike();
    }

    /// <summary>The server is still being asked what the player has when the battle begins.</summary>
    [Fact]
    public void Whose_chest_is_gone_has_what_it_held_after_the_next_battle_at_the_latest()
    {
        using GameRun game = Start(player => player.Chests[0] = new() { Name = "EpicChestCup2", OpensAt = DateTimeOffset.UnixEpoch });
        // The server alone knows of the 40 coins and the empty place, so the client's tap is for a
        // chest that is no longer there.
        game.Server.Change(Server.Instance!.Quintar_ID!, player => (player.Coin, player.Chests[0]) = (player.Coin + 40, new()));
        // Four seconds are enough for the player to be in a battle before the purse is told.
        game.Wires.Slow[Server_Card_Scenes.Greeting.Event] = 4;
        game.Tap(Place(game, 0));
        game.Tap(Messages.Home.ChestOpened.Buttons[0]);
        game.Tap(Labels.Home.Battle);
        game.Until(() => TurnController.StartedTurn);
        // Leaves the battle by loading the home scene directly, without playing it to its end.
        game.Stage.Load(Scenes.Home);
        game.Until(() => game.Stage.Scene!.Name == Scenes.Home && game.IsFree(Labels.Home.Battle));
        game.Pass(5);
        Assert.Equal(game.Player().Coin, game.World.Assets.Purse.coin);
    }

    /// <summary>That chest was won there too.</summary>
    [Fact]
    public void Whom_a_lock_on_another_machine_keeps_from_the_next_one_sees_it()
    {
        using GameRun game = Start(player => player.Chest(1, "NormalChestCup1"));
        // The running lock in place 2 is known to the server alone. The client sees one chest with
        // nothing in its way and offers to unlock it.
        game.Server.Change(Server.Instance!.Quintar_ID!, player => player.Chests[2] = new() { Name = "EpicChestCup2", OpensAt = GameClock.Start.AddHours(3) });
        game.Tap(Place(game, 0));
        TapOn(game, Home(game).Chests.Pages.UnlockChest_Page[0], nameof(UnlockButton));
        // The refusal brings the other machine's chest and its time into view, though nobody has
        // tapped on place 2.
        game.Until(() => Chest(game, 2).TimeLeft != "");
        game.Pass(20);
        game.AssertAlike();
        game.Tap(Place(game, 0));
        game.Pass(.5f);
        // Now that the client knows of the other lock, the same chest is offered for gems instead
        // of a free unlocking.
        Assert.True(Home(game).Chests.Pages.UnlockDMOtherChest_Page[0].Shown);
    }

    /// <summary>In a long frame both taps come at once.</summary>
    [Fact]
    public void Whoever_taps_two_chests_sees_what_is_in_both()
    {
        using GameRun game = Start(player =>
            player.Chests[0] = player.Chests[1] = new() { Name = "EpicChestCup2", OpensAt = DateTimeOffset.UnixEpoch });
        // OpenWhatIsReady taps place 0 right after this, with no time between, so both are asked
        // for before the first reveal. Its second round then finishes the reveal that is left.
        game.Tap(Place(game, 1));
        for (int chests = 0; chests < 2; chests++)
            OpenWhatIsReady(game);
        game.AssertAlike();
    }

    /// <param name="told">The server has told of the purse meanwhile.</param>
    /// <param name="next">Another chest has been opened since.</param>
    [Theory]
    [InlineData(false, false)]
    [InlineData(false, true)]
    [InlineData(true, false)]
    [InlineData(true, true)]
    public void Contents_that_come_late_are_given_once(bool told, bool next)
    {
        using GameRun game = Start(player =>
            player.Chests[0] = player.Chests[1] = new() { Name = "EpicChestCup2", OpensAt = DateTimeOffset.UnixEpoch });
        game.Wires.Play(Prank.Lost, "RewardsChest");
        // Without this the server's word about the purse would bring the coins. Ten losses keep it
        // silent in the cases where it hasn't told.
        if (!told)
            game.Wires.Play(Prank.Lost, "userdata", times: 10);
        game.Tap(Place(game, 1));
        game.Tap(Messages.Home.ChestOpened.Buttons[0]);
        game.Pass(5);
        // The player began with 100 coins, so the rest of what the server has stored is what this
        // first chest held. It is worked out before the second chest is opened, and so stays the
        // first one's amount.
        string contents = $$"""{"CoinAmu": {{game.Player().Coin - 100}}, "Response_ID": "1"}""";
        // Makes sure that the case is the one that was meant: coins that are there already, or
        // coins that are still missing.
        Assert.Equal(told, game.World.Assets.Purse.coin > 100);
        if (!next)
            game.Wires.SayUnasked("/", "RewardsChest", contents);
        game.Pass(2);
        if (next)
        {
            OpenWhatIsReady(game);
            // The late contents arrive after those of another chest. They must not be taken for
            // that chest's, nor be added if the purse already includes them.
            game.Wires.SayUnasked("/", "RewardsChest", contents);
        }
        game.Pass(5);
        // In all four cases the client ends with the server's number, so the contents were neither
        // dropped nor counted twice.
        Assert.Equal(game.Player().Coin, game.World.Assets.Purse.coin);
    }

    [Fact]
    public void A_chest_never_takes_coins_away()
    {
        using GameRun game = Start(_ => { });
        // Nobody has asked for these contents, and their negative amount must leave the purse as
        // it is.
        game.Wires.SayUnasked("/", "RewardsChest", """{"CoinAmu": -50, "Response_ID": "1"}""");
        game.Pass(1);
        Assert.Equal(game.Player().Coin, game.World.Assets.Purse.coin);
    }

    /// <summary>Otherwise no lock could be opened for hours.</summary>
    [Fact]
    public void A_late_word_brings_no_chest_back()
    {
        using GameRun game = Start(player => player.Chests[0] = new() { Name = "EpicChestCup2", OpensAt = DateTimeOffset.UnixEpoch });
        OpenWhatIsReady(game);
        // The word is about the first place, whose chest has just been opened and paid. Taken at
        // face value it would put a running lock there.
        game.Wires.SayUnasked("/", "ChestTime1", """{"chest1Time": 9000000, "ChesStatus1": "Opening", "Response_ID": "1"}""");
        game.Pass(1);
        game.AssertAlike();
    }

    /// <summary>Before the server has heard of it, or after it has opened the chest.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(.2f)]
    public void A_chest_that_was_opening_when_the_connection_broke_is_there_at_the_next_start_or_has_been_paid(float heard)
    {
        DirectoryInfo home = Scratch.Folder();
        // The folder is kept for the second start, and the block disposes of this game before that
        // one begins.
        using (GameRun game = GameRun.StartAtHome(player => player.Chests[1] = new() { Name = "EpicChestCup2", OpensAt = DateTimeOffset.UnixEpoch }, home))
        {
            game.Pass(2);
            game.Tap(Place(game, 1));
            // With 0 the connection breaks right after the tap and the request is never carried
            // out. With .2 the server has had time to open the chest.
            game.Pass(heard);
            game.Server.DropConnections();
            game.Until(() => game.Reads(Messages.Home.DisconnectError_MassagePage.Text));
            Assert.True(game.IsFree(Messages.Home.DisconnectError_MassagePage.Buttons[0]));
        }

        using GameRun next = GameRun.Start(home: home);
        next.Until(() => Server.IsLoad);
        bool paid = heard > 0;
        // The chest is either still ready or gone, and the next line ties the coins to it: a place
        // may be empty only if its contents were paid.
        Assert.Equal(paid ? HomeChest.NotChest : HomeChest.Opened, Chest(next, 1).ChesStatus);
        Assert.Equal(paid, next.World.Assets.MainData.coin > 100);
    }

    [Theory]
    [InlineData(Prank.Late)]
    [InlineData(Prank.Doubled)]
    [InlineData(Prank.Lost)]
    public void A_chest_of_the_road_is_given_once_whatever_becomes_of_its_answer(Prank prank)
    {
        using GameRun game = Start(player => player.Cup = 150);
        // Three answers belong to one reward of the road, and each of them is disturbed once.
        foreach (string name in (string[])["VerifySend_ReceivedArenaRewards", "Successfully_ReceivedArenaRewards", "RewardsChest"])
            game.Wires.Play(prank, name, 1);
        game.Tap(Labels.Home.Arenas);
        game.Pass(.5f);
        game.Tap(Home(game).Arenas.Arena_Page.Find("Reward3")!);
        // When the answer is lost no reveal comes, and Finish would wait for it in vain.
        if (prank != Prank.Lost)
            Finish(game);
        game.Pass(20);
        Assert.Null(game.Stage.Scene!.Find(nameof(RevealPage)));
        // The same reward is tapped a second time. It must neither be revealed nor paid again.
        game.Tap(Home(game).Arenas.Arena_Page.Find("Reward3")!);
        game.Pass(20);
        Player stored = game.Player();
        // The server lists the reward once, the coins agree, and two other rewards are still
        // waiting.
        Assert.Equal(["Reward3"], stored.ArenaRewards);
        Assert.Equal(stored.Coin, game.World.Assets.MainData.coin);
        Assert.Equal(2, Home(game).Arenas.Waiting);
    }

    /// <summary>A legendary card keeps its back to the player for a while; whoever taps needn't wait, but misses nothing either.</summary>
    [Fact]
    public void A_chest_goes_as_fast_as_the_player_taps()
    {
        using GameRun game = Start(_ => { });
        WonCard legend = new(Cards.Find("TRHS"), Level: 1, Held: 0, Won: 2);
        RevealPage page = game.Stage.Scene!.Add(new RevealPage(Rarity.Legend));
        page.Show(new Haul(10, 0, [legend, legend]));
        // Taps every tenth of a second until the first step is reached, which leaves the opening
        // no time to be played to its end.
        for (; page.Step == 0; game.Pass(.1f))
            game.Tap(page);
        // The chest isn't ready yet, so it was the taps that brought the first step and not the
        // end of its movement.
        Assert.False(((OpeningChest)page.Find(nameof(OpeningChest))!).IsReady);
        List<int> steps = [];
        // A tap .1 seconds after a new step changes nothing, while one .3 seconds after it leads
        // on: steps 1 and 2 are each held by the first tap and left with the second. The last tap
        // finds the second card and leaves it there.
        foreach (float wait in (float[])[.1f, .2f, .1f, .2f, .3f])
        {
            game.Pass(wait);
            game.Tap(page);
            steps.Add(page.Step);
        }
        Assert.Equal([1, 2, 2, 3, 3], steps);
    }

    [Fact]
    public void A_card_that_is_full_is_shown_as_such_and_others_are_added_once()
    {
        // The assets are enough for this: no scene, no server and no clock take part.
        var assets = new Assets();
        (MainData home, CardPageData collection) = (assets.MainData, assets.CardPageData);
        home.coin = 10;
        home.CopyFrom(KeyedRecord.Read<RewardsChestClass>("""
            {"CoinAmu": 5, "CardName1": "STRcard", "CardAmu1": 5, "CardName2": "Amount Of Cards is Over", "CardAmu2": 0, "CardName3": "STRcard", "CardAmu3": 3}
            """));
        // Moves the contents into the purse and the collection, and returns what is to be shown.
        Haul haul = Haul.Take(home, collection);
        Card satyr = Cards.Find("STR")!;
        // The name that belongs to no card keeps its slot, with null for the card and nothing won.
        // The same card twice gives two entries, and both tell the 0 copies held before any were
        // added.
        Assert.Equal([new WonCard(satyr, 0, 0, 5), new WonCard(null, 0, 0, 0), new WonCard(satyr, 0, 0, 3)], haul.Cards);
        // 5 and 3 copies make 8, and 10 coins and 5 make 15. The amount that was waiting is back
        // at 0, so taking once more would add no coins.
        Assert.Equal((8, 15, 0), (collection[satyr, "cardAmount"], home.coin, home.CoinAmu));
    }

    /// <summary>
    /// The two seconds let the home page settle before a test taps on it or changes something on
    /// the wires.
    /// </summary>
    static GameRun Start(Action<Player> prepare)
    {
        GameRun game = GameRun.StartAtHome(prepare);
        game.Pass(2);
        return game;
    }

    /// <summary>
    /// This is the chest as the client knows it. What the server has stored is read through
    /// game.Player().
    /// </summary>
    static HomeChest Chest(GameRun game, int place) => game.World.Assets.MainData.Chests[place];

    static SceneObject Place(GameRun game, int place) => Home(game).ChestPlaces[place];

    /// <summary>
    /// Looked up anew at each call, because the page is another object after the player has been in
    /// a different room. It works only while the home scene is on the stage.
    /// </summary>
    static HomePage Home(GameRun game) => (HomePage)game.Stage.Scene!.Find(nameof(HomePage))!;

    /// <summary>Taps on a part of a page that has just opened.</summary>
    static SceneObject TapOn(GameRun game, PagePlace page, string part)
    {
        // Without this pause the tap could come before the page is ready for it.
        game.Pass(.5f);
        SceneObject found = page.Find(part)!;
        game.Tap(found);
        return found;
    }

    /// <summary>
    /// Taps place 0 whatever the test has prepared, so the chest that is meant must lie there,
    /// unless another reveal is already under way.
    /// </summary>
    static void OpenWhatIsReady(GameRun game)
    {
        game.Tap(Place(game, 0));
        Finish(game);
    }

    /// <summary>Taps through all that is in the chest.</summary>
    static void Finish(GameRun game)
    {
        // A page at step 0 still shows the closed chest, so the taps through the contents begin
        // only after that.
        game.Until(() => game.Stage.Scene!.Find(nameof(RevealPage)) is RevealPage { Step: > 0 });
        while (!game.Reads(Labels.Game.Continue))
        {
            // A third of a second is long enough for a tap to count even on a legendary card,
            // which ignores quicker ones.
            game.Pass(.3f);
            game.Tap(Home(game).Rewards.Page!);
        }
        game.Tap(Labels.Game.Continue);
        // Waits until the page has gone, so that the next call can't mistake it for the reveal of
        // another chest.
        game.Until(() => game.Stage.Scene!.Find(nameof(RevealPage)) is null);
    }
}
