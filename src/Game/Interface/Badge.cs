namespace Fortress.Game;

/// <summary>A badge in the ring of its tier, grey until it is earned. Without one it is the empty place for a badge.</summary>
public sealed class Badge : SceneObject
{
    /// <summary>Width of the emblem, where that of the whole badge is 1.</summary>
    const float EmblemWidth = .72f;

    readonly Picture ring;
    readonly Picture emblem;

    public Badge(float side, string? tier = null)
    {
        Size = (side, side);
        ring = Add(new Picture("badge-rings/empty") { Size = Size });
        emblem = Add(new Picture(PictureOf.BadgeEmblem(null)) { Size = (side * EmblemWidth, side * EmblemWidth), Middle = (side / 2, side / 2) });
        Tier = tier;
    }

    /// <summary>As the server names it: "AllKilledCards_Badg2". A name that nobody knows shows a closed box.</summary>
    public string? Tier
    {
        get;
        set
        {
            field = value;
            (string? badge, int step) = Tables.Badges.Tiers.GetValueOrDefault(value ?? "", (Badge: null!, Step: 1));
            emblem.Active = value is not null;
            emblem.Texture = PictureOf.BadgeEmblem(badge);
            ring.Texture = value is null ? "badge-rings/empty" : PictureOf.BadgeRing(step);
            ring.Grey = emblem.Grey = step == 0 ? 1 : 0;
        }
    }
}
