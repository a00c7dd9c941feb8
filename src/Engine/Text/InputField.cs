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
    const float BlinkSeconds = 1.06f;

    /// <summary>Taps that follow each other as fast and as close as this select a word, then all.</summary>
    const float DoubleClickSeconds = .5f, DoubleClickReach = 20;
    const char Dot = '•';

    readonly InputLine line;
    string value = "";
    string dots = "";
    int caret;
    int anchor;
    double moved;
    int taps;
    (double Time, float X) tapped = (double.NegativeInfinity, 0);
    (int From, int To) held;
    InputField? next;
    InputField? previous;

    public InputField(TextStyle style) => line = Add(new InputLine(style));

    /// <summary>What is written in it.</summary>
    public string Value
    {
        get => value;
        set => Write(value.ReplaceLineEndings(" "), value.Length);
    }

    /// <summary>How many characters the player can write.</summary>
    public int Limit { get; set; } = 256;

    public Accepts Accepts { get; set; }

    /// <summary>
    /// As in a form with a place for each letter: what is written takes the place of what stood there, and what fills the field
    /// takes the place of all.
    /// </summary>
    public bool Overwrites { get; init; }

    /// <summary>How much of the field beside the letters stays free; a tap there counts as well.</summary>
    public (float Left, float Right) Margin { get; init; }

    /// <summary>Can be selected and copied, but not changed.</summary>
    public bool ReadOnly { get; set; }

    /// <summary>Shows dots, and lets nobody copy it.</summary>
    public bool Password { get; set; }

    /// <summary>What it says while nothing is written in it.</summary>
    public string Placeholder { get; set; } = "";

    /// <summary>Where Tab leads to, and Enter if nobody listens to <see cref="Submitted"/>.</summary>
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

    /// <summary>Nothing of what was written may stand in it.</summary>
    public Action? Refused { get; set; }

    /// <summary>Enter was pressed.</summary>
    public Action? Submitted { get; set; }

    /// <summary>Behind how many characters the next one is written.</summary>
    public int Caret => Math.Min(caret, anchor);

    /// <summary>Whether the caret is to be seen: it blinks.</summary>
    public bool ShowsCaret => HasFocus && (Stage!.Clock.Now - moved) % BlinkSeconds < BlinkSeconds / 2;

    /// <summary>What is selected.</summary>
    public string Selection => value[Math.Min(caret, anchor)..Math.Max(caret, anchor)];

    /// <summary>Lets the player write in it, at the end.</summary>
    public void Focus() => Select(value.Length, value.Length);

    /// <summary>Lets the player write in place of a part of the text.</summary>
    public void Select(int from, int to)
    {
        Stage!.Keyboard.Field = this;
        Move(to, from);
    }

    // A mouse selects from the very letter on which it went down.
    protected internal override bool Catches => true;

    protected internal override void PointerDown(SKPoint at)
    {
        bool isNext = HasFocus && Stage!.Clock.Now - tapped.Time < DoubleClickSeconds && Math.Abs(at.X - tapped.X) < DoubleClickReach;
        taps = isNext ? taps + 1 : 1;
        tapped = (Stage!.Clock.Now, at.X);

        held = HasFocus && Stage.Keyboard.HoldsShift ? (anchor, anchor) : Tapped(at);
        Stage.Keyboard.Field = this;
        Drag(at, default);
    }

    protected internal override void Drag(SKPoint at, SKPoint way)
    {
        (int from, int to) = Tapped(at);
        if (from < held.From)
            Move(from, held.To);
        else
            Move(Math.Max(to, held.To), held.From);
    }

    /// <summary>Puts letters in place of the selection, as many as are allowed and fit in.</summary>
    internal void Type(string text)
    {
        if (ReadOnly)
            return;
        string[] allowed = [.. Persian.Clean(text).EnumerateRunes().Select(Allowed).OfType<string>()];
        if (allowed.Length == 0 && !string.IsNullOrWhiteSpace(text))
            Refused?.Invoke();
        (int from, int to) = (Math.Min(caret, anchor), Math.Max(caret, anchor));
        if (Overwrites)
            (from, to) = allowed.Length >= Limit ? (0, value.Length) : (from, Math.Clamp(from + allowed.Length, to, value.Length));

        var typed = new StringBuilder();
        foreach (string letter in allowed)
        {
            if (value.Length - (to - from) + typed.Length + letter.Length > Limit)
                break;
            typed.Append(letter);
        }
        if (typed.Length > 0)
            Write(value[..from] + typed + value[to..], from + typed.Length);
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
                bool isBack = (press.Key == Key.Right) == RunsFromRight;
                Move(press.Control ? WordEnd(isBack) : isBack ? Before(caret) : After(caret), press.Shift ? anchor : null);
                return true;
            case Key.Home:
                Move(0, press.Shift ? anchor : null);
                return true;
            case Key.End:
                Move(value.Length, press.Shift ? anchor : null);
                return true;
            case Key.Back or Key.Delete when press.Control:
                Erase(WordEnd(isBack: press.Key == Key.Back));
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
                other.Select(0, other.value.Length);
                return true;
            case Key.Enter when Submitted is not null:
                Submitted();
                return true;
            case Key.Enter:
                next?.Focus();
                return true;
            case Key.Escape:
                Stage!.Keyboard.Field = null;
                return true;
            default:
                return false;
        }
    }

    protected override void Draw(SKCanvas canvas, float opacity) => Arrange();

    void Arrange()
    {
        (line.X, line.Size) = (Margin.Left, (Width - Margin.Left - Margin.Right, Height));
        line.Show(value.Length == 0 ? Placeholder : Password ? dots : value, isFaded: value.Length == 0, RunsFromRight);
        line.Follow(HasFocus ? (LettersBefore(anchor), LettersBefore(caret)) : null, ShowsCaret);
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

    /// <summary>The end of the word that the caret stands in or before; backwards, the beginning of that which it stands in or behind.</summary>
    int WordEnd(bool isBack)
    {
        int at = caret;
        for (bool inWord = false; isBack ? at > 0 : at < value.Length; at += isBack ? -1 : 1)
        {
            bool isLetter = IsOfWord(isBack ? at - 1 : at);
            if (inWord && !isLetter)
                break;
            inWord = isLetter;
        }
        return at;
    }

    /// <summary>What a tap means: a place between letters, the second a word, the third all.</summary>
    (int From, int To) Tapped(SKPoint at)
    {
        int near = CaretNear(at.X - line.X);
        if (taps == 1)
            return (near, near);
        if (taps > 2)
            return (0, value.Length);
        (int from, int to) = (near, near);
        while (from > 0 && IsOfWord(from - 1))
            from--;
        while (to < value.Length && IsOfWord(to))
            to++;
        return (from, to);
    }

    /// <summary>Nobody learns where the words of a password end. A joiner without width stands within Persian words.</summary>
    bool IsOfWord(int at) => Password || value[at] is '\u200C' or '_' || char.IsLetterOrDigit(value[at]) || char.IsSurrogate(value[at])
        || char.GetUnicodeCategory(value[at]) == UnicodeCategory.NonSpacingMark;

    /// <summary>The text on the screen counts letters, where a string may count halves of them.</summary>
    int LettersBefore(int at)
    {
        int letters = 0;
        foreach (char one in value.AsSpan(0, at))
            letters += char.IsLowSurrogate(one) ? 0 : 1;
        return letters;
    }

    /// <summary>The place between letters that is nearest to a point of the line.</summary>
    int CaretNear(float x)
    {
        Arrange();
        if (x < line.Left || x > line.Right)
            return x < line.Left == RunsFromRight ? value.Length : 0;
        int best = 0;
        for (int at = 0; ; at = After(at))
        {
            if (Math.Abs(line.CaretAt(LettersBefore(at)) - x) < Math.Abs(line.CaretAt(LettersBefore(best)) - x))
                best = at;
            if (at >= value.Length)
                return best;
        }
    }
}
