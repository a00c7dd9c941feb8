/*
 * Checks how a game comes up and what it says when it can't: first and repeated starts, lost or
 * silent servers, damaged or locked files, wrong settings and a second game in the same folder.
 * Most tests run a GameRun, spoil answers through Wires and let game time pass to see which page
 * shows. Those about the game's own server use Play, which builds World and Stage directly; there
 * the tests draw the frames themselves and wait for other threads. BeginAsGuest and Remember
 * prepare a folder with a past. As state lies in statics, the tests share the GameRun collection
 * and run one at a time.
 */
using System.Runtime.CompilerServices;
using System.Text.Json;
using Fortress.Game;
using Fortress.LocalServer;

namespace Fortress.Tests.Game;

[Collection(nameof(GameRun))]
public class StartTests
{
    [Fact]
    public void A_guest_comes_in_and_the_next_start_signs_in_by_itself()
    {
        DirectoryInfo home = Scratch.Folder();
        string? id;
        using (var first = GameRun.Start(home: home))
        {
            first.Tap(Labels.Account.Guest);
            first.Until(() => Server.IsLoad);
            first.Pass(1);
            // Read before the game is disposed, as the next one has its own Server.Instance.
            id = Server.Instance!.Quintar_ID;
        }

        using var second = GameRun.Start(home: home);
        second.Until(() => Server.IsLoad && Server.BD_Full_List is not null);
        Assert.False(second.Reads(Labels.Account.Guest));
        Assert.Equal(id, Server.DSJson1!.QuintarID);
        Assert.Equal("ECHDCard1", second.World.Assets.CardPageData.Text("ECHDcard"));
        Assert.Equal(Server.DSJson1.coin, second.World.Assets.MainData.coin);
        Assert.Equal(HomeChest.NotChest, second.World.Assets.MainData.Chests[3].ChesStatus);
    }

    [Fact]
    public void A_request_whose_confirmations_are_lost_is_sent_again_and_acted_on_once()
    {
        int players = 0;
        // The callback runs for a player whom the server creates, so the count shows how many
        // accounts came of the one tap.
        using var game = GameRun.Start(_ => players++);
        game.Wires.Play(Prank.Lost, "VerifySend_GuestSignIn", times: 3);
        game.Tap(Labels.Account.Guest);
        game.Until(() => Server.DSJson1 is not null);
        // Leaves time for requests that are still being repeated; a second account from one of
        // them would raise the count to 2.
        game.Pass(5);
        Assert.Equal(1, players);
    }

    [Fact]
    public void An_event_that_cant_be_read_changes_nothing_and_the_next_one_counts()
    {
        using var game = GameRun.Start();
        game.Tap(Labels.Account.Guest);
        game.Until(() => Server.userSeason_Data is not null);

        game.Wires.Play(Prank.Unreadable, "Profile_Data");
        // Setting the flag asks the server for the profile. It is set again below, because the
        // first request was used up by the unreadable answer.
        Server.GetProfileData_SendEvent = true;
        game.Pass(2);
        Assert.Null(Server.Profile_Data);

        Server.GetProfileData_SendEvent = true;
        game.Until(() => Server.Profile_Data is not null);
        Assert.True(ProfileManager.Active_ProfilePage);
    }

    [Fact]
    public void A_lost_connection_is_told_and_only_a_new_start_connects_again()
    {
        using var game = GameRun.Start();
        game.Until(() => game.Reads(Labels.Account.Guest));
        game.Server.DropConnections();
        game.Until(() => game.Reads(Messages.Home.DisconnectError_MassagePage.Text));

        // Asks for a guest account over the dead connection. Had the game connected again by
        // itself, DSJson1 would be filled within the 20 that pass.
        Server.Send_CreatGuestAccount = true;
        game.Pass(20);
        Assert.Null(Server.DSJson1);

        game.Tap(Messages.Home.DisconnectError_MassagePage.Buttons[0]);
        game.Pass(.1f);
        // Both are needed for a new start: the stage ends, and the flag tells that the game is to
        // come up again.
        Assert.True(game.Stage.Ending && ScenesLoadController.Restart_App_in_Android);
    }

