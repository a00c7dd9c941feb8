/*
 * Plays the home screen and its pages against a local server, and compares what the player sees
 * with what the server has stored. Start changes the Player record, brings the game to the home
 * page and lets two seconds pass; the tests then tap labels or objects and move time on with Pass
 * or Until. Server.Instance and Server.DSJson1 are static, and the shared collection keeps this
 * class from running beside the others in it. The theories on battle reports and on time spans
 * need no running game and call the code directly.
 */
using Fortress.Game;
using Fortress.LocalServer;
using Fortress.Rules;

namespace Fortress.Tests.Game;

/// <summary>The pages that open above the home screen.</summary>
[Collection(nameof(GameRun))]
public class HomePagesTests
{
    /// <summary>
    /// Reward1 is tapped three times: twice before its celebration is closed, and again after
    /// Reward4. Together the two rewards may add only 500 coins and 5 gems, so 100 becomes 600 and
    /// 20 becomes 25, in the client's data and in the server's record alike.
    /// </summary>
    [Fact]
    public void A_reward_of_the_arenas_is_given_once_however_often_it_is_tapped()
    {
        using GameRun game = Start(player => (player.Cup, player.Coin, player.Gem) = (190, 100, 20));
        MainData data = game.World.Assets.MainData;
        Assert.Equal(4, Home(game).Arenas.Waiting);
        game.Tap(Labels.Home.Arenas);
        Claim(game, "Reward1");
        Claim(game, "Reward1");
        game.Tap(Labels.Game.Continue);
        Claim(game, "Reward4");
        game.Tap(Labels.Game.Continue);
        Claim(game, "Reward1");
        game.Pass(3);
        Player stored = game.Server.Player(Server.Instance!.Quintar_ID!);
        Assert.Equal((600, 25, 600, 25), (data.coin, data.gem, stored.Coin, stored.Gem));
        Assert.Equal(2, Home(game).Arenas.Waiting);
        // The last tap on Reward1 must not open another celebration, so no button to continue may
        // be left.
        Assert.False(game.Reads(Labels.Game.Continue));
    }

    /// <summary>
    /// Zero seconds stands for an answer that is lost altogether; the other values delay the event
    /// by that long.
    /// </summary>
    [Theory]
    [InlineData(0)]
    [InlineData(2)]
    [InlineData(14)]
    public void A_reward_of_the_arenas_whose_word_is_late_or_lost_is_given_all_the_same(float seconds)
    {
        using GameRun game = Start(player => (player.Cup, player.Coin) = (190, 100));
        game.Tap(Labels.Home.Arenas);
        if (seconds > 0)
            game.Wires.Slow[Server.ArenaReward.Event] = seconds;
        else
            game.Wires.Play(Prank.Lost, "Successfully_ReceivedArenaRewards");
        Claim(game, "Reward1");
        game.Tap(Home(game).Arenas.Arena_Page.Find("Close")!);
        game.Tap(Labels.Game.Continue);
        // Four rewards wait at 190 cups, so the badge has to show three once one is claimed. It is
        // read before the long wait below, which outlasts even the delay of 14 seconds.
        Assert.Equal(3, ((IconButton)GameRun.Find(Home(game), Labels.Home.Arenas)!.Parent!).News.Count);
        game.Pass(20);
        Player stored = game.Server.Player(Server.Instance!.Quintar_ID!);
        // The whole list is compared, so a reward booked twice would fail here as well as one not
        // booked.
        Assert.Equal(["Reward1"], stored.ArenaRewards);
        Assert.Equal((stored.Coin, true), (game.World.Assets.Purse.coin, Server.UseArenaRewards_Data!.Bool("Reward1")));
        Assert.False(game.Reads(Messages.Home.QuintarTicketReward_ErrorPage.Text));
    }

    /// <summary>The purse has been told since, in another room, so nothing is added to it.</summary>
    [Fact]
    public void A_reward_of_the_arenas_that_was_taken_on_another_machine_is_given_once()
    {
        using GameRun game = Start(player => player.Cup = 60);
        // Changes the server's record behind the client's back. The reward and its 500 coins go in
        // together, as a claim on the other machine would leave them.
        game.Server.Change(Server.Instance!.Quintar_ID!, player =>
        {
            player.ArenaRewards.Add("Reward1");
            player.Coin += 500;
        });
        CardRoomTests.Enter(game);
        game.Tap(Labels.Home.Here);
        game.Tap(Labels.Home.Arenas);
        Claim(game, "Reward1");
        game.Tap(Labels.Game.Continue);
        game.AssertAlike();
    }

