/*
 * Walks through the account pages by tapping the labels a player sees, and checks which page or
 * message answers. GameRun plays the whole game against a server of its own: StartAtHome begins on
 * the home screen, as a guest unless the test gives the player an address. Tap presses a text,
 * Until runs the game until something holds. Where a state is hard to reach by tapping, the tests
 * set the game's static fields instead; such fields are shared, hence the common collection.
 */
using Fortress.Game;

namespace Fortress.Tests.Game;

/// <summary>The ways from the home screen to the account, and out of it.</summary>
[Collection(nameof(GameRun))]
public class AccountButtonsTests
{
    const string Email = "shir.alborz@example.com";

    [Fact]
    public void Who_signs_out_is_asked_first_and_finds_the_welcome_page_at_the_next_start()
    {
        DirectoryInfo home = Scratch.Folder();
        // The block ends the first run before the next one opens the same folder.
        using (GameRun game = GameRun.StartAtHome(player => player.Email = Email, home))
        {
            game.Tap(Labels.Home.Menu);
            game.Tap(Labels.Home.ExitAccount);
            // The second button declines: after a second the game must still be running. The first
            // one, further down, agrees.
            game.Tap(Messages.Home.ExitAccount_Page.Buttons[1]);
            game.Pass(1);
            Assert.False(game.Stage.Ending);

            game.Tap(Labels.Home.Menu);
            game.Tap(Labels.Home.ExitAccount);
            game.Tap(Messages.Home.ExitAccount_Page.Buttons[0]);
            game.Until(() => game.Stage.Ending && ScenesLoadController.Restart_App_in_Android);
            // The file is emptied, not deleted; reading it would throw if it were gone.
            Assert.Equal("", File.ReadAllText(Path.Combine(home.FullName, "cache.qntr")));
        }
        using GameRun next = GameRun.Start(home: home);
        next.Until(() => next.Reads(Labels.Account.Guest));
        // The new start has loaded no player, so it doesn't sign in again by itself.
        Assert.Null(Server.DSJson1);
    }

    [Fact]
    public void A_guest_can_neither_sign_out_nor_change_the_account_and_is_shown_how_to_keep_it()
    {
        using GameRun game = GameRun.StartAtHome();
        // The same message stops a guest on two ways, when signing out and when changing the
        // account. Only signing up leads on to a page.
        game.Tap(Labels.Home.Menu);
        game.Tap(Labels.Home.ExitAccount);
        game.Tap(Messages.Home.LoginError_Page.Buttons[0]);

        game.Tap(Labels.Home.Menu);
        game.Tap(Labels.Home.Settings);
        game.Tap(Labels.Home.Account);
        game.Tap(Labels.Account.OtherAccount);
        game.Tap(Messages.Home.LoginError_Page.Buttons[0]);
        game.Tap(Labels.Account.SignUp);
        game.Until(() => game.Reads(Labels.Account.NotLinked));
    }

    [Fact]
    public void An_account_with_an_address_leads_to_both_ways_into_another_one_but_not_to_a_second_address()
    {
        using GameRun game = GameRun.StartAtHome(player => player.Email = Email);
        game.Tap(Labels.Home.Menu);
        game.Tap(Labels.Home.Account);
        // The address is already there, so signing up ends in a message, while the way to another
        // account stays open.
        game.Tap(Labels.Account.SignUp);
        game.Tap(Messages.Home.SigninErrorPage.Buttons[0]);
        game.Tap(Labels.Account.OtherAccount);
        game.Tap(Labels.Account.LoginWithPassword);
        game.Until(() => game.Reads(Labels.Account.Password));
    }

    [Fact]
    public void A_code_that_is_waited_for_comes_first_until_it_is_given_up()
    {
        using GameRun game = GameRun.StartAtHome();
        game.Until(() => game.Stage.Scene!.Find(nameof(LoadPage)) is { Shown: false });
        game.Pass(1);
        (SigninController.Email_Signin, SigninController.Password_Signin) = (Email, "secret1");
        // Address and password are set before the flag that sends them. The status stays null
        // until the answer is there.
        Server.Signin_SendEvent[0] = true;
        game.Until(() => SigninController.SendVerifyCode_Status_Signin is not null);
        UserClass player = Server.DSJson1!;
        (player.UserActionType, player.email_NotVerified) = (SigninController.Action, Email);
        // Written into the player's data by hand, as a time in UTC five minutes ahead, so that the
        // code is still valid when the pages look at it.
        player.VerifyCode_Time = $"{TimeManager.TimeNow_FromServer.AddMinutes(5).ToUniversalTime():O}";

        ShowAccount();
        game.Tap(Messages.Home.CompleteTheProcess.Buttons[0]);
        // The first button goes on with the attempt and leads to the page for the code that was
        // sent to this address.
        game.Until(() => game.Reads(AccountTexts.CodeSent.Around(Email)));
        ((EntryPages)game.Stage.Scene!.Find(nameof(EntryPages))!).Account.Close();

        ShowAccount();
        game.Tap(Messages.Home.CompleteTheProcess.Buttons[1]);
        // Giving up must reach the server too: no code may be left in its table. After that the
        // account page opens as usual.
        game.Until(() => game.Server.Store.Read($"SELECT 1 FROM mailed_codes", _ => true).Count == 0);
        ShowAccount();
        game.Until(() => game.Reads(Labels.Account.SignUp));

        void ShowAccount()
        {
            game.Tap(Labels.Home.Menu);
            game.Tap(Labels.Home.Account);
        }
    }

    [Fact]
    public void Too_many_tries_end_the_attempt()
    {
        using GameRun game = GameRun.StartAtHome();
        var pending = new PendingEmailFile(game.Home.FullName);
        // The attempt still has five minutes to run, so its time being up can't be why it is gone
        // at the end.
        pending.Write(new(Email, DateTimeOffset.Now.AddMinutes(5)));
        // Raises the flag for the message directly, without making the many tries.
        LoginAndSigninButtons.Show_OverTryningError_Page = true;
        game.Until(() => game.Reads(Messages.Home.OverTryningError_Page.Text));
        game.Until(() => pending.Read() is null);
    }
}
