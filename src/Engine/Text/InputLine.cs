namespace Fortress.Engine;

/// <summary>
/// What one sees in a field: its letters, what of them is selected, and the caret. Places in the text are told by the number of letters
/// before them.
/// </summary>
sealed class InputLine : SceneObject
{
    const float CaretWidth = 3;

    /// <summary>Of caret and selection.</summary>
    static readonly SKColor CaretColour = new(0x6F, 0xEB, 0xDD);

    readonly Text text;
    readonly SKPaint paint = new();
    readonly TextStyle style;
    readonly TextStyle faded;
    bool isEmpty, runsFromRight, showsCaret;
    (int Anchor, int Caret)? writing;
    float scroll;

    public InputLine(TextStyle style)
    {
        this.style = style with { AsTyped = true };
        faded = style with { Colour = style.Colour.WithAlpha(120) };
        Clips = true;
        text = Add(new Text("", this.style) { HasCaret = true });
    }

    /// <summary>The ends of what is written.</summary>
    public float Left => text.X + text.Extent.Left;
    public float Right => text.X + text.Extent.Right;

    /// <param name="isFaded">Nothing is written yet, and the text only says what belongs here.</param>
    public void Show(string value, bool isFaded, bool runsFromRight)
    {
        (isEmpty, this.runsFromRight) = (isFaded, runsFromRight);
        text.Style = isFaded ? faded : style;
        text.Value = value;
    }

    /// <summary>Moves a text that is too long so that the caret can be seen.</summary>
    /// <param name="writing">Where the selection begins, and where the caret stands; null while nobody writes here.</param>
    public void Follow((int Anchor, int Caret)? writing, bool showsCaret)
    {
        (this.writing, this.showsCaret) = (writing, showsCaret);
        float start = style.Align switch { Align.Left => 0, Align.Middle => Width / 2, _ => Width };
        SKRect extent = text.Extent;
        (float leftmost, float rightmost) = (Width - start - extent.Right, -start - extent.Left);
        if (extent.Width <= Width)
            scroll = 0;
        else if (writing is null)
            scroll = runsFromRight ? leftmost : rightmost;
        else
            scroll = Math.Clamp(scroll, leftmost, rightmost);

        text.At = (start + scroll, Height / 2);
        if (writing is not (_, int caret))
            return;
        float at = CaretAt(caret);
        scroll += at < 0 ? -at : at > Width ? Width - at : 0;
        text.X = start + scroll;
    }

    public float CaretAt(int letters) => text.X + (isEmpty ? 0 : text.CaretAt(letters));

    protected override void Draw(SKCanvas canvas, float opacity)
    {
        if (writing is not (int anchor, int caret))
            return;
        float half = style.Size * .7f;
        int state = canvas.Save();
        canvas.ClipRect(Box);
        if (caret != anchor)
        {
            paint.Color = CaretColour.WithAlpha((byte)(90 * opacity));
            foreach ((float left, float right) in text.Covered(Math.Min(caret, anchor), Math.Max(caret, anchor)))
                canvas.DrawRect(new SKRect(left + text.X, Height / 2 - half, right + text.X, Height / 2 + half), paint);
        }
        if (showsCaret)
        {
            float x = Math.Clamp(CaretAt(caret), CaretWidth / 2, Width - CaretWidth / 2);
            paint.Color = CaretColour.WithAlpha((byte)(255 * opacity));
            canvas.DrawRect(SKRect.Create(x - CaretWidth / 2, Height / 2 - half, CaretWidth, 2 * half), paint);
        }
        canvas.RestoreToCount(state);
    }
}
