/*
 * Changes what players set about themselves, straight on call.Player; nothing here stores the
 * player. Methods that can refuse return the end of a sentence that tells why, or null once the
 * change is made. ChangeName has PayForName take the price before it sets the name.
 */
using Fortress.Rules;

namespace Fortress.LocalServer;

/// <summary>What players change about themselves.</summary>
static class Settings
{
    const string FreeNames = "free names";

    public static string? ChangeName(Call call)
    {
        string name = call.Text("New_Name").Trim();
        if (!PlayerName.CanBeRead(name))
            return "has a name that nobody can read";
        // Only a readable name gets this far, so an unreadable one uses up neither a free change
        // nor gems.
        string? refusal = PayForName(call);
        if (refusal is null)
            call.Player.Name = name;
        // Another machine has spent free names or gems, and here nobody knows it yet.
        if (refusal is not null || Prices.IsOutdated(call, FreeNames))
            Accounts.TellPlayer(call);
        return refusal;
    }

    static string? PayForName(Call call)
    {
        Player player = call.Player;
        if (player.NameChanges < PlayerName.FreeChanges)
        {
            player.NameChanges++;
            Prices.Outdate(call, FreeNames);
            return null;
        }
        // Comes before the gems: where the free changes are outdated, the player is refused, not
        // charged.
        if (Prices.IsOutdated(call, FreeNames))
            return "is meant to be free, but another machine has used up the free ones";
        if (player.Gem < PlayerName.GemsForChange)
            return $"costs {PlayerName.GemsForChange} gems, the player has {player.Gem}";
        player.Gem -= PlayerName.GemsForChange;
        return null;
    }

    public static void ChangeAvatar(Call call) => call.Player.Avatar = call.Text("New_AvatarName");

    public static void SwitchMusic(Call call)
    {
        if (call.Text("MusicType") == "MainMusic")
            call.Player.MainMusic = !call.Player.MainMusic;
        else
            call.Player.GameMusic = !call.Player.GameMusic;
    }

    public static string? KeepTutorialStep(Call call)
    {
        if (call.Player.PassedTutorial)
            return "is for a tutorial that is passed";
        // Once this is true, the check above refuses further steps.
        call.Player.PassedTutorial = call.Flag("Passed_Tutorial");
        call.Player.TutorialStep = call.Number("Tutorial_Step");
        return null;
    }
}
