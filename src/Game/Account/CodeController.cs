namespace Fortress.Game;

/// <summary>
/// A way to an account that leads through a mail: six digits prove that the address is the player's own. Signing up and signing in differ
/// in what they say, and in the fields by which they talk to the connection.
/// </summary>
public abstract class CodeController : Component
{
    /// <summary>Seconds after which nobody waits for an answer: a request lives for fifteen, and what it asks for takes a while.</summary>
    public const float Patience = 20;

    /// <summary>The server has confirmed the code.</summary>
    protected const string Accepted = "";

    /// <summary>Stands where the address should be that a code went to.</summary>
    public const string MailFailed = "ErrorSendMail";

    public required AccountPages Pages { get; init; }
    public required PendingEmailFile PendingEmail { get; init; }

    protected abstract AccountWay Way { get; }
    protected abstract AccountTexts.OfCodes Texts { get; }

    /// <summary>What the code is for, in the words of the server.</summary>
    protected abstract string ResendData_ActionType { get; }

    /// <summary>Where the code went.</summary>
    protected abstract ref string? Email { get; }

    /// <summary>The last code that was typed whole.</summary>
    protected abstract ref string? VerifyCode { get; }

    /// <summary>Where another code went, or that it could not be sent.</summary>
    protected abstract ref string? Resent { get; }

    /// <summary>Lets the server try the code.</summary>
    protected abstract void SendCode();

    /// <summary>What the server has said to the code: <see cref="Accepted"/>, the name of what is wrong, or nothing yet.</summary>
    protected abstract string? TakeResult();

    /// <summary>Whether all is done that an accepted code leads to.</summary>
    protected abstract bool TakeEnd();

    /// <summary>The first step, to which whoever gives up a code comes back.</summary>
    protected abstract void ShowFirstStep();

    /// <summary>What the last button does.</summary>
    protected virtual void Finish() => Pages.Close();

    /// <summary>Begins the way.</summary>
    public virtual void Open() => ShowFirstStep();

    /// <summary>Goes on to the code, if the server has said that one is on its way.</summary>
    protected void GoOn(AccountStep step, string address, string? status)
    {
        if (status == "Successfully")
            ShowCode(address, isNew: true);
        else if (status == "UnSuccessfully")
            step.Refuse(AccountTexts.CodeNotSent);
    }

    /// <summary>Lets the player type the code.</summary>
    /// <param name="isNew">Whether it was sent only now.</param>
    public CodeStep ShowCode(string email, bool isNew = false)
    {
        Email = email;
        CodeStep step = new(Way, email, SendVerifyCode_Button, ResendVerifyCode_Button) { Left = WarningPage_Esc };
        step.Code.Changed = () =>
        {
            step.Say("");
            if (step.Code.IsComplete)
                VerifyCode = step.Code.Value;
        };
        Pages.Show(step);
        if (isNew)
            step.Expect(email);
        return step;
    }

    /// <summary>Ends the attempt: the server forgets the code, and so does this machine.</summary>
    /// <param name="email">Where the code went, if one was asked for.</param>
    public void Cancel(string? email)
    {
        Server.Cancel_VerifyCode_SendEvent = [email, ResendData_ActionType];
        PendingEmail.Clear();
        Server.DSJson1?.VerifyCode_Time = null;
        Email = null;
    }

    /// <summary>Leaves the way, and gives up a code that is already under way.</summary>
    protected void Exit()
    {
        if (!Pages.MayLeave())
            return;
        Cancel(Email);
        Pages.Close();
    }

    /// <summary>Goes back to the first step, and gives up a code that is already under way.</summary>
    protected void BeginAnew()
    {
        Cancel(Email);
        ShowFirstStep();
    }

    void WarningPage_Esc()
    {
        if (Pages.MayLeave())
            Pages.AskBeforeLeaving(BeginAnew);
    }

    void SendVerifyCode_Button(CodeStep step)
    {
        if (step.Code.IsComplete)
        {
            step.Ask(Try(step));
            return;
        }
        step.Refuse(AccountTexts.IncompleteCode);
        step.Code.Focus();
    }

    IEnumerable<Wait> Try(CodeStep step)
    {
        step.Now = 2;
        try
        {
            SendCode();
            string? result = null;
            yield return Wait.Until(() => (result = TakeResult()) is not null, Patience);
            if (result == Accepted)
            {
                step.Code.Accept();
                PendingEmail.Clear();
                yield return Wait.Until(TakeEnd, Patience);
                yield return Seconds(.8f);
                Pages.Show(AccountStep.End(Way, Email, Finish));
            }
            else if (result is not null)
                Refuse(step, result);
        }
        finally
        {
            step.Now = 1;
        }
    }

    void Refuse(CodeStep step, string error)
    {
        step.Code.Refuse();
        if (error == "ErrorNotValid_VerifyCode")
            step.Say(Texts.Wrong);
        if (!error.StartsWith("ErrorTimeExpired_VerifyCode"))
            return;
        step.Say(Texts.Expired);
        step.HasExpired = true;
    }

    void ResendVerifyCode_Button(CodeStep step) => step.Ask(AskForAnother(step));

    IEnumerable<Wait> AskForAnother(CodeStep step)
    {
        Resent = null;
        Server.Resend_Verify_Code = [Email, ResendData_ActionType];
        yield return Wait.Until(() => Resent is not null, Patience);
        if (Resent == MailFailed)
            step.Refuse(Texts.NotSentAgain.With(Email));
        else if (Resent is not null)
        {
            step.Expect(Resent);
            step.Say(Texts.SentAgain.With(Resent), isGood: true);
        }
    }
}
