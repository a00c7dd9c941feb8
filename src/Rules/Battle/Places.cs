using System.Collections.Immutable;

namespace Fortress.Rules;

/// <summary>Where blows land. The six slots of a side lie in two rows: 1 to 3 and 4 to 6.</summary>
public static class Places
{
    /// <summary>The slots at which a blow is aimed, by its place in the card table.</summary>
    public static int[] Of(string place, int target, int self)
    {
        int[] row = target <= 3 ? [1, 2, 3] : [4, 5, 6];
        return place switch
        {
            "target" => [target],
            "neighbour" => [target == row[1] ? row[2] : row[1]],
            "column" => [target <= 3 ? target + 3 : target - 3],
            "rowMates" => [.. row.Where(slot => slot != target)],
            "self" => [self],
            _ => throw new ArgumentException($"There is no place \"{place}\".", nameof(place)),
        };
    }

    /// <summary>The slots that a damage rule reaches from its target on; the target comes first.</summary>
    public static ImmutableArray<int> Reached(string damage, int target) => damage switch
    {
        "Damage1_5" or "_1Plus5" or "GangBS" or "DamageGB" => [target, .. Enumerable.Range(1, 6).Where(slot => slot != target)],
        "Damage1_2" => [target, .. Of("rowMates", target, 0)],
        _ => [target],
    };
}
