/*
 * Claims season rewards by tapping through a running game and checks that game and server end up
 * alike. Start prepares a player who has reached step 16, and OpenRoad brings up the page of
 * rewards; a test then taps a Cell, lets time pass and looks at both sides. Delays and lost words
 * are set on game.Wires before the tap they are meant for. The tests use static fields of Server,
 * so they share a collection, which keeps xUnit from running them side by side.
 */
using Fortress.Game;
using Fortress.LocalServer;
using Fortress.Rules;

namespace Fortress.Tests.Game;

/// <summary>The road of the season, from the tap on a reward to the purse, and back from a battle.</summary>
[Collection(nameof(GameRun))]
public class SeasonTests
{
    const string Word = "Successfully_ReceivedSeasonReward";

    /// <summary>Step 16 is reached, and nothing is taken from step 14 on.</summary>
    const int Score = 248, SuperCards = 14, Chest = 15, Gems = 16, Flag = 45, Coins = 46;

    static readonly string Refusal = Messages.Home.QuintarTicketReward_ErrorPage.Text;

    public static IEnumerable<object[]> Claims =>
        from way in Mishaps.All
        from reward in new[] { SuperCards, Chest, Gems, Flag, Coins }
        select new object[] { reward, way };

    /// <summary>
    /// Whatever goes wrong on the way, the claim has to end as if nothing had: the reward taken, no
    /// refusal shown, and the next claim possible.
    /// </summary>
    [Theory]
    [MemberData(nameof(Claims))]
    public void A_reward_is_given_once_whatever_happens_on_its_way(int reward, string way)
    {
        using GameRun game = Start();
        Mishaps.Befall(game, way, [Server.SeasonReward], [Word]);
        for (int times = 0; times < 3; times++)
            game.Tap(Cell(game, reward));
        // Another one in the same moment has to wait for the first.
        game.Tap(Cell(game, SuperCards + Tables.Season.Steps));
        // Looks after each second instead of once at the end, so that a refusal that is gone again
        // by then is noticed too.
        for (int seconds = 0; seconds < 24; seconds++)
        {
            game.Pass(1);
            Assert.False(game.Reads(Refusal));
        }
        game.AssertAlike();
        Assert.Contains(reward, game.Player().Season.Taken);
        // 14 + Steps is step 14 in the ticket's row, which Start leaves untaken. It was tapped
        // while the first claim was on its way, so that tap must have had no effect.
        Assert.DoesNotContain(SuperCards + Tables.Season.Steps, game.Player().Season.Taken);
        Assert.Equal(reward == Chest, game.Stage.Scene!.Find(nameof(RevealPage)) is not null);
        // A chest leads to the page that reveals its contents and not to the one with Continue, so
        // the second claim is left out here.
        if (reward == Chest)
            return;

        game.Tap(Labels.Game.Continue);
        // A delay left by the mishap would hold up the second claim as well.
        game.Wires.Slow.Clear();
        game.Pass(1);
        game.Tap(Cell(game, SuperCards + Tables.Season.Steps));
        game.Pass(12);
        game.AssertAlike();
        Assert.Contains(SuperCards + Tables.Season.Steps, game.Player().Season.Taken);
    }

    [Theory]
    [InlineData(Coins)]
    [InlineData(Chest)]
    [InlineData(SuperCards)]
    public void What_was_taken_on_another_machine_is_the_players_here_too(int reward)
    {
        using GameRun game = Start();
        // The player changes on the server alone, so the cell on the open road still looks free.
        // The tap must be answered with RewardTaken, and the game has to adopt what the server
        // has.
        game.Server.Change(Server.Instance!.Quintar_ID!, player =>
        {
            player.Season.Taken.Add(reward);
            // The super cards get what the table says; coins and chest both add 900 coins, so the
            // game has something to catch up with in each case.
            if (Tables.Season.Reward(reward).SuperCards is RarityRules kind)
                player.AddSuperCards(kind, Tables.Season.Reward(reward).Value);
            else
                player.Coin += 900;
        });
        game.Tap(Cell(game, reward));
        game.Tap(Messages.Home.RewardTaken.Buttons[0]);
        game.Pass(1);
        Assert.Null(game.Stage.Scene!.Find(nameof(RevealPage)));
        game.AssertAlike();
    }

