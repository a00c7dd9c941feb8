namespace Fortress.Game;

/// <summary>The ways to an account, above the home screen or the welcome page. All their steps share one window.</summary>
public sealed class AccountPages : SceneObject
{
    const float MakeRoomSeconds = .18f;

    readonly PagePlace place, warning, welcome;
    readonly LoadPage palace;
    AccountStep? first;
    Action? leave;

    /// <summary>Somebody was signed in when the window opened.</summary>
    bool hadAccount;

    /// <param name="welcome">Where the welcome page opens, to which everybody comes back who isn't in yet.</param>
    public AccountPages(PagePlace welcome, LoadPage palace, PendingEmailFile pending)
    {
        (this.welcome, this.palace) = (welcome, palace);
        Size = (Stage.CanvasWidth, Stage.CanvasHeight);
        place = Add(new PagePlace(() => new AccountWindow(first!) { Closed = GiveRoomBack }) { Name = "LoginAndSignin_Page" });
        warning = Add(new PagePlace(() => new MessagePage(Messages.Home.BackPage_Warning, Leave) { LeadsOut = true, Declined = GoOnWriting })
        {
            Name = "BackPage_Warning",
        });
        Login = Add(new LoginController { Pages = this, PendingEmail = pending, Welcom_Page = welcome, LoadProgress = palace.Progress });
        LoginByPassword = Add(new EmailPassLoginController { Pages = this });
        SignUp = Add(new SigninController { Pages = this, PendingEmail = pending });
        Codes = Add(new VerifyCodeManager { Pages = this, PendingEmail = pending, LoadingPage = palace });
    }

    public LoginController Login { get; }
    public EmailPassLoginController LoginByPassword { get; }
    public SigninController SignUp { get; }
    public VerifyCodeManager Codes { get; }

    /// <summary>What the window shows; null while it is closed.</summary>
    public AccountStep? Step => (place.Page as AccountWindow)?.Step;

    /// <summary>Whether the server would hear that a code is given up. If not, the red button shakes its head.</summary>
    public bool MayLeave() => Stage!.Hand.Allows((Button)place.Page!.Find("Close")!);

    /// <summary>Opens the window with this step, or goes on to it.</summary>
    public void Show(AccountStep step)
    {
        // It asked about the step before.
        warning.Close();
        if (place.Page is AccountWindow window)
        {
            window.Show(step);
            return;
        }
        first = step;
        hadAccount = Server.DSJson1 is not null;
        welcome.Close();
        palace.Arms.FadeTo(0, MakeRoomSeconds);
        place.Open();
    }

    public void Close() => place.Close();

    /// <summary>Goes into the account that the player has signed in to. What this run knows of another one must not be taken for its own.</summary>
    public void GoIn()
    {
        ScenesLoadController.Restart_App_in_Android |= hadAccount;
        Close();
    }

    /// <summary>The server has let somebody in who didn't wait for it: the account is another one all the same.</summary>
    public void GoInLate(ref bool isIn)
    {
        if (!isIn || Step is { IsBusy: true })
            return;
        isIn = false;
        GoIn();
    }

    /// <summary>Asks whether the player wants to leave a code that is still waited for.</summary>
    public void AskBeforeLeaving(Action leave)
    {
        this.leave = leave;
        warning.Open();
    }

    void GiveRoomBack()
    {
        palace.Arms.FadeTo(1, MakeRoomSeconds);
        welcome.Active |= Server.DSJson1 is null;
    }

    /// <summary>Whoever stays types the code at once.</summary>
    void GoOnWriting() => (Step as CodeStep)?.Code.Focus();

    void Leave()
    {
        warning.Close();
        leave?.Invoke();
    }
}
