namespace Fortress.Engine;

/// <summary>
/// Keeps a text as a small picture in the pixels of the screen. Outlines are slow to draw, and most texts stay the same for
/// a long time. While a text grows or shrinks, the picture is stretched; it is drawn anew when the text has come to rest.
/// </summary>
sealed class TextPicture : IDisposable
{
    const int Largest = 2048;
    const float StretchedTooFar = 1.5f;

    SKImage? image;
    SKRect covers;
    float density;
    float lastScale;

    public void Dispose()
    {
        image?.Dispose();
        image = null;
    }

    public void Draw(SKCanvas canvas, Lettering text, float opacity)
    {
        SKMatrix matrix = canvas.TotalMatrix;
        float scale = MathF.Max(Length(matrix.ScaleX, matrix.SkewY), Length(matrix.SkewX, matrix.ScaleY));
        if (image is null || scale != density && scale == lastScale || scale > density * StretchedTooFar)
            Make(text, scale);
        lastScale = scale;

        using SKPaint? faded = opacity < 1 ? new SKPaint { Color = SKColors.White.WithAlpha((byte)(opacity * 255)) } : null;
        if (image is null)
        {
            text.Draw(canvas, opacity);
        }
        else if (matrix.ScaleX == density && matrix.ScaleY == density && matrix is { SkewX: 0, SkewY: 0 })
        {
            // Pixel on pixel, so that the letters stay sharp wherever the text stands.
            SKPoint corner = matrix.MapPoint(covers.Location);
            canvas.Save();
            canvas.SetMatrix(SKMatrix.CreateTranslation(MathF.Round(corner.X), MathF.Round(corner.Y)));
            canvas.DrawImage(image, 0, 0, SKSamplingOptions.Default, faded);
            canvas.Restore();
        }
        else
        {
            canvas.DrawImage(image, covers, new SKSamplingOptions(SKFilterMode.Linear), faded);
        }
    }

    void Make(Lettering text, float scale)
    {
        Dispose();
        SKRect reach = text.Reach;
        var size = new SKSizeI((int)MathF.Ceiling(reach.Width * scale), (int)MathF.Ceiling(reach.Height * scale));
        if (size.Width is < 1 or > Largest || size.Height is < 1 or > Largest)
            return;
        using var surface = SKSurface.Create(new SKImageInfo(size.Width, size.Height));
        surface.Canvas.Scale(scale);
        surface.Canvas.Translate(-reach.Left, -reach.Top);
        text.Draw(surface.Canvas);
        image = surface.Snapshot();
        covers = SKRect.Create(reach.Left, reach.Top, size.Width / scale, size.Height / scale);
        density = scale;
    }

    static float Length(float x, float y) => MathF.Sqrt(x * x + y * y);
}
