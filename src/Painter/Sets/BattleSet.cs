/*
 * Lists the parts from which the pages around a battle are composed, so most pictures hold one
 * movable thing on its own. Rings, bursts, trails and weapons come from lists, one picture for
 * each entry. Parts that belong together share a box and a scale, and the versus layers keep their
 * screen coordinates, so that they can be laid over each other without further offsets.
 */
namespace Fortress.Painter.Sets;

/// <summary>The battle field, the page before it, and the pages after it.</summary>
public static class BattleSet
{
    /// <summary>
    /// Sliced with corners of 35, which leaves 510 by 34 in the middle to stretch. A height of 70
    /// or less would leave nothing between the corners.
    /// </summary>
    static readonly SKRect Plate = Box(0, 0, 580, 104);
    static readonly SKRect Score = Box(0, 0, 224, 188);

    /// <summary>The shield keeps its place in the box, so that its halves fit together.</summary>
    static readonly SKRect Shield = Box(-350, -350, 700, 750);

    /// <summary>
    /// Name becomes the end of the picture's name, as in "battle/ring-green"; Glow and Ink go to
    /// ClockRing.
    /// </summary>
    static readonly (string Name, SKColor Glow, Ink Ink)[] Rings =
    [
        ("green", Hex("#8CFF6A"), Down("#D8FF9A", "#4FD65A")),
        ("gold", Hex("#FFC23A"), Down("#FFF0A6", "#F0941B")),
        ("red", Hex("#FF4A3A"), Down("#FFC6A8", "#E0303A")),
    ];

    /// <summary>
    /// The opponent's ground ends at 1014 and the player's begins at 826. The blade's box is just
    /// this overlap of 188, so it covers the seam. The left and right shields use Intersect and
    /// Difference, which split one shape without gap or overlap; all three shields need the same
    /// box and scale to match.
    /// </summary>
    public static IEnumerable<Picture> All =>
    [
        new("battle/bed", Box(0, 0, 268, 355), canvas => canvas.CardBed(Box(0, 0, 268, 355))),
        new("battle/rail", Box(0, 904, 1080, 72), canvas => canvas.Rail()),
        new("battle/clock", Centred(0, 0, 208, 208), canvas => canvas.Clock(0, 0)),
        .. Rings.Select(ring => new Picture($"battle/ring-{ring.Name}", Centred(0, 0, 124, 124),
            canvas => canvas.ClockRing(0, 0, 1, ring.Glow, ring.Ink))),
        new("battle/plate-player", Plate, canvas => canvas.NamePlate(Plate, BattleArt.PlayerInk)) { Slice = Slice.Corners(35) },
        new("battle/plate-opponent", Plate, canvas => canvas.NamePlate(Plate, BattleArt.OpponentInk)) { Slice = Slice.Corners(35) },
        new("battle/skull", Centred(0, 0, 116, 116), canvas => canvas.RedSkull(0, 0, 116)),
        new("battle/hourglass", Box(0, 0, 92, 120), canvas => canvas.Relief("sands-of-time", Box(0, 0, 92, 120), PaleBlue, 6)),

        .. Blaze.All.Select(blaze => new Picture($"effects/burst-{blaze.Name}", Centred(0, 0, 240, 240),
            canvas => canvas.Burst(0, 0, 120, blaze)) { Room = 160 }),
        // The head of the missile is at the right edge.
        .. Blaze.All.Select(blaze => new Picture($"effects/trail-{blaze.Name}", Box(0, -34, 400, 68),
            canvas => canvas.Trail(new(0, 0), new(400, 0), 0, 34, blaze)) { Room = 110 }),
        .. Cards.All.Select(card => new Picture($"weapons/{card.Code}", Centred(0, 0, 160, 160), canvas => canvas.Weapon(card.Emblem))),
        new("effects/chip", Centred(0, 0, 28, 28), canvas => canvas.Chip(0, 0, 14, 0, Down("#FFE0A0", "#8A4A1A"))),

        new("versus/opponent", Box(0, 0, 1080, 1014), canvas => canvas.OpponentGround()) { Room = 0 },
        new("versus/player", Box(0, 826, 1080, 1094), canvas => canvas.PlayerGround()) { Room = 0 },
        new("versus/blade", Box(0, 826, 1080, 188), canvas =>
        {
            // Blade takes no position and is laid out for the whole screen, so it is drawn within
            // the full 1080 by 1920, though the picture's own box is only the strip.
            using var screen = canvas.Within(Box(0, 0, 1080, 1920));
            canvas.Blade();
        }) { Room = 80 },
        new("versus/star", Centred(0, 0, 344, 344), canvas => canvas.VersusStar(0, 0)),

        new("results/score-won", Score, canvas => canvas.ScorePlate(Score, won: true)),
        new("results/score-lost", Score, canvas => canvas.ScorePlate(Score, won: false)),
        new("results/shield", Shield, canvas => canvas.DullShield()) { Scale = .7f },
        new("results/shield-left", Shield, canvas => canvas.DullShield(SKPathOp.Intersect)) { Scale = .7f },
        new("results/shield-right", Shield, canvas => canvas.DullShield(SKPathOp.Difference)) { Scale = .7f },
        new("results/arrow", Box(-40, -272, 80, 272), canvas => canvas.Arrow(0, 0, 0)) { Scale = .7f },
    ];
}