    [Fact]
    public void A_server_that_falls_silent_is_given_up_after_the_fifth_missed_answer()
    {
        using var game = GameRun.Start();
        game.Until(() => game.Reads(Labels.Account.Guest));
        game.Wires.Play(Prank.Lost, "Pong", times: 100);
        game.Until(() => ConnectionManager.Error_NotConnectin);
        // Counted from the moment at which the connection is first in doubt, the page must still
        // be missing after 11 and be there after 13.
        game.Pass(11);
        Assert.False(game.Reads(Messages.Home.DisconnectError_MassagePage.Text));
        game.Pass(2);
        Assert.True(game.Reads(Messages.Home.DisconnectError_MassagePage.Text));
    }

    [Fact]
    public void An_old_version_is_sent_to_the_update_page_before_anybody_signs_in()
    {
        using var game = GameRun.Start(oldestVersion: new(2, 0));
        game.Until(() => game.Reads(Messages.Home.Update_Page.Text));
        // However long the player reads, neither the welcome page nor a message about the
        // connection may take the place of this one.
        game.Pass(60);
        Assert.False(game.Reads(Labels.Account.Guest) || game.Reads(Messages.Home.DisconnectError_MassagePage.Text));
    }

    [Fact]
    public void Maintenance_is_told_to_whoever_plays()
    {
        using var game = GameRun.Start();
        game.Until(() => game.Reads(Labels.Account.Guest));
        game.Server.IsUpdating = true;
        game.Until(() => game.Reads(Messages.Home.ServerUpdate_Page.Text));
    }

    [Fact]
    public void Whoever_the_server_doesnt_know_can_begin_anew_and_is_at_home_again_when_it_does()
    {
        DirectoryInfo home = Scratch.Folder(), elsewhere = Scratch.Folder();
        string first = BeginAsGuest(home);
        // Takes the server's players away but leaves the files of the game, so the next start
        // remembers an account that its server doesn't know.
        Move(home, elsewhere);
        using (var game = GameRun.Start(home: home))
        {
            game.Until(() => game.Reads(Messages.Home.UserNotFound_MSGPage.Text));
            game.Tap(Messages.Home.UserNotFound_MSGPage.Buttons[0]);
            game.Until(() => game.Reads(Labels.Account.Guest));
        }
        string second = BeginAsGuest(home);

        // The players of the second server have to go first, since MoveTo throws if the target
        // exists. Afterwards the folder remembers both accounts, and the server knows only the
        // first.
        foreach (FileInfo players in home.GetFiles("server.db*"))
            players.Delete();
        Move(elsewhere, home);
        // The first round has to get past the refused account to the one that is known; the second
        // shows that the choice was kept for later starts.
        for (int start = 0; start < 2; start++)
        {
            using var game = GameRun.Start(home: home);
            // The refusal arrives twice. It must count for one account only, or the known one
            // would be passed over as well.
            game.Wires.Play(Prank.Doubled, "UserNotFound");
            game.Until(() => Server.IsLoad);
            Assert.False(game.Reads(Messages.Home.UserNotFound_MSGPage.Text));
            Assert.Equal((first, first), (Server.DSJson1!.QuintarID, Server.Instance!.Quintar_ID));
            game.Pass(1);
        }
        Assert.NotEqual(first, second);

        // The pattern also takes files that the database lays beside server.db. No game may be
        // running in either folder.
        static void Move(DirectoryInfo from, DirectoryInfo to)
        {
            foreach (FileInfo players in from.GetFiles("server.db*"))
                players.MoveTo(Path.Combine(to.FullName, players.Name));
        }
    }

