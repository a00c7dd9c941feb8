namespace Fortress.Engine;

/// <summary>Keys that do something instead of writing a letter.</summary>
public enum Key { Other, Back, Delete, Left, Right, Home, End, Enter, Tab, Escape, A, C, V, X }

/// <summary>One press of a key, with what was held down beside it.</summary>
public readonly record struct KeyPress(Key Key, bool Shift = false, bool Control = false);

/// <summary>What is typed. The window passes it on to the field that is written in.</summary>
public sealed class Keyboard
{
    /// <summary>A key was pressed that no field had a use for.</summary>
    public event Action<KeyPress>? Pressed;

    /// <summary>The field that is written in; none once it has left the screen. The system composes letters for it.</summary>
    public InputField? Field
    {
        get => field is { Shown: true } ? field : field = null;
        set => field = value;
    }

    /// <summary>Whether the key for capitals is held down while the mouse does something.</summary>
    public bool HoldsShift { get; set; }

    /// <summary>What was copied; the window connects it to the clipboard of the system.</summary>
    public (Func<string> Read, Action<string> Write) Clipboard { get; set; }

    public Keyboard()
    {
        string copied = "";
        Clipboard = (() => copied, text => copied = text);
    }

    /// <summary>Letters, as the system composed them.</summary>
    public void Type(string text) => Field?.Type(text);

    public void Press(KeyPress press)
    {
        if (Field is null || !Field.Press(press))
            Pressed?.Invoke(press);
    }
}
