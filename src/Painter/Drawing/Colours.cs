namespace Fortress.Painter.Drawing;

/// <summary>Mixing colours: every shade of a thing is made from its few named colours.</summary>
public static class Colours
{
    /// <summary>The colour written as "#RRGGBB".</summary>
    public static SKColor Hex(string hex) => SKColor.Parse(hex);

    /// <summary>Several colours written as "#RRGGBB".</summary>
    public static SKColor[] Hex(params string[] hex) => [.. hex.Select(SKColor.Parse)];

    /// <summary>Goes from this colour (0) to the other one (1).</summary>
    public static SKColor Mix(this SKColor from, SKColor to, float share)
    {
        byte Between(byte a, byte b) => (byte)(a + (b - a) * share);

        return new SKColor(
            Between(from.Red, to.Red), Between(from.Green, to.Green),
            Between(from.Blue, to.Blue), Between(from.Alpha, to.Alpha));
    }

    /// <summary>Towards white; 1 is white.</summary>
    public static SKColor Lighter(this SKColor colour, float share) =>
        colour.Mix(SKColors.White.WithAlpha(colour.Alpha), share);

    /// <summary>Towards the night, never towards a dead black.</summary>
    public static SKColor Darker(this SKColor colour, float share) =>
        colour.Mix(new SKColor(6, 6, 24, colour.Alpha), share);

    /// <summary>The same colour, seen through: 0 is gone, 1 is solid.</summary>
    public static SKColor Fade(this SKColor colour, float alpha) =>
        colour.WithAlpha((byte)Math.Clamp(alpha * 255, 0, 255));
}
