/*
 * Plays leaderboards, profiles and battle reports as a player would, and checks what can be read
 * there when answers come in order, late, unchanged or not at all. Start brings a run to the home
 * scene; the tests then tap labels, bend the traffic through game.Wires and wait with Until for
 * what should appear. What the client has received is read from static members of Server, so a
 * value left by an earlier step is still visible to a later one. Reads searches beneath one named
 * object, Close waits until a page has left the scene, and Show saves a picture and fails on
 * missing textures. The last test does without a server and puts the reports page on a bare stage
 * with samples.
 */
using Fortress.Gallery;
using Fortress.Game;
using Fortress.LocalServer;

namespace Fortress.Tests.Game;

/// <summary>What players show each other: leaderboards, profiles, and the reports of battles.</summary>
[Collection(nameof(GameRun))]
public class HonourTests
{
    /// <summary>
    /// Right-to-left text with a zero-width non-joiner inside its first word.
    /// </summary>
    const string LongName = "فرمانده‌ی بزرگ سپاه جاویدان البرز";

    /// <summary>
    /// The third name looks like a markup tag. The test searches the board for the whole string, so
    /// the tag has to stay there as plain text instead of being obeyed.
    /// </summary>
    [Theory]
    [InlineData(LongName)]
    [InlineData("TheLastKnightOfPersepolis")]
    [InlineData("<size=90>شیر")]
    public void The_player_stands_on_both_boards_and_a_tap_on_anybody_leads_to_the_profile(string name)
    {
        using GameRun game = Start(player => (player.Name, player.Cup, player.Season.Ticket) = (name, 190, true));
        game.Tap(Labels.Home.Leaderboard);
        game.Until(() => Reads(game, nameof(PlaceList), name));
        game.Pass(.5f);
        // The picture is named by the length of the name, because characters such as < cannot
        // stand in a file name on Windows. The lengths differ, 12 for the tagged name and 25 for
        // the English one, so no picture replaces another.
        Show(game, $"board {name.Length}");
        game.Tap(GameRun.Find(game.Stage.Scene!.Find(nameof(PlaceList)), name)!);
        game.Until(() => game.Reads(Labels.Cards.Defence));
        // The player's own row leads the same way as a stranger's: the answer lands in
        // profile_LB_User_Data with the 190 cups set above, and the tapped id is kept in a static
        // member.
        Assert.Equal((190, "U1000"), (Server.profile_LB_User_Data!.cup, ClickedLeaderBoardItems.UserID_LB_User));
        Show(game, $"profile {name.Length}");
        Close(game, nameof(ProfilePage));

        // Closing the profile leaves the leaderboard open beneath it, so its second board can be
        // tapped without going back to the home buttons.
        game.Tap(Labels.Home.BoardAll);
        game.Until(() => Server.LeaderBoard_All_Data is not null);
        string best = Server.LeaderBoard_All_Data!.Text("userName_2")!;
        game.Tap(best);
        // Waiting for profile_LB_User_Data to be filled would prove nothing here, since it was
        // filled by the first profile. The words on the page can be read again only when the new
        // profile is shown.
        game.Until(() => game.Reads(Labels.Cards.Defence));
        Assert.Equal(best, Server.profile_LB_User_Data!.userName);
        Show(game, "profile of the second");
    }

    [Fact]
    public void A_board_that_is_closed_before_it_is_there_is_whole_the_next_time()
    {
        using GameRun game = Start();
        // Each asking takes three seconds. The page is closed after one and a half, one from Pass
        // and a half from Show, so the first answer arrives when the page has been opened again
        // and is waiting for its second.
        game.Wires.Slow["GetLeaderBoard"] = 3;
        game.Tap(Labels.Home.Leaderboard);
        game.Pass(1);
        Show(game, "board asking");
        Close(game, nameof(LeaderboardPage));
        game.Tap(Labels.Home.Leaderboard);
        // The first answer comes now, the second one takes its place.
        game.Pass(8);
        var list = (ScrollView)game.Stage.Scene!.Find(nameof(PlaceList))!;
        int players = Server.LeaderBoard_MyArena_Data!.Players;
        // Three players stand on the podium and the others get one row each: with ten players,
        // seven rows. Rows filled in twice would raise the plain count to fourteen, and rows laid
        // over each other would lower the count of distinct heights.
        Assert.Equal(players - 3, list.Content.Children.OfType<PlaceRow>().Select(row => row.Y).Distinct().Count());
        Assert.Equal(players - 3, list.Content.Children.OfType<PlaceRow>().Count());
        Assert.Equal(3, list.Content.Children[0].Children.OfType<PodiumStep>().Count());
    }

