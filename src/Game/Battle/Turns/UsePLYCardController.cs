namespace Fortress.Game;

/// <summary>Gives the player all cards back when each of those alive has struck, and shows which may strike next.</summary>
public sealed class UsePLYCardController(BattleSide player) : Component
{
    public static bool start_PLYUseCon;

    protected override void Started() => start_PLYUseCon = false;

    protected override void Update()
    {
        if (Take(ref start_PLYUseCon))
            Run(UsePLYCard_Controller());
    }

    IEnumerable<Wait> UsePLYCard_Controller()
    {
        yield return Seconds(.2f);
        BattleCard.RestoreUsed(player.Cards);
        LightAroundCards.ActiveLight_Origins |= TurnController.IsPlayerNext;
    }
}
