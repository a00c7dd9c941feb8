using System.Diagnostics;
using Fortress.Gallery;

namespace Fortress.Bench;

/// <summary>The time from the start of the game's process to its first frame, as the game itself tells it.</summary>
static class StartUp
{
    const int Times = 5;

    public static void Print()
    {
        string picture = Path.Combine(Path.GetTempPath(), $"fortress-bench-{Environment.ProcessId}.png");
        for (int i = 0; i < Times; i++)
        {
            using Process game = Process.Start(
                Path.Combine(AppContext.BaseDirectory, "Fortress.Game"), ["--picture", picture, "--after", "1", "--DataFolder", Samples.Folder]);
            game.WaitForExit();
        }
        File.Delete(picture);
    }
}
