namespace Fortress.Engine;

/// <summary>How a motion is spread over its time: takes the share of the time that has passed and gives the share of the way.</summary>
public delegate float Ease(float share);

/// <summary>The usual ways to move. Each begins at exactly 0 and ends at exactly 1.</summary>
public static class Eases
{
    public static readonly Ease Linear = share => share;
    public static readonly Ease InCubic = share => share * share * share;
    public static readonly Ease OutCubic = share => 1 - InCubic(1 - share);
}
