namespace Fortress.LocalServer;

/// <summary>What is said to a program when it starts: names of settings, each with its value, such as "--Port 3544".</summary>
public static class CommandLine
{
    /// <summary>Nobody reads a name that was mistyped, so whoever wrote it is told.</summary>
    /// <param name="names">All that the program knows.</param>
    /// <exception cref="InvalidDataException">There is something else among the words.</exception>
    public static void Check(IReadOnlyList<string> words, params string[] names)
    {
        for (int at = 0; at < words.Count; at += 2)
        {
            if (!names.Any(name => words[at].Equals("--" + name, StringComparison.OrdinalIgnoreCase)))
                throw new InvalidDataException($"There is no setting \"{words[at]}\", only these, each with a value behind it:\n--{string.Join("\n--", names)}");
            if (at + 1 == words.Count || words[at + 1].StartsWith("--", StringComparison.Ordinal))
                throw new InvalidDataException($"The setting {words[at]} needs a value behind it.");
        }
    }
}
