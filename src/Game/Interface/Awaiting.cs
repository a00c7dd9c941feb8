namespace Fortress.Game;

/// <summary>Lets an hourglass take the place of a thing as long as what a tap has begun is under way.</summary>
/// <param name="size">Of the hourglass, compared with that on a page.</param>
public sealed class Awaiting(Func<bool> isAwaited, float size = 1) : Component
{
    AwaitedThing? thing;

    protected override void Update() => (thing ??= new AwaitedThing(Object, size, opacity: 0)).IsAwaited = isAwaited();
}
