/*
 * Runs the sign-in by address and password as one step in the account window. Open builds the
 * step, its button checks the input, and Login then talks to the connection through shared fields:
 * it writes the input, raises Server.LoginEmailPass_SendEvent, and waits for a result and for the
 * final flag. Update looks after what arrives outside that sequence.
 */
namespace Fortress.Game;

public sealed partial class EmailPassLoginController : Component
{
    public required AccountPages Pages { get; init; }

    /// <summary>Signs in with an address and a password.</summary>
    public void Open()
    {
        AccountStep step = new(AccountWay.ByPassword, 0, "lock-and-key") { Left = Exit_Login_EmailPassPage };
        // The fields come before the button, because AddNext ties itself to the last field that
        // exists by then: submitting the password then presses it.
        InputBox[] fields = step.AddFields((Labels.Account.Email, "email", false), (Labels.Account.Password, "password", true));
        foreach (InputBox field in fields)
        {
            field.Input.Changed = () =>
            {
                step.Say("");
                // A refusal by the server marks both fields, so a change in either clears both.
                foreach (InputBox one in fields)
                    one.IsRight = null;
            };
        }
        step.AddNext(AccountWay.ByPassword.Steps[^1], () => Login_EmailPass_Button(step, fields), () => AccountWay.IsEmail(fields[0]) && AccountWay.IsPassword(fields[1]));
        Pages.Show(step);
    }

    protected override void Update()
    {
        if (Take(ref Reset_CheckEmailVariable_LoginEmailPass))
            Pages.Step?.StopAsking();
        // While a step is busy, GoInLate leaves the flag for Login to take; otherwise it goes in
        // without a last step.
        Pages.GoInLate(ref ShowFinal_Page_EmailPassLogin);
    }

    void Login_EmailPass_Button(AccountStep step, InputBox[] fields)
    {
        if (LoginAndSigninButtons.IsOwn(fields[0]))
        {
            step.Refuse(AccountTexts.InThisAccount, fields[0]);
            return;
        }
        // A disabled button calls this too, so incomplete input does arrive here. A bad address
        // with a good password gives (false, true) and marks the address alone.
        switch (AccountWay.IsEmail(fields[0]), AccountWay.IsPassword(fields[1]))
        {
            case (true, true):
                step.Ask(Login(step, fields));
                break;
            case (false, false):
                step.Refuse(AccountTexts.NeitherOfBoth, fields);
                break;
            case (false, _):
                step.Refuse(AccountTexts.NotAnEmail, fields[0]);
                break;
            default:
                step.Refuse(AccountTexts.NotAPassword, fields[1]);
                break;
        }
    }

    IEnumerable<Wait> Login(AccountStep step, InputBox[] fields)
    {
        string email = fields[0].Input.Value;
        (Email_EmailPassLogin, Password_EmailPassLogin, ResultCheckEmailPass_EmailPassLogin) = (email, fields[1].Input.Value, null);
        // Like the result, this is reset before the request goes out, or what an earlier attempt
        // left would end the wait below at once.
        ShowFinal_Page_EmailPassLogin = false;
        Server.LoginEmailPass_SendEvent = true;
        yield return Wait.Until(() => !Server.LoginEmailPass_SendEvent, CodeController.Patience);
        Password_EmailPassLogin = null;
        yield return Wait.Until(() => ResultCheckEmailPass_EmailPassLogin is not null, CodeController.Patience);
        // A result that is still null matches no case; AccountStep.WaitForAnswer then finds the
        // notice empty and says that no answer came.
        switch (ResultCheckEmailPass_EmailPassLogin)
        {
            case "EmailPass_Valid":
                foreach (InputBox field in fields)
                    field.IsRight = true;
                yield return Wait.Until(() => Take(ref ShowFinal_Page_EmailPassLogin), CodeController.Patience);
                Pages.Show(AccountStep.End(AccountWay.ByPassword, email, Pages.GoIn, "lock-and-key"));
                break;
            case "EmailPass_NotValid":
                step.Refuse(AccountTexts.WrongPassword, fields);
                break;
            case "EmailNotFound":
                step.Refuse(AccountTexts.NoSuchAccount, fields);
                break;
        }
    }

    void Exit_Login_EmailPassPage()
    {
        Email_EmailPassLogin = Password_EmailPassLogin = null;
        Pages.Close();
    }
}
