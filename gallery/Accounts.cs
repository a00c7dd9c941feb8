/*
 * Plays the sign-in and sign-up pages with typed keys and prepared answers of the server. Build
 * lays out the pages and starts Play, which calls the derived sample's Open and then sends its
 * text to the keyboard, key by key. When a page asks the server, Answer replies, so the text a
 * sample passes to its base decides how far it gets. AccountNotices plays nothing: it shows the
 * texts of AccountTexts side by side.
 */
using System.Reflection;

namespace Fortress.Gallery;

/// <summary>
/// An account page before the palace, filled in as a player would: what stands in <paramref name="typed"/> is written, \t goes on to the
/// next field and \n presses Enter. The server knows the code 123456 and the password "secret1".
/// </summary>
public abstract class AccountSample : Sample
{
    readonly string typed;

    /// <summary>
    /// Keeps Moment later than the end of Play. For an address of 23 letters, Enter and one digit
    /// it is 1.2 + 25 * .04 + .8 = 3 seconds, while the waits in Play add up to .5 + 24 * .02 + .8
    /// = 1.78. Longer waits there need larger numbers here.
    /// </summary>
    protected AccountSample(string typed) => (this.typed, Moment) = (typed, 1.2f + typed.Length * .04f + typed.Count(key => key == '\n') * .8f);

    public const string Email = "shir.alborz@example.com";

    protected string Folder { get; } = Path.Combine(Samples.Folder, "account");

    protected AccountPages Pages { get; private set; } = null!;

    /// <summary>Whether there is already an account with the address.</summary>
    protected bool IsKnown { get; init; } = true;

    protected override void Build()
    {
        LoadPage palace = Add(new LoadPage());
        // Pages is still null here and is assigned by the next statement, which needs this place.
        // That works because the function reads Pages only when the page is made.
        PagePlace welcome = Add(new PagePlace(() => new WelcomePage("1.0") { ByCode = Pages.Login.Open, ByPassword = Pages.LoginByPassword.Open }));
        Pages = Add(new AccountPages(welcome, palace, new PendingEmailFile(Folder)));
        // Comes last because Play calls Open after its first wait, and Open needs Pages.
        Add(new Playing(Play()));
    }

    protected abstract void Open();

    IEnumerable<Wait> Play()
    {
        yield return new Wait(.1f);
        Open();
        yield return new Wait(.4f);
        foreach (char key in typed)
        {
            if (key is '\t' or '\n')
                Stage!.Keyboard.Press(new KeyPress(key == '\t' ? Key.Tab : Key.Enter));
            else
                Stage!.Keyboard.Type(key.ToString());
            // Enter gets a longer wait, so that the answer can arrive and the next page can take
            // the keys that follow.
            yield return new Wait(key == '\n' ? .8f : .02f);
        }
    }

    /// <summary>
    /// Goes by the name of the request and leaves its content unread: codes are taken from the
    /// controllers' static fields, the password from the typed text. The arms with a condition must
    /// stand before the plain ones of the same name, which refuse. So 123450 leads to
    /// Error_VerifyCode, and a request that is not listed gets no answer.
    /// </summary>
    protected override IEnumerable<(string Event, string Content)> Answer(string request, JsonObject content) => request switch
    {
        "CheckEmailInDB" => [("ResultCheckEmail", IsKnown ? "\"Email_Found\"" : "\"Email_NotFound\"")],
        "LoginEmail" or "SigninEmail" => [("Confirm_the_verifycode", """{"Status": "Successfully"}""")],
        "LoginEmail_Completion" when LoginController.VerifyCode_Login == "123456" => [("Login", """{"QuintarID": "Q1234", "SessionID": "S"}""")],
        "LoginEmail_Completion" => [("Error_VerifyCode", "\"ErrorNotValid_VerifyCode\"")],
        "SigninEmail_Completion" when SigninController.VerifyCode_Signin == "123456" => [("SigninEmail_Result", "\"SigninEmail_SuccessFull\"")],
        "SigninEmail_Completion" => [("SigninEmail_Result", "\"ErrorNotValid_VerifyCode\"")],
        "Login_EmailPass" when typed.Contains("secret1") =>
            [("LoginWithEmailPass", """{"QuintarID": "Q1234", "SessionID": "S"}""")],
        "Login_EmailPass" => [("EmailPassLogin_Error", "\"EmailPass_NotValid\"")],
        "ResendVerifyCode" => [("ResendSuccessFull_VerifyCode", $$"""{"email": "{{Email}}", "LoginTime": "{{DateTime.UtcNow.AddMinutes(15):O}}"}""")],
        _ => [],
    };
}

