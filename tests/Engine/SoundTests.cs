/*
 * Checks the sound players and the mixer by their numbers: clips are made of constant levels, the
 * mixer is pulled block by block, and the samples that come out are compared. Frames move the
 * players' clock, while Hear moves the sound, so a test that needs both calls both. Samples
 * alternate between left and right, which is why indexes are doubled and neighbours lie two apart.
 */
namespace Fortress.Tests.Engine;

public class SoundTests
{
    readonly Stage stage = new();

    /// <summary>
    /// Clips of the same name end up on the same kept object, which then carries several players.
    /// </summary>
    SoundPlayer Player(SoundClip clip) =>
        stage.Keep(new SceneObject { Name = clip.Name }).Add(new SoundPlayer { Clip = clip });

    /// <summary>
    /// Waits until the samples are made, so that they are heard from the first block on.
    /// </summary>
    SoundPlayer ReadyPlayer(SoundClip clip)
    {
        clip.Prepare().Wait();
        return Player(clip);
    }

    static SoundClip Level(string name, float level, double seconds = 1) => new(name, seconds, () => Part(level, seconds));

    /// <summary>Music of which each part is as long.</summary>
    static SoundClip Music(float level, double seconds = .25) =>
        new("music", () => Enumerable.Range(0, 1000).Select(_ => Part(level, seconds)));

    /// <summary>
    /// Rounds to whole moments before doubling, so left and right stay in pairs.
    /// </summary>
    static short[] Part(float level, double seconds) => [.. Enumerable.Repeat(Sample(level), (int)(seconds * SoundClip.Rate) * 2)];

    static short Sample(float level) => (short)(level * short.MaxValue);

    /// <summary>
    /// Mixes whole blocks only, so the result may be a little shorter than was asked for.
    /// </summary>
    float[] Hear(double seconds)
    {
        var heard = new float[(int)(seconds * SoundClip.Rate * 2 / Mixer.Block) * Mixer.Block];
        for (int at = 0; at < heard.Length; at += Mixer.Block)
            stage.Mixer.Mix(heard.AsSpan(at, Mixer.Block));
        return heard;
    }

    /// <summary>
    /// Compares each sample with the one before it on the same side; a click would show as one
    /// large step.
    /// </summary>
    static float LargestStep(float[] heard) =>
        Enumerable.Range(2, heard.Length - 2).Max(i => Math.Abs(heard[i] - heard[i - 2]));

    [Fact]
    public void Without_speakers_players_keep_time_and_no_clip_is_made()
    {
        List<string> played = [];
        stage.Mixer.Played += clip => played.Add(clip.Name);
        // Both makers throw, so the players have to keep time from the stated length alone.
        SoundPlayer hit = Player(new SoundClip("hit", .5, () => throw new InvalidOperationException("made")));
        SoundPlayer music = Player(new SoundClip("music", () => throw new InvalidOperationException("made")));

        hit.Play();
        music.Play();
        stage.Frame(.4f);
        Assert.True(hit.IsPlaying && music.IsPlaying);
        // Playing again starts the half second anew: it would have ended at .5, but now runs from
        // .4 to .9.
        hit.Play();
        stage.Frame(.4f);
        Assert.True(hit.IsPlaying);
        stage.Frame(.1f);
        Assert.False(hit.IsPlaying);
        Assert.True(music.IsPlaying);

        music.Object.Active = false;
        Assert.False(music.IsPlaying);
        // Play does nothing on an object that is switched off, and it isn't reported either: the
        // list below has no second "music".
        music.Play();
        Assert.False(music.IsPlaying);
        Assert.Equal(["hit", "music", "hit"], played);
    }

    [Fact]
    public void Music_that_began_without_speakers_is_heard_as_soon_as_there_are_some()
    {
        SoundPlayer music = Player(Music(.2f));
        music.Play();
        stage.Frame(1);
        stage.Mixer.Heard = stage.Mixer.Patient = true;
        // The frame lets the music that is already playing reach the mixer.
        stage.Frame(.1f);
        Assert.Equal(.2f, Hear(.5)[^1], 4);

        music.Stop();
        // Takes up the fade, so that the next stretch can be wholly silent.
        Hear(.1);
        stage.Frame(.1f);
        Assert.Equal(0, Hear(.1).Max());
    }

