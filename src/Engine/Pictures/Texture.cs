namespace Fortress.Engine;

/// <summary>
/// A picture in memory, ready to be drawn as soon as it is decoded. Don't keep one: ask <see cref="Textures"/> by name each
/// time, because pictures that no scene shows are thrown away.
/// </summary>
public sealed class Texture(string name, PictureFile? file)
{
    /// <summary>Smaller ones are also shown much smaller than they are, as a face beside a name.</summary>
    const int Small = 700;

    static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear);
    static readonly SKSamplingOptions Reduced = new(SKFilterMode.Linear, SKMipmapMode.Nearest);

    SKImage? image;

    public string Name => name;

    /// <summary>What was painted; null when there is no picture of this name.</summary>
    public PictureFile? File => file;

    /// <summary>Its pixels once they are decoded, perhaps fewer than the file has.</summary>
    internal SKImage? Image => image;

    /// <summary>Whether there is nothing to wait for any more.</summary>
    public bool IsReady { get; private set; } = file is null;

    /// <summary>Whether nothing behind it can be seen.</summary>
    public bool IsOpaque => image?.AlphaType == SKAlphaType.Opaque;

    /// <summary>The density of the window for which it was last asked to be decoded.</summary>
    internal float Density { get; set; }

    /// <summary>Whether what was looked through last draws it.</summary>
    internal bool IsUsed { get; set; }

    /// <summary>Draws the thing into a box; its outline, shadow and glow hang over. A sliced picture keeps its corners.</summary>
    public void Draw(SKCanvas canvas, SKRect box, SKPaint? paint = null)
    {
        if (image is not null && file is not null)
        {
            int state = canvas.Save();
            if (file.Slice is SKRect slice)
                DrawSliced(canvas, box, file, slice, image, paint);
            else
                DrawWhole(canvas, box, file, image, paint);
            canvas.RestoreToCount(state);
        }
        else if (IsReady)
        {
            DrawMissing(canvas, box);
        }
    }

    internal void Take(SKImage? decoded)
    {
        image?.Dispose();
        image = decoded;
        IsReady = true;
    }

    /// <summary>Whether halved copies are kept of it, without which fine lines break when it is shown much smaller.</summary>
    internal static bool HasReductions(SKImage image) => Math.Max(image.Width, image.Height) <= Small;

    static void DrawWhole(SKCanvas canvas, SKRect box, PictureFile file, SKImage image, SKPaint? paint)
    {
        SKRect whole = WithOverhang(box, file, box.Width / file.Box.Width, box.Height / file.Box.Height);
        ToPixels(canvas, whole, whole.Width / image.Width, whole.Height / image.Height);
        bool isReduced = HasReductions(image) && whole.Width < image.Width * .6f;
        canvas.DrawImage(image, 0, 0, isReduced ? Reduced : Smooth, paint);
    }

    static void DrawSliced(SKCanvas canvas, SKRect box, PictureFile file, SKRect slice, SKImage image, SKPaint? paint)
    {
        // Where only the ends are kept, they grow with the height, so that round ends stay round.
        bool onlyEnds = slice.Top == 0 && slice.Bottom == 0;
        float scale = onlyEnds ? box.Height / file.Box.Height : 1 / file.Scale;
        SKRect whole = WithOverhang(box, file, scale, scale);

        float density = (float)image.Width / file.Pixels.Width;
        float unit = scale / density;
        (int left, int right) = Between(file.Box.Left + slice.Left, file.Box.Right - slice.Right, density, image.Width);
        (int top, int bottom) = Between(file.Box.Top + slice.Top, file.Box.Bottom - slice.Bottom, density, image.Height);
        var middle = new SKRectI(left, top, right, bottom);

        ToPixels(canvas, whole, unit, unit);
        canvas.DrawImageNinePatch(image, middle, SKRect.Create(whole.Width / unit, whole.Height / unit), SKFilterMode.Linear, paint);
    }

    /// <summary>The pixels that may be stretched: at least one, also in the smallest copy.</summary>
    static (int From, int To) Between(float from, float to, float density, int pixels)
    {
        int first = Math.Min((int)MathF.Ceiling(from * density), pixels - 1);
        return (first, Math.Max(first + 1, (int)(to * density)));
    }

    /// <summary>Makes one unit of the canvas one pixel of the copy in memory, counted from the corner of where it goes.</summary>
    static void ToPixels(SKCanvas canvas, SKRect whole, float unitX, float unitY)
    {
        canvas.Translate(whole.Left, whole.Top);
        canvas.Scale(unitX, unitY);

        // A copy that has the very size in which it is seen is drawn pixel on pixel: sharper, and in a fraction of the time.
        SKMatrix matrix = canvas.TotalMatrix;
        if (matrix is { SkewX: 0, SkewY: 0, Persp0: 0, Persp1: 0 }
            && Math.Abs(matrix.ScaleX - 1) * whole.Width < unitX && Math.Abs(matrix.ScaleY - 1) * whole.Height < unitY)
            canvas.SetMatrix(SKMatrix.CreateTranslation(MathF.Round(matrix.TransX), MathF.Round(matrix.TransY)));
    }

    static SKRect WithOverhang(SKRect box, PictureFile file, float scaleX, float scaleY) => new(
        box.Left - file.Box.Left * scaleX,
        box.Top - file.Box.Top * scaleY,
        box.Right + (file.Pixels.Width - file.Box.Right) * scaleX,
        box.Bottom + (file.Pixels.Height - file.Box.Bottom) * scaleY);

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
