namespace Fortress.Game;

/// <summary>Tells the turn loop when actions begin and end, as their clips say.</summary>
public sealed class ActionPlayingController(GameSceneData GameSceneData)
{
    public void StartActionPlaying_PLY() => SideActions.PLY.StartAction = true;

    public void StartActionPlaying_OPP()
    {
        TurnController.TurnStatus[0] = true;
        SideActions.OPP.StartAction = true;
        GameSceneData.ActioninPlaying = true;
    }

    public void EndActionPlaying_PLY() => End(step: 2);

    public void EndActionPlaying_OPP() => End(step: 1);

    void End(int step)
    {
        if (!GameSceneData.ActioninPlaying)
            return;
        TurnController.TurnStatus[step] = true;
        GameSceneData.ActioninPlaying = false;
    }
}
