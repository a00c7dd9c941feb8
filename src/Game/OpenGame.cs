using System.IO.Pipes;
using System.Security.Cryptography;
using System.Text;
using Fortress.LocalServer;

namespace Fortress.Game;

/// <summary>Who starts the game a second time wants to see the window that is open already, and not to play two at once.</summary>
static class OpenGame
{
    const int MostCalls = 20, MillisecondsPerCall = 100;

    /// <summary>Whether a game that plays in this folder has been called, and comes forward. One that is just ending doesn't hear it.</summary>
    /// <param name="keepsPlayers">Whether the game has its own server, for which it has to wait until the folder is free.</param>
    public static bool ComesForward(string folder, bool keepsPlayers = true)
    {
        if (!keepsPlayers)
            return Hears(folder, 0);
        for (int calls = 0; calls < MostCalls && FolderLock.IsTaken(folder); calls++)
            if (Hears(folder, MillisecondsPerCall))
                return true;
        return false;
    }

    static bool Hears(string folder, int milliseconds)
    {
        try
        {
            using var call = new NamedPipeClientStream(".", NameOf(folder), PipeDirection.In, PipeOptions.CurrentUserOnly);
            call.Connect(milliseconds);
            return true;
        }
        catch (Exception fault) when (fault is TimeoutException or IOException or UnauthorizedAccessException)
        {
            return false;
        }
    }

    /// <summary>Listens for those calls until the game ends.</summary>
    public static async Task Listen(string folder, Action comeForward, CancellationToken end)
    {
        try
        {
            while (true)
            {
                await using var calls = new NamedPipeServerStream(
                    NameOf(folder), PipeDirection.Out, 1, PipeTransmissionMode.Byte, PipeOptions.Asynchronous | PipeOptions.CurrentUserOnly);
                await calls.WaitForConnectionAsync(end);
                comeForward();
            }
        }
        catch (Exception fault) when (fault is OperationCanceledException or IOException or UnauthorizedAccessException)
        {
            // Without it a second game says itself why it can't be played.
        }
    }

    static string NameOf(string folder) =>
        $"fortress-{Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(Path.GetFullPath(folder))))[..16]}";
}
