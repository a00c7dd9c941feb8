using Fortress.Painter.Sets;

namespace Fortress.Painter;

/// <summary>The table of contents: every picture that the game reads.</summary>
public static class Pictures
{
    public static readonly Picture[] All =
    [
        .. CardSet.All,
        .. ButtonSet.All,
        .. BarSet.All,
        .. FieldSet.All,
        .. TokenSet.All,
        .. PanelSet.All,
        .. ChestSet.All,
        .. BattleSet.All,
        .. ArenaSet.All,
        .. DecorationSet.All,
        .. BadgeSet.All,
        .. HonourSet.All,
        .. GoodsSet.All,
        .. ShopSet.All,
        .. SeasonSet.All,
        .. PageSet.All,
        .. HomeSet.All,
        .. CardRoomSet.All,
        .. BrandSet.All,
        .. GroundSet.All,
        .. LightSet.All,
    ];

    /// <summary>The pictures whose names begin with these letters.</summary>
    public static Picture[] Starting(string start) =>
        [.. All.Where(picture => picture.Name.StartsWith(start, StringComparison.Ordinal))];
}
