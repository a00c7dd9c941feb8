namespace Fortress.Painter.Drawing;

/// <summary>Boxes and outlines. Straight shapes are built by number, ornate ones are written as SVG paths.</summary>
public static class Shapes
{
    /// <summary>A box by its upper left corner and its size.</summary>
    public static SKRect Box(float x, float y, float width, float height) => SKRect.Create(x, y, width, height);

    /// <summary>The box with its edges moved out by a distance; a negative one moves them in.</summary>
    public static SKRect Grown(this SKRect box, float by) =>
        new(box.Left - by, box.Top - by, box.Right + by, box.Bottom + by);

    /// <summary>A box with the same centre for an icon or a figure.</summary>
    public static SKRect Centred(float x, float y, float width, float height) =>
        Box(x - width / 2, y - height / 2, width, height);

    /// <summary>A shape drawn step by step.</summary>
    public static SKPath Built(Action<SKPathBuilder> steps)
    {
        using var builder = new SKPathBuilder();
        steps(builder);
        return builder.Detach();
    }

    /// <summary>The outline of a box.</summary>
    public static SKPath Rectangle(SKRect box) => Built(path => path.AddRect(box));

    /// <summary>The outline of a box with round corners.</summary>
    public static SKPath Round(SKRect box, float radius) => Built(path => path.AddRoundRect(box, radius, radius));

    /// <summary>A circle around a point.</summary>
    public static SKPath Circle(float x, float y, float radius) => Built(path => path.AddCircle(x, y, radius));

    /// <summary>An oval around a point.</summary>
    public static SKPath Oval(float x, float y, float radiusX, float radiusY) =>
        Built(path => path.AddOval(Centred(x, y, radiusX * 2, radiusY * 2)));

    /// <summary>Straight lines through x, y, x, y and so on, closed.</summary>
    public static SKPath Polygon(params float[] corners) =>
        Polygon(corners.Chunk(2).Select(corner => new SKPoint(corner[0], corner[1])));

    /// <inheritdoc cref="Polygon(float[])"/>
    public static SKPath Polygon(IEnumerable<SKPoint> corners)
    {
        SKPoint[] points = [.. corners];
        return Built(path => path.AddPoly(points, close: true));
    }

    /// <summary>A shape written in SVG notation, which is also how the game can keep it.</summary>
    public static SKPath Svg(string data) =>
        SKPath.ParseSvgPathData(data) ?? throw new FormatException($"This is no SVG path: {data}");

    /// <summary>A star standing on its point; inner says how deep the corners cut in (1 is a circle).</summary>
    public static SKPath Star(float x, float y, float radius, float inner, int points = 8, float turn = 0) =>
        Polygon(Enumerable.Range(0, points * 2).Select(corner =>
            OnCircle(x, y, corner % 2 == 0 ? radius : radius * inner, MathF.PI * corner / points + turn - MathF.PI / 2)));

    /// <summary>The five-pointed star that battles are rated with.</summary>
    public static SKPath RatingStar(float x, float y, float radius) => Star(x, y, radius, .52f, points: 5);

    /// <summary>Pointed Persian arch, standing on its base line.</summary>
    public static SKPath Arch(float x, float foot, float width, float height) =>
        Svg("M-50 0V-55C-50 -82 -16 -90 0 -100C16 -90 50 -82 50 -55V0Z").Placed(x, foot, width / 100, height / 100);

    /// <summary>A point on a circle; the angle begins at the right and grows clockwise.</summary>
    public static SKPoint OnCircle(float x, float y, float radius, float angle) =>
        new(x + MathF.Cos(angle) * radius, y + MathF.Sin(angle) * radius);

    /// <summary>The closed lines that a shape is made of, each as a shape of its own.</summary>
    public static IEnumerable<SKPath> Outlines(this SKPath shape) =>
        shape.ToSvgPathData().Split('M', StringSplitOptions.RemoveEmptyEntries).Select(outline => Svg("M" + outline));

    /// <summary>A copy that is scaled first and then moved.</summary>
    public static SKPath Placed(this SKPath shape, float x, float y, float scaleX = 1, float? scaleY = null)
    {
        var copy = new SKPath(shape);
        copy.Transform(SKMatrix.CreateScale(scaleX, scaleY ?? scaleX).PostConcat(SKMatrix.CreateTranslation(x, y)));
        return copy;
    }

    /// <summary>A copy seen in a mirror that stands upright at x.</summary>
    public static SKPath Mirrored(this SKPath shape, float x) => shape.Placed(2 * x, 0, -1, 1);

    /// <summary>A copy turned around 0, 0.</summary>
    public static SKPath Turned(this SKPath shape, float degrees)
    {
        var copy = new SKPath(shape);
        copy.Transform(SKMatrix.CreateRotationDegrees(degrees));
        return copy;
    }
}
