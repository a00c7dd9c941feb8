using Fortress.Game.Sound;

namespace Fortress.Game;

/// <summary>Chooses the music of the player's arena for the battle.</summary>
public sealed class InitMusicBackground(GameSceneData GameSceneData, SceneSounds sounds, SoundPlayer BackgroundMusic) : Component
{
    /// <summary>The battle has come.</summary>
    public static bool init_BackgroundMusic;

    /// <summary>Asks for the music.</summary>
    public static bool Play_BackgroundMusic;

    /// <summary>The music holds its breath while the battle is decided, and doesn't drown what follows.</summary>
    const float WhileItEnds = .25f;

    /// <summary>The name of an arena's music.</summary>
    public static string? MusicOf(Arena? arena) => arena is null ? null : $"BackGroundMusic_Cup{arena.Number}";

    protected override void Started() => init_BackgroundMusic = Play_BackgroundMusic = false;

    protected override void Update()
    {
        if (Take(ref init_BackgroundMusic))
        {
            if (MusicOf(Tables.Arenas.Find(GameSceneData.Player.cup)) is string music)
                BackgroundMusic.Clip = sounds.Clip(music);
            Server_Game_Scene.Start_Game[6] = true;
        }
        BackgroundMusic.Volume = GameSceneData.ItsEndGame || Stage.Clock.Pace < 1 ? WhileItEnds : 1;
        // It plays already if the page before the battle was gone a moment ago.
        if (Take(ref Play_BackgroundMusic) && Server.DSJson1 is { GameMusic_Status: true } && !BackgroundMusic.IsPlaying)
            BackgroundMusic.Play();
    }
}
