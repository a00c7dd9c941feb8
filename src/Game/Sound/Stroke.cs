using System.Runtime.CompilerServices;

namespace Fortress.Game.Sound;

/// <summary>
/// One stroke of sound, of which all effects, drums and instruments are made: a source that glides in pitch, goes through
/// filters, swells, holds and dies away.
/// </summary>
sealed record Stroke(Func<uint, Source> Source = null!, Slide Pitch = default)
{
    const int Stretch = 32;

    public float Level { get; init; } = 1;

    /// <summary>When it begins, and how many seconds it swells, holds and dies away.</summary>
    public float At { get; init; }
    public float Attack { get; init; } = .001f;
    public float Hold { get; init; }
    public float Decay { get; init; } = .2f;
    public float End => At + Attack + Hold + Decay;

    /// <summary>What passes: below, around or above a frequency. A sharper band rings more.</summary>
    public Slide? Low { get; init; }
    public Slide? Band { get; init; }
    public Slide? High { get; init; }
    public float Sharpness { get; init; } = 1.5f;

    /// <summary>So many times a second its loudness trembles down to nothing.</summary>
    public float Tremolo { get; init; }

    /// <summary>So many semitones its pitch trembles when it has sounded a while.</summary>
    public float Vibrato { get; init; }

    /// <summary>Tuned strokes sound the note of the music's scale that is nearest to their pitch, or so many notes above it.</summary>
    public int? Note { get; init; }

    /// <summary>Factor on the pitch of a tuned stroke: an overtone of the note.</summary>
    public float Partial { get; init; } = 1;

    /// <summary>
    /// Adds it to a sound. The pitch factor moves all its frequencies. A tuned one keeps to the notes of a tuning, and climbs them by so
    /// many steps.
    /// </summary>
    // This attribute stands at the few loops that do all the work: somebody waits for the first piece of music, which is made
    // before the runtime would begin to optimise them.
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public void AddTo(Span<float> sound, float pitch = 1, uint seed = 0, Tuning? tuning = null, int climb = 0)
    {
        Source source = Source(seed);
        Filter low = default, band = default, high = default;
        Span<float> stretch = stackalloc float[Stretch];
        float tone = Note is int note ? tuning!.Nearest(Pitch.From * pitch, note, climb) / Pitch.From * Partial : pitch;
        float gain = 0;
        bool noisy = Source == (Func<uint, Source>)Sources.Noise;
        int end = Math.Min((int)(End * SoundClip.Rate), sound.Length);
        for (int at = (int)(At * SoundClip.Rate); at < end; at += Stretch)
        {
            float time = (float)at / SoundClip.Rate - At;
            source(stretch, Pitch.At(time) * tone * Tremble(time));
            if (Low is Slide below)
                low.Low(stretch, below.At(time) * pitch);
            if (Band is Slide around)
                band.Band(stretch, around.At(time) * pitch, Sharpness);
            if (High is Slide above)
                high.High(stretch, above.At(time) * pitch);

            float full = noisy ? Fullness(time, pitch) : 1;
            float step = (Loudness(time + (float)Stretch / SoundClip.Rate) * full - gain) / Stretch;
            int length = Math.Min(Stretch, sound.Length - at);
            for (int i = 0; i < length; i++)
            {
                gain += step;
                sound[at + i] += stretch[i] * gain;
            }
        }
    }

    /// <summary>A filter lets through only a part of a noise: what is left is made as strong as a wave of the same level.</summary>
    float Fullness(float time, float pitch)
    {
        float width = SoundClip.Rate / 2;
        if (Low is Slide below)
            width = Math.Min(width, 1.11f * below.At(time) * pitch);
        if (Band is Slide around)
            width = Math.Min(width, 1.57f * around.At(time) * pitch / Sharpness);
        return MathF.Sqrt(SoundClip.Rate / 2 / width);
    }

    float Tremble(float time) => Vibrato == 0
        ? 1
        : 1 + Vibrato * .0577f * Math.Min(time * 3, 1) * MathF.Sin(time * 5.2f * MathF.Tau);

    float Loudness(float time)
    {
        float level = Level;
        if (Tremolo > 0)
            level *= .5f - .5f * MathF.Cos(time * Tremolo * MathF.Tau);
        if (time < Attack)
            return level * time / Attack;
        float left = 1 - Math.Clamp((time - Attack - Hold) / Decay, 0, 1);
        return level * left * left * left * left;
    }
}
