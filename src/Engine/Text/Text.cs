namespace Fortress.Engine;

/// <summary>
/// Words on the screen: Persian from right to left, with tags for colour, size, line breaks and pictures. Without a size it
/// stands at its place as its style aligns it; in a box it shrinks to fit.
/// </summary>
public class Text(string value, TextStyle style) : SceneObject
{
    readonly TextPicture picture = new();
    TextLayout? layout;
    (string Value, TextStyle Style, SKRect Box, bool Wraps, bool FromTop) shaped;
    bool isNew;

    /// <summary>The stored text with its tags.</summary>
    public string Value { get; set; } = value;

    public TextStyle Style { get; set; } = style;

    /// <summary>The one colour of its letters.</summary>
    public SKColor Colour
    {
        get => Style.Colour;
        set
        {
            if (value != Style.Colour || Style.Letters is not null)
                Style = Style with { Colour = value, Letters = null };
        }
    }

    /// <summary>The colour around its letters.</summary>
    public SKColor Edge
    {
        set
        {
            if (value != Style.Edge)
                Style = Style with { Edge = value };
        }
    }

    /// <summary>Whether a line that is too long for the box goes on below.</summary>
    public bool Wraps { get; set; }

    /// <summary>Whether the first line stands at the top of the box, instead of all lines in its middle.</summary>
    public bool FromTop { get; set; }

    /// <summary>What the letters cover, seen from the object: to place something beside or below them.</summary>
    public SKRect Extent => Layout.Extent;

    /// <summary>What can be read from left to right, line by line.</summary>
    public string Seen => Layout.Seen;

    /// <summary>Whether some of its letters find no room.</summary>
    public bool IsCut => Layout.IsCut;

    /// <summary>Whether <see cref="CaretAt"/> and <see cref="Covered"/> are going to be asked.</summary>
    internal bool HasCaret { get; init; }

    /// <summary>Where the caret stands behind so many letters, seen from the object.</summary>
    internal float CaretAt(int letters) => Layout.CaretAt(letters);

    /// <summary>From where to where a stretch of letters reaches: several pieces, where directions are mixed.</summary>
    internal IEnumerable<(float Left, float Right)> Covered(int from, int to) => Layout.Covered(from, to);

    TextLayout Layout
    {
        get
        {
            var wanted = (Value, Style, Box, Wraps, FromTop);
            if (layout is null || wanted != shaped)
            {
                Free();
                layout = new TextLayout(Value, Style, Box, Wraps, FromTop, HasCaret);
                shaped = wanted;
                isNew = true;
            }
            return layout;
        }
    }

    protected override void Prepare(Textures textures)
    {
        foreach (string name in Style.Pictures)
            _ = textures[name];
    }

    protected override void Draw(SKCanvas canvas, float opacity)
    {
        if (Value.Length == 0 || canvas.QuickReject(Layout.Lettering.Reach))
            return;

        // A number that runs up is another one in each frame; only what stays is worth a picture.
        if (isNew)
            Layout.Lettering.Draw(canvas, opacity);
        else
            picture.Draw(canvas, Layout.Lettering, opacity);
        isNew = false;
        if (Stage is not null)
            Layout.DrawPictures(canvas, Stage.Textures, opacity);
    }

    protected override void Free()
    {
        picture.Dispose();
        layout?.Dispose();
        layout = null;
    }
}
