/*
 * Drives an input field only through the stage's keyboard, clipboard and hand, then reads its
 * value and selection. Keys reach the field that has the focus, so a test focuses or taps a field
 * before it types. Many cases exist twice, for Persian and Latin, because the direction of the
 * text decides which arrow goes forwards and which edge is the beginning.
 */
namespace Fortress.Tests.Engine;

public class InputFieldTests
{
    readonly Stage stage = new();

    /// <summary>
    /// Keep returns the object it already has under a name, so a fresh name is needed for the two
    /// fields of the form to be two objects.
    /// </summary>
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

    /// <summary>
    /// A limit counts UTF-16 units: the lion takes two, which makes five with "abc", and it is
    /// dropped whole instead of being halved at four. Persian digits become Latin ones, and the
    /// characters a field refuses don't count towards its limit.
    /// </summary>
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

        // Selecting everything first makes room, so the pasted text meets the same limit as the
        // typed one.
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
        // Persian runs to the left, so Right steps back over the last letter and Back erases the
        // one before it.
        Press(Key.Right, Key.Back);
        Assert.Equal("سلم", field.Value);
        // Left goes forwards here and takes in the last letter, which is then cut and pasted
        // twice.
        Shift(Key.Left);
        Assert.Equal("م", field.Selection);
        Control(Key.X);
        Control(Key.V);
        Control(Key.V);
        Assert.Equal("سلمم", field.Value);

        Control(Key.A);
        stage.Keyboard.Type("ab🦁");
        // The lion is one step for the arrow although it is two units long. The second step passes
        // b, which Delete then removes.
        Press(Key.Left, Key.Left, Key.Delete);
        Assert.Equal("a🦁", field.Value);
        Press(Key.End, Key.Back);
        Assert.Equal("a", field.Value);
    }

    /// <summary>Backwards from the end, or forwards from the beginning.</summary>
    [Theory]
    [InlineData("ali.7@mail.com", Key.Back, "ali.7@mail.")]
    [InlineData("ali.7@mail.com", Key.Delete, ".7@mail.com")]
    [InlineData("شیر می\u200Cرود ", Key.Back, "شیر ")]
    [InlineData("شیر می\u200Cرود ", Key.Delete, " می\u200Cرود ")]
    public void Control_erases_and_moves_by_words(string text, Key erase, string left)
    {
        InputField field = Field();
        field.Value = text;
        field.Focus();
        Press(erase == Key.Back ? Key.End : Key.Home);
        Control(erase);
        Assert.Equal(left, field.Value);

        // The second half reaches the same result by moving a word, selecting the rest up to the
        // edge and cutting it.
        field.Value = text;
        Press(erase == Key.Back ? Key.End : Key.Home);
        // Back needs a step backwards, which is Right in Persian and Left in Latin; Delete needs
        // the opposite. Comparing the two conditions gives all four cases.
        Control(Persian.IsWrittenIn(text) == (erase == Key.Back) ? Key.Right : Key.Left);
        stage.Keyboard.Press(new KeyPress(erase == Key.Back ? Key.End : Key.Home, Shift: true));
        Control(Key.X);
        Assert.Equal(left, field.Value);
    }

    [Fact]
    public void A_password_is_neither_copied_nor_does_it_show_its_words()
    {
        InputField field = Field();
        field.Password = true;
        field.Focus();
        stage.Keyboard.Type("two words");
        // A known text on the clipboard shows that neither copying nor cutting wrote to it.
        stage.Keyboard.Clipboard.Write("before");
        Control(Key.A);
        Control(Key.C);
        Control(Key.X);
        Assert.Equal(("before", "two words"), (stage.Keyboard.Clipboard.Read(), field.Value));
        // End drops the selection, so what empties the field is the word erasing itself: in a
        // password the space is no boundary.
        Press(Key.End);
        Control(Key.Back);
        Assert.Equal("", field.Value);
    }

    [Fact]
    public void Tab_goes_through_a_form_both_ways_and_enter_sends_it()
    {
        (InputField name, InputField word) = (Field(), Field());
        (name.Next, word.Next) = (word, name);
        int sent = 0;
        word.Submitted = () => sent++;
        name.Focus();
        stage.Keyboard.Type("old");
        // The name has no Submitted of its own, so Enter moves on to its Next. In the second field
        // Enter sends and stays, and Tab leads back to the name, where "Ali" replaces the whole
        // "old".
        Press(Key.Enter);
        stage.Keyboard.Type("lion");
        Press(Key.Enter, Key.Tab);
        stage.Keyboard.Type("Ali");
        Shift(Key.Tab);
        Assert.Equal(("Ali", "lion", "lion", 1), (name.Value, word.Value, word.Selection, sent));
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
        // The field is 600 wide and aligned right, so x is 599 or 299. The right edge is the
        // beginning of Persian text but the end of Latin; the middle lies left of these short
        // texts and means the opposite end.
        stage.Hand.Down(600 * share - 1, 40);
        stage.Hand.Up(600 * share - 1, 40);
        stage.Keyboard.Type("-");
        Assert.Equal(written, field.Value);

        // A touch outside takes the focus away, so the second "-" goes nowhere.
        stage.Hand.Down(900, 900);
        stage.Keyboard.Type("-");
        Assert.Equal(written, field.Value);
    }

    [Fact]
    public void A_drag_selects_and_a_field_that_left_the_screen_takes_no_letters()
    {
        InputField field = Field();
        field.Value = "سلام";
        // From the right edge, where the text begins, to a point left of its end.
        stage.Hand.Down(599, 40);
        stage.Hand.Move(300, 40);
        stage.Hand.Up(300, 40);
        Assert.Equal("سلام", field.Selection);

        field.Active = false;
        stage.Keyboard.Type("x");
        Assert.Equal("سلام", field.Value);
    }

    [Fact]
    public void A_double_click_selects_a_word_a_third_one_all_and_shift_reaches_as_far_as_the_mouse()
    {
        InputField field = Field(Align.Left);
        field.Value = "one two three";
        void Click(float x)
        {
            stage.Hand.Down(x, 40);
            stage.Hand.Up(x, 40);
            stage.Frame(.1f);
        }

        Click(110);
        Click(110);
        Assert.Equal("two", field.Selection);
        Click(110);
        Assert.Equal(field.Value, field.Selection);

        // A pause of a second ends the row of clicks; otherwise the next one would count as a
        // further click.
        stage.Frame(1);
        Click(1);
        // The click at 1 left the caret at the beginning, and the click with Shift selects from
        // there to the end.
        stage.Keyboard.HoldsShift = true;
        Click(599);
        Assert.Equal(field.Value, field.Selection);
    }
}
