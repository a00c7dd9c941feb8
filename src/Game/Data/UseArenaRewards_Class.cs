namespace Fortress.Game;

/// <summary>Which rewards on the way up through the arenas have been claimed: Reward1 to Reward100.</summary>
public sealed class UseArenaRewards_Class : Reply
{
    protected internal override IEnumerable<Field> Families() =>
        Enumerable.Range(1, 100).Select(number => Field.Bool($"Reward{number}"));
}
