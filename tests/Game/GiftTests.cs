/*
 * Plays the shop's gifts through the game's own scenes and compares the client's purse with what
 * the server has stored for the player. A test starts a game, scrolls the shop to a stand, taps
 * its words and lets game time pass, while pranks on the wires lose or delay answers. Start, Room
 * and Bag come from ShopTests; the taps shared here are at the end of the class. Server and its
 * fields are static, so they are read as the state of the running game, and the class belongs to
 * the GameRun collection for that reason.
 */
using Fortress.Game;
using Fortress.LocalServer;
using Fortress.Rules;
using static Fortress.Tests.Game.ShopTests;

namespace Fortress.Tests.Game;

/// <summary>Gems, super cards and the season's ticket are gifts of the shop, and stay the player's.</summary>
[Collection(nameof(GameRun))]
public class GiftTests
{
    /// <summary>
    /// Single throws unless exactly one pack bears this name, and then no test of the class can
    /// run. The tests take their amounts from this entry, so new amounts in the tables need no
    /// change here.
    /// </summary>
    static readonly GemPack Gift = Tables.Shop.GemPacks.Single(pack => pack.Name == "DiamondBag");

    [Fact]
    public void Gems_are_there_at_once_and_still_after_a_new_start()
    {
        // The first taking gives FirstGems and a later one gives Gems, so two takings are worth
        // the sum of both.
        int both = Gift.FirstGems + Gift.Gems;
        DirectoryInfo home = Scratch.Folder();
        using (GameRun game = Start(home: home))
        {
            int before = game.World.Assets.Purse.gem;
            Room(game).ShowGems(0);
            SceneObject pack = Tap(game, "کیسه الماس");
            // A nervous finger.
            game.Tap(pack);
            game.Tap(pack);
            game.Pass(1);
            // The purse has the gems as soon as they are taken, while the header keeps the old
            // number until the player goes on. Three taps have added FirstGems once.
            Assert.Equal((before + Gift.FirstGems, before), (game.World.Assets.Purse.gem, Room(game).Header.Gems.Amount));
            game.Tap(Labels.Game.Continue);
            game.Pass(2);
            Assert.Equal((before + Gift.FirstGems, before + Gift.FirstGems), (Room(game).Header.Gems.Amount, game.Player().Gem));

            Tap(game, "کیسه الماس");
            game.Tap(Labels.Game.Continue);
            Assert.Equal((before + both, before + both), (game.World.Assets.Purse.gem, game.Player().Gem));
        }
        // The first game has been disposed of by now, and this one starts from the same folder, so
        // what it knows comes from what was kept there and on the server.
        using (GameRun game = GameRun.Start(home: home))
        {
            // Before the server has told its data, the purse would prove nothing about what the
            // server remembers.
            game.Until(() => Server.DSJson1 is not null);
            Assert.Equal(Tables.Player.Start.Gems + both, game.World.Assets.Purse.gem);
        }
    }

    [Fact]
    public void A_gift_waits_for_a_purchase_of_which_nobody_knows_what_became()
    {
        using GameRun game = Start(player => player.Gem = 100);
        Room(game).ShowCoins(0);
        // The server carries out the purchase, but its word of success is lost, so the client
        // can't tell whether the gems were spent.
        game.Wires.Play(Prank.Lost, "Successfully_BuyCoin");
        game.Tap("کیسه طلا");
        Buy(game);
        game.Pass(.5f);
        Tap(game, "کیسه الماس");
        // The stand shows that the gift is awaited instead of giving it on top of an open
        // purchase.
        game.Until(() => Room(game).Stands.Single(stand => stand.Name == "DiamondBag").IsAwaited);
        game.Tap(Labels.Game.Continue);
        game.AssertAlike();
        // Both count once: the bag's price is gone from the 100 gems, the gift is added to the
        // rest, and the coins have come.
        Assert.Equal((100 - Bag.Gems + Gift.FirstGems, Tables.Player.Start.Coins + Bag.Coins), (game.Player().Gem, game.Player().Coin));
    }

    /// <summary>The server has just told how things stand, and would take a second to tell it once more.</summary>
    [Fact]
    public void Whoever_takes_a_gift_as_soon_as_the_shop_opens_has_it_at_once()
    {
        using GameRun game = Start();
        Room(game).ShowGems(0);
        game.Tap(Room(game).Find(Gift.Name)!);
        // A fifth of a second is too short for another answer of the server, so a page that stands
        // there now didn't wait for one.
        game.Pass(.2f);
        Assert.NotNull(game.Stage.Scene!.Find(nameof(GainPage)));
    }

