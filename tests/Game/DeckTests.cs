/*
 * Puts cards into the six places of a deck through the card room's pages, and checks that what the
 * game holds agrees with what the server stores. Typically a test starts a game with a prepared
 * player, gets a card's page from Choose, taps a place and waits for the page to close, after
 * which AssertDeck compares both sides. Delays and losses set on Wires decide which answers come
 * late or not at all, so they are set before the tap they should affect.
 */
using Fortress.Game;
using Fortress.LocalServer;
using Fortress.Rules;
using static Fortress.Tests.Game.CardRoomTests;

namespace Fortress.Tests.Game;

[Collection(nameof(GameRun))]
public class DeckTests
{
    /// <summary>
    /// The decks start as ECHD HRP SRN ZUS AFT CRBS and STR GRGN SPX MNTR CHMR PGSS. MUM stands in
    /// neither, so at place 1 it replaces HRP. ZUS already stands at 3, so going to 0 sends ECHD to
    /// 3.
    /// </summary>
    [Theory]
    [InlineData("MUM", 1, "ECHD MUM SRN ZUS AFT CRBS")]
    [InlineData("ZUS", 0, "ZUS HRP SRN ECHD AFT CRBS")]
    [InlineData("PNX", 5, "STR GRGN SPX MNTR CHMR PNX")]
    [InlineData("PGSS", 2, "STR GRGN PGSS MNTR CHMR SPX")]
    public void A_card_takes_a_place_or_changes_it_with_another(string card, int place, string deck)
    {
        using GameRun game = Start(Prepare);
        // Whichever deck was looked at before, the player comes back to the one that has changed.
        Deck changed = Cards.Find(card)!.Deck;
        // BD is the list stored as AttackDeck, so this tap opens the other deck. Without it the
        // check of DeckBox below could hold though the view never switched back.
        game.Tap(changed == Deck.BD ? Labels.Cards.DefenceDeck : Labels.Cards.AttackDeck);
        game.Tap(Choose(game, card)[place]);
        game.Until(() => !Room(game).Decks.UsePage.Shown);
        AssertDeck(game, card, deck);
        Assert.Equal(changed, ((DeckBox)Room(game).Find(nameof(DeckBox))!).Deck);
        Assert.Null(Room(game).Taps.PopUp);
    }

    [Theory]
    [InlineData("ZUS", "ECHD HRP ZUS SRN AFT ")]
    [InlineData("SPX", "STR GRGN MNTR SPX CHMR ")]
    public void A_card_never_leaves_an_empty_place_behind(string card, string deck)
    {
        using GameRun game = Start(player => player.AttackDeck[5] = player.DefenceDeck[5] = "");
        DeckPage page = Choose(game, card);
        // A card that left for the empty last place would open a gap further up, so this tap
        // brings an error and no change.
        game.Tap(page[5]);
        game.Tap(Messages.Cards.UseCard_Error.Buttons[0]);
        // Time has to pass before the check, or a message sent a few frames later would go
        // unnoticed.
        game.Pass(1);
        Assert.DoesNotContain(game.Wires.Said, message => message.Contains("CardSwitch"));

        game.Tap(page[card == "ZUS" ? 2 : 3]);
        game.Until(() => !Room(game).Decks.UsePage.Shown);
        AssertDeck(game, card, deck);
    }

    [Theory]
    [InlineData("ZUS", 3, "ECHD HRP SRN ZUS AFT CRBS")]
    [InlineData("STR", 0, "STR GRGN SPX MNTR CHMR PGSS")]
    public void A_card_that_stands_there_already_says_so(string card, int place, string deck)
    {
        using GameRun game = Start(Prepare);
        game.Tap(Choose(game, card)[place]);
        game.Tap(Messages.Cards.AlreadyExistsInDeck_MassagePage.Buttons[0]);
        game.Until(() => !Room(game).Decks.UsePage.Shown);
        AssertDeck(game, card, deck);
    }

    /// <summary>The server has been asked how things stand just before, as it is after an upgrade.</summary>
    [Fact]
    public void A_card_doesnt_jump_back_from_where_it_was_put()
    {
        using GameRun game = Start(Prepare);
        DeckPage page = Choose(game, "MUM");
        game.Wires.Slow["CardSwitchBD"] = 2;
        game.Wires.Play(Prank.Late, "cardBDlist");
        Room(game).Upgrades.Connection.HowThingsStand.Ask();
        game.Tap(page[1]);
        // 240 frames of 1/60 second make four seconds, twice the delay of the switch. The place is
        // read in each frame because an old list might show for only one.
        for (int frames = 0; frames < 240; frames++)
        {
            Assert.Equal("MUMCard", game.World.Assets.CardPageData.Text(CardPageData.PlacesOf(Deck.BD)[1]));
            game.Pass(1 / 60f);
        }
    }

