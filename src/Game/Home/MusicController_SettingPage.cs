/*
 * Joins two toggles to the player's data: they take their state from it whenever the component is
 * switched on, and a change is written back before Server's static fields announce which music it
 * concerns.
 */
namespace Fortress.Game;

/// <summary>The two music switches of the settings page.</summary>
public sealed class MusicController_SettingPage : Component
{
    public required Toggle MainMusic_Button { get; init; }
    public required Toggle GameMusic_Button { get; init; }

    protected override void Created()
    {
        MainMusic_Button.Changed = on => Switch("MainMusic", on);
        GameMusic_Button.Changed = on => Switch("GameMusic", on);
    }

    protected override void SwitchedOn()
    {
        // While no data is there, the pattern fails and both show off.
        MainMusic_Button.IsOn = Server.DSJson1 is { MainMusic_Status: true };
        GameMusic_Button.IsOn = Server.DSJson1 is { GameMusic_Status: true };
    }

    static void Switch(string music, bool on)
    {
        Server.DSJson1?.Set($"{music}_Status", on);
        Server.MusicName_StatusChange = music;
        Server.Music_StatusChange = true;
    }
}
