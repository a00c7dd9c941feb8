namespace Fortress.Game;

/// <summary>The bar on the way into a battle. Home fills the first part of it, and the battle, which has one in the same place, the rest.</summary>
public sealed class WayBar : PaintedBar
{
    public WayBar() : base(Tone.Gold, 920, 44) => At = (80, 1724);
}
