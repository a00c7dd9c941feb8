/*
 * Handles the calls by which a player gets into the game or ties an account to an address. Methods
 * that can refuse return null when the call went through, and otherwise a phrase that says why.
 * Signing up takes two calls, SignUp and CompleteSignUp, with a pending code kept in between;
 * AskForCode and LoginWithCode pair up in the same way. StartAsGuest, Return and both logins end
 * in Welcome, which signs the client in and sends its records.
 */
using System.Text.Json.Nodes;
using Fortress.Rules;

namespace Fortress.LocalServer;

/// <summary>How a player comes in: as a guest, by a kept session, by a code, or by a password.</summary>
static class Accounts
{
    /// <summary>
    /// Maintenance is looked at first, so during it the client hears nothing about its version.
    /// </summary>
    public static string? CheckVersion(Call call)
    {
        if (call.Server.IsUpdating)
        {
            call.Answer(Namespaces.Updating, true);
            return "comes during maintenance";
        }
        Version oldest = call.Server.OldestVersion;
        // Text that isn't a version counts as unsupported. Parts compare as numbers, so 1.10 is
        // newer than 1.9, and a part left out ranks below 0: "1.9" is older than 1.9.0.
        bool supported = Version.TryParse(call.Text("APPVersion"), out Version? version) && version >= oldest;
        call.Answer("VS_SupportCheck", supported ? "Supported" : "UnSupported");
        return supported ? null : $"comes from a game older than {oldest}";
    }

    public static string? Return(Call call)
    {
        string quintarID = call.Text(Keys.QuintarID), sessionID = call.Text(Keys.SessionID);
        // The session must belong to this very player. The lookup below relies on this check
        // having found both.
        if (!call.Store.HasSession(sessionID, quintarID))
        {
            call.Answer("UserNotFound", true);
            return "names an unknown player or session";
        }
        // The session goes on under its old ID; only a guest's start and a login make a new one.
        Welcome(call, call.Store.ByQuintarID(quintarID)!, sessionID, "userdata");
        return null;
    }

    public static string? StartAsGuest(Call call)
    {
        // Comes before NewPlayer, so that a refused call leaves no player behind.
        if (Tries.IsTooMuch(call, "guest", Tries.MostGuests))
            return RefuseOvertrying(call);
        Player player = call.Server.NewPlayer();
        Welcome(call, player, call.Server.NewSession(player), "signin");
        return null;
    }

    public static void LookUpEmail(Call call)
    {
        // A call without an address is answered like one with an unknown address.
        bool known = call.Find("email") is { } email && call.Store.ByEmail(email) is not null;
        call.Answer("ResultCheckEmail", known ? "Email_Found" : "Email_NotFound");
    }

    /// <summary>A guest wants to keep the account by an address and a password.</summary>
    public static string? SignUp(Call call)
    {
        if (RefuseKnownEmail(call, call.Text("email")) is { } known)
            return known;
        // The password goes along with the code, and the player stays unchanged until
        // CompleteSignUp. No code back from Send means that too many were asked for.
        if (Codes.Send(call, call.Text("email"), Codes.ForSignUp, call.Text("pass")) is null)
            return RefuseOvertrying(call);
        call.AnswerStatus("Confirm_the_verifycode", "Successfully");
        return null;
    }

    public static string? CompleteSignUp(Call call)
    {
        PendingCode? code = Codes.Of(call.Store, call.Player, Codes.ForSignUp);
        // Without a pending code an empty list is tried, so the refusal comes from the same place.
        // The use of the code below relies on an empty list never being accepted.
        if (RefuseCode(call, code is null ? [] : [code], "SigninEmail_Result", "ErrorTimeExpired_VerifyCode") is { } refusal)
            return refusal;
        // Asked again because another account may have taken the address since the code was sent.
        if (RefuseKnownEmail(call, code!.Email) is { } known)
            return known;

        call.Player.Email = code.Email;
        call.Player.PasswordHash = code.PasswordHash;
        call.Answer("SigninEmail_Result", "SigninEmail_SuccessFull");
        call.Answer("userdata", Records.Player(call.Player, call.Text(Keys.SessionID), null, call.Now));
        return null;
    }

    /// <summary>Somebody wants to come in by a code instead of a password.</summary>
    public static string? AskForCode(Call call)
    {
        if (call.Store.ByEmail(call.Text("email")) is null)
        {
            call.AnswerStatus("Confirm_the_verifycode", "UnSuccessfully");
            return "names an unknown address";
        }
        if (Codes.Send(call, call.Text("email"), Codes.ForLogin) is null)
            return RefuseOvertrying(call);
        call.AnswerStatus("Confirm_the_verifycode", "Successfully");
        return null;
    }

    public static string? LoginWithCode(Call call)
    {
        string email = call.Text("email");
        if (RefuseCode(call, Codes.FindForLogin(call, email), "Error_VerifyCode", "ErrorTimeExpired_VerifyCodeTime") is { } refusal)
            return refusal;
        // An account is expected here, since AskForCode and ResendCode send a login code only to
        // an address that has one.
        Login(call, call.Store.ByEmail(email)!, "Login");
        return null;
    }

