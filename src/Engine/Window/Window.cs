using System.Diagnostics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Fortress.Engine;

/// <summary>The window in which a stage is seen and touched. It runs the frames, sixty a second.</summary>
public sealed unsafe class Window : IDisposable
{
    /// <summary>Milliseconds between two frames that nobody sees.</summary>
    const int RestWhileHidden = 50;

    /// <summary>How often to look whether the window is on another display by now.</summary>
    const int FramesBetweenLooks = 60;

    const int SmallestWidth = 270;

    const SDL_WindowFlags Hidden =
        SDL_WindowFlags.SDL_WINDOW_MINIMIZED | SDL_WindowFlags.SDL_WINDOW_HIDDEN | SDL_WindowFlags.SDL_WINDOW_OCCLUDED;

    readonly Stage stage;
    readonly Input input;
    readonly SDL_Window* window;
    readonly Screen screen;
    Pace pace;
    readonly Action<SKCanvas> draw;
    readonly GCHandle self;
    Letterbox box;

    /// <summary>Opens it as large as the desktop allows, or so many units wide.</summary>
    public Window(Stage stage, string title, int? width = null)
    {
        this.stage = stage;
        draw = Draw;
        LargeMemory.GiveBack();
        if (!DesktopLibraries.CanEncrypt)
            throw new NoWindowException("The game can't keep secrets here, and wouldn't get beyond its first picture.");
        SDL_SetAppMetadata(title, null, null);
        if (!SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO))
            throw new NoWindowException();
        SDL_EnableScreenSaver();

