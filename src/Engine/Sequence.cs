namespace Fortress.Engine;

/// <summary>What a timed sequence waits for between two steps: seconds of game time, or the next frame.</summary>
public readonly record struct Wait(float Seconds);

/// <summary>A routine that runs in steps: an iterator that says after each step how long to wait for the next.</summary>
public sealed class Sequence
{
    readonly IEnumerator<Wait> steps;
    long pausedInFrame;
    double until;
    bool stepping;

    internal Sequence(IEnumerable<Wait> steps) => this.steps = steps.GetEnumerator();

    /// <summary>Whether steps are still to come.</summary>
    public bool Running { get; private set; }

    /// <summary>Ends it before its next step.</summary>
    public void Stop()
    {
        Running = false;
        if (!stepping)
            steps.Dispose();
    }

    internal void Begin(Clock clock)
    {
        Running = true;
        Step(clock);
    }

    internal void Continue(Clock clock)
    {
        if (Running && clock.Frame > pausedInFrame && clock.HasReached(until))
            Step(clock);
    }

    void Step(Clock clock)
    {
        stepping = true;
        bool more = steps.MoveNext();
        stepping = false;
        if (!more || !Running)
        {
            Stop();
            return;
        }
        pausedInFrame = clock.Frame;
        until = clock.Now + steps.Current.Seconds;
    }
}
