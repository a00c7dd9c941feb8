using System.Text.Json;
using Fortress.LocalServer;
using Fortress.Rules;

namespace Fortress.Tests.LocalServer;

public sealed class ShopTests
{
    [Fact]
    public async Task Each_purchase_is_paid_given_and_stored_once()
    {
        await using var run = await ServerRun.Start(player => (player.Coin, player.Gem, player.Cup) = (5000, 20_000, 200));
        await using Visit visit = await Visit.Start(run);
        Player before = visit.Player;
        Assert.Equal((5000, 4, 0), (
            (await visit.Shop.Hear("UserData_Shop")).Number("coin"), (await visit.Shop.Hear("ShopData_Shop")).Number("EpicSP_BuyCountInDay"),
            (await visit.Shop.Hear("CardsData_Shop")).Number("STRValidcardNumber") - before.RoomFor(Cards.Find("STR")!)));
        JsonElement offers = await visit.Shop.Hear("DailyOffer");
        Card card = Cards.Find(offers.Text("Offer2"))!;
        int copies = offers.Number("AmountOffer2"), price = offers.Number("PriceOffer2");

        await visit.Shop.Ask("BuyCoin_Resource", ("PackName", "CoinBag"));
        await visit.Shop.Hear("Successfully_BuyCoin");
        Assert.Equal((6000, 19_910), (visit.Player.Coin, visit.Player.Gem));

        // The client repeats what it doesn't hear confirmed, and a nervous player taps again.
        string request = JsonSerializer.Serialize(new
        {
            MassageID = "one",
            DisposableToken = visit.Token,
            visit.Main.SessionID,
            visit.Main.QuintarID,
            OfferName = "Offer2",
        });
        await visit.Shop.Say("BuyDailyOffer", request);
        await visit.Shop.Say("BuyDailyOffer", request);
        await visit.Shop.Say("BuyDailyOffer", request.Replace("one", "two"));
        await visit.Shop.Until(() => !run.Log.IsEmpty, "a refusal");
        Assert.Contains("bought already", Assert.Single(run.Log));
        Assert.Equal(
            (6000 - price, (before.Cards.GetValueOrDefault(card.Code)?.Copies ?? 0) + copies),
            (visit.Player.Coin, visit.Player.Cards[card.Code].Copies));

        run.Server.Change(visit.Main.QuintarID, player => player.Coin = 1);
        int gems = Levels.GemsFor(offers.Number("PriceOffer3"), 1);
        await visit.Shop.Ask("BuyDailyOffer_WithGem", ("OfferName_WithGem", "Offer3"));
        Assert.Equal((0, 19_910 - gems), (visit.Player.Coin, visit.Player.Gem));

        // 200 cups are still the first arena here.
        await visit.Shop.Ask("BuyChest", ("ChestName", "TurquoiseChest"));
        Assert.Equal(1000, (await visit.Shop.Hear("RewardsChestShop")).Number("CoinAmu"));
        Assert.Equal((1000, 19_910 - gems - 350), (visit.Player.Coin, visit.Player.Gem));

        await using Visit next = await Visit.Start(run, visit);
        JsonElement known = await next.Shop.Hear("DailyOffer");
        Assert.Equal((card.Key + "_purchased", offers.Text("Offer4")), (known.Text("Offer2"), known.Text("Offer4")));
    }

    [Theory]
    [InlineData("BuyChest", "ChestName", "RoyalChest", "costs 3500 gems")]
    [InlineData("BuyChest", "ChestName", "NormalChest", "no chest")]
    [InlineData("BuyCoin_Resource", "PackName", "CoinBag", "costs 90 gems")]
    [InlineData("BuyCoin_Resource", "PackName", "CoinShip", "no pack")]
    [InlineData("BuyCoin_Resource", "PackName", "LegendaryCards", "no room")]
    [InlineData("BuyDailyOffer", "OfferName", "Offer3", "the player has 0")]
    [InlineData("BuyDailyOffer_WithGem", "OfferName_WithGem", "Offer3", "and 1 gems")]
    [InlineData("BuyDailyOffer", "OfferName", "Offer7", "nothing that is on offer")]
    public async Task What_cant_be_had_is_confirmed_and_logged_and_changes_nothing(string request, string key, string value, string reason)
    {
        await using var run = await ServerRun.Start(player =>
        {
            (player.Coin, player.Gem) = (0, 1);
            player.SuperCards[Rarity.Legend] = 200;
        });
        await using Visit visit = await Visit.Start(run);
        string before = JsonSerializer.Serialize(visit.Player, StateTypes.Default.Player);

        await visit.Shop.Ask(request, (key, value));
        await visit.Shop.Until(() => !run.Log.IsEmpty, "a refusal");

        Assert.Contains(reason, Assert.Single(run.Log));
        Assert.Equal(before, JsonSerializer.Serialize(visit.Player, StateTypes.Default.Player));
        if (request == "BuyChest")
            Assert.Equal("NotValid_Error", (await visit.Shop.Hear("Error_ChestShop")).GetString());
    }