        OpenGLScreen.Prepare();
        float scale = width / Stage.CanvasWidth ?? ScaleThatFits();
        window = Open(title, scale, SDL_WindowFlags.SDL_WINDOW_OPENGL);
        screen = OpenGLScreen.TryCreate(window)!;
        if (screen is null)
        {
            if (DesktopLibraries.Advice() is string advice)
                Console.Error.WriteLine(advice);
            SDL_DestroyWindow(window);
            window = Open(title, scale, 0);
            if (window is null)
                throw new NoWindowException();
            screen = new SoftwareScreen(window);
        }
        SDL_SetWindowMinimumSize(window, SmallestWidth, SmallestWidth * 16 / 9);
        SDL_ShowWindow(window);
        pace = FollowDisplay();
        box = Measure();
        input = new Input(stage, window);
        self = GCHandle.Alloc(this);
        SDL_AddEventWatch(&Watch, GCHandle.ToIntPtr(self));
    }

    /// <summary>Paints the bars beside the canvas; it gets the size of the whole window in pixels.</summary>
    public Action<SKCanvas, SKSize>? Bars { get; set; }

    /// <summary>Called after each frame that was shown, with its number, counted from one.</summary>
    public event Action<int>? FrameShown;

    /// <summary>Whether OpenGL draws the frames, or else the processor.</summary>
    public bool HasOpenGL => screen is OpenGLScreen;

    /// <summary>Plays until the player closes the window or the stage ends.</summary>
    public void Run()
    {
        int shown = 0;
        while (!stage.Ending)
        {
            float seconds = pace.Begin(Now);
            if ((SDL_GetWindowFlags(window) & Hidden) != 0)
            {
                input.Listen(box);
                stage.Frame(seconds);
                SDL_WaitEventTimeout(null, RestWhileHidden);
                continue;
            }
            Frame(seconds);
            FrameShown?.Invoke(++shown);
            if (shown % FramesBetweenLooks == 0)
                pace = FollowDisplay();
            double rest = pace.Rest(Now);
            if (rest > 0)
                SDL_DelayNS((ulong)(rest * 1e9));
        }
        stage.Quit();
    }

    /// <summary>Shows the window above all others, also when it was put away.</summary>
    public void ComeForward()
    {
        if ((SDL_GetWindowFlags(window) & SDL_WindowFlags.SDL_WINDOW_MINIMIZED) != 0)
            SDL_RestoreWindow(window);
        // Windows lets a program do that only when it insists.
        SDL_SetHint(SDL_HINT_FORCE_RAISEWINDOW, "1"u8);
        SDL_RaiseWindow(window);
    }

    /// <summary>Plays and shows one frame at once.</summary>
    public void Frame(float seconds)
    {
        input.Listen(box);
        Show(seconds);
    }

    Letterbox Measure()
    {
        int width, height;
        SDL_GetWindowSizeInPixels(window, &width, &height);
        return new Letterbox(Math.Max(width, 1), Math.Max(height, 1));
    }

    // While the player moves the window or draws at its edge, Windows and macOS don't return from handing out events.
    // SDL then asks here for each frame.
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static SDLBool Watch(nint self, SDL_Event* happened)
    {
        if (happened->Type == SDL_EventType.SDL_EVENT_WINDOW_EXPOSED && happened->window.data1 != 0)
            ((Window)GCHandle.FromIntPtr(self).Target!).GoOn();
        return true;
    }

    void GoOn()
    {
        double now = Now;
        if (!pace.IsDue(now))
            return;
        Show(pace.Begin(now));
    }

    void Show(float seconds)
    {
        Scene? before = stage.Scene;
        stage.Frame(seconds);
        if (stage.Scene != before)
            LargeMemory.Clear();
        box = Measure();
        screen.Draw(box.Width, box.Height, draw);
        screen.Show();
    }

    /// <summary>What the window shows now, in its own pixels and as its own screen draws it.</summary>
    public SKImage Picture()
    {
        screen.Draw(box.Width, box.Height, draw);
        return screen.Picture();
    }

    /// <summary>The picture that the system shows for the program.</summary>
    public void SetIcon(SKBitmap icon)
    {
        using SKBitmap copy = icon.Copy(SKColorType.Bgra8888);
        SDL_Surface* pixels = SDL_CreateSurfaceFrom(
            copy.Width, copy.Height, SDL_PixelFormat.SDL_PIXELFORMAT_ARGB8888, copy.GetPixels(), copy.RowBytes);
        SDL_SetWindowIcon(window, pixels);
        SDL_DestroySurface(pixels);
    }

    public void Dispose()
    {
        SDL_RemoveEventWatch(&Watch, GCHandle.ToIntPtr(self));
        self.Free();
        input.Dispose();
        screen.Dispose();
        SDL_DestroyWindow(window);
        SDL_Quit();
    }

    static double Now => Stopwatch.GetTimestamp() / (double)Stopwatch.Frequency;

    /// <summary>Nine tenths of what the desktop leaves free, and never larger than the canvas.</summary>
    static float ScaleThatFits()
    {
        SDL_Rect free;
        bool known = SDL_GetDisplayUsableBounds(SDL_GetPrimaryDisplay(), &free);
        return known ? Math.Min(1, .9f * new Letterbox(free.w, free.h).Scale) : .5f;
    }

    static SDL_Window* Open(string title, float scale, SDL_WindowFlags flags) => SDL_CreateWindow(
        title,
        (int)(Stage.CanvasWidth * scale),
        (int)(Stage.CanvasWidth * scale) * 16 / 9,
        flags | SDL_WindowFlags.SDL_WINDOW_HIDDEN | SDL_WindowFlags.SDL_WINDOW_RESIZABLE | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY);

    /// <summary>Keeps the pace of the display that the window is on.</summary>
    Pace FollowDisplay()
    {
        SDL_DisplayMode* display = SDL_GetCurrentDisplayMode(SDL_GetDisplayForWindow(window));
        float redraws = display is null ? 0 : display->refresh_rate;
        if (pace?.RedrawsPerSecond == redraws)
            return pace;
        var next = new Pace(redraws);
        SDL_GL_SetSwapInterval(next.Redraws);
        return next;
    }

    void Draw(SKCanvas canvas)
    {
        canvas.Save();
        if (box.HasBars)
        {
            DrawBars(canvas);
            canvas.ClipRect(box.Canvas);
        }
        canvas.Translate(box.Canvas.Left, box.Canvas.Top);
        canvas.Scale(box.Scale);
        stage.Draw(canvas);
        canvas.Restore();
    }

    // Only what is seen of them: a sky behind the whole canvas would cost as much as all that lies on it.
    void DrawBars(SKCanvas canvas)
    {
        canvas.Save();
        canvas.ClipRect(SKRect.Inflate(box.Canvas, -1, -1), SKClipOperation.Difference);
        canvas.Clear(SKColors.Black);
        Bars?.Invoke(canvas, new SKSize(box.Width, box.Height));
        canvas.Restore();
    }
}
