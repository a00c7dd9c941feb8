namespace Fortress.Game;

/// <summary>The tier that each badge has reached, and the count on which the next one is earned.</summary>
public sealed class Badgs_Class : Reply
{
    protected internal override IEnumerable<Field> Families() =>
    [
        .. from badge in Tables.Badges.Achievements
           orderby badge.RecordPair
           from field in new[] { Field.Text(badge.Name), Field.Float(badge.CountField) }
           select field,
        .. from badge in Tables.Badges.SkillBadges
           from field in new[] { Field.Text(badge.Name), Field.Float(badge.CountField) }
           select field,
    ];
}
