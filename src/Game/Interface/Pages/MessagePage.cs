namespace Fortress.Game;

/// <summary>Tells the player something above the page, and stays until one of its buttons is tapped. Its sign hangs on the upper edge.</summary>
public sealed class MessagePage : PopUp
{
    const float PanelWidth = 900, LineHeight = 70, TextTop = 156, ButtonHeight = 132, ButtonGap = 28;

    readonly Message message;
    readonly Action?[] answers;
    readonly int lines;

    /// <param name="answers">What each button does; one that is not given closes the page.</param>
    public MessagePage(Message message, params Action?[] answers) : base("", PanelWidth, HeightFor(message), closes: message.CanWait, middle: 940)
    {
        (this.message, this.answers) = (message, answers);
        lines = LinesOf(message);
    }

    /// <summary>Whether its answers work without a connection too, because they only lead out of something.</summary>
    public bool LeadsOut { get; init; }

    /// <summary>Called when it has been closed by a button that only closes it, such as the one that says no.</summary>
    public Action? Declined { get; init; }

    protected override void Build()
    {
        Panel.Add(new Sign(message.Icon) { At = (PanelWidth / 2, 4) });
        AddStuds(48);
        Panel.Add(new Text(message.Text, TextStyle.Label(48)) { At = (40, TextTop), Size = (PanelWidth - 80, lines * LineHeight), Wraps = true });

        int buttons = message.Buttons.Length;
        float width = buttons == 1 ? 440 : 396;
        float right = (PanelWidth + buttons * (width + ButtonGap) - ButtonGap) / 2;
        for (int i = 0; i < buttons; i++)
        {
            Action? answer = answers.ElementAtOrDefault(i);
            Panel.Add(new TextButton(message.Buttons[i], i == 0 ? Tone.Green : Tone.Blue, width, ButtonHeight, 58)
            {
                At = (right - width - i * (width + ButtonGap), Panel.Height - 186),
                Clicked = answer ?? Decline,
                Always = LeadsOut || answer is null,
                // Nobody agrees to a question before having read it.
                Costs = answer is not null && buttons > 1,
            });
        }
    }

    void Decline()
    {
        Closed += Declined;
        Close();
    }

    static int LinesOf(Message message) => message.Text.Split("<br>").Length;

    static float HeightFor(Message message) => (message.Buttons.Length > 0 ? 424 : 260) + LinesOf(message) * LineHeight;
}
