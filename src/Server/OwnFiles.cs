using System.Text;

namespace Fortress.LocalServer;

/// <summary>Files that only the user who plays or runs the server may read: players' secrets and their mails.</summary>
public static class OwnFiles
{
    const UnixFileMode OwnFile = UnixFileMode.UserRead | UnixFileMode.UserWrite;

    public static void CreateFolder(string path)
    {
        if (OperatingSystem.IsWindows())
            Directory.CreateDirectory(path);
        else
            Directory.CreateDirectory(path, OwnFile | UnixFileMode.UserExecute);
    }

    /// <summary>Closes a file to all others, also one that isn't there yet or that was left open to them.</summary>
    internal static void Claim(string path)
    {
        if (!File.Exists(path))
            Open(path, FileMode.CreateNew).Dispose();
        if (!OperatingSystem.IsWindows())
            File.SetUnixFileMode(path, File.GetUnixFileMode(path) & OwnFile);
    }

    /// <summary>Puts a mail where its reader can find it, since nobody here would carry it further. Gives the path.</summary>
    internal static string WriteMail(string folder, string address, string text, DateTimeOffset now)
    {
        string mailbox = Path.Combine(folder, "mail");
        CreateFolder(mailbox);
        string name = string.Concat(address.Take(100)
            .Select(letter => char.IsAsciiLetterOrDigit(letter) || "@.-_".Contains(letter) ? letter : '_'));
        string path = Path.Combine(mailbox, $"{now:yyyy-MM-dd HH.mm.ss} {name}.txt");
        for (int number = 2; File.Exists(path); number++)
            path = Path.Combine(mailbox, $"{now:yyyy-MM-dd HH.mm.ss} {name} {number}.txt");
        using FileStream file = Open(path, FileMode.CreateNew);
        file.Write(Encoding.UTF8.GetBytes($"To: {address}\n\n{text}\n"));
        return path;
    }

    public static FileStream Open(string path, FileMode mode, FileShare share = FileShare.Read)
    {
        var options = new FileStreamOptions { Mode = mode, Access = FileAccess.Write, Share = share };
        if (!OperatingSystem.IsWindows())
            options.UnixCreateMode = OwnFile;
        return new FileStream(path, options);
    }
}