    [Fact]
    public void Who_played_here_is_not_forgotten_while_that_cant_be_read()
    {
        DirectoryInfo home = Scratch.Folder();
        string guest = BeginAsGuest(home);
        // Holds the file open without sharing, so the game finds it but can't read it. The lock
        // ends with the block, before the next start.
        using (File.Open(Path.Combine(home.FullName, "cache.qntr"), FileMode.Open, FileAccess.ReadWrite, FileShare.None))
        using (var game = GameRun.Start(home: home))
        {
            game.Until(() => game.Reads(Messages.Home.ClosedSession_Page.Text));
            game.Pass(30);
            // A welcome page here would let the player begin anew and lose the account that is
            // merely out of reach for the moment.
            Assert.False(game.Reads(Labels.Account.Guest) || game.Reads(Messages.Home.DisconnectError_MassagePage.Text));
            game.Tap(Messages.Home.ClosedSession_Page.Buttons[0]);
            game.Until(() => game.Stage.Ending && ScenesLoadController.Restart_App_in_Android);
        }
        using var next = GameRun.Start(home: home);
        next.Until(() => Server.DSJson1 is not null);
        // The same id proves that the failed start left what was remembered as it was.
        Assert.Equal(guest, Server.DSJson1!.QuintarID);
    }

    [Theory]
    [InlineData("cache.qntr")]
    [InlineData("accounts.qntr")]
    public void Nobody_begins_where_the_account_would_be_forgotten(string file)
    {
        DirectoryInfo home = Scratch.Folder();
        // No file can be written by way of this.
        home.CreateSubdirectory(file + ".new");
        using var game = GameRun.Start(home: home);
        // The trouble must show before an account exists, not after a guest has played and can't
        // be remembered.
        game.Until(() => game.Reads(Messages.Home.ClosedFolder_Page.Text));
        game.Pass(30);
        Assert.False(game.Reads(Labels.Account.Guest));
    }

    /// <summary>Somebody has played here before.</summary>
    static void Remember(DirectoryInfo home, string player) =>
        new SessionFile(home.FullName, new AesCryptoService(Convert.ToBase64String(new byte[32]), Convert.ToBase64String(new byte[16]))).Write("Session", player);

    /// <summary>
    /// Plays one short game and returns the guest's id. The id is read before the using ends the
    /// game, and after that the files in the folder are free to be moved or locked.
    /// </summary>
    static string BeginAsGuest(DirectoryInfo home)
    {
        using var game = GameRun.Start(home: home);
        game.Tap(Labels.Account.Guest);
        game.Until(() => Server.DSJson1 is not null);
        game.Pass(1);
        return Server.Instance!.Quintar_ID!;
    }

    [Fact]
    public void A_sign_in_that_is_never_confirmed_is_a_lost_connection()
    {
        using var game = GameRun.Start();
        game.Wires.Play(Prank.Lost, "VerifySend_GuestSignIn", times: 100);
        game.Wires.Play(Prank.Lost, "signin", times: 100);
        game.Tap(Labels.Account.Guest);
        // With neither confirmation nor answer, the connection counts as lost between 14 and 17
        // after the tap.
        game.Pass(14);
        Assert.False(game.Reads(Messages.Home.DisconnectError_MassagePage.Text));
        game.Pass(3);
        Assert.True(game.Reads(Messages.Home.DisconnectError_MassagePage.Text));
    }

    /// <summary>The server has confirmed all that it was asked, and still answers pings.</summary>
    [Theory]
    [InlineData("VS_SupportCheck")]
    [InlineData("signin")]
    [InlineData("UserSeasonData")]
    public void Nobody_waits_for_ever_for_what_the_way_home_needs(string answer)
    {
        using var game = GameRun.Start(player => player.SkipTutorial());
        game.Wires.Play(Prank.Lost, answer, times: 100);
        // The version check comes before the welcome page, so losing its answer stops the game
        // there. The other two answers are needed after the tap on Guest.
        if (answer != "VS_SupportCheck")
        {
            game.Until(() => game.Reads(Labels.Account.Guest));
            // Waiting on the welcome page must cost nothing: the time allowed for an answer may
            // begin only when the player has chosen a way in.
            game.Pass(60);
            Assert.False(game.Reads(Messages.Home.DisconnectError_MassagePage.Text));
            game.Tap(Labels.Account.Guest);
        }
        game.Until(() => game.Reads(Messages.Home.DisconnectError_MassagePage.Text));
    }

