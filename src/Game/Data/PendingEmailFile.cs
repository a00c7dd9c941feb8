using System.Globalization;
using System.Text.Json;

namespace Fortress.Game;

/// <summary>Remembers an e-mail address that waits for its verification code, should the player leave before typing it.</summary>
public sealed class PendingEmailFile(string folder)
{
    readonly string path = Path.Combine(folder, "login.qntr");

    public bool Exists => File.Exists(path);

    /// <summary>The address that waits and when its code expires; null if there is none or the file is damaged.</summary>
    public PendingEmail? Read()
    {
        if (!Exists)
            SafeFile.Write(path, "\n");
        string text = SafeFile.Read(path);
        if (text.Length <= 2)
            return null;
        try
        {
            var data = KeyedRecord.Read<EmailLogin_Data>(text);
            return data.email is { } email && DateTimeOffset.TryParseExact(
                data.LoginTime, "o", CultureInfo.InvariantCulture, DateTimeStyles.None, out DateTimeOffset expiry)
                ? new PendingEmail(email, expiry) : null;
        }
        catch (JsonException)
        {
            return null;
        }
    }

    public void Write(PendingEmail pending)
    {
        string expiry = pending.Expiry.ToString("o", CultureInfo.InvariantCulture);
        SafeFile.Write(path, new EmailLogin_Data { email = pending.Email, LoginTime = expiry }.Write());
    }

    /// <summary>Ends the attempt.</summary>
    public void Clear() => SafeFile.Write(path, "");
}

public sealed record PendingEmail(string Email, DateTimeOffset Expiry);

/// <summary>The pending address as the file holds it.</summary>
public sealed class EmailLogin_Data : KeyedRecord
{
    public string? email { get => Text(); set => Put(value); }
    public string? LoginTime { get => Text(); set => Put(value); }
}
