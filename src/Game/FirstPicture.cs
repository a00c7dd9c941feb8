namespace Fortress.Game;

/// <summary>The arms of the fortress in the evening sky. The palace appears around them as soon as its pictures are there.</summary>
public sealed class FirstPicture : Scene
{
    const float Horizon = 1244;

    static readonly SKColor Night = 0xFF0C1233;

    protected override void Build()
    {
        Add(new Air([0xFF0A0E38, 0xFF302474, 0xFF4A35A8, 0xFFFF9A62]) { Size = (Stage.CanvasWidth, Horizon) });
        Add(new Air([0xFF4A7A62, 0xFF1F4A5A, Night, Night]) { Y = Horizon, Size = (Stage.CanvasWidth, Stage.CanvasHeight - Horizon) });
        Add(new Arms { Size = (440, 440), Middle = (540, 334) });
    }

    /// <summary>Runs through its colours from top to bottom.</summary>
    sealed class Air(SKColor[] colours) : SceneObject
    {
        readonly SKPaint paint = new();

        protected override void Draw(SKCanvas canvas, float opacity)
        {
            paint.Shader ??= SKShader.CreateLinearGradient(default, new SKPoint(0, Height), colours, SKShaderTileMode.Clamp);
            canvas.DrawRect(Box, paint);
        }
    }

    sealed class Arms : SceneObject
    {
        readonly SKImage picture = SKImage.FromEncodedData(Path.Combine(AppContext.BaseDirectory, "Assets", "icon.png"));

        protected override void Draw(SKCanvas canvas, float opacity) =>
            canvas.DrawImage(picture, Box, new SKSamplingOptions(SKCubicResampler.Mitchell));
    }
}
