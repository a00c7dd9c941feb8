/*
 * Buys the shop's great chests and checks what they cost, what they hold and what the player sees
 * of it. A test goes to a chest with Look, presses its button with Buy, which taps three times,
 * and waits with Await for the page that follows. Pranks and delays on the wires make answers late
 * or lost, and AssertAlike compares client and server at the end. Start, Room and Enter come from
 * ShopTests.
 */
using Fortress.Game;
using Fortress.LocalServer;
using Fortress.Rules;
using static Fortress.Tests.Game.ShopTests;

namespace Fortress.Tests.Game;

[Collection(nameof(GameRun))]
public class GreatChestTests
{
    /// <summary>Where the word of the server is lost, the collection tells what was in the chest.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void A_chest_gives_what_its_page_says_and_shows_each_thing(int lostWords)
    {
        using GameRun game = Start(player => (player.Gem, player.Cup) = (3500, 200));
        // With 0 the answer arrives, with 1 it is lost once. The expectations below are the same
        // for both.
        game.Wires.Play(Prank.Lost, "RewardsChestShop", lostWords);
        // Taken before the purchase, because the contents are later worked out as the difference
        // to it.
        Dictionary<string, int> before = Copies(game);
        Look(game, "RoyalChest");
        // The page promises 4500 coins and 128 cards, and names how many of them are of the rarer
        // kinds.
        Assert.All([Labels.Arena(1), "4500", "128", "×28", "×8", "×4"], words => Assert.True(game.Reads(words), words));

        List<string> heard = [];
        game.Stage.Mixer.Played += clip => heard.Add(clip.Name);
        Buy(game);
        var page = (RevealPage)Await(game, nameof(RevealPage));
        game.Until(() => page.Step == 1);
        // Six steps for the coins and five kinds of card. The wait of a second and a half lets
        // each be shown fully, so that one tap leads exactly one step on.
        for (int step = 1; step < 7; step++)
        {
            Assert.Equal(step, page.Step);
            game.Pass(1.5f);
            game.Tap(page);
        }
        game.Until(() => game.IsFree(Labels.Game.Continue));
        Assert.Equal(["AfterBattle", "ChestLands", "ChestTrembles", "UISound_OpenChest", "UISound_ShowNextReward", "Rarity 3"],
            heard.Where(name => name != "UISound_ButtonClick").Take(6));
        // The first rarity sound belongs to the chest itself and is skipped. The five that remain
        // are those of the cards, and the legendary one is announced before it sounds.
        Assert.Equal(["Rarity 0", "Rarity 0", "Rarity 1", "Rarity 2", "LegendComes", "Rarity 3"],
            heard.Where(name => name == "LegendComes" || name.StartsWith("Rarity")).Skip(1));
        (Card Card, int Won)[] won =
            [.. Copies(game).Select(card => (Cards.Find(card.Key)!, card.Value - before.GetValueOrDefault(card.Key))).Where(card => card.Item2 > 0)];
        // A card the player never had counts from 0. Five kinds have grown, by the promised 128
        // copies together.
        Assert.Equal((5, 128), (won.Length, won.Sum(card => card.Won)));
        Assert.True(game.Reads("+4500"));
        Assert.All(won, card => Assert.True(game.Reads($"×{card.Won}") && game.Reads(card.Card.NameFa)));
        game.Tap(Labels.Game.Continue);
        game.Until(() => game.Stage.Scene!.Find(nameof(RevealPage)) is null);
        // The 100 coins of the start and 4500 from the chest make 4600; the price was all of the
        // 3500 gems.
        Assert.Equal((4600, 0), (game.Player().Coin, game.Player().Gem));
        game.AssertAlike();
    }

    [Fact]
    public void Whoever_looks_at_another_chest_meanwhile_pays_for_the_one_that_was_bought()
    {
        using GameRun game = Start(player => player.Gem = 3600);
        // For three seconds the first purchase is open, and the second chest is looked at and
        // pressed within that time.
        game.Wires.Slow["BuyChest"] = 3;
        Look(game, "TurquoiseChest");
        Buy(game);
        game.Pass(.5f);
        Look(game, "RoyalChest");
        Buy(game);
        game.Pass(1);
        // After the first chest 3250 gems are left, too few for the second at 3500. That nobody is
        // told so shows that the second press was no purchase.
        Assert.False(game.Reads(Labels.Shop.TooFewGems));
        Await(game, nameof(RevealPage));
        Assert.Equal(3250, game.Player().Gem);
        game.AssertAlike();
    }