/// <summary>Signing in with a code.</summary>
public abstract class ByCode(string typed) : AccountSample(typed)
{
    protected override void Open() => Pages.Login.Open();
}

public sealed class SignInEmail(string typed = AccountSample.Email) : ByCode(typed);

public sealed class SignInUnknown : ByCode
{
    public SignInUnknown() : base(Email + "\n") => IsKnown = false;
}

public sealed class SignInCode(string typed = "4") : ByCode(Email + "\n" + typed);

public sealed class SignInWrongCode() : ByCode(Email + "\n123450\n");

public sealed class SignedIn() : ByCode(Email + "\n123456\n");

public sealed class SignInPassword(string typed = AccountSample.Email + "\tsecret2\n") : AccountSample(typed)
{
    protected override void Open() => Pages.LoginByPassword.Open();
}

/// <summary>Giving a guest's account an address and a password.</summary>
public abstract class SigningUp : AccountSample
{
    /// <summary>
    /// The first Enter leaves the offer, then come the address, Tab and the address again.
    /// Passwords goes on with Enter and the same password twice, but does not send it, so that a
    /// sample can still add to it.
    /// </summary>
    protected const string Emails = "\n" + Email + "\t" + Email, Passwords = Emails + "\nsecret1\tsecret1";

    /// <summary>
    /// The address must be unknown, so that CheckEmailInDB answers Email_NotFound.
    /// </summary>
    protected SigningUp(string typed) : base(typed) => IsKnown = false;

    protected override void Open() => Pages.SignUp.Open();
}

public sealed class SignUpOffer() : SigningUp("");

public sealed class SignUpEmail() : SigningUp(Emails);

/// <summary>
/// The added 2 makes the repeated password "secret12", which differs from the first.
/// </summary>
public sealed class SignUpPassword() : SigningUp(Passwords + "2\n");

/// <summary>
/// No Enter follows the digits, so the code stands in the field as typed.
/// </summary>
public sealed class SignUpCode() : SigningUp(Passwords + "\n482913");

/// <summary>A code that ran out while the game was closed.</summary>
public sealed class CodeExpired(string typed = "") : AccountSample(typed)
{
    protected override void Open() => Pages.Codes.Continue(new(Email, LoginController.Action, -5));
}

/// <summary>The same before anybody is signed in.</summary>
public sealed class CodeExpiredAtWelcome(string typed = "") : AccountSample(typed)
{
    protected override void Open() => Pages.Login.ShowCode(Email).ShowExpired(Email);
}

/// <summary>Whoever leaves a code is asked first.</summary>
public sealed class LeavingCode() : AccountSample("")
{
    protected override void Open() => Pages.Login.ShowCode(Email).Left!();
}

/// <summary>All that can be said below the fields.</summary>
public sealed class AccountNotices : Sample
{
    protected override void Build()
    {
        Add(new Picture("grounds/cards"));
        // Collects the public static fields by reflection, so a new text appears here by itself. A
        // field holds either a string or an OfCodes, which yields four texts; one of another type
        // would fail at the cast.
        string[] notices =
        [
            .. from field in typeof(AccountTexts).GetFields(BindingFlags.Public | BindingFlags.Static)
               where field.Name is not (nameof(AccountTexts.SignedIn) or nameof(AccountTexts.CodeSent) or nameof(AccountTexts.CodeHasExpired) or nameof(AccountTexts.NotRenewed))
               let value = field.GetValue(null)
               from text in value as AccountTexts.OfCodes is { } code ? [code.Wrong, code.Expired, code.SentAgain, code.NotSentAgain] : new[] { (string)value }
               select text.With(AccountSample.Email),
        ];
        for (int i = 0; i < notices.Length; i++)
        {
            // Two columns, filled row by row: notice 3 lies at (544, 154). Clips cuts the step,
            // which is moved far up, down to the strip around its notice.
            SceneObject place = Add(new SceneObject { At = (8 + i % 2 * 536, 8 + i / 2 * 146), Size = (528, 140), Clips = true });
            place.Add(new Picture("panels/plain") { Size = place.Size, Tint = 0xFF5C82F0 });
            AccountStep step = place.Add(new AccountStep(AccountWay.SignUp, 0) { Scale = .6f, Pivot = (0, 0), At = (-31, -540) });
            step.AddFields((Labels.Account.Email, "email", false), (Labels.Account.RepeatEmail, "email", false));
            // Good news is told by its wording, so such a text in AccountTexts must keep these
            // words.
            step.Say(notices[i], isGood: notices[i].Contains("ارسال شد."));
        }
    }
}
