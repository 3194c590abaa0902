using System.Globalization;
using System.Runtime;
using System.Runtime.InteropServices;
using SDL;
using SkiaSharp;
using Velkora.Engine.Drawing.OpenGl;
using static SDL.SDL3;

namespace Velkora.Engine.Hosting;

/// <summary>Runs a game in a window, until the player closes it or the game itself quits.</summary>
public sealed unsafe class WindowHost : IDisposable
{
    /// <summary>While the player works in another window, only one frame out of this many is drawn.</summary>
    const int UnfocusedFrameInterval = 6;

    readonly SdlMixer audio = new();
    readonly GlWindow window;
    readonly GlRenderer renderer;
    readonly FramePacer pacer;
    readonly WindowEvents events;

    /// <summary>Whether the last frame was shown, because it looked different from the one before.</summary>
    bool isMoving;

    /// <summary>Opens the window and shows the first frame. Throws if anything prevents that.</summary>
    /// <param name="size">
    /// The size in points. If null, the window gets its default size, or less if the screen is too small for that.
    /// </param>
    /// <param name="build">Creates the game. It runs on another thread while this one opens the window.</param>
    public WindowHost(string title, (int Width, int Height)? size, RuntimeOptions options, Action<Runtime> build)
    {
        var building = Task.Run(() => (Build(options with { Audio = audio }, build), CultureInfo.CurrentCulture));
        try
        {
            window = Open(title, size);
            renderer = new GlRenderer(window.Gl);
        }
        catch
        {
            End(building);
            throw;
        }
        (Runtime, CultureInfo.CurrentCulture) = building.GetAwaiter().GetResult(); // the game may have set its own number format
        Runtime.Current = Runtime;
        Runtime.Renderer = renderer;
        Runtime.Get<Machine>().ReadGraphics(window.Gl);
        Runtime.TextInput = new WindowTextInput(window);
        pacer = new FramePacer(window);
        events = new WindowEvents(window, pacer, Runtime) { Exposed = renderer.Invalidate };

        events.Process();
        Runtime.RunFrame(0);
        window.Show();
        window.Present();
        audio.Open(Runtime.Log);
    }

    public Runtime Runtime { get; }

    public void Run()
    {
        using var terminated = PosixSignalRegistration.Create(PosixSignal.SIGTERM, Quit);
        using var interrupted = PosixSignalRegistration.Create(PosixSignal.SIGINT, Quit);
        while (!Runtime.Application.WantsToQuit) RunFrame();
    }

    public void SetIcon(SKImage picture)
    {
        using var icon = new IconSurface(picture);
        SDL_SetWindowIcon(window.Handle, icon.Handle);
    }

    /// <summary>Returns the last frame. Call this once the game has ended.</summary>
    public SKBitmap Picture() => renderer.Picture();

    public void Dispose()
    {
        window.Hide();
        Runtime.Dispose();
        renderer.Dispose();
        window.Dispose();
    }

    /// <summary>
    /// Runs one frame. An exception is logged and costs only that frame, because a game that carries on can still be saved.
    /// </summary>
    void RunFrame()
    {
        double seconds = pacer.Next(isPrecise: isMoving);
        try
        {
            events.Process();
            while (Runtime.Application is { IsPaused: true, WantsToQuit: false }) events.WaitAndProcess();
            bool isSeen = Runtime.Application.HasFocus || Runtime.Clock.Frame % UnfocusedFrameInterval == 0;
            Runtime.Renderer = isSeen ? renderer : null;
            Runtime.RunFrame(seconds);
            audio.Balance();
            isMoving = isSeen && renderer.HasDrawn;
            if (isMoving) window.Present();
        }
        catch (Exception error) { Runtime.Log.Exception(error); }
    }

    /// <summary>Ends the game in the regular way when the system, or Ctrl+C in the terminal, asks for it.</summary>
    void Quit(PosixSignalContext signal)
    {
        signal.Cancel = true;
        Runtime.Application.Quit();
    }

    /// <summary>Creates the runtime and the game. The first frame opens the first scene, and isn't drawn.</summary>
    static Runtime Build(RuntimeOptions options, Action<Runtime> build)
    {
        var runtime = new Runtime(options);
        try
        {
            if (options.DataFolder != null) CompileAhead(options.DataFolder);
            build(runtime);
            runtime.RunFrame(0);
            return runtime;
        }
        catch
        {
            runtime.Dispose();
            throw;
        }
        finally { Runtime.Current = null; }
    }

    /// <summary>Has another core compile the code that the last run needed, before it causes a hitch at a tap or a popup.</summary>
    static void CompileAhead(string folder)
    {
        ProfileOptimization.SetProfileRoot(folder);
        ProfileOptimization.StartProfile("game.jit");
    }

    static void End(Task<(Runtime Runtime, CultureInfo)> building)
    {
        try { building.Result.Runtime.Dispose(); }
        catch (AggregateException) { } // one error is enough to report
    }

    static GlWindow Open(string title, (int, int)? size)
    {
        SDL_SetHint(SDL_HINT_APP_NAME, title);
        SDL_SetHint(SDL_HINT_TOUCH_MOUSE_EVENTS, "0"u8);
        var window = new GlWindow(title, 540, 960);
        SDL_SetWindowMinimumSize(window.Handle, 180, 320);
        (int width, int height) = size ?? BestSize(window);
        SDL_SetWindowSize(window.Handle, width, height);
        SDL_SetWindowPosition(window.Handle, (int)SDL_WINDOWPOS_CENTERED, (int)SDL_WINDOWPOS_CENTERED);
        window.Present(); // some drivers would crop the first frame to the old size
        return window;
    }

    /// <summary>
    /// Returns the default size, or less if the screen is too small. Some systems measure windows in points, others in
    /// pixels, of which a finer screen needs more.
    /// </summary>
    static (int Width, int Height) BestSize(GlWindow window)
    {
        const int TitleBar = 40;
        float scale = SDL_GetWindowDisplayScale(window.Handle) / window.Density;
        SDL_Rect free;
        float height = 960 * scale;
        if (SDL_GetDisplayUsableBounds(SDL_GetDisplayForWindow(window.Handle), &free)) height = Math.Min(height, free.h - TitleBar * scale);
        return ((int)(height * 9 / 16), (int)height);
    }
}
