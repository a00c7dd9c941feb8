/*
 * Checks how deeds turn into badges, flags and stickers, and which badges can be worn. Each test
 * shapes the player while the server starts, then opens two connections: the main one, and a card
 * room that takes over its ids through JoinAs, which therefore has to follow StartAsGuest. Enter
 * asks for the collection and returns the list of badges, and Tiers picks four of them to compare.
 */
using System.Text.Json;
using Fortress.LocalServer;
using Fortress.Rules;

namespace Fortress.Tests.LocalServer;

/// <summary>What players do earns them badges, and rewards bring something to wear. The card room hears of it when it opens next.</summary>
public sealed class BadgeTests
{
    /// <summary>
    /// These are keys in the list of badges and also the stems of their values: Chests + 1 is
    /// "AllOpenedChests_Badg1". The values for Year spell out the number in front instead.
    /// </summary>
    const string Year = "YearsOfPlaying_Badg", Chests = "AllOpenedChests_Badg", Masters = "MaxLVLCards_Badg", New = "AllCardsEarned_Badg";

    [Fact]
    public async Task Chests_cards_and_years_count_and_a_season_brings_flags()
    {
        // Everything stands one step before a new tier: one more chest makes 25, and one upgrade
        // from level 17 gives the first card of the highest level.
        await using ServerRun run = await ServerRun.Start(player =>
        {
            player.SkipTutorial();
            (player.OpenedChests, player.Coin) = (24, 1_000_000);
            // A time long past, so the chest can be opened at once. Index 0 is the "Chest1" of the
            // request.
            player.Chests[0] = new() { Name = "EpicChestCup12", OpensAt = DateTimeOffset.UnixEpoch };
            player.Cards["ECHD"] = new OwnedCard { Level = 17, Copies = 5000 };
        });
        await using Caller game = await run.Connect(), room = await run.Connect("/CardController");
        await game.StartAsGuest();
        room.JoinAs(game);
        JsonElement badges = await Enter(room);
        Assert.Equal(["ZeroYearOfPlaying_Badg", Chests + 0, Masters + 0, New + 0], Tiers(badges));
        Assert.Equal((24, 0, 12), (badges.Number("AllOpenedChests_Number"), badges.Number("MaxLevelCards_Number"), badges.Number("AllCardsEarned_Number")));
        // Each badge brings two entries, its tier and its number; Response_ID belongs to the
        // answer and isn't counted.
        Assert.Equal(2 * (Tables.Badges.Achievements.Length + Tables.Badges.SkillBadges.Length), badges.EnumerateObject().Count(value => value.Name != "Response_ID"));
        Assert.False((await room.Hear("FlagsList")).TryGetProperty("Flag_2", out _));
        // Heard just to take it away, so that the last Hear of this test gets the newer list.
        await room.Hear("FlagStickersList");

        await game.Ask("OpenChest", ("Chest", "Chest1"));
        await room.Ask("UpgradeCardValue", ("UPGDCard", "ECHDCard"));
        // SeasonAt is given the present time, so the score is set and the rewards are fetched
        // before the year passes.
        run.Server.Change(game.QuintarID, player => player.SeasonAt(run.Clock.GetUtcNow()).Score = Tables.Season.TopScore);
        foreach (int reward in (int[])[10, 30])
            await game.Ask("GetSeasonReward", ("Number_RW", reward));
        // It is the same day a year later.
        run.Clock.Pass(minutes: 365 * 24 * 60);

        badges = await Enter(room);
        Assert.Equal(["OneYearOfPlaying_Badg", Chests + 1, Masters + 1, New + 0], Tiers(badges));
        // From 12 cards before, one to seven new ones are accepted, as the exact number isn't
        // fixed. The tier stays 0.
        Assert.InRange(badges.Number("AllCardsEarned_Number"), 13, 19);
        Assert.Equal("KingPalace_Flag", (await room.Hear("FlagsList")).Text("Flag_2"));
        Assert.Equal("AssassinationToTheKingsLife_FlagSticker", (await room.Hear("FlagStickersList")).Text("FlagStiker_2"));
    }

    [Fact]
    public async Task Only_an_earned_badge_can_be_worn_and_it_moves_from_place_to_place()
    {
        await using ServerRun run = await ServerRun.Start(player => player.OpenedChests = 25);
        await using Caller game = await run.Connect(), room = await run.Connect("/CardController");
        await game.StartAsGuest();
        room.JoinAs(game);

        await room.Ask("BadgeChanger", ("BadgeSelectedName", Masters), ("NumberBadgeSelected", "Badge2"));
        // The refusal is looked for in the server's log, and the wait relies on the log being
        // empty until then.
        await room.Until(() => !run.Log.IsEmpty, "a refusal");
        Assert.Contains("hasn't earned", Assert.Single(run.Log));

        foreach (string place in (string[])["Badge1", "Badge3"])
            await room.Ask("BadgeChanger", ("BadgeSelectedName", Chests), ("NumberBadgeSelected", place));
        // Places count from 1 and the array from 0, so "Badge3" is index 2. Index 0 is null again
        // because the badge moved. The request names the badge without its tier, which the server
        // adds.
        Assert.Equal((string?[])[null, null, Chests + 1], run.Server.Player(game.QuintarID).Badges);
    }

    [Fact]
    public async Task Battles_won_before_they_were_counted_by_card_are_known_from_the_reports()
    {
        await using ServerRun run = await ServerRun.Start(player => player.Attacks =
            [Attack(won: true, "ECHDCard3", "ZUSCard1"), Attack(won: false, "ECHDCard3", "ZUSCard1"), Attack(won: true, "ECHDCard2", "HRPCard1")]);
        await using Caller game = await run.Connect(), room = await run.Connect("/CardController");
        await game.StartAsGuest();
        room.JoinAs(game);
        // Takes the counters out of the stored state, so the numbers have to come from the
        // reports. It must run before Enter asks for them.
        await run.Run($"UPDATE players SET state = json_remove(state, '$.Deeds.WonWith')");

        JsonElement badges = await Enter(room);
        // ECHD counts 2, from the won battles with ECHDCard3 and ECHDCard2, so the level doesn't
        // matter. The lost battle adds nothing, which leaves ZUS at 1.
        Assert.Equal([2, 1, 1, 0], from card in (string[])["ECHD", "ZUS", "HRP", "SRN"] select badges.Number($"BattleWonWith{card}Card_Number"));
    }

    static BattleReport Attack(bool won, params string[] cards) =>
        new() { Won = won, Attacker = new("", false, 0, 0, cards), Defender = new("", false, 0, 0, ["STRCard1"]) };

    /// <summary>
    /// Takes just the badges; the lists of flags and stickers stay for the caller to hear.
    /// </summary>
    static async Task<JsonElement> Enter(Caller room)
    {
        await room.Ask("GetCollectionData");
        return await room.Hear("BadgesList");
    }

    static IEnumerable<string?> Tiers(JsonElement badges) => from badge in (string[])[Year, Chests, Masters, New] select badges.Text(badge);
}