    [Fact]
    public void Whoever_has_two_accounts_of_which_the_server_knows_neither_is_told_so()
    {
        DirectoryInfo home = Scratch.Folder();
        // Both names are written one after the other into the folder of a server without players,
        // so both are refused before the page may show.
        foreach (string player in (string[])["first", "second"])
            Remember(home, player);
        using var game = GameRun.Start(home: home);
        game.Until(() => game.Reads(Messages.Home.UserNotFound_MSGPage.Text));
    }

    /// <param name="damaged">A part of the file, or what is left of the player.</param>
    [Theory]
    [InlineData("the file")]
    [InlineData("a page")]
    [InlineData("substr(state, 1, 100)")]
    [InlineData("'null'")]
    [InlineData("json_set(state, '$.Chests', null)")]
    [InlineData("json_set(state, '$.Chests', json('[null]'))")]
    public void Who_cant_play_because_of_damaged_files_is_told_so_and_nothing_else(string damaged)
    {
        DirectoryInfo home = Scratch.Folder();
        // Prepares a healthy server with one player and a session, and spoils it afterwards. The
        // store must be closed before bytes are overwritten below.
        using (var store = new Store(home.FullName))
        {
            Player player = new() { QuintarID = "Quintar" };
            store.Add(player);
            store.AddSession("Session", player);
            // The expression has to become part of the SQL text so that the database evaluates it:
            // substr cuts the JSON off, and json_set leaves valid JSON whose chests are missing or
            // null. Create is given the finished text instead of a value to fill in.
            if (damaged is not ("the file" or "a page"))
                store.Run(FormattableStringFactory.Create($"UPDATE players SET state = {damaged}"));
        }
        Remember(home, "Quintar");
        if (damaged is "the file" or "a page")
        {
            using FileStream file = File.OpenWrite(Path.Combine(home.FullName, "server.db"));
            // Zeroes 4096 bytes, either the first ones of the file or those that follow them.
            file.Position = damaged == "a page" ? 4096 : 0;
            file.Write(new byte[4096]);
        }

        (World world, Stage stage) = Play(home);
        bool Reads(Message message) => GameRun.Find(stage.Scene, message.Text) is not null;
        // No game time passes while the server tries to start on another thread.
        OtherThreads.Until(() =>
        {
            stage.Frame(damaged == "the file" ? 0 : .01f);
            return Reads(Messages.Home.DamagedData_Page);
        });
        // Thirty frames of one second each give the message about a lost connection time to show,
        // which it must not do on top of the real cause.
        for (int second = 0; second < 30; second++)
            stage.Frame(1);
        Assert.False(Reads(Messages.Home.DisconnectError_MassagePage));
        world.End();
    }

    [Fact]
    public void One_file_holds_all_players_once_the_game_has_ended()
    {
        DirectoryInfo home = Scratch.Folder();
        (World world, Stage stage) = Play(home);
        // Draws frames until the condition holds. This game has a server of its own working on
        // other threads, so game time alone doesn't bring the answer.
        void Until(Func<bool> happened) => OtherThreads.Until(() =>
        {
            stage.Frame(.01f);
            return happened();
        });
        Until(() => GameRun.Find(stage.Scene, Labels.Account.Guest) is not null);
        // Does what a tap on Guest would lead to, as there is no GameRun here to tap with.
        Server.Send_CreatGuestAccount = true;
        Until(() => Server.DSJson1 is not null);
        string guest = Server.DSJson1!.QuintarID!;
        // The game must have ended completely before the files are counted, because an open
        // database may keep others beside server.db.
        stage.Quit();
        world.End();

        Assert.Equal("server.db", Assert.Single(home.GetFiles("server.db*")).Name);
        // Opened after the count, so that this store can't add files to it. The guest must be
        // found in the one file that is left.
        using var store = new Store(home.FullName);
        Assert.NotNull(store.ByQuintarID(guest));
    }

