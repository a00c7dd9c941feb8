namespace Fortress.Game;

/// <summary>The six cards that go into battle, by base id; the first place has no number.</summary>
public sealed class BDFull : Reply
{
    public static readonly string[] Places = ["cardBD", "cardBD1", "cardBD2", "cardBD3", "cardBD4", "cardBD5"];

    /// <summary>A battle needs six cards.</summary>
    public bool IsFull => Places.All(place => Text(place) is { Length: > 4 });

    protected internal override IEnumerable<Field> Families() => Places.Select(place => Field.Text(place));
}

/// <summary>The six cards that guard the fortress.</summary>
public sealed class FDCardClass : Reply
{
    public static readonly string[] Places = ["cardFD", "cardFD1", "cardFD2", "cardFD3", "cardFD4", "cardFD5"];

    protected internal override IEnumerable<Field> Families() => Places.Select(place => Field.Text(place));
}
