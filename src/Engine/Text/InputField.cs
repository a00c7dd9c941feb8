using System.Globalization;
using System.Text;

namespace Fortress.Engine;

/// <summary>What can be written into a field.</summary>
public enum Accepts { Everything, Digits, Address }

/// <summary>
/// A line to write in, with caret, selection and clipboard. It draws only what is written; the well around it is a picture of
/// whoever shows it.
/// </summary>
public class InputField : Control
{
    const float CaretWidth = 3;
    const float BlinkSeconds = 1.06f;
    const char Dot = '•';

    /// <summary>Of caret and selection.</summary>
    static readonly SKColor CaretColour = new(0x6F, 0xEB, 0xDD);

    readonly Text shown;
    readonly SKPaint paint = new();
    readonly TextStyle style;
    readonly TextStyle faded;
    string value = "";
    string dots = "";
    int caret;
    int anchor;
    float scroll;
    double moved;
    InputField? next;
    InputField? previous;

    public InputField(TextStyle style)
    {
        Clips = true;
        this.style = style with { AsTyped = true };
        faded = style with { Colour = style.Colour.WithAlpha(120) };
        shown = Add(new Text("", this.style) { HasCaret = true });
    }

    /// <summary>What is written in it.</summary>
    public string Value
    {
        get => value;
        set => Write(value.ReplaceLineEndings(" "), value.Length);
    }

    /// <summary>How many characters the player can write.</summary>
    public int Limit { get; set; } = 256;

    public Accepts Accepts { get; set; }

    /// <summary>Can be selected and copied, but not changed.</summary>
    public bool ReadOnly { get; set; }

    /// <summary>Shows dots, and lets nobody copy it.</summary>
    public bool Password { get; set; }

    /// <summary>What it says while nothing is written in it.</summary>
    public string Placeholder { get; set; } = "";

    /// <summary>Where Tab and Enter lead to; a field for a single character leads there by itself when it is filled.</summary>
    public InputField? Next
    {
        get => next;
        set
        {
            next = value;
            if (value is not null)
                value.previous = this;
        }
    }

    /// <summary>Whether it is written in now.</summary>
    public bool HasFocus => Stage?.Keyboard.Field == this;

    /// <summary>The text became another one, by the player or the game.</summary>
    public Action? Changed { get; set; }

    /// <summary>Enter was pressed in the last field.</summary>
    public Action? Submitted { get; set; }

    /// <summary>What is selected.</summary>
    public string Selection => value[Math.Min(caret, anchor)..Math.Max(caret, anchor)];

    /// <summary>Lets the player write in it.</summary>
    public void Focus()
    {
        Stage!.Keyboard.Field = this;
        Move(value.Length, Limit == 1 ? 0 : null);
    }

    protected internal override void Click(SKPoint at)
    {
        if (!HasFocus)
            Focus();
        if (Limit != 1)
            Move(CaretNear(at.X));
    }

    protected internal override bool Drags(SKPoint way) => Math.Abs(way.X) > Math.Abs(way.Y);

    protected internal override void DragBegin()
    {
        Focus();
        anchor = -1;
    }

    protected internal override void Drag(SKPoint at, SKPoint way)
    {
        if (anchor < 0)
            anchor = CaretNear(at.X - way.X);
        Move(CaretNear(at.X), anchor);
    }

    /// <summary>Puts letters in place of the selection, as many as are allowed and fit in.</summary>
    internal void Type(string text)
    {
        if (ReadOnly)
            return;
        (int from, int to) = (Math.Min(caret, anchor), Math.Max(caret, anchor));
        var typed = new StringBuilder();
        foreach (Rune letter in Persian.Clean(text).EnumerateRunes())
        {
            string? allowed = Allowed(letter);
            int length = value.Length - (to - from) + typed.Length + (allowed?.Length ?? 0);
            if (length > Limit)
                break;
            typed.Append(allowed);
        }
        if (typed.Length == 0)
            return;
        Write(value[..from] + typed + value[to..], from + typed.Length);
        if (Limit == 1 && next is not null)
            next.Focus();
    }

    /// <summary>Does what a key asks for; false when it has no use for it.</summary>
    internal bool Press(KeyPress press)
    {
        // In a text that runs from right to left, the next letter is the one on the left.
        switch (press.Key)
        {
            case Key.Left or Key.Right when caret != anchor && !press.Shift:
                Move((press.Key == Key.Right) == RunsFromRight ? Math.Min(caret, anchor) : Math.Max(caret, anchor));
                return true;
            case Key.Left or Key.Right:
                Move((press.Key == Key.Right) == RunsFromRight ? Before(caret) : After(caret), press.Shift ? anchor : null);
                return true;
            case Key.Home:
                Move(0, press.Shift ? anchor : null);
                return true;
            case Key.End:
                Move(value.Length, press.Shift ? anchor : null);
                return true;
            case Key.Back when value.Length == 0 && previous is not null:
                previous.Focus();
                return true;
            case Key.Back:
                // One letter of a joined pair goes, not both.
                Erase(caret > 1 && char.IsSurrogatePair(value, caret - 2) ? caret - 2 : caret - 1);
                return true;
            case Key.Delete:
                Erase(After(caret));
                return true;
            case Key.A when press.Control:
                Move(value.Length, 0);
                return true;
            case Key.C or Key.X when press.Control:
                if (Password || caret == anchor)
                    return true;
                Stage!.Keyboard.Clipboard.Write(Selection);
                if (press.Key == Key.X)
                    Erase(caret);
                return true;
            case Key.V when press.Control:
                Type(Stage!.Keyboard.Clipboard.Read());
                return true;
            case Key.Tab when (press.Shift ? previous : next) is InputField other:
                other.Focus();
                return true;
            case Key.Enter when next is not null:
                next.Focus();
                return true;
            case Key.Enter:
                Submitted?.Invoke();
                return true;
            case Key.Escape:
                Stage!.Keyboard.Field = null;
                return true;
            default:
                return false;
        }
    }

