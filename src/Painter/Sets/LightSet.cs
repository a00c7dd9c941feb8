namespace Fortress.Painter.Sets;

/// <summary>White light that the game colours, turns and adds to what lies behind it.</summary>
public static class LightSet
{
    public static IEnumerable<Picture> All =>
    [
        new("lights/round", Centred(0, 0, 128, 128), canvas => canvas.Glow(0, 0, 64, White)),
        new("lights/rays", Centred(0, 0, 1080, 1080), canvas => canvas.Rays(0, 0, 540, 24, White, 1)) { Scale = .5f },
        new("lights/few-rays", Centred(0, 0, 400, 400), canvas => canvas.Rays(0, 0, 200, 12, White, 1)),
        new("lights/glint", Centred(0, 0, 64, 64), canvas => canvas.Twinkle(0, 0, 32, White)),
    ];
}
