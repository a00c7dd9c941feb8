namespace Fortress.Engine;

/// <summary>Game time. All waits, tweens, clips and countdowns go by it, so that a test can hold it, step it and run it fast.</summary>
public sealed class Clock
{
    // Sums of frame times miss round numbers by a hair; a wait must not take a frame longer for that.
    const double Hair = 1e-6;

    /// <summary>Seconds of game time since the program began.</summary>
    public double Now { get; private set; }

    /// <summary>Seconds of game time since the last frame.</summary>
    public float Delta { get; private set; }

    /// <summary>
    /// How fast everything moves that is only seen: tweens, clips and particles. Waits and countdowns go on as ever, so that slow
    /// motion costs no time.
    /// </summary>
    public float Pace { get; set; } = 1;

    /// <summary>The time of what is only seen.</summary>
    public double SlowNow { get; private set; }

    /// <inheritdoc cref="SlowNow"/>
    public float SlowDelta => Delta * Pace;

    /// <summary>Number of this frame.</summary>
    public long Frame { get; private set; }

    /// <summary>Whether this moment has come.</summary>
    public bool HasReached(double moment) => Now >= moment - Hair;

    /// <summary>Whether this moment has come for what is only seen.</summary>
    public bool HasSlowlyReached(double moment) => SlowNow >= moment - Hair;

    internal void Advance(float seconds)
    {
        Delta = seconds;
        Now += seconds;
        SlowNow += SlowDelta;
        Frame++;
    }
}
