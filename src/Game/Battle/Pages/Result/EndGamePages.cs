namespace Fortress.Game;

/// <summary>What follows a battle: waiting for the result, then the page of the victor or the one that consoles.</summary>
public sealed class EndGamePages(Board board, Finale finale, SceneObject EndGamePage, WaitingPage WaitingPage, Action goHome) : Component
{
    /// <summary>A result that comes before this turn, with cards alive on both sides, brings no score.</summary>
    const int EarliestScore = 15;

    const int AllCards = 6;

    public static bool WaitingPage_Active, Init_WinPage, Init_GameOverPage;

    readonly GameSceneData GameSceneData = board.Data;

    ResultPage? page;

    /// <summary>Leads home; there is none before all has been shown.</summary>
    public SceneObject? OKButton => page?.OKButton;

    protected override void Started() => WaitingPage_Active = Init_WinPage = Init_GameOverPage = false;

    protected override void Update()
    {
        if (Take(ref WaitingPage_Active))
            WaitingPage.Active = true;
        if (Take(ref Init_WinPage))
            Run(ShowResult(won: true));
        if (Take(ref Init_GameOverPage))
            Run(ShowResult(won: false));
        if (!IsEarly)
            return;
        TurnController.StartedTurn = false;
        GameSceneData.Player.NumberKilledCard = 0;
        WaitingPage.Active = true;
    }

    bool IsEarly => GameSceneData is { ItsEndGame: true, TurnNumber: < EarliestScore }
        && GameSceneData.Player.NumberKilledCard < AllCards && GameSceneData.Opponent.NumberKilledCard < AllCards;

    IEnumerable<Wait> ShowResult(bool won)
    {
        // Made a second before it is shown, so that its pictures are there; piece by piece, so that no frame is late.
        yield return NextFrame;
        Server.Number_GameScore = GameSceneData.Player.NumberKilledCard;
        EndGamePage.Add(new ResultGround(won));
        yield return NextFrame;
        page = EndGamePage.Add(new ResultPage(GameSceneData, board.Sounds, won, goHome));
        yield return Seconds(1);
        EndGamePage.Active = true;
        EndGamePage.Opacity = 0;
        EndGamePage.FadeTo(1, .2f);
        board.FadeTo(0, .3f, Ease.InQuad).Then(() => finale.Active = false);
        if (won)
            UISoundEffectController_GameScenes.UISound_WinPLY_Play = true;
        else
            UISoundEffectController_GameScenes.UISound_GameOverPLY_Play = true;
        foreach (Wait wait in page.Open(finale.Stars))
            yield return wait;
    }
}
