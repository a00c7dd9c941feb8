namespace Fortress.Game;

/// <summary>
/// Leads a new player through the first battle. Wherever an earlier one has broken off, and whatever happens in this one, there is
/// always a next step. Its object holds nothing but who speaks or points now.
/// </summary>
public sealed class Tutorial_MGR_GameScence(Board board) : Component
{
    /// <summary>The general speaks twice; then the player chooses an attacker, a target, fights on, and goes home.</summary>
    const int FirstSpeech = 13, SecondSpeech = 14, Attacker = 15, Target = 16, Fight = 17, Home = 18;

    /// <summary>The first attack is over, or the chance for it.</summary>
    public static bool HandHelper_Step16_Removed;

    public required SceneObject LoadPage { get; init; }
    public required SceneObject IntroPage { get; init; }
    public required EndGamePages Result { get; init; }

    int shown;

    protected override void Started() => HandHelper_Step16_Removed = false;

    protected override void Update()
    {
        if (Server.PassedTutorial || LoadPage.Active || IntroPage.Active)
            return;
        int step = Next(Server.TutorialStep);
        if (step == shown)
            return;
        Object.Clear();
        Server.TutorialStep = shown = step;
        Server.Tutorial_Update = true;
        Run(Show(step));
    }

    int Next(int step)
    {
        bool attackIsOver = Take(ref HandHelper_Step16_Removed);
        bool chosen = board.Data.Target_Origin == board.Player[0].Name;
        return step switch
        {
            _ when Result.OKButton is { Active: true } => Home,
            < Fight when attackIsOver => Fight,
            < FirstSpeech => FirstSpeech,
            Attacker when chosen => Target,
            Target when !chosen => shown == Target ? Fight : Attacker,
            Home => Fight,
            _ => step,
        };
    }

    IEnumerable<Wait> Show(int step)
    {
        yield return Seconds(step == SecondSpeech ? .5f : 1);
        if (shown != step)
            yield break;
        switch (step)
        {
            case FirstSpeech or SecondSpeech:
                Object.Add(new Speech(TutorialTexts.Game[step - FirstSpeech]) { At = (40, 780) });
                yield return Seconds(2);
                if (shown == step)
                    Object.Add(new TextButton(Labels.Home.Next, Tone.Green, 300, 120, 56) { At = (60, 1110) }).Add(new Tutorial_NextButton());
                break;
            case Attacker:
                PointAt(board.Player[0]);
                break;
            case Target:
                PointAt(board.Opponent[0]);
                break;
            case Home:
                PointAt(Result.OKButton!);
                break;
        }
    }

    void PointAt(SceneObject one)
    {
        SKPoint at = Object.PlaceOf(one);
        Object.Add(new PointingHand(at.X, at.Y));
    }
}
