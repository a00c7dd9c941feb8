using System.Globalization;
using System.Text;

namespace Fortress.Rules;

/// <summary>What players may call themselves.</summary>
public static class PlayerName
{
    /// <summary>Signs of a name as it is typed; some letters have several.</summary>
    public const int Shortest = 4, Longest = 10;

    /// <summary>So many changes are free; each of the others costs gems.</summary>
    public const int FreeChanges = 2, GemsForChange = 500;

    /// <summary>These count as letters, and yet nobody sees them.</summary>
    const string Blanks = "\u115F\u1160\u2800\u3164\uFFA0";

    /// <summary>As many whole letters as fit.</summary>
    public static string Cut(string name)
    {
        int end = 0;
        for (int length; end < name.Length; end += length)
        {
            length = StringInfo.GetNextTextElementLength(name, end);
            if (end + length > Longest)
                break;
        }
        return name[..end];
    }

    /// <summary>Whether all its letters are whole, and others can see one of them at least.</summary>
    public static bool CanBeRead(string name) => !name.EnumerateRunes().Contains(Rune.ReplacementChar) && name.EnumerateRunes().Any(IsSeen);

    static bool IsSeen(Rune letter) => !Blanks.Contains(letter.ToString()) && (Rune.IsLetterOrDigit(letter) || Rune.IsPunctuation(letter) || Rune.IsSymbol(letter));
}
