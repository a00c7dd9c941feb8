namespace Fortress.Rules;

/// <summary>The two sides of a battle, by the marks that all names of the battle bear: the player attacks, the opponent defends.</summary>
public enum Party { PLY, OPP }
