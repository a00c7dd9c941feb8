namespace Fortress.Engine;

/// <summary>Lines of light that run over something before it breaks.</summary>
public sealed class Cracks : SceneObject
{
    /// <summary>How far they have run, from 0 to 1.</summary>
    public static readonly Property Run = Property.Of<Cracks>(one => one.Share, (one, share) => one.Share = share);

    readonly SKPaint paint = new()
    {
        IsStroke = true,
        IsAntialias = true,
        StrokeCap = SKStrokeCap.Round,
        StrokeJoin = SKStrokeJoin.Round,
    };

    SKPath? path;
    float drawn;

    /// <summary>Where they run; null when there are none.</summary>
    public Web? Web
    {
        get;
        set
        {
            field = value;
            Free();
        }
    }

    /// <inheritdoc cref="Run"/>
    public float Share { get; set; }

    public SKColor Light { get; set; } = SKColors.White;

    /// <summary>Of the lines; their glow is three times as wide.</summary>
    public float Thickness { get; set; } = 5;

    protected override void Draw(SKCanvas canvas, float opacity)
    {
        if (Web is null || Share <= 0)
            return;
        if (path is null || drawn != Share)
        {
            Free();
            path = Web.Cracks(drawn = Share);
        }
        int state = canvas.Save();
        canvas.ClipRect(Web.Whole);
        Stroke(canvas, Thickness * 3, Light.WithAlpha((byte)(90 * opacity)), SKBlendMode.Plus);
        Stroke(canvas, Thickness, Light.WithAlpha((byte)(255 * opacity)), SKBlendMode.SrcOver);
        canvas.RestoreToCount(state);
    }

    void Stroke(SKCanvas canvas, float width, SKColor colour, SKBlendMode blend)
    {
        (paint.StrokeWidth, paint.Color, paint.BlendMode) = (width, colour, blend);
        canvas.DrawPath(path!, paint);
    }

    protected override void Free()
    {
        path?.Dispose();
        path = null;
    }
}
