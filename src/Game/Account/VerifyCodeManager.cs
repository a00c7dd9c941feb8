/*
 * Looks after a code that the player has asked for but not yet used. Once the player is in and
 * nothing else is open, Update has Decide continue, renew or drop it; other pages can do the same
 * through Find, Continue and Cancel. Update also collects the news of a code sent again, which the
 * expired page waits for in the field resent.
 */
namespace Fortress.Game;

public sealed partial class VerifyCodeManager : Component
{
    public required AccountPages Pages { get; init; }
    public required PendingEmailFile PendingEmail { get; init; }
    public required SceneObject LoadingPage { get; init; }

    /// <summary>
    /// Set at the first decision, so that a player who closes the page isn't asked again.
    /// </summary>
    bool isVerifyCode;

    /// <summary>Where the last new code went, or that it could not be sent.</summary>
    string? resent;

    /// <summary>What the player has left behind; null if there is nothing.</summary>
    public WaitingCode? Find() => WaitingCode.Find(PendingEmail);

    /// <summary>Goes on with a code where the player left it.</summary>
    public void Continue(WaitingCode code)
    {
        if (code.Holds)
            WayOf(code).ShowCode(code.Email);
        else
            ShowExpired(code);
    }

    public void Cancel(WaitingCode code) => WayOf(code).Cancel(code.Email);

    protected override void Update()
    {
        // Waits for the player's record, the end of loading and the known time, and doesn't push
        // aside a step that is open.
        if (!isVerifyCode && Server.DSJson1 is not null && !LoadingPage.Shown && TimeManager.IsKnown && Pages.Step is null)
        {
            isVerifyCode = true;
            Decide();
        }
        if (ResendVerifyCode_SuccessFull_EmailAddress is not string address)
            return;
        (resent, ResendVerifyCode_SuccessFull_EmailAddress) = (address, null);
        // Renews the stored time only if the mail went out and something is still stored, so that
        // a late answer doesn't bring back a cancelled code.
        if (address != CodeController.MailFailed && LoginTime_Save != default && PendingEmail.Exists)
            PendingEmail.Write(new(address, LoginTime_Save));
    }

    void Decide()
    {
        // Clearing also removes what is stored but can't be read as a waiting code.
        if (Find() is not { } code)
            PendingEmail.Clear();
        else if (code.IsForgotten)
            Cancel(code);
        else
            Continue(code);
    }

    /// <summary>The player comes back to a code that ran out meanwhile: another one, or none.</summary>
    void ShowExpired(WaitingCode code)
    {
        AccountStep step = new(AccountWay.Expired, 0);
        step.AddSign(new Picture("stars/sign-red") { Size = (176, 176) });
        step.AddSign(new Picture("icons/wait") { Size = (88, 88) });
        Text news = step.AddWords(AccountTexts.CodeHasExpired.Around(code.Email), 602, 44);
        Text advice = step.AddWords(AccountTexts.GetANewCode, 776, 40);
        advice.Colour = Palette.Gold;
        // Whoever follows the advice sees in its place that the server is asked, or that it doesn't answer.
        step.PlaceNotice(776);
        // Declared ahead because the local functions below use both buttons, and the first is
        // handed its action while it is being made.
        TextButton send = null!, cancel = null!;
        send = step.AddNext(Labels.Account.Resend, () => step.Ask(ResendVerifyCode()), icon: "icons/email", place: SKRect.Create(48, 860, 888, 160));
        cancel = step.Add(new TextButton(Labels.Cards.Cancel, Tone.Red, 540, 124, 58) { At = (222, 1066), Clicked = CancelResendVerifyCode });
        Pages.Show(step);

        IEnumerable<Wait> ResendVerifyCode()
        {
            advice.Active = false;
            // Emptied before the request goes out, so that the wait doesn't end with the news of
            // an earlier one.
            resent = null;
            Server.Resend_Verify_Code = [code.Email, code.Action];
            yield return Wait.Until(() => resent is not null, CodeController.Patience);
            if (resent is null)
                yield break;
            if (resent == CodeController.MailFailed)
            {
                advice.Active = true;
                news.Value = AccountTexts.NotRenewed.Around(code.Email);
                yield break;
            }
            news.Value = AccountTexts.SignUp.SentAgain.Around(resent);
            cancel.Active = false;
            send.Label.Value = Labels.Game.Continue;
            // From here on both the button and leaving the page lead to the entry of the new code.
            send.Clicked = step.Left = () => WayOf(code).ShowCode(code.Email, isNew: true);
        }

        void CancelResendVerifyCode()
        {
            // While the server is being asked, cancelling would drop a code that is just being
            // renewed.
            if (step.IsBusy)
                return;
            Cancel(code);
            Pages.Close();
        }
    }

    /// <summary>
    /// Whatever isn't marked as a sign-up counts as a login.
    /// </summary>
    CodeController WayOf(WaitingCode code) => code.Action == SigninController.Action ? Pages.SignUp : Pages.Login;
}
