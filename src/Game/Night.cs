namespace Fortress.Game;

/// <summary>The quiet night sky beside the canvas, where the window is wider or higher than the game.</summary>
static class Night
{
    static readonly SKPaint Sky = new()
    {
        Shader = SKShader.CreateLinearGradient(default, new SKPoint(0, 1), [0xFF131C4A, 0xFF0C1233, 0xFF060A20], SKShaderTileMode.Clamp),
    };

    public static void Paint(SKCanvas canvas, SKSize window)
    {
        canvas.Save();
        canvas.Scale(window.Width, window.Height);
        canvas.DrawRect(0, 0, 1, 1, Sky);
        canvas.Restore();
    }
}
