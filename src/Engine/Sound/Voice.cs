namespace Fortress.Engine;

/// <summary>A clip on its way through the mixer. The game sets the volume and the end, the sound thread does the rest.</summary>
sealed class Voice(SoundClip clip, float volume, float fadeIn)
{
    // Long enough not to click, short enough to seem at once.
    const float ShortestFade = .015f;

    float fade = fadeIn > 0 ? 0 : 1;
    float gain = fadeIn > 0 ? 0 : volume;
    volatile float fadePerSecond = fadeIn > 0 ? 1 / fadeIn : 0;
    volatile float volume = volume;
    int position;

    public float Volume { set => volume = value; }

    public void Stop(float fadeOut) => fadePerSecond = -1 / Math.Max(fadeOut, ShortestFade);

    /// <summary>Adds its next samples to the block. Returns false when there will be no more.</summary>
    public bool AddTo(Span<float> block)
    {
        float change = fadePerSecond;
        if (clip.Samples is not float[] samples)
            return change >= 0;

        int frames = block.Length / 2;
        fade = Math.Clamp(fade + change * frames / SoundClip.Rate, 0, 1);
        float step = (volume * fade * fade - gain) / frames;
        for (int i = 0; i < block.Length; i += 2)
        {
            if (position == samples.Length)
            {
                if (!clip.Loops)
                    return false;
                position = 0;
            }
            gain += step;
            block[i] += samples[position++] * gain;
            block[i + 1] += samples[position++] * gain;
        }
        return fade > 0 || change > 0;
    }
}
