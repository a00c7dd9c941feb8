namespace Fortress.Game;

/// <summary>The first page of a new player, in front of the palace: one tap begins the game.</summary>
public sealed class WelcomePage(string version) : Page
{
    readonly SceneObject invitation = new() { Size = (800, 400), Middle = (540, 1500) };

    protected override void Build()
    {
        Picture glow = Add(new Picture("lights/round") { Size = (1000, 700), Middle = (540, 1540), Tint = 0xFFFFB030, Blend = SKBlendMode.Plus });
        glow.Add(new Breath());
        Add(invitation);
        invitation.Add(new Text(Labels.Account.Welcome, TextStyle.Title(56, 5) with { Letters = Palette.TitleLetters }) { At = (400, 92) });
        invitation.Add(new MainButton(Labels.Account.Guest, Tone.Gold, 800, 190, 68, "icons/battle")
        {
            Middle = (400, 262),
            Clicked = () => LoginController.Creat_GuestAccount = true,
        });
        Add(new Text($"{version} نسخه", TextStyle.Running(26) with { LeftToRight = true }) { At = (540, 1862), Opacity = .8f });
    }

    protected override void Appear() => invitation.Land(from: .6f, seconds: .35f);

    sealed class Breath : Component
    {
        protected override void Update() => Object.Opacity = .32f + .12f * MathF.Sin((float)Stage.Clock.Now * 2);
    }
}
