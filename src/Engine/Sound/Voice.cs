namespace Fortress.Engine;

/// <summary>How a clip is played this time. A side of -1 is left, 1 right; a speed above 1 also sounds higher.</summary>
readonly record struct Manner(float Volume, float Side = 0, float Speed = 1);

/// <summary>A clip on its way through the mixer. The game sets the volume and the end, the sound thread does the rest.</summary>
sealed class Voice(SoundClip clip, Manner manner)
{
    // Long enough not to click, short enough to seem at once.
    const float ShortestFade = .015f;

    /// <summary>Blocks for which an effect that isn't made yet is waited for. Later than that it would belong to nothing that is seen.</summary>
    const int Patience = 20;

    readonly float left = (1 - Math.Max(manner.Side, 0)) / short.MaxValue, right = (1 + Math.Min(manner.Side, 0)) / short.MaxValue;

    readonly Performance? music = clip.Perform();
    short[]? samples;
    float fade = 1;
    float gain = manner.Volume;
    volatile float fadePerSecond;
    volatile float volume = manner.Volume;
    double position;
    int waited;

    public float Volume { set => volume = value; }

    public bool IsMusic => clip.IsMusic;

    /// <summary>Whether music steps back for it now. Its echo may go under.</summary>
    public bool Leads => clip.Leads && clip.Samples is not null && position < clip.Seconds * SoundClip.Rate;

    public void Stop(float fadeOut)
    {
        fadePerSecond = -1 / Math.Max(fadeOut, ShortestFade);
        music?.End();
    }

    /// <summary>Adds its next samples to the block, at a share of its loudness. Returns false when there will be no more.</summary>
    public bool AddTo(Span<float> block, float share, bool patient)
    {
        float change = fadePerSecond;
        samples ??= Next(patient);
        if (samples is null)
            return change == 0 && (IsMusic || ++waited < Patience);

        int frames = block.Length / 2, last = samples.Length / 2 - 1;
        fade = Math.Max(0, fade + change * frames / SoundClip.Rate);
        float step = (volume * fade * fade * share - gain) / frames;
        for (int i = 0; i < block.Length; i += 2)
        {
            if (position > last)
            {
                if (music is null)
                    return false;
                samples = Next(patient);
                position = 0;
                if (samples is null)
                    break;
                last = samples.Length / 2 - 1;
            }
            int now = (int)position, next = Math.Min(now + 1, last);
            float part = (float)(position - now);
            gain += step;
            block[i] += (samples[2 * now] + (samples[2 * next] - samples[2 * now]) * part) * gain * left;
            block[i + 1] += (samples[2 * now + 1] + (samples[2 * next + 1] - samples[2 * now + 1]) * part) * gain * right;
            position += manner.Speed;
        }
        return fade > 0;
    }

    short[]? Next(bool patient) => music is null ? clip.Samples : music.Take(patient);
}
