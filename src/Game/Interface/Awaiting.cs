namespace Fortress.Game;

/// <summary>Lets an hourglass take the place of a button as long as what it has begun is under way.</summary>
public sealed class Awaiting(Func<bool> isAwaited) : Component
{
    AwaitedThing? button;

    protected override void Update() => (button ??= new AwaitedThing(Object, opacity: 0)).IsAwaited = isAwaited();
}
