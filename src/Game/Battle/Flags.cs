namespace Fortress.Game;

public sealed partial class TurnController
{
    /// <summary>
    /// The steps of a turn: an action of the opponent has begun, it has ended, one of the player has ended, the player's choice
    /// went out.
    /// </summary>
    public static readonly bool[] TurnStatus = new bool[4];
}