    /// <summary>
    /// The record changes while the player is in the card room, so home can only pass by showing
    /// newer values than on the first visit.
    /// </summary>
    [Fact]
    public void Home_shows_what_another_machine_has_changed_by_then()
    {
        using GameRun game = Start(player => player.Cup = 60);
        CardRoomTests.Enter(game);
        game.Server.Change(Server.Instance!.Quintar_ID!, player =>
        {
            (player.Coin, player.Cup, player.Name, player.Avatar) = (77, 84, "Rostam", "Avatar2");
            player.Chest(2, "EpicChestCup1");
        });
        game.Tap(Labels.Home.Here);
        game.Until(() => game.IsFree(Labels.Home.Battle));
        game.Pass(2);
        game.AssertAlike();
        Assert.True(game.Reads("Rostam") && game.Reads("84"));
    }

    /// <summary>
    /// Of the rewards up to 450 cups, Reward2 is still to be taken. After half a second the road
    /// still shows Reward9 and Reward2 is out of reach; the two seconds that follow give it time to
    /// travel down.
    /// </summary>
    [Fact]
    public void The_road_leads_down_to_what_waits_and_ticks_off_an_arena_once_all_is_taken()
    {
        using GameRun game = Start(player => (player.Cup, player.ArenaRewards) = (450, ["Reward1", "Reward3", "Reward4"]));
        game.Tap(Labels.Home.Arenas);
        game.Pass(.5f);
        PagePlace road = Home(game).Arenas.Arena_Page;
        Assert.True(game.IsFree(road.Find("Reward9")!));
        Assert.False(game.IsFree(road.Find("Reward2")!));
        game.Pass(2);
        Assert.False(Panel().IsComplete);
        Claim(game, "Reward2");
        game.Tap(Labels.Game.Continue);
        game.Pass(1);
        Assert.True(Panel().IsComplete);

        // Finds the panel through the reward's parent at each call, so both checks look at the
        // road as it is at that moment.
        ArenaPanel Panel() => (ArenaPanel)road.Find("Reward2")!.Parent!;
    }

    /// <summary>
    /// The order of the cups matters, as each step starts from the one before. 199 stays in the
    /// first arena and 210 enters the second for the first time; 195 falls back, and 205 returns
    /// without a second celebration. 400 reaches an arena not seen before.
    /// </summary>
    [Fact]
    public void A_new_arena_is_celebrated_once()
    {
        using GameRun game = Start(player => player.Cup = 190);
        MainData data = game.World.Assets.MainData;
        Assert.Equal([false, true, false, false, true], from cups in (int[])[199, 210, 195, 205, 400] select Celebrates(cups));

        bool Celebrates(int cups)
        {
            data.new_Cup = cups;
            // The light is looked at 1.2 seconds after the change. The two seconds after that let
            // it fade, so it can't be taken for the celebration of the next step.
            game.Pass(1.2f);
            bool shines = Home(game).Find("Light")!.Opacity > 0;
            game.Pass(2);
            return shines;
        }
    }

    /// <summary>
    /// Reward2 brings four cards and 2500 is the most that fits. 2496 is filled up exactly; 2497
    /// would come to 2501, so nothing is given, not even the three that would fit.
    /// </summary>
    [Theory]
    [InlineData(2496, 2500)]
    [InlineData(2497, 2497)]
    public void Super_cards_are_given_as_long_as_there_is_room(int stock, int after)
    {
        using GameRun game = Start(player =>
        {
            player.Cup = 100;
            player.SuperCards[Rules.Rarity.Normal] = stock;
        });
        game.Tap(Labels.Home.Arenas);
        Claim(game, "Reward2");
        // An unchanged stock means that a refusal is on the screen, which has a different button
        // from a celebration.
        game.Tap(stock == after ? Labels.Home.Close : Labels.Game.Continue);
        game.Pass(1);
        Assert.Equal((after, after),
            (Server.MagicalObjects_Data!.NormalSuperCards, game.Server.Player(Server.Instance!.Quintar_ID!).SuperCards[Rules.Rarity.Normal]));
    }

    [Fact]
    public void What_is_not_open_yet_says_so_when_it_is_tapped()
    {
        using GameRun game = Start(_ => { });
        List<string> heard = [];
        game.Stage.Mixer.Played += clip => heard.Add(clip.Name);
        Refuses(Home(game).ChestPlaces[3]);
        game.Tap(Labels.Home.Arenas);
        game.Pass(1);
        Refuses(Home(game).Arenas.Arena_Page.Find("Reward2")!);
        game.Tap(Home(game).Arenas.Arena_Page.Find("Close")!);
        game.Tap(Tables.Season.NameFa);
        game.Pass(1);
        Refuses(Home(game).Season.QuintarTicket_RewardsPage.Find("Reward2")!);

        void Refuses(SceneObject locked)
        {
            // Sounds of earlier taps are dropped, so NotEnough must come from this one. The place
            // is compared after only .05 seconds, while the object is still shaking and not yet
            // back where it was.
            heard.Clear();
            float place = locked.X;
            game.Tap(locked);
            game.Pass(.05f);
            Assert.NotEqual(place, locked.X);
            Assert.Contains("NotEnough", heard);
        }
    }

