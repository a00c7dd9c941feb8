/*
 * Plays the account pages as a player would: a GameRun starts the game, the test taps and types,
 * and Until lets it run on until a text or a state shows. Tests about several starts or machines
 * open one GameRun after another on the same folder, with Forget in between where the *.qntr files
 * must be gone but the server's players must stay. SignUp goes through Offer, AskForEmail,
 * GiveEmail and GivePassword, each waiting for the text from which the next goes on. Results are
 * read from statics such as Server.DSJson1, so games must not overlap; xUnit runs the tests of one
 * collection one after another.
 */
using Fortress.Game;

namespace Fortress.Tests.Game;

/// <summary>Signing up and in, as a player does it: with the keyboard, the mouse and the mails.</summary>
[Collection(nameof(GameRun))]
public class SignInTests
{
    /// <summary>
    /// The digit matters: "secret" without it is refused as NotAPassword in the tests below, so
    /// another password here must still be one that the pages accept.
    /// </summary>
    const string Email = "shir.alborz@example.com", Password = "secret1";

    [Fact]
    public void A_guest_signs_up_and_finds_everything_on_other_machines_by_code_and_by_password()
    {
        DirectoryInfo home = Scratch.Folder();
        string id;
        // The callback gives the new player the coins and cups that FindEverything compares on the
        // other machines, so 4321 and 77 must be changed in both places.
        using (GameRun game = GameRun.StartAtHome(player => (player.Coin, player.Cup) = (4321, 77), home))
        {
            // Taken while the player is still a guest. Finding the same id after signing in
            // elsewhere proves that signing up kept the account and made no new one.
            id = Server.Instance!.Quintar_ID!;
            SignUp(game);
            Assert.Equal(Email, Server.DSJson1!.email);
            game.Tap(Labels.Game.Continue);
            game.Until(() => Step(game) is null);
        }

        // The first game is disposed by now, so it can't write the files again after they are
        // deleted.
        Forget(home);
        using (GameRun game = GameRun.Start(home: home))
        {
            AskForCodeToSignIn(game);
            Write(game, Code(game), Key.Enter);
            FindEverything(game, id);
        }

        Forget(home);
        using (GameRun game = GameRun.Start(home: home))
        {
            game.Tap(Labels.Account.LoginWithPassword);
            Write(game, Email, Key.Tab);
            Write(game, Password, Key.Enter);
            FindEverything(game, id);
        }

        using GameRun next = GameRun.Start(home: home);
        // There was no Forget before this start, so the session left by signing in with the
        // password has to bring the player in without a tap.
        next.Until(() => Server.IsLoad);
        Assert.Equal(id, Server.DSJson1!.QuintarID);
    }

    [Fact]
    public void A_code_that_waits_is_found_at_the_next_start_until_the_player_gives_it_up()
    {
        DirectoryInfo home = Scratch.Folder();
        using (GameRun game = GameRun.StartAtHome(home: home))
            AskForCodeToSignUp(game);
        using (GameRun game = GameRun.Start(home: home))
        {
            // Nothing was tapped or typed in this run: the page with the code opens because the
            // address was kept in the folder when the game before ended.
            game.Until(() => game.Reads(AccountTexts.CodeSent.Around(Email)));
            Write(game, "000000", Key.Enter);
            game.Until(() => game.Reads(AccountTexts.SignUp.Wrong));
            // Whoever confirms too early writes on at once.
            Write(game, "12");
            game.Tap(Labels.Account.Confirm);
            Assert.True(game.Reads(AccountTexts.IncompleteCode));
            // Only a code that has run out makes room for another one.
            Assert.False(game.Reads(Labels.Account.Resend));
            // Twenty minutes before the game's clock starts lies in the past at whatever moment
            // the test gets here. The "o" format keeps the date readable without regard to the
            // machine's culture.
            string longAgo = GameClock.Start.AddMinutes(-20).ToString("o");
            game.Server.Store.Run($"UPDATE mailed_codes SET state = json_set(state, '$.Expires', {longAgo})");
            // The same wrong code as before now gets another result: since the server's record has
            // run out, the button for a new code appears, which was missing a moment ago.
            Write(game, "000000", Key.Enter);
            game.Tap(Labels.Account.Resend);
            game.Until(() => game.Reads(AccountTexts.SignUp.SentAgain.With(Email)));
            // The code just mailed is valid again, so the button has to be gone.
            Assert.False(game.Reads(Labels.Account.Resend));
            // Code takes the last one in the log, which is the one sent again and not the one that
            // has run out.
            Write(game, Code(game), Key.Enter);
            game.Tap(Labels.Game.Continue);
        }

        Forget(home);
        using (GameRun game = GameRun.Start(home: home))
            AskForCodeToSignIn(game);
        using (GameRun game = GameRun.Start(home: home))
        {
            game.Until(() => game.Reads(AccountTexts.CodeSent.Around(Email)));
            // Leaving while a code waits brings up a warning, whose first button confirms. That
            // leads back to the field for the address; the second Leave goes from there to the
            // welcome page without a question.
            Leave(game);
            game.Tap(Messages.Home.BackPage_Warning.Buttons[0]);
            game.Until(() => game.Reads(Labels.Account.Email));
            Leave(game);
            game.Until(() => game.Reads(Labels.Account.Guest));
        }
        using GameRun next = GameRun.Start(home: home);
        // Giving up has to last beyond the run: had the address stayed in the folder, this start
        // would open the page for the code again.
        next.Until(() => next.Reads(Labels.Account.Guest));
    }

