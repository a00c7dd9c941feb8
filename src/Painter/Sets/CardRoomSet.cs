/*
 * Lists the banners, fields, arrows, marks and piles for the card pages. The parts that differ
 * between attack and defence are made in a query over Decks, the others stand singly. Most marks
 * are drawn around the origin, so their boxes are centred there and must grow with the size given
 * to the drawing call.
 */
namespace Fortress.Painter.Sets;

/// <summary>What the pages of the card room are put together from, besides the cards themselves.</summary>
public static class CardRoomSet
{
    /// <summary>
    /// Cut with corners of 64, which leaves 272 by 372 to stretch.
    /// </summary>
    static readonly SKRect Field = Box(0, 0, 400, 500);
    static readonly SKRect Triumph = Box(0, 0, 924, 408);

    /// <summary>
    /// The name goes into the picture's name, while the flag alone decides what is drawn.
    /// </summary>
    static readonly (string Name, bool Attack)[] Decks = [("attack", true), ("defence", false)];

    /// <summary>
    /// Each deck gives its banner and then its field, four pictures in all. The cast to Picture[]
    /// is needed, since a bare list in a from clause has no type of its own. The straight arrow
    /// ends at (0, 218) and the aside one at (212, 218), so both reach the same row.
    /// </summary>
    public static IEnumerable<Picture> All =>
    [
        .. from deck in Decks
           from part in (Picture[])
           [
               new($"deck/banner-{deck.Name}", Box(0, 0, 216, 430), canvas => canvas.DeckBanner(deck.Attack)),
               new($"deck/field-{deck.Name}", Field, canvas => canvas.DeckField(Field, deck.Attack)) { Slice = Slice.Corners(64) },
           ]
           select part,

        // From under the chosen card to the places of the first row; the left one is the right one in a mirror.
        new("deck/arrow", Box(-62, 0, 124, 218), canvas => canvas.Flight(new(0, 0), new(0, -6), new(0, 218), 62)),
        new("deck/arrow-aside", Box(0, -30, 262, 248), canvas => canvas.Flight(new(0, 0), new(194, -6), new(212, 218), 62)),
        new("deck/change", Centred(0, 0, 108, 108), canvas => canvas.ChangeSign(54)),

        new("card-parts/unknown", Box(0, 0, 300, 424), canvas => canvas.UnknownCard()) { Scale = .6f },
        new("card-parts/chain", Box(0, -16, 540, 60), canvas => canvas.Chain()),
        new("card-parts/seal", Centred(0, 0, 168, 168), canvas => canvas.Seal(84)),
        new("panels/triumph", Triumph, canvas => canvas.TriumphPlate(Triumph)) { Scale = .7f },

        new("marks/plus", Centred(0, 0, 112, 112), canvas => canvas.Plus(56)),
        new("marks/arrow", Box(0, -30, 150, 120), canvas => canvas.Arrow()),
        new("marks/laurels", Centred(0, 0, 850, 640), canvas => canvas.Relief("laurels", Centred(0, 0, 850, 640), GoldMetal, 11)) { Scale = .7f },
        new("marks/crown", Centred(0, 0, 214, 142), canvas => canvas.Relief("crown", Centred(0, 0, 214, 142), GoldMetal, 8)),
        new("lights/rainbow", Box(-574, -574, 1148, 574), canvas => canvas.RainbowArch()) { Scale = .6f },

        new("rewards/coin-pile", Box(-150, -84, 300, 160), canvas => canvas.Heap(TreasureArt.Coin, 0, 30, 4, 38, 2)),
        new("rewards/gem-pile", Box(-150, -146, 300, 232), canvas => canvas.GemPile(0, 0)),
    ];
}
