namespace Fortress.Tests;

/// <summary>Gives a server the time of the game that plays against it, however fast that runs.</summary>
sealed class GameClock(Clock clock) : TimeProvider
{
    static readonly DateTimeOffset Start = DateTimeOffset.UtcNow;

    readonly List<Alarm> alarms = [];

    public override DateTimeOffset GetUtcNow() => Start.AddSeconds(clock.Now);

    public override long GetTimestamp() => GetUtcNow().Ticks;

    public override long TimestampFrequency => TimeSpan.TicksPerSecond;

    public override ITimer CreateTimer(TimerCallback callback, object? state, TimeSpan dueTime, TimeSpan period)
    {
        var alarm = new Alarm(this, () => callback(state));
        alarm.Change(dueTime, period);
        lock (alarms)
            alarms.Add(alarm);
        return alarm;
    }

    /// <summary>Wakes everybody whose time has come.</summary>
    public void Ring()
    {
        Alarm[] due;
        lock (alarms)
            due = [.. alarms.Where(alarm => alarm.Due <= GetUtcNow())];
        foreach (Alarm alarm in due)
            alarm.Ring();
    }

    sealed class Alarm(GameClock clock, Action ring) : ITimer
    {
        TimeSpan period;

        public DateTimeOffset Due { get; private set; }

        public bool Change(TimeSpan dueTime, TimeSpan period)
        {
            this.period = period;
            Due = dueTime < TimeSpan.Zero ? DateTimeOffset.MaxValue : clock.GetUtcNow() + dueTime;
            return true;
        }

        public void Ring()
        {
            Due = period <= TimeSpan.Zero ? DateTimeOffset.MaxValue : clock.GetUtcNow() + period;
            ring();
        }

        public void Dispose()
        {
            lock (clock.alarms)
                clock.alarms.Remove(this);
        }

        public ValueTask DisposeAsync()
        {
            Dispose();
            return default;
        }
    }
}
