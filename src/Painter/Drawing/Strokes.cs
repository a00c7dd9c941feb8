namespace Fortress.Painter.Drawing;

/// <summary>The five strokes that make a flat shape a solid thing under one light from straight above.</summary>
public static class Strokes
{
    /// <summary>The soft shadow under a thing; what lies higher throws it lower and softer.</summary>
    public static void Shadow(this SKCanvas canvas, SKPath shape, float down = 10, float blur = 10, float alpha = .6f) =>
        canvas.Fill(shape.Placed(0, down), Night.Fade(alpha), blur);

    /// <summary>A light rim along every top edge and a dark one along every bottom edge.</summary>
    public static void Rim(this SKCanvas canvas, SKPath shape, float width = 4, float light = .9f, float dark = .5f, float blur = 1)
    {
        canvas.Edge(shape, White.Fade(light), width, blur);
        canvas.Edge(shape, Night.Fade(dark), -width, blur);
    }

    /// <summary>The inner shadow of a well, which falls from its top edge.</summary>
    public static void Sunk(this SKCanvas canvas, SKPath shape, float depth = 8, float alpha = .6f, float blur = 6) =>
        canvas.Edge(shape, Night.Fade(alpha), depth, blur);

    /// <summary>A rounded metal bar along the edge of a shape.</summary>
    public static void Metal(this SKCanvas canvas, SKPath shape, SKColor[] ramp, float width = 5, float outline = 2.5f)
    {
        (float top, float bottom) = (shape.Bounds.Top - width / 2, shape.Bounds.Bottom + width / 2);
        if (outline > 0)
            canvas.Line(shape, width + outline * 2, Night.Fade(.9f));
        canvas.Line(shape, width, Ink.Metal(ramp).Between(top, bottom));
        if (width >= 5)
            canvas.Line(shape, width * .36f, Down(ramp[1].Lighter(.5f), ramp[2], ramp[3], ramp[1]).Between(top, bottom));
    }

    /// <summary>Faint stars and small stars on a grid, so that no surface is empty.</summary>
    public static void TileWork(this SKCanvas canvas, SKPath shape, float step, SKColor colour, float line = 2)
    {
        using var clip = canvas.Within(shape);
        using var pattern = new SKPathBuilder();
        SKRect area = shape.Bounds;
        for (float y = area.Top; y < area.Bottom + step; y += step)
        {
            for (float x = area.Left; x < area.Right + step; x += step)
            {
                pattern.AddPath(Star(x, y, step * .54f, .765f));
                pattern.AddPath(Star(x, y, step * .24f, .765f, turn: MathF.PI / 8));
            }
        }
        using SKPaint paint = ((Ink)colour).ToPaint(area);
        paint.IsStroke = true;
        paint.StrokeWidth = line;
        canvas.DrawPath(pattern.Detach(), paint);
    }

    /// <inheritdoc cref="TileWork(SKCanvas, SKPath, float, SKColor, float)"/>
    public static void TileWork(this SKCanvas canvas, SKRect area, float step, SKColor colour, float line = 2) =>
        canvas.TileWork(Rectangle(area), step, colour, line);

    /// <summary>Fills the shape and rubs out the same shape a little lower: what is left lies along the top edge.</summary>
    static void Edge(this SKCanvas canvas, SKPath shape, SKColor colour, float down, float blur)
    {
        SKRect area = shape.Bounds.Grown(6);
        canvas.SaveLayer(area, null);
        canvas.Fill(shape, colour);
        canvas.Fill(shape.Placed(0, down), SKColors.Black, blur, SKBlendMode.DstOut);
        canvas.Restore();
    }
}
