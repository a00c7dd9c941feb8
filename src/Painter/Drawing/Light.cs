namespace Fortress.Painter.Drawing;

/// <summary>Everything that shines. Light is added to what lies behind it; haze covers it like warm air.</summary>
public static class Light
{
    /// <summary>Round light, brightest in the middle.</summary>
    public static void Glow(this SKCanvas canvas, float x, float y, float radius, SKColor colour, float strength = 1) =>
        canvas.Fill(Circle(x, y, radius), Fading(x, y, radius, colour, strength, .45f), blend: SKBlendMode.Plus);

    /// <summary>The same as air: for bright grounds, which added light would bleach.</summary>
    public static void Haze(this SKCanvas canvas, float x, float y, float radius, SKColor colour, float strength = 1) =>
        canvas.Fill(Circle(x, y, radius), Fading(x, y, radius, colour, strength, .45f));

    /// <summary>Rays on dark grounds, also behind small things.</summary>
    public static void Rays(this SKCanvas canvas, float x, float y, float radius, int count, SKColor colour,
        float strength, float turn = 0) =>
        canvas.Fill(Wedges(x, y, radius, count, turn), Fading(x, y, radius, colour, strength, .5f), blend: SKBlendMode.Plus);

    /// <summary>Rays on coloured grounds: they keep the colour and only make it lighter.</summary>
    public static void Sunbeams(this SKCanvas canvas, float x, float y, float radius, int count, SKColor colour,
        float strength, float turn = .07f) =>
        canvas.Fill(Wedges(x, y, radius, count, turn), Fading(x, y, radius, colour, strength, .5f), blend: SKBlendMode.Overlay);

    /// <summary>One beam that widens from its lower end to the upper one.</summary>
    public static void Beam(this SKCanvas canvas, float x, float bottom, float top, float narrow, float wide,
        SKColor colour, float strength)
    {
        SKPath beam = Polygon(x - narrow / 2, bottom, x + narrow / 2, bottom, x + wide / 2, top, x - wide / 2, top);
        canvas.Fill(beam, Down(colour.Fade(0), colour.Fade(strength * .5f), colour.Fade(strength)), 18, SKBlendMode.Plus);
    }

    /// <summary>Glowing dust.</summary>
    public static void Sparks(this SKCanvas canvas, SKRect area, int count, SKColor colour, int seed,
        float smallest = 1.5f, float largest = 5)
    {
        var random = new Random(seed);
        for (int i = 0; i < count; i++)
        {
            float x = area.Left + random.NextSingle() * area.Width;
            float y = area.Top + random.NextSingle() * area.Height;
            float size = smallest + MathF.Pow(random.NextSingle(), 3) * (largest - smallest);
            float alpha = .3f + .7f * random.NextSingle();
            canvas.Glow(x, y, size * 4, colour, alpha * .35f);
            canvas.Fill(Circle(x, y, size), colour.Lighter(.6f).Fade(alpha));
        }
    }

    /// <summary>A glint with four points.</summary>
    public static void Twinkle(this SKCanvas canvas, float x, float y, float radius, SKColor colour)
    {
        canvas.Glow(x, y, radius * .9f, colour, .5f);
        canvas.Fill(Svg("M0 -1Q0 0 1 0Q0 0 0 1Q0 0 -1 0Q0 0 0 -1Z").Placed(x, y, radius), colour.Lighter(.7f));
    }

    /// <summary>A level line of light that fades at both ends.</summary>
    public static void Hairline(this SKCanvas canvas, float left, float right, float y, SKColor colour, float height = 3) =>
        canvas.Fill(Box(left, y - height / 2, right - left, height),
            Across(colour.Fade(0), colour, colour, colour.Fade(0)).At(0, .25f, .75f, 1));

    static Ink Fading(float x, float y, float radius, SKColor colour, float strength, float half) =>
        Around(x, y, radius, colour.Fade(strength), colour.Fade(strength * half), colour.Fade(0));

    static SKPath Wedges(float x, float y, float radius, int count, float turn) => Built(path =>
    {
        for (int i = 0; i < count; i++)
        {
            float angle = 2 * MathF.PI * i / count + turn;
            path.MoveTo(x, y);
            path.LineTo(OnCircle(x, y, radius, angle));
            path.LineTo(OnCircle(x, y, radius, angle + MathF.PI / count));
            path.Close();
        }
    });
}