    [Fact]
    public void A_word_that_says_no_gives_nothing()
    {
        using GameRun game = Start();
        int gems = game.World.Assets.Purse.gem;
        // The claim is held back for 100 seconds, so the refusal said by hand below is what the
        // game hears first.
        game.Wires.Slow[Server.SeasonReward.Event] = 100;
        game.Tap(Cell(game, Gems));
        game.Wires.SayUnasked("/", Word, """{"Status": "UnSuccessfully", "Response_ID": "1"}""");
        game.Until(() => game.Reads(Refusal));
        Assert.Equal(gems, game.World.Assets.Purse.gem);
    }

    /// <summary>
    /// With arrives, the claim reaches the server and its answer is lost. Without it, the claim is
    /// still held back when the game closes a second later.
    /// </summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Whoever_closes_the_game_after_the_tap_finds_the_reward_taken_or_waiting_but_never_half(bool arrives)
    {
        DirectoryInfo home = Scratch.Folder();
        int coins;
        using (GameRun game = Start(home))
        {
            coins = game.Player().Coin;
            game.Wires.Play(Prank.Lost, Word);
            if (!arrives)
                game.Wires.Slow[Server.SeasonReward.Event] = 100;
            game.Tap(Cell(game, Coins));
            game.Pass(1);
        }
        // The same folder, but no step prepares the player now, so the run shows what the first
        // one has left behind.
        using (GameRun game = GameRun.Start(home: home))
        {
            game.Until(() => Server.IsLoad);
            game.Pass(1);
            game.AssertAlike();
            // With 100 coins before, (true, 1000) is right if the claim arrived and (false, 100)
            // if it didn't; (true, 100) would be the half that must not be.
            Assert.Equal((arrives, coins + (arrives ? 900 : 0)), (game.Player().Season.Taken.Contains(Coins), game.World.Assets.Purse.coin));
        }
    }

    [Fact]
    public void A_season_ends_while_its_road_is_open_and_nothing_of_it_can_be_claimed_any_more()
    {
        using GameRun game = Start();
        (Server.userSeason_Data!.EndOfSeasonDate, QuintarTicket_PageButton.SeasonDate_ConvertTime) =
            (GameClock.Start.AddSeconds(game.Stage.Clock.Now + 80).ToString("o"), true);
        // 80 seconds are left, which reads as one minute and some seconds. Near the end any of
        // three readings will do, so the test doesn't hang on a single moment.
        game.Until(() => TimeLeft(game).StartsWith("1 دقیقه، "));
        game.Until(() => TimeLeft(game) is "9 ثانیه" or "8 ثانیه" or "7 ثانیه");
        game.Until(() => !Season(game).QuintarTicket_RewardsPage.Active);
        Assert.False(Season(game).QuintarTicket_UIBox.Active);
        Season(game).Open();
        Assert.False(Season(game).QuintarTicket_RewardsPage.Active);
    }

    [Fact]
    public void Whoever_stays_at_home_while_a_season_ends_is_in_the_next_one()
    {
        using GameRun game = GameRun.StartAtHome(player => player.SeasonAt(GameClock.Start).Score = Score);
        DateTimeOffset end = Seasons.Start(Seasons.At(GameClock.Start) + 1);
        // .01 hours are 36 seconds: the game wakes shortly before the end and lives through the
        // change awake.
        game.Sleep((float)(end - GameClock.Start).TotalHours - .01f);
        game.Until(() => !Season(game).QuintarTicket_UIBox.Active);
        game.Until(() => Season(game).QuintarTicket_UIBox is { Active: true, Score: 0 });
    }

