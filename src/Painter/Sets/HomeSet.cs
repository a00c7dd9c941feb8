/*
 * Lists the parts of the pages that open over the home screen. The picture fields come one per
 * rarity plus a blue one, all with the same box, scale and last argument, so they can replace each
 * other in a layout.
 */
namespace Fortress.Painter.Sets;

/// <summary>What the pages above the home screen are put together from: chests, claims, settings and the court's advice.</summary>
public static class HomeSet
{
    /// <summary>
    /// At scale .6 this comes to about 566 by 312.
    /// </summary>
    static readonly SKRect Field = Box(0, 0, 944, 520);
    /// <summary>
    /// The hole around which NightAround paints. Corners of 100 leave 100 by 46 of it to stretch,
    /// so a side of 200 or less would leave nothing.
    /// </summary>
    static readonly SKRect Target = Box(0, 0, 300, 246);

    static readonly SKColor Brown = Hex("#A8642E");

    /// <summary>
    /// The night has a room of 2000 because it reaches far beyond its box, and a scale of .2 keeps
    /// that large picture small.
    /// </summary>
    public static IEnumerable<Picture> All =>
    [
        new("slots/time", Box(-131, 0, 262, 76), canvas => canvas.TimePage(0, 0)),

        .. Rarity.All.Select(rarity => new Picture($"picture-fields/{rarity.FileName}", Field, canvas => canvas.PictureField(Field, rarity, 280)) { Scale = .6f }),
        new("picture-fields/blue", Field, canvas => canvas.PictureField(Field, Hex("#8CE8FF"), Hex("#2450B8"), 280)) { Scale = .6f },

        new("rewards/coins", Centred(0, 0, 130, 86), canvas => canvas.Heap(TreasureArt.Coin, 0, 10, 2, 32, 1)) { Scale = 2 },
        new("rewards/gems", Centred(0, 0, 130, 86), canvas => canvas.Heap(TreasureArt.Gem, 0, 10, 2, 32, 1)) { Scale = 2 },
        new("rewards/cards", Centred(0, 0, 150, 134), canvas => canvas.TwoCards(0, 0)) { Scale = 1.5f },
        new("rewards/coin-sack", Centred(0, -32, 480, 536), canvas => canvas.Sack(0, 0, 292, TreasureArt.Coin, Brown)),

        new("speech/bubble", Box(0, 0, 640, 300), canvas => canvas.Bubble(Box(0, 0, 640, 300))) { Slice = new Slice(60, 210, 60, 60), Room = 90 },
        new("speech/hand", Box(-268, -252, 286, 286), canvas => canvas.Hand()) { Room = 140 },
        new("speech/night", Target, canvas => canvas.NightAround(Target)) { Scale = .2f, Room = 2000, Slice = Slice.Corners(100) },
    ];
}
