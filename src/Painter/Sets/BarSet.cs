/*
 * Lists the stretchable parts of bars and pills, one picture per tone where the colour varies.
 * Each shape's box is a shared field, used both as the picture's box and for the drawing, so the
 * two can't drift apart.
 */
namespace Fortress.Painter.Sets;

/// <summary>Bars, counters and chips. All are stretched between their round ends.</summary>
public static class BarSet
{
    /// <summary>
    /// Slice.Ends gets half the height of the box, here 20 of 40, so that the round ends stay
    /// whole. Change a height and its slice together.
    /// </summary>
    static readonly SKRect Bar = Box(0, 0, 320, 40);
    static readonly SKRect Counter = Box(0, 0, 300, 62);
    static readonly SKRect Chip = Box(0, 0, 180, 48);
    static readonly SKRect Dark = Box(0, 0, 270, 100);
    static readonly SKRect Time = Box(0, 0, 400, 120);

    /// <summary>
    /// Fillings and ghost are drawn 3 smaller than the well but keep its full box, so they line up
    /// when laid over it.
    /// </summary>
    public static IEnumerable<Picture> All =>
    [
        new("bars/well", Bar, canvas => canvas.BarWell(Bar)) { Slice = Slice.Ends(20) },
        .. Tone.All.Select(tone => new Picture($"bars/{tone.Name}", Bar, canvas => canvas.BarFilling(Bar.Grown(-3), tone))
        {
            Slice = Slice.Ends(20),
        }),
        new("bars/ghost", Bar, canvas => canvas.BarGhost(Bar.Grown(-3))) { Slice = Slice.Ends(20) },
        .. Tone.All.Select(tone => new Picture($"bars/arrow-{tone.Name}", Centred(0, 0, 46, 50), canvas => canvas.UpgradeArrow(0, 0, tone)) { Scale = 1.5f }),
        new("pills/counter", Counter, canvas => canvas.CounterWell(Counter)) { Slice = Slice.Ends(31) },
        new("pills/chip", Chip, canvas => canvas.Chip(Chip, "", 0, White)) { Slice = Slice.Ends(24) },
        new("pills/dark", Dark, canvas => canvas.DarkPill(Dark)) { Slice = Slice.Ends(50) },
        new("pills/time", Time, canvas => canvas.TimeStrip(Time)) { Slice = Slice.Ends(60) },
    ];
}
