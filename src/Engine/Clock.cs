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

    /// <summary>Number of this frame.</summary>
    public long Frame { get; private set; }

    /// <summary>Whether this moment has come.</summary>
    public bool HasReached(double moment) => Now >= moment - Hair;

    internal void Advance(float seconds)
    {
        Delta = seconds;
        Now += seconds;
        Frame++;
    }
}
