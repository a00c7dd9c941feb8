using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Fortress.Game;

/// <summary>Starts the game anew, which is the only way back from a lost connection or another account.</summary>
static partial class Restart
{
    /// <summary>Begins anew with the same words.</summary>
    public static void Now()
    {
        string[] words = Environment.GetCommandLineArgs();
        // The first word is the program's library; under "dotnet" it has to be named again.
        bool hosted = Path.GetFileNameWithoutExtension(Environment.ProcessPath) == "dotnet";
        if (!hosted)
            words = words[1..];
        // A terminal that was opened for this process alone closes with it, and would take the next one along: here the same one goes on.
        if (OperatingSystem.IsLinux())
            _ = Become(Environment.ProcessPath!, [Environment.ProcessPath, .. words, null]);
        using Process? next = Process.Start(Environment.ProcessPath!, words);
    }

    /// <summary>Only comes back if that can't be done.</summary>
    [LibraryImport("libc", EntryPoint = "execv", StringMarshalling = StringMarshalling.Utf8)]
    private static partial int Become(string program, string?[] words);
}
