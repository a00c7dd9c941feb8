/*
 * Checks chests from the lock to the reward. The socket tests put chests into places before the
 * server starts, send requests through a Caller and move the run's clock by hand instead of
 * waiting; then they compare the events heard with the player the server keeps. Since events pile
 * up in the Caller in order, older ones of the same name have to be taken before an answer is
 * read. The other tests call Contents.Draw directly and compare what it gives with the tables.
 */
using System.Text.Json;
using Fortress.LocalServer;
using Fortress.Rules;

namespace Fortress.Tests.LocalServer;

public sealed class ChestTests
{
    [Fact]
    public async Task The_first_chest_unlocks_in_five_minutes_and_holds_what_the_tutorial_needs()
    {
        await using var run = await ServerRun.Start(player => player.Chest(1, "NormalChestCup1"));
        await using Caller game = await run.Connect();
        await game.StartAsGuest();
        // Signing in already reports the chest. These two are taken here, or the next Hear would
        // return them instead of the answer to UnlockChest.
        await game.Hear("ChestTime1");
        await game.Hear("ChestDate1");

        await game.Ask("UnlockChest", ("Chest", "Chest1"));
        JsonElement time = await game.Hear("ChestTime1");
        Assert.Equal(("Opening", 300_000), (time.Text("ChesStatus1"), time.Number("chest1Time")));
        Assert.Equal("2025-06-01T10:05:00.000Z", (await game.Hear("ChestDate1")).Text("ChesDate1"));

        // Exactly the five minutes of the lock: with no time left the chest already counts as
        // opened, not only afterwards.
        run.Clock.Pass(minutes: 5);
        await game.Ask("UpdateChestTime", ("Chest", "Chest1"));
        Assert.Equal("Opened", (await game.Hear("ChestTime1")).Text("ChesStatus1"));
        await game.Ask("OpenChest", ("Chest", "Chest1"));
        JsonElement reward = await game.Hear("RewardsChest");
        Assert.Equal((40, "ECHDcard", 4), (
            reward.Number("CoinAmu"), reward.Text("CardName1"), reward.Number("CardAmu1")));

        Player player = run.Server.Player(game.QuintarID);
        // The 40 coins come on top of 100, and the 4 copies bring the card to 5.
        Assert.Equal((140, 5, 1), (player.Coin, player.Cards["ECHD"].Copies, player.Cards["MUM"].Level));
        Assert.Null(player.Chests[0].Name);
    }

    [Fact]
    public async Task Gems_open_the_chest_whose_time_runs_by_the_minutes_left()
    {
        await using var run = await ServerRun.Start(player =>
        {
            player.Gem = 100;
            player.Chest(1, "EpicChestCup3");
            player.Chest(2, "NormalChestCup1");
        });
        await using Caller game = await run.Connect();
        await game.StartAsGuest();
        await game.Ask("UnlockChest", ("Chest", "Chest1"));
        run.Clock.Pass(minutes: 100.5);
        // Confirmed like any request, but without effect while the first chest is being unlocked,
        // so its OpensAt stays null.
        await game.Ask("UnlockChest", ("Chest", "Chest2"));
        await game.Ask("OpenChest_WithDiamond", ("Chest", "Chest1"));
        await game.Hear("RewardsChest");

        // 259.5 minutes were left; the second chest had to wait for its turn.
        Player player = run.Server.Player(game.QuintarID);
        // The lock takes 360 minutes and 100.5 have passed. The rest costs 26 of the 100 gems,
        // which fits one gem for every ten minutes begun: 25.95, rounded up.
        Assert.Equal((74, null), (player.Gem, player.Chests[1].OpensAt));
    }

    [Fact]
    public async Task A_lock_takes_its_time_anew_at_the_most_when_the_clock_was_set_back()
    {
        await using var run = await ServerRun.Start(player => player.Chest(2, "EpicChestCup3"));
        await using Caller game = await run.Connect();
        await game.StartAsGuest();
        await game.Ask("UnlockChest", ("Chest", "Chest2"));

        // Reckoned plainly, 100,360 minutes would now be left; the answer must be limited to the
        // full six hours.
        run.Clock.Pass(minutes: -100_000);
        // Drops the times reported at sign-in and at the unlocking, so that the next one heard
        // belongs to UpdateChestTime.
        while (game.Heard.Contains("ChestTime2"))
            await game.Hear("ChestTime2");
        await game.Ask("UpdateChestTime", ("Chest", "Chest2"));
        Assert.Equal(6 * 60 * 60 * 1000, (await game.Hear("ChestTime2")).Number("chest2Time"));

        // A returning client gets its times from the sign-in and not from UpdateChestTime, so the
        // limit is checked on that path too.
        await using Caller next = await run.Connect();
        await next.Return((game.QuintarID, game.SessionID));
        Assert.Equal(6 * 60 * 60 * 1000, (await next.Hear("ChestTime2")).Number("chest2Time"));
    }

    [Fact]
    public void Chests_hold_what_their_pages_promise()
    {
        var chance = new Random(7);
        foreach (ChestContents shown in Tables.Chests.Contents)
            for (int draw = 0; draw < 20; draw++)
            {
                // A new player for each draw keeps earlier rewards from influencing later ones;
                // the fixed seed makes a failure repeatable.
                Contents contents = Contents.Draw(new Player { QuintarID = "" }, shown.Kind, shown.Arena, chance);
                AssertWithin(shown.Coins, contents.Coins);
                AssertWithin(shown.Cards, contents.Cards.Sum(card => card.Copies));
                Assert.All(contents.Cards, card => Assert.True(card.Copies > 0, $"{shown} gave {card}"));
                Assert.Equal(3, contents.Cards.Select(card => card.Card).Distinct().Count());
                // Pages disagree about this one.
                if (shown.Marker != "" && (shown.Kind, shown.Arena) != ("ScarceChest", 8))
                    Assert.Equal(shown.Marker, $"x{contents.Cards.First(card => card.Card!.Rarity == Rarity.Scarce).Copies}");
            }
    }

    [Fact]
    public void A_player_who_has_everything_gets_coins_only()
    {
        var player = new Player { QuintarID = "" };
        foreach (Card card in Cards.All)
            player.Cards[card.Code] = new OwnedCard { Level = Levels.Highest };
        Contents contents = Contents.Draw(player, "LegendChest", 25, new Random(1));
        // A place for which no card is left stays in the list as null with 0 copies.
        Assert.All(contents.Cards, card => Assert.Equal((null, 0), card));
    }

    /// <summary>
    /// Takes both ends as included and in either order: "60-40" allows 40 to 60. The text needs two
    /// numbers, as a single one leaves ends[1] out of range.
    /// </summary>
    static void AssertWithin(string range, int number)
    {
        int[] ends = [.. range.Split('-').Select(int.Parse).Order()];
        Assert.InRange(number, ends[0], ends[1]);
    }
}
