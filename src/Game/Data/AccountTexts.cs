/*
 * Holds the Persian wording of the account pages and puts an e-mail address into it. Texts with
 * {0} are templates: With formats them, taking a null address as empty, and Around first rewrites
 * the markup about {0} and then calls With. Since string.Format reads the template, a literal
 * brace in a text given to either must be doubled, or formatting throws. Around finds its place by
 * exact text, so the tags and spaces beside {0} matter as much as the words.
 */
using System.Globalization;

namespace Fortress.Game;

/// <summary>What the account pages say. {0} is an e-mail address.</summary>
public static class AccountTexts
{
    /// <summary>
    /// In Around, the blue tag with the space after it becomes a line break and the address at size
    /// 50; the &lt;br&gt; that already follows then ends that line. Without that space nothing
    /// would be replaced, and the address would stay small and blue.
    /// </summary>
    public const string SignedIn = "با حساب <color=blue>{0}</color> <br>وارد سیستم شدید";

    /// <summary>What is wrong with an address or a password.</summary>
    public const string
        NotLatin = "اینجا فقط حروف انگلیسی نوشته می‌شود<br>لطفا زبان صفحه‌کلید را انگلیسی کنید",
        NotAnEmail = "ایمیل وارد شده نامعتبر است",
        NotAPassword = "پسورد وارد شده نامعتبر است<br>از حداقل 6 حرف به همراه اعداد [1-9] یا نشان ها [!@$%] استفاده کنید",
        NeitherOfBoth = "ایمیل و پسورد وارد شده نامعتبر است",
        EmailsDiffer = "ایمیل وارد شده یا تکرار آن مغایرت دارد",
        PasswordsDiffer = "پسورد وارد شده با تکرار آن مغایرت دارد",
        InThisAccount = "الان داخل این حساب هستید!<br>برای ورود ، لطفا ایمیل حساب دیگری را وارد کنید",
        UnknownEmail = "این ایمیل در سیستم وجود ندارد",
        TakenEmail = "این ایمیل قبلا در سیستم ثبت شده است<br>لطفا از ایمیل دیگری استفاده کنید",
        AlreadySignedUp = "این حساب قبلا ثبت نام کرده است",
        WrongPassword = "ایمیل یا رمز ورود اشتباه است",
        NoSuchAccount = "هیچ حساب کاربری با این ایمیل ثبت نشده است";

    /// <summary>What has become of a code.</summary>
    public const string
        CodeSent = "کد تأیید صحت ایمیل به <color=blue>{0}</color> <br>فرستاده شده است. برای ادامه، این کد را وارد کنید.",
        CodeNotSent = "ارسال کد تایید با مشکل مواجه شد<br>لطفا دوباره امتحان کنید",
        CodeHasExpired = "کد تأیید صحت ارسال شده به <color=blue>{0}</color> <br>منقضی شده است.",
        NotRenewed = "با عرض پوزش، ارسال کد تایید به حساب <br> <color=blue>{0}</color> <br>با مشکل مواجه شد!",
        GetANewCode = "لطفا کد جدید دریافت کنید",
        IncompleteCode = "کد تایید را به شکل صحیح وارد کنید";

    /// <summary>What is said about a code depends on whether it signs somebody up or in.</summary>
    public sealed record OfCodes(string Wrong, string Expired, string SentAgain, string NotSentAgain);

    /// <summary>
    /// The arguments go by position and are all strings, so two swapped ones still compile. Only
    /// the last two contain {0}.
    /// </summary>
    public static readonly OfCodes SignUp = new(
        "کد تایید صحت نادرست است",
        "کد تایید صحت منقضی شده",
        "کد تأیید صحت به <color=blue>{0}</color> <br>ارسال شد.",
        "با عرض پوزش، ارسال کد تایید به حساب <br> <color=blue>{0}</color> با مشکل مواجه شد!");

    /// <summary>
    /// These texts bring their own colours, red for failures and green for a code sent again, while
    /// those for signing up colour only the address.
    /// </summary>
    public static readonly OfCodes Login = new(
        "<color=red>کد وارد شده صحیح نیست<color=red>",
        "<color=red>کد منقضی شده است، لطفا کد جدید دریافت کنید<color=red>",
        "<color=green>کد تأیید صحت به <color=green> <color=blue>{0}</color> <br> <color=green>ارسال شد.<color=green>",
        "<color=red>با عرض پوزش، ارسال کد تایید به حساب<color=red> <br> <color=blue>{0}</color> <color=red>با مشکل مواجه شد!<color=red>");

    /// <summary>Puts an address into a text.</summary>
    public static string With(this string text, string? email) => string.Format(CultureInfo.InvariantCulture, text, Persian.AsTyped(email ?? ""));

    /// <summary>The same, with the address large on a line of its own.</summary>
    public static string Around(this string text, string? email) =>
        text.Replace("<br> <color", "<color").Replace("<color=blue>{0}</color> ", "<br><color=#6FEBDD><size=50>{0}</size></color>").With(email);
}
