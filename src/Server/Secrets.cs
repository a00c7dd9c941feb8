using System.Security.Cryptography;
using System.Text;

namespace Fortress.LocalServer;

/// <summary>Ids that can't be guessed, and passwords and codes that can't be read back from the file.</summary>
public static class Secrets
{
    const int Rounds = 210_000, SaltLength = 16, HashLength = 32;

    internal static string NewId() =>
        RandomNumberGenerator.GetString("0123456789ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz", 21);

    /// <summary>Six digits for an e-mail, and what is kept of them.</summary>
    internal static (string Digits, string Hash) NewCode()
    {
        string digits = RandomNumberGenerator.GetString("0123456789", 6);
        return (digits, Hash(digits));
    }

    /// <summary>What is kept of a password or code: a salt and a slow hash.</summary>
    internal static string Hash(string secret)
    {
        byte[] salt = RandomNumberGenerator.GetBytes(SaltLength);
        return Convert.ToBase64String([.. salt, .. Stretch(secret, salt)]);
    }

    internal static bool Fits(string secret, string? hash)
    {
        if (hash is null)
            return false;
        byte[] kept = Convert.FromBase64String(hash);
        return CryptographicOperations.FixedTimeEquals(Stretch(secret, kept[..SaltLength]), kept.AsSpan(SaltLength));
    }

    /// <summary>Recognises a long random text again without keeping it.</summary>
    public static string Fingerprint(string text) =>
        Convert.ToBase64String(SHA256.HashData(Encoding.UTF8.GetBytes(text)));

    static byte[] Stretch(string secret, byte[] salt) =>
        Rfc2898DeriveBytes.Pbkdf2(secret, salt, Rounds, HashAlgorithmName.SHA512, HashLength);
}