    [Fact]
    public void Whoever_leaves_at_once_keeps_the_gift()
    {
        using GameRun game = Start();
        int before = game.Player().Gem;
        // The answer takes five seconds, and the player has left the shop before it comes.
        game.Wires.Slow["BuyCoin_Resource"] = 5;
        Room(game).ShowGems(0);
        Tap(game, "کیسه الماس");
        game.Tap(Labels.Game.Continue);
        game.Tap(Labels.Home.Here);
        game.Until(() => game.Stage.Scene!.Name == Scenes.Home);
        Assert.Equal((before + Gift.FirstGems, before + Gift.FirstGems), (game.World.Assets.Purse.gem, game.Player().Gem));
    }

    [Fact]
    public void Who_lacks_gems_gets_some_and_then_what_was_wanted()
    {
        using GameRun game = Start();
        TakeGemsForCoins(game);
        // The question about the coins comes back by itself once the gems are there; the test taps
        // nothing for it.
        game.Until(() => game.Reads("سطل طلا می گیری؟"));
    }

    [Fact]
    public void Whoever_looks_at_another_thing_by_then_buys_that()
    {
        using GameRun game = Start();
        // The wish for the dearer coins is still open here. Looking at another stand must drop it,
        // or the purchase below would be of the wrong thing.
        TakeGemsForCoins(game);
        Room(game).ShowCoins(0);
        game.Tap("کیسه طلا");
        game.Pass(3);
        Buy(game);
        game.Pass(1);
        // The bag's coins alone are added. Had the first wish been carried out too, or instead,
        // the sum would differ.
        Assert.Equal(Tables.Player.Start.Coins + Bag.Coins, game.Player().Coin);
    }

    [Fact]
    public void Super_cards_are_given_four_times_a_day_while_there_is_room()
    {
        using GameRun game = Start(player => (player.SuperCards[Rarity.Legend], player.SuperCards[Rarity.Scarce]) = (181, 100));
        Room(game).ScrollTo(10_000);
        // With 181 of these the gift finds no room: the page is closed, and the number is still
        // 181 in the end.
        Tap(game, "اَبَرکارت افسانه ای");
        game.Tap(Labels.Home.Close);
        for (int times = 0; times < 4; times++)
        {
            Tap(game, "اَبَرکارت کمیاب");
            game.Tap(Labels.Game.Continue);
        }
        // Four gifts bring the scarce cards from 100 to 600, on the server and in the client
        // alike.
        Assert.Equal((181, 600, 600), (
            game.Player().SuperCards[Rarity.Legend], game.Player().SuperCards[Rarity.Scarce], Server.MagicalObjects_Data!.ScarceSuperCards));
        // Now there is room again.
        Server.MagicalObjects_Data.ScarceSuperCards = 0;
        // The client's number was set to 0 so that a lack of room can't be the reason. What
        // refuses the fifth gift is the day's stock.
        Tap(game, "اَبَرکارت کمیاب");
        game.Until(() => game.Reads("موجودی اَبَر کارت کمیاب تموم شده!"));
    }

    [Fact]
    public void What_was_taken_on_another_machine_isnt_there_once_more()
    {
        using GameRun game = Start();
        SuperCardPack pack = Tables.Shop.SuperCardPacks[0];
        game.Server.Change(Server.Instance!.Quintar_ID!, player =>
        {
            // One taking is booked on the server, so the gift below must be worth Gems and no
            // longer FirstGems. The super cards are taken as often as a day allows.
            player.Shop.Take(Gift.CountField);
            for (int times = 0; times < pack.DayStock; times++)
                player.Shop.Take(pack.CountField);
        });
        // Nobody comes from one machine to the other within a second.
        game.Pass(1);
        Room(game).ShowGems(0);
        Tap(game, "کیسه الماس");
        game.Tap(Labels.Game.Continue);
        Assert.Equal(Tables.Player.Start.Gems + Gift.Gems, game.World.Assets.Purse.gem);
        Room(game).ScrollTo(10_000);
        game.Tap(pack.TitleFa);
        // The text is split at its line break, and its first line is enough to know it by.
        game.Until(() => game.Reads(pack.SoldOutText.Split("<br>")[0]));
        game.AssertAlike();
    }

