/*
 * Shows an error message by trying one way after another until one reports success: SDL's box,
 * then on Windows the system's own, then desktop programs started as separate processes. A way
 * that is missing counts as false instead of throwing, so the next gets its turn.
 */
using System.ComponentModel;
using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Fortress.Engine;

/// <summary>Tells something in a box of the system's own, also where no window can be opened.</summary>
public static partial class SystemBox
{
    const uint ErrorIcon = 0x10;

    /// <summary>Waits until it has been read.</summary>
    public static void Show(string title, string message)
    {
        (string Tool, string[] Words)[] tools =
        [
            ("zenity", ["--error", "--no-markup", "--title", title, "--text", message]),
            ("kdialog", ["--title", title, "--error", message]),
            ("xmessage", ["-center", "-title", title, message]),
            ("notify-send", [title, message]),
        ];
        // The order matters, since || and Any stop at the first true. MessageBoxW returns 0 when
        // it fails, which passes the message on to the tools.
        _ = ShowWithSDL(title, message)
            || (OperatingSystem.IsWindows() && ShowWithWindows(0, message, title, ErrorIcon) != 0)
            || tools.Any(one => Run(one.Tool, one.Words));
    }

    /// <summary>
    /// False both when SDL can't show a box and when its library can't be loaded.
    /// </summary>
    static unsafe bool ShowWithSDL(string title, string message)
    {
        try
        {
            return SDL_ShowSimpleMessageBox(SDL_MessageBoxFlags.SDL_MESSAGEBOX_ERROR, title, message, null);
        }
        catch (DllNotFoundException)
        {
            return false;
        }
    }

    [LibraryImport("user32", EntryPoint = "MessageBoxW", StringMarshalling = StringMarshalling.Utf16)]
    private static partial int ShowWithWindows(nint owner, string message, string title, uint kind);

    /// <summary>Whether there is such a program.</summary>
    static bool Run(string tool, string[] words)
    {
        try
        {
            // The words go as separate arguments, so spaces and quotes in a message need no
            // escaping. A program that isn't installed throws Win32Exception here.
            using var box = Process.Start(tool, words);
            box.WaitForExit();
            return true;
        }
        catch (Win32Exception)
        {
            return false;
        }
    }
}
