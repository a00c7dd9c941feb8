namespace Fortress.Gallery;

/// <summary>Pictures of a stage without a window.</summary>
public static class Camera
{
    const int Frames = 24, Columns = 8, Width = 300, Height = Width * 16 / 9;
    const float FrameTime = 1 / 60f;

    /// <summary>Lets so many seconds of game time pass, and one frame at least.</summary>
    public static void Pass(this Stage stage, float seconds)
    {
        double end = stage.Clock.Now + seconds;
        do
            stage.Frame(FrameTime);
        while (!stage.Clock.HasReached(end));
    }

    /// <summary>All that is on the stage now.</summary>
    public static SKImage Picture(this Stage stage, int width = 1080) => stage.Scene!.Parent!.Picture(width);

    /// <summary>The next seconds as rows of frames.</summary>
    public static SKImage Strip(this Stage stage, float seconds)
    {
        using var surface = SKSurface.Create(new SKImageInfo(Columns * Width, Frames / Columns * Height));
        for (int frame = 0; frame < Frames; frame++)
        {
            using SKImage picture = stage.Picture(Width);
            surface.Canvas.DrawImage(picture, frame % Columns * Width, frame / Columns * Height, SKSamplingOptions.Default);
            stage.Pass(seconds / Frames);
        }
        return surface.Snapshot();
    }
}
