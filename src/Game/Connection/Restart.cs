using System.Diagnostics;

namespace Fortress.Game;

/// <summary>Starts the game anew, which is the only way back from a lost connection or another account.</summary>
static class Restart
{
    /// <summary>Begins a new process with the same words.</summary>
    public static void Now()
    {
        string[] words = Environment.GetCommandLineArgs();
        // The first word is the program's library; under "dotnet" it has to be named again.
        bool hosted = Path.GetFileNameWithoutExtension(Environment.ProcessPath) == "dotnet";
        using Process? next = Process.Start(Environment.ProcessPath!, hosted ? words : words[1..]);
    }
}
