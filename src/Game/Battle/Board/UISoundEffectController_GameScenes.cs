using Fortress.Game.Sound;

namespace Fortress.Game;

/// <summary>The music of the battle, the sound of the page before it, the jingles after it, and the sounds of choosing cards.</summary>
public sealed class UISoundEffectController_GameScenes(SceneSounds sounds) : Component
{
    public static bool UISound_WinPLY_Play, UISound_GameOverPLY_Play;
    public static readonly bool[] CardSound_SelectOrigin = new bool[6], CardSound_SelectDestination = new bool[6];

    public required SceneObject LoadPage { get; init; }
    public required SceneObject IntroPage { get; init; }
    public required SceneObject EndGamePage { get; init; }

    readonly SoundPlayer UISound_StartGame = sounds.Player("UISound_StartGame");
    readonly SoundPlayer[] UISound_EndGame_Status = sounds.Players("UISound_EndGame_Status");

    /// <summary>Begins with the tune of all battles; the place of this one may have its own.</summary>
    public SoundPlayer Music_Game_MainTheme { get; } = sounds.Player("Music_Game_MainTheme");

    SoundPlayer? jingle, rest;

    protected override void Created()
    {
        Object.Add(new ButtonClicks(sounds.Player("UISound_ButtonClick")));
    }

    protected override void Update()
    {
        if (!LoadPage.Active && IntroPage.Active && !UISound_StartGame.IsPlaying)
            UISound_StartGame.Play();
        if (!IntroPage.Active && UISound_StartGame.IsPlaying)
            UISound_StartGame.Stop();
        PlayMusic();

        if (Take(ref UISound_WinPLY_Play))
            EndWith(UISound_EndGame_Status[0]);
        if (Take(ref UISound_GameOverPLY_Play))
            EndWith(UISound_EndGame_Status[1]);
        PlayRest();
        sounds.Serve(CardSound_SelectOrigin, "UISound_SelectOrigin");
        sounds.Serve(CardSound_SelectDestination, "UISound_SelectDestination");
    }

    void PlayMusic()
    {
        if (Server.DSJson1 is not UserClass player)
            return;
        bool plays = Music_Game_MainTheme.IsPlaying;
        if (plays && (!player.GameMusic_Status || EndGamePage.Active))
            Music_Game_MainTheme.Stop();
        else if (!plays && player.GameMusic_Status && !LoadPage.Active && !IntroPage.Active && !EndGamePage.Active)
            Music_Game_MainTheme.Play();
    }

    void EndWith(SoundPlayer jingle)
    {
        Music_Game_MainTheme.Stop();
        jingle.Play();
        this.jingle = jingle;
        // Made while the jingle sounds.
        rest = sounds.Player("AfterBattle");
    }

    /// <summary>After its jingle the result goes on quietly.</summary>
    void PlayRest()
    {
        if (jingle is not { IsPlaying: false })
            return;
        jingle = null;
        if (Server.DSJson1 is { GameMusic_Status: true })
            rest!.Play();
    }
}
