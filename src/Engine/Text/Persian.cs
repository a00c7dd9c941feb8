using System.Globalization;
using System.Text;

namespace Fortress.Engine;

/// <summary>How the game writes: what has to be drawn so that a stored text reads right. The stored text itself never changes.</summary>
public static class Persian
{
    // Longer than anything that fits on the canvas; what players and servers send can be of any length.
    const int MostLetters = 2000;
    const int MostMarksOnALetter = 3;

    const char NoBreakSpace = '\u00A0';
    const char LeftToRightMark = '\u200E';
    const char RightToLeftMark = '\u200F';

    /// <summary>Around what is read as one piece, whatever stands beside it.</summary>
    const char LeftToRightPiece = '\u2066', RightToLeftPiece = '\u2067', EndOfPiece = '\u2069';

    /// <summary>Behind a "&lt;" with which no tag begins.</summary>
    const char Joiner = '\u2060';

    /// <summary>Whether a name is written with Arabic letters; it then runs from right to left and needs a Persian font.</summary>
    public static bool IsWrittenIn(string text)
    {
        foreach (char letter in text)
        {
            if (letter is >= '\u0600' and <= '\u06FF' or >= '\u0750' and <= '\u077F'
                or >= '\uFB50' and <= '\uFDFF' or >= '\uFE70' and <= '\uFEFF')
                return true;
        }
        return false;
    }

    /// <summary>
    /// What somebody has typed, to be put into a stored text. There it reads as it does alone: digits stay as typed, and nothing in it
    /// is a tag.
    /// </summary>
    public static string AsTyped(string typed) =>
        $"{(IsWrittenIn(typed) ? RightToLeftPiece : LeftToRightPiece)}{Clean(typed).Replace("<", $"<{Joiner}")}{EndOfPiece}";

    /// <summary>Whether a letter only tells how others are read.</summary>
    internal static bool IsMark(int letter) => letter is LeftToRightMark or RightToLeftMark or Joiner || IsPieceMark(letter);

    static bool IsPieceMark(int letter) => letter is >= LeftToRightPiece and <= EndOfPiece;

    /// <summary>
    /// Takes out what could break the picture: control characters, orders to turn the text around, halves of letters, towers
    /// of marks, and more letters than anybody can read.
    /// </summary>
    /// <param name="hasPieces">Whether it may hold what <see cref="AsTyped"/> has made.</param>
    internal static string Clean(string text, bool hasPieces = false)
    {
        if (IsHarmless(text))
            return text;

        var clean = new StringBuilder();
        int marks = 0;
        foreach (Rune letter in text.EnumerateRunes())
        {
            if (clean.Length >= MostLetters)
                break;
            UnicodeCategory kind = Rune.GetUnicodeCategory(letter);
            marks = kind is UnicodeCategory.NonSpacingMark or UnicodeCategory.EnclosingMark ? marks + 1 : 0;
            if (letter.Value is '\n' or 0x85 or 0x2028 or 0x2029)
                clean.Append('\n');
            else if (letter.Value == '\t')
                clean.Append(' ');
            else if (kind != UnicodeCategory.Control && marks <= MostMarksOnALetter
                && letter.Value is not (>= 0x202A and <= 0x202E or Markup.PictureMark) && (hasPieces || !IsPieceMark(letter.Value)))
                clean.Append(letter);
        }
        return clean.ToString();
    }

    /// <summary>Puts a sign in place of each letter that no font has.</summary>
    internal static string Writable(string clean) => IsHarmless(clean)
        ? clean
        : string.Concat(clean.EnumerateRunes().Select(letter => letter.Value == '\n' || Fonts.CanWrite(letter) ? letter : Rune.ReplacementChar));

    static bool IsHarmless(string text) => text.Length <= MostLetters && !text.AsSpan().ContainsAnyExcept(Harmless);

    static readonly System.Buffers.SearchValues<char> Harmless = System.Buffers.SearchValues.Create(
        [.. Enumerable.Range(0, 0x700).Select(code => (char)code)
            .Where(letter => letter == '\n' || char.GetUnicodeCategory(letter) is not (UnicodeCategory.Control or UnicodeCategory.NonSpacingMark)),
            '\u200C', '…', '«', '»']);

    /// <summary>The Persian form of a digit.</summary>
    internal static char Digit(char digit) => (char)('۰' + digit - '0');

    /// <summary>
    /// The letters to draw, and for each the stored letter it stands for: Persian digits, with a gap after the thousands; and
    /// in a text that runs from right to left, the groups of a number around . / - , run that way too, signs stand on the left
    /// of their number, and Latin words with digits stay in one piece.
    /// </summary>
    internal static (string Drawn, List<int> From) Write(string letters, bool leftToRight) => new Scribe(letters, leftToRight).Write();

    /// <summary>Writes one text down, letter by letter.</summary>
    sealed class Scribe(string letters, bool leftToRight)
    {
        readonly StringBuilder drawn = new(letters.Length + 16);
        readonly List<int> from = new(letters.Length + 16);

        /// <summary>The place of a sign that waits for the end of its number; -1 when there is none.</summary>
        int sign = -1;

