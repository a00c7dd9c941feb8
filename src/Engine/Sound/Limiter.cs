namespace Fortress.Engine;

/// <summary>
/// Turns the sound down just before it would get too loud, and softly up again. It looks one block ahead, so that no wave is
/// ever cut off, however many hits fall together.
/// </summary>
public sealed class Limiter(int blockLength)
{
    public const float Loudest = .9f;
    const float RecoveryPerSample = 2f / SoundClip.Rate;

    readonly float[] held = new float[blockLength];
    float heldNeed = 1;
    float gain = 1;

    /// <summary>Takes a block in and gives the one before it out.</summary>
    public void Apply(Span<float> block)
    {
        float peak = Loudest;
        foreach (float sample in block)
            peak = Math.Max(peak, Math.Abs(sample));
        float need = Loudest / peak;

        // The gain runs straight from one block border to the next, and fits the blocks on both sides of each border.
        float next = Math.Min(Math.Min(heldNeed, need), gain + RecoveryPerSample * blockLength / 2);
        float step = (next - gain) / blockLength;
        for (int i = 0; i < blockLength; i++)
            (block[i], held[i]) = (held[i] * (gain + step * i), block[i]);
        (gain, heldNeed) = (next, need);
    }
}
