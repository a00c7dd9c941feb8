using Fortress.LocalServer;

namespace Fortress.Game;

/// <summary>
/// Remembers who is signed in, so that the next start goes straight home. Accounts that the server doesn't know lie beside it, in a file of
/// their own, until the player is back where they are known.
/// </summary>
/// <param name="address">Where the server is; empty for the game's own one.</param>
public sealed class SessionFile(string folder, AesCryptoService cipher, string address = "") : KeptFile<User_Data>(Path.Combine(folder, "cache.qntr"))
{
    readonly string pathOfOthers = Path.Combine(folder, "accounts.qntr");

    /// <summary>Only its machine tells a server from others: ports change, and what lies on this one may be served in more than one way.</summary>
    readonly string server = address != "" && new Uri(address) is { IsLoopback: false } elsewhere ? elsewhere.IdnHost : "";

    /// <summary>Whom the server has let in during this run.</summary>
    string? known;

    /// <summary>Whom the server may know, the likeliest first; null if a file is there but can't be read.</summary>
    public User_Data[]? Find()
    {
        if (!Exists)
            Store("\n");
        // What lets a player in on one server is no other one's business.
        return ReadAll() is not { } all ? null :
        [
            .. from account in all
               where account.Server == server || account.Server == ""
               orderby account.Server == server descending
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
        string last = all[0].Session;
        if (last == "" || last == session || last == known)
            all.RemoveAt(0);
        if (session != "" && server != "")
            all.Insert(0, new(server, Secrets.Fingerprint(session)));
        known = session;
        // This comes first, so that at no moment an account is in neither file.
        string others = string.Join('\n', all.Select(account => $"{account.Server} {account.Session}"));
        if ((others == SafeFile.Read(pathOfOthers) || SafeFile.Write(pathOfOthers, others)) && last != session)
            Store(session);
    }

    /// <summary>Who is signed in, and then the others.</summary>
    List<Account>? ReadAll()
    {
        if (Text?.Trim() is not { } last || SafeFile.Read(pathOfOthers) is not { } others)
            return null;
        ILookup<bool, Account> all = (
            from line in others.Split('\n')
            let parts = line.Split(' ')
            where parts.Length == 2
            select new Account(parts[0], parts[1])).ToLookup(account => account.Session == last || account.Session == Secrets.Fingerprint(last));
        return [new(all[true].FirstOrDefault()?.Server ?? "", last), .. all[false]];
    }

    /// <param name="Server">Empty for this machine, and as long as nobody can tell.</param>
    /// <param name="Session">As the session file holds it. Of the one that lies there now, only the fingerprint is written a second time.</param>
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