        public (string Drawn, List<int> From) Write()
        {
            int end;
            for (int start = 0; start < letters.Length; start = end)
            {
                end = EndOfWord(letters, start);
                bool isPiece = BeginsPiece(letters[start]);
                bool latin = !isPiece && IsLatinWord(letters.AsSpan(start, end - start));
                if (latin && !leftToRight)
                    Draw(LeftToRightMark, start);
                for (int at = start; at < end; at++)
                {
                    if (latin || isPiece)
                        Draw(letters[at], at);
                    else
                        WriteLetter(at);
                    if (sign >= 0 && DigitAt(at) && !DigitAt(at + 1) && !JoinsDigits(letters, at + 1))
                        WriteSign();
                }
            }
            return (drawn.ToString(), from);
        }

        void WriteLetter(int at)
        {
            char letter = letters[at];
            if (char.IsAsciiDigit(letter))
            {
                // Without the mark, a number that follows a Latin word would be drawn as a part of it.
                if (!leftToRight && (at == 0 || !char.IsLetterOrDigit(letters[at - 1]) && !JoinsDigits(letters, at - 1)))
                    Draw(RightToLeftMark, at);
                if (HasGapBefore(letters, at))
                    Draw(NoBreakSpace, at);
                Draw(Digit(letter), at);
            }
            else if (IsBetweenThousands(letters, at))
                Draw(NoBreakSpace, at);
            else if (leftToRight)
                Draw(letter, at);
            else if (letter is '.' or '/' or '-' or ',' && DigitAt(at - 1) && DigitAt(at + 1))
                DrawApart(at, IsThousandsPoint(letters, at) ? NoBreakSpace : letter);
            else if (letter is '+' or '-' or '×' && DigitAt(at + 1) && !DigitAt(at - 1))
                sign = at;
            else
                Draw(letter, at);
        }

        void WriteSign()
        {
            DrawApart(sign, letters[sign]);
            sign = -1;
        }

        /// <summary>Between marks, so that it belongs neither to the digits before nor to those behind it.</summary>
        void DrawApart(int at, char letter)
        {
            Draw(RightToLeftMark, at);
            Draw(letter, at);
            Draw(RightToLeftMark, at);
        }

        void Draw(char letter, int at)
        {
            drawn.Append(letter);
            from.Add(at);
        }

        bool DigitAt(int at) => IsDigit(letters, at);
    }

    static bool IsDigit(string letters, int at) => at >= 0 && at < letters.Length && char.IsDigit(letters[at]);

    static bool IsLetter(string letters, int at) => at >= 0 && at < letters.Length && char.IsLetter(letters[at]);

    /// <summary>Whether thousands end before this digit. A number that hangs on letters is a name, and beside a stroke a gap would end it.</summary>
    internal static bool HasGapBefore(string letters, int at)
    {
        (int start, int end) = (at, at);
        while (IsDigit(letters, start - 1))
            start--;
        while (IsDigit(letters, end))
            end++;
        return start < at && (end - at) % 3 == 0 && !HangsOn(start - 1) && !HangsOn(end);

        bool HangsOn(int other) => IsLetter(letters, other) || other >= 0 && other < letters.Length && letters[other] == '/';
    }

    /// <summary>Stored texts have the last three digits before it, and the thousands behind it.</summary>
    static bool IsThousandsPoint(string letters, int at) => letters[at] == '.'
        && IsDigit(letters, at - 2) && IsDigit(letters, at - 3) && !IsDigit(letters, at - 4);

    /// <summary>Three digits follow, and what stands before is a number too and not the end of a word.</summary>
    internal static bool IsBetweenThousands(string letters, int at)
    {
        if (letters[at] != ' ' || !IsDigit(letters, at - 1) || IsDigit(letters, at + 4)
            || !IsDigit(letters, at + 1) || !IsDigit(letters, at + 2) || !IsDigit(letters, at + 3))
            return false;
        int before = at - 1;
        while (IsDigit(letters, before))
            before--;
        return before < 0 || !char.IsLetter(letters[before]);
    }

    /// <summary>Whether a number goes on behind this letter.</summary>
    static bool JoinsDigits(string letters, int at) => IsDigit(letters, at - 1) && IsDigit(letters, at + 1)
        && (letters[at] is '.' or '/' or '-' or ',' or ':' || IsBetweenThousands(letters, at));

    static int EndOfWord(string letters, int at)
    {
        if (BeginsPiece(letters[at]))
            return letters.IndexOf(EndOfPiece, at) is > 0 and int last ? last + 1 : letters.Length;
        while (at < letters.Length && !char.IsWhiteSpace(letters[at]) && !BeginsPiece(letters[at]))
            at++;
        return at < letters.Length && char.IsWhiteSpace(letters[at]) ? at + 1 : at;
    }

    static bool BeginsPiece(char letter) => letter is LeftToRightPiece or RightToLeftPiece;

    /// <summary>Names, addresses and codes keep their digits; one letter alone is a sign, as in x2.</summary>
    static bool IsLatinWord(ReadOnlySpan<char> word)
    {
        int count = 0;
        foreach (char letter in word)
        {
            if (char.IsAsciiLetter(letter))
                count++;
        }
        return count > 1;
    }
}
