namespace Fortress.Engine;

/// <summary>
/// One motion from here to there. It belongs to an object: it goes on while that is switched off, and ends without a word
/// when it is destroyed. The last update delivers exactly the end value, once.
/// </summary>
public sealed class Tween : IEnding
{
    readonly SceneObject owner;
    readonly Property? property;
    readonly Action<float> move;
    readonly float seconds;
    readonly Ease ease;
    readonly Stage stage;
    double begin;
    Action? ended;

    /// <param name="property">What it moves, if only one tween at a time may do so: a new one takes over from the old.</param>
    /// <param name="move">Takes the share of the way, exactly 1 at the end.</param>
    internal Tween(SceneObject owner, Property? property, float seconds, Ease? ease, Action<float> move)
    {
        stage = owner.Stage ?? throw new InvalidOperationException($"{owner.Name} can't move before it is on a stage.");
        (this.owner, this.property, this.seconds, this.move) = (owner, property, seconds, move);
        this.ease = ease ?? Ease.OutQuad;
        begin = stage.Clock.SlowNow;
        Running = true;
        stage.Begin(this);
    }

    /// <summary>Where it leads the property that it moves.</summary>
    internal (float X, float Y) Goal { get; init; }

    /// <summary>Whether it is on its way, or still waits to begin.</summary>
    public bool Running { get; private set; }

    public bool HasEnded => !Running;

    /// <summary>Begins later.</summary>
    public Tween After(float delay)
    {
        begin += delay;
        return this;
    }

    /// <summary>Called once when it has arrived, but not when it was stopped.</summary>
    public Tween Then(Action action)
    {
        ended += action;
        return this;
    }

    /// <summary>Leaves everything as it is now.</summary>
    public void Stop() => Running = false;

    internal bool Moves(SceneObject one, Property what) => Running && owner == one && property == what;

    internal bool TakesOverFrom(Tween other) => property is not null && other.Moves(owner, property);

    internal void Step()
    {
        if (owner.Stage != stage)
            Running = false;
        if (!Running || !stage.Clock.HasSlowlyReached(begin))
            return;

        bool arrived = stage.Clock.HasSlowlyReached(begin + seconds);
        float share = arrived ? 1 : ease.At((float)((stage.Clock.SlowNow - begin) / seconds));
        Running = !arrived;
        // Close to the end, rounding must not make it seem to have arrived.
        move(share == 1 && !arrived ? MathF.BitDecrement(1) : share);
        if (arrived)
            ended?.Invoke();
    }
}
