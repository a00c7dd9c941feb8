namespace Fortress.Game;

/// <summary>Draws the random ids by which the server tells a repeated request from a new one.</summary>
public static class Customnanoid
{
    const string DefaultAlphabet = "0123456789ABCDEFGHIJKLMNOPQRSTUVWXYZ_abcdefghijklmnopqrstuvwxyz-";
    const int DefaultSize = 21;

    public static string GenerateNonSecure(int size = DefaultSize) => new(Random.Shared.GetItems<char>(DefaultAlphabet, size));
}
