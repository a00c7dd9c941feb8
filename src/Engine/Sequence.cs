namespace Fortress.Engine;

/// <summary>Something that comes to an end, so that a sequence can wait for it.</summary>
public interface IEnding
{
    bool HasEnded { get; }
}

/// <summary>What a timed sequence waits for between two steps: seconds of game time, the next frame, or something to come true.</summary>
public readonly record struct Wait(float Seconds)
{
    /// <summary>Ends the wait early; asked once in every frame.</summary>
    Func<bool>? Condition { get; init; }

    /// <summary>Until something is true, or so many seconds have passed. What is true already is not waited for at all.</summary>
    public static Wait Until(Func<bool> holds, float atMost = float.PositiveInfinity) => new(atMost) { Condition = holds };

    /// <summary>Until another sequence, a tween or a request has ended.</summary>
    public static Wait For(IEnding one) => Until(() => one.HasEnded);

    internal bool IsOver => Condition?.Invoke() ?? false;
}

/// <summary>A routine that runs in steps: an iterator that says after each step how long to wait for the next.</summary>
public sealed class Sequence : IEnding
{
    readonly IEnumerator<Wait> steps;
    long pausedInFrame;
    double until;
    bool stepping;

    internal Sequence(IEnumerable<Wait> steps) => this.steps = steps.GetEnumerator();

    /// <summary>Whether steps are still to come.</summary>
    public bool Running { get; private set; }

    public bool HasEnded => !Running;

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
        if (Running && clock.Frame > pausedInFrame && (clock.HasReached(until) || steps.Current.IsOver))
            Step(clock);
    }

    void Step(Clock clock)
    {
        stepping = true;
        bool more;
        do
            more = steps.MoveNext();
        while (more && Running && steps.Current.IsOver);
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
