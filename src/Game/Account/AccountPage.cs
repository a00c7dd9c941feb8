namespace Fortress.Game;

/// <summary>The player's account: a guest gives it an e-mail address here, and whoever has one goes to another account.</summary>
public sealed class AccountPage() : PopUp(Labels.Home.Account, 984, 1290, "page", middle: 945)
{
    protected override void Build()
    {
        Panel.Add(new TextButton(Labels.Account.SignUp, Tone.Green, 888, 190, 88, "icons/email")
        {
            At = (48, 680),
            Clicked = () => LoginAndSigninButtons.Show_Signin = true,
        });
        Panel.Add(new TextButton(Labels.Account.OtherAccount, Tone.Blue, 888, 170, 72, "icons/password")
        {
            At = (48, 940),
            Clicked = () => LoginAndSigninButtons.Show_Login = true,
        });
    }
}
