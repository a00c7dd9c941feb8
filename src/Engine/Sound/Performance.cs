namespace Fortress.Engine;

/// <summary>Music on its way to the ear: while one part is heard, the next one is made.</summary>
sealed class Performance
{
    readonly IEnumerator<short[]> parts;

    public Performance(IEnumerable<short[]> music)
    {
        parts = music.GetEnumerator();
        NextPart = Make();
    }

    public Task<short[]> NextPart { get; private set; }

    /// <summary>The next part, or null if it isn't ready and nobody wants to wait for it.</summary>
    public short[]? Take(bool patient)
    {
        if (!NextPart.IsCompletedSuccessfully && !patient)
            return null;
        short[] part = NextPart.Result;
        NextPart = Make();
        return part;
    }

    /// <summary>No more is made. What is already there can still die away.</summary>
    public void End() => Task.Run(() =>
    {
        lock (parts)
            parts.Dispose();
    });

    // Beside the workshop of the effects: the music can't wait until a hundred of them are made.
    Task<short[]> Make() => Task.Run(() =>
    {
        lock (parts)
        {
            parts.MoveNext();
            return parts.Current;
        }
    });
}
