/*
 * Gives the player's account an address and a password, confirmed by a code. The steps run from a
 * notice through ShowEmail, where the address is looked up while it is typed, to ShowPassword and
 * SignUp, which hands over to GoOn for the code. The field looked ties the server's answer to one
 * address, and newEmail carries the accepted address on to the later steps. As in the login,
 * shared fields take questions out and bring answers back, and are cleared before each question.
 */
namespace Fortress.Game;

public sealed partial class SigninController : CodeController
{
    public const string Action = "SigninAtionType";

    /// <summary>
    /// The address accepted last. It fills the boxes when the email step is shown again.
    /// </summary>
    string newEmail = "";

    /// <summary>The address that was looked up last, and whether nobody has it yet.</summary>
    (string Address, bool? IsFree) looked;

    protected override AccountWay Way => AccountWay.SignUp;
    protected override AccountTexts.OfCodes Texts => AccountTexts.SignUp;
    protected override string ResendData_ActionType => Action;
    protected override ref string? Email => ref Email_Signin;
    protected override ref string? VerifyCode => ref VerifyCode_Signin;
    protected override ref string? Resent => ref ResendVerifyCode_SuccessFull_EmailAddress_Signin;

    public override void Open()
    {
        newEmail = "";
        base.Open();
    }

    /// <summary>Somebody else may have taken the address while its code was on the way.</summary>
    protected override void Update()
    {
        if (Error_Signin is not string error)
            return;
        // Taken away before it is judged, so that an error that doesn't belong here isn't looked
        // at again in each frame.
        Error_Signin = null;
        if (error != "User_Already_Registered" || Pages.Step?.Way != Way)
            return;
        // Emptied before ShowEmail, which would otherwise fill the boxes with the taken address
        // and look it up again.
        newEmail = "";
        ShowEmail();
        // Has to follow ShowEmail: that puts up a new step and wipes its message, so an earlier
        // refusal would be lost.
        Pages.Step.Refuse(AccountTexts.AlreadySignedUp);
    }

    protected override void ShowFirstStep()
    {
        AccountStep step = new(Way, 0) { Left = Exit };
        step.AddWords(Labels.Account.NotLinked, 780);
        step.AddBack(Labels.Cards.Cancel, Exit);
        step.AddNext(Labels.Game.Continue, ShowEmail);
        Pages.Show(step);
    }

    void ShowEmail()
    {
        AccountStep step = new(Way, 0) { Left = Exit };
        InputBox[] emails = step.AddFields((Labels.Account.Email, "email", false), (Labels.Account.RepeatEmail, "email", false));
        step.AddBack(Labels.Cards.Cancel, Exit);
        step.AddNext(Labels.Game.Continue, () => ContinueSignin_Button(step, emails), () => looked.IsFree == true);
        foreach (InputBox box in emails)
        {
            // Filled before Changed is set, so that filling the boxes doesn't start a look-up for
            // each of them.
            box.Input.Value = newEmail;
            box.Input.Changed = () => LookUp(step, emails);
        }
        Pages.Show(step);
        // Forgets the old answer, or LookUp would return early for an address that was filled in
        // again.
        looked = default;
        LookUp(step, emails);
    }

    /// <summary>As soon as both are alike, the server is asked whether the address is still free.</summary>
    void LookUp(AccountStep step, InputBox[] emails)
    {
        string address = emails[0].Input.Value;
        // The same address in both boxes has been asked about already, whether or not the answer
        // is in.
        if (address == looked.Address && AreAlike(emails))
            return;
        step.Say("");
        looked = default;
        if (AreAlike(emails) && AccountWay.IsEmail(emails[0]))
            step.Ask(CheckEmail(step, emails, goesOn: false));
    }

