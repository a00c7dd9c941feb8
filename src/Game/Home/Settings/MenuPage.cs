namespace Fortress.Game;

/// <summary>The menu that hangs from its button. A tap beside it closes it.</summary>
public sealed class MenuPage(SettingsButtons settings) : Page
{
    readonly SceneObject panel = new Picture("panels/menu") { Size = (520, 490), At = (528, 550), Pivot = (.885f, -.065f) };

    protected override void Build()
    {
        Add(new Scrim { Size = Size });
        Add(panel);
        (string Icon, string Title, Tone Tone, Action Go)[] items = [("settings", Labels.Home.Settings, Tone.Blue, settings.Setting_ShowPage_Button)];
        for (int i = 0; i < items.Length; i++)
        {
            panel.Add(new TextButton(items[i].Title, items[i].Tone, 464, 126, 56, $"icons/{items[i].Icon}")
            {
                At = (28, 32 + i * 148),
                Clicked = items[i].Go,
            });
        }
        panel.Height = 194 + (items.Length - 1) * 148;
    }

    protected override void Click(SKPoint at) => Close();

    protected override void Appear()
    {
        panel.Scale = .3f;
        panel.ScaleTo(1, .2f, Ease.OutBack);
    }
}
