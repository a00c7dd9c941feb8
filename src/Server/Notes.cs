namespace Fortress.LocalServer;

/// <summary>What the log says about clients. Each machine has a few notes a minute, so that none can fill the log and the disk with it.</summary>
sealed class Notes(Action<string> log, TimeProvider clock)
{
    internal const int MostInAMinute = 20;

    /// <summary>How many there are about each machine in this minute.</summary>
    readonly Dictionary<string, int> written = [];
    long minute;

    public void Write(string machine, string note)
    {
        int number;
        lock (written)
        {
            long now = clock.GetUtcNow().ToUnixTimeSeconds() / 60;
            if (now != minute)
                written.Clear();
            minute = now;
            written[machine] = number = written.GetValueOrDefault(machine) + 1;
        }
        if (number <= MostInAMinute)
            log(note);
        if (number == MostInAMinute)
            log($"What else there is to say about clients at {machine} in this minute is left out");
    }
}
