namespace Fortress.Game;

/// <summary>
/// A way to an account that leads through a mail: six digits prove that the address is the player's own. Signing up and signing in differ
/// in what they say, and in the fields by which they talk to the connection.
/// </summary>
public abstract class CodeController : Component
{
    /// <summary>Seconds after which nobody waits for an answer: a request lives for fifteen, and what it asks for takes a while.</summary>
    protected const float Patience = 20;

    /// <summary>The server has confirmed the code.</summary>
    protected const string Accepted = "";

    /// <summary>Stands where the address should be that a code went to.</summary>
    public const string MailFailed = "ErrorSendMail";

    public required AccountPages Pages { get; init; }
    public required PendingEmailFile PendingEmail { get; init; }

    static readonly SKRect ButtonPlace = SKRect.Create(48, 1026, 888, 126);

    Text words = null!;
    TextButton confirm = null!, sendAgain = null!;
    ResendButton sendAnother = null!;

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

    /// <summary>The step on which a code is typed.</summary>
    /// <param name="isNew">Whether it was sent only now.</param>
    public void ShowCode(string email, bool isNew = false)
    {
        Email = email;
        AccountStep step = new(Way, 1) { Left = WarningPage_Esc };
        words = step.AddWords(AccountTexts.CodeSent.Around(email), 666);
        CodeBox code = step.Add(new CodeBox { At = (55, 768) });
        code.Changed = () =>
        {
            step.Say("");
            if (code.IsComplete)
                VerifyCode = code.Value;
        };
        confirm = step.AddNext(Labels.Account.Confirm, () => SendVerifyCode_Button(step, code), () => code.IsComplete, place: ButtonPlace);
        code.Submitted = () => SendVerifyCode_Button(step, code);
        sendAgain = step.AddNext(Labels.Account.Resend, () => ResendVerifyCode_Button(step, code), icon: "icons/email", place: ButtonPlace);
        sendAnother = step.Add(new ResendButton { At = (222, 1170), Clicked = () => ResendVerifyCode_Button(step, code) });
        step.PlaceNotice(979);
        Pages.Show(step);
        HasExpired(false);
        if (isNew)
            sendAnother.Rest();
        code.Focus();
    }

    /// <summary>The same step for a code that has run out: another one is all that helps.</summary>
    public void ShowExpiredCode(string email)
    {
        ShowCode(email);
        HasExpired(true);
        words.Value = AccountTexts.CodeHasExpired.Around(email);
        Pages.Step!.Say(AccountTexts.GetANewCode);
    }

    /// <summary>The player comes back to a code that ran out while the game was closed.</summary>
    public void ShowExpired(string email)
    {
        Email = email;
        AccountStep step = new(AccountWay.Expired, 0);
        step.Add(new Picture("stars/sign-red") { Size = (176, 176), Middle = AccountStep.SignPlace });
        step.Add(new Picture("icons/wait") { Size = (88, 88), Middle = AccountStep.SignPlace });
        Text news = step.AddWords(AccountTexts.CodeHasExpired.Around(email), 602, 46);
        Text advice = step.AddWords(AccountTexts.GetANewCode, 776, 40);
        advice.Colour = Palette.Gold;
        TextButton cancel = step.Add(new TextButton(Labels.Cards.Cancel, Tone.Red, 540, 124, 58) { At = (222, 1066), Clicked = CancelResendVerifyCode_Button });
        TextButton send = null!;
        send = step.AddNext(Labels.Account.Resend, () => step.Ask(Renew()), icon: "icons/email", place: SKRect.Create(48, 860, 888, 160));
        Pages.Show(step);

        IEnumerable<Wait> Renew()
        {
            advice.Active = false;
            yield return Wait.For(Run(AskForAnother()));
            if (Resent is null or MailFailed)
            {
                news.Value = Resent is null ? news.Value : AccountTexts.NotRenewed.Around(email);
                advice.Active = true;
                yield break;
            }
            news.Value = AccountTexts.SignUp.SentAgain.Around(Resent);
            cancel.Active = false;
            send.Label.Value = Labels.Game.Continue;
            send.Clicked = step.Left = () => ShowCode(email, isNew: true);
        }

        void CancelResendVerifyCode_Button()
        {
            if (step.IsBusy || ConnectionManager.Error_NotConnectin)
                return;
            Cancel(email);
            Pages.Close();
        }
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

    void HasExpired(bool it) => (confirm.Active, sendAgain.Active, sendAnother.Active) = (!it, it, !it);

    void WarningPage_Esc()
    {
        if (!ConnectionManager.Error_NotConnectin)
            Pages.AskBeforeLeaving(() =>
            {
                Cancel(Email);
                ShowFirstStep();
            });
    }

    void SendVerifyCode_Button(AccountStep step, CodeBox code)
    {
        if (VerifyCode is { Length: 6 })
            step.Ask(Try(step, code));
        else
            step.Refuse(AccountTexts.IncompleteCode);
    }

    IEnumerable<Wait> Try(AccountStep step, CodeBox code)
    {
        step.Now = 2;
        try
        {
            SendCode();
            string? result = null;
            yield return Wait.Until(() => (result = TakeResult()) is not null, Patience);
            if (result == Accepted)
            {
                code.Accept();
                yield return Wait.Until(TakeEnd, Patience);
                yield return Wait.For(Run(End(Email!)));
            }
            else if (result is not null)
                Refuse(step, code, result);
        }
        finally
        {
            step.Now = 1;
        }
    }

    void Refuse(AccountStep step, CodeBox code, string error)
    {
        code.Refuse();
        if (error == "ErrorNotValid_VerifyCode")
            step.Say(Texts.Wrong);
        if (!error.StartsWith("ErrorTimeExpired_VerifyCode"))
            return;
        step.Say(Texts.Expired);
        HasExpired(true);
    }

    void ResendVerifyCode_Button(AccountStep step, CodeBox code) => step.Ask(SendAgain(step, code));

    IEnumerable<Wait> SendAgain(AccountStep step, CodeBox code)
    {
        yield return Wait.For(Run(AskForAnother()));
        if (Resent is null)
            yield break;
        if (Resent == MailFailed)
        {
            step.Refuse(Texts.NotSentAgain.With(Email));
            yield break;
        }
        code.Empty();
        code.Focus();
        HasExpired(false);
        sendAnother.Rest();
        words.Value = AccountTexts.CodeSent.Around(Email);
        step.Say(Texts.SentAgain.With(Resent), isGood: true);
    }

    IEnumerable<Wait> AskForAnother()
    {
        Resent = null;
        Server.Resend_Verify_Code = [Email, ResendData_ActionType];
        yield return Wait.Until(() => Resent is not null, Patience);
    }

    /// <summary>The green boxes are seen for a moment.</summary>
    IEnumerable<Wait> End(string email)
    {
        PendingEmail.Clear();
        yield return Seconds(.8f);
        Pages.Show(AccountStep.End(Way, email, Finish));
    }
}