    [Fact]
    public void A_new_season_closes_the_road_of_the_old_one()
    {
        using GameRun game = Start();
        game.Wires.SayUnasked("/", "UserSeasonData", """{"SeasonID": "8", "UserScore": 0, "EndOfSeasonDate": "2025-07-09T00:00:00Z", "Response_ID": "new"}""");
        game.Pass(1);
        Assert.False(Season(game).QuintarTicket_RewardsPage.Active);
        Assert.Equal(0, Season(game).QuintarTicket_UIBox.Score);
        OpenRoad(game);
        // With a score of 0 not even the first step is reached, so this tap must bring no page
        // with Continue.
        game.Tap(Cell(game, 1));
        game.Pass(1);
        Assert.False(game.Reads(Labels.Game.Continue));
    }

    [Fact]
    public void Whoever_wants_a_reward_of_the_ticket_is_led_to_it_and_can_take_the_reward_then()
    {
        using GameRun game = Start(ticket: false);
        // Coins lies in the ticket's row and this player has no ticket, so the tap leads to the
        // page that offers one.
        game.Tap(Cell(game, Coins));
        game.Tap(Messages.Home.Buy_QuintarTicket_Page.Buttons[0]);
        game.Until(() => game.Stage.Scene!.Name == Scenes.Shop && !game.Stage.Scene.Find(nameof(RoomLoadPage))!.Shown);
        game.Pass(.5f);
        var ticket = (TicketStand)game.Stage.Scene!.Find(SeasonTicket.PackName)!;
        Assert.StartsWith("16 روز", ticket.TimeLeft);
        game.Tap(ticket);
        game.Tap(Labels.Game.Continue);
        game.Tap("خانه");
        game.Until(() => game.Stage.Scene!.Name == Scenes.Home);
        OpenRoad(game);
        game.Tap(Cell(game, Coins));
        game.Tap(Labels.Game.Continue);
        game.AssertAlike();
        Assert.Contains(Coins, game.Player().Season.Taken);
    }

    /// <summary>What has no room waits for the next time that the player comes home.</summary>
    [Theory]
    [InlineData(100, 4, 104, 0)]
    [InlineData(447, 5, 450, 0)]
    [InlineData(450, 5, 450, 5)]
    public void The_stars_of_a_battle_fill_the_season_up_to_its_last_step(int before, int stars, int after, int waiting)
    {
        using GameRun game = GameRun.StartAtHome(player => player.SeasonAt(GameClock.Start).Score = before);
        Server.Number_GameScore = stars;
        game.Until(() => AdderGameRewards.Is_AddingScore);
        game.Pass(.1f);
        Assert.Equal(before, Season(game).QuintarTicket_UIBox.Score);
        game.Until(() => !AdderGameRewards.Is_AddingScore);
        // 447 + 5 would be 452: the score stops at 450, and the two stars too many are gone, with
        // none waiting. At 450 there is no room at all, so the five go on waiting.
        Assert.Equal((after, after, waiting), (Season(game).QuintarTicket_UIBox.Score, Server.userSeason_Data!.UserScore, Server.Number_GameScore));
    }

    static GameRun Start(DirectoryInfo? home = null, bool ticket = true)
    {
        GameRun game = GameRun.StartAtHome(player =>
        {
            SeasonProgress season = player.SeasonAt(GameClock.Start);
            (season.Score, season.Ticket) = (Score, ticket);
            // Steps 1 to 13 are taken: rewards 1 to 13 in the free row and, with a ticket, 31 to
            // 43 in the other.
            season.Taken = [.. Enumerable.Range(1, 13), .. ticket ? Enumerable.Range(31, 13) : []];
        }, home);
        OpenRoad(game);
        return game;
    }

    static void OpenRoad(GameRun game)
    {
        game.Tap(Tables.Season.NameFa);
        game.Pass(1);
    }

    static string TimeLeft(GameRun game) => ((Chip)Season(game).QuintarTicket_RewardsPage.Find(nameof(Chip))!).Label.Value;

    static QuintarTicket_PageButton Season(GameRun game) => ((HomePage)game.Stage.Scene!.Find(nameof(HomePage))!).Season;

    static SceneObject Cell(GameRun game, int reward) => Season(game).QuintarTicket_RewardsPage.Find($"Reward{reward}")!;
}
