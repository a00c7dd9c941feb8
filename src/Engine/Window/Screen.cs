namespace Fortress.Engine;

/// <summary>The pixels of the window: painted by the graphics card, or by the processors where there is none.</summary>
abstract class Screen : IDisposable
{
    /// <summary>Draws a frame of so many pixels.</summary>
    public abstract void Draw(int width, int height, Action<SKCanvas> frame);

    /// <summary>What was drawn last, taken before it is shown.</summary>
    public abstract SKImage Picture();

    /// <summary>Brings what was drawn before the player's eyes.</summary>
    public abstract void Show();

    public abstract void Dispose();
}
