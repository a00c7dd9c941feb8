/*
 * Types, taps and pastes into a code box kept on a stage of its own, and reads the digits back
 * from its Value.
 */
using Fortress.Game;

namespace Fortress.Tests.Game;

public class CodeBoxTests
{
    readonly Stage stage = new();
    readonly CodeBox code = new();

    public CodeBoxTests()
    {
        // The box takes keys only with a focus.
        stage.Keep(code);
        code.Focus();
    }

    void Press(params Key[] keys)
    {
        foreach (Key key in keys)
            stage.Keyboard.Press(new KeyPress(key));
    }

    void Tap(int box)
    {
        // Hits a box near its middle: box 1 at x = 208.
        stage.Hand.Down(box * 148 + 60, 80);
        stage.Hand.Up(box * 148 + 60, 80);
    }

    [Fact]
    public void It_fills_one_by_one_or_all_at_once_and_every_digit_can_be_written_again()
    {
        // The third digit is Persian and must be read as 2.
        foreach (char digit in "48۲913")
            stage.Keyboard.Type(digit.ToString());
        Assert.Equal("482913", code.Value);
        Press(Key.Back);
        Assert.False(code.IsComplete);
        stage.Keyboard.Type("7");

        // From box 1 on, 5 and 6 replace 8 and 2: 482917 becomes 456917.
        Tap(1);
        stage.Keyboard.Type("5");
        stage.Keyboard.Type("6");
        Assert.Equal("456917", code.Value);

        // Only the digits of the pasted text count.
        stage.Keyboard.Clipboard.Write(" کد: 135 790\n");
        stage.Keyboard.Press(new KeyPress(Key.V, Control: true));
        Assert.Equal("135790", code.Value);
    }

    [Fact]
    public void A_refused_code_makes_room_for_the_next_one_and_an_accepted_one_stays()
    {
        stage.Keyboard.Type("111111");
        code.Refuse();
        Assert.Equal("", code.Value);
        stage.Keyboard.Type("482913");
        code.Accept();
        Press(Key.Back);
        Assert.Equal("482913", code.Value);
    }
}
