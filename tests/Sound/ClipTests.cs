using Fortress.Game.Sound;

namespace Fortress.Tests.Sound;

public class ClipTests
{
    /// <summary>Other tests need threads too.</summary>
    static readonly ParallelOptions Half = new() { MaxDegreeOfParallelism = Math.Max(1, Environment.ProcessorCount / 2) };

    [Theory]
    [InlineData("home")]
    [InlineData("cards")]
    [InlineData("shop")]
    [InlineData("game")]
    public void Every_clip_is_as_long_and_as_loud_as_it_should_be_and_never_clicks(string scene)
    {
        SoundClip[] clips = [.. SoundTable.Clips(scene)];
        Assert.Distinct(clips.Select(clip => clip.Name));
        Parallel.ForEach(clips, Half, clip =>
        {
            float[] sound = clip.Make();
            void Check(string what, double value, double from, double to) =>
                Assert.True(value >= from && value <= to, $"{scene} {clip.Name}: {what} is {value:0.0000}, not {from} to {to}");

            Check("length", sound.Length / 2.0 / SoundClip.Rate, clip.Seconds - .001, clip.Seconds + .001);
            Check("peak", sound.Max(Math.Abs), .1, .86);
            Check("mean", sound.Average(), -.003, .003);
            Check("loudness", Loudness(sound), clip.Loops ? -26 : -32, clip.Loops ? -16 : -10);
            // A clip begins and ends in silence; a loop goes on where it ends.
            Check("beginning", sound[0] - (clip.Loops ? sound[^2] : 0), -.05, .05);
            Check("end", sound[^1] - (clip.Loops ? sound[1] : 0), -.05, .05);
        });
    }

    [Fact]
    public void Clips_of_a_list_rise_in_pitch_and_answer_to_their_numbers()
    {
        var sounds = new SceneSounds("game");
        Assert.Equal(Enumerable.Range(12, 12).Select(n => $"SoundHit {n}"), sounds.Players("SoundHit").Select(player => player.Clip!.Name));
        Assert.Equal(2, sounds.Players("UISound_EndGame_Status").Length);
        Assert.Null(sounds.Clip("SoundHit_Mummy"));

        SoundPlayer[] gems = new SceneSounds("home").Players("UISound_AddGem");
        Assert.Equal(8, gems.Length);
        Assert.InRange(Pitch(gems[7].Clip!) / Pitch(gems[0].Clip!), 1.45, 1.55);
    }

    /// <summary>Decibels of the loudest fifth of a second.</summary>
    static double Loudness(float[] sound)
    {
        int moment = SoundClip.Rate * 2 / 5;
        return 10 * Math.Log10(sound.Chunk(moment).Max(part => part.Sum(sample => (double)sample * sample) / moment));
    }

    static double Pitch(SoundClip clip)
    {
        float[] sound = clip.Make();
        return Enumerable.Range(1, sound.Length / 2 - 1).Count(i => sound[2 * i - 2] < 0 && sound[2 * i] >= 0);
    }
}
