namespace Fortress.Game;

public sealed partial class VerifyCodeManager : Component
{
    public required AccountPages Pages { get; init; }
    public required PendingEmailFile PendingEmail { get; init; }
    public required SceneObject LoadingPage { get; init; }

    bool isVerifyCode;

    /// <summary>What the player has left behind; null if there is nothing.</summary>
    public WaitingCode? Find() => WaitingCode.Find(PendingEmail);

    /// <summary>Goes on with a code where the player left it.</summary>
    public void Continue(WaitingCode code)
    {
        if (code.Holds)
            WayOf(code).ShowCode(code.Email);
        else
            WayOf(code).ShowExpired(code.Email);
    }

    public void Cancel(WaitingCode code) => WayOf(code).Cancel(code.Email);

    protected override void Update()
    {
        if (!isVerifyCode && Server.DSJson1 is not null && !LoadingPage.Shown && TimeManager.IsKnown && Pages.Step is null)
        {
            isVerifyCode = true;
            Decide();
        }
        if (ResendVerifyCode_SuccessFull_EmailAddress is string address)
        {
            ResendVerifyCode_SuccessFull_EmailAddress = null;
            if (address != CodeController.MailFailed && PendingEmail.Exists)
                PendingEmail.Write(new(address, LoginTime_Save));
        }
    }

    void Decide()
    {
        if (Find() is { IsForgotten: false } code)
            Continue(code);
        else
            PendingEmail.Clear();
    }

    CodeController WayOf(WaitingCode code) => code.Action == SigninController.Action ? Pages.SignUp : Pages.Login;
}
