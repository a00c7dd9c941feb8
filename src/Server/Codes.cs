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
    /// <summary>Player who was signed in when it was asked for.</summary>
    public string? AskedBy { get; init; }
}

/// <summary>Codes sent by e-mail. They expire, are tried a few times at most, and aren't sent without end.</summary>
static class Codes
{
    public const string ForSignUp = "SigninAtionType", ForLogin = "LoginAtionType";
    static readonly TimeSpan Life = TimeSpan.FromMinutes(15);

    /// <summary>Sends a new code; null when there were too many lately.</summary>
    /// <param name="password">The one of a new account; a code that is sent again still confirms the first.</param>
    public static PendingCode? Send(Call call, string email, string action, string? password = null)
    {
        string mails = $"mail to {email.ToLowerInvariant()}";
        if (Tries.AreOver(call, mails, call.Store.ByEmail(email)))
            return null;
        Tries.Add(call, mails);

        string? passwordHash = password is null
            ? Find(call.Store, email, action)?.PasswordHash
            : call.Slowly(() => Secrets.Hash(password));
        (string digits, string hash) = call.Slowly(Secrets.NewCode);
        var code = new PendingCode
        {
            Email = email,
            Action = action,
            Hash = hash,
            Expires = call.Now + Life,
            PasswordHash = passwordHash,
            AskedBy = call.Anyone?.QuintarID,
        };
        string state = JsonSerializer.Serialize(code, StateTypes.Default.PendingCode);
        call.Store.Run($"INSERT OR REPLACE INTO codes VALUES ({email}, {action}, {code.AskedBy}, {state})");
        call.Server.SendMail(email, $"your code is {digits}");
        return code;
    }

    public enum Result { Right, Wrong, Expired, TooManyTries }

    /// <summary>Tries a code. The right one is used up by it.</summary>
    public static Result Try(Call call, PendingCode? code, string digits)
    {
        if (code is null)
            return Result.Wrong;
        if (call.Now >= code.Expires)
            return Result.Expired;
        Player? owner = call.Store.ByEmail(code.Email) ?? call.Anyone;
        if (Tries.AreOver(call, code.Hash, owner))
            return Result.TooManyTries;
        if (call.Slowly(() => Secrets.Fits(digits, code.Hash)))
        {
            Forget(call, code);
            return Result.Right;
        }
        Tries.Add(call, code.Hash);
        return Tries.AreOver(call, code.Hash, owner) ? Result.TooManyTries : Result.Wrong;
    }

    /// <summary>Nothing is kept of a code that has served, nor of the password that came with it.</summary>
    public static void Forget(Call call, PendingCode code) =>
        call.Store.Run($"DELETE FROM codes WHERE email = {code.Email} AND action = {code.Action}");

    public static PendingCode? Find(Store store, string email, string action) =>
        Read(store, $"SELECT state FROM codes WHERE email = {email} AND action = {action}").SingleOrDefault();

    /// <summary>The code that this player asked for last and hasn't used, for one purpose or for any.</summary>
    public static PendingCode? Of(Store store, Player player, string? action = null) =>
        Read(store, $"SELECT state FROM codes WHERE quintar_id = {player.QuintarID}")
            .Where(code => (action ?? code.Action) == code.Action).MaxBy(code => code.Expires);

    static List<PendingCode> Read(Store store, FormattableString sql) =>
        store.Read(sql, row => Store.Revive(row.GetString(0), StateTypes.Default.PendingCode));
}
