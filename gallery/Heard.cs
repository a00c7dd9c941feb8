using System.Numerics;

namespace Fortress.Gallery;

/// <summary>What a sound is like to the ear, in numbers.</summary>
/// <param name="Peak">Of the samples; 1 is full scale.</param>
/// <param name="Loudness">Decibels of its loudest fifth of a second, as the ear weighs them.</param>
/// <param name="Blow">Seconds until it is at its strongest.</param>
/// <param name="Attack">Seconds from a tenth to nine tenths of the highest level.</param>
/// <param name="Tail">Seconds until it has fallen by 20 decibels.</param>
/// <param name="Brightness">The centre of its spectrum, in hertz.</param>
/// <param name="Loss">Decibels that go where nothing below 250 hertz is played, as on small speakers.</param>
public readonly record struct Heard(float Peak, float Loudness, float Blow, float Attack, float Tail, float Brightness, float Loss)
{
    const int Part = SoundClip.Rate / 500;

    public static Heard In(float[] sound)
    {
        float[] middle = Middle(sound);
        float[] levels = [.. middle.Chunk(Part).Select(part => MathF.Sqrt(part.Sum(sample => sample * sample) / Part))];
        float highest = levels.Max();
        int top = Array.IndexOf(levels, highest);
        int begins = Array.FindIndex(levels, level => level >= highest * .1f), stands = Array.FindIndex(levels, level => level >= highest * .9f);
        int falls = Array.FindLastIndex(levels, level => level >= highest * .1f);
        float loudness = LoudnessOf(sound), small = LoudnessOf(WithoutBass(sound));
        const float part = (float)Part / SoundClip.Rate;
        // The ear takes together what lies so close.
        float[] blows = [.. middle.Chunk(10 * Part).Select(stretch => stretch.Sum(sample => sample * sample))];
        float blow = (Array.IndexOf(blows, blows.Max()) + .5f) * 10 * part;
        return new(sound.Max(Math.Abs), loudness, blow, (stands - begins) * part, (falls - top) * part, Centre(Spectrum(middle)), loudness - small);
    }

    /// <summary>Decibels of the loudest fifth of a second, as the ear weighs them.</summary>
    public static float LoudnessOf(float[] sound)
    {
        const int parts = 100;
        double[] power = new double[sound.Length / 2 / Part + 1];
        for (int ear = 0; ear < 2; ear++)
        {
            // The two filters by which loudness is measured everywhere, at this rate.
            var shelf = new Section(1.5308412, -2.6509799, 1.1690790, -1.6636551, .7125954);
            var hum = new Section(1, -2, 1, -1.9891696, .9891990);
            for (int i = 0; i < sound.Length / 2; i++)
            {
                double heard = hum.Next(shelf.Next(sound[2 * i + ear]));
                power[i / Part] += heard * heard;
            }
        }
        double sum = 0, most = 1e-12;
        for (int i = 0; i < power.Length; i++)
        {
            sum += power[i] - (i >= parts ? power[i - parts] : 0);
            most = Math.Max(most, sum);
        }
        return (float)(10 * Math.Log10(most / (parts * Part)) - .691);
    }

    static float[] WithoutBass(float[] sound)
    {
        float[] left = [.. sound];
        for (int ear = 0; ear < 2; ear++)
        {
            (Section first, Section second) = (Section.High(250, .5412), Section.High(250, 1.3066));
            for (int i = ear; i < left.Length; i += 2)
                left[i] = (float)second.Next(first.Next(left[i]));
        }
        return left;
    }

    /// <summary>The pitch that is heard most, in hertz.</summary>
    public static float Tone(float[] sound)
    {
        float[] spectrum = Spectrum(Middle(sound));
        int top = Array.IndexOf(spectrum, spectrum.Max());
        return top * SoundClip.Rate / 2f / spectrum.Length;
    }

    static float[] Middle(float[] sound) => [.. Enumerable.Range(0, sound.Length / 2).Select(i => (sound[2 * i] + sound[2 * i + 1]) / 2)];

    static float Centre(float[] spectrum) =>
        spectrum.Index().Sum(one => one.Item * one.Index) / spectrum.Sum() * SoundClip.Rate / 2 / spectrum.Length;

    /// <summary>How strong each frequency is, up to half the rate.</summary>
    static float[] Spectrum(float[] sound)
    {
        var wave = new Complex[BitOperations.RoundUpToPowerOf2((uint)sound.Length)];
        for (int i = 0; i < sound.Length; i++)
            wave[i] = sound[i];
        Transform(wave);
        return [.. wave.Take(wave.Length / 2).Select(one => (float)(one.Magnitude * one.Magnitude))];
    }

    static void Transform(Complex[] wave)
    {
        for (int i = 1, j = 0; i < wave.Length; i++)
        {
            int bit = wave.Length / 2;
            for (; (j & bit) != 0; bit /= 2)
                j ^= bit;
            j ^= bit;
            if (i < j)
                (wave[i], wave[j]) = (wave[j], wave[i]);
        }
        for (int size = 2; size <= wave.Length; size *= 2)
        {
            Complex step = Complex.FromPolarCoordinates(1, -Math.Tau / size);
            for (int start = 0; start < wave.Length; start += size)
            {
                Complex turn = 1;
                for (int i = start; i < start + size / 2; i++, turn *= step)
                {
                    Complex a = wave[i], b = wave[i + size / 2] * turn;
                    (wave[i], wave[i + size / 2]) = (a + b, a - b);
                }
            }
        }
    }

    /// <summary>A filter of two steps.</summary>
    struct Section(double b0, double b1, double b2, double a1, double a2)
    {
        double first, second;

        public double Next(double sample)
        {
            double result = b0 * sample + first;
            first = b1 * sample - a1 * result + second;
            second = b2 * sample - a2 * result;
            return result;
        }

        public static Section High(double hertz, double sharpness)
        {
            double turn = Math.Tau * hertz / SoundClip.Rate, cos = Math.Cos(turn), alpha = Math.Sin(turn) / 2 / sharpness, a0 = 1 + alpha;
            return new((1 + cos) / 2 / a0, -(1 + cos) / a0, (1 + cos) / 2 / a0, -2 * cos / a0, (1 - alpha) / a0);
        }
    }
}
