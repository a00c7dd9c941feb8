using System.Buffers;

namespace Fortress.Game.Sound;

/// <summary>So many seconds of silence to write sound into. Their memory is lent: a scene makes dozens of sounds one after the other.</summary>
sealed class Track(float seconds) : IDisposable
{
    // The shared pool would keep some for each thread that ever made a sound.
    static readonly ArrayPool<float> Pool = ArrayPool<float>.Create(maxArrayLength: 1 << 21, maxArraysPerBucket: 8);

    // All effects find room in tracks of this length, and need no others.
    const int OfEffects = 1 << 18;

    readonly int length = (int)(seconds * SoundClip.Rate) + 1 & ~1;
    float[]? samples;

    public Span<float> Samples
    {
        get
        {
            if (samples is null)
            {
                samples = Pool.Rent(Math.Max(length, OfEffects));
                samples.AsSpan(0, length).Clear();
            }
            return samples.AsSpan(0, length);
        }
    }

    /// <summary>Leaves so many samples behind; after the others there is silence again.</summary>
    public void GoOn(int by)
    {
        Samples[by..].CopyTo(Samples);
        Samples[^by..].Clear();
    }

    public void Dispose()
    {
        if (samples is not null)
            Pool.Return(samples);
        samples = null;
    }
}
