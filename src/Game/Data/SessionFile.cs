using System.Security.Cryptography;
using System.Text.Json;

namespace Fortress.Game;

/// <summary>Remembers who is signed in, so that the next start goes straight home.</summary>
public sealed class SessionFile(string folder, AesCryptoService cipher)
{
    readonly string path = Path.Combine(folder, "cache.qntr");

    /// <summary>The session stored last; null after signing out, on a first start, and where the file is damaged.</summary>
    public User_Data? Read()
    {
        if (!File.Exists(path))
            SafeFile.Write(path, "\n");
        string text = SafeFile.Read(path);
        if (text.Length <= 2)
            return null;
        try
        {
            return KeyedRecord.Read<User_Data>(cipher.AES_DecryptString(text));
        }
        catch (Exception fault) when (fault is FormatException or CryptographicException or JsonException)
        {
            return null;
        }
    }

    public void Write(string? sessionID, string? quintarID) => SafeFile.Write(
        path, cipher.AES_EncryptString(new User_Data { SessionID = sessionID, QuintarID = quintarID }.Write()));

    /// <summary>Forgets the session, as signing out does.</summary>
    public void Clear() => SafeFile.Write(path, "");
}

/// <summary>The two ids by which the server knows a signed-in player.</summary>
public sealed class User_Data : KeyedRecord
{
    public string? SessionID { get => Text(); set => Put(value); }
    public string? QuintarID { get => Text(); set => Put(value); }
}
