namespace Fortress.Game;

/// <summary>The arms of the fortress on a night sky.</summary>
public sealed class FirstPicture : Scene
{
    protected override void Build()
    {
        Add(new Sky { Size = (Stage.CanvasWidth, Stage.CanvasHeight) });
        Add(new Arms { Size = (512, 512), Middle = (540, 860) }).Add(new Breath());
    }

    sealed class Sky : SceneObject
    {
        readonly SKPaint paint = new()
        {
            Shader = SKShader.CreateLinearGradient(default, new SKPoint(0, Stage.CanvasHeight), [0xFF27409A, 0xFF0C1233], SKShaderTileMode.Clamp),
        };

        protected override void Draw(SKCanvas canvas, float opacity) => canvas.DrawRect(Box, paint);
    }

    sealed class Arms : SceneObject
    {
        readonly SKImage picture = SKImage.FromEncodedData(Path.Combine(AppContext.BaseDirectory, "Assets", "icon.png"));

        protected override void Draw(SKCanvas canvas, float opacity) =>
            canvas.DrawImage(picture, Box, new SKSamplingOptions(SKCubicResampler.Mitchell));
    }

    sealed class Breath : Component
    {
        protected override void Update() => Object.Scale = 1 + .02f * MathF.Sin((float)Stage.Clock.Now * 2);
    }
}
