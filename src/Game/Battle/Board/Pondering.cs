/*
 * Runs one endless loop from Started that waits for the opponent's turn, then lifts and lights a
 * random living card for .3 seconds.
 */
namespace Fortress.Game;

/// <summary>While the opponent thinks, his cards stir one after the other, as if a hand went over them.</summary>
public sealed class Pondering(Board board) : Component
{
    static readonly SKColor Thought = 0xFFFFB08A;

    protected override void Started() => Run(Think());

    bool Thinks => TurnController.StartedTurn && board.Data is { Turn: false, ActioninPlaying: false, ItsEndGame: false }
        && !board.Opponent.Any(slot => slot.Acts);

    IEnumerable<Wait> Think()
    {
        while (true)
        {
            yield return Wait.Until(() => Thinks);
            yield return Seconds(.25f);
            BattleSlot[] able = [.. board.Opponent.Where(slot => slot.Data.Health > 0)];
            // The turn may end during the pause, so Thinks is asked again; the pause also keeps an
            // empty list from spinning the loop.
            if (!Thinks || able.Length == 0)
                continue;
            BattleSlot slot = able[Random.Shared.Next(able.Length)];
            slot.Hover(true);
            slot.Light = Thought;
            yield return Seconds(.3f);
            slot.Light = null;
            // A card that has begun to act meanwhile stays lifted.
            if (!slot.Acts)
                slot.Hover(false);
        }
    }
}
