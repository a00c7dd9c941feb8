using System.Security.Cryptography;
using System.Text.Json;

namespace Fortress.Game;

/// <summary>One thing that the game still knows at its next start, in a file of its own.</summary>
public abstract class KeptFile<T>(string path) where T : class
{
    public bool Exists => File.Exists(path);

    /// <summary>What was stored last; null after it was forgotten, on a first start, and where the file is damaged.</summary>
    public T? Read()
    {
        if (!Exists)
            Store("\n");
        return Revive(Text ?? "");
    }

    /// <summary>Why nothing new could be stored; null if it could.</summary>
    public virtual InvalidDataException? Trouble => SafeFile.FindTrouble(path);

    /// <summary>Forgets it.</summary>
    public virtual void Clear() => Store("");

    /// <summary>Null if it can't be read.</summary>
    protected string? Text => SafeFile.Read(path);

    protected T? Revive(string text)
    {
        if (text.Length <= 2)
            return null;
        try
        {
            return Read(text);
        }
        catch (Exception fault) when (fault is FormatException or CryptographicException or JsonException)
        {
            return null;
        }
    }

    protected abstract T? Read(string text);

    protected void Store(string text) => SafeFile.Write(path, text);
}
