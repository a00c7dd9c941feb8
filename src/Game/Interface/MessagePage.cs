namespace Fortress.Game;

/// <summary>Tells the player something above the page, and stays until one of its buttons is tapped.</summary>
public sealed class MessagePage : PopUp
{
    const float PanelWidth = 860, TextTop = 210, TextHeight = 180, ButtonsTop = 420;
    const float ButtonWidth = 366, ButtonHeight = 124, Gap = 24;

    /// <param name="answers">What each button does; one that is not given closes the page.</param>
    public MessagePage(Message message, params Action[] answers)
        : base("", PanelWidth, message.Buttons.Length > 0 ? 600 : ButtonsTop + 20, closes: false)
    {
        Panel.Add(new Picture($"icons-gold/{message.Icon}") { Size = (150, 150), Middle = (PanelWidth / 2, 126) });
        Panel.Add(new Text(message.Text, TextStyle.Label(44)) { At = (50, TextTop), Size = (PanelWidth - 100, TextHeight), Wraps = true });

        float right = (PanelWidth + message.Buttons.Length * (ButtonWidth + Gap) - Gap) / 2;
        for (int i = 0; i < message.Buttons.Length; i++)
        {
            Panel.Add(new TextButton(message.Buttons[i], i == 0 ? Tone.Green : Tone.Blue, ButtonWidth, ButtonHeight, 54)
            {
                At = (right - ButtonWidth - i * (ButtonWidth + Gap), ButtonsTop),
                Clicked = answers.ElementAtOrDefault(i) ?? Close,
            });
        }
    }
}