    [Fact]
    public void Signing_up_can_be_left_at_each_step_and_taken_up_again()
    {
        using GameRun game = GameRun.StartAtHome();
        Offer(game);
        // Neither on the first page nor on the one for the address does leaving raise a question,
        // as no code has been asked for yet.
        Leave(game);
        game.Until(() => Step(game) is null);

        Offer(game);
        AskForEmail(game);
        Leave(game);
        game.Until(() => Step(game) is null);

        // From here on the way back leads to the first step, and the address is remembered.
        Offer(game);
        AskForEmail(game);
        GiveEmail(game);
        Leave(game);
        AskForEmail(game);
        // Continue is tapped without typing. The page for the password follows only if the address
        // given before is still in both fields.
        game.Tap(Labels.Game.Continue);
        game.Until(() => game.Reads(Labels.Account.RepeatPassword));
        GivePassword(game);
        Leave(game);
        // The code has been sent by now, so leaving has to be confirmed, unlike in the steps
        // before.
        game.Tap(Messages.Home.BackPage_Warning.Buttons[0]);
        AskForEmail(game);
        game.Tap(Labels.Game.Continue);
        game.Until(() => game.Reads(Labels.Account.RepeatPassword));
        GivePassword(game);
        Write(game, Code(game), Key.Enter);
        game.Until(() => game.Reads(AccountTexts.SignedIn.Around(Email)));
    }

    [Theory]
    [InlineData(3, true, false)]
    [InlineData(0, false, true)]
    [InlineData(-49, false, true)]
    [InlineData(-50, false, false)]
    [InlineData(null, false, false)]
    public void How_old_a_code_is_decides_what_the_welcome_page_gives_way_to(int? minutes, bool waits, bool hasExpired)
    {
        DirectoryInfo home = Scratch.Folder();
        var file = new PendingEmailFile(home.FullName);
        // Half a minute is added in the direction of the sign, to keep clear of the limit: 3
        // becomes 3:30 ahead, -49 becomes 49:30 ago and -50 becomes 50:30 ago, while 0 stays
        // exactly at the start. So an expired code is still shown at 49:30 and dropped at 50:30.
        // Null leaves JSON that breaks off, which can't be read.
        if (minutes is { } left)
            file.Write(new(Email, GameClock.Start.AddMinutes(left).AddSeconds(30 * Math.Sign(left))));
        else
            File.WriteAllText(Path.Combine(home.FullName, "login.qntr"), "{\"email\": 7");
        using GameRun game = GameRun.Start(home: home);
        // Waits for whichever page comes first, since the cases differ in that. The half second
        // after it lets a wrong page give way before the three texts are compared.
        game.Until(() => Step(game) is not null || game.Reads(Labels.Account.Guest));
        game.Pass(.5f);
        Assert.Equal((waits, hasExpired, !waits && !hasExpired),
            (game.Reads(Labels.Account.Confirm), game.Reads(AccountTexts.CodeHasExpired.Around(Email)), game.Reads(Labels.Account.Guest)));
        // An address that is too old or can't be read must come back as null, so that the next
        // start doesn't stumble over it again.
        Assert.Equal(waits || hasExpired, file.Read() is not null);
    }