    /// <summary>The game as players have it.</summary>
    /// <param name="server">Without one it starts its own.</param>
    static (World World, Stage Stage) Play(DirectoryInfo home, string server = "", string token = "")
    {
        // Comes first, since statics left by an earlier game would otherwise be taken for the
        // state of this one.
        Statics.Reset();
        // The key and iv have to match those in Remember, or a session written there couldn't be
        // read here.
        var world = new World(new Fortress.Game.Settings("", new Dictionary<string, string>
        {
            ["FORTRESS_Server_URL"] = server,
            ["FORTRESS_ClientToken"] = token,
            ["FORTRESS_DataFolder"] = home.FullName,
            ["FORTRESS_VS_APP"] = "1.0",
            ["FORTRESS_key"] = Convert.ToBase64String(new byte[32]),
            ["FORTRESS_iv"] = Convert.ToBase64String(new byte[16]),
        }, []));
        // The order matters: the scenes have to be added before Load can find Home by its name. No
        // frame is drawn yet; the caller does that with stage.Frame, and also has to end the game.
        var stage = new Stage();
        Scenes.AddTo(stage, world);
        world.Connect(stage);
        stage.Load(Scenes.Home);
        return (world, stage);
    }

    [Fact]
    public void Whose_own_server_holds_the_folder_reads_how_to_play_there()
    {
        using var game = GameRun.Start();
        // Set by hand, as if the server had failed to start. The address lies in the inner
        // exception, and the page has to turn it into the option that the player can copy.
        Server.Instance!.Fault = new InvalidDataException("", new FolderInUseException("http://127.0.0.1:5000"));
        game.Until(() => game.Reads(Messages.Home.OpenServer_Page.Text) && game.Reads("--Server_URL http://127.0.0.1:5000"));
    }

    [Fact]
    public async Task Who_has_another_token_than_the_server_reads_which_setting_it_is()
    {
        // The two tokens differ by two swapped letters. The page has to repeat the game's own one,
        // so that the player can see the slip.
        await using GameServer server = await GameServer.Start(new() { DataFolder = Scratch.Folder().FullName, ClientToken = "friends" });
        (_, Stage stage) = Play(Scratch.Folder(), server.Address, "freinds");
        OtherThreads.Until(() =>
        {
            stage.Frame(.01f);
            return GameRun.Find(stage.Scene, Messages.Home.WrongToken_Page.Text) is not null;
        });
        Assert.NotNull(GameRun.Find(stage.Scene, "--ClientToken freinds"));
        // Being turned away for the token must not be reported as a lost connection later on
        // either.
        for (int second = 0; second < 30; second++)
            stage.Frame(1);
        Assert.Null(GameRun.Find(stage.Scene, Messages.Home.DisconnectError_MassagePage.Text));
        stage.Quit();
    }

    [Fact]
    public void A_second_game_in_the_same_folder_calls_the_first()
    {
        string home = Scratch.Folder().FullName;
        // Nobody listens yet, so the answer is false with either value of keepsPlayers, and the
        // game that asks may start.
        Assert.False(OpenGame.ComesForward(home));
        using var ending = new CancellationTokenSource();
        int calls = 0;
        Assert.False(OpenGame.ComesForward(home, keepsPlayers: false));
        Task listening = OpenGame.Listen(home, () => Task.FromResult(calls++), ending.Token);
        // Tried repeatedly, because the listener may not be ready when Listen returns its task.
        OtherThreads.Until(() => OpenGame.ComesForward(home, keepsPlayers: false));
        // It hears more than one call, though perhaps not each of two at once.
        using (new Store(home))
            OtherThreads.Until(() => OpenGame.ComesForward(home) && calls > 1);
        // The first game still listens, but its store is closed. With keepsPlayers left at its
        // default that isn't enough to be called forward, whereas the calls above passed false or
        // had the store open.
        Assert.False(OpenGame.ComesForward(home));
        ending.Cancel();
        OtherThreads.Until(() => listening.IsCompleted);
    }

