/*
 * Lists the parts of forms and of the sign-in pages. Fields and code boxes are made from the
 * values of FieldState, so a new state gets its pictures, and its names through Name, without a
 * change here.
 */
namespace Fortress.Painter.Sets;

/// <summary>Things that are set by hand: input fields, boxes of a code, toggles and check boxes.</summary>
public static class FieldSet
{
    static readonly SKRect Input = Box(0, 0, 300, 90);
    static readonly SKRect Code = Box(0, 0, 134, 164);
    /// <summary>
    /// Height 10, radius 5 and slice 5 belong together: the ends are half circles, and only the
    /// straight part between them stretches.
    /// </summary>
    static readonly SKRect Way = Box(0, 0, 210, 10);

    /// <summary>
    /// Filled has no input field picture, but it does have a code box.
    /// </summary>
    public static IEnumerable<Picture> All =>
    [
        .. from state in Enum.GetValues<FieldState>()
           where state != FieldState.Filled
           select new Picture($"fields/{Name(state)}", Input, canvas => canvas.InputField(Input, state, radius: 22))
           {
               // 28 is more than the radius of 22, so the whole curve lies in the unstretched
               // corner.
               Slice = Slice.Corners(28),
           },
        .. from state in Enum.GetValues<FieldState>()
           select new Picture($"fields/code-{Name(state)}", Code, canvas => canvas.CodeBox(Code, state)),
        new("sign-in/letter", Box(-200, -120, 400, 250), canvas => canvas.Letter()) { Room = 90 },
        new("sign-in/lock-and-key", Box(-200, -130, 400, 250), canvas => canvas.LockAndKey()) { Room = 90 },
        new("sign-in/step-now", Centred(0, 0, 76, 76), canvas => canvas.MetalDisc(0, 0, 38, GoldMetal)),
        new("sign-in/step-next", Centred(0, 0, 60, 60), canvas => canvas.Solid(Circle(0, 0, 30), Down("#3A4A8A", "#1A2660"))),
        new("sign-in/way-done", Way, canvas => canvas.Solid(Round(Way, 5), "#58D05A", 5)) { Slice = Slice.Ends(5) },
        new("sign-in/way-next", Way, canvas => canvas.Solid(Round(Way, 5), "#24336E", 5)) { Slice = Slice.Ends(5) },
        new("switches/on", Box(0, 0, 104, 50), canvas => canvas.ToggleTrack(0, 25, on: true)),
        new("switches/off", Box(0, 0, 104, 50), canvas => canvas.ToggleTrack(0, 25, on: false)),
        new("switches/knob", Box(0, 0, 52, 52), canvas => canvas.MetalDisc(26, 26, 26, GoldMetal)),
    ];

    static string Name(FieldState state) => state.ToString().ToLowerInvariant();
}
