namespace Fortress.Game;

/// <summary>Writes the level of each card into its star.</summary>
public sealed class LevelCardsController(Board board) : Component
{
    /// <summary>The battle has come.</summary>
    public static bool StartInitLevelCards;

    protected override void Started() => StartInitLevelCards = false;

    protected override void Update()
    {
        if (!Take(ref StartInitLevelCards))
            return;
        foreach (BattleSlot slot in board.Slots)
            slot.Level = string.Concat((slot.Data.Id ?? "").Where(char.IsAsciiDigit));
        Server_Game_Scene.Start_Game[3] = true;
    }
}
