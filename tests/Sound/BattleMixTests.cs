using Fortress.Gallery;
using Fortress.Game;
using Fortress.Tests.Game;

namespace Fortress.Tests.Sound;

/// <summary>Records a whole battle as a player hears it, into artifacts/sounds.</summary>
[Collection(nameof(GameRun))]
public class BattleMixTests
{
    [Fact]
    public void A_whole_battle_is_never_too_loud_for_the_speakers()
    {
        using GameRun game = GameRun.StartAtHome();
        game.Stage.Mixer.Heard = game.Stage.Mixer.Patient = true;
        // The machine plays faster than sounds are made.
        game.Stage.Mixer.Played += clip => clip.Prepare().Wait();
        List<string> played = [];
        game.Stage.Mixer.Played += clip => played.Add(clip.Name);
        Recorder recorder = game.Stage.Keep(new SceneObject()).Add(new Recorder());
        game.Tap(Labels.Home.Battle);
        game.Until(() => game.Stage.Scene!.Name == Scenes.Game && TurnController.StartedTurn);
        WholeBattleTests.Fight(game, game.World.Assets.GameSceneData);
        game.Pass(4);
        // Who starts the music twice waits for it, and never hears its theme.
        Assert.Single(played, name => name.StartsWith("BackGroundMusic"));
        // After its jingle the result goes on quietly.
        Assert.Equal("AfterBattle", played.Last(name => !name.StartsWith("UISound_AddCoin")));

        float[] sound = [.. recorder.Sound];
        Soundings.Save(sound, Path.Combine(GalleryTests.Folder, "..", "sounds", "battle.wav"));
        float[] peaks = [.. sound.Chunk(Mixer.Block).Select(block => block.Max(Math.Abs))];
        Assert.InRange(peaks.Max(), .3f, Limiter.Loudest);
        // The limiter holds back one moment or another, but doesn't press the battle flat.
        Assert.InRange(peaks.Count(peak => peak > .99f * Limiter.Loudest) / (float)peaks.Length, 0, .002f);
    }

    sealed class Recorder : Component
    {
        readonly float[] block = new float[Mixer.Block];
        double begins;

        public List<float> Sound { get; } = [];

        protected override void Started() => begins = Stage.Clock.Now;

        protected override void Update()
        {
            while (Sound.Count < (Stage.Clock.Now - begins) * SoundClip.Rate * 2)
            {
                Stage.Mixer.Mix(block);
                Sound.AddRange(block);
            }
        }
    }
}
