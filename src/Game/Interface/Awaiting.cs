namespace Fortress.Game;

/// <summary>Lays an hourglass over a thing as long as it is on its way, or as what a tap on it has begun is under way.</summary>
/// <param name="size">Of the hourglass, compared with that on a page.</param>
/// <param name="opacity">Of the thing meanwhile.</param>
public sealed class Awaiting(Func<bool> isAwaited, float size = 1, float opacity = 0) : Component
{
    Hourglass? hourglass;
    bool shown;

    protected override void Update()
    {
        bool awaited = isAwaited();
        if (awaited == shown)
            return;
        shown = awaited;
        SceneObject place = Object.Parent!;
        SKRect box = place.BoxOf(Object);
        hourglass ??= place.Add(new Hourglass { Scale = size });
        hourglass.Middle = (box.MidX, box.MidY);
        hourglass.Show(awaited);
        Object.FadeTo(awaited ? opacity : 1, awaited ? .6f : .1f, Ease.InCubic);
    }

    protected override void SwitchedOff()
    {
        if (!shown)
            return;
        shown = hourglass!.Active = false;
        Object.Opacity = 1;
    }
}