    [Fact]
    public async Task A_game_that_ends_or_hangs_before_it_comes_forward_keeps_nobody_from_playing()
    {
        string home = Scratch.Folder().FullName;
        using var ending = new CancellationTokenSource();
        var called = new TaskCompletionSource();
        // Answers the call with a task that never completes, like a game that hangs on its way to
        // the front.
        Task listening = OpenGame.Listen(home, () =>
        {
            called.SetResult();
            return new TaskCompletionSource().Task;
        }, ending.Token);
        Task<bool> second = Task.Run(() => OpenGame.ComesForward(home, keepsPlayers: false));
        // Waits until the first game has been called. The second task is included so that the test
        // goes on to its assertion, instead of waiting for ever, if that one returns early.
        await Task.WhenAny(called.Task, second);
        ending.Cancel();
        Assert.False(await second);
        // Being cancelled is the normal end of listening: an exception here would fail the test.
        await listening;
    }

    [Fact]
    public async Task A_game_that_cant_listen_because_its_name_is_taken_plays_all_the_same()
    {
        string home = Scratch.Folder().FullName;
        // A folder takes the very name under which the game would listen, so that listening can't
        // begin.
        DirectoryInfo other = Directory.CreateDirectory(Path.Combine(Path.GetTempPath(), OpenGame.NameOf(home)));
        // The token is cancelled beforehand, so the call returns even where listening should
        // succeed. It must not throw because of the taken name.
        await OpenGame.Listen(home, () => Task.CompletedTask, new CancellationToken(canceled: true));
        Assert.False(OpenGame.ComesForward(home, keepsPlayers: false));
        other.Delete();
    }

    [Fact]
    public void Who_tried_too_often_comes_back_to_the_page_that_was_open()
    {
        using var game = GameRun.Start();
        (string news, string[] answers) = (Messages.Home.OverTryningError_Page.Text, Messages.Home.OverTryningError_Page.Buttons);
        game.Until(() => game.Reads(Labels.Account.Guest));

        // As a guest, who has left the welcome page for good.
        game.Wires.Play(Prank.Lost, "signin", times: 100);
        game.Tap(Labels.Account.Guest);
        // The answer to the sign-in is lost, so the game stays between the pages: the welcome page
        // is gone and nothing has followed it.
        game.Until(() => !game.Reads(Labels.Account.Guest));
        // Set by hand to bring up the message, as too many tries would. Its first button has to
        // lead back to the welcome page, or the guest would be left with nothing to tap.
        LoginAndSigninButtons.Show_OverTryningError_Page = true;
        game.Tap(answers[0]);
        game.Until(() => game.Reads(Labels.Account.Guest));

        // With an e-mail address, on a page that took the place of the welcome page.
        game.Stage.Scene!.Find("Welcom_Page")!.Active = false;
        // The same message again, but now the welcome page was already hidden when it came.
        // Closing it must not bring that page back over the one in use.
        LoginAndSigninButtons.Show_OverTryningError_Page = true;
        game.Tap(answers[0]);
        game.Until(() => !game.Reads(news));
        game.Pass(1);
        Assert.False(game.Reads(Labels.Account.Guest));
    }

    [Fact]
    public void An_address_that_nobody_answers_about_holds_up_no_other()
    {
        using var game = GameRun.Start();
        game.Until(() => game.Reads(Labels.Account.Guest));
        game.Wires.Play(Prank.Lost, "ResultCheckEmail");
        (SigninController.CheckEmail_Signin, LoginController.CheckEmail_Login) = ("first@example.com", "second@example.com");
        // The one lost answer is the one to the first address. Within 8 the game has to stop
        // waiting for it and ask about the second, which then gets its result while the first
        // still has none.
        game.Pass(8);
        Assert.NotNull(LoginController.ResultCheckEmail_Login);
        Assert.Null(SigninController.ResultCheckEmail_Signin);
    }

