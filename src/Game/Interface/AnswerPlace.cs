namespace Fortress.Game;

/// <summary>
/// Where the server's answer will stand on a page. An hourglass turns until it comes; if none comes, the player reads that, and asks again
/// with a tap.
/// </summary>
public sealed class AnswerPlace : SceneObject
{
    readonly Inquiry inquiry;
    bool waits = true;

    public AnswerPlace(Inquiry inquiry)
    {
        this.inquiry = inquiry;
        Size = (Stage.CanvasWidth, 560);
        AddHourglass();
        Add(new Watch());
    }

    void Look()
    {
        if (waits == inquiry.IsUnderWay)
            return;
        waits = !waits;
        Clear();
        if (waits)
            AddHourglass();
        else
            TellOfSilence();
        Opacity = 0;
        this.FadeTo(1, .2f);
    }

    void AddHourglass() => Add(new Hourglass { Middle = (Width / 2, Height / 2) });

    void TellOfSilence()
    {
        Add(new Sign("connectionLost") { At = (Width / 2, 100) });
        Add(new Text(Labels.Home.NoAnswer, TextStyle.Title(72, 5) with { Letters = Palette.TitleLetters }) { At = (60, 234), Size = (Width - 120, 110) });
        Add(new TextButton(Labels.Home.AskAgain, Tone.Green, 440, 132, 58) { Middle = (Width / 2, 462), Clicked = inquiry.Ask });
    }

    sealed class Watch : Component
    {
        protected override void Update() => ((AnswerPlace)Object).Look();
    }
}
