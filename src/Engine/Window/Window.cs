using System.Diagnostics;

namespace Fortress.Engine;

/// <summary>The window in which a stage is seen and touched. It runs the frames, sixty a second.</summary>
public sealed unsafe class Window : IDisposable
{
    /// <summary>How often the game goes on while nobody sees it.</summary>
    const int RestWhileHidden = 100;

    readonly Stage stage;
    readonly SDL_Window* window;
    readonly Screen screen;
    readonly Pace pace;
    Letterbox box;
    bool composing;
    bool closed;

    public Window(Stage stage, string title)
    {
        this.stage = stage;
        if (!SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO))
            throw new InvalidOperationException($"No window can be opened: {SDL_GetError()}");

        (int width, int height) = FirstSize();
        OpenGLScreen.Prepare();
        const SDL_WindowFlags Flags = SDL_WindowFlags.SDL_WINDOW_RESIZABLE | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY;
        window = SDL_CreateWindow(title, width, height, Flags | SDL_WindowFlags.SDL_WINDOW_OPENGL);
        Screen? fast = window is null ? null : OpenGLScreen.TryCreate(window);
        if (fast is null)
        {
            if (window is not null)
                SDL_DestroyWindow(window);
            window = SDL_CreateWindow(title, width, height, Flags);
            if (window is null)
                throw new InvalidOperationException($"No window can be opened: {SDL_GetError()}");
        }
        screen = fast ?? new SoftwareScreen(window);

        SDL_DisplayMode* display = SDL_GetCurrentDisplayMode(SDL_GetDisplayForWindow(window));
        (double seconds, int redraws) = Pace.On(display is null ? 0 : display->refresh_rate);
        pace = new Pace(seconds);
        if (fast is not null)
            SDL_GL_SetSwapInterval(redraws);

