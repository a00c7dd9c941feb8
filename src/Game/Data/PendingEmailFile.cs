using System.Globalization;

namespace Fortress.Game;

/// <summary>Remembers an e-mail address that waits for its verification code, should the player leave before typing it.</summary>
public sealed class PendingEmailFile(string folder) : KeptFile<PendingEmail>(Path.Combine(folder, "login.qntr"))
{
    public void Write(PendingEmail pending) =>
        Store(new EmailLogin_Data { email = pending.Email, LoginTime = pending.Expiry.ToString("o", CultureInfo.InvariantCulture) }.Write());

    protected override PendingEmail? Read(string text)
    {
        var data = KeyedRecord.Read<EmailLogin_Data>(text);
        return data.email is { } email && DateTimeOffset.TryParseExact(
            data.LoginTime, "o", CultureInfo.InvariantCulture, DateTimeStyles.None, out DateTimeOffset expiry)
            ? new PendingEmail(email, expiry) : null;
    }
}

/// <param name="Expiry">Until when the code holds.</param>
public sealed record PendingEmail(string Email, DateTimeOffset Expiry);

/// <summary>The pending address as the file holds it.</summary>
public sealed class EmailLogin_Data : KeyedRecord
{
    public string? email { get => Text(); set => Put(value); }
    public string? LoginTime { get => Text(); set => Put(value); }
}
