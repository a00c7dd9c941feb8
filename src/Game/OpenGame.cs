using System.IO.Pipes;
using System.Net.Sockets;
using Fortress.LocalServer;

namespace Fortress.Game;

/// <summary>Who starts the game a second time wants to see the window that is open already, and not to play two at once.</summary>
static class OpenGame
{
    const int MostCalls = 20, MillisecondsPerCall = 100;

    /// <summary>Whoever doesn't come forward for so long hangs.</summary>
    static readonly TimeSpan Patience = TimeSpan.FromSeconds(3);

    /// <summary>Whether a game that plays in this folder has been called, and comes forward. One that hangs or is just ending doesn't.</summary>
    /// <param name="keepsPlayers">Whether the game has its own server, for which it has to wait until the folder is free.</param>
    public static bool ComesForward(string folder, bool keepsPlayers = true)
    {
        Task<bool> answer = keepsPlayers ? CallWhileTaken(folder) : Call(folder, 0);
        return answer.Wait(Patience) && answer.Result;
    }

    static async Task<bool> CallWhileTaken(string folder)
    {
        for (int calls = 0; calls < MostCalls && FolderLock.IsTaken(folder); calls++)
            if (await Call(folder, MillisecondsPerCall))
                return true;
        return false;
    }

    static async Task<bool> Call(string folder, int milliseconds)
    {
        try
        {
            await using var call = new NamedPipeClientStream(".", NameOf(folder), PipeDirection.In, PipeOptions.Asynchronous | PipeOptions.CurrentUserOnly);
            await call.ConnectAsync(milliseconds);
            return await call.ReadAsync(new byte[1]) > 0;
        }
        catch (Exception fault) when (fault is TimeoutException || IsOfPipe(fault))
        {
            return false;
        }
    }

    /// <summary>Listens for those calls until the game ends.</summary>
    /// <param name="comeForward">Ends when the window has come forward.</param>
    public static async Task Listen(string folder, Func<Task> comeForward, CancellationToken end)
    {
        try
        {
            while (true)
            {
                await using var call = new NamedPipeServerStream(
                    NameOf(folder), PipeDirection.Out, 1, PipeTransmissionMode.Byte, PipeOptions.Asynchronous | PipeOptions.CurrentUserOnly);
                await call.WaitForConnectionAsync(end);
                await comeForward().WaitAsync(end);
                await Answer(call);
            }
        }
        catch (Exception fault) when (fault is OperationCanceledException || IsOfPipe(fault))
        {
            // Without it a second game says itself why it can't be played.
        }
    }

    static async Task Answer(NamedPipeServerStream call)
    {
        try
        {
            await call.WriteAsync(new byte[1]);
        }
        catch (IOException)
        {
            // Who called has given up.
        }
    }

    /// <summary>The last comes on Unix, where the name may belong to somebody else.</summary>
    static bool IsOfPipe(Exception fault) =>
        fault is IOException or UnauthorizedAccessException or SocketException;

    /// <summary>
    /// Reckoned by hand, because this early nobody knows yet whether the system can encrypt. On Unix it is a path, and one through a
    /// folder for temporary files that somebody has chosen could be too long.
    /// </summary>
    internal static string NameOf(string folder) => (OperatingSystem.IsWindows() ? "" : "/tmp/")
        + $"fortress-{Path.GetFullPath(folder).Aggregate(14695981039346656037, (name, letter) => (name ^ letter) * 1099511628211):X16}";
}
