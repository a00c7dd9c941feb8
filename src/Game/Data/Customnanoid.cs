using System.Security.Cryptography;

namespace Fortress.Game;

/// <summary>Draws the random ids by which the server tells a repeated request from a new one.</summary>
public static class Customnanoid
{
    public const string DefaultAlphabet = "0123456789ABCDEFGHIJKLMNOPQRSTUVWXYZ_abcdefghijklmnopqrstuvwxyz-";
    public const int DefaultSize = 21;

    public static string GenerateNonSecure(int size = DefaultSize) => new(Random.Shared.GetItems<char>(DefaultAlphabet, size));

    public static string GenerateNonSecure(string alphabet, int size)
    {
        Check(alphabet, size);
        return new(Random.Shared.GetItems<char>(alphabet, size));
    }

    public static string GenerateSecure(int size = DefaultSize) => RandomNumberGenerator.GetString(DefaultAlphabet, size);

    public static string GenerateSecure(string alphabet, int size)
    {
        Check(alphabet, size);
        return RandomNumberGenerator.GetString(alphabet, size);
    }

    static void Check(string alphabet, int size)
    {
        if (alphabet is not { Length: > 0 and < 256 })
            throw new ArgumentException("Alphabet must contain between 1 and 255 symbols.", nameof(alphabet));
        if (size <= 0)
            throw new ArgumentException("Size must be greater than zero.", nameof(size));
    }
}
