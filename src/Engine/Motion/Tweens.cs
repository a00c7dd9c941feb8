namespace Fortress.Engine;

/// <summary>The ways to set an object in motion. Without an easing they start fast and end softly.</summary>
public static class Tweens
{
    /// <summary>Leads a property from its present value to another one; takes over from an earlier tween of the same property.</summary>
    public static Tween Tween(this SceneObject one, Property property, (float X, float Y) to, float seconds, Ease? ease = null)
    {
        (float X, float Y)? from = null;
        return new Tween(one, property, seconds, ease, share =>
        {
            from ??= property.Get(one);
            property.Set(one, Property.Between(from.Value, to, share));
        })
        { Goal = to };
    }

    /// <summary>Hands over a value on its way between two numbers.</summary>
    public static Tween Tween(this SceneObject one, float from, float to, float seconds, Action<float> set, Ease? ease = null) =>
        new(one, null, seconds, ease, share => set(Property.Between(from, to, share)));

    /// <summary>Counts from one whole number to another, however large they are.</summary>
    public static Tween Count(this SceneObject one, int from, int to, float seconds, Action<int> set, Ease? ease = null) =>
        new(one, null, seconds, ease, share => set(from + (int)(((long)to - from) * (double)share)));

    /// <summary>Moves its upper left corner.</summary>
    public static Tween MoveTo(this SceneObject one, float x, float y, float seconds, Ease? ease = null) =>
        one.Tween(Property.Place, (x, y), seconds, ease);

    /// <summary>Moves its pivot to where the pivot of another object lies now, wherever in the tree that is.</summary>
    public static Tween MoveTo(this SceneObject one, SceneObject other, float seconds, Ease? ease = null)
    {
        SKPoint there = one.Parent!.PlaceOf(other);
        return one.MoveTo(there.X - one.Width * one.Pivot.X, there.Y - one.Height * one.Pivot.Y, seconds, ease);
    }

    /// <summary>Where the pivot of another object lies, seen from this one.</summary>
    public static SKPoint PlaceOf(this SceneObject one, SceneObject other)
    {
        SKPoint there = other.MatrixToCanvas.MapPoint(other.Width * other.Pivot.X, other.Height * other.Pivot.Y);
        return one.MatrixToCanvas.TryInvert(out SKMatrix inward) ? inward.MapPoint(there) : there;
    }

    /// <summary>The box of another object, seen from this one.</summary>
    public static SKRect BoxOf(this SceneObject one, SceneObject other)
    {
        SKRect there = other.MatrixToCanvas.MapRect(other.Box);
        return one.MatrixToCanvas.TryInvert(out SKMatrix inward) ? inward.MapRect(there) : there;
    }

    public static Tween ScaleTo(this SceneObject one, float scale, float seconds, Ease? ease = null) =>
        one.Tween(Property.Scale, (scale, scale), seconds, ease);

    public static Tween TurnTo(this SceneObject one, float degrees, float seconds, Ease? ease = null) =>
        one.Tween(Property.Turn, (degrees, 0), seconds, ease);

    public static Tween SwingTo(this SceneObject one, float degrees, float seconds, Ease? ease = null) =>
        one.Tween(Property.Swing, (degrees, 0), seconds, ease);

    public static Tween FadeTo(this SceneObject one, float opacity, float seconds, Ease? ease = null) =>
        one.Tween(Property.Opacity, (opacity, 0), seconds, ease);

    /// <summary>Plays a clip once, beside whatever else moves the object.</summary>
    public static void Play(this SceneObject one, Clip clip) => (one.Get<Animator>() ?? one.Add(new Animator())).Play(clip);
}
