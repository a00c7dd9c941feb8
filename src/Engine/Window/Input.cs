/*
 * Turns SDL's event queue into calls on the stage: pointer positions go to its Hand, text and keys
 * to its Keyboard, quitting and background changes to the stage itself. Listen empties the queue
 * through Take, which converts positions with OnCanvas and keys with KeyOf, and then switches
 * SDL's text input to match the keyboard's field. Signals take another way: they reach End outside
 * that loop, from the constructor until Dispose.
 */
using System.Runtime.InteropServices;

namespace Fortress.Engine;

/// <summary>Passes on what the player does with mouse, finger and keys, and what the system tells the program.</summary>
sealed unsafe class Input : IDisposable
{
    readonly Stage stage;
    readonly SDL_Window* window;
    /// <summary>
    /// Kept so that Dispose can unregister them; until then each one leads its signal to End.
    /// </summary>
    readonly PosixSignalRegistration[] signals;
    /// <summary>
    /// Whether text input was last switched on here, so that SDL is told only of changes.
    /// </summary>
    bool composing;

    public Input(Stage stage, SDL_Window* window)
    {
        this.stage = stage;
        this.window = window;
        signals = [.. new[] { PosixSignal.SIGINT, PosixSignal.SIGTERM, PosixSignal.SIGHUP }.Select(one => PosixSignalRegistration.Create(one, End))];
        stage.Keyboard.Clipboard = (() => SDL_GetClipboardText() ?? "", text => SDL_SetClipboardText(text));
    }

    /// <summary>Serves all that happened since the last call.</summary>
    public void Listen(Letterbox box)
    {
        SDL_Event happened;
        while (SDL_PollEvent(&happened))
            Take(in happened, box);

        // Looked at after the queue is empty, because a click or key just served may have opened
        // or closed the field.
        bool isWriting = stage.Keyboard.Field is not null;
        if (composing == isWriting)
            return;
        composing = isWriting;
        if (composing)
            SDL_StartTextInput(window);
        else
            SDL_StopTextInput(window);
    }

    public void Dispose()
    {
        foreach (PosixSignalRegistration signal in signals)
            signal.Dispose();
    }

    // Ctrl+C in the terminal ends the game as its window's button does; the second time it ends at once.
    void End(PosixSignalContext signal)
    {
        // Cancel holds back the system's own ending of the process. It must be set before End is
        // called: read afterwards, Ending could already be true and the first signal would kill
        // the game.
        signal.Cancel = !stage.Ending;
        stage.End();
    }

    // Touches arrive here as well: SDL lets the first finger lead the mouse.
    void Take(in SDL_Event happened, Letterbox box)
    {
        switch (happened.Type)
        {
            case SDL_EventType.SDL_EVENT_QUIT:
                stage.End();
                break;
            case SDL_EventType.SDL_EVENT_WILL_ENTER_BACKGROUND:
                stage.Pause(true);
                break;
            case SDL_EventType.SDL_EVENT_DID_ENTER_FOREGROUND:
                stage.Pause(false);
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_MOTION:
                SKPoint at = OnCanvas(box, happened.motion.x, happened.motion.y);
                stage.Hand.Move(at.X, at.Y);
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN when happened.button.Button == SDLButton.SDL_BUTTON_LEFT:
                at = OnCanvas(box, happened.button.x, happened.button.y);
                // A mouse event carries no modifier keys, so Shift is asked for separately, and
                // before Down, which may need it.
                stage.Keyboard.HoldsShift = (SDL_GetModState() & SDL_Keymod.SDL_KMOD_SHIFT) != 0;
                stage.Hand.Down(at.X, at.Y);
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP when happened.button.Button == SDLButton.SDL_BUTTON_LEFT:
                at = OnCanvas(box, happened.button.x, happened.button.y);
                stage.Hand.Up(at.X, at.Y);
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_WHEEL:
                at = OnCanvas(box, happened.wheel.mouse_x, happened.wheel.mouse_y);
                stage.Hand.Wheel(at.X, at.Y, happened.wheel.y);
                break;
            // Typed characters come only from here, already composed by the system; key presses
            // below carry commands and movement.
            case SDL_EventType.SDL_EVENT_TEXT_INPUT when happened.text.GetText() is string text:
                stage.Keyboard.Type(text);
                break;
            // A key that is held erases and moves on and on, but nobody means to send or to close a thing twice.
            case SDL_EventType.SDL_EVENT_KEY_DOWN when happened.key.repeat && KeyOf(happened.key.key) is Key.Enter or Key.Escape:
                break;
            // Must stay below the case for repeats, which would otherwise never be reached.
            case SDL_EventType.SDL_EVENT_KEY_DOWN:
                SDL_Keymod held = happened.key.mod;
                // The Command or Windows key counts as Control, so Command+C on a Mac copies like
                // Ctrl+C elsewhere.
                stage.Keyboard.Press(new KeyPress(
                    KeyOf(happened.key.key),
                    Shift: (held & SDL_Keymod.SDL_KMOD_SHIFT) != 0,
                    Control: (held & (SDL_Keymod.SDL_KMOD_CTRL | SDL_Keymod.SDL_KMOD_GUI)) != 0));
                break;
        }
    }

    /// <summary>
    /// SDL gives positions in window units, but the letterbox counts pixels. With a density of 2, x
    /// = 100 is pixel 200; a left bar of 50 and a scale of 0.5 then make it 300 on the canvas.
    /// </summary>
    SKPoint OnCanvas(Letterbox box, float x, float y)
    {
        float density = SDL_GetWindowPixelDensity(window);
        return box.ToCanvas(x * density, y * density);
    }

    /// <summary>
    /// Several keys may share one meaning: the keypad's Enter is Enter, and the back button of a
    /// phone is Escape. Unlisted keys still reach the keyboard, as Other.
    /// </summary>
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
