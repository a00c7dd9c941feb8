namespace Fortress.Tests;

/// <summary>Gives a server the time of the game that plays against it, however fast that runs.</summary>
sealed class GameClock : TimeProvider
{
    /// <summary>When every game begins.</summary>
    public static readonly DateTimeOffset Start = new(2025, 6, 1, 10, 0, 0, TimeSpan.Zero);

    readonly Clock clock;
    readonly List<Alarm> alarms = [];

    public GameClock(Clock clock)
    {
        this.clock = clock;
        // Whatever waits by this clock goes on right where it rings, and on no other thread.
        SynchronizationContext.SetSynchronizationContext(null);
    }

    /// <summary>By so much somebody has set it. Whoever waits doesn't notice.</summary>
    public TimeSpan SetBy { get; set; }

    DateTimeOffset Steady => Start.AddSeconds(clock.Now);

    public override DateTimeOffset GetUtcNow() => Steady + SetBy;

    public override long GetTimestamp() => Steady.Ticks;

    public override long TimestampFrequency => TimeSpan.TicksPerSecond;

    public override ITimer CreateTimer(TimerCallback callback, object? state, TimeSpan dueTime, TimeSpan period)
    {
        var alarm = new Alarm(this, () => callback(state));
        alarm.Change(dueTime, period);
        alarms.Add(alarm);
        return alarm;
    }

    /// <summary>Wakes everybody whose time has come, the first one first. What they do then is done when this returns.</summary>
    public void Ring()
    {
        while (alarms.MinBy(alarm => alarm.Due) is { } next && next.Due <= Steady)
            next.Ring();
    }

    sealed class Alarm(GameClock clock, Action ring) : ITimer
    {
        TimeSpan period;

        public DateTimeOffset Due { get; private set; }

        public bool Change(TimeSpan dueTime, TimeSpan period)
        {
            this.period = period;
            Due = dueTime < TimeSpan.Zero ? DateTimeOffset.MaxValue : clock.Steady + dueTime;
            return true;
        }

        public void Ring()
        {
            Due = period <= TimeSpan.Zero ? DateTimeOffset.MaxValue : Due + period;
            ring();
        }

        public void Dispose() => clock.alarms.Remove(this);

        public ValueTask DisposeAsync()
        {
            Dispose();
            return default;
        }
    }
}
