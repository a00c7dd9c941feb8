namespace Fortress.Engine;

/// <summary>The pixels of the window: painted by the graphics card, or by the processor where there is no OpenGL.</summary>
abstract unsafe class Screen(SDL_Window* window) : IDisposable
{
    SKSurface? surface;
    (int Width, int Height) size;

    protected SDL_Window* Window { get; } = window;

    /// <summary>What to draw the next frame on.</summary>
    public SKCanvas Canvas(int width, int height)
    {
        if (surface is null || size != (width, height))
        {
            surface?.Dispose();
            surface = Create(width, height);
            size = (width, height);
        }
        return surface.Canvas;
    }

    /// <summary>What was drawn last, taken before it is shown.</summary>
    public SKImage Picture()
    {
        SKImage drawn = surface!.Snapshot();
        SKImage copy = drawn.ToRasterImage(ensurePixelData: true);
        if (copy != drawn)
            drawn.Dispose();
        return copy;
    }

    /// <summary>Brings what was drawn before the player's eyes.</summary>
    public abstract void Show();

    public virtual void Dispose() => surface?.Dispose();

    protected abstract SKSurface Create(int width, int height);
}