    [Fact]
    public void Nobody_sees_the_profile_of_somebody_else_because_an_answer_is_late()
    {
        using GameRun game = Start();
        game.Tap(Labels.Home.Leaderboard);
        game.Until(() => Server.LeaderBoard_MyArena_Data is not null);
        (string first, string second) = (Server.LeaderBoard_MyArena_Data!.Text("userName_1")!, Server.LeaderBoard_MyArena_Data.Text("userName_2")!);
        // Two requests go out under this delay: the one for the player's own profile, sent
        // directly, and the one for the first name, sent by the tap.
        game.Wires.Slow["GetProfile_LB_User"] = 2;
        // Whoever changes the name may be asked about too.
        Server.Instance!.Deliver(Server.ProfileOfOther, Server.DSJson1!.userID);
        game.Tap(first);
        game.Pass(.6f);
        Close(game, nameof(ProfilePage));
        // The longer delay is for the second name, so that both earlier answers come in while its
        // page is still waiting. The loop below depends on that order.
        game.Wires.Slow["GetProfile_LB_User"] = 5;
        game.Tap(second);
        // Both outdated answers do reach profile_LB_User_Data, the player's own and then the first
        // name's. After each, a tenth of a second is given for the page to take it up, and the
        // page must still show no profile, because neither belongs to the player who was tapped.
        foreach (string other in (string[])["Sohrab", first])
        {
            game.Until(() => Server.profile_LB_User_Data?.userName == other);
            game.Pass(.1f);
            Assert.False(game.Reads(Labels.Cards.Defence));
        }
        game.Until(() => game.Reads(Labels.Cards.Defence));
        Assert.Equal(second, Server.profile_LB_User_Data!.userName);
    }

    /// <param name="nameHere">By which the game knows the player.</param>
    [Theory]
    [InlineData("Sohrab")]
    [InlineData("Falcon")]
    public void A_player_with_a_newer_name_than_the_leaderboard_knows_has_a_profile_all_the_same(string nameHere)
    {
        using GameRun game = Start(player => player.Cup = 190);
        game.Tap(Labels.Home.Leaderboard);
        game.Until(() => Reads(game, nameof(PlaceList), "Sohrab"));
        // The board was loaded before the renaming, so its row still says Sohrab while the profile
        // will say Falcon. The page must not turn the answer away over that difference, whether
        // the client itself knows its player by the old name or by the new one.
        game.Server.Change(Server.Instance!.Quintar_ID!, player => player.Name = "Falcon");
        Server.DSJson1!.userName = nameHere;
        game.Tap(GameRun.Find(game.Stage.Scene!.Find(nameof(PlaceList)), "Sohrab")!);
        game.Until(() => Reads(game, nameof(ProfilePage), "Falcon"));
    }

    [Theory]
    [InlineData("LeaderBoard_MyArena", Labels.Home.Leaderboard, nameof(LeaderboardPage), "Sohrab")]
    [InlineData("BattleDeckReports", Labels.Home.Reports, nameof(ReportsPage), Labels.Home.NoReport)]
    [InlineData("Profile_Data", Labels.Home.Profile, nameof(ProfilePage), Labels.Cards.Defence)]
    public void A_page_whose_answer_never_comes_can_be_closed_and_is_there_the_next_time(string answer, string way, string page, string words)
    {
        using GameRun game = Start();
        game.Wires.Play(Prank.Lost, answer);
        game.Tap(way);
        // Long enough for any patience with the answer to run out. The close button must still
        // work then, and the second opening has to ask anew, since the first one left nothing to
        // show.
        game.Pass(20);
        Assert.False(Reads(game, page, words));
        Show(game, $"{page} waiting");
        Close(game, page);
        game.Tap(way);
        game.Until(() => Reads(game, page, words));
        game.Pass(1);
        Show(game, $"{page} at first");
    }

