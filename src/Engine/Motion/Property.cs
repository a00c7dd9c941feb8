namespace Fortress.Engine;

/// <summary>Something of a scene object that can move: its place, its scale, or any number of it.</summary>
public sealed class Property(Func<SceneObject, (float X, float Y)> get, Action<SceneObject, (float X, float Y)> set)
{
    public static readonly Property Place = new(one => one.At, (one, at) => one.At = at);
    public static readonly Property Scale =
        new(one => (one.ScaleX, one.ScaleY), (one, scale) => (one.ScaleX, one.ScaleY) = scale);
    public static readonly Property Turn = Of<SceneObject>(one => one.Turn, (one, degrees) => one.Turn = degrees);
    public static readonly Property Swing = Of<SceneObject>(one => one.Swing, (one, degrees) => one.Swing = degrees);
    public static readonly Property Opacity = Of<SceneObject>(one => one.Opacity, (one, share) => one.Opacity = share);

    /// <summary>The switch of the object: on from one half upwards.</summary>
    public static readonly Property Active =
        Of<SceneObject>(one => one.Active ? 1 : 0, (one, on) => one.Active = on >= .5f);

    /// <summary>A number that only some kind of object has. Make it once and keep it: it is known by identity.</summary>
    public static Property Of<T>(Func<T, float> get, Action<T, float> set) where T : SceneObject =>
        new(one => (get((T)one), 0), (one, value) => set((T)one, value.X));

    public (float X, float Y) Get(SceneObject one) => get(one);

    public void Set(SceneObject one, (float X, float Y) value) => set(one, value);

    internal static (float X, float Y) Between((float X, float Y) from, (float X, float Y) to, float share) =>
        (Between(from.X, to.X, share), Between(from.Y, to.Y, share));

    /// <summary>A number on the way between two others: exactly the last one at the end, and never before.</summary>
    internal static float Between(float from, float to, float share)
    {
        float value = share == 1 ? to : from + (to - from) * share;
        return share == 1 || value != to || from == to ? value : from < to ? MathF.BitDecrement(to) : MathF.BitIncrement(to);
    }
}
