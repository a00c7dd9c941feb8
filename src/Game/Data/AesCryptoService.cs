using System.Security.Cryptography;
using System.Text;

namespace Fortress.Game;

/// <summary>Encrypts the session file. Only the pair of key and vector that wrote a file can read it.</summary>
/// <param name="key">32 bytes in base64.</param>
/// <param name="iv">16 bytes in base64.</param>
public sealed class AesCryptoService(string key, string iv)
{
    readonly byte[] key = Bytes(key, 32, "key"), iv = Bytes(iv, 16, "iv");

    public string AES_EncryptString(string plainText)
    {
        using Aes aes = Cipher();
        return Convert.ToBase64String(aes.EncryptCbc(Encoding.UTF8.GetBytes(plainText), iv));
    }

    /// <exception cref="FormatException">The text is no base64.</exception>
    /// <exception cref="CryptographicException">The text is damaged or was written with another key.</exception>
    public string AES_DecryptString(string cipherText)
    {
        using Aes aes = Cipher();
        return Encoding.UTF8.GetString(aes.DecryptCbc(Convert.FromBase64String(cipherText), iv));
    }

    static byte[] Bytes(string base64, int length, string setting)
    {
        var bytes = new byte[length];
        return Convert.TryFromBase64String(base64, bytes, out int written) && written == length ? bytes
            : throw new InvalidDataException($"The setting \"{setting}\" must be {length} bytes in base64.");
    }

    Aes Cipher()
    {
        var aes = Aes.Create();
        aes.Key = key;
        return aes;
    }
}
