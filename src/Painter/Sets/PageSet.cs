/*
 * Turns tables of sizes and drawing calls into the named pictures of which pages are built. All
 * reads Parts, Headers, Medallions and the lists of rarities, rows and tones, and makes one
 * Picture from each entry. Its lambda paints only when it is given a canvas, and draws into a box
 * of the same size as the picture. Tile and Cell hold the two-step drawing that several entries
 * share: first the ground, then the frame on the shape that the ground returns.
 */
namespace Fortress.Painter.Sets;

/// <summary>What the pages of lists, tracks, players and the shop are put together from.</summary>
public static class PageSet
{
    /// <summary>
    /// Has to stand above Headers, which reads it: static fields are set in the order of the text,
    /// so further down the purple header would get an ink that is not yet set.
    /// </summary>
    static readonly Ink SeasonInk = Down("#7A2FB0", "#4A1A82", "#2C0F5E");

    /// <summary>Parts with the size in which pages show them. Those with a corner may be stretched between their corners.</summary>
    static readonly (string Name, float Width, float Height, float Corner, Action<SKCanvas, SKRect> Draw)[] Parts =
    [
        ("tiles/choice", 324, 420, 0, (canvas, box) => canvas.ChoiceTile(box, chosen: false)),
        ("tiles/choice-chosen", 324, 420, 0, (canvas, box) => canvas.ChoiceTile(box, chosen: true)),
        ("tiles/value", 336, 140, 32, (canvas, box) => canvas.ValueGround(box, Down("#3A4F9C", "#141F58"))),
        ("tiles/value-dark", 464, 182, 32, (canvas, box) => canvas.ValueGround(box, Down(Night.Fade(.52f), Night.Fade(.38f)))),
        ("panels/player-low", 896, 390, 0, (canvas, box) => canvas.PlayerField(box)),
        ("panels/attack", 504, 900, 42, (canvas, box) => canvas.ValueColumn(box, attack: true)),
        ("panels/defence", 504, 900, 42, (canvas, box) => canvas.ValueColumn(box, attack: false)),

        ("season/free", 440, 152, 0, (canvas, box) => canvas.Cell(box, Claim.Locked, ticket: false, box.Right - 92)),
        ("season/free-ready", 440, 152, 0, (canvas, box) => canvas.Cell(box, Claim.Ready, ticket: false, box.Right - 92)),
        ("season/ticket", 440, 152, 0, (canvas, box) => canvas.Cell(box, Claim.Locked, ticket: true, box.Left + 92)),
        ("season/ticket-ready", 440, 152, 0, (canvas, box) => canvas.Cell(box, Claim.Ready, ticket: true, box.Left + 92)),
        ("season/step", 112, 112, 0, (canvas, box) => canvas.SeasonStep(box.MidX, box.MidY, reached: false)),
        ("season/step-reached", 112, 112, 0, (canvas, box) => canvas.SeasonStep(box.MidX, box.MidY, reached: true)),
        ("season/rail", 44, 100, 6, (canvas, box) => canvas.SeasonRail(box, reached: false)),
        ("season/rail-reached", 44, 100, 6, (canvas, box) => canvas.SeasonRail(box, reached: true)),

        ("track/reward", 208, 144, 0, (canvas, box) => canvas.Cell(box, Claim.Locked, ticket: false, box.MidX)),
        ("track/reward-ready", 208, 144, 0, (canvas, box) => canvas.Cell(box, Claim.Ready, ticket: false, box.MidX)),
        ("track/arena", 924, 580, 46, (canvas, box) => canvas.ArenaPanel(box, current: false, locked: false)),
        ("track/arena-now", 924, 580, 46, (canvas, box) => canvas.ArenaPanel(box, current: true, locked: false)),
        ("track/arena-locked", 924, 580, 46, (canvas, box) => canvas.ArenaPanel(box, current: false, locked: true)),
        ("track/cups", 104, 44, 0, (canvas, box) => canvas.Threshold(box, reached: false)),
        ("track/cups-reached", 104, 44, 0, (canvas, box) => canvas.Threshold(box, reached: true)),
        ("track/rail", 104, 400, 50, (canvas, box) => canvas.ArenaRail(box)),
        ("track/star", 54, 54, 0, (canvas, box) => canvas.ArenaStar(box.MidX, box.MidY, reached: false)),
        ("track/star-reached", 54, 54, 0, (canvas, box) => canvas.ArenaStar(box.MidX, box.MidY, reached: true)),
    ];

