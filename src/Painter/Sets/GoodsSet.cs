/*
 * Lists the goods of the shop, each in two sizes from one drawing, and the super cards of each
 * rarity, also in two sizes. Goods is filled once, when the class is first used, and takes the
 * card packs from the shop's table; All makes new pictures on each reading.
 */
namespace Fortress.Painter.Sets;

/// <summary>What the shop sells, by the names in its table.</summary>
public static class GoodsSet
{
    /// <summary>
    /// Names must match those in the table letter for letter. The cast gives the lambda a type,
    /// which Select can't infer inside a tuple.
    /// </summary>
    static readonly (string Name, Action<SKCanvas> Draw)[] Goods =
    [
        ("CoinBag", canvas => canvas.Bag(TreasureArt.Coin, Hex("#C88048"))),
        ("CoinBucket", canvas => canvas.Bucket(TreasureArt.Coin)),
        ("CoinWagon", canvas => canvas.Wagon(TreasureArt.Coin)),
        ("DiamondBag", canvas => canvas.Bag(TreasureArt.Gem, Hex("#8A4BD8"))),
        ("DiamondBasket", canvas => canvas.Basket(TreasureArt.Gem)),
        ("DiamondBucket", canvas => canvas.Bucket(TreasureArt.Gem)),
        ("DiamondBarrel", canvas => canvas.Barrel(TreasureArt.Gem)),
        ("DiamondWagon", canvas => canvas.Wagon(TreasureArt.Gem)),
        ("DiamondMountain", canvas => canvas.Mountain(TreasureArt.Gem)),
        .. Tables.Shop.SuperCardPacks.Select(pack =>
            (pack.Kind, (Action<SKCanvas>)(canvas => canvas.SuperCards(pack.Rarity)))),
        ("SeasonTicket", canvas => canvas.SeasonTicket()),
    ];

    /// <summary>
    /// The point (75, 106) is the middle of the 150 by 212 box. At 2.8 the card is 420 wide, at .9
    /// it is 135.
    /// </summary>
    static IEnumerable<Picture> SuperCards(string folder, float scale) => Rarity.All.Select(rarity =>
        new Picture($"{folder}/{rarity.FileName}", Box(0, 0, 150, 212), canvas => canvas.SuperCard(75, 106, 150, rarity)) { Scale = scale });

    /// <summary>
    /// Goods stand on the origin, the middle of the box's lower edge: 120 to each side and 180 up.
    /// </summary>
    public static IEnumerable<Picture> All =>
    [
        .. Goods.Select(goods => new Picture($"goods/{goods.Name}", Box(-120, -180, 240, 180), goods.Draw) { Scale = 1.2f }),
        // The same for pages on which they stand alone.
        .. Goods.Select(goods => new Picture($"goods-large/{goods.Name}", Box(-120, -180, 240, 180), goods.Draw) { Scale = 2.5f }),
        .. SuperCards("super-cards", 2.8f),
        // For lists, where they lie among other things.
        .. SuperCards("super-cards-small", .9f),
    ];
}
