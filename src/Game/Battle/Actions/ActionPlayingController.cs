/*
 * Clip events carry the names of these methods: the start raises StartAction, for which AnimPlayer
 * waits, and the end marks the side as having acted.
 */
namespace Fortress.Game;

/// <summary>Tells the turn loop when actions begin and end, as their clips say.</summary>
public sealed class ActionPlayingController(GameSceneData GameSceneData)
{
    public void StartActionPlaying_PLY() => SideActions.PLY.StartAction = true;

    public void StartActionPlaying_OPP()
    {
        TurnController.OpponentActs = true;
        SideActions.OPP.StartAction = true;
        GameSceneData.ActioninPlaying = true;
    }

    public void EndActionPlaying_PLY() => End(ref TurnController.PlayerHasActed);

    public void EndActionPlaying_OPP() => End(ref TurnController.OpponentHasActed);

    void End(ref bool hasActed)
    {
        // The first end lowers the flag, so another changes nothing until it is raised again.
        if (!GameSceneData.ActioninPlaying)
            return;
        hasActed = true;
        GameSceneData.ActioninPlaying = false;
    }
}
