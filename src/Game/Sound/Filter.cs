/*
 * Filters samples in place through two chained integrators; Low, Band and High share Run and
 * differ only in how they weigh its three outputs.
 */
using System.Runtime.CompilerServices;

namespace Fortress.Game.Sound;

/// <summary>Lets through what lies below, around or above a frequency that may move while it sounds.</summary>
struct Filter
{
    /// <summary>
    /// Carried from call to call, so one sound can come in consecutive pieces with a moving
    /// frequency. Each channel needs its own filter, and a copy of the struct goes its own way.
    /// </summary>
    float first, second;

    public void Low(Span<float> sound, float hertz, float sharpness = .7f) => Run(sound, hertz, sharpness, 0, 0, 1);
    /// <summary>
    /// The raw band peaks at the sharpness, so its inverse brings the centre back to 1.
    /// </summary>
    public void Band(Span<float> sound, float hertz, float sharpness = .7f) => Run(sound, hertz, sharpness, 0, 1 / sharpness, 0);
    public void High(Span<float> sound, float hertz, float sharpness = .7f) => Run(sound, hertz, sharpness, 1, 0, 0);

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    void Run(Span<float> sound, float hertz, float sharpness, float high, float band, float low)
    {
        // The tangent runs to infinity at half the sample rate; the cap keeps g below about 6.4.
        float g = MathF.Tan(MathF.PI * Math.Min(hertz / SoundClip.Rate, .45f));
        float damping = 1 / sharpness;
        float scale = 1 / (1 + g * (g + damping));
        (float a, float b) = (first, second);
        for (int i = 0; i < sound.Length; i++)
        {
            // Around and below depend on this very value, so scale solves the loop at once instead
            // of using them a sample late.
            float above = (sound[i] - (g + damping) * a - b) * scale;
            float around = g * above + a;
            float below = g * around + b;
            a = g * above + around;
            b = g * around + below;
            sound[i] = high * above + band * around + low * below;
        }
        (first, second) = (a, b);
    }
}
