namespace Fortress.Painter.Art;

/// <summary>
/// A place while it is painted, from the sky to what stands in front. Things stand on their foot, 0 on the ground and negative above it;
/// x 0 is the middle. What reaches from edge to edge is broad enough for the widest window.
/// </summary>
sealed partial class Place(SKCanvas canvas)
{
    /// <summary>How far a place reaches to either side, and up.</summary>
    const float Edge = 1300, Top = -940;

    static readonly SKColor[] Gilt = GoldMetal;

    /// <summary>What the next walls, roofs and beams are made of, and the light behind their windows.</summary>
    public SKColor Stone = Hex("#C79458"), Roof = Hex("#2A5AA8"), Trim = Hex("#18A6B4"), Lamp = Hex("#FFC95A");

    /// <summary>False where the game lights the fires itself.</summary>
    public bool Burning = true;

    /// <summary>Flat things under the light from above, and round ones.</summary>
    static Ink Lit(SKColor colour) => Down(colour.Lighter(.5f), colour, colour.Darker(.5f));

    /// <inheritdoc cref="Lit"/>
    static Ink Rounded(SKColor colour) =>
        Across(colour.Darker(.55f), colour, colour.Lighter(.5f), colour, colour.Darker(.6f));

    /// <summary>Colours from the top of the sky down to the horizon; stars on wish.</summary>
    public void Sky(string colours, int stars = 0)
    {
        canvas.Fill(Box(-Edge, Top, Edge * 2, -Top + 20), Down(colours.Split(' ')));
        var random = new Random(4);
        for (int i = 0; i < stars * 2; i++)
        {
            float height = MathF.Pow(random.NextSingle(), 1.5f);
            canvas.Fill(Circle((random.NextSingle() - .5f) * Edge * 2, Top + 150 + height * 640,
                1 + 2.6f * MathF.Pow(random.NextSingle(), 4)),
                White.Fade(1 - height * .9f));
        }
    }

    /// <summary>Sun or moon with the air and the beams around it; without a radius only those.</summary>
    public void Sun(float x, float y, float radius, string colour, float beams = .7f)
    {
        SKColor light = Hex(colour);
        canvas.Glow(x, y, 760, light, .42f);
        canvas.Sunbeams(x, y, 1500, 22, Sunlight, beams);
        if (radius <= 0)
            return;
        canvas.Haze(x, y, radius * 1.8f, light.Lighter(.3f), .55f);
        canvas.Fill(Circle(x, y, radius),
            Around(x - radius * .17f, y - radius * .21f, radius * 1.25f, light.Lighter(.92f), light.Lighter(.6f), light));
    }

    /// <summary>Seas of the moon.</summary>
    public void Craters(float x, float y, float radius)
    {
        foreach ((float right, float down, float size) in ((float, float, float)[])
            [(-.4f, -.3f, .24f), (.28f, -.48f, .15f), (.42f, .1f, .27f), (-.2f, .34f, .17f), (-.62f, .2f, .1f), (.08f, -.1f, .09f)])
        {
            SKPath crater = Circle(x + right * radius, y + down * radius, size * radius);
            canvas.Fill(crater, Hex("#5A6A90").Fade(.2f));
            canvas.Sunk(crater, 5, .25f, 4);
        }
    }

    /// <summary>The ground from the horizon to the reader.</summary>
    public void Ground(string far, string near)
    {
        canvas.Fill(Box(-Edge, -6, Edge * 2, 1000), Down(Hex(far), Hex(near), Night8).At(0, .5f, 1).Between(-6, 330));
        canvas.Fill(Box(-Edge, -6, Edge * 2, 44), Down(Night.Fade(.5f), Night.Fade(0)));
    }

    /// <summary>Until disposed, everything lies in air of this colour: the thicker, the farther away it seems.</summary>
    public SKAutoCanvasRestore Air(string colour, float thickness)
    {
        var state = new SKAutoCanvasRestore(canvas);
        using var filter = SKColorFilter.CreateBlendMode(Hex(colour).Fade(thickness), SKBlendMode.SrcATop);
        using var layer = new SKPaint { ColorFilter = filter };
        canvas.SaveLayer(layer);
        return state;
    }

    /// <summary>What is painted inside comes out in coarse squares.</summary>
    public void Pixels(float side, Action<Place> paint)
    {
        var grid = new SKImageInfo((int)(Edge * 2 / side), (int)((-Top + 360) / side));
        using SKSurface small = SKSurface.Create(grid);
        small.Canvas.Scale(1 / side);
        small.Canvas.Translate(Edge, -Top);
        paint(new Place(small.Canvas) { Stone = Stone, Roof = Roof, Trim = Trim, Lamp = Lamp });
        using SKImage image = small.Snapshot();
        canvas.DrawImage(image, Box(-Edge, Top, grid.Width * side, grid.Height * side), new SKSamplingOptions(SKFilterMode.Nearest));
    }
}
