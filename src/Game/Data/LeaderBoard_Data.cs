namespace Fortress.Game;

/// <summary>The hundred best players, of all arenas or of one, by place: userName_1, cup_1, userID_1 and so on.</summary>
public sealed class LeaderBoard_Data : Reply
{
    /// <summary>How many places are taken.</summary>
    public int Players => Enumerable.Range(1, 100).TakeWhile(place => Text($"userName_{place}") is not null).Count();

    protected override bool MayHaveGaps => true;

    protected internal override IEnumerable<Field> Families() =>
        from place in Enumerable.Range(1, 100)
        from field in new[]
        {
            Field.Text($"userName_{place}"), Field.Int($"cup_{place}"), Field.Text($"Avatar_{place}"),
            Field.Text($"userID_{place}"), Field.Bool($"QuintarTicket_{place}"),
        }
        select field;
}
