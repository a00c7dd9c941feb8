using System.Text.RegularExpressions;

namespace Fortress.Rules;

/// <summary>What the address and the password of an account have to look like.</summary>
public static partial class Credentials
{
    public static bool IsEmail(string text) => Email.IsMatch(text);

    public static bool IsPassword(string text) => Password.IsMatch(text);

    [GeneratedRegex(@"^[^@\s]+@[^@\s]+\.[^@\s]+\z")]
    private static partial Regex Email { get; }

    [GeneratedRegex(@"^(?=.*[a-zA-Z])(?=.*\d|.*[@$!%*?&])[A-Za-z\d@$!%*?&]{6,}\z")]
    private static partial Regex Password { get; }
}
