namespace Fortress.Game;

/// <summary>Shows what blows have done, lets cards die, and sees when the battle is over.</summary>
public sealed class CardDeathController(Board board) : Component
{
    readonly GameSceneData GameSceneData = board.Data;
    readonly int[] shown = new int[12];
    bool StartGame, EndGameSend;

    protected override void Update()
    {
        if (Take(ref GameSceneData.DataReceived))
        {
            StartGame = true;
            for (int i = 0; i < shown.Length; i++)
                shown[i] = board.Slots[i].Data.Health;
        }
        if (!StartGame)
            return;
        for (int i = 0; i < shown.Length; i++)
            Follow(board.Slots[i], ref shown[i]);
        if (!EndGameSend && GameSceneData.EndsBy(GameSceneData.TurnNumber))
            Run(EndGameController());
    }

    void Follow(BattleSlot slot, ref int shown)
    {
        BattleCard card = slot.Data;
        if (card.Health == shown)
            return;
        int left = card.Health;
        bool isHit = left < shown && !card.Killed;
        shown = card.Health = Math.Max(0, left);
        if (!isHit)
            return;
        slot.ShowHealth(left);
        card.Exposed |= left >= 0;
        Run(HealthController(slot));
    }

    /// <summary>A card that is still without health after a moment is dead.</summary>
    IEnumerable<Wait> HealthController(BattleSlot slot)
    {
        yield return Seconds(1.3f);
        BattleCard card = slot.Data;
        if (card.Health > 0 || card.Killed)
            yield break;
        card.Exposed = card.Killed = true;
        (slot.Side == Party.PLY ? GameSceneData.Opponent : GameSceneData.Player).NumberKilledCard++;
        slot.Animator.Set($"{slot.Name}_Die", true);
    }

    /// <summary>From here on nobody acts any more, and no clock runs. Only a victor may look at the board for a moment.</summary>
    IEnumerable<Wait> EndGameController()
    {
        EndGameSend = GameSceneData.ItsEndGame = true;
        EndGamePages.WaitingPage_Active = GameSceneData.Player.NumberKilledCard < GameSceneData.Opponent.Cards.Length;
        yield return Seconds(1.5f);
        EndGamePages.WaitingPage_Active = true;
        yield return Seconds(.5f);
        Server_Game_Scene.End_Game = true;
    }
}
