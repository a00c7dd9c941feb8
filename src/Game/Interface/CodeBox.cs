namespace Fortress.Game;

/// <summary>
/// Six boxes for the code that came by mail. They fill from the left, one by one or all at once from the clipboard.
/// </summary>
public sealed class CodeBox : SceneObject
{
    const int Digits = 6;
    const float BoxWidth = 134, BoxHeight = 164, Step = 148;
    const float ShakeSeconds = .26f, EmptySeconds = .03f;

    /// <summary>All that is written stands here; the boxes only show it.</summary>
    readonly InputField code;
    readonly Place[] places;
    (string Code, double Time) refused = ("", 0);
    bool accepted;

    public CodeBox()
    {
        Size = (Step * (Digits - 1) + BoxWidth, BoxHeight);
        code = Add(new InputField(TextStyle.Number(98, 0))
        {
            Limit = Digits,
            Accepts = Accepts.Digits,
            Overwrites = true,
            Opacity = 0,
            Changed = () => Changed?.Invoke(),
            Submitted = () => Submitted?.Invoke(),
        });
        places = [.. Enumerable.Range(0, Digits).Select(place => Add(new Place { At = (place * Step, 0), Tapped = () => Tap(place) }))];
    }

    /// <summary>The digits written so far, from the left.</summary>
    public string Value => code.Value;

    public bool IsComplete => Value.Length == Digits;

    /// <summary>Another code stands in the boxes, or none any more.</summary>
    public Action? Changed { get; set; }

    /// <summary>Enter was pressed.</summary>
    public Action? Submitted { get; set; }

    public void Focus() => code.Focus();

    /// <summary>It was the right one: all boxes turn green, and take nothing more.</summary>
    public void Accept() => accepted = code.ReadOnly = true;

    /// <summary>It was a wrong one: the boxes turn red, shake and empty themselves for the next try.</summary>
    public void Refuse()
    {
        refused = (Value, Stage!.Clock.Now);
        Empty();
        this.Shake(12, ShakeSeconds);
        Focus();
    }

    /// <summary>Empties the boxes for a new code.</summary>
    public void Empty()
    {
        accepted = code.ReadOnly = false;
        code.Value = "";
    }

    protected override void Draw(SKCanvas canvas, float opacity)
    {
        double emptied = Math.Max(0, (Stage!.Clock.Now - refused.Time - ShakeSeconds) / EmptySeconds);
        int leaving = Value.Length > 0 ? 0 : Math.Max(0, refused.Code.Length - (int)emptied);
        for (int i = 0; i < Digits; i++)
        {
            string digit = i < leaving ? refused.Code[i].ToString() : i < Value.Length ? Value[i].ToString() : "";
            FieldState state = accepted ? FieldState.Right
                : leaving > 0 ? i < leaving ? FieldState.Wrong : FieldState.Idle
                : code.HasFocus && i == code.Caret ? FieldState.Focused
                : digit.Length > 0 ? FieldState.Filled
                : FieldState.Idle;
            places[i].Show(digit, state, hasCaret: state == FieldState.Focused && digit.Length == 0 && code.ShowsCaret);
        }
    }

    void Tap(int place) => code.Select(place, place + 1);

    sealed class Place : Control
    {
        readonly Well well = new("fields/code-");
        readonly Text digit = new("", TextStyle.Number(98, 0) with { AsTyped = true }) { At = (BoxWidth / 2, BoxHeight / 2) };
        readonly Caret caret = new() { Size = (6, 84), Middle = (BoxWidth / 2, BoxHeight / 2) };

        public Place()
        {
            Size = well.Size = (BoxWidth, BoxHeight);
            Add(well);
            Add(digit);
            Add(caret);
        }

        public required Action Tapped { get; init; }

        public void Show(string text, FieldState state, bool hasCaret)
        {
            digit.Value = text;
            well.State = state;
            caret.Active = hasCaret;
        }

        protected override void PointerDown(SKPoint at) => Tapped();
    }

    sealed class Caret : SceneObject
    {
        readonly SKPaint paint = new() { Color = Palette.Turquoise };

        protected override void Draw(SKCanvas canvas, float opacity) => canvas.DrawRect(Box, paint);
    }
}
