using System.ComponentModel;
using System.Diagnostics;

namespace Fortress.Engine;

/// <summary>Tells something in a box of the system's own, also where no window can be opened.</summary>
public static class SystemBox
{
    /// <summary>Waits until it has been read.</summary>
    public static void Show(string title, string message)
    {
        if (ShowWithSDL(title, message) || !OperatingSystem.IsLinux())
            return;
        (string Tool, string[] Words)[] tools =
        [
            ("zenity", ["--error", "--no-markup", "--title", title, "--text", message]),
            ("kdialog", ["--title", title, "--error", message]),
            ("xmessage", ["-center", "-title", title, message]),
            ("notify-send", [title, message]),
        ];
        _ = tools.Any(one => Run(one.Tool, one.Words));
    }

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

    /// <summary>Whether there is such a program.</summary>
    static bool Run(string tool, string[] words)
    {
        try
        {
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
