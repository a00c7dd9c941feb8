namespace Fortress.Game.Sound;

/// <summary>
/// What is heard wherever there are menus: a click for each button, and music as long as the player wants it and nothing greater is heard.
/// </summary>
public abstract class MenuSounds(string scene) : Component
{
    SoundPlayer click = null!;

    public required SceneObject LoadPage { get; init; }

    protected SceneSounds Sounds { get; private set; } = null!;
    protected SoundPlayer UISound_MainMusicTheme { get; private set; } = null!;

    protected override void Created()
    {
        Sounds = Object.Add(new SceneSounds(scene));
        UISound_MainMusicTheme = Sounds.Player(nameof(UISound_MainMusicTheme));
        click = Sounds.Player("UISound_ButtonClick");
        Object.Add(new ButtonClicks(click));
    }

    protected void PlayMusic(bool wanted)
    {
        if (wanted && !UISound_MainMusicTheme.IsPlaying && !LoadPage.Shown)
            UISound_MainMusicTheme.Play();
        else if (!wanted && UISound_MainMusicTheme.IsPlaying)
        {
            UISound_MainMusicTheme.Stop();
            // The player comes back in a moment, and shouldn't wait for it.
            UISound_MainMusicTheme.Prepare();
        }
    }

    /// <summary>Somebody has asked for a click without a button.</summary>
    protected void PlayClick(ref bool asked)
    {
        if (Take(ref asked))
            click.Play();
    }
}
