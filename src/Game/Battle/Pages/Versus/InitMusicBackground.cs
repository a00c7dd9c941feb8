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

    protected override void Started() => init_BackgroundMusic = Play_BackgroundMusic = false;

    protected override void Update()
    {
        if (Take(ref init_BackgroundMusic))
        {
            if (Tables.Arenas.Find(GameSceneData.Player.cup) is Arena arena)
                BackgroundMusic.Clip = sounds.Clip($"BackGroundMusic_Cup{arena.Number}");
            Server_Game_Scene.Start_Game[6] = true;
        }
        BackgroundMusic.Volume = GameSceneData.ItsEndGame || Stage.Clock.Pace < 1 ? WhileItEnds : 1;
        if (Take(ref Play_BackgroundMusic) && Server.DSJson1 is { GameMusic_Status: true })
            BackgroundMusic.Play();
    }
}
