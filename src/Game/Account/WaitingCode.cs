namespace Fortress.Game;

/// <summary>A code that was sent and not typed yet.</summary>
/// <param name="Action">What it is for, in the words of the server.</param>
/// <param name="Minutes">For how many whole ones it still holds.</param>
public sealed record WaitingCode(string Email, string Action, int Minutes)
{
    /// <summary>For so long after it ran out, another one is offered.</summary>
    const int Remembered = 50;

    public bool Holds => Minutes >= 1;

    public bool IsForgotten => Minutes <= -Remembered;

    /// <summary>The code that the player has left behind. The record knows of it, or the file, where nobody is signed in.</summary>
    public static WaitingCode? Find(PendingEmailFile file)
    {
        (UserClass? player, PendingEmail? saved) = (Server.DSJson1, file.Read());
        DateTime expiry = TimeManager.ToLocal(player?.VerifyCode_Time);
        int left = MinutesTo(expiry);
        int savedLeft = MinutesTo(saved?.Expiry.LocalDateTime ?? default);
        return player switch
        {
            // Other servers may leave these standing when the code has served.
            { UserActionType: SigninController.Action, email_NotVerified: string email } when expiry != default => new(email, SigninController.Action, left),
            { UserActionType: LoginController.Action } when saved is not null => new(saved.Email, LoginController.Action, left >= 1 ? savedLeft : left),
            null or { VerifyCode_Time: null } when saved is not null => new(saved.Email, LoginController.Action, savedLeft),
            _ => null,
        };
    }

    static int MinutesTo(DateTime time) => (int)TimeManager.Until(time).TotalMinutes;
}
