namespace Fortress.LocalServer;

/// <summary>Lets so many at once do something, in the order in which they came. Who waits for that holds no thread.</summary>
sealed class Turns(int atOnce)
{
    readonly SemaphoreSlim free = new(atOnce);

    public async Task<T> Take<T>(Func<T> act)
    {
        await free.WaitAsync().ConfigureAwait(false);
        try
        {
            return act();
        }
        finally
        {
            free.Release();
        }
    }

    public Task Take(Action act) => Take(() =>
    {
        act();
        return true;
    });
}
