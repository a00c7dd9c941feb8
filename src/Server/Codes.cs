using System.Text.Json;

namespace Fortress.LocalServer;

/// <summary>A six-digit code that waits to be typed.</summary>
public sealed class PendingCode
{
    public required string Email { get; init; }
    /// <summary>What it is for: <see cref="Codes.ForSignUp"/> or <see cref="Codes.ForLogin"/>.</summary>
    public required string Action { get; init; }
    public required string Hash { get; init; }
    public required DateTimeOffset Expires { get; init; }
    /// <summary>The account's password, if the code confirms a new address.</summary>
    public string? PasswordHash { get; init; }
}

/// <summary>
/// Codes sent by e-mail. They expire, are tried a few times at most, and aren't sent without end. Each belongs to whoever asked for it:
/// a stranger who knows an address can neither use up nor replace the code that its owner waits for.
/// </summary>
static class Codes
{
    public const string ForSignUp = "SigninAtionType", ForLogin = "LoginAtionType";
    static readonly TimeSpan Life = TimeSpan.FromMinutes(15);

    /// <summary>For so long after it ran out a player is told of a code, and can have another one.</summary>
    static readonly TimeSpan Remembered = TimeSpan.FromHours(1);

    /// <summary>A machine that has not said yet which one it is: a game that was started anew and asks for another code.</summary>
    const string Nameless = "";

    /// <summary>Sends a new code; null when there were too many lately.</summary>
    /// <param name="password">The one of a new account; a code that is sent again still confirms the first.</param>
    public static PendingCode? Send(Call call, string email, string action, string? password = null)
    {
        string mails = $"mail to {email.ToLowerInvariant()}";
        if (Tries.AreOver(call, mails, call.Store.ByEmail(email)) || Tries.IsTooMuch(call, "mail", Tries.MostMails))
            return null;
        Tries.Add(call, mails);

        string? passwordHash = password is null
            ? FindOwn(call, email, action)?.PasswordHash
            : call.Slowly(() => Secrets.Hash(password));
        (string digits, string hash) = call.Slowly(Secrets.NewCode);
        var code = new PendingCode
        {
            Email = email,
            Action = action,
            Hash = hash,
            Expires = call.Now + Life,
            PasswordHash = passwordHash,
        };
        Keep(call, code);
        call.Server.SendMail(email, $"کد تأیید: {digits}");
        return code;
    }

    /// <summary>Whoever asks again waits only for the newest code. Those of the nameless stand side by side, since nobody knows whose they are.</summary>
    static void Keep(Call call, PendingCode code)
    {
        string asker = Asker(call, code.Action);
        long now = call.Now.ToUnixTimeSeconds();
        call.Store.Run($"""
            DELETE FROM mailed_codes WHERE expires < {now - (long)Remembered.TotalSeconds}
                OR asker = {asker} AND asker <> {Nameless} AND action = {code.Action}
            """);
        string state = JsonSerializer.Serialize(code, StateTypes.Default.PendingCode);
        call.Store.Run($"""
            INSERT INTO mailed_codes VALUES (
                {code.Hash}, {code.Email}, {code.Action}, {asker}, {call.Anyone?.QuintarID}, {code.Expires.ToUnixTimeSeconds()}, {state})
            """);
    }

    public enum Result { Right, Wrong, Expired, TooManyTries }

    /// <summary>Tries what was typed on each code that it may mean. The right one is used up by it.</summary>
    public static Result Try(Call call, List<PendingCode> codes, string digits)
    {
        List<PendingCode> valid = codes.FindAll(code => call.Now < code.Expires);
        if (valid.Count == 0)
            return codes.Count == 0 ? Result.Wrong : Result.Expired;

        Player? owner = call.Store.ByEmail(valid[0].Email) ?? call.Anyone;
        bool IsOver(PendingCode code) => Tries.AreOver(call, code.Hash, owner);
        valid.RemoveAll(IsOver);
        if (valid.Count == 0)
            return Result.TooManyTries;

        // Others are served meanwhile, so the code that fits may be gone when that is known.
        string[] hashes = [.. valid.Select(code => code.Hash)];
        string right = call.Slowly(() => hashes.FirstOrDefault(hash => Secrets.Fits(digits, hash)) ?? "");
        if (valid.Find(code => code.Hash == right) is { } found)
        {
            Forget(call, found);
            return Result.Right;
        }
        foreach (PendingCode code in valid)
            Tries.Add(call, code.Hash);
        return valid.TrueForAll(IsOver) ? Result.TooManyTries : Result.Wrong;
    }

    /// <summary>Nothing is kept of a code that has served, nor of the password that came with it.</summary>
    public static void Forget(Call call, PendingCode code) => call.Store.Run($"DELETE FROM mailed_codes WHERE hash = {code.Hash}");

    /// <summary>The code for an address that the caller has asked for, and nobody else.</summary>
    public static PendingCode? FindOwn(Call call, string email, string action) => Read(call.Store, $"""
        SELECT state FROM mailed_codes
        WHERE email = {email} AND action = {action} AND asker = {Asker(call, action)} AND asker <> {Nameless}
        """).SingleOrDefault();

    /// <summary>All that the caller may mean who signs in with a code.</summary>
    public static List<PendingCode> FindForLogin(Call call, string email) => Read(call.Store, $"""
        SELECT state FROM mailed_codes
        WHERE email = {email} AND action = {ForLogin} AND asker IN ({Asker(call, ForLogin)}, {Nameless})
        """);

    /// <summary>The code that this player asked for last and hasn't used, for one purpose or for any.</summary>
    public static PendingCode? Of(Store store, Player player, string? action = null) =>
        Read(store, $"SELECT state FROM mailed_codes WHERE quintar_id = {player.QuintarID}")
            .Where(code => (action ?? code.Action) == code.Action).MaxBy(code => code.Expires);

    /// <summary>A new address is the business of the guest who gave it, a way into an account that of the machine in front of it.</summary>
    static string Asker(Call call, string action) => action == ForSignUp ? call.Anyone?.QuintarID ?? Nameless : call.Client.Device;

    static List<PendingCode> Read(Store store, FormattableString sql) =>
        store.Read(sql, row => Store.Revive(row.GetString(0), StateTypes.Default.PendingCode));
}
