using System.Buffers;

namespace Fortress.Game.Sound;

/// <summary>So many seconds of silence to write sound into. Their memory is lent: a scene makes dozens of sounds one after the other.</summary>
sealed class Track(float seconds) : IDisposable
{
    readonly int length = (int)(seconds * SoundClip.Rate) + 1 & ~1;
    float[]? samples;

    public Span<float> Samples
    {
        get
        {
            if (samples is null)
            {
                samples = ArrayPool<float>.Shared.Rent(length);
                samples.AsSpan(0, length).Clear();
            }
            return samples.AsSpan(0, length);
        }
    }

    public void Dispose()
    {
        if (samples is not null)
            ArrayPool<float>.Shared.Return(samples);
        samples = null;
    }
}