    [Fact]
    public void A_code_that_ran_out_at_home_is_renewed_or_given_up()
    {
        DirectoryInfo home = Scratch.Folder();
        using (GameRun game = GameRun.StartAtHome(home: home))
            AskForCodeToSignUp(game);

        using GameRun next = GameRun.Start(home: home);
        string longAgo = GameClock.Start.AddMinutes(-20).ToString("o");
        // Only the server's record is aged. The login.qntr in the folder is left as the first game
        // wrote it.
        next.Server.Store.Run($"UPDATE mailed_codes SET state = json_set(state, '$.Expires', {longAgo})");
        next.Until(() => next.Reads(AccountTexts.CodeHasExpired.Around(Email)));
        // The answer to the first Resend is lost, so the page has to own up to that and keep the
        // button usable; the second Resend gets through.
        next.Wires.Play(Prank.Lost, "ResendSuccessFull_VerifyCode");
        next.Tap(Labels.Account.Resend);
        next.Until(() => next.IsFree(Labels.Home.NoAnswer));
        next.Tap(Labels.Account.Resend);
        next.Tap(Labels.Game.Continue);
        next.Until(() => next.Reads(Labels.Account.Confirm));
        Write(next, Code(next), Key.Enter);
        next.Until(() => next.Reads(AccountTexts.SignedIn.Around(Email)));
    }

    /// <summary>Other servers may still tell what it was for.</summary>
    [Fact]
    public void A_code_that_has_served_is_not_cancelled_on_the_way_home()
    {
        using GameRun game = GameRun.StartAtHome();
        game.Tap(Labels.Home.Cards);
        game.Until(() => game.Reads(Labels.Home.Here));
        // Puts the player into the state after a code has served: the action is still named, the
        // address counts as the account's, and the time is the date that stands for none. The
        // inner assignment gives Email to both address fields.
        UserClass player = Server.DSJson1!;
        (player.UserActionType, player.email_NotVerified, player.VerifyCode_Time) = (SigninController.Action, player.email = Email, "1/1/0001 12:00:00 AM");
        game.Tap(Labels.Home.Here);
        game.Until(() => game.IsFree(Labels.Home.Battle));
        // Gives a cancellation time to be sent, as the check below could otherwise pass too early.
        // Wires.Texts is keyed by the name of the event.
        game.Pass(1);
        Assert.False(game.Wires.Texts.ContainsKey("CancelVerifyCode"));
    }

    [Theory]
    [InlineData(Labels.Account.LoginWithCode, "nobody", AccountTexts.NotAnEmail)]
    [InlineData(Labels.Account.LoginWithCode, "nobody@example.com", AccountTexts.UnknownEmail)]
    [InlineData(Labels.Account.LoginWithPassword, "nobody\tsecret", AccountTexts.NeitherOfBoth)]
    [InlineData(Labels.Account.LoginWithPassword, "nobody\tsecret1", AccountTexts.NotAnEmail)]
    [InlineData(Labels.Account.LoginWithPassword, "nobody@example.com\tsecret", AccountTexts.NotAPassword)]
    [InlineData(Labels.Account.LoginWithPassword, "nobody@example.com\tsecret1", AccountTexts.NoSuchAccount)]
    public void What_is_wrong_is_said_beside_the_field(string way, string typed, string words)
    {
        using GameRun game = GameRun.Start();
        game.Tap(way);
        // A tab in the data parts the address from the password. "nobody\tsecret" is typed as
        // nobody, Tab, secret, Enter; an address alone is followed by Enter at once, because its
        // index 0 is also the last.
        string[] fields = typed.Split('\t');
        for (int i = 0; i < fields.Length; i++)
            Write(game, fields[i], i == fields.Length - 1 ? Key.Enter : Key.Tab);
        game.Until(() => game.Reads(words));
        game.Pass(.1f);
        // Taking away one character is enough to make the message vanish, without confirming
        // again.
        game.Stage.Keyboard.Press(new KeyPress(Key.Back));
        Assert.False(game.Reads(words));
    }

