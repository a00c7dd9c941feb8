namespace Fortress.Game;

/// <summary>Lets the card rise that the server wants to act: one for each side and turn.</summary>
public sealed class AnimStarterController(Party side, Board board) : Component
{
    bool One_StartPlay;

    protected override void Started()
    {
        SideActions.Of(side).Playing_StarterAction = false;
        for (int number = 1; number <= 6; number++)
        {
            BattleSlot slot = board[side, number];
            slot.Animator.Rest($"DefaultModeAnim{slot.Name}", ActionClips.Rest).On($"StarterAction_{slot.Name}", ActionClips.Starter(slot));
        }
    }

    protected override void Update()
    {
        // The server doesn't know of frames that were lost here, so its card may be early.
        if (side == Party.OPP && board.Data.Turn)
            return;
        SideActions actions = SideActions.Of(side);
        int named = Array.FindIndex(actions.AnimNameFromServer, name => name is not null);
        if (named < 0 || !actions.GetActionFromServer || One_StartPlay || actions.Playing_StarterAction)
            return;

        BattleSlot slot = board[side, named + 1];
        One_StartPlay = actions.Playing_StarterAction = true;
        actions.GetActionFromServer = false;
        if (side == Party.OPP)
            slot.Data.Exposed = true;
        board.Aim(side, ActionName.Parse(actions.AnimNameFromServer[named]));
        slot.ToFront();
        slot.Acts = true;
        slot.Animator.Trigger($"StarterAction_{slot.Name}");
        Run(Reset_Value(actions));
    }

    IEnumerable<Wait> Reset_Value(SideActions actions)
    {
        yield return Seconds(3.2f);
        actions.GetActionFromServer = false;
        yield return Seconds(.01f);
        One_StartPlay = false;
    }
}
