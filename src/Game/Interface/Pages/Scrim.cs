namespace Fortress.Game;

/// <summary>The night over whatever lies behind a page.</summary>
public sealed class Scrim : SceneObject
{
    public const float Darkness = .62f;

    readonly SKPaint paint = new();

    protected override void Draw(SKCanvas canvas, float opacity)
    {
        paint.Color = Palette.Night.WithAlpha((byte)(255 * Darkness * opacity));
        canvas.DrawRect(Box, paint);
    }
}
