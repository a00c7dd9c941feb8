namespace Fortress.Game;

/// <summary>
/// A well to write in. Its line is turquoise while it is written in, red when what stands in it was refused, green when it was
/// accepted.
/// </summary>
public sealed class InputBox : SceneObject
{
    /// <summary>Free on both sides of the letters, and between them and the icon.</summary>
    const float Beside = 26;
    const float IconSize = 62;

    readonly Well well;
    (string Value, bool IsRight)? judged;

    /// <param name="width">Of the well.</param>
    /// <param name="height">Of the well.</param>
    /// <param name="size">Of the letters.</param>
    /// <param name="placeholder">What it says while it is empty.</param>
    /// <param name="icon">A picture on the right that says what belongs in here.</param>
    public InputBox(float width, float height, float size = 36, string placeholder = "", string? icon = null)
    {
        Size = (width, height);
        well = Add(new Well("fields/") { Size = Size });
        Input = Add(new InputField(TextStyle.Label(size, 0) with { Align = Align.Right })
        {
            Size = Size,
            Margin = (Beside, icon is null ? Beside : 2 * Beside + IconSize),
            Placeholder = placeholder,
        });
        if (icon is not null)
            Add(new Picture(icon) { Size = (IconSize, IconSize), Middle = (width - Beside - IconSize / 2, height / 2) });
    }

    /// <summary>What is written, and what may be.</summary>
    public InputField Input { get; }

    /// <summary>What became of it. Whatever is written next has not been judged.</summary>
    public bool? IsRight
    {
        get => judged?.Value == Input.Value ? judged?.IsRight : null;
        set => judged = value is bool isRight ? (Input.Value, isRight) : null;
    }

    protected override void Draw(SKCanvas canvas, float opacity) => well.State = IsRight switch
    {
        true => FieldState.Right,
        false => FieldState.Wrong,
        _ => Input.HasFocus ? FieldState.Focused : FieldState.Idle,
    };
}
