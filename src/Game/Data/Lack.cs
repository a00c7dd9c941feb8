namespace Fortress.Game;

/// <summary>What the next level of a card lacks.</summary>
public enum Lack { Nothing, Coins, Copies, Both }