    [Fact]
    public void Signing_up_says_what_is_wrong_and_goes_on_when_it_is_mended()
    {
        // The server in this folder already knows Email, which makes it a taken address for the
        // new guest who starts next.
        DirectoryInfo home = WhereSomebodySignedUp();
        using GameRun next = GameRun.StartAtHome(home: home);
        Entry(next).Account.SignUp.Open();
        next.Tap(Labels.Game.Continue);
        next.Until(() => next.Reads(Labels.Account.RepeatEmail));
        next.Tap(Labels.Game.Continue);
        Assert.True(next.Reads(AccountTexts.NotAnEmail));
        Write(next, "x" + Email, Key.Tab);
        Write(next, Email, Key.Enter);
        Assert.True(next.Reads(AccountTexts.EmailsDiffer));
        // Goes back to the first field, puts the cursor before the "x" and deletes it. Both fields
        // now hold Email, so the complaint about different addresses gives way to the server's
        // word that it is taken.
        next.Stage.Keyboard.Press(new KeyPress(Key.Tab, Shift: true));
        next.Stage.Keyboard.Press(new KeyPress(Key.Home));
        next.Stage.Keyboard.Press(new KeyPress(Key.Delete));
        next.Until(() => next.Reads(AccountTexts.TakenEmail));
        // Runs once for each of the two fields. The focus is in the first; selecting everything
        // lets the new address replace the old one, and Tab moves on to the second.
        foreach (string _ in new[] { "first", "second" })
        {
            next.Stage.Keyboard.Press(new KeyPress(Key.A, Control: true));
            Write(next, "new@example.com", Key.Tab);
        }
        next.Tap(Labels.Game.Continue);
        next.Until(() => next.Reads(Labels.Account.Password));
        Write(next, "secret", Key.Tab);
        Write(next, "secret", Key.Enter);
        Assert.True(next.Reads(AccountTexts.NotAPassword));
        // One of the two fields is typed into again and the other still holds "secret", so they
        // can't be equal.
        next.Stage.Keyboard.Press(new KeyPress(Key.Tab, Shift: true));
        Write(next, Password, Key.Enter);
        next.Stage.Keyboard.Press(new KeyPress(Key.Enter));
        Assert.True(next.Reads(AccountTexts.PasswordsDiffer));

        // Somebody else was faster.
        SigninController.Error_Signin = "User_Already_Registered";
        next.Until(() => next.Reads(AccountTexts.AlreadySignedUp) && next.Reads(Labels.Account.RepeatEmail));
    }

    /// <summary>What was known of the account before must not be taken for the new one's, even if the player leaves before the page says who is in.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Another_account_begins_with_a_new_start(bool leavesEarly)
    {
        DirectoryInfo home = WhereSomebodySignedUp();
        using GameRun next = GameRun.StartAtHome(home: home);
        Entry(next).Account.LoginByPassword.Open();
        next.Until(() => next.Reads(Labels.Account.Password));
        Write(next, Email, Key.Tab);
        Write(next, Password, Key.Enter);
        // From here on the server has accepted the password, even if the page doesn't say so yet.
        // Leaving before this point would be a plain retreat and wouldn't call for a new start.
        next.Until(() => EmailPassLoginController.ResultCheckEmailPass_EmailPassLogin is not null);
        if (leavesEarly)
            next.Tap(Entry(next).Find(nameof(AccountWindow))!.Find("Close")!);
        else
            next.Tap(Labels.Game.Continue);
        next.Pass(2);
        Assert.True(next.Stage.Ending);
    }