    [Fact]
    public void The_purse_of_the_card_room_counts_at_home_once_the_server_has_filled_it()
    {
        using var game = GameRun.Start(player => player.SkipTutorial());
        (MainData home, CardPageData room) = (game.World.Assets.MainData, game.World.Assets.CardPageData);
        game.Stage.Scenes[Scenes.Cards] = () => new FirstPicture();
        game.Tap(Labels.Account.Guest);
        game.Until(() => Server.IsLoad);
        // Load doesn't change the scene at once, so the name is awaited. The 2 that follow leave
        // time for a wrong purse to be copied.
        void Enter(string scene)
        {
            game.Stage.Load(scene);
            game.Until(() => game.Stage.Scene!.Name == scene);
            game.Pass(2);
        }

        (int coin, int level) = (home.coin, home.level);
        Enter(Scenes.Cards);
        // The room has not been given the server's data yet, so its purse must not overwrite the
        // one at home.
        Assert.Equal((coin, level), (home.coin, home.level));
        // From here the room's purse is valid and is carried home: with 100 coins at first, 95
        // must arrive there, and the level must stay as it was.
        room.savedData(Server.DSJson1!);
        room.coin = coin - 5;
        game.Pass(1);
        Assert.Equal((coin - 5, level), (home.coin, home.level));

        // What a battle has brought meanwhile isn't lost to the purse of the last visit.
        Enter(Scenes.Home);
        // With 100 coins at first, the room still holds 95 from the last visit while home now has
        // 150. Entering again must leave 150, because the old purse doesn't count until it has
        // been filled anew.
        home.coin = coin + 50;
        Enter(Scenes.Cards);
        Assert.Equal(coin + 50, home.coin);
    }

    /// <summary>
    /// The scheme decides, in capitals or not: http and https pass, while other schemes, plain
    /// paths and an address without a scheme are refused.
    /// </summary>
    [Theory]
    [InlineData("https://store.example/fortress", true)]
    [InlineData("HTTP://store.example", true)]
    [InlineData("", false)]
    [InlineData("store.example", false)]
    [InlineData("file:///bin/sh", false)]
    [InlineData("/bin/sh", false)]
    [InlineData("steam://run/1", false)]
    public void Only_pages_of_the_web_are_opened(string address, bool opens) =>
        Assert.Equal(opens, new Update_Button(address).IsStoreInstalled);

    /// <summary>
    /// Three spellings of one moment: midnight at +03:30 is 20:30 of the day before in universal
    /// time, and a date without a zone is read as universal. Converting the result back makes the
    /// test independent of the machine's own zone.
    /// </summary>
    [Theory]
    [InlineData("2024-03-01T20:30:00Z")]
    [InlineData("2024-03-01T20:30:00")]
    [InlineData("2024-03-02T00:00:00+03:30")]
    public void The_servers_dates_are_universal_time(string date) =>
        Assert.Equal(new DateTime(2024, 3, 1, 20, 30, 0, DateTimeKind.Utc), TimeManager.ToLocal(date).ToUniversalTime());

    /// <summary>
    /// None of these may throw. The last one can be read as a date, but must come out as the
    /// default too, not shifted by the machine's time zone.
    /// </summary>
    [Theory]
    [InlineData(null)]
    [InlineData("")]
    [InlineData("soon")]
    [InlineData("1/1/0001 12:00:00 AM")]
    public void A_date_that_isnt_one_is_the_first_of_all(string? date) => Assert.Equal(default, TimeManager.ToLocal(date));

    [Fact]
    public void The_time_goes_on_when_the_server_tells_nonsense()
    {
        // Sets the clock and keeps the same value for comparison. No frame runs in this test, so
        // only Take could change it.
        DateTime now = TimeManager.TimeNow_FromServer = DateTime.Now;
        TimeManager.Take(JsonSerializer.SerializeToElement("soon"));
        Assert.Equal(now, TimeManager.TimeNow_FromServer);
    }
}
