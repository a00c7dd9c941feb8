namespace Fortress.Painter.Drawing;

/// <summary>What a shape is painted with: one colour, or colours that run down, across or outwards.</summary>
public readonly record struct Ink
{
    enum Way { Plain, Down, Across, Outwards }

    static readonly float[] MetalStops = [0, .28f, .58f, .86f, 1];

    Way Direction { get; init; }
    SKColor[] Run { get; init; }
    float[]? Stops { get; init; }
    (float From, float To)? Span { get; init; }
    (float X, float Y, float Radius) Light { get; init; }

    public static implicit operator Ink(SKColor colour) => new() { Run = [colour] };
    public static implicit operator Ink(string hex) => Hex(hex);

    /// <summary>Colours from the top of the shape to its foot.</summary>
    public static Ink Down(params SKColor[] colours) => new() { Direction = Way.Down, Run = colours };

    /// <inheritdoc cref="Down(SKColor[])"/>
    public static Ink Down(params string[] hex) => Down(Hex(hex));

    /// <summary>Colours from the left edge of the shape to its right one.</summary>
    public static Ink Across(params SKColor[] colours) => new() { Direction = Way.Across, Run = colours };

    /// <inheritdoc cref="Across(SKColor[])"/>
    public static Ink Across(params string[] hex) => Across(Hex(hex));

    /// <summary>Colours from a point outwards.</summary>
    public static Ink Around(float x, float y, float radius, params SKColor[] colours) =>
        new() { Direction = Way.Outwards, Light = (x, y, radius), Run = colours };

    /// <inheritdoc cref="Around(float, float, float, SKColor[])"/>
    public static Ink Around(float x, float y, float radius, params string[] hex) =>
        Around(x, y, radius, Hex(hex));

    /// <summary>A metal ramp, light from above.</summary>
    public static Ink Metal(SKColor[] ramp) => Down(ramp).At(MetalStops);

    /// <summary>Where each colour stands, from 0 to 1; evenly without this.</summary>
    public Ink At(params float[] stops) => this with { Stops = stops };

    /// <summary>Lets the colours run between two lines of the canvas instead of the edges of the shape.</summary>
    public Ink Between(float from, float to) => this with { Span = (from, to) };

    /// <summary>The paint for a shape with these bounds. It belongs to the caller.</summary>
    public SKPaint ToPaint(SKRect bounds)
    {
        var paint = new SKPaint { IsAntialias = true, Color = Run[0] };
        if (Direction == Way.Plain)
            return paint;

        using SKShader shader = ToShader(bounds);
        paint.Color = SKColors.Black;
        paint.Shader = shader;
        return paint;
    }

    SKShader ToShader(SKRect bounds)
    {
        if (Direction == Way.Outwards)
            return SKShader.CreateRadialGradient(new(Light.X, Light.Y), Light.Radius, Run, Stops, SKShaderTileMode.Clamp);

        bool down = Direction == Way.Down;
        (float from, float to) = Span ?? (down ? (bounds.Top, bounds.Bottom) : (bounds.Left, bounds.Right));
        (SKPoint start, SKPoint end) = down
            ? (new SKPoint(0, from), new SKPoint(0, to))
            : (new SKPoint(from, 0), new SKPoint(to, 0));
        return SKShader.CreateLinearGradient(start, end, Run, Stops, SKShaderTileMode.Clamp);
    }
}
