using Fortress.Rules;

namespace Fortress.LocalServer;

/// <summary>What players change about themselves.</summary>
static class Settings
{
    public static string? ChangeName(Call call)
    {
        Player player = call.Player;
        string name = call.Text("New_Name").Trim();
        if (!PlayerName.CanBeRead(name))
            return "has a name that nobody can read";
        if (player.NameChanges < PlayerName.FreeChanges)
            player.NameChanges++;
        else if (player.Gem >= PlayerName.GemsForChange)
            player.Gem -= PlayerName.GemsForChange;
        else
            return $"costs {PlayerName.GemsForChange} gems, the player has {player.Gem}";
        player.Name = name;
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
        call.Player.PassedTutorial = call.Flag("Passed_Tutorial");
        call.Player.TutorialStep = call.Number("Tutorial_Step");
        return null;
    }
}
