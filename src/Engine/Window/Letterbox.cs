namespace Fortress.Engine;

/// <summary>Where the canvas lies in a window of any shape: in the middle, as large as fits, with bars beside it.</summary>
public readonly record struct Letterbox(int Width, int Height)
{
    /// <summary>Pixels for one unit of the canvas. Where no bars are worth it, the canvas reaches over the last pixel of the window.</summary>
    public float Scale => HasBars ? Inside : Math.Max(Width / Stage.CanvasWidth, Height / Stage.CanvasHeight);

    /// <summary>The pixels that the canvas covers.</summary>
    public SKRect Canvas => SKRect.Create(
        MathF.Round((Width - Stage.CanvasWidth * Scale) / 2),
        MathF.Round((Height - Stage.CanvasHeight * Scale) / 2),
        Stage.CanvasWidth * Scale,
        Stage.CanvasHeight * Scale);

    public bool HasBars => Width - Stage.CanvasWidth * Inside > 1 || Height - Stage.CanvasHeight * Inside > 1;

    float Inside => Math.Min(Width / Stage.CanvasWidth, Height / Stage.CanvasHeight);

    /// <summary>From a pixel of the window to its place on the canvas.</summary>
    public SKPoint ToCanvas(float x, float y) => new((x - Canvas.Left) / Scale, (y - Canvas.Top) / Scale);
}
