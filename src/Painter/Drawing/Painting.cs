namespace Fortress.Painter.Drawing;

/// <summary>The few verbs with which everything is painted.</summary>
public static class Painting
{
    /// <summary>Fills a shape; blurred it is light or shadow.</summary>
    public static void Fill(this SKCanvas canvas, SKPath shape, Ink ink, float blur = 0, SKBlendMode blend = SKBlendMode.SrcOver)
    {
        using SKPaint paint = ink.ToPaint(shape.Bounds);
        paint.BlendMode = blend;
        canvas.Paint(shape, paint, blur);
    }

    /// <inheritdoc cref="Fill(SKCanvas, SKPath, Ink, float, SKBlendMode)"/>
    public static void Fill(this SKCanvas canvas, SKRect box, Ink ink, float blur = 0, SKBlendMode blend = SKBlendMode.SrcOver) =>
        canvas.Fill(Rectangle(box), ink, blur, blend);

    /// <summary>Draws along the edge of a shape, half of the width on either side.</summary>
    public static void Line(this SKCanvas canvas, SKPath shape, float width, Ink ink, float blur = 0)
    {
        using SKPaint paint = ink.ToPaint(shape.Bounds);
        paint.IsStroke = true;
        paint.StrokeWidth = width;
        paint.StrokeJoin = SKStrokeJoin.Round;
        paint.StrokeCap = SKStrokeCap.Round;
        canvas.Paint(shape, paint, blur);
    }

    /// <summary>A straight line with round ends.</summary>
    public static void Line(this SKCanvas canvas, float x0, float y0, float x1, float y1, float width, Ink ink, float blur = 0)
    {
        SKPath line = Built(path =>
        {
            path.MoveTo(x0, y0);
            path.LineTo(x1, y1);
        });
        canvas.Line(line, width, ink, blur);
    }

    /// <summary>A solid thing: the dark outline that every object has, and its filling.</summary>
    public static void Solid(this SKCanvas canvas, SKPath shape, Ink ink, float outline = 8)
    {
        canvas.Line(shape, outline, Night);
        canvas.Fill(shape, ink);
    }

    /// <summary>A thick edge below a shape: copies of its outline, each a little lower.</summary>
    public static void Thickness(this SKCanvas canvas, SKPath shape, int copies, float step, float width, Ink ink)
    {
        for (int copy = copies; copy >= 0; copy--)
            canvas.Line(shape.Placed(0, copy * step), width, ink);
    }

    /// <summary>Until disposed, nothing is drawn outside the shape.</summary>
    public static SKAutoCanvasRestore Within(this SKCanvas canvas, SKPath shape)
    {
        var state = new SKAutoCanvasRestore(canvas);
        canvas.ClipPath(shape, antialias: true);
        return state;
    }

    /// <inheritdoc cref="Within(SKCanvas, SKPath)"/>
    public static SKAutoCanvasRestore Within(this SKCanvas canvas, SKRect box)
    {
        var state = new SKAutoCanvasRestore(canvas);
        canvas.ClipRect(box);
        return state;
    }

    /// <summary>Until disposed, 0, 0 lies at this place and everything is scaled.</summary>
    public static SKAutoCanvasRestore At(this SKCanvas canvas, float x, float y, float scale = 1, float degrees = 0)
    {
        var state = new SKAutoCanvasRestore(canvas);
        canvas.Translate(x, y);
        canvas.Scale(scale);
        canvas.RotateDegrees(degrees);
        return state;
    }

    /// <summary>Until disposed, everything leans around a point.</summary>
    public static SKAutoCanvasRestore Leaning(this SKCanvas canvas, float degrees, float x, float y)
    {
        var state = new SKAutoCanvasRestore(canvas);
        canvas.RotateDegrees(degrees, x, y);
        return state;
    }

    static void Paint(this SKCanvas canvas, SKPath shape, SKPaint paint, float blur)
    {
        using SKMaskFilter? soft = blur > 0 ? SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur) : null;
        paint.MaskFilter = soft;
        canvas.DrawPath(shape, paint);
    }
}