    [Fact]
    public void Whoever_gives_up_signing_in_for_a_guest_comes_into_one_account_only()
    {
        using GameRun game = GameRun.Start(home: WhereSomebodySignedUp());
        // Holds the answer about the password back for 3, so that leaving and tapping Guest both
        // happen while it is on its way. The 5 passed below outlast it.
        game.Wires.Slow[Server.LoginEmailPass.Event] = 3;
        game.Tap(Labels.Account.LoginWithPassword);
        Write(game, Email, Key.Tab);
        Write(game, Password, Key.Enter);
        Leave(game);
        game.Tap(Labels.Account.Guest);
        game.Until(() => Server.IsLoad && Server.BD_Full_List is not null);
        game.Pass(5);
        Assert.Equal(Email, Server.DSJson1!.email);
        // Signing in as a guest must not even have been sent, or the server would have made a
        // second account beside the one that comes in late.
        Assert.DoesNotContain(Server.GuestSignIn.Event, game.Wires.Texts.Keys);
    }

    [Fact]
    public void While_the_player_is_asked_about_leaving_Enter_sends_no_code()
    {
        using GameRun game = GameRun.StartAtHome();
        AskForCodeToSignUp(game);
        Leave(game);
        // The second button stays on the page, while the first one leaves.
        game.Tap(Messages.Home.BackPage_Warning.Buttons[1]);
        // Whoever stays types the code at once.
        Write(game, Code(game));
        // All six digits are in the field but not confirmed, so an Enter that reached the page
        // behind the question would send them.
        Assert.Equal(Code(game), ((CodeStep)Step(game)!).Code.Value);
        Leave(game);
        game.Until(() => game.IsFree(Messages.Home.BackPage_Warning.Buttons[0]));
        game.Stage.Keyboard.Press(new KeyPress(Key.Enter));
        game.Pass(1);
        // Had Enter gone through, the step would be busy or, with the right code, the address
        // would already belong to the account.
        Assert.False(Step(game)!.IsBusy);
        Assert.Null(Server.DSJson1!.email);

        // An answer that came at the last moment takes the question away.
        SigninController.Error_Signin = "User_Already_Registered";
        game.Pass(1);
        Assert.False(game.Reads(Messages.Home.BackPage_Warning.Text));
    }

    [Fact]
    public void Whoever_has_signed_up_is_told_so_even_if_only_the_record_shows_it()
    {
        using GameRun game = GameRun.StartAtHome();
        // The check lies in SignUp, which waits for the SignedIn text. With the result lost, that
        // text can come only from the player's record.
        game.Wires.Play(Prank.Lost, "SigninEmail_Result");
        SignUp(game);
    }

    [Fact]
    public void A_server_may_take_its_time_to_look_an_address_up()
    {
        using GameRun game = GameRun.Start(home: WhereSomebodySignedUp());
        game.Wires.Play(Prank.Lost, "ResultCheckEmail");
        game.Tap(Labels.Account.LoginWithCode);
        Write(game, Email, Key.Enter);
        // The real answer is lost, and the one said by hand comes after 10. It must still be
        // accepted as the answer to the open question; the inner quotes make it a JSON string.
        game.Pass(10);
        game.Wires.SayUnasked("/", "ResultCheckEmail", "\"Email_Found\"");
        game.Until(() => game.Reads(AccountTexts.CodeSent.Around(Email)));
    }

    [Fact]
    public void A_late_answer_about_one_address_is_not_taken_for_that_about_the_next()
    {
        using GameRun game = GameRun.Start(home: WhereSomebodySignedUp());
        // The answer about the unknown address comes after 3, when Email has already been asked
        // about. Taken for the second question, it would show UnknownEmail and the code would
        // never be sent.
        game.Wires.Slow[Server.CheckEmail.Event] = 3;
        game.Tap(Labels.Account.LoginWithCode);
        Write(game, "nobody@example.com", Key.Enter);
        game.Pass(1);
        Leave(game);
        game.Tap(Labels.Account.LoginWithCode);
        Write(game, Email, Key.Enter);
        game.Until(() => game.Reads(AccountTexts.CodeSent.Around(Email)));
    }

    /// <summary>Whoever tries too often loses the file in which the address waits.</summary>
    [Fact]
    public void A_code_is_tried_for_the_address_that_waits_also_once_that_is_forgotten()
    {
        DirectoryInfo home = Scratch.Folder();
        var file = new PendingEmailFile(home.FullName);
        file.Write(new(Email, GameClock.Start.AddMinutes(10)));
        using GameRun game = GameRun.Start(home: home);
        game.Until(() => game.Reads(Labels.Account.Confirm));
        // The first try is made with the address still in the file, the second after Clear has
        // removed it. The count must reach exactly 1 and then 2, so the second try has to arrive
        // at the server as well.
        for (int tries = 1; tries <= 2; tries++)
        {
            Write(game, "123456", Key.Enter);
            game.Until(() => game.Log.Count(line => line.EndsWith("has a wrong code")) == tries);
            file.Clear();
            game.Pass(1);
        }
    }

