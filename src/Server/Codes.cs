using System.Text.Json;

namespace Fortress.LocalServer;

/// <summary>A six-digit code that waits to be typed.</summary>
public sealed class PendingCode
{
    public required string Email { get; init; }
    /// <summary>What it is for: <see cref="Codes.ForSignUp"/> or <see cref="Codes.ForLogin"/>.</summary>
    public required string Action { get; init; }
    /// <summary>Null once the code was used, cancelled or guessed at too often.</summary>
    public string? Hash { get; set; }
    public DateTimeOffset Expires { get; set; }
    public int WrongTries { get; set; }
    /// <summary>The account's password, if the code confirms a new address.</summary>
    public string? PasswordHash { get; set; }
    /// <summary>Player who was signed in when it was asked for.</summary>
    public string? AskedBy { get; set; }
    public Attempts Sent { get; set; } = new();
}

/// <summary>Codes sent by e-mail. They expire, are tried a few times at most, and aren't sent without end.</summary>
static class Codes
{
    public const string ForSignUp = "SigninAtionType", ForLogin = "LoginAtionType";
    const int MostTries = 5;
    static readonly TimeSpan Life = TimeSpan.FromMinutes(15);

    /// <summary>Sends a new code; null when this address got too many lately.</summary>
    public static PendingCode? Send(Call call, string email, string action, string? passwordHash = null)
    {
        PendingCode code = Find(call.Store, email, action) ?? new() { Email = email, Action = action };
        if (code.Sent.TooMany(call.Now))
            return null;
        code.Sent.Add(call.Now);

        string digits = Secrets.NewCode();
        code.Hash = Secrets.Hash(digits);
        code.Expires = call.Now + Life;
        code.WrongTries = 0;
        code.PasswordHash = passwordHash ?? code.PasswordHash;
        code.AskedBy = call.Anyone?.QuintarID;
        Save(call.Store, code);
        call.Server.SendMail(email, $"your code is {digits}");
        return code;
    }

    public enum Result { Right, Wrong, Expired, TooManyTries }

    /// <summary>Tries a code. The right one is used up by it.</summary>
    public static Result Try(Call call, PendingCode? code, string digits)
    {
        if (code?.Hash is null)
            return Result.Wrong;
        if (call.Now >= code.Expires)
            return Result.Expired;

        bool right = Secrets.Fits(digits, code.Hash);
        bool tooMany = !right && ++code.WrongTries >= MostTries;
        if (right || tooMany)
            code.Hash = null;
        Save(call.Store, code);
        return right ? Result.Right : tooMany ? Result.TooManyTries : Result.Wrong;
    }

    public static void Cancel(Call call, PendingCode code)
    {
        code.Hash = null;
        Save(call.Store, code);
    }

    public static PendingCode? Find(Store store, string email, string action) =>
        Read(store, $"SELECT state FROM codes WHERE email = {email} AND action = {action}").SingleOrDefault();

    /// <summary>The code that this player asked for last and hasn't used, for one purpose or for any.</summary>
    public static PendingCode? Of(Store store, Player player, string? action = null) =>
        Read(store, $"SELECT state FROM codes WHERE quintar_id = {player.QuintarID}")
            .Where(code => code.Hash is not null && (action ?? code.Action) == code.Action).MaxBy(code => code.Expires);

    static void Save(Store store, PendingCode code)
    {
        string state = JsonSerializer.Serialize(code, StateTypes.Default.PendingCode);
        store.Run($"INSERT OR REPLACE INTO codes VALUES ({code.Email}, {code.Action}, {code.AskedBy}, {state})");
    }

    static List<PendingCode> Read(Store store, FormattableString sql) =>
        store.Read(sql, row => JsonSerializer.Deserialize(row.GetString(0), StateTypes.Default.PendingCode)!);
}
