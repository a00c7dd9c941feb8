using System.Text.RegularExpressions;

namespace Fortress.Game;

/// <summary>One of the ways to an account, with the steps that the player sees of it; and what an address and a password have to look like.</summary>
public sealed partial record AccountWay(string Title, params string[] Steps)
{
    public static readonly AccountWay SignUp = new(Labels.Account.SignUp, "ایمیل و رمز", "کد", "ثبت");
    public static readonly AccountWay ByCode = new(Labels.Account.LoginWithCode, "ایمیل", "کد", "ورود");
    public static readonly AccountWay ByPassword = new(Labels.Account.LoginWithPassword, "ایمیل و رمز", "ورود");

    /// <summary>Which way leads to another account is still to be chosen.</summary>
    public static readonly AccountWay Other = new(Labels.Account.OtherAccount);

    /// <summary>A code that ran out while the game was closed.</summary>
    public static readonly AccountWay Expired = new(Labels.Account.Code);

    public static bool IsEmail(InputBox field) => EmailPattern.IsMatch(field.Input.Value);

    public static bool IsPassword(InputBox field) => PasswordPattern.IsMatch(field.Input.Value);

    [GeneratedRegex(@"^[^@\s]+@[^@\s]+\.[^@\s]+\z")]
    private static partial Regex EmailPattern { get; }

    [GeneratedRegex(@"^(?=.*[a-zA-Z])(?=.*\d|.*[@$!%*?&])[A-Za-z\d@$!%*?&]{6,}\z")]
    private static partial Regex PasswordPattern { get; }
}
