namespace Fortress.Game;

public sealed partial class LoginAndSigninButtons : Component
{
    /// <summary>Seconds after which a code is given up that was tried too often.</summary>
    const float GiveUpSeconds = 1;

    public required AccountPages Account { get; init; }
    public required SessionFile Session { get; init; }
    public required PendingEmailFile PendingEmail { get; init; }

    /// <summary>The account of the player who is signed in. Lies below the pages that it leads to.</summary>
    public PagePlace First_Page { get; }
    public PagePlace CompleteTheProcess { get; }
    public PagePlace LoginError_Page { get; }
    public PagePlace SigninErrorPage { get; }
    public PagePlace OverTryningError_Page { get; }
    public PagePlace ExitAccount_Page { get; }

    public LoginAndSigninButtons()
    {
        First_Page = new PagePlace(() => new AccountPage(this));
        CompleteTheProcess = new PagePlace(() => new MessagePage(
            Messages.Home.CompleteTheProcess, CompleteTheProcess_Continues_Button, CancelCompleteTheProcess_Button));
        LoginError_Page = new PagePlace(() => new MessagePage(Messages.Home.LoginError_Page));
        SigninErrorPage = new PagePlace(() => new MessagePage(Messages.Home.SigninErrorPage));
        OverTryningError_Page = new PagePlace(() => new MessagePage(Messages.Home.OverTryningError_Page) { Closed = Account!.Login.TurnBack });
        ExitAccount_Page = new PagePlace(() => new MessagePage(Messages.Home.ExitAccount_Page, ExitAccount) { LeadsOut = true });
    }

    /// <summary>Whether the player can come back to this account from anywhere.</summary>
    public static bool HasEmail => Server.DSJson1?.email is { Length: > 2 };

    /// <summary>Whether an address is that of the account in which the player already is.</summary>
    public static bool IsOwn(InputBox email) => email.Input.Value.Length > 0 && email.Input.Value == Server.DSJson1?.email;

    protected override void Created()
    {
        foreach (PagePlace message in (PagePlace[])[CompleteTheProcess, LoginError_Page, SigninErrorPage, ExitAccount_Page, OverTryningError_Page])
            Object.Add(message);
    }

    protected override void Update()
    {
        if (Take(ref Show_Account))
            QuintarID_Button();
        if (Take(ref Show_ExitAccount))
            Exit_Account();
        if (Take(ref Show_OverTryningError_Page))
            Run(OverTryning());
    }

    /// <summary>Makes room for another account on a server that doesn't know this one. Nothing of a player has to be forgotten for that.</summary>
    public void Exit_Account_UserNotFound()
    {
        Session.Clear();
        LoginController.ShowWelcom_Page = true;
    }

    /// <summary>Gives the account an address of its own, which it can have only once.</summary>
    public void Signin_Button()
    {
        if (HasEmail)
            SigninErrorPage.Open();
        else
            Account.SignUp.Open();
    }

    /// <summary>Goes to another account. A guest would never find the way back.</summary>
    public void Login_Button()
    {
        if (HasEmail)
            Account.Show(LoginPage());
        else
            LoginError_Page.Open();
    }

    /// <summary>The two ways into another account.</summary>
    AccountStep LoginPage()
    {
        AccountStep step = new(AccountWay.Other, 0, "lock-and-key") { Left = Account.Close };
        (string Words, string Icon, Action Open)[] ways =
        [
            (Labels.Account.LoginWithCode, "email", Account.Login.Open),
            (Labels.Account.LoginWithPassword, "password", Account.LoginByPassword.Open),
        ];
        for (int i = 0; i < ways.Length; i++)
        {
            step.Add(new TextButton(ways[i].Words, Tone.Blue, 888, 190, 76, $"icons/{ways[i].Icon}")
            {
                At = (48, 600 + i * 240),
                Clicked = ways[i].Open,
            });
        }
        return step;
    }

    /// <summary>Whoever waits for a code goes on with that first, or gives it up.</summary>
    void QuintarID_Button()
    {
        if (!TapRules.Counts || Server.DSJson1 is null)
            return;
        if (Account.Codes.Find() is { Holds: true })
            CompleteTheProcess.Open();
        else
            First_Page.Open();
    }

    void CompleteTheProcess_Continues_Button()
    {
        CompleteTheProcess.Close();
        if (Account.Codes.Find() is { } code)
            Account.Codes.Continue(code);
    }

    void CancelCompleteTheProcess_Button()
    {
        CompleteTheProcess.Close();
        if (Account.Codes.Find() is { } code)
            Account.Codes.Cancel(code);
    }

    void Exit_Account()
    {
        if (HasEmail)
            ExitAccount_Page.Open();
        else
            LoginError_Page.Open();
    }

    /// <summary>The next start finds nobody signed in.</summary>
    void ExitAccount()
    {
        Session.Clear();
        ScenesLoadController.Restart_App_in_Android = true;
    }

    IEnumerable<Wait> OverTryning()
    {
        LoginController.Reset_CheckEmailVariable_Login = EmailPassLoginController.Reset_CheckEmailVariable_LoginEmailPass = true;
        OverTryningError_Page.Open();
        yield return Seconds(GiveUpSeconds);
        PendingEmail.Clear();
    }
}
