using Fortress.LocalServer;

namespace Fortress.Game;

/// <summary>
/// Remembers who is signed in, so that the next start goes straight home. Beside it lies a file of all whom each server has let in: who isn't
/// known on one is still at home on the other, and what lets a player in on one is no other one's business.
/// </summary>
/// <param name="address">Where the server is; empty for the game's own one.</param>
public sealed class SessionFile(string folder, AesCryptoService cipher, string address = "") : KeptFile<User_Data>(Path.Combine(folder, "cache.qntr"))
{
    readonly string pathOfAll = Path.Combine(folder, "accounts.qntr");

    /// <summary>Only its machine tells a server from others: ports change, and what lies on this one may be served in more than one way.</summary>
    readonly string server = address != "" && new Uri(address) is { IsLoopback: false } elsewhere ? elsewhere.IdnHost : "localhost";

    /// <summary>Whom the server has let in during this run.</summary>
    string? known;

    /// <summary>Who isn't written into both files is forgotten.</summary>
    public override InvalidDataException? Trouble => base.Trouble ?? SafeFile.FindTrouble(pathOfAll);

    /// <summary>
    /// Whom the server may know, the last first; null if a file is there but can't be read. Those that may be another one's come at the end:
    /// it hears of them only if it knows none of its own.
    /// </summary>
    public User_Data[]? Find()
    {
        if (!Exists)
            Store("\n");
        return ReadAll() is not { } all ? null :
        [
            .. from account in all
               where account.Server == server || account.Server == ""
               orderby account.Server == ""
               let session = Revive(account.Session)
               where session is not null
               select session,
        ];
    }

    public void Write(string? sessionID, string? quintarID) =>
        Replace(cipher.AES_EncryptString(new User_Data { SessionID = sessionID, QuintarID = quintarID }.Write()));

    /// <summary>Nobody is signed in any more. Only whom the server knows is forgotten.</summary>
    public override void Clear() => Replace("");

    protected override User_Data? Read(string text) =>
        KeyedRecord.Read<User_Data>(cipher.AES_DecryptString(text)) is { QuintarID.Length: > 3 } session ? session : null;

    void Replace(string session)
    {
        if (ReadAll() is not { } all)
            return;
        // Whoever was let in before has signed out, or is somebody else by now.
        if (session != known)
            all.RemoveAll(account => account.Session == known);
        all.RemoveAll(account => account.Session == session && (account.Server == server || account.Server == ""));
        if (session != "")
            all.Insert(0, new(server, session));
        known = session;
        string lines = string.Join('\n', all.Select(account => $"{account.Server} {account.Session}"));
        // This comes first, so that at no moment an account is in neither file.
        if ((lines == SafeFile.Read(pathOfAll) || SafeFile.Write(pathOfAll, lines)) && Text != session)
            Store(session);
    }

    List<Account>? ReadAll()
    {
        if (Text?.Trim() is not { } last || SafeFile.Read(pathOfAll) is not { } lines)
            return null;
        List<Account> all =
        [
            .. from line in lines.Split('\n')
               let parts = line.Split(' ')
               where parts.Length == 2
               // Games before have written only the fingerprint of who played last.
               select new Account(parts[0], parts[1] == Secrets.Fingerprint(last) ? last : parts[1]),
        ];
        // Even older ones, and those on their own server, had no line for that one.
        if (last != "" && !all.Exists(account => account.Session == last))
            all.Insert(0, new("", last));
        return all;
    }

    /// <param name="Server">Empty as long as nobody can tell.</param>
    /// <param name="Session">As the session file holds it. By this text an account is known again, so nothing in there may change while it is the same.</param>
    sealed record Account(string Server, string Session);
}

/// <summary>Who played here can't be read, and must not be forgotten for that.</summary>
public sealed class ClosedSessionException() : IOException("The session file can't be read.");

/// <summary>The two ids by which the server knows a signed-in player.</summary>
public sealed class User_Data : KeyedRecord
{
    public string? SessionID { get => Text(); set => Put(value); }
    public string? QuintarID { get => Text(); set => Put(value); }
}
