namespace Fortress.Game.Sound;

/// <summary>Sounds that take turns, each a little higher than the one before. A new count begins with the first.</summary>
sealed class Rotation(Clock clock, SoundPlayer[] players)
{
    const float Pause = .6f;

    /// <summary>Seconds between two of them. More in a second would be a hum.</summary>
    const float Apart = .05f;

    public SoundPlayer[] Players => players;

    int next;
    double last;

    public void Play()
    {
        if (!clock.HasReached(last + Apart))
            return;
        if (clock.HasReached(last + Pause))
            next = 0;
        last = clock.Now;
        players[next++ % players.Length].Play();
    }
}
