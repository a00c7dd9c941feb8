namespace Fortress.Engine;

/// <summary>Music on its way to the ear: while one part is heard, the next one is made.</summary>
sealed class Performance
{
    readonly IEnumerator<float[]> parts;

    public Performance(IEnumerable<float[]> music)
    {
        parts = music.GetEnumerator();
        NextPart = Make();
    }

    public Task<float[]> NextPart { get; private set; }

    /// <summary>The next part, or null if it isn't ready and nobody wants to wait for it.</summary>
    public float[]? Take(bool patient)
    {
        if (!NextPart.IsCompletedSuccessfully && !patient)
            return null;
        float[] part = NextPart.Result;
        NextPart = Make();
        return part;
    }

    // Beside the workshop of the effects: the music can't wait until a hundred of them are made.
    Task<float[]> Make() => Task.Run(() =>
    {
        parts.MoveNext();
        return parts.Current;
    });
}