    [Fact]
    public void A_refused_chest_costs_nothing_and_the_player_is_told()
    {
        using GameRun game = Start(player => player.Gem = 1000);
        // The client still believes in 1000 gems and lets the player buy; the server has one less
        // than the price of 350 and refuses.
        game.Server.Change(Server.Instance!.Quintar_ID!, player => player.Gem = 349);
        Look(game, "TurquoiseChest");
        Buy(game);
        game.Tap(Messages.Shop.Error_ChestShop_MassagePage.Buttons[0]);
        // Long enough for the other two presses to bring the message up again, if they had
        // counted.
        game.Pass(20);
        Assert.False(game.Reads(Messages.Shop.Error_ChestShop_MassagePage.Text));
        Assert.Equal(349, game.Player().Gem);
        game.AssertAlike();
    }

    [Fact]
    public void A_chest_that_was_bought_when_the_connection_broke_lies_in_the_collection_at_the_next_start()
    {
        DirectoryInfo home = Scratch.Folder();
        using (GameRun game = Start(player => player.Gem = 350, home))
        {
            // The server takes the gems and gives the contents, but its answer never arrives, and
            // then the connection is cut.
            game.Wires.Play(Prank.Lost, "RewardsChestShop");
            Look(game, "TurquoiseChest");
            Buy(game);
            game.Pass(.5f);
            game.Server.DropConnections();
            game.Until(() => game.IsFree(Messages.Home.DisconnectError_MassagePage.Buttons[0]));
            Assert.False(game.Reads(Messages.Shop.Error_ChestShop_MassagePage.Text));
        }
        using GameRun next = GameRun.Start(home: home);
        // Contents are compared only after the player's data have been loaded anew.
        next.Until(() => Server.IsLoad);
        Enter(next);
        // The chest held 1000 coins, which join the 100 of the start, and it took all 350 gems.
        // The client must have learned this without the lost answer.
        Assert.Equal((1100, 0), (next.Player().Coin, next.Player().Gem));
        next.AssertAlike();
    }

    [Fact]
    public void Whoever_lacks_gems_finds_some_and_comes_back_to_the_chest()
    {
        using GameRun game = Start(player => player.Gem = 100);
        Look(game, "LightningChest");
        Buy(game);
        game.Tap(Labels.Shop.Yes);
        game.Pass(1);
        // Searches the room and not the whole scene for the words, and taps the object that is
        // found.
        game.Tap(GameRun.Find(Room(game), "سطل الماس")!);
        game.Tap(Labels.Game.Continue);
        // The chest's page returns without a tap on its stand. The half second after it lets the
        // button become ready.
        Await(game, nameof(ShopChestPage));
        game.Pass(.5f);
        Buy(game);
        Await(game, nameof(RevealPage));
        game.AssertAlike();
    }

    /// <summary>
    /// Copies the numbers into a new dictionary, so a snapshot stays as it was when the player's
    /// cards change.
    /// </summary>
    static Dictionary<string, int> Copies(GameRun game) => game.Player().Cards.ToDictionary(card => card.Key, card => card.Value.Copies);

    /// <summary>
    /// The stand is scrolled into view before the tap, and the chest's page has .6 seconds to open
    /// afterwards. Buy relies on that page being there.
    /// </summary>
    static void Look(GameRun game, string chest)
    {
        SceneObject stand = Room(game).Find(chest)!;
        ((ScrollView)Room(game).Find(nameof(ScrollView))!).ScrollTo(stand, into: 300);
        game.Tap(stand);
        game.Pass(.6f);
    }

    /// <summary>Presses the button three times, as nervous players do.</summary>
    static void Buy(GameRun game)
    {
        // Looks for the button inside the chest's page, so that page must be open. The button is
        // found once, and all three taps go to the same object.
        SceneObject button = game.Stage.Scene!.Find(nameof(ShopChestPage))!.Find(nameof(BuyButton))!;
        for (int times = 0; times < 3; times++)
            game.Tap(button);
    }

    /// <summary>
    /// Waits for the page by its name and returns it from the scene as it is then, which may be
    /// another scene than before the wait.
    /// </summary>
    static SceneObject Await(GameRun game, string page)
    {
        game.Until(() => game.Stage.Scene!.Find(page) is not null);
        return game.Stage.Scene!.Find(page)!;
    }
}