    /// <param name="answer">What fails to come.</param>
    /// <param name="confirmation">By which the server says that it was asked.</param>
    /// <param name="words">Can only be read when it has come.</param>
    /// <param name="way">The buttons that lead there.</param>
    [Theory]
    [InlineData("LeaderBoard_MyArena", "VerifySend_Get_LeaderBoard", nameof(PlaceList), "Falcon", Labels.Home.Leaderboard)]
    [InlineData("LeaderBoard_All", "VerifySend_Get_LeaderBoard", nameof(LeaderboardPage), "Falcon", Labels.Home.Leaderboard, Labels.Home.BoardAll)]
    [InlineData("Profile_LB_User_Data", "VerifySend_GetProfileLBUser", nameof(ProfilePage), Labels.Cards.Defence, Labels.Home.Leaderboard, "Falcon")]
    [InlineData("Profile_Data", "VerifySend_Get_Profile", nameof(ProfilePage), Labels.Cards.Defence, Labels.Home.Profile)]
    [InlineData("BattleDeckReports", "VerifySend_Get_BattleDeckReports", nameof(ReportsPage), Labels.Home.NoReport, Labels.Home.Reports)]
    [InlineData("FortressDefensiveReports", "VerifySend_Get_FortressDefensiveReports", nameof(ReportsPage), Labels.Home.NoReport, Labels.Home.Reports, Labels.Home.ReportsDefence)]
    public void Who_gets_no_answer_is_told_so_and_asks_again_with_a_tap(
        string answer, string confirmation, string page, string words, params string[] way)
    {
        using GameRun game = Start(player => player.Cup = 5000);
        // By this name the player is known on the boards alone.
        game.Server.Change(Server.Instance!.Quintar_ID!, player => player.Name = "Falcon");
        // Only the answer is lost in this round. The confirmation gets through, so the client
        // knows that it was heard and waits for the rest.
        game.Wires.Play(Prank.Lost, answer, 2);
        foreach (string step in way)
            game.Tap(step);
        // Silence is not admitted after 4 seconds but has to be after 11. Without a confirmation
        // the bounds are 14 and 21, because a request is first repeated for fifteen seconds before
        // it counts as failed, as LinkTests shows.
        ReadsOfSilence(after: 4);

        // This time nothing at all is heard of it.
        game.Wires.Play(Prank.Lost, confirmation, 60);
        // Sixty lost confirmations are more than the thirty sendings that a single request makes,
        // so none of its repeats is confirmed.
        game.Tap(Labels.Home.AskAgain);
        ReadsOfSilence(after: 14);
        Show(game, $"{answer} missing");

        game.Tap(Labels.Home.AskAgain);
        game.Until(() => Reads(game, page, words));
        // The notice must go when the answer is there, and not stay on top of it.
        Assert.False(game.Reads(Labels.Home.NoAnswer));

        // Checks two moments: one at which the player has to be left waiting without notice or
        // result, and one seven seconds later at which the notice has to be there.
        void ReadsOfSilence(float after)
        {
            game.Pass(after);
            Assert.False(game.Reads(Labels.Home.NoAnswer) || Reads(game, page, words));
            game.Pass(7);
            Assert.True(game.IsFree(Labels.Home.NoAnswer));
        }
    }

    /// <summary>Other servers may give a record its old id as long as it says the same.</summary>
    /// <param name="answer">Comes as it came before when it is asked for once more.</param>
    /// <param name="missing">Fails to come the first time, so the player asks again; null where the page is closed and opened again.</param>
    [Theory]
    [InlineData("Profile_Data", null, nameof(ProfilePage), Labels.Cards.Defence, Labels.Home.Profile)]
    [InlineData("Profile_LB_User_Data", null, nameof(ProfilePage), Labels.Cards.Defence, Labels.Home.Leaderboard, "Falcon")]
    [InlineData("BattleDeckReports", null, nameof(ReportsPage), Labels.Home.NoReport, Labels.Home.Reports)]
    [InlineData("BattleDeckReports", "FortressDefensiveReports", nameof(ReportsPage), Labels.Home.NoReport, Labels.Home.Reports, Labels.Home.ReportsDefence)]
    [InlineData("LeaderBoard_MyArena", "LeaderBoard_All", nameof(LeaderboardPage), "Falcon", Labels.Home.Leaderboard, Labels.Home.BoardAll)]
    public void What_hasnt_changed_since_is_shown_again(string answer, string? missing, string page, string words, params string[] way)
    {
        using GameRun game = Start(player => player.Cup = 5000);
        game.Server.Change(Server.Instance!.Quintar_ID!, player => player.Name = "Falcon");
        if (missing is not null)
            game.Wires.Play(Prank.Lost, missing);
        foreach (string step in way)
            game.Tap(step);
        // With an answer missing, the notice is the sign that the first round is over. Without
        // one, it is the words on the page.
        game.Until(() => missing is null ? Reads(game, page, words) : game.Reads(Labels.Home.NoAnswer));
        // Set only now, because an answer can repeat an earlier one only after that has arrived. A
        // record with the id of the one held is no news to the client, so a page that waited for
        // news would stay empty.
        game.Wires.Play(Prank.Unchanged, answer);
        if (missing is null)
            Close(game, page);
        // Closing the page leaves whatever it was opened from, so the last step of the way is
        // enough: for a stranger's profile the board is still open and only the name is tapped
        // again.
        game.Tap(missing is null ? way[^1] : Labels.Home.AskAgain);
        game.Pass(10);
        Assert.True(Reads(game, page, words));
    }

