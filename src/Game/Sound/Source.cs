namespace Fortress.Game.Sound;

/// <summary>Writes the next stretch of a raw sound at the pitch of that moment.</summary>
delegate void Source(Span<float> stretch, float hertz);

/// <summary>The raw sounds that are not waves. The seed makes each stroke a little different, but always the same.</summary>
static class Sources
{
    public static Source Noise(uint seed)
    {
        uint state = seed * 2654435761 + 1;
        return (stretch, _) =>
        {
            for (int i = 0; i < stretch.Length; i++)
            {
                state = state * 1664525 + 1013904223;
                stretch[i] = (int)state * (1f / int.MaxValue);
            }
        };
    }

    /// <summary>A plucked string: a short noise that runs round and round, and gets duller with each round.</summary>
    public static Func<uint, Source> String(float brightness, float seconds) => seed =>
    {
        const int longest = 2048;
        var loop = new float[longest];
        int at = 0;
        float last = 0;
        bool plucked = false;
        return (stretch, hertz) =>
        {
            float period = SoundClip.Rate / hertz;
            if (!plucked)
            {
                plucked = true;
                at = (int)period + 2;
                Pluck(loop.AsSpan(0, at), seed, brightness);
            }
            // A high note runs round more often and must lose less each time.
            float clear = 1 - (1 - brightness) * Math.Min(220 / hertz, 1);
            // The dulling holds the wave back by so many samples, and the loop is shorter by as many.
            float delay = period - (1 - clear) / clear;
            int whole = (int)delay;
            float part = delay - whole;
            float keep = MathF.Pow(.001f, 1 / (hertz * seconds));
            for (int i = 0; i < stretch.Length; i++)
            {
                float a = loop[(at - whole) & (longest - 1)], b = loop[(at - whole - 1) & (longest - 1)];
                last += (a + (b - a) * part - last) * clear;
                stretch[i] = loop[at++ & (longest - 1)] = last * keep;
            }
        };
    };

    // Plucked by a soft finger at a fifth of its length; without a mean, so that no hum is left.
    static void Pluck(Span<float> loop, uint seed, float brightness)
    {
        Noise(seed)(loop, 0);
        Filter finger = default;
        finger.Low(loop, 6000 * brightness);
        int fifth = loop.Length / 5;
        for (int i = loop.Length - 1; i >= fifth; i--)
            loop[i] -= loop[i - fifth];
        float mean = 0;
        foreach (float sample in loop)
            mean += sample / loop.Length;
        foreach (ref float sample in loop)
            sample -= mean;
    }
}
