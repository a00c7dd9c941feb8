namespace Fortress.Painter.Sets;

/// <summary>The four chests: closed, and the large ones also open, with lid and body apart.</summary>
public static class ChestSet
{
    /// <summary>All parts have the same box, so that they fit together.</summary>
    static readonly (string Folder, string Part, float Scale, Action<SKCanvas, Rarity> Draw)[] Kinds =
    [
        ("chests", "", .65f, (canvas, rarity) => canvas.Chest(200, 340, 400, rarity)),
        ("chests-large", "", 1.5f, (canvas, rarity) => canvas.Chest(200, 340, 400, rarity)),
        ("chests-large", "-lid", 1.5f, (canvas, rarity) => canvas.RaisedLid(200, 340, 400, rarity)),
        ("chests-large", "-open", 1.5f, (canvas, rarity) => canvas.FullChest(200, 340, 400, rarity)),
    ];

    public static IEnumerable<Picture> All =>
        from kind in Kinds
        from rarity in Rarity.All
        select new Picture($"{kind.Folder}/{rarity.FileName}{kind.Part}", Box(0, 0, 400, 340), canvas => kind.Draw(canvas, rarity))
        {
            Scale = kind.Scale,
            Room = 110,
        };
}
