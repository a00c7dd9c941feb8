/*
 * Makes the pictures of panels, ribbons, tabs and chest slots from two tables and a few fixed
 * boxes. All walks the tables, pairs each ribbon size with its own tones, and adds one slot for
 * each value of SlotState. Each lambda draws into the box that its Picture was given, and most
 * pictures carry a slice that says which borders stay as they are when a screen stretches them.
 */
namespace Fortress.Painter.Sets;

/// <summary>Panels, plates, ribbons and tabs. Each has the size that the screens use most, so that its tile work is seldom stretched.</summary>
public static class PanelSet
{
    /// <summary>Panels in a golden frame.</summary>
    static readonly (string Name, float Width, float Height, float Radius, Ink? Ink, float Frame)[] Panels =
    [
        ("page", 1008, 1740, 48, Down("#33509F", "#0E1642"), 8),
        ("window", 984, 1290, 48, Down("#33509F", "#0E1642"), 8),
        ("pop-up", 860, 560, 40, null, 6),
        ("pop-up-purple", 860, 560, 40, Down("#7A2FB0", "#2C0F5E"), 6),
        ("box", 500, 190, 30, null, 5),
        ("box-purple", 500, 190, 30, Down("#7A2FB0", "#2C0F5E"), 5),
        ("strip", 1024, 176, 36, null, 5),
        ("deck", 1048, 256, 26, Down("#3A6AE0", "#16307E"), 5),
        ("card", 286, 600, 34, Down("#4C79E8", "#182C78"), 5),
        ("reward", 286, 214, 32, Down("#2E4AA8", "#101A4E"), 5),
        ("score", 860, 160, 44, null, 5),
    ];

    /// <summary>Height of the ribbons in their two sizes, and their tones.</summary>
    static readonly (string Folder, float Width, float Height, Tone[] Tones)[] Ribbons =
    [
        ("ribbons", 520, 84, [Tone.Red, Tone.Blue, Tone.Purple, Tone.Slate]),
        ("ribbons-large", 640, 132, [Tone.Red, Tone.Blue, Tone.Purple, Tone.Gold]),
    ];

    static readonly SKRect Menu = Box(0, 0, 520, 490);
    static readonly SKRect Plain = Box(0, 0, 420, 206);
    /// <summary>
    /// Both states of a tab share this box and the same slice of 28, so choosing a tab does not
    /// change its size.
    /// </summary>
    static readonly SKRect Tab = Box(0, 0, 500, 92);
    /// <summary>
    /// Shared by the slots of all states. They have no slice, so this is the size to draw them in.
    /// </summary>
    static readonly SKRect Slot = Box(0, 0, 246, 322);

    /// <summary>
    /// Slot names are the enum names in lower case, so renaming a SlotState renames its picture,
    /// and a new state adds one.
    /// </summary>
    public static IEnumerable<Picture> All =>
    [
        .. Panels.Select(panel => new Picture($"panels/{panel.Name}", Box(0, 0, panel.Width, panel.Height),
            canvas => canvas.Panel(Box(0, 0, panel.Width, panel.Height), panel.Radius, panel.Ink, panel.Frame))
        {
            // The slice reaches 4 beyond the rounding, so that no part of the curve is stretched:
            // "page" with a radius of 48 keeps 52 at each side.
            Slice = Slice.Corners(panel.Radius + 4),
        }),
        .. from size in Ribbons
           from tone in size.Tones
           select new Picture($"{size.Folder}/{tone.Name}", Centred(0, 0, size.Width, size.Height),
               canvas => canvas.Ribbon(0, 0, size.Width, size.Height, "", tone))
           {
               // Room and ends grow with the ribbon: a height of 84 gives 84 and 26.88, a height
               // of 132 gives 132 and 42.24.
               Room = size.Height,
               Slice = Slice.Ends(size.Height * .32f),
           },
        new("panels/menu", Menu, canvas => canvas.MenuPanel(Menu)) { Slice = new Slice(52, 52, 120, 52) },
        new("panels/plain", Plain, canvas => canvas.PlainPlate(Plain)) { Slice = Slice.Corners(38) },
        new("panels/gold-line", Box(0, 0, 1080, 9), canvas => canvas.GoldLine(0)) { Room = 0, Slice = new Slice(8, 1, 8, 1) },
        new("tabs/chosen", Tab, canvas => canvas.Tab(Tab, chosen: true)) { Slice = Slice.Corners(28) },
        new("tabs/other", Tab, canvas => canvas.Tab(Tab, chosen: false)) { Slice = Slice.Corners(28) },
        .. from state in Enum.GetValues<SlotState>()
           select new Picture($"slots/{state.ToString().ToLowerInvariant()}", Slot, canvas => canvas.ChestSlot(Slot, state)),
    ];
}