    /// <summary>
    /// The start name marks a player who has not chosen one yet. The name page then has no Close
    /// button, and the settings page is not in the scene.
    /// </summary>
    [Fact]
    public void Who_has_no_name_is_asked_for_one_and_can_do_nothing_else()
    {
        using GameRun game = Start(player => player.Name = Rules.Tables.Player.Start.UserName);
        InputField name = ((InputBox)game.Stage.Scene!.Find(nameof(InputBox))!).Input;
        Assert.Null(game.Stage.Scene.Find(nameof(NamePage))!.Find("Close"));
        Assert.Null(game.Stage.Scene.Find(nameof(SettingsPage)));
        // The lion takes two UTF-16 units, which makes eleven in all. The field must keep the nine
        // letters and no half of the pair.
        name.Value = "ABCDEFGHI🦁";
        Assert.Equal("ABCDEFGHI", name.Value);
        // Four spaces count as too short although four letters would do. The last entry is four
        // characters long but draws nothing, so it gets a fault of its own.
        foreach ((string typed, string fault) in new[] { ("Ali", Labels.Names.TooShort), ("    ", Labels.Names.TooShort), ("\u3164\u200D\u200D\u200D", Labels.Names.Unseen) })
        {
            name.Value = typed;
            game.Tap(Labels.Home.Save);
            Assert.True(game.Reads(fault), typed);
        }
        // The space at the end is cut off, while the tag is kept as plain letters of the name.
        // This first choice already counts as one edit.
        name.Value = "<br>Sara ";
        game.Tap(Labels.Home.Save);
        game.Tap(Labels.Game.Continue);
        game.Pass(1);
        Assert.Equal(("<br>Sara", "<br>Sara", 1),
            (Server.DSJson1!.userName, game.Server.Player(Server.Instance!.Quintar_ID!).Name, Server.DSJson1.NumberOfUserNameEdit));
        Assert.False(game.Reads(Labels.Home.ChangeName));
    }

    [Theory]
    [InlineData("WWWWWWWWWW")]
    [InlineData("صصصصصصصصصص")]
    public void Not_a_letter_is_missing_from_the_widest_names(string name)
    {
        using GameRun game = Start(player => (player.Name, player.Season.Ticket) = (name, true));
        Assert.False(GameRun.Find(game.Stage.Scene, name)!.IsCut);
        game.Tap(Labels.Home.Profile);
        game.Until(() => game.Reads(Labels.Cards.Defence));
        // Searches inside the profile page only, because the same name also stands on the home
        // page.
        Assert.False(GameRun.Find(game.Stage.Scene!.Find(nameof(ProfilePage)), name)!.IsCut);
    }

    /// <summary>
    /// Two changes are used up, so the third costs 500 gems. With 499 nothing is taken and the old
    /// name stays.
    /// </summary>
    [Theory]
    [InlineData(500, 0, "Falcon")]
    [InlineData(499, 499, "Sohrab")]
    public void A_third_name_costs_gems_and_is_asked_about(int gems, int left, string after)
    {
        using GameRun game = Start(player => (player.NameChanges, player.Gem) = (2, gems));
        game.Tap(Labels.Home.Menu);
        game.Tap(Labels.Home.Settings);
        game.Tap(Labels.Home.ChangeName);
        game.Pass(.5f);
        ((InputBox)game.Stage.Scene!.Find(nameof(InputBox))!).Input.Value = "Falcon";
        game.Tap(Labels.Home.Save);
        if (gems >= 500)
            game.Tap("بله");
        else
        {
            Assert.True(game.Reads(Labels.Shop.TooFewGems));
            // The offer names the gems that are missing: 500 less 499 is 1.
            game.Until(() => game.Reads(string.Format(Labels.Shop.GetGems, 1)));
        }
        game.Pass(1);
        Player stored = game.Server.Player(Server.Instance!.Quintar_ID!);
        Assert.Equal((left, left, after), (game.World.Assets.MainData.gem, stored.Gem, stored.Name));
    }

    [Fact]
    public void A_new_face_is_kept_when_it_is_saved()
    {
        using GameRun game = Start(_ => { });
        game.Tap(Labels.Home.Menu);
        game.Tap(Labels.Home.Settings);
        game.Tap(Labels.Home.ChangeAvatar);
        game.Pass(.5f);
        game.Tap(game.Stage.Scene!.Find(nameof(AvatarPage))!.Find("Avatar3")!);
        game.Tap(Labels.Home.Save);
        game.Tap(Labels.Game.Continue);
        game.Pass(1);
        Assert.Equal(("Avatar3", "Avatar3"), (Server.DSJson1!.Avatar, game.Server.Player(Server.Instance!.Quintar_ID!).Avatar));
        Assert.False(game.Reads(Labels.Home.ChangeAvatar));
    }

