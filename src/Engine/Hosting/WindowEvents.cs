using SDL;
using static SDL.SDL3;

namespace Velkora.Engine.Hosting;

/// <summary>Passes the window's events on to the game.</summary>
sealed unsafe class WindowEvents(GlWindow window, FramePacer pacer, Runtime runtime)
{
    /// <summary>The fingers on the screen. The index of each is the number of its pointer, and null marks a free number.</summary>
    readonly List<SDL_FingerID?> fingers = [];

    readonly InputState input = runtime.Input;
    readonly Application application = runtime.Application;

    /// <summary>Called when the window has lost its content.</summary>
    public required Action Exposed { get; init; }

    public void Process()
    {
        SDL_Event happened;
        while (SDL_PollEvent(&happened)) Process(happened);
        var (width, height) = window.Size;
        runtime.Screen.Resize(width, height, window.Density);
    }

    /// <summary>Waits until something happens, but no longer than 100 ms.</summary>
    public void WaitAndProcess()
    {
        SDL_WaitEventTimeout(null, 100);
        Process();
    }

    void Process(in SDL_Event happened)
    {
        switch (happened.Type)
        {
            case SDL_EventType.SDL_EVENT_QUIT:
                application.Close();
                if (!application.WantsToQuit) window.BringToFront();
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST:
                SetFocus(false);
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_MINIMIZED:
                SetFocus(false);
                application.SetPaused(true);
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_RESTORED or SDL_EventType.SDL_EVENT_WINDOW_MAXIMIZED:
                application.SetPaused(false);
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_GAINED:
                application.SetPaused(false);
                SetFocus(true);
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_EXPOSED or SDL_EventType.SDL_EVENT_WINDOW_SHOWN:
                Exposed();
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_DISPLAY_CHANGED or SDL_EventType.SDL_EVENT_DISPLAY_CURRENT_MODE_CHANGED:
                pacer.FollowScreen();
                break;

            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN when happened.button.Button == SDLButton.SDL_BUTTON_LEFT:
                FeedMouse(PointerPhase.Down, happened.button.x, happened.button.y);
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP when happened.button.Button == SDLButton.SDL_BUTTON_LEFT:
                FeedMouse(PointerPhase.Up, happened.button.x, happened.button.y);
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_MOTION:
                FeedMouse(PointerPhase.Move, happened.motion.x, happened.motion.y);
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_WHEEL:
                input.FeedWheel(happened.wheel.y);
                break;

            case SDL_EventType.SDL_EVENT_FINGER_DOWN:
                FeedFinger(PointerPhase.Down, happened.tfinger);
                break;
            case SDL_EventType.SDL_EVENT_FINGER_MOTION:
                FeedFinger(PointerPhase.Move, happened.tfinger);
                break;
            case SDL_EventType.SDL_EVENT_FINGER_UP:
                FeedFinger(PointerPhase.Up, happened.tfinger);
                break;
            case SDL_EventType.SDL_EVENT_FINGER_CANCELED:
                FeedFinger(PointerPhase.Cancel, happened.tfinger);
                break;

            case SDL_EventType.SDL_EVENT_KEY_DOWN:
                FeedKey(happened.key);
                break;
            case SDL_EventType.SDL_EVENT_TEXT_INPUT:
                input.FeedText(happened.text.GetText() ?? "");
                break;
        }
    }

    /// <summary>
    /// Keeps the screen on only while the game is in front. When it no longer is, cancels the mouse's press, whose
    /// release may go unnoticed.
    /// </summary>
    void SetFocus(bool isInFront)
    {
        application.SetFocus(isInFront);
        if (isInFront) SDL_DisableScreenSaver();
        else
        {
            SDL_EnableScreenSaver();
            FeedMouse(PointerPhase.Cancel, input.MousePosition.X, input.MousePosition.Y);
        }
    }

    void FeedMouse(PointerPhase phase, float x, float y) => input.Feed(new PointerEvent(InputState.Mouse, phase, new(x, y)));

    /// <summary>Ignores pens: their touches also arrive as mouse events, and must not count twice.</summary>
    void FeedFinger(PointerPhase phase, SDL_TouchFingerEvent finger)
    {
        if (finger.touchID == SDL_PEN_TOUCHID) return;
        int pointer = fingers.IndexOf(finger.fingerID);
        if (pointer < 0)
        {
            if (phase != PointerPhase.Down) return;
            pointer = fingers.IndexOf(null);
            if (pointer < 0)
            {
                pointer = fingers.Count;
                fingers.Add(null);
            }
        }
        fingers[pointer] = phase is PointerPhase.Up or PointerPhase.Cancel ? null : finger.fingerID;
        var (width, height) = window.Size;
        input.Feed(new PointerEvent(pointer, phase, new(finger.x * width, finger.y * height)));
    }

    void FeedKey(SDL_KeyboardEvent happened)
    {
        if (ToKey(happened.key) is not { } key) return;
        if (key == Key.F11 && !happened.repeat) window.IsFullScreen ^= true;
        input.Feed(new KeyEvent(key,
            WithControl: (happened.mod & (SDL_Keymod.SDL_KMOD_CTRL | SDL_Keymod.SDL_KMOD_GUI)) != 0,
            WithShift: (happened.mod & SDL_Keymod.SDL_KMOD_SHIFT) != 0,
            IsRepeat: happened.repeat));
    }

    static Key? ToKey(SDL_Keycode key) => key switch
    {
        SDL_Keycode.SDLK_ESCAPE => Key.Escape,
        SDL_Keycode.SDLK_RETURN or SDL_Keycode.SDLK_KP_ENTER => Key.Enter,
        SDL_Keycode.SDLK_BACKSPACE => Key.Backspace,
        SDL_Keycode.SDLK_DELETE => Key.Delete,
        SDL_Keycode.SDLK_LEFT => Key.Left,
        SDL_Keycode.SDLK_RIGHT => Key.Right,
        SDL_Keycode.SDLK_UP => Key.Up,
        SDL_Keycode.SDLK_DOWN => Key.Down,
        SDL_Keycode.SDLK_HOME => Key.Home,
        SDL_Keycode.SDLK_END => Key.End,
        SDL_Keycode.SDLK_TAB => Key.Tab,
        SDL_Keycode.SDLK_A => Key.A,
        SDL_Keycode.SDLK_C => Key.C,
        SDL_Keycode.SDLK_V => Key.V,
        SDL_Keycode.SDLK_X => Key.X,
        SDL_Keycode.SDLK_Z => Key.Z,
        SDL_Keycode.SDLK_Q => Key.Q,
        SDL_Keycode.SDLK_SPACE => Key.Space,
        SDL_Keycode.SDLK_F1 => Key.F1,
        SDL_Keycode.SDLK_F11 => Key.F11,
        _ => null,
    };
}