    /// <summary>The address is remembered only once the server has confirmed that it was asked for a code.</summary>
    [Fact]
    public void A_code_that_is_faster_than_the_word_about_it_belongs_to_its_address()
    {
        using GameRun game = GameRun.Start(home: WhereSomebodySignedUp());
        // The confirmation is lost for repeated requests too, up to 100 times, while the mail with
        // the code still goes out.
        game.Wires.Play(Prank.Lost, "VerifySend_Login_Email", times: 100);
        AskForCodeToSignIn(game);
        Write(game, Code(game), Key.Enter);
        game.Until(() => game.Reads(AccountTexts.SignedIn.Around(Email)));
    }

    [Theory]
    [InlineData("ResultCheckEmail")]
    [InlineData("Confirm_the_verifycode")]
    public void Whoever_gets_no_answer_is_told_so_and_can_ask_again(string answer)
    {
        using GameRun game = GameRun.Start(home: WhereSomebodySignedUp());
        game.Wires.Play(Prank.Lost, answer);
        game.Tap(Labels.Account.LoginWithCode);
        Write(game, Email, Key.Enter);
        game.Until(() => game.Reads(Labels.Home.NoAnswer));
        game.Pass(.1f);
        // The address is still in the field, so Enter alone asks again. One answer was lost, and
        // this time the code has to come.
        game.Stage.Keyboard.Press(new KeyPress(Key.Enter));
        game.Until(() => game.Reads(AccountTexts.CodeSent.Around(Email)));
    }

    [Fact]
    public void Whose_keyboard_is_still_Persian_is_told_so_where_an_address_belongs()
    {
        using GameRun game = GameRun.StartAtHome();
        Offer(game);
        AskForEmail(game);
        game.Pass(.2f);
        game.Stage.Keyboard.Type("ع");
        Assert.True(game.Reads(AccountTexts.NotLatin));
        // The hint goes with the next Latin letter; the player needn't confirm first.
        game.Stage.Keyboard.Type("a");
        Assert.False(game.Reads(AccountTexts.NotLatin));
    }

    [Fact]
    public void While_the_connection_is_in_doubt_Enter_and_the_way_out_are_refused_so_that_it_can_be_seen()
    {
        using GameRun game = GameRun.StartAtHome();
        Offer(game);
        AskForEmail(game);
        GiveEmail(game);
        int refused = 0;
        game.Stage.Hand.TappedInVain += _ => refused++;
        // While Counts says false, typing and Tab still work but Enter and taps are turned away
        // and reported. Below, that makes 2 in vain, one Enter and one Leave, and the page stays
        // where it is.
        game.Stage.Hand.Counts = () => false;
        Write(game, Password, Key.Tab);
        Write(game, Password, Key.Enter);
        Leave(game);
        Assert.Equal((2, true), (refused, game.Reads(Labels.Account.RepeatPassword)));

        game.Stage.Hand.Counts = () => true;
        // Both passwords were typed while input was refused and must have been kept, since Enter
        // alone now leads on to the code.
        game.Stage.Keyboard.Press(new KeyPress(Key.Enter));
        game.Until(() => Step(game) is CodeStep);
        game.Pass(1);
        game.Stage.Hand.Counts = () => false;
        Write(game, "123456", Key.Enter);
        Assert.Equal(3, refused);
    }

    /// <summary>
    /// Expects the player made with 4321 coins and 77 cups, and a game in which signing in has just
    /// succeeded. The game must go on without a restart, hence the look at Stage.Ending.
    /// </summary>
    static void FindEverything(GameRun game, string id)
    {
        game.Tap(Labels.Game.Continue);
        game.Until(() => Server.IsLoad && Step(game) is null);
        game.Pass(2);
        MainData data = game.World.Assets.MainData;
        Assert.Equal((id, 4321, 77), (Server.DSJson1!.QuintarID, data.coin, data.cup));
        Assert.False(game.Reads(Labels.Account.Guest) || game.Stage.Ending);
    }

