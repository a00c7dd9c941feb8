namespace Fortress.Engine;

/// <summary>How a picture is seen: its colours, whether it is light, which is added to what lies behind, and where it lies.</summary>
/// <param name="Place">From its object to the pixels of the canvas.</param>
/// <param name="Part">The pixels in which it is seen.</param>
readonly record struct Appearance(SKColor Tint, float Grey, bool IsLight, SKMatrix Place, SKSize Size, SKRectI Part)
{
    const uint ColourWithoutAlpha = 0x00FFFFFF;

    /// <summary>Whether it is more than a picture that covers what lies behind.</summary>
    public bool IsMixed => IsLight || Tint != SKColors.White || Grey > 0;

    /// <summary>The same colours, wherever it lies.</summary>
    public Appearance Anywhere => new(Tint, Grey, IsLight, default, default, default);

    /// <summary>Takes the alpha away and leaves the colour: nothing behind it is covered then, and Skia adds the two.</summary>
    public static unsafe void MakeLight(SKBitmap pixels)
    {
        foreach (ref uint pixel in new Span<uint>((void*)pixels.GetPixels(), pixels.ByteCount / sizeof(uint)))
            pixel &= ColourWithoutAlpha;
    }
}
