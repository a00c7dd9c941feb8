/*
 * Checks what becomes of upgrades and added super cards when answers come late, never or twice,
 * when the server refuses, or when another machine has changed the same player. Start, Room,
 * Stored, OpenCard, Upgrade, ChooseForSuperCards and AssertAlike come from CardRoomTests. A test
 * usually prepares the player, disturbs the wires through Slow, Play or SayUnasked, or the record
 * through Server.Change, and then taps. At the end AssertAlike compares game and server, and the
 * figures from Stored show what was really paid. The disturbance has to be set before the tap it
 * is meant for.
 */
using System.Text.Json.Nodes;
using Fortress.Game;
using Fortress.LocalServer;
using Fortress.Rules;
using static Fortress.Tests.Game.CardRoomTests;

namespace Fortress.Tests.Game;

/// <summary>Upgrades that go another way than the player thought.</summary>
[Collection(nameof(GameRun))]
public class UpgradeTests
{
    /// <summary>
    /// Names as they go over the wire. Pranks and unasked messages are matched by them, so a
    /// changed letter would leave a test undisturbed instead of making it fail.
    /// </summary>
    const string Space = "/CardController", Acknowledged = "VerifySend_Upgrade_CardValue", Upgraded = "Successfully_CardUpgraded";

    static readonly string Refusal = Messages.Cards.Upgrade_Error.Text;