        stage.Keyboard.Clipboard = (() => SDL_GetClipboardText() ?? "", text => SDL_SetClipboardText(text));
        Measure();
    }

    /// <summary>Paints the bars beside the canvas; it gets the size of the whole window in pixels.</summary>
    public Action<SKCanvas, SKSize>? Bars { get; set; }

    /// <summary>Called after each frame that was shown, with its number, counted from one.</summary>
    public event Action<int>? FrameShown;

    /// <summary>Plays until the window is closed.</summary>
    public void Run()
    {
        int shown = 0;
        while (!closed)
        {
            Listen();
            stage.Frame(pace.Begin(Now));
            FollowKeyboard();
            if (IsHidden)
            {
                SDL_WaitEventTimeout(null, RestWhileHidden);
                continue;
            }
            Draw(screen.Canvas(box.Width, box.Height));
            screen.Show();
            FrameShown?.Invoke(++shown);
            double rest = pace.Rest(Now);
            if (rest > 0)
                SDL_DelayNS((ulong)(rest * 1e9));
        }
        stage.Quit();
    }

    /// <summary>Ends <see cref="Run"/> after this frame.</summary>
    public void Close() => closed = true;

    /// <summary>What the window shows now, in its own pixels.</summary>
    public SKImage Picture()
    {
        Draw(screen.Canvas(box.Width, box.Height));
        return screen.Picture();
    }

    /// <summary>The picture that the system shows for the program.</summary>
    public void SetIcon(SKBitmap icon)
    {
        using SKBitmap pixels = icon.Copy(SKColorType.Bgra8888);
        SDL_Surface* surface = SDL_CreateSurfaceFrom(pixels.Width, pixels.Height, SDL_PixelFormat.SDL_PIXELFORMAT_ARGB8888, pixels.GetPixels(), pixels.RowBytes);
        SDL_SetWindowIcon(window, surface);
        SDL_DestroySurface(surface);
    }

    public void Dispose()
    {
        screen.Dispose();
        SDL_DestroyWindow(window);
        SDL_Quit();
    }

    static double Now => Stopwatch.GetTimestamp() / (double)Stopwatch.Frequency;

    bool IsHidden => (SDL_GetWindowFlags(window) & (SDL_WindowFlags.SDL_WINDOW_MINIMIZED | SDL_WindowFlags.SDL_WINDOW_HIDDEN)) != 0;

    /// <summary>Nine tenths of the height that the desktop leaves free, and never larger than the canvas.</summary>
    static (int Width, int Height) FirstSize()
    {
        SDL_Rect free;
        if (!SDL_GetDisplayUsableBounds(SDL_GetPrimaryDisplay(), &free))
            return (540, 960);
        float scale = Math.Min(1, .9f * new Letterbox(free.w, free.h).Scale);
        return ((int)(Stage.CanvasWidth * scale), (int)(Stage.CanvasHeight * scale));
    }

    void Measure()
    {
        int width, height;
        SDL_GetWindowSizeInPixels(window, &width, &height);
        box = new Letterbox(Math.Max(width, 1), Math.Max(height, 1));
    }

    void Draw(SKCanvas canvas)
    {
        canvas.Save();
        if (box.HasBars)
        {
            canvas.Clear(SKColors.Black);
            Bars?.Invoke(canvas, new SKSize(box.Width, box.Height));
            canvas.ClipRect(box.Canvas);
        }
        canvas.Translate(box.Canvas.Left, box.Canvas.Top);
        canvas.Scale(box.Scale);
        stage.Draw(canvas);
        canvas.Restore();
    }

    void FollowKeyboard()
    {
        if (composing == stage.Keyboard.Wanted)
            return;
        composing = stage.Keyboard.Wanted;
        if (composing)
            SDL_StartTextInput(window);
        else
            SDL_StopTextInput(window);
    }

    void Listen()
    {
        SDL_Event happened;
        while (SDL_PollEvent(&happened))
            Take(in happened);
    }

    // Touches arrive as mouse events too: SDL lets the first finger lead the mouse.
    void Take(in SDL_Event happened)
    {
        switch (happened.Type)
        {
            case SDL_EventType.SDL_EVENT_QUIT:
                Close();
                break;
            case SDL_EventType.SDL_EVENT_WILL_ENTER_BACKGROUND:
                stage.Pause(true);
                break;
            case SDL_EventType.SDL_EVENT_DID_ENTER_FOREGROUND:
                stage.Pause(false);
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_PIXEL_SIZE_CHANGED:
                Measure();
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_MOTION:
                SKPoint at = OnCanvas(happened.motion.x, happened.motion.y);
                stage.Hand.Move(at.X, at.Y);
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN when happened.button.Button == SDLButton.SDL_BUTTON_LEFT:
                at = OnCanvas(happened.button.x, happened.button.y);
                stage.Hand.Down(at.X, at.Y);
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP when happened.button.Button == SDLButton.SDL_BUTTON_LEFT:
                at = OnCanvas(happened.button.x, happened.button.y);
                stage.Hand.Up(at.X, at.Y);
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_WHEEL:
                at = OnCanvas(happened.wheel.mouse_x, happened.wheel.mouse_y);
                stage.Hand.Wheel(at.X, at.Y, happened.wheel.y);
                break;
            case SDL_EventType.SDL_EVENT_TEXT_INPUT:
                stage.Keyboard.Type(happened.text.GetText() ?? "");
                break;
            case SDL_EventType.SDL_EVENT_KEY_DOWN:
                SDL_Keymod held = happened.key.mod;
                stage.Keyboard.Press(new KeyPress(
                    KeyOf(happened.key.key),
                    Shift: (held & SDL_Keymod.SDL_KMOD_SHIFT) != 0,
                    Control: (held & (SDL_Keymod.SDL_KMOD_CTRL | SDL_Keymod.SDL_KMOD_GUI)) != 0));
                break;
        }
    }

    SKPoint OnCanvas(float x, float y)
    {
        float density = SDL_GetWindowPixelDensity(window);
        return box.ToCanvas(x * density, y * density);
    }

    static Key KeyOf(SDL_Keycode code) => code switch
    {
        SDL_Keycode.SDLK_BACKSPACE => Key.Back,
        SDL_Keycode.SDLK_DELETE => Key.Delete,
        SDL_Keycode.SDLK_LEFT => Key.Left,
        SDL_Keycode.SDLK_RIGHT => Key.Right,
        SDL_Keycode.SDLK_HOME => Key.Home,
        SDL_Keycode.SDLK_END => Key.End,
        SDL_Keycode.SDLK_RETURN or SDL_Keycode.SDLK_KP_ENTER => Key.Enter,
        SDL_Keycode.SDLK_TAB => Key.Tab,
        SDL_Keycode.SDLK_ESCAPE or SDL_Keycode.SDLK_AC_BACK => Key.Escape,
        SDL_Keycode.SDLK_A => Key.A,
        SDL_Keycode.SDLK_C => Key.C,
        SDL_Keycode.SDLK_V => Key.V,
        SDL_Keycode.SDLK_X => Key.X,
        _ => Key.Other,
    };
}
