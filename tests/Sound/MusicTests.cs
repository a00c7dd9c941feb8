using Fortress.Gallery;
using Fortress.Game.Sound;

namespace Fortress.Tests.Sound;

public class MusicTests
{
    /// <summary>Other tests need threads too.</summary>
    static readonly ParallelOptions Half = new() { MaxDegreeOfParallelism = Math.Max(1, Environment.ProcessorCount / 2) };

    static readonly SoundClip[] Pieces =
        [.. SoundTable.Rows.Keys.SelectMany(scene => scene == "everywhere" ? [] : SoundTable.Clips(scene)).Where(clip => clip.IsMusic)];

    [Fact]
    public void Every_piece_goes_on_without_a_click_and_as_loud_as_the_others()
    {
        Parallel.ForEach(Pieces, Half, piece =>
        {
            void Check(string what, double value, double from, double to) =>
                Assert.True(value >= from && value <= to, $"{piece.Name}: {what} is {value:0.0000}, not {from} to {to}");

            float[] before = new float[2];
            foreach (float[] part in piece.Play().Take(3))
            {
                // What is made at a time stays short, as two parts are always kept.
                Check("length", part.Length / 2.0 / SoundClip.Rate, 4, 17);
                Check("peak", part.Max(Math.Abs), .02, .86);
                Check("mean", part.Average(), -.003, .003);
                Check("loudness", Heard.LoudnessOf(part), -38, -16);
                float step = Enumerable.Range(1, 2000).Max(i => Math.Abs(part[2 * i] - part[2 * i - 2]));
                Check("step between two parts", Math.Abs(part[0] - before[^2]), 0, Math.Max(step * 1.5, .01));
                before = part;
            }
        });
    }

    [Theory]
    [InlineData("home", "UISound_MainMusicTheme")]
    [InlineData("game", "BackGroundMusic_Cup10")]
    [InlineData("game", "BackGroundMusic_Cup25")]
    public void A_round_rises_from_a_single_voice_to_the_whole_band_and_the_next_one_is_another(string scene, string name)
    {
        SoundClip piece = new SceneSounds(scene).Clip(name)!;
        float[][] parts = [.. piece.Play().Take(14).Select(part => part.ToArray())];
        float[] loudness = [.. parts[..13].Select(Heard.LoudnessOf)];
        Assert.InRange(loudness.Max() - loudness.Min(), 5, 15);
        // Where the band takes a breath it is softer, but still there.
        Assert.All(loudness.Skip(1).Zip(loudness), part => Assert.InRange(part.First - part.Second, -8, 8));
        Assert.NotEqual(parts[0], parts[13]);
    }

    /// <summary>Each instrument has a recording for every few notes, and each of them was tuned by itself.</summary>
    [Theory]
    [InlineData("kamancheh")]
    [InlineData("ney")]
    [InlineData("flute")]
    [InlineData("trumpet")]
    public void Whoever_leads_is_in_tune_from_low_to_high(string instrument)
    {
        // Still higher ones tremble too widely to have a single pitch.
        foreach (int pitch in Enumerable.Range(0, 7).Select(n => 52 + 5 * n))
        {
            float[] space = new float[SoundClip.Rate];
            Orchestra.Play(instrument, pitch, 1, slide: 0, space);
            float heard = 69 + 12 * MathF.Log2(Heard.Tone([.. space.SelectMany(sample => new[] { sample, sample })]) / 440);
            Assert.True(Math.Abs(heard - MathF.Round(heard)) < .15f, $"{instrument} plays {heard:0.00} for {pitch}");
        }
    }
}

/// <summary>What the music remembers, each run of the game begins anew.</summary>
[Collection(nameof(GameRun))]
public class MusicMemoryTests
{
    [Fact]
    public void Who_comes_back_does_not_hear_the_same_beginning_again()
    {
        float[] Begin() => new SceneSounds("game").Clip("BackGroundMusic_Cup9")!.Play().First();
        Assert.NotEqual(Begin(), Begin());
    }
}
