namespace Fortress.Game;

/// <summary>The name of the game above a setting sun. The palace appears below it as soon as its pictures are there.</summary>
public sealed class FirstPicture : Scene
{
    const float Horizon = 1244;

    protected override void Build() => Add(new Evening { Size = (Stage.CanvasWidth, Stage.CanvasHeight) });

    /// <summary>Painted by hand, because the first frame can't wait for pictures.</summary>
    sealed class Evening : SceneObject
    {
        readonly SKPaint sky = Down(0, Horizon, 0xFF0A0E38, 0xFF302474, 0xFF4A35A8, 0xFFFF9A62);
        readonly SKPaint ground = Down(Horizon, Stage.CanvasHeight, 0xFF4A7A62, 0xFF1F4A5A, 0xFF0C1233, 0xFF0C1233);
        readonly SKPaint sun = Down(590, 1130, 0xFFFFFDF0, 0xFFFFEDB0, 0xFFFFBE6A);
        readonly Task<SKImage> logo = Task.Run(() =>
            SKImage.FromEncodedData(Path.Combine(AppContext.BaseDirectory, "Assets", "pictures", "brand", "logo.webp")).ToRasterImage(true));

        protected override void Draw(SKCanvas canvas, float opacity)
        {
            canvas.DrawRect(0, 0, Width, Horizon, sky);
            canvas.DrawCircle(540, 860, 270, sun);
            canvas.DrawRect(0, Horizon, Width, Height - Horizon, ground);
            canvas.DrawImage(logo.Result, LoadPage.Logo, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        }

        static SKPaint Down(float top, float bottom, params SKColor[] colours) => new()
        {
            IsAntialias = true,
            Shader = SKShader.CreateLinearGradient(new SKPoint(0, top), new SKPoint(0, bottom), colours, SKShaderTileMode.Clamp),
        };
    }
}
