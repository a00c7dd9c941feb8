namespace Fortress.Game;

/// <summary>One of the ways to an account, with the steps that the player sees of it; and what an address and a password have to look like.</summary>
public sealed record AccountWay(string Title, params string[] Steps)
{
    public static readonly AccountWay SignUp = new(Labels.Account.SignUp, "ایمیل و رمز", "کد", "ثبت");
    public static readonly AccountWay ByCode = new(Labels.Account.LoginWithCode, "ایمیل", "کد", "ورود");
    public static readonly AccountWay ByPassword = new(Labels.Account.LoginWithPassword, "ایمیل و رمز", "ورود");

    /// <summary>Which way leads to another account is still to be chosen.</summary>
    public static readonly AccountWay Other = new(Labels.Account.OtherAccount);

    /// <summary>A code that ran out while the game was closed.</summary>
    public static readonly AccountWay Expired = new(Labels.Account.Code);

    public static bool IsEmail(InputBox field) => Credentials.IsEmail(field.Input.Value);

    public static bool IsPassword(InputBox field) => Credentials.IsPassword(field.Input.Value);
}