    /// <summary>Bands above lists, which scroll under them.</summary>
    static readonly (string Name, float Height, Ink? Ink)[] Headers = [("arenas", 200, null), ("lists", 312, null), ("purple", 200, SeasonInk)];

    /// <summary>
    /// Shared by the rarity tiles, the plain tile and the gem tile, so that one can take the place
    /// of another without a change of size.
    /// </summary>
    static readonly SKRect Goods = Box(0, 0, 322, 316);

    /// <summary>
    /// A chosen few of the tones, unlike the word plates, which are made for everything in
    /// Tone.All. A medallion in a further tone needs an entry here.
    /// </summary>
    static readonly Tone[] Medallions = [Tone.Red, Tone.Blue, Tone.Slate, Tone.Purple, Tone.Gold];

    /// <summary>
    /// File names come from the entries themselves, so a new rarity, row look or tone adds its
    /// picture without a change here. A rarity gives "tiles/" and its FileName, while "plain" is
    /// the same tile drawn with no rarity.
    /// </summary>
    public static IEnumerable<Picture> All =>
    [
        .. Parts.Select(part => new Picture(part.Name, Box(0, 0, part.Width, part.Height), canvas => part.Draw(canvas, Box(0, 0, part.Width, part.Height)))
        {
            // A corner of 0 means that the part is not to be stretched, so it gets no slice at
            // all. "tiles/value" with 32 keeps 32 at each side, which leaves 272 by 76 of its 336
            // by 140 to stretch.
            Slice = part.Corner > 0 ? Slice.Corners(part.Corner) : null,
        }),
        .. Headers.Select(header => new Picture($"headers/{header.Name}", Box(0, 0, 1080, header.Height), canvas =>
        {
            // The header is drawn within a whole screen of 1080 by 1920, though its picture is
            // only 200 or 312 high. The using keeps that scope open until the lambda ends, so it
            // has to come before the drawing.
            using var screen = canvas.Within(Box(0, 0, 1080, 1920));
            // The ink is null for "arenas" and "lists", which leaves the choice to Header; only
            // "purple" brings its own.
            canvas.Header(header.Height, header.Ink);
        })),
        .. Rarity.All.Select(rarity => Tile(rarity.FileName, rarity)),
        Tile("plain", null),
        new("tiles/gems", Goods, canvas => canvas.Metal(canvas.Plate(Goods, 30, Down("#2FC8C0", "#0E7488", "#083048")), TurquoiseMetal, 5, 0)) { Slice = Slice.Corners(36) },

        .. RowLook.All.Select(look => new Picture($"rows/{look.Name}", Box(0, 0, look.Width, look.Height), canvas => canvas.Row(0, 0, look))),
        .. Tone.All.Select(tone => new Picture($"plates/{tone.Name}", Box(0, 0, 168, 68), canvas => canvas.WordPlate(Box(0, 0, 168, 68), tone))
        {
            // Keeps 24 at each side, so 120 by 20 of the 168 by 68 plate is left to stretch for
            // longer words.
            Slice = Slice.Corners(24),
        }),
        .. Medallions.Select(tone => new Picture($"medallions/{tone.Name}", Centred(0, 0, 132, 132), canvas => canvas.Medallion(0, 0, tone))),
    ];

    /// <summary>A tile for goods and rewards.</summary>
    static Picture Tile(string name, Rarity? rarity) =>
        new($"tiles/{name}", Goods, canvas => canvas.GoodsFrame(canvas.GoodsTile(Goods, rarity), rarity)) { Slice = Slice.Corners(36) };

    /// <summary>
    /// The ground is painted first, because it is the argument of the frame, and what it returns
    /// tells the frame where to go. lightX is a place on the canvas, not a distance from an edge:
    /// in a box 440 wide the free cell passes 440 - 92 = 348 and the ticket cell 92, so their
    /// lights mirror each other.
    /// </summary>
    static void Cell(this SKCanvas canvas, SKRect box, Claim claim, bool ticket, float lightX) =>
        canvas.RewardFrame(canvas.RewardGround(box, claim, ticket, lightX), claim, ticket);
}
