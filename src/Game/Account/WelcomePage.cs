namespace Fortress.Game;

/// <summary>The first page of a new player, in front of the palace: one tap begins the game, and two ways lead back into an old one.</summary>
public sealed class WelcomePage(string version) : Page
{
    readonly SceneObject invitation = new() { Size = (944, 540), Middle = (540, 1550) };

    /// <summary>Signs in with an e-mail address and a code.</summary>
    public Action? ByCode { get; init; }
    /// <summary>Signs in with an e-mail address and a password.</summary>
    public Action? ByPassword { get; init; }

    protected override void Build()
    {
        Picture glow = Add(new Picture("lights/round") { Size = (1000, 700), Middle = (540, 1430), Tint = 0xFFFFB030, Blend = SKBlendMode.Plus });
        glow.Add(new Breath());
        Add(invitation);
        invitation.Add(new Text(Labels.Account.Welcome, TextStyle.Title(64, 6) with { Letters = Palette.TitleLetters }) { At = (472, 12) });
        invitation.Add(new MainButton(Labels.Account.Guest, Tone.Gold, 820, 182, 74, "icons/battle")
        {
            At = (62, 76),
            Clicked = () => LoginController.Creat_GuestAccount = true,
        });
        invitation.Add(new WayButton("email", Labels.Account.LoginWithCode) { At = (484, 318), Clicked = ByCode });
        invitation.Add(new WayButton("password", Labels.Account.LoginWithPassword) { At = (0, 318), Clicked = ByPassword });
        Add(new Text($"{version} نسخه", TextStyle.Running(26) with { LeftToRight = true }) { At = (540, 1864), Opacity = .8f });
    }

    protected override void Appear() => invitation.Land(from: .6f, seconds: .35f);

    /// <summary>Its icon stands above its words.</summary>
    sealed class WayButton : PaintedButton
    {
        public WayButton(string icon, string words) : base("buttons-large", Tone.Blue, 460, 216, .08f)
        {
            Face.Add(new Picture($"icons/{icon}") { Size = (92, 92), Middle = (Width / 2, 64) });
            Face.Add(new Text(words, TextStyle.Title(50, 4) with { Colour = SKColors.White, Edge = Tone.Ink }) { At = (22, 110), Size = (Width - 44, 80) });
        }
    }

    sealed class Breath : Component
    {
        protected override void Update() => Object.Opacity = .32f + .12f * MathF.Sin((float)Stage.Clock.Now * 2);
    }
}
