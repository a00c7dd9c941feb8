namespace Fortress.Engine;

/// <summary>
/// Skia drawing without a graphics card, straight into the pixels that the system shows. The frame is noted down once; then
/// all processors draw it, each a band after the other.
/// </summary>
sealed unsafe class SoftwareScreen : Screen, IThreadPoolWorkItem
{
    static readonly int Bands = Math.Min(Environment.ProcessorCount, 8);

    readonly SDL_Window* window;
    readonly SKPictureRecorder recorder = new();
    /// <summary>One that has no line of pixels, in a very low window, is missing.</summary>
    readonly SKSurface?[] bands = new SKSurface?[Bands];
    readonly ManualResetEventSlim finished = new();
    SDL_Surface* pixels;
    (nint Pixels, int Width, int Height) known;
    SKPicture? notes;
    int begun;
    int done;

    public SoftwareScreen(SDL_Window* window)
    {
        this.window = window;
        // Otherwise SDL looks for the very graphics card that isn't there.
        SDL_SetHint(SDL_HINT_FRAMEBUFFER_ACCELERATION, "0");
    }

    public override void Draw(int width, int height, Action<SKCanvas> frame)
    {
        TakePixels();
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
            bands[band]?.Canvas.DrawPicture(notes!);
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
