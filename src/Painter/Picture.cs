namespace Fortress.Painter;

/// <summary>One picture of the game. The box is where the thing itself lies; shadow and light may reach beyond it.</summary>
public sealed record Picture(string Name, SKRect Box, Action<SKCanvas> Draw)
{
    /// <summary>Alpha that nobody sees; what is fainter is cut off.</summary>
    const byte Faintest = 3;

    /// <summary>Pixels per unit of the canvas.</summary>
    public float Scale { get; init; } = 1;

    /// <summary>How far shadow and light may reach; 0 cuts the picture at its box.</summary>
    public float Room { get; init; } = 60;

    /// <summary>Distances from the edges of the box, in units, between which the game may stretch the picture.</summary>
    public Slice? Slice { get; init; }

    /// <summary>Draws the picture and cuts off what is empty around it.</summary>
    public PaintedPicture Paint()
    {
        int room = (int)MathF.Ceiling(Room * Scale);
        int width = (int)MathF.Round(Box.Width * Scale);
        int height = (int)MathF.Round(Box.Height * Scale);
        var info = new SKImageInfo(width + 2 * room, height + 2 * room, SKColorType.Rgba8888, SKAlphaType.Premul);
        using SKSurface surface = SKSurface.Create(info);
        SKCanvas canvas = surface.Canvas;
        canvas.Translate(room, room);
        canvas.Scale(Scale);
        canvas.Translate(-Box.Left, -Box.Top);
        Draw(canvas);

        using SKPixmap all = surface.PeekPixels();
        SKRectI visible = room > 0 ? Visible(all) : info.Rect;
        if (room > 0 && (visible.Left == 0 || visible.Top == 0 || visible.Right == info.Width || visible.Bottom == info.Height))
            throw new InvalidOperationException($"{Name} is cut off at its edge. Give it more room.");

        // The box always lies inside the file, also where the thing does not fill it.
        visible.Union(SKRectI.Create(room, room, width, height));
        using SKPixmap cut = all.ExtractSubset(visible)
            ?? throw new InvalidOperationException($"{Name} is empty.");
        return new PaintedPicture(
            Encode(cut),
            new PictureEntry(
                [visible.Width, visible.Height],
                [room - visible.Left, room - visible.Top, width, height],
                Scale,
                Slice?.Scaled(Scale)));
    }

    static SKRectI Visible(SKPixmap pixels)
    {
        ReadOnlySpan<byte> bytes = pixels.GetPixelSpan<byte>();
        (int left, int top, int right, int bottom) = (pixels.Width, pixels.Height, 0, 0);
        for (int y = 0; y < pixels.Height; y++)
        {
            ReadOnlySpan<byte> row = bytes.Slice(y * pixels.RowBytes, pixels.Width * 4);
            for (int x = 0; x < pixels.Width; x++)
            {
                if (row[x * 4 + 3] <= Faintest)
                    continue;
                (left, right) = (Math.Min(left, x), Math.Max(right, x + 1));
                (top, bottom) = (Math.Min(top, y), y + 1);
            }
        }
        return new SKRectI(left, top, right, bottom);
    }

    /// <summary>Small things keep every pixel, where that costs little; paintings are compressed like photographs.</summary>
    static byte[] Encode(SKPixmap pixels)
    {
        byte[] painting = Encode(pixels, new SKWebpEncoderOptions(SKWebpEncoderCompression.Lossy, 88));
        byte[] exact = Encode(pixels, new SKWebpEncoderOptions(SKWebpEncoderCompression.Lossless, 60));
        return exact.Length < Math.Max(6000, painting.Length * 1.4) ? exact : painting;
    }

    static byte[] Encode(SKPixmap pixels, SKWebpEncoderOptions options)
    {
        using SKData data = pixels.Encode(options) ?? throw new InvalidOperationException("The picture could not be encoded.");
        return data.ToArray();
    }
}

/// <summary>Distances from the edges of a picture's box between which it may be stretched.</summary>
public sealed record Slice(float Left, float Top, float Right, float Bottom)
{
    /// <summary>Keeps both ends and stretches what lies between them.</summary>
    public static Slice Ends(float width) => new(width, 0, width, 0);

    /// <summary>Keeps the four corners.</summary>
    public static Slice Corners(float size) => new(size, size, size, size);

    /// <summary>The distances in pixels.</summary>
    public int[] Scaled(float scale) => [.. new[] { Left, Top, Right, Bottom }.Select(side => (int)MathF.Round(side * scale))];
}

/// <summary>A finished file and what the index says about it.</summary>
public sealed record PaintedPicture(byte[] File, PictureEntry Entry);

/// <summary>What the game knows of a picture before it reads the file; all in pixels.</summary>
public sealed record PictureEntry(int[] Size, int[] Box, float Scale, int[]? Slice);
