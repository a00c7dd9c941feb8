namespace Fortress.Game.Sound;

/// <summary>
/// How the music goes: the signs of a beat, where a bar is strong, and the rhythms that its tunes are made of. One sign is a
/// sixteenth: x begins a note, - holds it, . is silence.
/// </summary>
/// <param name="Ends">For the last bar of a tune.</param>
sealed record Meter(int Beat, int[] Strong, string[] Rhythms, string[] Ends)
{
    public int Bar => Ends[0].Length;

    public static readonly IReadOnlyDictionary<string, Meter> All = new Dictionary<string, Meter>
    {
        ["4/4"] = new(4, [0, 8],
            [
                "x---x---x---x---", "x-----x-x---x---", "x---x-x-x---x---", "x-x-x---x-------", "x-------x---x---",
                "x-----x-x-------", "x---x-x-x-x-x---", "x--x--x-x---x---", "x-x-x-x-x---x---",
            ],
            ["x-------x---....", "x-----------....", "x---x---x-----..", "x-x-x---x-----.."]),

        // Two bars of three beats each.
        ["3/4"] = new(4, [0, 12],
            [
                "x---x---x---x-------x---", "x-------x---x---x-x-x---", "x-----x-x---x-------x---",
                "x---x-x-x-x-x-------x---", "x---x---x---x-----x-x---",
            ],
            ["x-------x---x-------....", "x---x---x---x-------....", "x-x-x---x---x-----------"]),

        // The dance: two bars of two beats with three parts each.
        ["6/8"] = new(6, [0, 12],
            [
                "x---x-x---x-x-x-x-x---x-", "x---x-x---x-x-----x-x-x-", "x-x-x-x---x-x-----x-----", "x-----x-x-x-x---x-x-----",
                "x---x-x-x-x-x---x-x---x-", "x-----x---x-x-x-x-x---x-", "x---x-x-----x---x-x-----",
            ],
            ["x---x-x-----x-----......", "x-x-x-x---x-x---------..", "x---x-x---x-x-----......"]),

        // Limping: two short beats and a long one.
        ["7/8"] = new(4, [0, 8],
            ["x---x---x-----", "x-x-x---x---x-", "x---x-x-x-x-x-", "x-------x---x-", "x-x-x-x-x-----"],
            ["x---x---......", "x-------x-----", "x-x-x---x---.."]),
    };
}