    [Fact]
    public void A_place_of_which_the_server_never_heard_can_be_chosen_again()
    {
        using GameRun game = Start(Prepare);
        game.Wires.Slow["CardSwitchBD"] = 10_000;
        DeckPage page = Choose(game, "MUM");
        game.Tap(page[1]);
        // The switch that got no answer leaves the page open and asking again, so the second tap
        // can use the same page.
        game.Until(() => game.Reads(Labels.Cards.PlaceAgain));
        game.Wires.Slow.Clear();
        game.Tap(page[2]);
        game.Until(() => !Room(game).Decks.UsePage.Shown);
        Assert.Equal("MUMCard", Stored(game).AttackDeck[2]);
    }

    /// <summary>What the player saw at once is taken back, wherever it was written. Other servers don't tell the decks with the cards.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_change_that_the_server_refuses_is_undone(bool isTold)
    {
        using GameRun game = Start(_ => { });
        // With 0 the deck list still gets through and can correct the game. With 100 it is lost,
        // and the game has to restore the place without it.
        game.Wires.Play(Prank.Lost, "cardBDlist", times: isTold ? 0 : 100);
        // Only the game's own record gains a copy of MUM. The stored player is given none, so the
        // game offers a change that the server turns down.
        game.World.Assets.CardPageData.Set("MUMcard", "MUMCard1");
        DeckPage page = Choose(game, "MUM");
        game.Tap(page[1]);
        game.Until(() => game.Reads(Labels.Cards.PlaceAgain));
        game.Pass(2);
        AssertDeck(game, "MUM", "ECHD HRP SRN ZUS AFT CRBS");
        Assert.Equal(Cards.Find("HRP"), ((DeckCard)page[1]).Card);
    }

    /// <summary>The arrow leads to the place under the mouse, unless the card can't go there.</summary>
    [Fact]
    public void The_arrow_follows_the_mouse()
    {
        using GameRun game = Start(player => player.AttackDeck[5] = "");
        DeckPage page = Choose(game, "ZUS");
        var arrow = (DeckArrow)page.Find(nameof(DeckArrow))!;
        int[] led = [.. Enumerable.Range(0, 6).Select(place =>
        {
            SKPoint there = Room(game).PlaceOf(page[place]);
            game.Stage.Hand.Move(there.X, there.Y);
            game.Pass(.1f);
            return arrow.Place;
        })];
        // ZUS itself stands at 3 and place 5 is empty, so both give -1.
        Assert.Equal([0, 1, 2, -1, 4, -1], led);
    }

    [Fact]
    public void The_only_card_of_a_deck_can_be_looked_at()
    {
        using GameRun game = Start(player => Array.Fill(player.AttackDeck, "", 1, 5));
        game.Stage.Hand.Move(0, 0);
        Room(game).Decks.Open(Cards.Find("ECHD")!);
        game.Pass(1);
        Assert.True(Room(game).Decks.UsePage.Shown);
    }

    static void Prepare(Player player)
    {
        foreach (string card in (string[])["MUM", "PNX"])
            player.AddCopies(Cards.Find(card)!, 1);
    }

    internal static DeckPage Choose(GameRun game, string card)
    {
        Open(game, card).Tap(Labels.Cards.Use);
        game.Pass(1);
        return (DeckPage)Room(game).Decks.UsePage.Page!;
    }

    /// <summary>Game and server hold these six, and so does the record that opens the way into battle.</summary>
    static void AssertDeck(GameRun game, string card, string codes)
    {
        Deck deck = Cards.Find(card)!.Deck;
        // Split keeps the empty text behind a trailing space, so five codes and a space make six
        // places with the last one empty.
        string[] expected = [.. codes.Split(' ').Select(code => code == "" ? "" : code + "Card")];
        Assert.Equal(expected, Stored(game).DeckOf(deck));
        Assert.Equal(expected, CardPageData.PlacesOf(deck).Select(name => game.World.Assets.CardPageData.Text(name)));
        // The attack deck is compared whichever deck the card belongs to, so a change to the other
        // one must leave the battle record right as well.
        Assert.Equal(Stored(game).AttackDeck, BDFull.Places.Select(name => Server.BD_Full_List!.Text(name)));
    }
}
