namespace Fortress.Painter.Sets;

/// <summary>The four chests, closed.</summary>
public static class ChestSet
{
    static readonly (string Folder, float Scale)[] Sizes = [("chests", .65f), ("chests-large", 1.5f)];

    public static IEnumerable<Picture> All =>
        from size in Sizes
        from rarity in Rarity.All
        select new Picture($"{size.Folder}/{rarity.FileName}", Box(0, 0, 400, 340), canvas => canvas.Chest(200, 340, 400, rarity))
        {
            Scale = size.Scale,
        };
}
