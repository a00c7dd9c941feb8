namespace Fortress.Painter.Art;

/// <summary>What the player is told about a field that he types into.</summary>
public enum FieldState { Idle, Focused, Filled, Right, Wrong }

/// <summary>Things that are set by hand: input fields, the boxes of a code, and toggles.</summary>
public static class FieldArt
{
    /// <summary>The well that a text is typed into.</summary>
    public static void InputField(this SKCanvas canvas, SKRect box, FieldState state, float radius = 18)
    {
        SKPath well = Round(box, radius);
        if (state is FieldState.Focused or FieldState.Wrong)
            canvas.Line(well, 16, (state == FieldState.Wrong ? Tone.Red.Top : Turquoise).Fade(.5f), blur: 8);
        canvas.Well(well, Down("#070B26", "#141F56"), 6, outline: 7);
        canvas.Line(well, 3, state switch
        {
            FieldState.Focused => Turquoise5,
            FieldState.Right => Tone.Green.Top,
            FieldState.Wrong => Tone.Red.Top,
            _ => Lapis3.Fade(.3f),
        });
    }

    /// <summary>The box of one digit; an empty one has a dash at its foot.</summary>
    public static void CodeBox(this SKCanvas canvas, SKRect box, FieldState state)
    {
        SKPath well = Round(box, 26);
        if (state == FieldState.Focused)
            canvas.Line(well, 18, Turquoise.Fade(.85f), blur: 9);
        canvas.Well(well, state == FieldState.Focused ? Down("#060A24", "#1C3F86") : Down("#060A24", "#16225C"), 9, outline: 10);
        canvas.Line(well, state switch { FieldState.Focused => 5, FieldState.Idle => 3, _ => 4 }, state switch
        {
            FieldState.Focused => Turquoise,
            FieldState.Filled => GoldMetal[1],
            FieldState.Right => Tone.Green.Top,
            FieldState.Wrong => Tone.Red.Top,
            _ => Lapis3.Fade(.35f),
        });
        if (state == FieldState.Idle)
            canvas.Fill(Round(Box(box.MidX - 16, box.Bottom - 46, 32, 7), 3.5f), Lapis3.Fade(.35f));
    }

    /// <summary>A toggle without its knob.</summary>
    public static void ToggleTrack(this SKCanvas canvas, float left, float y, bool on) =>
        canvas.Well(Round(Box(left, y - 25, 104, 50), 25), on ? Down("#1C7A3A", "#58D05A") : Down("#0A1030", "#2A3874"), 5, outline: 7);
}
