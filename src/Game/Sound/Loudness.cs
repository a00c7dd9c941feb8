using System.Runtime.CompilerServices;

namespace Fortress.Game.Sound;

/// <summary>How loud a sound seems to the ear, which hears high notes better than low ones.</summary>
static class Loudness
{
    // The ear adds up what it hears in this time, so that a short sound seems softer than a long one.
    const float Moment = .2f;

    // Above this the soft end of the scale begins, so that no sound is ever cut off at the top.
    const float Soft = .6f, Top = .85f;

    // A hundredth of a second.
    const int Part = SoundClip.Rate / 100;

    /// <summary>Hardly hears what hums below 40 hertz, and best what lies above 1700.</summary>
    struct Ear
    {
        float hum, body;

        public float Hear(float sample)
        {
            hum += (sample - hum) * .0057f;
            sample -= hum;
            body += (sample - body) * .215f;
            return sample + .58f * (sample - body);
        }
    }

    /// <summary>Decibels below full scale, in the loudest stretch of so many seconds.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public static float Of(ReadOnlySpan<float> left, ReadOnlySpan<float> right, float seconds)
    {
        int stretch = Math.Max((int)(seconds * SoundClip.Rate) / Part, 1);
        var parts = new float[left.Length / Part + 1];
        float sum = 0, loudest = 1e-9f;
        Ear leftEar = default, rightEar = default;
        for (int part = 0; part < parts.Length; part++)
        {
            float power = 0;
            for (int i = part * Part, end = Math.Min(i + Part, left.Length); i < end; i++)
            {
                float atLeft = leftEar.Hear(left[i]), atRight = rightEar.Hear(right[i]);
                power += atLeft * atLeft + atRight * atRight;
            }
            parts[part] = power;
            sum += power - (part >= stretch ? parts[part - stretch] : 0);
            loudest = Math.Max(loudest, sum);
        }
        return 10 * MathF.Log10(loudest / (stretch * Part));
    }

    /// <summary>Makes a part of a sound as loud as every other part, so that they can be mixed by plain shares.</summary>
    public static void Even(Span<float> sound, float seconds = Moment)
    {
        float gain = Gain(-20, Of(sound, sound, seconds));
        foreach (ref float sample in sound)
            sample *= gain;
    }

    /// <summary>Brings the loudest moment, or stretch of so many seconds, to a loudness, and puts the ears side by side.</summary>
    public static short[] Finish(ReadOnlySpan<float> left, ReadOnlySpan<float> right, float decibels, float seconds = Moment)
    {
        short[] both = Samples(left.Length * 2);
        Join(left, right, Gain(decibels, Of(left, right, seconds)), both);
        return both;
    }

    /// <summary>Room for a made sound, apart from the garbage of its making: among that each sound would keep a gap open.</summary>
    public static short[] Samples(int length) => GC.AllocateUninitializedArray<short>(length, pinned: true);

    /// <summary>Puts the ears side by side, so much louder than they are.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public static void Join(ReadOnlySpan<float> left, ReadOnlySpan<float> right, float gain, Span<short> both)
    {
        for (int i = 0; i < left.Length; i++)
        {
            both[2 * i] = Round(left[i] * gain);
            both[2 * i + 1] = Round(right[i] * gain);
        }
    }

    /// <summary>The factor that brings a sound of so many decibels to others.</summary>
    public static float Gain(float wanted, float decibels) => MathF.Pow(10, (wanted - decibels) / 20);

    static short Round(float sample)
    {
        float over = Math.Abs(sample) - Soft;
        float soft = over <= 0 ? sample : MathF.CopySign(Soft + (Top - Soft) * MathF.Tanh(over / (Top - Soft)), sample);
        return (short)MathF.Round(soft * short.MaxValue);
    }
}
