/*
 * Lays a scrim over the screen, then the menu button again in bright light, and a panel with three
 * items that lead into the settings, the account and the way out of it. The handlers belong to
 * SettingsButtons, which closes this page itself. The panel springs open whenever the page
 * appears.
 */
namespace Fortress.Game;

/// <summary>The menu that hangs from its button. A tap beside it closes it.</summary>
public sealed class MenuPage(SettingsButtons settings) : Page
{
    /// <summary>
    /// The pivot lies above the panel, under the middle of the button: 528 + .885 * 520 is about
    /// 988, the button's x. So the panel grows out of the button.
    /// </summary>
    readonly SceneObject panel = new Picture("panels/menu") { Size = (520, 490), At = (528, 550), Pivot = (.885f, -.065f) };

    protected override void Build()
    {
        Add(new Scrim { Size = Size });
        Add(new Picture("lights/round") { Size = (420, 420), Middle = (988, 400), Tint = 0xFF9FC8FF, Blend = SKBlendMode.Plus, Opacity = .4f });
        Add(new IconButton("menu", Tone.Blue, 116, Labels.Home.Menu) { Middle = (988, 400), Clicked = Close, Always = true });
        Add(panel);
        // Without an email the last item is disabled, yet a refused tap calls the same handler as
        // an accepted one.
        Item[] items =
        [
            new("settings", Labels.Home.Settings, Tone.Blue) { Clicked = settings.Setting_ShowPage_Button },
            new("idCard", Labels.Home.Account, Tone.Blue) { Clicked = settings.Account_ShowPage_Button },
            new("signOut", Labels.Home.ExitAccount, Tone.Red)
            {
                Enabled = LoginAndSigninButtons.HasEmail,
                Clicked = settings.ExitAccont_Button,
                Refused = settings.ExitAccont_Button,
            },
        ];
        // Items are 126 high and 148 apart, at y 32, 180 and 328, so the last ends at 454 of the
        // panel's 490.
        for (int i = 0; i < items.Length; i++)
            panel.Add(items[i]).At = (28, 32 + i * 148);
    }

    protected override void Click(SKPoint at) => Close();

    protected override void Appear()
    {
        panel.Scale = .3f;
        panel.ScaleTo(1, .2f, Ease.OutBack);
    }

    /// <summary>Its icon and its words begin on the right, so that all of them stand below each other.</summary>
    sealed class Item : PaintedButton
    {
        readonly Text words;

        public Item(string icon, string title, Tone tone) : base("buttons-large", tone, 464, 126, .12f)
        {
            // In an item 464 wide the icon begins at x 361 and the words end at 340, which keeps
            // them apart.
            Face.Add(new Picture($"icons/{icon}") { Size = (78, 78), Middle = (Width - 64, Face.Height / 2) });
            words = Face.Add(new Text(title, TextStyle.Title(56, 5) with { Colour = SKColors.White, Align = Align.Right })
            {
                At = (24, 0),
                Size = (Width - 148, Face.Height),
            });
        }

        protected override void Arrange(Tone tone) => words.Edge = tone.Ink;
    }
}
