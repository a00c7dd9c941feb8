using System.Diagnostics;

namespace Fortress.Engine;

/// <summary>
/// Skia drawing without a graphics card, straight into the pixels that the system shows. A heavy frame is noted down once; then
/// all processors draw it, each a band after the other.
/// </summary>
sealed unsafe class SoftwareScreen : Screen, IThreadPoolWorkItem
{
    /// <summary>
    /// Milliseconds of work from which on a frame is shared out, and below which it no longer is: to wake the other processors
    /// costs about as much as a light one.
    /// </summary>
    const double Heavy = 6, Light = 4;

    static readonly int Bands = Math.Min(Environment.ProcessorCount, 8);

    readonly SDL_Window* window;
    readonly SKPictureRecorder recorder = new();
    /// <summary>One that has no line of pixels, in a very low window, is missing.</summary>
    readonly SKSurface?[] bands = new SKSurface?[Bands];
    readonly ManualResetEventSlim finished = new();
    SKSurface? whole;
    SDL_Surface* pixels;
    (nint Pixels, int Width, int Height) known;
    SKPicture? notes;
    int begun;
    int done;
    /// <summary>What all processors together have spent on this frame.</summary>
    long work;
    bool isShared = true;

    public SoftwareScreen(SDL_Window* window)
    {
        this.window = window;
        // Otherwise SDL looks for the very graphics card that isn't there.
        SDL_SetHint(SDL_HINT_FRAMEBUFFER_ACCELERATION, "0");
    }

    public override void Draw(int width, int height, Action<SKCanvas> frame)
    {
        TakePixels();
        work = 0;
        long start = Stopwatch.GetTimestamp();
        if (isShared)
            Share(frame);
        else
        {
            frame(whole!.Canvas);
            work = Stopwatch.GetTimestamp() - start;
        }
        isShared = Stopwatch.GetElapsedTime(0, work).TotalMilliseconds > (isShared ? Light : Heavy);
    }

    void Share(Action<SKCanvas> frame)
    {
        frame(recorder.BeginRecording(SKRect.Create(pixels->w, pixels->h)));
        using (notes = recorder.EndRecording())
        {
            finished.Reset();
            done = 0;
            Volatile.Write(ref begun, 0);
            for (int helper = 1; helper < Bands; helper++)
                ThreadPool.UnsafeQueueUserWorkItem(this, preferLocal: false);
            DrawBands();
            finished.Wait();
        }
    }

    public override SKImage Picture() => SKImage.FromPixelCopy(Shape(pixels->h), pixels->pixels, pixels->pitch);

    public override void Show() => SDL_UpdateWindowSurface(window);

    public override void Dispose()
    {
        whole?.Dispose();
        foreach (SKSurface? band in bands)
            band?.Dispose();
        recorder.Dispose();
    }

    void IThreadPoolWorkItem.Execute() => DrawBands();

    // A helper that comes late finds no band left, or helps with the next frame.
    void DrawBands()
    {
        for (int band; (band = Interlocked.Increment(ref begun) - 1) < Bands;)
        {
            long start = Stopwatch.GetTimestamp();
            bands[band]?.Canvas.DrawPicture(notes!);
            Interlocked.Add(ref work, Stopwatch.GetTimestamp() - start);
            if (Interlocked.Increment(ref done) == Bands)
                finished.Set();
        }
    }

    /// <summary>The system gives other pixels when the window has changed its size.</summary>
    void TakePixels()
    {
        pixels = SDL_GetWindowSurface(window);
        if (pixels is null)
            throw new NoWindowException();
        if (known == (pixels->pixels, pixels->w, pixels->h))
            return;
        known = (pixels->pixels, pixels->w, pixels->h);
        whole?.Dispose();
        whole = SKSurface.Create(Shape(pixels->h), pixels->pixels, pixels->pitch);
        for (int band = 0; band < Bands; band++)
        {
            (int top, int bottom) = (pixels->h * band / Bands, pixels->h * (band + 1) / Bands);
            bands[band]?.Dispose();
            bands[band] = SKSurface.Create(Shape(bottom - top), pixels->pixels + top * pixels->pitch, pixels->pitch);
            bands[band]?.Canvas.Translate(0, -top);
        }
    }

    SKImageInfo Shape(int height) => new(pixels->w, height, SKColorType.Bgra8888, SKAlphaType.Opaque);
}
