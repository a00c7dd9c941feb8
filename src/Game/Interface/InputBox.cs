namespace Fortress.Game;

/// <summary>
/// A well to write in. Its line is turquoise while it is written in, red when what stands in it was refused, green when it was
/// accepted.
/// </summary>
public sealed class InputBox : SceneObject
{
    /// <summary>Each is the name of a picture.</summary>
    enum State { Idle, Focused, Filled, Wrong, Right }

    readonly string folder;
    readonly State[] states;
    readonly Picture well;
    (string Value, bool IsRight)? judged;
    State state;

    public InputBox(float width, float height, float size = 36, string placeholder = "")
        : this("fields/", [State.Idle, State.Focused, State.Wrong, State.Right], width, height, margin: 26,
            TextStyle.Label(size, 0) with { Align = Align.Right }) =>
        Input.Placeholder = placeholder;

    InputBox(string folder, State[] states, float width, float height, float margin, TextStyle style)
    {
        (this.folder, this.states) = (folder, states);
        Size = (width, height);
        well = Add(new Picture(PictureOf(State.Idle)) { Size = Size });
        Add(new Edge(this) { Size = Size });
        Input = Add(new InputField(style) { At = (margin, 8), Size = (width - 2 * margin, height - 16) });
    }

    /// <summary>One of the boxes for the digits of a code.</summary>
    public static InputBox CodeBox()
    {
        var box = new InputBox("fields/code-", Enum.GetValues<State>(), 134, 164, margin: 8, TextStyle.Number(98, 0));
        (box.Input.Limit, box.Input.Accepts) = (1, Accepts.Digits);
        return box;
    }

    /// <summary>What is written, and what may be.</summary>
    public InputField Input { get; }

    /// <summary>What became of it. Whatever is written next has not been judged.</summary>
    public bool? IsRight
    {
        get => judged?.Value == Input.Value ? judged?.IsRight : null;
        set => judged = value is bool isRight ? (Input.Value, isRight) : null;
    }

    protected override void Prepare(Textures textures)
    {
        foreach (State one in states)
            _ = textures[PictureOf(one)];
    }

    protected override void Draw(SKCanvas canvas, float opacity)
    {
        State now = IsRight switch
        {
            true => State.Right,
            false => State.Wrong,
            _ when Input.HasFocus => State.Focused,
            _ when Input.Value.Length > 0 && states.Contains(State.Filled) => State.Filled,
            _ => State.Idle,
        };
        if (now != state)
            well.Texture = PictureOf(state = now);
    }

    string PictureOf(State one) => folder + one.ToString().ToLowerInvariant();

    /// <summary>Taps beside the letters count as well.</summary>
    sealed class Edge(InputBox box) : Control
    {
        protected override void Click(SKPoint at) => box.Input.Focus();
    }
}
