using Fortress.Game.Sound;

namespace Fortress.Game;

/// <summary>All that is heard at home. Whoever wants to be heard raises a request; the next frame plays it.</summary>
public sealed class UISoundEffectController_HomeScenes() : ChestSounds("home")
{
    public static bool UISound_ButtonClick_Play;
    /// <summary>The medal of a new arena has landed.</summary>
    public static bool ArenaReached_Play;
    public static bool UISound_MainMusicTheme_Play, UISound_MainMusicTheme_Stop;
    /// <summary>The way into a battle has begun.</summary>
    public static bool UISound_StartBattle_Play;
    /// <summary>A coin or a star of the last battle has landed.</summary>
    public static bool UISound_AddCoin_Play, UISound_AddScore_Play;

    public required SceneObject StartBattlePage { get; init; }

    protected override bool WantsMusic => base.WantsMusic && !StartBattlePage.Shown;

    protected override void Serve()
    {
        base.Serve();
        // Nobody comes back from there to the same music.
        if (UISound_StartBattle_Play)
            UISound_MainMusicTheme.Stop();

        Sounds.Serve(ref UISound_ButtonClick_Play, "UISound_ButtonClick");
        Sounds.Serve(ref ArenaReached_Play, "BadgeEarned");
        Sounds.Serve(ref UISound_StartBattle_Play, "UISound_StartBattle");
        Sounds.Serve(ref UISound_AddCoin_Play, "UISound_AddCoin");
        Sounds.Serve(ref UISound_AddScore_Play, "UISound_AddScore_GameReward");

        if (Server.DSJson1 is { MainMusic_Status: true } && Take(ref UISound_MainMusicTheme_Play))
            UISound_MainMusicTheme.Play();
        if (Take(ref UISound_MainMusicTheme_Stop))
            UISound_MainMusicTheme.Stop();
    }
}
