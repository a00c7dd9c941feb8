namespace Fortress.Engine;

/// <summary>
/// A picture in memory, ready to be drawn as soon as it is decoded. Don't keep one: ask <see cref="Textures"/> by name each
/// time, because pictures that no scene shows are thrown away.
/// </summary>
public sealed class Texture(string name, PictureFile? file)
{
    static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear);

    SKImage? image;

    public string Name => name;

    /// <summary>What was painted; null when there is no picture of this name.</summary>
    public PictureFile? File => file;

    /// <summary>Its pixels once they are decoded, perhaps fewer than the file has.</summary>
    internal SKImage? Image => image;

    /// <summary>Whether there is nothing to wait for any more.</summary>
    public bool IsReady { get; private set; } = file is null;

    /// <summary>The density of the window for which it was last asked to be decoded.</summary>
    internal float Density { get; set; }

    /// <summary>Whether anything on the stage still draws it; found out after each change of the scene.</summary>
    internal bool IsUsed { get; set; }

    /// <summary>Draws the thing into a box; its outline, shadow and glow hang over. A sliced picture keeps its corners.</summary>
    public void Draw(SKCanvas canvas, SKRect box, SKPaint? paint = null)
    {
        if (image is not null && file?.Slice is SKRect slice)
            DrawSliced(canvas, box, file, slice, image, paint);
        else if (image is not null && file is not null)
            canvas.DrawImage(image, WithOverhang(box, file, box.Width / file.Box.Width, box.Height / file.Box.Height), Smooth, paint);
        else if (IsReady)
            DrawMissing(canvas, box);
    }

    internal void Take(SKImage? decoded)
    {
        image?.Dispose();
        image = decoded;
        IsReady = true;
    }

    static SKRect WithOverhang(SKRect box, PictureFile file, float scaleX, float scaleY) => new(
        box.Left - file.Box.Left * scaleX,
        box.Top - file.Box.Top * scaleY,
        box.Right + (file.Pixels.Width - file.Box.Right) * scaleX,
        box.Bottom + (file.Pixels.Height - file.Box.Bottom) * scaleY);

    static void DrawSliced(SKCanvas canvas, SKRect box, PictureFile file, SKRect slice, SKImage image, SKPaint? paint)
    {
        // Where only the ends are kept, they grow with the height, so that round ends stay round.
        bool onlyEnds = slice.Top == 0 && slice.Bottom == 0;
        float scale = onlyEnds ? box.Height / file.Box.Height : 1 / file.Scale;
        SKRect whole = WithOverhang(box, file, scale, scale);

        // Skia draws the corners pixel by pixel, so the canvas is scaled to the pixels of the copy in memory.
        float density = (float)image.Width / file.Pixels.Width;
        float unit = scale / density;
        int left = (int)MathF.Ceiling((file.Box.Left + slice.Left) * density);
        int top = (int)MathF.Ceiling((file.Box.Top + slice.Top) * density);
        int right = (int)((file.Box.Right - slice.Right) * density);
        int bottom = (int)((file.Box.Bottom - slice.Bottom) * density);
        var middle = new SKRectI(left, top, Math.Max(left + 1, right), Math.Max(top + 1, bottom));

        canvas.Save();
        canvas.Translate(whole.Left, whole.Top);
        canvas.Scale(unit);
        canvas.DrawImageNinePatch(image, middle, SKRect.Create(whole.Width / unit, whole.Height / unit), SKFilterMode.Linear, paint);
        canvas.Restore();
    }

    /// <summary>Squares that nobody can overlook.</summary>
    static void DrawMissing(SKCanvas canvas, SKRect box)
    {
        using var paint = new SKPaint { Color = SKColors.Magenta };
        canvas.DrawRect(box, paint);
        paint.Color = SKColors.Black;
        canvas.DrawRect(SKRect.Create(box.Left, box.Top, box.Width / 2, box.Height / 2), paint);
        canvas.DrawRect(SKRect.Create(box.MidX, box.MidY, box.Width / 2, box.Height / 2), paint);
    }
}