    /// <summary>Other servers keep no books of gifts, and tell a purse without them whenever they are asked.</summary>
    [Fact]
    public void Gems_of_which_the_server_knows_nothing_stay_the_players()
    {
        using GameRun game = Start();
        // The expected sum is kept by the test itself, because the server's number is set back
        // after each gift.
        int gems = Tables.Player.Start.Gems;
        foreach (GemPack pack in Tables.Shop.GemPacks.Take(2))
        {
            Room(game).ShowGems(0);
            Tap(game, pack.TitleFa);
            game.Tap(Labels.Game.Continue);
            // Puts the server's purse back to the start, as if it had never heard of the gift. The
            // client has to keep the difference on its own.
            game.Server.Change(Server.Instance!.Quintar_ID!, player => player.Gem = Tables.Player.Start.Gems);
            gems += pack.FirstGems;
        }
        game.Tap(Labels.Home.Here);
        game.Until(() => game.Stage.Scene!.Name == Scenes.Home && game.IsFree(Labels.Home.Battle));
        // Leaves time for the server to tell its lower number at home, which must not replace the
        // player's gems.
        game.Pass(5);
        Assert.Equal(gems, game.World.Assets.Purse.gem);
    }

    /// <summary>Other servers keep no books of gifts. This one does, but has no room for more of these.</summary>
    [Fact]
    public void A_gift_needs_no_record_of_the_server()
    {
        using GameRun game = Start();
        SuperCardPack pack = Tables.Shop.SuperCardPacks[0];
        // At the cap the server can add none, yet the client, which still counts from its own
        // number, must show the whole first amount.
        game.Server.Change(Server.Instance!.Quintar_ID!, player => player.SuperCards[pack.Rarity] = Tables.Upgrade.Of(pack.Rarity).SuperCardCap);
        Room(game).ScrollTo(10_000);
        game.Tap(Room(game).Find(pack.Item)!);
        game.Tap(Labels.Game.Continue);
        Assert.Equal(pack.FirstAmount, Server.MagicalObjects_Data![Tables.Upgrade.Of(pack.Rarity)]);
    }

    [Fact]
    public void The_ticket_is_given_until_the_season_ends_also_while_the_shop_is_open()
    {
        using GameRun game = Start();
        Room(game).ScrollTo(900);
        game.Tap(Tables.Shop.GrantedItems.ButtonText);
        game.Tap(Labels.Game.Continue);
        // The server has stored the ticket for the season that runs at the game's starting time.
        Assert.True(game.Player().SeasonAt(GameClock.Start).Ticket);
        Room(game).ScrollTo(10_000);
        game.Until(() => game.Reads(Labels.Season.TicketActive));

        // A date that can't be read ends nothing.
        Server.userSeason_Data!.EndOfSeasonDate = "soon";
        game.Pass(3);
        Assert.Equal(TicketState.Owned, TicketGiver.State);
        // The end is set 90 seconds after the present moment of the stage's clock, in the
        // round-trip format, so the season runs out while the shop is on the screen.
        Server.userSeason_Data.EndOfSeasonDate = GameClock.Start.AddSeconds(game.Stage.Clock.Now + 90).ToString("o");
        game.Until(() => game.Reads(Tables.Shop.SeasonTicket.EndedText));
        Assert.False(Server.userSeason_Data.QuintarTicket);
        Assert.Equal(TicketState.SeasonOver, TicketGiver.State);
    }

    /// <summary>Wants coins, and takes the gems that are too few for them.</summary>
    static void TakeGemsForCoins(GameRun game)
    {
        // The order matters: the coins are asked for first, and the yes to the offer of gems is
        // what leads to the gem stands.
        Room(game).ShowCoins(0);
        game.Tap("سطل طلا");
        Buy(game);
        game.Tap(Labels.Shop.Yes);
        game.Tap("سبد الماس");
        game.Tap(Labels.Game.Continue);
    }

    static void Buy(GameRun game)
    {
        // The page with the button needs a moment to open; before that Find would have nothing to
        // return.
        game.Pass(1);
        game.Tap(game.Stage.Scene!.Find(nameof(BuyButton))!);
    }

    /// <summary>
    /// Looks the object up after the tap and returns it, so that a test can tap the very same
    /// object again without a search by words.
    /// </summary>
    static SceneObject Tap(GameRun game, string words)
    {
        game.Tap(words);
        return GameRun.Find(game.Stage.Scene, words)!;
    }
}
