using System.Text.Json;
using Fortress.Rules;

namespace Fortress.Tests.LocalServer;

public sealed class RewardTests
{
    [Fact]
    public async Task Rewards_on_the_way_are_given_once_and_super_cards_only_while_there_is_room()
    {
        await using var run = await ServerRun.Start(player =>
        {
            player.Cup = 180;
            player.SuperCards[Rarity.Normal] = 2497;
        });
        await using Caller game = await run.Connect();
        await game.StartAsGuest();

        foreach (string reward in (string[])["Reward1", "Reward1", "Reward2", "Reward3"])
            await game.Ask("Received_ArenaRewards", ("RewardName", reward));
        Assert.Equal("Successfully", (await game.Hear("Successfully_ReceivedArenaRewards")).Text("Status"));
        Assert.Equal("Full", (await game.Hear("Successfully_ReceivedArenaRewards")).Text("Status"));
        int chestCoins = (await game.Hear("RewardsChest")).Number("CoinAmu");

        var player = run.Server.Player(game.QuintarID);
        Assert.Equal(100 + 500 + chestCoins, player.Coin);
        Assert.Equal(["Reward1", "Reward3"], player.ArenaRewards.Order());
    }

    [Fact]
    public async Task A_season_gives_its_rewards_by_score_and_the_next_one_starts_from_nothing()
    {
        await using var run = await ServerRun.Start();
        await using Caller game = await run.Connect();
        await game.StartAsGuest();
        run.Server.Change(game.QuintarID, player => player.SeasonAt(run.Clock.GetUtcNow()).Score = 15);

        await game.Ask("GetSeasonReward", ("Number_RW", 1));
        await game.Hear("Successfully_ReceivedSeasonReward");
        await game.Ask("GetSeasonReward", ("Number_RW", 31));
        await game.Hear("SeasonRewardError");
        await game.Ask("GetUserSeasonData");
        JsonElement season = await game.Hear("UserSeasonData");
        Assert.Equal((15, true), (season.Number("UserScore"), season.Flag("Received_RW_1")));

        const double decade = 10 * 365 * 24 * 60;
        run.Clock.Pass(-decade);
        await game.Ask("GetUserSeasonData");
        Assert.Equal(15, (await game.Hear("UserSeasonData")).Number("UserScore"));
        run.Clock.Pass(2 * decade);
        await game.Ask("GetUserSeasonData");
        Assert.Equal(0, (await game.Hear("UserSeasonData")).Number("UserScore"));
        run.Clock.Pass(-decade);
        await game.Ask("GetUserSeasonData");
        Assert.Equal(15, (await game.Hear("UserSeasonData")).Number("UserScore"));

        DateTime end = season.GetProperty("EndOfSeasonDate").GetDateTime();
        run.Clock.Pass((end - run.Clock.GetUtcNow().UtcDateTime).TotalMinutes);
        await game.Ask("GetUserSeasonData");
        season = await game.Hear("UserSeasonData");
        Assert.Equal((0, false), (season.Number("UserScore"), season.Flag("Received_RW_1")));
    }

    [Fact]
    public async Task Leaderboards_are_full_of_life_and_every_row_has_a_profile()
    {
        await using var run = await ServerRun.Start(player => player.Cup = 100);
        await using Caller game = await run.Connect();
        string? id = (await game.StartAsGuest()).Text("userID");

        await game.Ask("GetLeaderBoard", ("LeaderBoardMood", "MyArena"));
        JsonElement board = await game.Hear("LeaderBoard_MyArena");
        int[] rows = [.. Enumerable.Range(1, 100).TakeWhile(place => board.TryGetProperty($"userName_{place}", out _))];
        Assert.InRange(rows.Length, 10, 100);
        int[] cups = [.. rows.Select(place => board.Number($"cup_{place}"))];
        Assert.Equal(cups.OrderDescending(), cups);
        Assert.All(cups, cup => Assert.InRange(cup, 0, 199));
        Assert.Contains(id, rows.Select(place => board.Text($"userID_{place}")));

        await game.Ask("GetLeaderBoard", ("LeaderBoardMood", "All"));
        board = await game.Hear("LeaderBoard_All");
        await game.Ask("GetProfile_LB_User", ("userID", board.Text("userID_100")));
        JsonElement profile = await game.Hear("Profile_LB_User_Data");
        Assert.Equal(board.Text("userName_100"), profile.Text("userName"));
        Assert.InRange(profile.Number("level"), 1, 60);
    }
}
