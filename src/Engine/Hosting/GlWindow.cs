using System.Runtime.InteropServices;
using SDL;
using Silk.NET.OpenGL;
using static SDL.SDL3;

namespace Velkora.Engine.Hosting;

/// <summary>Thrown if this machine can't show the game. The message tells the player why, in one sentence.</summary>
public sealed class NoWindowException(string message) : Exception(message);

/// <summary>A window, visible or not, that OpenGL 3.3 draws into. The thread that creates it can draw at once.</summary>
public sealed unsafe partial class GlWindow : IDisposable
{
    static readonly Lock starting = new();

    readonly SDL_GLContextState* context;

    /// <summary>Opens a window of this size in points. It stays hidden until <see cref="Show"/> is called.</summary>
    public GlWindow(string title, int width, int height)
    {
        lock (starting)
            if (!SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO))
                throw new NoWindowException($"There is no display to open a window on ({SDL_GetError()}).");
        try { Handle = Open(title, width, height, out context); }
        catch
        {
            SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO);
            throw;
        }
        Gl = GL.GetApi(Find);
    }

    public SDL_Window* Handle { get; }
    public GL Gl { get; }

    /// <summary>The size in points, the unit of pointer positions.</summary>
    public (int Width, int Height) Size
    {
        get
        {
            int width, height;
            SDL_GetWindowSize(Handle, &width, &height);
            return (width, height);
        }
    }

    /// <summary>Pixels per point.</summary>
    public float Density => SDL_GetWindowPixelDensity(Handle);

    public bool IsFullScreen
    {
        get => (SDL_GetWindowFlags(Handle) & SDL_WindowFlags.SDL_WINDOW_FULLSCREEN) != 0;
        set => SDL_SetWindowFullscreen(Handle, value);
    }

    /// <summary>
    /// Opens a window that is never shown. On Linux, it uses a video driver that needs no display and can't show anything.
    /// All windows of a process share the driver of the first one.
    /// </summary>
    public static GlWindow Offscreen(int width, int height)
    {
        if (OperatingSystem.IsLinux()) SDL_SetHint(SDL_HINT_VIDEO_DRIVER, "offscreen"u8);
        return new GlWindow("", width, height);
    }

    public void Show() => SDL_ShowWindow(Handle);
    public void Hide() => SDL_HideWindow(Handle);

    /// <summary>Restores the window if it is minimised, and raises it above others, for something that the player must see.</summary>
    public void BringToFront()
    {
        if ((SDL_GetWindowFlags(Handle) & SDL_WindowFlags.SDL_WINDOW_MINIMIZED) != 0) SDL_RestoreWindow(Handle);
        SDL_RaiseWindow(Handle);
    }

    /// <summary>Shows what has been drawn since the last call.</summary>
    public void Present() => SDL_GL_SwapWindow(Handle);

    /// <summary>Lets the calling thread draw. The thread that drew before must have called <see cref="ReleaseContext"/>.</summary>
    public void MakeCurrent() => SDL_GL_MakeCurrent(Handle, context);

    public void ReleaseContext() => SDL_GL_MakeCurrent(Handle, null);

    public void Dispose()
    {
        Gl.Dispose();
        SDL_GL_DestroyContext(context);
        SDL_DestroyWindow(Handle);
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO);
    }

    static SDL_Window* Open(string title, int width, int height, out SDL_GLContextState* context)
    {
        SDL_GL_ResetAttributes();
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MAJOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MINOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_PROFILE_MASK, (int)SDL_GL_CONTEXT_PROFILE_CORE);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_FLAGS, (int)SDL_GL_CONTEXT_FORWARD_COMPATIBLE_FLAG); // macOS has no other
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_ALPHA_SIZE, 0);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_DEPTH_SIZE, 0);
        bool isX = SDL_GetCurrentVideoDriver() == "x11";
        var handler = isX ? XSetErrorHandler(&IgnoreError) : null;
        var window = SDL_CreateWindow(title, width, height, SDL_WindowFlags.SDL_WINDOW_OPENGL
            | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY | SDL_WindowFlags.SDL_WINDOW_RESIZABLE | SDL_WindowFlags.SDL_WINDOW_HIDDEN);
        context = window == null ? null : SDL_GL_CreateContext(window);
        if (isX) XSetErrorHandler(handler);
        if (context != null) return window;
        string reason = SDL_GetError() ?? "";
        SDL_DestroyWindow(window);
        throw new NoWindowException($"The graphics driver doesn't offer OpenGL 3.3 ({reason}).");
    }

    static nint Find(string name)
    {
        nint text = Marshal.StringToCoTaskMemUTF8(name);
        try { return SDL_GL_GetProcAddress((byte*)text); }
        finally { Marshal.FreeCoTaskMem(text); }
    }

    /// <summary>
    /// Replaces X's error handler, which would end the program at once if the driver is missing, before SDL could report it.
    /// </summary>
    [LibraryImport("libX11.so.6")]
    private static partial delegate* unmanaged<nint, nint, int> XSetErrorHandler(delegate* unmanaged<nint, nint, int> handler);

    [UnmanagedCallersOnly]
    static int IgnoreError(nint display, nint error) => 0;
}
