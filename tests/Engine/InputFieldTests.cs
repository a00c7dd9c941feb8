namespace Fortress.Tests.Engine;

public class InputFieldTests
{
    readonly Stage stage = new();

    InputField Field(Align align = Align.Right) => stage.Keep(new InputField(TextStyle.Label(40) with { Align = align })
    {
        Name = Guid.NewGuid().ToString(),
        Size = (600, 80),
    });

    void Press(params Key[] keys)
    {
        foreach (Key key in keys)
            stage.Keyboard.Press(new KeyPress(key));
    }

    void Control(Key key) => stage.Keyboard.Press(new KeyPress(key, Control: true));
    void Shift(Key key) => stage.Keyboard.Press(new KeyPress(key, Shift: true));

    [Theory]
    [InlineData(Accepts.Everything, 10, "شیر\u202E البرز\u0007\n1", "شیر البرز1")]
    [InlineData(Accepts.Everything, 4, "abc🦁", "abc")]
    [InlineData(Accepts.Digits, 6, "کد: ۱۲۳-456 78", "123456")]
    [InlineData(Accepts.Address, 99, "ali ۷@mail.com ", "ali7@mail.com")]
    public void Typed_and_pasted_text_keeps_the_rules_of_the_field(Accepts accepts, int limit, string typed, string written)
    {
        InputField field = Field();
        (field.Accepts, field.Limit) = (accepts, limit);
        field.Focus();
        stage.Keyboard.Type(typed);
        Assert.Equal(written, field.Value);

        Control(Key.A);
        stage.Keyboard.Clipboard.Write(typed);
        Control(Key.V);
        Assert.Equal(written, field.Value);
    }

    [Fact]
    public void Arrows_go_the_way_the_text_runs_and_a_selection_is_replaced()
    {
        InputField field = Field();
        field.Focus();
        stage.Keyboard.Type("سلام");
        Press(Key.Right, Key.Back);
        Assert.Equal("سلم", field.Value);
        Shift(Key.Left);
        Assert.Equal("م", field.Selection);
        Control(Key.X);
        Control(Key.V);
        Control(Key.V);
        Assert.Equal("سلمم", field.Value);

        Control(Key.A);
        stage.Keyboard.Type("ab🦁");
        Press(Key.Left, Key.Left, Key.Delete);
        Assert.Equal("a🦁", field.Value);
        Press(Key.End, Key.Back);
        Assert.Equal("a", field.Value);
    }

    [Fact]
    public void Code_boxes_hand_on_the_focus_as_they_fill_and_give_it_back_when_erased()
    {
        InputField[] boxes = [.. Enumerable.Range(0, 3).Select(_ => Field(Align.Middle))];
        foreach (InputField box in boxes)
            (box.Accepts, box.Limit) = (Accepts.Digits, 1);
        (boxes[0].Next, boxes[1].Next) = (boxes[1], boxes[2]);
        int submitted = 0;
        boxes[2].Submitted = () => submitted++;

        boxes[0].Focus();
        foreach (string digit in new[] { "1", "۲", "3" })
            stage.Keyboard.Type(digit);
        Press(Key.Enter);
        Assert.Equal(("1", "2", "3", 1), (boxes[0].Value, boxes[1].Value, boxes[2].Value, submitted));

        stage.Keyboard.Type("4");
        Press(Key.Back, Key.Back, Key.Back);
        Assert.Equal(("1", "", ""), (boxes[0].Value, boxes[1].Value, boxes[2].Value));
    }

    /// <summary>Where the finger goes down, as a share of the field, and what "-" does to the text when it is typed there.</summary>
    [Theory]
    [InlineData("سلام", 1f, "-سلام")]
    [InlineData("سلام", .5f, "سلام-")]
    [InlineData("Lion", 1f, "Lion-")]
    [InlineData("Lion", .5f, "-Lion")]
    [InlineData("شیر abc", .5f, "شیر abc-")]
    public void A_tap_puts_the_caret_where_the_finger_points(string text, float share, string written)
    {
        InputField field = Field();
        field.Value = text;
        stage.Hand.Down(600 * share - 1, 40);
        stage.Hand.Up(600 * share - 1, 40);
        stage.Keyboard.Type("-");
        Assert.Equal(written, field.Value);

        stage.Hand.Down(900, 900);
        stage.Keyboard.Type("-");
        Assert.Equal(written, field.Value);
    }

    [Fact]
    public void A_drag_selects_and_a_field_that_left_the_screen_takes_no_letters()
    {
        InputField field = Field();
        field.Value = "سلام";
        stage.Hand.Down(599, 40);
        stage.Hand.Move(300, 40);
        stage.Hand.Up(300, 40);
        Assert.Equal("سلام", field.Selection);

        field.Active = false;
        stage.Keyboard.Type("x");
        Assert.Equal("سلام", field.Value);
    }
}