    [Fact]
    public async Task Gifts_are_twice_as_large_the_first_time_and_super_cards_have_a_stock_for_each_day()
    {
        await using var run = await ServerRun.Start();
        await using Visit visit = await Visit.Start(run);
        int gems = visit.Player.Gem;
        for (int times = 0; times < 2; times++)
            await visit.Shop.Ask("BuyCoin_Resource", ("PackName", "DiamondBag"));
        await visit.Shop.Ask("BuyCoin_Resource", ("PackName", SeasonTicket.PackName));
        for (int times = 0; times < 5; times++)
            await visit.Shop.Ask("BuyCoin_Resource", ("PackName", "EpicCards"));
        Assert.Equal((gems + 520 + 260, true, 320 + 3 * 160), (
            visit.Player.Gem, visit.Player.SeasonAt(run.Clock.GetUtcNow()).Ticket, visit.Player.SuperCards[Rarity.Epic]));

        // A tap of the old day may arrive in the new one; that begins when the game says so.
        DayOffer[] offers = visit.Player.Shop.Offers;
        run.Clock.Pass(minutes: 24 * 60);
        await visit.Shop.Ask("BuyDailyOffer", ("OfferName", "Offer1"));
        Assert.Equal(offers[0] with { IsBought = true }, visit.Player.Shop.Offers[0]);
        await visit.Shop.Ask("NewDay_ReFreshShop");
        Assert.DoesNotContain(visit.Player.Shop.Offers, offer => offer.IsBought);
        Assert.Equal(4, Records.Shop(visit.Player)["EpicSP_BuyCountInDay"]!.GetValue<int>());
    }

    [Fact]
    public void Every_day_has_a_free_offer_and_five_cards_that_can_take_more_than_they_get()
    {
        var chance = new Random(7);
        for (int day = 0; day < 500; day++)
        {
            var player = new Player { QuintarID = "", Cup = day * 10 };
            DayOffer[] offers = Offers.Draw(player, chance);
            Card[] cards = [.. offers.Select(offer => Cards.Find(offer.Name)).OfType<Card>()];
            Assert.Equal((6, 0), (offers.Length, offers[0].Price));
            Assert.InRange(cards.Distinct().Count(), 5, cards.Length);
            Assert.All(offers.Skip(1), offer =>
                Assert.True(offer.Amount > 0 && offer.Price > 0 && offer.Amount < player.RoomFor(Cards.Find(offer.Name)!), $"{offer}"));
        }

        var collector = new Player { QuintarID = "" };
        foreach (Card card in Cards.All)
            collector.Cards[card.Code] = new OwnedCard { Level = Levels.Highest };
        for (int day = 0; day < 20; day++)
        {
            DayOffer[] offers = Offers.Draw(collector, chance);
            Assert.Equal("FreeCoin", offers[0].Name);
            Assert.All(offers.Skip(1), offer => Assert.Equal(("Amount Of Cards is Over", 0, 0), (offer.Name, offer.Amount, offer.Price)));
        }
    }

    [Fact]
    public void Great_chests_hold_what_their_pages_say()
    {
        foreach (ShopChestContents shown in Tables.Chests.ShopContents)
        {
            ShopChest chest = Tables.Chests.ShopChests.First(chest => chest.Type == shown.Type);
            Contents contents = Contents.OfShopChest(new Player { QuintarID = "", Cup = shown.CupsTo }, chest, new Random(3));
            Assert.Equal((shown.Coins, shown.Cards, 5), (
                contents.Coins, contents.Cards.Sum(card => card.Copies), contents.Cards.Select(card => card.Card).Distinct().Count()));
            Assert.Equal(shown.Epic, contents.Cards.First(card => card.Card!.Rarity == Rarity.Epic).Copies);
        }
    }

    /// <summary>A player in the shop.</summary>
    sealed class Visit(ServerRun run, Caller main, Caller shop, string token) : IAsyncDisposable
    {
        public Caller Main => main;
        public Caller Shop => shop;
        public string Token => token;
        public Player Player => run.Server.Player(main.QuintarID);

        public static async Task<Visit> Start(ServerRun run, Visit? again = null)
        {
            Caller main = await run.Connect(), shop = await run.Connect("/ShopNamespace");
            _ = again is null ? await main.StartAsGuest() : await main.Return((again.Main.QuintarID, again.Main.SessionID));
            shop.JoinAs(main);
            await shop.Ask("UserData");
            return new Visit(run, main, shop, run.Server.FindSession(session => session.QuintarID == main.QuintarID)!.DisposableToken);
        }

        public async ValueTask DisposeAsync()
        {
            await shop.DisposeAsync();
            await main.DisposeAsync();
        }
    }
}
