namespace Fortress.Game;

/// <summary>Turns a card of the opponent face up, two seconds after it has shown itself by acting, being hit or dying.</summary>
public sealed class CardExposureController(Board board) : Component
{
    readonly bool[] turned = new bool[6];

    protected override void Update()
    {
        foreach (BattleSlot slot in board.Opponent)
        {
            if (!slot.Data.Exposed || turned[slot.Number - 1])
                continue;
            turned[slot.Number - 1] = true;
            Run(TurnUp(slot));
        }
    }

    static IEnumerable<Wait> TurnUp(BattleSlot slot)
    {
        yield return Seconds(1);
        slot.Stir();
        yield return Seconds(1);
        slot.Animator.Set($"{slot.Name}_Exposed", true);
    }
}