    /// <summary>A data folder in which nobody is signed in. The server that lies there knows an account with an address.</summary>
    static DirectoryInfo WhereSomebodySignedUp()
    {
        DirectoryInfo home = Scratch.Folder();
        using (GameRun game = GameRun.StartAtHome(home: home))
            SignUp(game);
        Forget(home);
        return home;
    }

    static void SignUp(GameRun game)
    {
        AskForCodeToSignUp(game);
        Write(game, Code(game), Key.Enter);
        game.Until(() => game.Reads(AccountTexts.SignedIn.Around(Email)));
    }

    static void AskForCodeToSignUp(GameRun game)
    {
        Offer(game);
        AskForEmail(game);
        GiveEmail(game);
        GivePassword(game);
    }

    /// <summary>
    /// Opens the window directly through its step instead of tapping a way to it, so the home scene
    /// must be showing.
    /// </summary>
    static void Offer(GameRun game)
    {
        Entry(game).Account.SignUp.Open();
        game.Until(() => game.Reads(Labels.Account.NotLinked));
    }

    static void AskForEmail(GameRun game)
    {
        game.Tap(Labels.Game.Continue);
        game.Until(() => game.Reads(Labels.Account.RepeatEmail));
    }

    static void GiveEmail(GameRun game)
    {
        Write(game, Email, Key.Tab);
        Write(game, Email, Key.Enter);
        game.Until(() => game.Reads(Labels.Account.RepeatPassword));
    }

    /// <summary>
    /// Enter in the second field asks for the code, so when this returns a code has been mailed and
    /// Code can be called.
    /// </summary>
    static void GivePassword(GameRun game)
    {
        Write(game, Password, Key.Tab);
        Write(game, Password, Key.Enter);
        game.Until(() => game.Reads(AccountTexts.CodeSent.Around(Email)));
    }

    static void AskForCodeToSignIn(GameRun game)
    {
        game.Tap(Labels.Account.LoginWithCode);
        Write(game, Email, Key.Enter);
        game.Until(() => game.Reads(AccountTexts.CodeSent.Around(Email)));
        game.Pass(.5f);
    }

    /// <summary>The next start finds nothing of this machine's own, but the same server.</summary>
    static void Forget(DirectoryInfo home)
    {
        // The server's files, named server.db*, don't match the pattern and keep their players.
        foreach (FileInfo file in home.GetFiles("*.qntr"))
            file.Delete();
    }

    /// <summary>
    /// Types into whatever has the focus, so the caller must know where that is. Some time passes
    /// first, to let a page that has just opened take the focus. Without a key the text stays
    /// unconfirmed.
    /// </summary>
    static void Write(GameRun game, string text, Key? key = null)
    {
        game.Pass(.2f);
        game.Stage.Keyboard.Type(text);
        if (key is Key pressed)
            game.Stage.Keyboard.Press(new KeyPress(pressed));
    }

    /// <summary>
    /// Needs an open AccountWindow. Depending on the step, its Close button leaves, goes back or
    /// raises the warning, and the caller has to deal with that.
    /// </summary>
    static void Leave(GameRun game)
    {
        game.Pass(.5f);
        game.Tap(Entry(game).Find(nameof(AccountWindow))!.Find("Close")!);
    }

    /// <summary>
    /// Takes the last six characters of the latest log line about a mailed code: a line ending in
    /// 123456 gives "123456". Last throws if no code has been mailed yet.
    /// </summary>
    static string Code(GameRun game) => game.Log.Last(line => line.StartsWith("کد تأیید: "))[^6..];

    static EntryPages Entry(GameRun game) => (EntryPages)game.Stage.Scene!.Find(nameof(EntryPages))!;

    /// <summary>
    /// Null means either that no step is open or that another scene than home is showing. The name
    /// is checked first because Entry finds its pages in the home scene.
    /// </summary>
    static AccountStep? Step(GameRun game) => game.Stage.Scene?.Name == Scenes.Home ? Entry(game).Account.Step : null;
}