    [Fact]
    public void Clips_sound_together_loop_end_and_stop_without_a_click()
    {
        stage.Mixer.Heard = stage.Mixer.Patient = true;
        SoundPlayer music = ReadyPlayer(Music(.2f));
        SoundPlayer hit = ReadyPlayer(Level("hit", .1f, .5));
        music.Play();
        hit.Volume = .5f;
        hit.Play();

        float[] heard = Hear(1);
        // A quarter of a second in, both sound: .2 and half of .1 make .25. At three quarters the
        // hit, half a second long, is over.
        Assert.Equal(.25f, heard[heard.Length / 4], 4);
        Assert.Equal(.2f, heard[heard.Length * 3 / 4], 4);
        Assert.All(heard[(heard.Length * 3 / 4)..], sample => Assert.Equal(.2f, sample, 4));

        music.Stop();
        heard = Hear(.1);
        Assert.Equal(0, heard[^1]);
        // Steps of at most .001 mean that falling from .2 to nothing takes 200 samples or more.
        Assert.InRange(LargestStep(heard), 0, .001f);
    }

    [Fact]
    public void Whoever_puts_the_game_away_or_ends_it_hears_the_music_fade()
    {
        stage.Mixer.Heard = stage.Mixer.Patient = true;
        ReadyPlayer(Music(.2f)).Play();
        Hear(.1);

        stage.Mixer.Asleep = true;
        float[] heard = Hear(.1);
        Assert.True(stage.Mixer.IsSilent);
        // The fade begins at the full level and has reached zero by the end of this stretch.
        Assert.Equal(.2f, heard[0], 4);
        Assert.Equal(0, heard[^1]);
        Assert.InRange(LargestStep(heard), 0, .001f);

        stage.Mixer.Asleep = false;
        heard = Hear(.1);
        Assert.Equal(.2f, heard[^1], 4);
        Assert.InRange(LargestStep(heard), 0, .001f);
    }

    [Fact]
    public void Many_loud_clips_at_once_are_turned_down_instead_of_cut_off()
    {
        stage.Mixer.Heard = true;
        // Halving i as a whole number gives left and right the same value.
        var wave = new SoundClip("wave", 1, () =>
            [.. Enumerable.Range(0, SoundClip.Rate * 2).Select(i => Sample(MathF.Sin(i / 2 * .03f)))]);
        foreach (int _ in Enumerable.Range(0, 100))
            ReadyPlayer(wave).Play();

        float[] heard = Hear(.9);
        // A sine spends about 4.5 percent of its time above .99 of its peak, so a limit of 10
        // percent lets it pass, while a flattened one would be there far longer.
        Assert.InRange(heard.Max(), .8f, Limiter.Loudest);
        // A sine that is cut off would stay at its top.
        Assert.InRange(heard[2000..].Count(sample => sample > .99f * Limiter.Loudest) / (float)heard.Length, 0, .1f);
    }

    [Fact]
    public void Music_steps_back_while_something_greater_is_heard()
    {
        stage.Mixer.Heard = stage.Mixer.Patient = true;
        ReadyPlayer(Music(.2f)).Play();
        // The samples are silent, so only the music is measured. They last 1.5 seconds, longer
        // than the stated length of one.
        var jingle = new SoundClip("jingle", 1, () => new short[3 * SoundClip.Rate]) { Leads = true };
        ReadyPlayer(jingle).Play();

        float[] heard = Hear(4);
        double Decibels(double second) => 20 * Math.Log10(heard[(int)(second * SoundClip.Rate) * 2] / .2);
        // Between -6 and -4 decibels the music's .2 has dropped to between .1 and .126.
        Assert.InRange(Decibels(.9), -6, -4);
        // What rings on after the jingle keeps nobody waiting.
        Assert.InRange(Decibels(3.9), -.2, 0);
        Assert.InRange(LargestStep(heard[1000..]), 0, .001f);
    }

    [Fact]
    public void Sounds_come_from_their_side_and_no_two_are_alike()
    {
        stage.Mixer.Heard = true;
        var knock = new SoundClip("knock", .1, () => Part(.5f, .1)) { Varies = true };
        SoundPlayer right = ReadyPlayer(knock);
        right.Side = .5f;
        var lengths = new HashSet<int>();
        for (int i = 0; i < 4; i++)
        {
            right.Play();
            float[] heard = Hear(.2);
            // Odd samples are the right side; at a Side of .5 the left one is half as loud.
            Assert.Equal(heard[2001] / 2, heard[2000], 3);
            // The level is above zero throughout, so the number of such samples tells how long
            // this knock lasted.
            lengths.Add(heard.Count(sample => sample > 0));
        }
        Assert.Equal(4, lengths.Count);
    }
}
