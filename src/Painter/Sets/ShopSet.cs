/*
 * Lists the shop's awning, cards, picture fields, burst and stands as pictures. Stands gives each
 * stand its box, colours and metal, and SuperCards borrows the colours of its first entries for
 * the wide stands of the rarities. All turns the tables into Pictures and adds the two shining
 * stands, which are written out because they alone pass shines. Nothing is painted until a lambda
 * gets its canvas.
 */
namespace Fortress.Painter.Sets;

/// <summary>What the shop is put together from, besides its goods.</summary>
public static class ShopSet
{
    /// <summary>
    /// These boxes have to stand above Stands, which copies them while the static fields are set in
    /// the order of the text; further down they would still be empty.
    /// </summary>
    static readonly SKRect Offer = Box(0, 0, 332, 464), Pack = Box(0, 0, 332, 430), Chest = Box(0, 0, 332, 500), Wide = Box(0, 0, 507, 330);

    /// <summary>Stands with the size in which the shop shows them; their light comes from behind the goods.</summary>
    static readonly (string Name, SKRect Box, SKColor[] Colours, SKColor[] Metal)[] Stands =
    [
        ("offer-normal", Offer, Hex("#DDEBFF", "#6C8CCB", "#34497E", "#16203F"), Steel),
        ("offer-epic", Offer, Hex("#EBCBFF", "#9650EC", "#4A1C9C", "#1E0A4A"), VioletMetal),
        ("offer-scarce", Offer, Hex("#FFC6BC", "#DC3F58", "#7A1238", "#34061E"), RubyMetal),
        ("offer-legend", Offer, Hex("#FFF3B8", "#E39C22", "#8A4A0C", "#3A1C06"), GoldMetal),
        ("offer-over", Offer, Hex("#8F9CC4", "#4A5886", "#252F58", "#11162F"), LapisMetal),
        ("coins", Pack, Hex("#BFE6FF", "#4079EA", "#1C3C9E", "#0C1848"), LapisMetal),
        ("gems", Pack, Hex("#F0C8FF", "#8A3FE0", "#3F1690", "#180A44"), VioletMetal),
        ("chest-turquoise", Chest, Hex("#D8FFF6", "#1FB8B8", "#0A5F80", "#052A44"), TurquoiseMetal),
        ("chest-lightning", Chest, Hex("#CFE4FF", "#5A4CEB", "#2A1A94", "#100A44"), VioletMetal),
        ("chest-royal", Chest, Hex("#FFF3B8", "#E0762A", "#8C1C3A", "#360A22"), GoldMetal),
    ];

    /// <summary>
    /// Pairs by position: the first rarity takes the colours of "offer-normal", the second those of
    /// "offer-epic", and so on. The first stands must therefore keep the order of Rarity.All, and
    /// there must be at least as many stands as rarities, or the class fails to initialise. The
    /// metal comes from the rarity itself, not from the stand.
    /// </summary>
    static readonly (Rarity Rarity, SKColor[] Colours)[] SuperCards =
        [.. Rarity.All.Select((rarity, number) => (rarity, Stands[number].Colours))];

    /// <summary>In which the great chests are looked at.</summary>
    static readonly (string Name, SKColor Light, SKColor Colour)[] Fields =
        [("turquoise", Hex("#C8FFF4"), Hex("#128E9C")), ("lightning", Hex("#CFE4FF"), Hex("#3F33C8")), ("royal", Hex("#FFE9A0"), Hex("#B8324A"))];

    static readonly SKRect Field = Box(0, 0, 944, 520);

    /// <summary>
    /// Most stands have their light in the middle, 130 down. The wide ones put it at 375 of 507,
    /// right of the middle at 253.5.
    /// </summary>
    public static IEnumerable<Picture> All =>
    [
        new("shop/awning", Box(0, 0, 1080, 110), canvas => canvas.Awning()) { Room = 0 },
        .. Rarity.All.Select(rarity => new Picture($"shop/card-{rarity.FileName}", Box(0, 0, 300, 424), canvas => canvas.RarityCard(rarity)) { Scale = .7f }),
        .. Fields.Select(kind => new Picture($"picture-fields/{kind.Name}", Field, canvas => canvas.PictureField(Field, kind.Light, kind.Colour, 280)) { Scale = .6f }),
        new("marks/burst", Centred(0, 0, 148, 148), canvas => canvas.Burst(74)),
        .. Stands.Select(stand => new Picture($"shop/{stand.Name}", stand.Box, canvas => canvas.Stand(stand.Box, stand.Colours, stand.Metal, (stand.Box.MidX, 130)))),
        new("shop/offer-free", Offer, canvas => canvas.Stand(Offer, Hex("#FFFFFF", "#4FA8FF", "#1F5AD0", "#0C2468"), GoldMetal, (Offer.MidX, 130), shines: true)),
        new("shop/gems-best", Pack, canvas => canvas.Stand(Pack, Hex("#FFFFFF", "#B04CF4", "#5A1CB4", "#220A58"), GoldMetal, (Pack.MidX, 130), shines: true)),
        .. SuperCards.Select(kind => new Picture($"shop/cards-{kind.Rarity.FileName}", Wide, canvas => canvas.Stand(Wide, kind.Colours, kind.Rarity.Metal, (375, 140)))),
    ];
}