    /// <summary>
    /// The settings page is opened before the connection is put in doubt, so the tap meets a button
    /// that is already there. It may shake but must not open the avatar page.
    /// </summary>
    [Fact]
    public void While_the_connection_is_in_doubt_buttons_shake_their_heads_and_pages_still_close()
    {
        using GameRun game = Start(_ => { });
        game.Tap(Labels.Home.Menu);
        game.Tap(Labels.Home.Settings);
        game.Pass(.5f);
        ConnectionManager.Error_NotConnectin = true;
        Text words = GameRun.Find(game.Stage.Scene, Labels.Home.ChangeAvatar)!;
        game.Tap(words);
        game.Pass(.25f);
        // The label's origin is mapped to the canvas and compared again .03 seconds later; only a
        // move of more than one unit counts as shaking.
        SKPoint calm = words.MatrixToCanvas.MapPoint(0, 0);
        game.Pass(.03f);
        Assert.NotEqual(calm.X, words.MatrixToCanvas.MapPoint(0, 0).X, 1f);
        Assert.Null(game.Stage.Scene!.Find(nameof(AvatarPage)));
        game.Tap(Home(game).Settings.SettingPage.Find("Close")!);
        game.Pass(.5f);
        Assert.False(Home(game).Settings.SettingPage.Active);
    }

    /// <summary>
    /// The clock is set to noon, so a battle at 11:58:55 is 1 minute and 5 seconds old. A date that
    /// can't be read or is missing gives an empty age, and an unknown result gives no end; neither
    /// may throw.
    /// </summary>
    [Theory]
    [InlineData("Opponent_Won", "2026-01-05T11:58:55Z", BattleEnd.Lost, "1 دقیقه 5 ثانیه")]
    [InlineData("Equal_Game", "yesterday", BattleEnd.Equal, "")]
    [InlineData("Given_Up", null, null, "")]
    public void A_report_tells_of_a_battle_only_what_it_knows(string result, string? date, BattleEnd? end, string age)
    {
        TimeManager.TimeNow_FromServer = TimeManager.ToLocal("2026-01-05T12:00:00Z");
        var record = new BattleDeckReports_Class();
        (string, string?)[] told = [("userName_Player_1", "Sara"), ("GameResult_1", result), ("createdAt_1", date)];
        foreach ((string name, string? value) in told)
            record.Set(name, value);
        Report report = Assert.Single(Report.In(record, attacked: true));
        Assert.Equal((end, age), (report.End, report.AgeText.Replace("<color=white>", "").Replace("</color>", "")));
    }

    /// <summary>
    /// Writing starts at the largest unit above zero and drops what is too small. Ages know days,
    /// while chest times count a day as 24 hours. A negative span has no such unit and shows just
    /// its seconds part.
    /// </summary>
    [Theory]
    [InlineData("1.00:00:59", "1 روز 0 ساعت 0 دقیقه", "24ساعت0دقیقه")]
    [InlineData("01:02:03", "1 ساعت 2 دقیقه", "1ساعت2دقیقه")]
    [InlineData("00:01:00", "1 دقیقه 0 ثانیه", "1دقیقه0ثانیه")]
    [InlineData("00:00:00", "0 ثانیه", "0ثانیه")]
    [InlineData("-01:30:15", "-15 ثانیه", "-15ثانیه")]
    public void Time_is_told_in_its_largest_units(string time, string age, string chest) => Assert.Equal(
        (age, chest), (TimeText.Write(TimeSpan.Parse(time), Labels.Home.Ages), TimeText.Write(TimeSpan.Parse(time), Labels.Home.ChestTimes)));

    static GameRun Start(Action<Player> prepare)
    {
        GameRun game = GameRun.StartAtHome(prepare);
        game.Pass(2);
        return game;
    }

    /// <summary>
    /// The arena page must be open already. The half second before the tap gives it time to come to
    /// rest after opening or after a celebration.
    /// </summary>
    static void Claim(GameRun game, string reward)
    {
        game.Pass(.5f);
        game.Tap(Home(game).Arenas.Arena_Page.Find(reward)!);
    }

    /// <summary>
    /// Looks the page up in the current scene at each call, so it also works after a visit to
    /// another room. It gives null in a scene without a home page.
    /// </summary>
    static HomePage Home(GameRun game) => (HomePage)game.Stage.Scene!.Find(nameof(HomePage))!;
}
