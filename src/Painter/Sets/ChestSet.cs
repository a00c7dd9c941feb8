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

    /// <summary>The chests of the shop, with the same parts.</summary>
    static readonly (string Folder, string Part, float Scale, Action<GreatChest, SKCanvas> Draw)[] GreatKinds =
    [
        ("chests", "", .8f, (chest, canvas) => chest.DrawClosed(canvas)),
        ("chests-large", "", 1.5f, (chest, canvas) => chest.DrawClosed(canvas)),
        ("chests-large", "-lid", 1.5f, (chest, canvas) => chest.DrawRaisedLid(canvas)),
        ("chests-large", "-open", 1.5f, (chest, canvas) => chest.DrawFull(canvas)),
    ];

    public static IEnumerable<Picture> All =>
    [
        .. from kind in Kinds
           from rarity in Rarity.All
           select Part($"{kind.Folder}/{rarity.FileName}{kind.Part}", kind.Scale, 110, canvas => kind.Draw(canvas, rarity)),
        .. from kind in GreatKinds
           from great in GreatChest.All
           select Part($"{kind.Folder}/{great.Name}{kind.Part}", kind.Scale, 190, canvas => kind.Draw(great.Chest, canvas)),
    ];

    static Picture Part(string name, float scale, float room, Action<SKCanvas> draw) => new(name, Box(0, 0, 400, 340), draw) { Scale = scale, Room = room };
}
