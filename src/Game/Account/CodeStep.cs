namespace Fortress.Game;

/// <summary>The step on which a code from a mail is typed. Once that has run out, the way on leads to another one.</summary>
public sealed class CodeStep : AccountStep
{
    /// <summary>The way on, where the game's own server has put the letter into a folder.</summary>
    static readonly SKRect AboveMails = SKRect.Create(48, 1034, 888, 120);

    readonly Text words;
    readonly TextButton confirm, sendAgain;

    /// <param name="confirm">Tries what was typed.</param>
    /// <param name="resend">Asks for another code.</param>
    public CodeStep(AccountWay way, string email, Action<CodeStep> confirm, Action<CodeStep> resend) : base(way, 1)
    {
        words = AddWords(AccountTexts.CodeSent.Around(email), 662);
        Code = Add(new CodeBox { At = (55, 762) });
        string? mailbox = Server.Instance?.Mailbox;
        SKRect? place = mailbox is null ? null : AboveMails;
        PlaceNotice(mailbox is null ? 992 : 978);
        this.confirm = AddNext(Labels.Account.Confirm, () => confirm(this), () => Code.IsComplete, place: place);
        Code.Submitted = this.confirm.Clicked;
        sendAgain = AddNext(Labels.Account.Resend, () => resend(this), icon: "icons/email", place: place);
        if (mailbox is not null)
            Add(new TextButton(Labels.Account.ShowMails, Tone.Blue, 540, 96, 46, "icons/email") { At = (222, 1170), Clicked = () => Look(mailbox) });
        HasExpired = false;
    }

    public CodeBox Code { get; }

    /// <summary>Whether another code is all that helps.</summary>
    public bool HasExpired
    {
        set => (confirm.Active, sendAgain.Active) = (!value, value);
    }

    /// <summary>It ran out before the player came back.</summary>
    public void ShowExpired(string email)
    {
        HasExpired = true;
        words.Value = AccountTexts.CodeHasExpired.Around(email);
        Say(AccountTexts.GetANewCode);
    }

    /// <summary>A new code is on its way.</summary>
    public void Expect(string email)
    {
        HasExpired = false;
        words.Value = AccountTexts.CodeSent.Around(email);
        Code.Empty();
        Code.Focus();
    }

    protected override void Begin() => Code.Focus();

    /// <summary>Whoever comes back from there types the code at once.</summary>
    void Look(string mailbox)
    {
        Update_Button.Open(mailbox);
        Code.Focus();
    }
}
