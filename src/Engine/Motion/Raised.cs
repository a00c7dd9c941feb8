namespace Fortress.Engine;

/// <summary>
/// Something that can rise from the table: the higher it is, the larger it looks, and the further away and fainter its shadow
/// falls.
/// </summary>
public class Raised : SceneObject
{
    /// <summary>How high it is: 0 lies on the table, 1 is a hand's breadth above it.</summary>
    public static readonly Property Rise = Property.Of<Raised>(one => one.Above, (one, above) => one.Above = above);

    readonly SceneObject shadow;
    readonly SceneObject thing;
    readonly (float X, float Y) fallsAt;

    /// <param name="shadow">As it lies under the thing on the table.</param>
    public Raised(SceneObject thing, SceneObject shadow)
    {
        (this.shadow, this.thing) = (Add(shadow), Add(thing));
        Size = thing.Size;
        fallsAt = shadow.At;
    }

    /// <inheritdoc cref="Rise"/>
    public float Above
    {
        get;
        set
        {
            field = value;
            thing.Scale = 1 + .12f * value;
            thing.Y = -24 * value;
            shadow.At = (fallsAt.X, fallsAt.Y + 40 * value);
            shadow.Scale = 1 + .06f * value;
            shadow.Opacity = 1 - .45f * Math.Clamp(value, 0, 1);
        }
    }
}
