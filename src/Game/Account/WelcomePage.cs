namespace Fortress.Game;

/// <summary>The first page of a new player, in front of the palace: one tap begins the game.</summary>
public sealed class WelcomePage : Control
{
    public WelcomePage(string version)
    {
        Size = (Stage.CanvasWidth, Stage.CanvasHeight);
        Active = false;
        Add(new Picture("lights/round") { Size = (1000, 700), Middle = (540, 1540), Tint = 0xFFFFB030, Blend = SKBlendMode.Plus, Opacity = .3f });
        Add(new Text(Labels.Account.Welcome, TextStyle.Title(56, 5) with { Letters = Palette.TitleLetters }) { At = (540, 1392) });
        Add(new MainButton(Labels.Account.Guest, Tone.Gold, 800, 190, 68, "icons/battle")
        {
            Middle = (540, 1562),
            Clicked = () => LoginController.Creat_GuestAccount = true,
        });
        Add(new Text($"{version} نسخه", TextStyle.Running(26) with { LeftToRight = true }) { At = (540, 1862), Opacity = .8f });
    }
}
