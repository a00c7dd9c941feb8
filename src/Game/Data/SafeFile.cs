using System.Text;
using Fortress.LocalServer;

namespace Fortress.Game;

/// <summary>Writes files whole or not at all, for nobody's eyes but the player's.</summary>
static class SafeFile
{
    const int MostTries = 20, MillisecondsBetweenTries = 50;

    /// <summary>Whether it was written. The game goes on without a file that can't be; the console says why.</summary>
    public static bool Write(string path, string text)
    {
        try
        {
            Replace(path, text);
            return true;
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            Console.Error.WriteLine($"{path} could not be written: {fault.Message}");
            return false;
        }
    }

    /// <summary>Why a file can't be replaced; null if it can. What it says stays as it is.</summary>
    public static InvalidDataException? FindTrouble(string path)
    {
        try
        {
            string text = File.Exists(path) ? Patiently(() => File.ReadAllText(path)) : "";
            // A file with nothing in it fits on a full disk.
            Replace(path, text == "" ? "\n" : text);
            return null;
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            return new($"{path} can't be written: {fault.Message} The setting DataFolder names another folder.", fault);
        }
    }

    /// <summary>What a file holds: nothing if it isn't there, and null if it is but can't be read.</summary>
    public static string? Read(string path)
    {
        try
        {
            return Patiently(() => File.ReadAllText(path));
        }
        catch (Exception fault) when (IsMissing(fault))
        {
            return "";
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            Console.Error.WriteLine($"{path} could not be read: {fault.Message}");
            return null;
        }
    }

    static void Replace(string path, string text)
    {
        OwnFiles.CreateFolder(Path.GetDirectoryName(path)!);
        string unfinished = path + ".new";
        File.Delete(unfinished);
        using (FileStream file = OwnFiles.Open(unfinished, FileMode.CreateNew))
        {
            file.Write(Encoding.UTF8.GetBytes(text));
            file.Flush(flushToDisk: true);
        }
        Patiently(() =>
        {
            File.Move(unfinished, path, overwrite: true);
            return true;
        });
    }

    /// <summary>
    /// On Windows nobody can replace a file while another program reads it, such as one that looks for viruses, nor always read it.
    /// Who takes that for a missing file makes the player a stranger.
    /// </summary>
    static T Patiently<T>(Func<T> work)
    {
        for (int tries = 1; ; tries++)
        {
            try
            {
                return work();
            }
            catch (Exception fault) when (tries < MostTries && OperatingSystem.IsWindows()
                && fault is (IOException or UnauthorizedAccessException) && !IsMissing(fault))
            {
                Thread.Sleep(MillisecondsBetweenTries);
            }
        }
    }

    static bool IsMissing(Exception fault) => fault is FileNotFoundException or DirectoryNotFoundException;
}
