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

    readonly Dictionary<Appearance, Copy> copies = [];
    readonly SKPaint plain = new();
    SKImage? image;

    public string Name => name;

    /// <summary>What was painted; null when there is no picture of this name.</summary>
    public PictureFile? File => file;

    /// <summary>Its pixels once they are decoded, perhaps fewer than the file has.</summary>
    internal SKImage? Image => image;

    /// <summary>What it takes of the memory.</summary>
    internal long Bytes => (image?.Info.BytesSize64 ?? 0) + copies.Values.Sum(copy => copy.Image.Info.BytesSize64);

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
        if (image is not null)
            Draw(canvas, box, image, paint);
        else if (IsReady)
            DrawMissing(canvas, box);
    }

    /// <summary>
    /// Draws it without a graphics card. Skia is quick only with pixels that cover others as they are, and needs up to fifty times as long to
    /// colour, add, stretch or turn them: what looks as it did in the last frame is drawn from a copy.
    /// </summary>
    internal void Draw(SKCanvas canvas, SKRect box, SKPaint paint, Appearance look, Appearance before)
    {
        if (image is not null && (look.Part.Width <= 0 || look.Part.Height <= 0))
            return;
        bool staysInPlace = look == before && (look.IsMixed || !FitsPixels(look.Place, box));
        bool keepsColours = look.IsMixed && look.Anywhere == before.Anywhere && file?.Slice is null;
        if (image is null || !(staysInPlace || keepsColours))
        {
            Draw(canvas, box, paint);
            return;
        }
        plain.Color = paint.Color;
        if (!staysInPlace)
        {
            Draw(canvas, box, CopyOf(look.Anywhere, box, image), plain, look.IsLight);
            return;
        }
        int state = canvas.Save();
        canvas.SetMatrix(SKMatrix.CreateTranslation(look.Part.Left, look.Part.Top));
        Lay(canvas, CopyOf(look, box, image), SKSamplingOptions.Default, plain, look.IsLight);
        canvas.RestoreToCount(state);
    }

    /// <summary>Its pixels as light of one colour, for <see cref="SKShader"/>s.</summary>
    internal SKImage LightIn(SKColor tint) => CopyOf(new Appearance(tint.WithAlpha(255), 0, true, default, default, default), default, image!);

    /// <summary>The pixels of a canvas that it covers when it is drawn into a box.</summary>
    internal SKRectI PixelsOn(SKCanvas canvas, SKRect box) => file is null
        ? SKRectI.Empty
        : SKRectI.Ceiling(SKRect.Intersect(canvas.TotalMatrix.MapRect(Whole(box)), canvas.DeviceClipBounds), outwards: true);

    internal void Take(SKImage? decoded)
    {
        image?.Dispose();
        image = decoded;
        IsReady = true;
        ForgetCopies(all: true);
    }

    /// <summary>Throws away the copies that nobody has seen since the last call, or all.</summary>
    internal void ForgetCopies(bool all = false)
    {
        foreach ((Appearance look, Copy copy) in copies)
        {
            if (all || !copy.IsSeen)
            {
                copy.Image.Dispose();
                copies.Remove(look);
            }
            copy.IsSeen = false;
        }
    }

    /// <summary>Whether halved copies are kept of it, without which fine lines break when it is shown much smaller.</summary>
    internal static bool HasReductions(SKImage image) => Math.Max(image.Width, image.Height) <= Small;

    SKImage CopyOf(Appearance look, SKRect box, SKImage image)
    {
        if (!copies.TryGetValue(look, out Copy? copy))
            copies[look] = copy = new Copy(MakeCopy(look, box, image));
        copy.IsSeen = true;
        return copy.Image;
    }

    SKImage MakeCopy(Appearance look, SKRect box, SKImage image)
    {
        bool hasPlace = look != look.Anywhere;
        SKSizeI size = hasPlace ? look.Part.Size : image.Info.Size;
        using var pixels = new SKBitmap(new SKImageInfo(size.Width, size.Height));
        using var canvas = new SKCanvas(pixels);
        using SKColorFilter? colours = look.IsMixed ? Colours.Filter(look.Tint, look.Grey) : null;
        using var paint = new SKPaint { ColorFilter = colours };
        canvas.Clear(SKColors.Transparent);
        if (hasPlace)
        {
            canvas.SetMatrix(look.Place.PostConcat(SKMatrix.CreateTranslation(-look.Part.Left, -look.Part.Top)));
            Draw(canvas, box, image, paint);
        }
        else
        {
            canvas.DrawImage(image, 0, 0, SKSamplingOptions.Default, paint);
        }
        if (look.IsLight)
            Appearance.MakeLight(pixels);
        pixels.SetImmutable();
        return SKImage.FromBitmap(pixels);
    }

    void Draw(SKCanvas canvas, SKRect box, SKImage image, SKPaint? paint, bool isLight = false)
    {
        int state = canvas.Save();
        if (file!.Slice is SKRect slice)
            DrawSliced(canvas, box, file, slice, image, paint);
        else
            DrawWhole(canvas, box, image, paint, isLight);
        canvas.RestoreToCount(state);
    }

    void DrawWhole(SKCanvas canvas, SKRect box, SKImage image, SKPaint? paint, bool isLight)
    {
        SKRect whole = Whole(box);
        ToPixels(canvas, whole, whole.Width / image.Width, whole.Height / image.Height);
        bool isReduced = HasReductions(image) && whole.Width < image.Width * .6f;
        Lay(canvas, image, isReduced ? Reduced : Smooth, paint, isLight);
    }

    static void Lay(SKCanvas canvas, SKImage image, SKSamplingOptions sampling, SKPaint? paint, bool isLight)
    {
        if (!isLight)
        {
            canvas.DrawImage(image, 0, 0, sampling, paint);
            return;
        }
        // Faded light that lies pixel on pixel would overflow; as a shader it never does.
        using SKShader shader = image.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, sampling);
        paint!.Shader = shader;
        canvas.DrawRect(0, 0, image.Width, image.Height, paint);
        paint.Shader = null;
    }

    void DrawSliced(SKCanvas canvas, SKRect box, PictureFile file, SKRect slice, SKImage image, SKPaint? paint)
    {
        SKRect whole = Whole(box);
        float density = (float)image.Width / file.Pixels.Width;
        float unit = UnitsFor(box).X / density;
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
        if (Fits(matrix, whole, unitX, unitY))
            canvas.SetMatrix(SKMatrix.CreateTranslation(Round(matrix.TransX), Round(matrix.TransY)));
    }

    /// <summary>Halves always go up, so that it makes no difference on what the picture is drawn.</summary>
    static float Round(float place) => MathF.Floor(place + .5f);

    static bool Fits(SKMatrix matrix, SKRect whole, float unitX, float unitY) =>
        matrix is { SkewX: 0, SkewY: 0, Persp0: 0, Persp1: 0 }
        && Math.Abs(matrix.ScaleX - 1) * whole.Width < unitX && Math.Abs(matrix.ScaleY - 1) * whole.Height < unitY;

    /// <summary>Whether it is as large as it is seen.</summary>
    bool FitsPixels(SKMatrix place, SKRect box)
    {
        if (image is null || file!.Slice is not null)
            return false;
        SKRect whole = Whole(box);
        (float x, float y) = (whole.Width / image.Width, whole.Height / image.Height);
        return Fits(place.PreConcat(SKMatrix.CreateScale(x, y)), whole, x, y);
    }

    /// <summary>Where the whole file lies when the thing lies in a box.</summary>
    SKRect Whole(SKRect box)
    {
        (float x, float y) = UnitsFor(box);
        return new(
            box.Left - file!.Box.Left * x,
            box.Top - file.Box.Top * y,
            box.Right + (file.Pixels.Width - file.Box.Right) * x,
            box.Bottom + (file.Pixels.Height - file.Box.Bottom) * y);
    }

    /// <summary>Units of the canvas for each pixel of the file.</summary>
    (float X, float Y) UnitsFor(SKRect box) => file!.Slice switch
    {
        null => (box.Width / file.Box.Width, box.Height / file.Box.Height),
        // Where only the ends are kept, they grow with the height, so that round ends stay round.
        { Top: 0, Bottom: 0 } => (box.Height / file.Box.Height, box.Height / file.Box.Height),
        _ => (1 / file.Scale, 1 / file.Scale),
    };

    /// <summary>One that looks different, and whether it has been seen lately.</summary>
    sealed class Copy(SKImage image)
    {
        public SKImage Image => image;
        public bool IsSeen { get; set; }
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
