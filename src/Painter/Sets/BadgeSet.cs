namespace Fortress.Painter.Sets;

/// <summary>Badges in two parts, which the game puts together: the ring of the tier and the emblem of the badge.</summary>
public static class BadgeSet
{
    const float Radius = 80;

    public static IEnumerable<Picture> All =>
    [
        .. from tier in Enumerable.Range(1, BadgeArt.Tiers)
           select Round($"badge-rings/{tier}", Radius, canvas => canvas.BadgeRing(0, 0, Radius, tier)),
        Round("badge-rings/empty", Radius, canvas => canvas.BadgePlace(0, 0, Radius)),
        .. from badge in Emblem.Badges
           select Round($"badges/{badge.Name}", Radius * BadgeArt.EmblemSize,
               canvas => canvas.BadgeEmblem(0, 0, Radius * BadgeArt.EmblemSize, badge.Emblem)),
    ];

    static Picture Round(string name, float radius, Action<SKCanvas> draw) =>
        new(name, Centred(0, 0, 2 * radius, 2 * radius), draw) { Scale = 1.25f };
}
