/*
 * Makes the game's clips as samples, without playing them, and measures their length, level,
 * edges, pitch and the moment of their blow. SoundTable gives the clips of a scene, Make their
 * samples, left and right in turn, and Heard the measurements. Other tests compare clips with the
 * cards' actions, with the names by which SceneSounds finds them, and with the scale of the music.
 */
using Fortress.Gallery;
using Fortress.Game.Sound;
using Fortress.Rules;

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
        SoundClip[] clips = [.. SoundTable.Clips(scene).Where(clip => !clip.IsMusic)];
        Assert.Distinct(clips.Select(clip => clip.Name));
        Parallel.ForEach(clips, Half, clip =>
        {
            float[] sound = clip.Make();
            // Both limits are allowed. A value that is not a number fails, as it compares false
            // with either.
            void Check(string what, double value, double from, double to) =>
                Assert.True(value >= from && value <= to, $"{scene} {clip.Name}: {what} is {value:0.0000}, not {from} to {to}");

            Check("peak", sound.Max(Math.Abs), .1, .86);
            Check("mean", sound.Average(), -.003, .003);
            Check("loudness", Heard.LoudnessOf(sound), -32, -14);
            // Two samples make one moment, hence the half. A clip of 1 second with 1.4 seconds of
            // samples gives .4: it may ring on, but not stop early.
            double seconds = sound.Length / 2.0 / SoundClip.Rate - clip.Seconds;
            Check("ringing out", seconds, -.001, 2.5);
            // A jump from or to silence is heard as a click, so both edges must lie near zero.
            Check("beginning", sound[0], -.05, .05);
            Check("end", sound[^1], -.001, .001);
            // With a RunUp of .4 the blow must be heard between .35 and .45. Numbered clips, with
            // a space after SoundHit, are left out even if they vary.
            Heard heard = Heard.In(sound);
            Check("loss on small speakers", heard.Loss, -1, 6);
            // Tunes, and cards that only rise, are strongest where they like.
            if ((clip.Varies || clip.Name.StartsWith("SoundHit_")) && !clip.Name.StartsWith("SoundHit "))
                Check("time from the blow that is seen to the one that is heard", heard.Blow - clip.RunUp, -.05, .05);
        });
    }

    [Fact]
    public void No_card_strikes_before_its_sound_has_drawn_back()
    {
        SoundClip[] clips = [.. SoundTable.Clips("game")];
        Assert.All(Cards.All, card =>
        {
            // A card without a clip of its own counts as 0. A run-up of .4 before a blow at .3
            // would fail, as the sound would have to begin before the action.
            float runUp = Array.Find(clips, clip => clip.Name == $"SoundHit_{card.Name}")?.RunUp ?? 0;
            Assert.InRange(runUp, 0, ActionPlan.Of(new ActionName(card, 1, 1)).Blows[0].Time);
        });
    }

    [Fact]
    public void Clips_of_a_list_answer_to_their_numbers()
    {
        var sounds = new SceneSounds("game");
        // Range takes a start and a count, so these are the numbers 12 to 23.
        Assert.Equal(Enumerable.Range(12, 12).Select(n => $"SoundHit {n}"), sounds.Players("SoundHit").Select(player => player.Clip!.Name));
        Assert.Equal(2, sounds.Players("UISound_EndGame_Status").Length);
        Assert.Null(sounds.Clip("SoundHit_Mummy"));
    }

    /// <summary>Whatever scale is written for an arena, the stars of its battles ring in it, each higher than the one before.</summary>
    [Fact]
    public void Tuned_sounds_keep_to_the_scale_of_the_music_that_plays()
    {
        Parallel.ForEach(SoundTable.Rows["game"].Where(row => row.Scale is not null), Half, music =>
        {
            float[][] stars = [.. SoundTable.Clips("game", music.Clip).Where(clip => clip.Name.StartsWith("StarLands ")).Select(star => star.Make())];
            // None jumps to one ear.
            Assert.All(stars, star => Assert.InRange(Power(star, 0) / Power(star, 1), .5, 2));
            float[] hertz = [.. stars.Select(Heard.Tone)];
            Assert.Equal(hertz.Order(), hertz);
            float[] scale = Scale.All[music.Scale!].Steps;
            Assert.All(hertz, tone =>
            {
                // Semitones above the key, within one octave. 440 hertz is 69; with a key at index
                // 2 that is 67, plus 120 is 187, and the remainder is 7. The 120 keeps the
                // remainder from being negative.
                float note = (12 * MathF.Log2(tone / 440) + 69 - Array.IndexOf(Music.Keys, music.Key) + 120) % 12;
                // Measured round the octave: 11.9 is only .1 away from step 0.
                Assert.True(scale.Min(step => Math.Min(Math.Abs(note - step), 12 - Math.Abs(note - step))) < .2f,
                    $"{music.Clip}: {note:0.00} is not in its scale");
            });
        });
    }

    /// <summary>
    /// Even samples belong to ear 0, odd ones to ear 1.
    /// </summary>
    static double Power(float[] sound, int ear) => sound.Where((_, i) => i % 2 == ear).Sum(sample => (double)sample * sample);
}
