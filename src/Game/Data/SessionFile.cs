namespace Fortress.Game;

/// <summary>Remembers who is signed in, so that the next start goes straight home.</summary>
public sealed class SessionFile(string folder, AesCryptoService cipher) : KeptFile<User_Data>(Path.Combine(folder, "cache.qntr"))
{
    public void Write(string? sessionID, string? quintarID) =>
        Store(cipher.AES_EncryptString(new User_Data { SessionID = sessionID, QuintarID = quintarID }.Write()));

    protected override User_Data Read(string text) => KeyedRecord.Read<User_Data>(cipher.AES_DecryptString(text));
}

/// <summary>The two ids by which the server knows a signed-in player.</summary>
public sealed class User_Data : KeyedRecord
{
    public string? SessionID { get => Text(); set => Put(value); }
    public string? QuintarID { get => Text(); set => Put(value); }
}
