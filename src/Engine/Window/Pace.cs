namespace Fortress.Engine;

/// <summary>When the next frame is due: sixty times a second, or as near to that as the rhythm of the display allows.</summary>
sealed class Pace(double seconds = 1 / 60d)
{
    /// <summary>After a hitch the game goes on where it was; it doesn't jump ahead by more than this.</summary>
    const double LongestFrame = .1;

    double last = double.NegativeInfinity;

    /// <summary>How long a frame takes on a display that redraws so often a second, and every how many redraws one is shown.</summary>
    public static (double Seconds, int Redraws) On(float redrawsPerSecond)
    {
        int redraws = Math.Max(1, (int)MathF.Round(redrawsPerSecond / 60));
        return redrawsPerSecond > 0 ? (redraws / (double)redrawsPerSecond, redraws) : (1 / 60d, 1);
    }

    /// <summary>
    /// How long to rest before the next frame. A display that sets the pace itself has made us wait already; that is left alone,
    /// because a second wait would miss its next redraw.
    /// </summary>
    public double Rest(double now) => now - last < seconds * .9 ? last + seconds - now : 0;

    /// <summary>Begins a frame; returns the game time that it plays.</summary>
    public float Begin(double now)
    {
        double passed = double.IsNegativeInfinity(last) ? seconds : now - last;
        last = now;
        return (float)Math.Min(passed, LongestFrame);
    }
}
