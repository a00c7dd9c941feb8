namespace Fortress.Game;

/// <summary>Shows whether a thing is on its way: then it steps back behind an hourglass.</summary>
/// <param name="size">Of the hourglass, compared with that on a page.</param>
/// <param name="opacity">Of the thing behind it.</param>
public sealed class AwaitedThing(SceneObject thing, float size = 1, float opacity = .5f)
{
    Hourglass? hourglass;

    public bool IsAwaited
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            SceneObject place = thing.Parent!;
            SKRect box = place.BoxOf(thing);
            hourglass ??= place.Add(new Hourglass { Scale = size });
            hourglass.Middle = (box.MidX, box.MidY);
            hourglass.Show(value);
            thing.FadeTo(value ? opacity : 1, value ? .6f : .1f, Ease.InCubic);
        }
    }
}