    protected override void Draw(SKCanvas canvas, float opacity)
    {
        Arrange();
        if (!HasFocus)
            return;

        float half = style.Size * .7f;
        if (caret != anchor)
        {
            paint.Color = CaretColour.WithAlpha((byte)(90 * opacity));
            foreach ((float left, float right) in shown.Covered(LettersBefore(Math.Min(caret, anchor)), LettersBefore(Math.Max(caret, anchor))))
                canvas.DrawRect(new SKRect(Math.Max(0, left + shown.X), Height / 2 - half, Math.Min(Width, right + shown.X), Height / 2 + half), paint);
        }
        if ((Stage!.Clock.Now - moved) % BlinkSeconds < BlinkSeconds / 2)
        {
            float x = Math.Clamp(shown.X + CaretAt(caret), CaretWidth / 2, Width - CaretWidth / 2);
            paint.Color = CaretColour.WithAlpha((byte)(255 * opacity));
            canvas.DrawRect(SKRect.Create(x - CaretWidth / 2, Height / 2 - half, CaretWidth, 2 * half), paint);
        }
    }

    /// <summary>Shows the text or the placeholder, moved so that the caret can be seen in a text that is too long.</summary>
    void Arrange()
    {
        bool isEmpty = value.Length == 0;
        shown.Style = isEmpty ? faded : style;
        shown.Value = isEmpty ? Placeholder : Password ? dots : value;

        float start = style.Align switch { Align.Left => 0, Align.Middle => Width / 2, _ => Width };
        SKRect extent = shown.Extent;
        (float leftmost, float rightmost) = (Width - start - extent.Right, -start - extent.Left);
        if (extent.Width <= Width)
            scroll = 0;
        else if (!HasFocus)
            scroll = RunsFromRight ? leftmost : rightmost;
        else
            scroll = Math.Clamp(scroll, leftmost, rightmost);

        if (HasFocus)
        {
            float at = start + scroll + CaretAt(caret);
            scroll += at < 0 ? -at : at > Width ? Width - at : 0;
        }
        shown.At = (start + scroll, Height / 2);
    }

    void Write(string text, int caret)
    {
        text = Persian.Clean(text);
        bool isNew = text != value;
        value = text;
        dots = new string(Dot, LettersBefore(value.Length));
        Move(caret);
        if (isNew)
            Changed?.Invoke();
    }

    void Move(int to, int? from = null)
    {
        caret = Math.Clamp(to, 0, value.Length);
        anchor = from is int fixedEnd ? Math.Clamp(fixedEnd, 0, value.Length) : caret;
        moved = Stage?.Clock.Now ?? 0;
    }

    /// <summary>Erases the selection, or else what lies between the caret and another place.</summary>
    void Erase(int other)
    {
        if (ReadOnly)
            return;
        if (caret != anchor)
            other = anchor;
        (int from, int to) = (Math.Max(0, Math.Min(caret, other)), Math.Max(caret, other));
        Write(value.Remove(from, to - from), from);
    }

    bool RunsFromRight => !Password && Persian.IsWrittenIn(value);

    string? Allowed(Rune letter) => Accepts switch
    {
        _ when letter.Value == '\n' => null,
        Accepts.Digits => Rune.IsDigit(letter) ? Latin(letter) : null,
        Accepts.Address => Rune.IsDigit(letter) ? Latin(letter) : letter.Value is > ' ' and <= '~' ? letter.ToString() : null,
        _ => letter.ToString(),
    };

    /// <summary>Codes and addresses hold Latin digits, whatever the keyboard writes.</summary>
    static string Latin(Rune digit) => ((int)Rune.GetNumericValue(digit)).ToString(CultureInfo.InvariantCulture);

    int After(int at) => at >= value.Length ? at : at + StringInfo.GetNextTextElementLength(value, at);

    int Before(int at) => StringInfo.ParseCombiningCharacters(value).LastOrDefault(start => start < at);

    /// <summary>The text on the screen counts letters, where a string may count halves of them.</summary>
    int LettersBefore(int at)
    {
        int letters = 0;
        foreach (char one in value.AsSpan(0, at))
            letters += char.IsLowSurrogate(one) ? 0 : 1;
        return letters;
    }

    float CaretAt(int at) => value.Length == 0 ? 0 : shown.CaretAt(LettersBefore(at));

    int CaretNear(float x)
    {
        Arrange();
        if (x < shown.X + shown.Extent.Left || x > shown.X + shown.Extent.Right)
            return x < shown.X + shown.Extent.Left == RunsFromRight ? value.Length : 0;
        int best = 0;
        for (int at = 0; ; at = After(at))
        {
            if (Math.Abs(CaretAt(at) + shown.X - x) < Math.Abs(CaretAt(best) + shown.X - x))
                best = at;
            if (at >= value.Length)
                return best;
        }
    }
}