    public static string? LoginWithPassword(Call call)
    {
        if (call.Store.ByEmail(call.Text("email")) is not { } player)
        {
            call.Answer("EmailPassLogin_Error", "EmailNotFound");
            return "names an unknown address";
        }
        // Names the account and not the address typed. AreOver, Add and Forget must all get this
        // same key, or the count would not add up.
        string guesses = $"password of {player.Number}";
        if (Tries.AreOver(call, guesses, player))
            return RefuseOvertrying(call);
        // Runs only after the count has been checked, so a refused call doesn't cost the slow
        // comparison.
        if (!call.Slowly(() => Secrets.Fits(call.Text("pass"), player.PasswordHash)))
        {
            Tries.Add(call, guesses);
            call.Answer("EmailPassLogin_Error", "EmailPass_NotValid");
            return "has a wrong password";
        }
        // A right password clears the count, so earlier slips don't add to later ones.
        Tries.Forget(call, guesses);
        Login(call, player, "LoginWithEmailPass");
        return null;
    }

    public static string? ResendCode(Call call)
    {
        string email = call.Text("email"), action = call.Text("ActionType");
        // A login code needs an account at the address; otherwise a sign-up code of the caller's
        // own must be waiting there.
        bool possible = action == Codes.ForLogin
            ? call.Store.ByEmail(email) is not null
            : Codes.FindOwn(call, email, Codes.ForSignUp) is not null;
        // Null has two meanings from here on: if a code was possible, Send has refused and the
        // call comes too often; if not, the answer below carries "ErrorSendMail" in place of the
        // address.
        PendingCode? code = possible ? Codes.Send(call, email, action) : null;
        if (possible && code is null)
            return RefuseOvertrying(call);

        call.Answer("ResendSuccessFull_VerifyCode", new JsonObject
        {
            ["email"] = code?.Email ?? "ErrorSendMail",
            ["LoginTime"] = Times.Write(code?.Expires),
        });
        return possible ? null : "names an address that waits for no code";
    }

    /// <summary>
    /// Sends the client no answer itself, whether or not there was a code to forget.
    /// </summary>
    public static string? CancelCode(Call call)
    {
        if (Codes.FindOwn(call, call.Text("email"), call.Text("ActionType")) is not { } code)
            return "names an address that waits for no code";
        Codes.Forget(call, code);
        return null;
    }

    /// <summary>Tells a client how things stand with its player, whom another machine may have changed.</summary>
    public static void TellPlayer(Call call)
    {
        Prices.TellPlayer(call);
        // Reads the ID from the client's session, so this may be called only for a client that has
        // one.
        call.Tell("userdata", Records.Player(call.Player, call.Client.Session!.SessionID, Codes.Of(call.Store, call.Player), call.Now));
    }

    static string? RefuseKnownEmail(Call call, string email)
    {
        // Refuses in two cases: the player already has an address, or the wanted one belongs to an
        // account.
        if (call.Player.Email is null && call.Store.ByEmail(email) is null)
            return null;
        call.Answer("Signin_Error", "User_Already_Registered");
        return "signs up again";
    }

    /// <summary>Tries the code that the player has typed; null if it is right.</summary>
    static string? RefuseCode(Call call, List<PendingCode> codes, string answer, string expired)
    {
        // The caller names the answer and its word for an expired code, as sign-up and login
        // differ in both. Whatever has no case of its own counts as right, so a new kind of
        // failure needs a case here.
        switch (Codes.Try(call, codes, call.Text("VerifyCode")))
        {
            case Codes.Result.Wrong:
                call.Answer(answer, "ErrorNotValid_VerifyCode");
                return "has a wrong code";
            case Codes.Result.Expired:
                call.Answer(answer, expired);
                return "has an expired code";
            case Codes.Result.TooManyTries:
                return RefuseOvertrying(call);
            default:
                return null;
        }
    }

    static string RefuseOvertrying(Call call)
    {
        call.AnswerStatus("OverTryningError_SigninAndLogin", "TooManyAttempts");
        return "comes too often";
    }

    static void Login(Call call, Player player, string answer)
    {
        string sessionID = call.Server.NewSession(player);
        call.Answer(answer, new JsonObject { ["QuintarID"] = player.QuintarID, ["SessionID"] = sessionID });
        // Has to be read before Welcome, which signs in the new player.
        bool changesAccount = call.Anyone is not null;
        Welcome(call, player, sessionID, "userdata");
        if (!changesAccount)
            return;
        // The client asks for these only once in a run, so it would go on with those of the account before.
        call.Answer("CardListdata", Records.CardList(player));
        call.Answer("List_BDFull", Records.DeckOf(player, Deck.BD));
    }

    /// <summary>The player is in: sends the record and all that the home screen waits for.</summary>
    static void Welcome(Call call, Player player, string sessionID, string answer)
    {
        player.LastLogin = call.Now;
        player.RememberDevice(call.Client.Device);
        // The game's own server ends together with the game, also in the middle of a battle.
        if (player.Unfinished is { ID: { } battle } && call.Server.FieldOf(battle) is null)
            Spoils.Lose(player);
        Raids.CatchUp(player, call.Now, call.Server.Chance);
        Session session = call.SignIn(player, sessionID);
        // Written after an abandoned battle and the raids have been settled, so that the record
        // shows the player as they left him.
        call.Answer(answer, Records.Player(player, sessionID, Codes.Of(call.Store, player), call.Now));
        call.Answer("disposableToken", new JsonObject { ["DisposableToken"] = session.DisposableToken });
        call.Answer("MagicalObjectsdata", Records.SuperCards(player));
        call.Answer("UseArenaRewardsData", Records.ArenaRewards(player));
        // Slots count from 1, so the last one equals the length.
        for (int slot = 1; slot <= player.Chests.Length; slot++)
            Chests.Tell(call, slot);
        call.Answer("ResUserSeasonCreator", "ActiveSeason");
    }
}