    [Fact]
    public void Real_battles_and_attacks_on_the_fortress_stand_in_the_reports()
    {
        using GameRun game = Start(player => (player.Cup, player.AtPeaceSince) = (540, GameClock.Start.AddHours(-30)));
        MainData data = game.World.Assets.MainData;
        Player stored = game.Player();
        // After thirty hours three raids are on record, and the cups they brought are already
        // counted in what the client shows: 540 plus the sum of ReceivedCups.
        Assert.Equal((3, 540 + stored.Defences.Sum(raid => raid.ReceivedCups)), (stored.Defences.Count, data.cup));

        game.Tap(Labels.Home.Battle);
        game.Until(() => game.Stage.Scene!.Name == Scenes.Game && TurnController.StartedTurn);
        game.Pass(1);
        WholeBattleTests.Fight(game, game.World.Assets.GameSceneData);
        game.Tap(Labels.Game.Continue);
        game.Until(() => game.Stage.Scene!.Name == Scenes.Home && game.Reads(Labels.Home.Reports));
        // Gives the home scene time to settle after the battle before its buttons are used.
        game.Pass(4);

        game.Tap(Labels.Home.Reports);
        game.Until(() => Server.BattleDeckReports_Data is not null);
        game.Pass(1);
        BattleReport battle = Assert.Single(game.Player().Attacks);
        Assert.True(game.Reads(battle.Defender.Name));
        Assert.True(game.Reads(battle.Won ? Labels.Home.Victory : Labels.Home.Defeat));
        // The opponent's kills stand first. Here the player attacked, so the opponent is the
        // defender: 2 kills by the defender and 5 by the player read "2 - 5".
        Assert.True(game.Reads($"{battle.Defender.Kills} - {battle.Attacker.Kills}"));
        Show(game, "reports of attacks");
        game.Tap(Labels.Home.ReportsDefence);
        game.Pass(1);
        Assert.All(stored.Defences, raid => Assert.True(game.Reads(raid.Attacker.Name)));
        BattleReport newest = stored.Defences[0];
        // Won is told from the attacker's side. In a raid on the player's fortress the words are
        // therefore turned round, and a raid that was won reads as a defeat. The opponent's kills
        // still come first, which are now the attacker's.
        Assert.True(game.Reads(newest.Won ? Labels.Home.Defeat : Labels.Home.Victory));
        Assert.True(game.Reads($"{newest.Attacker.Kills} - {newest.Defender.Kills}"));
        Show(game, "reports of defences");
    }

    [Fact]
    public void A_half_of_the_reports_is_always_shown_from_its_newest_battle_on()
    {
        var stage = new Stage();
        Samples.Furnish(stage);
        stage.Scenes[nameof(Reports)] = () => new Reports();
        stage.Load(nameof(Reports));
        stage.Pass(1);
        var page = (ReportsPage)stage.Scene!.Find(nameof(ReportsPage))!;
        var list = (ScrollView)page.Find(nameof(ScrollView))!;
        list.ScrollTo(900);
        // Makes sure that the samples are long enough to scroll. With a short list the position
        // would be 0 all along and the last check would prove nothing.
        Assert.NotEqual(0, list.Position);
        page.Show(0);
        Assert.Equal(0, list.Position);
    }

    /// <summary>
    /// Brings a run to the home scene, with the stored player changed by prepare if it is given.
    /// The season data has arrived and two more seconds have passed on return, so a test may tap at
    /// once.
    /// </summary>
    static GameRun Start(Action<Player>? prepare = null)
    {
        GameRun game = GameRun.StartAtHome(prepare);
        game.Until(() => Server.userSeason_Data is not null);
        game.Pass(2);
        return game;
    }

    /// <summary>
    /// Searches beneath one object instead of the whole scene, because words such as the player's
    /// name may stand elsewhere too.
    /// </summary>
    static bool Reads(GameRun game, string page, string words) => GameRun.Find(game.Stage.Scene!.Find(page), words) is not null;

    /// <summary>
    /// The page has to be open, or the lookup fails. Waiting until it is gone keeps the next tap
    /// from meeting a page that is still closing.
    /// </summary>
    static void Close(GameRun game, string page)
    {
        game.Tap(game.Stage.Scene!.Find(page)!.Find("Close")!);
        game.Until(() => game.Stage.Scene.Find(page) is null);
    }

    /// <summary>
    /// Lets half a second pass before the picture is taken, which counts in tests that measure
    /// time. It is a check too: a texture that was asked for and not found fails the test.
    /// </summary>
    static void Show(GameRun game, string name)
    {
        game.Pass(.5f);
        using SKImage picture = game.Stage.Picture(540);
        picture.Save(Path.Combine(GalleryTests.Folder, $"played {name}.png"));
        Assert.Empty(game.Stage.Textures.Missing);
    }
}
