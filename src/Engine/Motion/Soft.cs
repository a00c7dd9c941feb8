namespace Fortress.Engine;

/// <summary>
/// Holds light or darkness that fills the screen: a ground and what shines on it. Without a graphics card it is drawn with a tenth of the pixels,
/// which nobody sees and every frame feels.
/// </summary>
public sealed class Soft : SceneObject
{
    /// <summary>Pixels of its own for each pixel of the canvas, along one side.</summary>
    const float Density = .2f;

    static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear);

    readonly SKPaint paint = new();
    SKBitmap? pixels;
    SKCanvas? small;

    /// <summary>Holds nothing but light, which is added to what lies behind.</summary>
    public bool IsLight { get; init; }

    protected override bool IsClear => base.IsClear && !IsLight;

    protected override void RenderChildren(SKCanvas canvas, float opacity)
    {
        if (canvas.Context is not null)
        {
            base.RenderChildren(canvas, opacity);
            return;
        }
        if (!Children.Any(child => child.Active && child.Opacity > 0))
            return;
        SKSizeI size = Snapshot.SizeOf(Box, canvas.TotalMatrix.ScaleX * Density);
        if (pixels is null || pixels.Width != size.Width || pixels.Height != size.Height)
        {
            Free();
            pixels = new SKBitmap(new SKImageInfo(size.Width, size.Height));
            small = new SKCanvas(pixels);
        }
        small!.ResetMatrix();
        small.Clear(SKColors.Transparent);
        small.Scale(size.Width / Width, size.Height / Height);
        base.RenderChildren(small, 1);
        if (IsLight)
            Appearance.MakeLight(pixels);
        // A copy, because whoever notes down the frame may draw it when these pixels are others already.
        using SKImage image = SKImage.FromPixelCopy(pixels.PeekPixels());
        paint.Color = SKColors.White.WithAlpha((byte)MathF.Round(opacity * 255));
        canvas.DrawImage(image, Box, Smooth, paint);
    }

    protected override void Free()
    {
        small?.Dispose();
        pixels?.Dispose();
        (small, pixels) = (null, null);
    }
}
