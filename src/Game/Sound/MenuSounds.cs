namespace Fortress.Game.Sound;

/// <summary>
/// What is heard wherever there are menus: a click for each button, and music as long as the player wants it and nothing greater is heard.
/// A scene adds its own sounds in <see cref="Serve"/>, a line each.
/// </summary>
public abstract class MenuSounds(string scene) : Component
{
    /// <summary>The player wants something that isn't open yet, or for which coins, gems or copies are short.</summary>
    public static bool NotEnough_Play;

    public required SceneObject LoadPage { get; init; }

    protected SceneSounds Sounds { get; private set; } = null!;
    protected SoundPlayer UISound_MainMusicTheme { get; private set; } = null!;

    /// <summary>What is left of the music in a hall, for as long as the player looks at what there is.</summary>
    SoundPlayer? rest;

    /// <summary>Plays what somebody has raised a flag for: <c>Sounds.Serve(ref CoinFalls_Play, "CoinFalls");</c></summary>
    protected abstract void Serve();

    /// <summary>Whether the player should hear music now.</summary>
    protected virtual bool WantsMusic => Server.DSJson1 is { MainMusic_Status: true } && !Game.Hall.IsOpen;

    protected override void Created()
    {
        Sounds = Object.Add(new SceneSounds(scene));
        UISound_MainMusicTheme = Sounds.Player(nameof(UISound_MainMusicTheme));
        Object.Add(new ButtonClicks(Sounds.Player("UISound_ButtonClick")));
    }

    protected override void Update()
    {
        Sounds.Serve(ref NotEnough_Play, "NotEnough");
        Serve();
        if (Server.DSJson1 is not null)
            PlayMusic(WantsMusic);
        PlayRest(Server.DSJson1 is { MainMusic_Status: true } && Game.Hall.IsOpen);
    }

    void PlayRest(bool wanted)
    {
        if (wanted && rest is not { IsPlaying: true })
            (rest ??= Sounds.Player("AfterBattle")).Play();
        else if (!wanted && rest is { IsPlaying: true })
            rest.Stop();
    }

    void PlayMusic(bool wanted)
    {
        // Only the start of the game waits in silence. On the way between two rooms one piece passes into the next.
        if (wanted && !UISound_MainMusicTheme.IsPlaying && (Server.IsLoad || !LoadPage.Shown))
            UISound_MainMusicTheme.Play();
        else if (!wanted && UISound_MainMusicTheme.IsPlaying)
        {
            UISound_MainMusicTheme.Stop();
            // The player comes back in a moment, and shouldn't wait for it.
            UISound_MainMusicTheme.Prepare();
        }
    }
}
