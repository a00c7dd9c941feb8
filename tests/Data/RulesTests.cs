/*
 * Holds the tables of the game's rules to known values: cards and their growth by level, arenas,
 * rewards, the season and chests. Cards are looked up by code and their stats by field name;
 * Increments.At tells what a stat gains on reaching a level, and ValueAt adds these gains to the
 * value of level 1. Most numbers here lie on both sides of a limit, so that a limit moved by one
 * shows.
 */
using Fortress.Rules;

namespace Fortress.Tests.Data;

public class RulesTests
{
    static Card Card(string code) => Cards.Find(code)!;

    /// <summary>
    /// Single makes a misspelt or doubled field fail here and not in a later comparison.
    /// </summary>
    static Stat Stat(string code, string field) => Card(code).Stats.Single(stat => stat.Field == field);

    [Fact]
    public void Every_table_can_be_read()
    {
        // A card's Index must be its place in the list, without gaps or repeats.
        Assert.Equal(Enumerable.Range(0, Cards.All.Length), Cards.All.Select(card => card.Index));
        Assert.Equal(12, Cards.All.Count(card => card.Starter));
        // Each arena needs contents for each kind of chest, so whoever adds an arena or a kind
        // must add those too.
        Assert.Equal(Tables.Arenas.Arenas.Length * Tables.Chests.Kinds.Length, Tables.Chests.Contents.Length);
        Assert.Equal(57, Tables.Player.HighestLevel);
    }

    /// <summary>
    /// The code alone and the name without a number find the card at level 0. With a number, "Card"
    /// needs its capital letter and the number runs from 1 to 18 without a leading zero. What fits
    /// none of this, null included, finds no card.
    /// </summary>
    [Theory]
    [InlineData("STR", "STR", 0)]
    [InlineData("STRCard", "STR", 0)]
    [InlineData("STRcard", "STR", 0)]
    [InlineData("STRCard1", "STR", 1)]
    [InlineData("STRCard10", "STR", 10)]
    [InlineData("DJCard18", "DJ", 18)]
    [InlineData("STRCard19", null, 0)]
    [InlineData("STRCard01", null, 0)]
    [InlineData("STRcard2", null, 0)]
    [InlineData("strCard2", null, 0)]
    [InlineData("Unearned", null, 0)]
    [InlineData("", null, 0)]
    [InlineData(null, null, 0)]
    public void A_card_is_found_by_each_of_its_names(string? text, string? code, int level)
    {
        Card? card = Cards.Find(text);
        Assert.Equal(code, card?.Code);
        Assert.Equal(level, card?.LevelOf(text) ?? 0);
    }

    /// <summary>A band and the last level that takes it, for health and for each power.</summary>
    [Theory]
    [InlineData("ECHD", "8:VL3 16:VL6 17:VL9 18:VL12", "8:VL1 16:VL2 17:VL3 18:VL4")]
    [InlineData("HRP", "6:VL3 14:VL6 16:VL9 17:VL12 18:VL15", "6:VL1 14:VL2 16:VL3 17:VL4 18:VL5")]
    [InlineData("SRN ZUS AFT STR MNTR CHMR PGSS", "16:VL9 17:VL12 18:VL15", "16:VL3 17:VL4 18:VL5")]
    [InlineData("CRBS", "16:VL9 17:VL12 18:VL15", "9:VL1 14:VL2 16:VL3 17:VL4 18:VL5")]
    [InlineData("GRGN", "5:VL3 10:VL6 16:VL9 17:VL12 18:VL15", "5:VL1 10:VL2 16:VL3 17:VL4 18:VL5")]
    [InlineData("SPX", "17:VL9 18:VL15", "17:VL2 18:VL3", "17:VL1 18:VL2")]
    public void Starters_grow_by_shared_bands(string codes, params string[] bands)
    {
        // The texts are paired with the card's stats by position, so their order must be that of
        // Stats. Zip ends with the shorter side.
        foreach (Card card in codes.Split(' ').Select(Card))
            foreach ((string levels, Stat stat) in bands.Zip(card.Stats))
                foreach (int level in Enumerable.Range(2, 17))
                {
                    // Takes the first band whose last level isn't below this one. For ECHD's
                    // health at level 9, 8 is too low and 16 fits, which gives VL6 and then
                    // "Health_Up_VL6".
                    string band = levels.Split(' ').Select(part => part.Split(':')).First(part => level <= int.Parse(part[0]))[1];
                    string name = (stat.Field == "health" ? "Health_Up_" : "Power_Up_") + band;
                    // The amount itself comes from the table of the card's deck, so changing an
                    // amount there doesn't break this test, but moving a band does.
                    Assert.Equal(Increments.Bands(card.Deck)[name], Increments.At(card, stat, level));
                }
    }

