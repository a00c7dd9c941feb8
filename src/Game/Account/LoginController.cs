/*
 * Lets a player into an existing account with a code sent by mail, and decides when the welcome
 * page stands. Update turns flags raised elsewhere into steps; Show_WelcomPage goes on with a
 * waiting code or else shows the page. The way itself runs from ShowFirstStep through Login_Button
 * to AskForCode, which looks the address up, asks for a code and hands the outcome to GoOn.
 * Questions and answers pass through shared fields, so an old answer has to be cleared before the
 * next question is put.
 */
namespace Fortress.Game;

public sealed partial class LoginController : CodeController
{
    public const string Action = "LoginAtionType";

    public required SceneObject Welcom_Page { get; init; }
    /// <summary>Makes room for the welcome page and the account pages, which stand before the same palace.</summary>
    public required SceneObject LoadProgress { get; init; }

    /// <summary>The welcome page has made way for a guest who isn't in yet.</summary>
    bool guestIsComing;

    /// <summary>The address that was looked up last.</summary>
    string? Checked_EmailAddress;
    /// <summary>
    /// Whether the server has found the address now in the box, not merely whether it is well
    /// formed.
    /// </summary>
    bool EmailIsValid;

    protected override AccountWay Way => AccountWay.ByCode;
    protected override AccountTexts.OfCodes Texts => AccountTexts.Login;
    protected override string ResendData_ActionType => Action;
    protected override ref string? Email => ref Email_Login;
    protected override ref string? VerifyCode => ref VerifyCode_Login;
    protected override ref string? Resent => ref ResendVerifyCode_SuccessFull_EmailAddress_Login;

    /// <summary>A guest who wasn't let in is back on the welcome page.</summary>
    public void TurnBack() => ShowWelcom_Page |= guestIsComing && Server.DSJson1 is null;

    protected override void Update()
    {
        // The connection is tested first, so that the flag stays up while there is none and the
        // page comes later.
        if (!ConnectionManager.Error_NotConnectin && Take(ref ShowWelcom_Page))
            Run(Show_WelcomPage());
        // Here the flag is taken first: a wish made without a connection is dropped, not carried
        // out later.
        if (Take(ref Creat_GuestAccount) && !ConnectionManager.Error_NotConnectin)
        {
            Server.Send_CreatGuestAccount = guestIsComing = true;
            Welcom_Page.Active = false;
        }
        if (Take(ref Reset_CheckEmailVariable_Login))
            Pages.Step?.StopAsking();
        Pages.GoInLate(ref ShowFinal_Page_Login);
        // This can only switch the page off, as soon as there is a record of the player.
        // Show_WelcomPage alone switches it on.
        Welcom_Page.Active &= Server.DSJson1 is null;
        // Comes after the line above, so that progress is back in the same frame in which the
        // welcome page goes.
        LoadProgress.Active = !Welcom_Page.Active && Pages.Step is null;
    }

    /// <summary>Whoever left while a code was on its way goes on with that.</summary>
    IEnumerable<Wait> Show_WelcomPage()
    {
        guestIsComing = false;
        // Whether a code still holds depends on the time, so nothing is decided before that is
        // known.
        yield return Wait.Until(() => TimeManager.IsKnown);
        switch (WaitingCode.Find(PendingEmail))
        {
            case { Holds: true } code:
                ShowCode(code.Email);
                break;
            case { IsForgotten: false } code:
                ShowCode(code.Email).ShowExpired(code.Email);
                break;
            case var code:
                // Null gets here too, since both patterns above need a code. Only a forgotten one
                // has to be cancelled.
                if (code is not null)
                    Cancel(code.Email);
                Welcom_Page.Active = true;
                break;
        }
    }

    protected override void ShowFirstStep()
    {
        (isFinally_Login, VerifyCode_Login, Checked_EmailAddress, EmailIsValid) = (false, null, null, false);
        AccountStep step = new(Way, 0) { Left = Exit };
        InputBox email = step.AddFields((Labels.Account.Email, "email", false))[0];
        // An answer holds for one spelling only, so each change of the box throws it away.
        email.Input.Changed = () =>
        {
            (Checked_EmailAddress, EmailIsValid) = (null, false);
            step.Say("");
        };
        step.AddNext(Labels.Game.Continue, () => Login_Button(step, email), () => AccountWay.IsEmail(email));
        Pages.Show(step);
    }

    void Login_Button(AccountStep step, InputBox email)
    {
        // IsOwn is false for an empty box, which therefore goes on to the test of its form.
        if (LoginAndSigninButtons.IsOwn(email))
            step.Refuse(AccountTexts.InThisAccount, email);
        else if (!AccountWay.IsEmail(email))
            step.Refuse(AccountTexts.NotAnEmail, email);
        else
            step.Ask(AskForCode(step, email));
    }

    IEnumerable<Wait> AskForCode(AccountStep step, InputBox email)
    {
        string address = email.Input.Value;
        // Once found, the address isn't looked up again until the box changes: if sending fails,
        // the next press asks for the code straight away.
        if (!EmailIsValid)
        {
            // The answer stands already; the next press asks anew.
            if (Checked_EmailAddress == address)
            {
                Checked_EmailAddress = null;
                email.IsRight = null;
                yield break;
            }
            (CheckEmail_Login, ResultCheckEmail_Login, Checked_EmailAddress) = (address, null, address);
            yield return Wait.Until(() => ResultCheckEmail_Login is not null, Patience);
            EmailIsValid = ResultCheckEmail_Login == "Email_Found";
            // Null means that no answer came in time. The address is then forgotten, so that the
            // very next press asks again, while after "Email_NotFound" one press is spent on
            // clearing the mark.
            if (ResultCheckEmail_Login == "Email_NotFound")
                step.Refuse(AccountTexts.UnknownEmail, email);
            else if (ResultCheckEmail_Login is null)
                Checked_EmailAddress = null;
            if (!EmailIsValid)
                yield break;
        }

        (Email_Login, SendVerifyCode_Status_Login) = (address, null);
        // Raised last, when the address is in place and the old status is gone.
        Server.Login_SendEvent[0] = true;
        yield return Wait.Until(() => SendVerifyCode_Status_Login is not null, Patience);
        GoOn(step, address, SendVerifyCode_Status_Login);
    }

    protected override void SendCode()
    {
        ErrorVerifyCode_Login = null;
        ResetInpotfildCode_Login = ShowFinal_Page_Login = false;
        // After isFinally_Login is set, the code isn't sent again.
        Server.Login_SendEvent[1] = !isFinally_Login;
    }

    /// <summary>
    /// Acceptance comes as a flag that is used up by reading it; otherwise the error is the result,
    /// null as long as there is none.
    /// </summary>
    protected override string? TakeResult() => Take(ref ResetInpotfildCode_Login) ? Accepted : ErrorVerifyCode_Login;

    protected override bool TakeEnd() => Take(ref ShowFinal_Page_Login);

    protected override void Finish() => Pages.GoIn();
}
