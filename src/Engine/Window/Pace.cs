namespace Fortress.Engine;

/// <summary>Says when the next frame is due: sixty times a second, or as near to that as the rhythm of the display allows.</summary>
public sealed class Pace(float redrawsPerSecond)
{
    /// <summary>After a hitch the game goes on where it was; it never jumps ahead by more than this.</summary>
    const float LongestFrame = .1f;

    double? begun;
    double due;

    public float RedrawsPerSecond => redrawsPerSecond;

    /// <summary>Every how many redraws of the display a frame is shown.</summary>
    public int Redraws { get; } = Math.Max(1, (int)MathF.Round(redrawsPerSecond / 60));

    /// <summary>From one frame to the next.</summary>
    public double Seconds => redrawsPerSecond > 0 ? Redraws / redrawsPerSecond : 1 / 60d;

    /// <summary>Whether the next frame may begin.</summary>
    public bool IsDue(double now) => now >= due;

    /// <summary>Begins a frame; returns the game time that it plays.</summary>
    public float Begin(double now)
    {
        double passed = now - begun ?? Seconds;
        begun = now;
        // Counted from when this frame was due, so that waking up a little late each time doesn't add up.
        due = Math.Clamp(due, now - Seconds / 2, now) + Seconds;
        return Math.Min((float)passed, LongestFrame);
    }

    /// <summary>
    /// How long to rest after a frame. Where the display sets the pace, showing the frame has taken that time already;
    /// resting for what little seems to be left would miss the next redraw.
    /// </summary>
    public double Rest(double now) => now - begun < Seconds * .9 ? Math.Max(0, due - now) : 0;
}