    /// <summary>
    /// The last number is the gain of that one level, not the sum so far. Some stats gain only at
    /// certain levels: SelfAddpower of WBLK gets 1 at level 2 and 0 at level 3, where its power
    /// gets 1.
    /// </summary>
    [Theory]
    [InlineData("MUM", "health", 2, 3)]
    [InlineData("MUM", "health", 18, 30)]
    [InlineData("GR", "power1", 15, 5)]
    [InlineData("GR", "power2", 15, 10)]
    [InlineData("GNFNV", "power1", 18, 8)]
    [InlineData("GNBS", "power1", 18, 4)]
    [InlineData("GNBS", "power3", 18, 1)]
    [InlineData("ARLV", "Reversehealth", 13, 2)]
    [InlineData("IBVK", "power1", 18, 9)]
    [InlineData("WBLK", "SelfAddpower", 2, 1)]
    [InlineData("WBLK", "SelfAddpower", 3, 0)]
    [InlineData("WBLK", "power", 3, 1)]
    [InlineData("RLDS", "powerPlus", 18, 1)]
    [InlineData("RLDS", "powerPlus", 17, 0)]
    [InlineData("GDFR", "power", 3, 1)]
    [InlineData("CRPR", "power", 18, 6)]
    public void Other_cards_have_their_own_increments(string code, string field, int level, int gain) =>
        Assert.Equal(gain, Increments.At(Card(code), Stat(code, field), level));

    [Fact]
    public void A_value_is_the_first_one_and_all_gains_since()
    {
        Stat power = Stat("WBLK", "SelfAddpower");
        // Level 2 adds 1 to the 6, level 3 nothing, level 4 again 1. One for each of the nine even
        // levels up to 18 makes 6 + 9 = 15.
        Assert.Equal([6, 7, 7, 8, 15], new[] { 1, 2, 3, 4, 18 }.Select(level => Card("WBLK").ValueAt(power, level)));
        // No stat may stand still over all levels, nor fall below where it began.
        Assert.All(Cards.All, card => Assert.All(card.Stats, stat => Assert.True(card.ValueAt(stat, 18) > stat.Level1)));
    }

    [Fact]
    public void Arenas_and_rewards_are_reached_by_cups_and_score()
    {
        // An arena spans 200 cups: 199 is still the first, 200 the second. 5000 would be the 26th,
        // but the last one, 25, has no upper end.
        Assert.Equal([1, 1, 2, 25, 25], new[] { 0, 199, 200, 4999, 5000 }.Select(cups => Tables.Arenas.At(cups).Number));
        // Four rewards in each of 25 arenas, 100 in all, in rising order: 50, 100, 150, 180, then
        // 250 and so on up to 4980.
        Assert.Equal(
            from arena in Enumerable.Range(0, 25) from cups in new[] { 50, 100, 150, 180 } select 200 * arena + cups,
            Tables.ArenaRewards.Rewards.Select(reward => reward.Cups));
        // The score rises by 15 a step, so step 30 needs 450. Step 31 begins again at 15, as the
        // 60 rewards are two rows of 30.
        Assert.Equal([15, 450, 15, 450], new[] { 1, 30, 31, 60 }.Select(Tables.Season.ScoreFor));
    }

    /// <summary>
    /// Seconds are dropped before the minutes are rounded up to tens: 10:59 counts as 10 minutes
    /// and costs 1, 11:00 costs 2. Less than a minute still costs 1.
    /// </summary>
    [Theory]
    [InlineData("03:00:00", 18)]
    [InlineData("00:10:59", 1)]
    [InlineData("00:11:00", 2)]
    [InlineData("00:00:30", 1)]
    public void Opening_a_lock_at_once_costs_a_gem_for_ten_minutes(string left, int gems) =>
        Assert.Equal(gems, Tables.Chests.GemsFor(TimeSpan.Parse(left)));

    /// <summary>A chest of the shop is filled by the arena that a player has left behind, not by the one that begins with the same cup.</summary>
    [Fact]
    public void Shop_chests_have_arenas_of_their_own() => Assert.Equal([1, 1, 2, 24, 25, 25, 25],
        new[] { 0, 200, 201, 4800, 4801, 5000, 5001 }.Select(Tables.Chests.ShopArenaAt));
}
