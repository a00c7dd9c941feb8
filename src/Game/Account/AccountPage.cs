namespace Fortress.Game;

/// <summary>The player's account: a guest gives it an e-mail address here, and whoever has one goes to another account.</summary>
public sealed class AccountPage(LoginAndSigninButtons buttons)
    : PopUp(Labels.Home.Account, AccountWindow.PanelSize.Width, AccountWindow.PanelSize.Height, "window", middle: 945)
{
    protected override void Build()
    {
        Panel.Add(new Picture("picture-fields/blue") { At = (20, 20), Size = (944, 530) });
        Panel.Add(new Picture(PictureOf.Avatar(Server.DSJson1?.Avatar)) { Size = (352, 352), Middle = (492, 296) });
        Panel.Add(new Ribbon("", Tone.Blue, 520, 92, 50) { Middle = (492, 506) }).Title.Add(new PlayerNameManager());
        AddStuds();

        TextButton signUp = Panel.Add(new TextButton(Labels.Account.SignUp, Tone.Green, 888, 190, 88, "icons/email")
        {
            At = (48, 680),
            Enabled = !LoginAndSigninButtons.HasEmail,
            Clicked = buttons.Signin_Button,
            Refused = buttons.Signin_Button,
        });
        Panel.Add(new TextButton(Labels.Account.OtherAccount, Tone.Blue, 888, 170, 72, "icons/password")
        {
            At = (48, 940),
            Clicked = buttons.Login_Button,
        });
        Run(Follow(signUp));
    }

    /// <summary>Whoever comes back from signing up has nothing left to sign up.</summary>
    static IEnumerable<Wait> Follow(Button signUp)
    {
        yield return Wait.Until(() => LoginAndSigninButtons.HasEmail);
        signUp.Enabled = false;
    }
}
