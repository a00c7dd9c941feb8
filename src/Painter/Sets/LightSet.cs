namespace Fortress.Painter.Sets;

/// <summary>
/// White light and dust that the game colours, turns and adds to what lies behind it. Where large light only has to lie over the night,
/// the one that is golden already costs an eighth of that.
/// </summary>
public static class LightSet
{
    public static IEnumerable<Picture> All =>
    [
        new("lights/round", Centred(0, 0, 128, 128), canvas => canvas.Glow(0, 0, 64, White)),
        new("lights/warm", Centred(0, 0, 256, 256), canvas => canvas.Glow(0, 0, 128, Hex("#FFC45C"))),
        // At home these two are seen all the time, so they have the size in which they are drawn there.
        new("lights/evening", Centred(0, 0, 900, 900), canvas => canvas.Glow(0, 0, 450, Hex("#FFC45C"))),
        new("lights/battle", Centred(0, 0, 900, 560), canvas =>
        {
            canvas.Scale(1, 560 / 900f);
            canvas.Glow(0, 0, 450, Hex("#FFC45C"), .4f);
        }),
        new("lights/fire", Centred(0, 0, 256, 256), canvas => canvas.Glow(0, 0, 128, Hex("#FF4A22"))),
        new("lights/rays", Centred(0, 0, 1080, 1080), canvas => canvas.Rays(0, 0, 540, 24, White, 1)) { Scale = .5f },
        new("lights/few-rays", Centred(0, 0, 400, 400), canvas => canvas.Rays(0, 0, 200, 12, White, 1)),
        new("lights/sunbeams", Centred(0, 0, 3400, 3400), canvas => canvas.Rays(0, 0, 1700, 24, White, 1)) { Scale = .3f },
        new("lights/beam", Box(-200, 0, 400, 1000), canvas => canvas.Beam(0, 1000, 0, 100, 400, White, 1)) { Scale = .5f },
        new("lights/glint", Centred(0, 0, 64, 64), canvas => canvas.Twinkle(0, 0, 32, White)) { Scale = 2 },
        new("lights/spark", Centred(0, 0, 12, 12), canvas =>
        {
            canvas.Glow(0, 0, 24, White, .35f);
            canvas.Fill(Circle(0, 0, 6), White);
        }) { Scale = 2 },
        new("lights/ring", Centred(0, 0, 200, 200), canvas =>
        {
            canvas.Line(Circle(0, 0, 92), 14, White.Fade(.5f), blur: 5);
            canvas.Line(Circle(0, 0, 92), 6, White);
        }),
        new("lights/hairline", Box(0, 0, 840, 3), canvas => canvas.Hairline(0, 840, 1.5f, LightGold.Fade(.8f))) { Slice = Slice.Ends(210) },
        new("lights/paper", Box(0, 0, 8 * 32, 32), Paper) { Room = 0 },
    ];

    /// <summary>A slip of paper that turns over as it falls, in eight steps.</summary>
    static void Paper(SKCanvas canvas)
    {
        for (int step = 0; step < 8; step++)
        {
            float angle = step * MathF.PI / 8;
            float height = 2 + 22 * MathF.Abs(MathF.Cos(angle));
            canvas.Fill(Box(step * 32 + 8, 16 - height / 2, 16, height), White.Darker(.35f * MathF.Sin(angle)));
        }
    }
}
