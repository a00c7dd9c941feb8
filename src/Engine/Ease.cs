namespace Fortress.Engine;

/// <summary>How a motion is spread over its time. Each way begins at 0 and ends at 1; some go beyond on the way.</summary>
public sealed class Ease(Func<float, float> curve)
{
    /// <summary>The share of the way after this share of the time.</summary>
    public float At(float share) => share <= 0 ? 0 : share >= 1 ? 1 : curve(share);

    public static readonly Ease Linear = new(t => t);

    /// <summary>Stays at the beginning until the time is over.</summary>
    public static readonly Ease Jump = new(_ => 0);

    public static readonly Ease InQuad = new(t => t * t);
    public static readonly Ease OutQuad = Out(InQuad);
    public static readonly Ease InOutQuad = InOut(InQuad);

    public static readonly Ease InCubic = new(t => t * t * t);
    public static readonly Ease OutCubic = Out(InCubic);
    public static readonly Ease InOutCubic = InOut(InCubic);

    public static readonly Ease InOutSine = new(t => .5f - MathF.Cos(t * MathF.PI) / 2);

    public static readonly Ease OutBack = OutBackBy(1.7f);

    public static readonly Ease OutElastic =
        new(t => MathF.Pow(2, -10 * t) * MathF.Sin((t * 10 - .75f) * MathF.Tau / 3) + 1);

    public static readonly Ease OutBounce = new(Bounce);

    /// <summary>Shoots past the end and comes back; 1.7 goes a tenth too far.</summary>
    public static Ease OutBackBy(float overshoot) => Out(Back(overshoot));

    static Ease Back(float overshoot) => new(t => t * t * ((overshoot + 1) * t - overshoot));

    static Ease Out(Ease way) => new(t => 1 - way.At(1 - t));

    static Ease InOut(Ease way) => new(t => t < .5f ? way.At(t * 2) / 2 : 1 - way.At(2 - t * 2) / 2);

    static float Bounce(float t)
    {
        // A fall, then three hops, each a parabola over its stretch of the time.
        const float Fall = 1 / 2.75f;
        (float middle, float floor) = t switch
        {
            < Fall => (0, 0),
            < 2 * Fall => (1.5f * Fall, .75f),
            < 2.5f * Fall => (2.25f * Fall, .9375f),
            _ => (2.625f * Fall, .984375f),
        };
        return (t - middle) * (t - middle) / (Fall * Fall) + floor;
    }
}
