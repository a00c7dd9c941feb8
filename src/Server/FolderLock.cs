using System.Text;

namespace Fortress.LocalServer;

/// <summary>One process at a time keeps the players of a folder. Its hold ends with it, however that happens.</summary>
public static class FolderLock
{
    /// <summary>Whoever starts anew may find that the process before is just ending.</summary>
    const int MostTries = 30, MillisecondsBetweenTries = 100;

    /// <exception cref="FolderInUseException">Another process doesn't let go of it.</exception>
    internal static FileStream Take(string folder)
    {
        if (Open(PathIn(folder), FileShare.None) is not { } held)
            throw new FolderInUseException(File.Exists(AddressIn(folder)) ? File.ReadAllText(AddressIn(folder)) : null);
        File.Delete(AddressIn(folder));
        return held;
    }

    /// <summary>Opens a file as soon as nobody else keeps it; null if somebody does for long.</summary>
    internal static FileStream? Open(string path, FileShare share)
    {
        for (int tries = 1; ; tries++)
        {
            if (TryOpen(path, share) is { } file)
                return file;
            if (tries == MostTries)
                return null;
            Thread.Sleep(MillisecondsBetweenTries);
        }
    }

    /// <summary>Lets whoever finds the folder taken know where the server is that holds it.</summary>
    internal static void TellAddress(string folder, string address)
    {
        using FileStream file = OwnFiles.Open(AddressIn(folder), FileMode.Create);
        file.Write(Encoding.UTF8.GetBytes(address));
    }

    /// <summary>Whether somebody plays with the players of this folder now.</summary>
    public static bool IsTaken(string folder)
    {
        if (!File.Exists(PathIn(folder)))
            return false;
        try
        {
            using FileStream? free = TryOpen(PathIn(folder), FileShare.None);
            return free is null;
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            // Why it can't be used is told by whoever needs it.
            return false;
        }
    }

    static FileStream? TryOpen(string path, FileShare share)
    {
        try
        {
            return OwnFiles.Open(path, FileMode.OpenOrCreate, share);
        }
        catch (IOException fault) when (IsHeld(fault))
        {
            return null;
        }
    }

    /// <summary>Windows, Linux and macOS each have a number for it.</summary>
    static bool IsHeld(IOException fault) => fault.HResult is unchecked((int)0x80070020) or 11 or 35;

    static string PathIn(string folder) => Path.Combine(folder, "server.lock");

    static string AddressIn(string folder) => Path.Combine(folder, "server.address");
}

/// <summary>The players of a folder belong to another process now.</summary>
/// <param name="server">Where that is a server on its own: the address at which one can play with them.</param>
public sealed class FolderInUseException(string? server) : IOException("Another game or server is using this folder.")
{
    public string? Server => server;
}
