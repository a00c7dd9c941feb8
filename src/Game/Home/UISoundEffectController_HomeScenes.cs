using Fortress.Game.Sound;

namespace Fortress.Game;

/// <summary>What is heard at home: the music, as long as the player wants it, and a click under every button.</summary>
public sealed class UISoundEffectController_HomeScenes : Component
{
    public required SceneObject LoadPage { get; init; }

    SoundPlayer UISound_MainMusicTheme = null!;
    SoundPlayer UISound_ButtonClick = null!;

    protected override void Created()
    {
        SceneSounds sounds = Object.Add(new SceneSounds("home"));
        UISound_MainMusicTheme = sounds.Player("UISound_MainMusicTheme");
        UISound_ButtonClick = sounds.Player("UISound_ButtonClick");
    }

    protected override void SwitchedOn() => Stage.Hand.Touched += Click;

    protected override void SwitchedOff() => Stage.Hand.Touched -= Click;

    protected override void Update()
    {
        if (Server.DSJson1 is not UserClass player)
            return;
        if (player.MainMusic_Status && !UISound_MainMusicTheme.IsPlaying && !LoadPage.Shown)
            UISound_MainMusicTheme.Play();
        else if (!player.MainMusic_Status && UISound_MainMusicTheme.IsPlaying)
            UISound_MainMusicTheme.Stop();
    }

    void Click(Control? touched)
    {
        if (touched is Button { Enabled: true })
            UISound_ButtonClick.Play();
    }
}
