namespace Fortress.Engine;

/// <summary>Keys that do something instead of writing a letter.</summary>
public enum Key { Other, Back, Delete, Left, Right, Home, End, Enter, Tab, Escape, A, C, V, X }

/// <summary>One press of a key, with what was held down beside it.</summary>
public readonly record struct KeyPress(Key Key, bool Shift = false, bool Control = false);

/// <summary>What is typed. The window passes it on; the text field that has the focus listens.</summary>
public sealed class Keyboard
{
    /// <summary>Letters, as the system composed them.</summary>
    public event Action<string>? Typed;

    public event Action<KeyPress>? Pressed;

    /// <summary>Whether somebody wants text; the window then lets the system compose letters.</summary>
    public bool Wanted { get; set; }

    /// <summary>What was copied; the window connects it to the clipboard of the system.</summary>
    public (Func<string> Read, Action<string> Write) Clipboard { get; set; }

    public Keyboard()
    {
        string copied = "";
        Clipboard = (() => copied, text => copied = text);
    }

    public void Type(string text) => Typed?.Invoke(text);

    public void Press(KeyPress press) => Pressed?.Invoke(press);
}