    /// <summary>One card of each rarity in both decks, and every card that has more than health and one power.</summary>
    [Fact]
    public void Game_and_server_agree_on_every_level_of_a_card()
    {
        // Eighteen cards, each raised through all its levels. Coins and copies are plentiful, so
        // no upgrade can fail for want of them.
        string[] codes = "MUM ECHD ZUS HRP RMSO STR SHRF GRGN DVL GNFNV ANBT ARLV GR SPX GNBS WBLK RLDS IBVK".Split(' ');
        using GameRun game = Start(player =>
        {
            player.Coin = 10_000_000;
            foreach (string code in codes)
                player.Cards[code] = new OwnedCard { Copies = 20_000 };
        });
        UpgradeCardClient upgrades = Room(game).Upgrades;
        foreach (Card card in codes.Select(code => Cards.Find(code)!))
        {
            // A new card has level 1, so the first upgrade must give 2 and the loop counts the
            // level that is reached, not the one that is left.
            for (int level = 2; level <= Levels.Highest; level++)
            {
                upgrades.Upgrade(card);
                game.Until(() => upgrades.UPpage.Shown);
                // Puts the page away by hand. Otherwise the next wait for it would be over at
                // once, before the next upgrade has been answered.
                upgrades.UPpage.Active = false;
                Assert.Equal(level, Stored(game).Cards[card.Code].Level);
                AssertAlike(game);
            }
        }
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_refused_upgrade_is_told_and_costs_nothing(bool withGems)
    {
        using GameRun game = Start(player => (player.Coin, player.Gem, player.Cards["ECHD"].Copies) = (withGems ? 10 : 500, 90, 5));
        // The page is opened while the card still has five copies, so it offers an upgrade that
        // the server will refuse. With 500 coins it is paid in coins; with 10 the price of 50 is
        // out of reach and the way leads over the page that sells for gems.
        OpenCard(game, "ECHD");
        // The player has spent the copies on another machine.
        game.Server.Change(Server.Instance!.Quintar_ID!, player => player.Cards["ECHD"].Copies = 1);
        game.Tap(Labels.Cards.Upgrade);
        if (withGems)
        {
            game.Pass(1);
            game.Tap(Room(game).NotEnough.Find(nameof(BuyButton))!);
        }
        game.Until(() => game.Reads(Refusal));
        AssertAlike(game);
        // The single copy is the one left by the change above; level and gems are as at the start,
        // so neither way of paying has taken anything.
        Assert.Equal((1, 1, 90), (Stored(game).Cards["ECHD"].Level, Stored(game).Cards["ECHD"].Copies, Stored(game).Gem));

        // The page knows better now.
        game.Tap("باشه");
        game.Tap(Labels.Cards.Upgrade);
        game.Tap(Labels.Home.Close);
        game.Pass(1);
        // After the refusal the page of the card must let itself be closed again; an upgrade still
        // thought to be under way would hold it.
        game.Tap(Room(game).InfoPage.Find("Close")!);
        game.Pass(1);
        Assert.False(Room(game).InfoPage.Shown);
    }

    /// <summary>The server has done it, but not a word of that arrives.</summary>
    [Fact]
    public void An_upgrade_that_nobody_confirms_is_celebrated_when_the_cards_tell_of_it()
    {
        using GameRun game = Start(player => (player.Coin, player.Cards["ECHD"].Copies) = (500, 5));
        // Both kinds of answer are lost, the acknowledgement up to forty times, so sending again
        // doesn't help. What remains is the list of cards, from which the game has to learn the
        // new level.
        game.Wires.Play(Prank.Lost, Acknowledged, times: 40);
        game.Wires.Play(Prank.Lost, Upgraded);
        Upgrade(game, "ECHD");
        game.Pass(2);
        // Two seconds on, the game must still be waiting and must not have given up, although the
        // server has long since done its part.
        Assert.True(Room(game).Upgrades.IsBusy);
        game.Tap(Labels.Game.Continue);
        game.Pass(4);
        AssertAlike(game);
        // Level 2 costs 50 coins, so 500 become 450. Had a repeated message been paid again, there
        // would be less.
        Assert.Equal((450, 2), (Stored(game).Coin, Stored(game).Cards["ECHD"].Level));
    }

    [Fact]
    public void A_slow_server_is_waited_for_without_a_word_of_failure()
    {
        using GameRun game = Start(player => (player.Coin, player.Cards["ECHD"].Copies) = (500, 5));
        game.Wires.Slow["UpgradeCardValue"] = 10;
        Upgrade(game, "ECHD");
        // Eight of the ten seconds have gone: no refusal may be shown yet, and the upgrade must
        // still count as under way.
        game.Pass(8);
        Assert.Equal((false, true), (game.Reads(Refusal), Room(game).Upgrades.IsBusy));
        game.Until(() => game.Reads(Labels.Game.Continue));
        List<string> heard = [];
        // Listens only from here on, so the sounds of the rising card itself are not collected.
        // The last character of a clip's name is its tone, and the comparison wants the five tones
        // once each and in order.
        game.Stage.Mixer.Played += clip => heard.Add(clip.Name);
        game.Tap(Labels.Game.Continue);
        game.Pass(4);
        // The stars of the player's level climb from the first tone to the last.
        Assert.Equal(["0", "1", "2", "3", "4"], heard.Where(name => name.StartsWith("UISound_AddLevel ")).Select(name => name[^1..]));
        AssertAlike(game);
        Assert.Equal((450, 2), (Stored(game).Coin, Stored(game).Cards["ECHD"].Level));
    }

    /// <summary>Whether the second card brings the new level, or the first one while the server still thinks about the second.</summary>
    [Theory]
    [InlineData(60, 0)]
    [InlineData(80, 2)]
    public void The_players_new_level_never_covers_a_card_that_rises(int experience, float thinking)
    {
        using GameRun game = Start(player => (player.Coin, player.Experience, player.Cards["ECHD"].Copies, player.Cards["ZUS"].Copies) = (500, experience, 5, 5));
        (PagePlace card, PagePlace player) = (Room(game).Upgrades.UPpage, Room(game).Level.UPLevelPage);
        Upgrade(game, "ECHD");
        game.Tap(Labels.Game.Continue);
        game.Until(() => !card.Shown);
        // Without a delay the first upgrade is given five seconds to come to rest. With one, the
        // second starts at once, so that the player's new level, brought by the first, falls into
        // the time in which the server is thinking.
        game.Pass(thinking > 0 ? 0 : 5);
        // Set after the first upgrade has been answered, so it slows only the second.
        game.Wires.Slow["UpgradeCardValue"] = thinking;
        Room(game).Upgrades.Upgrade(Cards.Find("ZUS")!);
        List<PagePlace> seen = [];
        // Watches for about 30 seconds in steps of a tenth. A page is noted only when it differs
        // from the last one noted, so the list holds the order of appearance, and a page that came
        // back after the other would stand in it twice.
        for (int moment = 1; moment < 300; moment++)
        {
            game.Pass(.1f);
            Assert.False(card.Shown && player.Shown);
            if ((card.Shown ? card : player.Shown ? player : null) is PagePlace page && seen.LastOrDefault() != page)
                seen.Add(page);
            // Whoever reads a page taps now and then.
            if (moment % 30 == 0 && GameRun.Find(game.Stage.Scene, Labels.Game.Continue) is Text button && game.IsFree(button))
                game.Tap(button);
        }
        // With 80 experience the first card already brings the level, so the player's page comes
        // before the second card; with 60 the second card brings it, and its own page comes first.
        Assert.Equal(thinking > 0 ? [player, card] : [card, player], seen);
        AssertAlike(game);
    }

    [Fact]
    public void A_card_that_rises_when_nobody_hopes_for_it_any_more_is_seen_everywhere()
    {
        using GameRun game = Start(player => (player.Coin, player.Cards["ECHD"].Copies) = (500, 5));
        // Longer than the game is willing to wait, so the refusal is shown first and the server
        // raises the card afterwards.
        game.Wires.Slow["UpgradeCardValue"] = 40;
        Upgrade(game, "ECHD");
        game.Until(() => game.Reads(Refusal));
        game.Tap("باشه");
        game.Until(() => Stored(game).Cards["ECHD"].Level == 2);
        game.Pass(5);
        AssertAlike(game);
        // Page and header must both have followed: the page now speaks of level 3, the one after
        // the level that came late.
        Assert.Equal((true, "100/25"), (game.Reads(string.Format(Labels.Cards.Brings, 3, Levels.Experience(3))), Room(game).Header.Experience.Label.Value));
    }

    [Fact]
    public void Super_cards_that_went_after_all_are_taken_from_the_stock()
    {
        using GameRun game = Start(player => (player.Cards["ECHD"].Copies, player.SuperCards[Rarity.Epic]) = (2, 48));
        ChooseForSuperCards(game);
        // Taken away after the choice is made, so the game still offers three cards that the
        // server no longer has.
        game.Server.Change(Server.Instance!.Quintar_ID!, player => player.SuperCards[Rarity.Epic] = 0);
        game.Tap("+3");
        game.Until(() => game.Reads(Messages.Cards.AddSuperCards_Error.Text));
        // Brings the record to where it would be had the three cards gone over: 2 + 3 = 5 copies
        // and 48 - 3 = 45 super cards. The late message then tells the game of it.
        game.Server.Change(Server.Instance!.Quintar_ID!, player => (player.Cards["ECHD"].Copies, player.SuperCards[Rarity.Epic]) = (5, 45));
        game.Wires.SayUnasked(Space, "Successfully_AddSuperCards", """{"Status": "Successfully", "Response_ID": "late"}""");
        game.Pass(2);
        AssertAlike(game);
        // Reads the number the game itself holds, which still has to come down from 48.
        Assert.Equal(45, Server.MagicalObjects_Data!.EpicSuperCards);
    }

    [Fact]
    public void A_late_word_for_one_card_does_not_raise_another()
    {
        using GameRun game = Start(player => (player.Coin, player.Cards["ECHD"].Copies, player.Cards["ZUS"].Copies) = (500, 5, 5));
        // The confirmation for the first card never arrives, which makes a late one believable
        // while the second card is waiting for its own.
        game.Wires.Play(Prank.Lost, Upgraded);
        Upgrade(game, "ECHD");
        game.Tap(Labels.Game.Continue);
        game.Pass(4);

        OpenCard(game, "ZUS");
        // With a single copy the second upgrade must be refused, so any rise of this card could
        // only come from the late word.
        game.Server.Change(Server.Instance!.Quintar_ID!, player => player.Cards["ZUS"].Copies = 1);
        game.Tap(Labels.Cards.Upgrade);
        game.Wires.SayUnasked(Space, Upgraded, """{"Status": "Successfully", "Response_ID": "late"}""");
        game.Pass(20);
        AssertAlike(game);
        // Only the first card has been paid for, 500 - 50 = 450, and the second has stayed at
        // level 1.
        Assert.Equal((450, 1), (Stored(game).Coin, Stored(game).Cards["ZUS"].Level));
    }

    /// <summary>The game has heard of it while the page of the card was open, on which there was one more level to pay.</summary>
    [Fact]
    public void A_card_that_has_reached_the_highest_level_on_another_machine_is_shown_anew()
    {
        using GameRun game = Start(player => (player.Coin, player.Cards["ECHD"].Level, player.Cards["ECHD"].Copies) = (100_000, 17, 950));
        OpenCard(game, "ECHD");
        game.Server.Change(Server.Instance!.Quintar_ID!, player => player.Cards["ECHD"].Level = 18);
        // Makes the game ask for the present state while the page is open. The tap that follows
        // must lead to a page without a further level, not to a payment.
        Room(game).Upgrades.Connection.HowThingsStand.Ask();
        game.Pass(1);
        game.Tap(Labels.Cards.Upgrade);
        game.Until(() => game.Reads(Labels.Cards.HighestOnPage));
    }

    [Theory]
    [InlineData(1)]
    [InlineData(17)]
    public void A_level_that_is_told_before_it_is_confirmed_is_reached_once(int level)
    {
        using GameRun game = Start(player => (player.Coin, player.Cards["ECHD"].Level, player.Cards["ECHD"].Copies) = (100_000, level, 950));
        // Holds back the confirmation so that the card list sent by TellCards overtakes it. The
        // level must then be taken from one of them only: 1 becomes 2 and not 3, and 17 does not
        // go beyond the highest.
        game.Wires.Play(Prank.Late, Upgraded);
        Upgrade(game, "ECHD");
        TellCards(game);
        game.Tap(Labels.Game.Continue);
        game.Pass(4);
        AssertAlike(game);
    }

    [Fact]
    public void Super_cards_that_are_told_before_they_are_confirmed_count_once()
    {
        using GameRun game = Start(player => (player.Cards["ECHD"].Copies, player.SuperCards[Rarity.Epic]) = (2, 48));
        ChooseForSuperCards(game);
        // Here too the list comes before the confirmation. Counted once, 2 copies become 5 and 48
        // super cards 45; counted twice they would be 8 and 42.
        game.Wires.Play(Prank.Late, "Successfully_AddSuperCards");
        game.Tap("+3");
        TellCards(game);
        game.Pass(6);
        AssertAlike(game);
    }

    /// <summary>Both machines show the card at its first level, and one after the other lets it rise.</summary>
    [Fact]
    public void A_level_that_another_machine_has_paid_is_not_paid_twice_nor_the_next_one_in_its_place()
    {
        using GameRun game = Start(player => (player.Coin, player.Cards["SRN"].Copies) = (5000, 50));
        // Opened before the other machine acts, so this page still offers level 2 when the tap
        // comes.
        OpenCard(game, "SRN");
        UpgradeElsewhere(game, "SRN");
        (int coins, int level) paid = (Stored(game).Coin, Stored(game).Cards["SRN"].Level);
        game.Tap(Labels.Cards.Upgrade);
        game.Tap(Labels.Game.Continue);
        game.Pass(4);
        // Compares purse and level with what the other machine left, and that level with 2. A
        // second payment for level 2 would lower the coins, and a payment for level 3 would also
        // raise the level.
        Assert.Equal((paid, 2), ((Stored(game).Coin, Stored(game).Cards["SRN"].Level), paid.level));
        AssertAlike(game);
    }

    /// <param name="early">They are spent after the server has told of the purse, and before it tells of the cards.</param>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Coins_that_another_machine_has_spent_are_not_paid_in_gems(bool early)
    {
        using GameRun game = GameRun.StartAtHome(player =>
            (player.Coin, player.Gem, player.Cards["ECHD"].Copies, player.Cards["SRN"]) = (Levels.Coins(6) - 10, 500, 5, new() { Level = 5, Copies = 5000 }));
        // Opens a gap of one second between the purse and the cards. In the early case the other
        // machine spends its coins within it, so the game holds an old purse beside a new list of
        // cards.
        game.Wires.Slow["GetCardList"] = 1;
        game.Tap(Labels.Home.Cards);
        game.Until(() => game.Wires.Texts.ContainsKey("GetCardList"));
        if (early)
            UpgradeElsewhere(game, "ECHD");
        game.Until(() => Room(game) is not null && !game.Stage.Scene!.Find(nameof(RoomLoadPage))!.Shown);
        OpenCard(game, "SRN");
        game.Tap(Labels.Cards.Upgrade);
        game.Pass(1);
        if (!early)
            UpgradeElsewhere(game, "ECHD");
        // The purse was 10 coins short of level 6. The other machine has spent 50 more, so the
        // offer in gems rests on a purse that no longer exists, and the server must turn it down.
        game.Tap(Room(game).NotEnough.Find(nameof(BuyButton))!);
        game.Tap(Messages.Cards.Upgrade_Error.Buttons[0]);
        AssertAlike(game);
        Assert.Equal((500, 5), (Stored(game).Gem, Stored(game).Cards["SRN"].Level));
    }

    /// <summary>
    /// Plays the second machine: a line of its own to the same server, speaking for the same
    /// player. The card must be at level 1 and affordable, since level 2 is expected afterwards. No
    /// time is passed before that check, so the server has to act while the message is being said.
    /// </summary>
    static void UpgradeElsewhere(GameRun game, string card)
    {
        ILine other = game.Wires.Connect(game.Server, Space);
        other.Open();
        other.Say(Server_Card_Scenes.UpgradeForCoins.Event, Server_Card_Scenes.UpgradeForCoins.Write(Server.Instance!.Known, [Cards.Find(card)!.BaseId]));
        other.Close();
        Assert.Equal(2, Stored(game).Cards[card].Level);
    }

    /// <summary>
    /// Sends the stored cards as a list nobody asked for. The half second comes first so that the
    /// server has carried out the change and the list already contains it; a list read too early
    /// would tell nothing new.
    /// </summary>
    static void TellCards(GameRun game)
    {
        game.Pass(.5f);
        JsonObject cards = Records.CardList(Stored(game));
        cards["Response_ID"] = "early";
        game.Wires.SayUnasked(Space, "cardlist", cards.ToJsonString());
    }

    /// <summary>The server has told meanwhile what another machine has done.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(Levels.Highest)]
    public void Nobody_pays_gems_that_the_button_did_not_say(int level)
    {
        using GameRun game = Start(player => (player.Coin, player.Gem, player.Cards["ECHD"].Copies) = (Levels.Coins(2) - 1, 90, 5));
        // One coin is missing for level 2, so the button on the next page offers to make up for a
        // single coin.
        OpenCard(game, "ECHD");
        game.Tap(Labels.Cards.Upgrade);
        // Now the whole price is missing, or at the highest level there is nothing left to buy.
        // The game hears of this while the offer is still open.
        game.Server.Change(Server.Instance!.Quintar_ID!, player => (player.Coin, player.Cards["ECHD"].Level) = (0, level));
        game.Stage.Scene!.Components.OfType<Server_Card_Scenes>().Single().HowThingsStand.Ask();
        game.Pass(2);
        game.Tap(Room(game).NotEnough.Find(nameof(BuyButton))!);
        game.Pass(3);
        // The 90 gems must be untouched and the level as the other machine left it; the tap on the
        // outdated offer may buy nothing.
        Assert.Equal((90, level), (Stored(game).Gem, Stored(game).Cards["ECHD"].Level));
        Assert.True(Room(game).InfoPage.Shown);
        AssertAlike(game);
    }

    /// <summary>A tap on the button while the first upgrade is still under way.</summary>
    [Fact]
    public void Impatience_buys_nothing_twice()
    {
        using GameRun game = Start(player => (player.Coin, player.Cards["ECHD"].Copies) = (5000, 500));
        game.Wires.Play(Prank.Late, Upgraded);
        Upgrade(game, "ECHD");
        // Taps again up to eight times in the first eight tenths of a second, while the
        // confirmation is held back. When the page or its button is gone, the round only lets time
        // pass.
        for (int i = 0; i < 8; i++)
        {
            game.Pass(.1f);
            if (((CardInfoPage?)Room(game).InfoPage.Page)?.UpgradeButton is { } button)
                game.Tap(button);
        }
        game.Pass(10);
        AssertAlike(game);
        // There are coins and copies enough for further levels, so only the game's own restraint
        // keeps it at one payment: 5000 - 50 = 4950.
        Assert.Equal((4950, 2), (Stored(game).Coin, Stored(game).Cards["ECHD"].Level));
    }

    [Fact]
    public void Nobody_leaves_the_room_before_the_answer_is_there()
    {
        using GameRun game = Start(player => (player.Coin, player.Cards["ECHD"].Copies) = (500, 5));
        game.Wires.Play(Prank.Late, Upgraded);
        Upgrade(game, "ECHD");
        game.Pass(.2f);
        // Tries to get away while the answer is still out, first by closing the page and then by
        // the menu. The upgrade must still be shown before the way home is open.
        game.Tap(Room(game).InfoPage.Find("Close")!);
        game.Pass(.3f);
        game.Tap(Room(game).Menu.ButtonTo(1));
        game.Tap(Labels.Game.Continue);
        game.Tap(Labels.Home.Here);
        game.Until(() => game.Stage.Scene!.Name == Scenes.Home);
        // The left number is the server's, the right one what the home scene goes by. Leaving
        // without the answer could have carried the old 500 along.
        Assert.Equal((450, 450), (Stored(game).Coin, game.World.Assets.MainData.coin));
    }

    [Fact]
    public void Super_cards_that_are_refused_are_told_of_too()
    {
        using GameRun game = Start(player => (player.Cards["ECHD"].Copies, player.SuperCards[Rarity.Epic]) = (2, 48));
        ChooseForSuperCards(game);
        // The supply vanishes after the choice, so the request goes out and the refusal comes from
        // the server.
        game.Server.Change(Server.Instance!.Quintar_ID!, player => player.SuperCards[Rarity.Epic] = 0);
        game.Tap("+3");
        game.Until(() => game.Reads(Messages.Cards.AddSuperCards_Error.Text));
        AssertAlike(game);
    }

    [Fact]
    public void Super_cards_can_be_added_once_the_connection_is_no_longer_in_doubt()
    {
        using GameRun game = Start(player => (player.Cards["ECHD"].Copies, player.SuperCards[Rarity.Epic]) = (2, 48));
        ChooseForSuperCards(game);
        game.Until(() => game.IsFree("+3"));
        game.Pass(.5f);
        // The flag is static and outlives this game, so it has to be cleared again. While it is
        // set, the tap goes straight to the button, found by its text, and must neither add cards
        // nor spoil the next attempt.
        ConnectionManager.Error_NotConnectin = true;
        game.Tap(GameRun.Find(game.Stage.Scene, "+3")!);
        ConnectionManager.Error_NotConnectin = false;
        game.Tap("+3");
        game.Tap(Labels.Game.Continue);
        // Exactly one of the two taps has counted: 2 + 3 copies and 48 - 3 super cards.
        Assert.Equal((5, 45), (Stored(game).Cards["ECHD"].Copies, Stored(game).SuperCards[Rarity.Epic]));
    }
}