    /// <summary>
    /// With goesOn, the player has pressed the button already, and a free address leads straight on
    /// to the password.
    /// </summary>
    IEnumerable<Wait> CheckEmail(AccountStep step, InputBox[] emails, bool goesOn)
    {
        string address = emails[0].Input.Value;
        // Null stands for asked but not answered. If no answer comes it stays so, and the next
        // press of the button asks again.
        looked = (address, null);
        (CheckEmail_Signin, ResultCheckEmail_Signin) = (address, null);
        yield return Wait.Until(() => ResultCheckEmail_Signin is not null, Patience);
        if (ResultCheckEmail_Signin == "Email_Found")
            step.Refuse(AccountTexts.TakenEmail, emails);
        else if (ResultCheckEmail_Signin == "Email_NotFound")
        {
            looked = (address, true);
            foreach (InputBox email in emails)
                email.IsRight = true;
            // IsFree is true by now, so this call takes the last branch and doesn't come back
            // here.
            if (goesOn || step.WasHurried)
                ContinueSignin_Button(step, emails);
        }
    }

    void ContinueSignin_Button(AccountStep step, InputBox[] emails)
    {
        if (!AccountWay.IsEmail(emails[0]))
            step.Refuse(AccountTexts.NotAnEmail, emails[0]);
        else if (!AreAlike(emails))
            step.Refuse(AccountTexts.EmailsDiffer, emails[1]);
        else if (looked.IsFree != true)
            step.Ask(CheckEmail(step, emails, goesOn: true));
        else
        {
            // One copy is for the server, the other for this controller's later steps.
            Email_Signin = newEmail = emails[0].Input.Value;
            ShowPassword();
        }
    }

    void ShowPassword()
    {
        AccountStep step = new(Way, 0, "lock-and-key") { Left = Esc_SigninPage };
        InputBox[] passwords = step.AddFields((Labels.Account.Password, "password", true), (Labels.Account.RepeatPassword, "password", true));
        step.AddBack(Labels.Account.Back, Esc_SigninPage);
        step.AddNext(Way.Steps[^1], () => Signin_Button(step, passwords), () => AreAlike(passwords) && AccountWay.IsPassword(passwords[0]));
        foreach (InputBox box in passwords)
            box.Input.Changed = () => step.Say("");
        Pages.Show(step);
    }

    void Signin_Button(AccountStep step, InputBox[] passwords)
    {
        // Tested again at the press, and only the first fault is reported, at the box that it
        // concerns.
        if (!AccountWay.IsPassword(passwords[0]))
            step.Refuse(AccountTexts.NotAPassword, passwords[0]);
        else if (!AreAlike(passwords))
            step.Refuse(AccountTexts.PasswordsDiffer, passwords[1]);
        else
            step.Ask(SignUp(step, passwords[0].Input.Value));
    }

    IEnumerable<Wait> SignUp(AccountStep step, string password)
    {
        (Password_Signin, SendVerifyCode_Status_Signin) = (password, null);
        Server.Signin_SendEvent[0] = true;
        // A lowered flag shows that the request has been picked up. The password has to stay until
        // then.
        yield return Wait.Until(() => !Server.Signin_SendEvent[0], Patience);
        // Cleared as well when the wait has run out, so that the password doesn't stay in the
        // shared field.
        Password_Signin = null;
        yield return Wait.Until(() => SendVerifyCode_Status_Signin is not null, Patience);
        GoOn(step, newEmail, SendVerifyCode_Status_Signin);
    }

    protected override void SendCode()
    {
        // Without this, the refusal of an earlier code would pass for the answer to this one.
        Result_Signin = null;
        Server.Signin_SendEvent[1] = true;
    }

    /// <summary>Where that is never heard, the player's record tells it.</summary>
    protected override string? TakeResult() => Result_Signin == "SigninEmail_SuccessFull" || LoginAndSigninButtons.HasEmail && Server.DSJson1!.email == Email_Signin
        ? Accepted
        : Result_Signin;

    /// <summary>
    /// Unlike the login, there is no further signal to wait for after acceptance.
    /// </summary>
    protected override bool TakeEnd() => true;

    void Esc_SigninPage()
    {
        if (Pages.MayLeave())
            BeginAnew();
    }

    /// <summary>
    /// Two empty boxes are alike too, so callers also test the form of the first.
    /// </summary>
    static bool AreAlike(InputBox[] fields) => fields[0].Input.Value == fields[1].Input.Value;
}
