namespace Fortress.Game;

/// <summary>Plays the action that the server has named for the card in one slot.</summary>
public sealed class AnimPlayer(BattleSlot slot, Board board, GameSceneData GameSceneData) : Component
{
    const int BusySeconds = 4;

    bool isPlayingAnim;

    SideActions Actions => SideActions.Of(slot.Side);

    ref string? AnimNameFromServer => ref Actions.AnimNameFromServer[slot.Number - 1];

    protected override void Update()
    {
        if (AnimNameFromServer is not string name || !Actions.StartAction || (slot.Side == Party.OPP && GameSceneData.ItsEndGame))
            return;
        Actions.StartAction = false;
        AnimNameFromServer = null;
        if (!isPlayingAnim)
            Run(Play(name));
    }

    IEnumerable<Wait> Play(string name)
    {
        isPlayingAnim = true;
        if (!board.DisconnectError_Pages.Any(page => page.Shown))
        {
            if (!slot.Animator.Has(name))
                slot.Animator.On(name, ActionClips.Action(name, slot, board));
            slot.Animator.Trigger(name);
        }
        // Whatever is named for the card in the meantime is dropped.
        for (int second = 0; second < BusySeconds; second++)
        {
            yield return Seconds(1);
            AnimNameFromServer = null;
        }
        isPlayingAnim = false;
    }
}
