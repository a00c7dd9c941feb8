namespace Fortress.Game;

/// <summary>Leads a new player through the first battle: two speeches, an attacker, a target, and at the end the way home.</summary>
public sealed class Tutorial_MGR_GameScence(Board board, CardCollection cards) : TutorialGuide(cards)
{
    /// <summary>The first attack is over, or the chance for it.</summary>
    public static bool HandHelper_Step16_Removed;

    public required SceneObject LoadPage { get; init; }
    public required SceneObject IntroPage { get; init; }
    public required EndGamePages Result { get; init; }

    Lesson? last;

    protected override void Started() => HandHelper_Step16_Removed = false;

    protected override bool IsCovered => LoadPage.Active || IntroPage.Active;

    protected override Lesson Due(int step)
    {
        bool attackIsOver = Take(ref HandHelper_Step16_Removed);
        bool chosen = board.Data.Target_Origin == board.Player[0].Name;
        return last = step switch
        {
            _ when Result.OKButton is { Active: true } => Lessons.WayHome,
            < 17 when attackIsOver => Lessons.Fight,
            <= 13 => Lessons.BattleBegins,
            14 => Lessons.HowToStrike,
            15 or 16 when chosen => Lessons.Target,
            16 when last == Lessons.Target => Lessons.Fight,
            15 or 16 => Lessons.Attacker,
            _ => Lessons.Fight,
        };
    }

    protected override SceneObject? Find(string target) => target switch
    {
        "attacker" => board.Player[0],
        "target" => board.Opponent[0],
        _ => Result.OKButton,
    };
}
