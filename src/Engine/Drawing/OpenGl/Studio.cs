using SkiaSharp;

namespace Velkora.Engine.Drawing.OpenGl;

/// <summary>Takes pictures of a stage without a display. All studios of a process share one OpenGL context, by turns.</summary>
sealed class Studio : IDisposable
{
    static readonly Lock turn = new();
    static GlWindow? window;

    GlRenderer? renderer;

    public SKBitmap Picture(Runtime runtime)
    {
        lock (turn)
        {
            (window ??= GlWindow.Offscreen(16, 16)).Take();
            try
            {
                renderer ??= new GlRenderer(window.Gl);
                renderer.Draw(runtime);
                return renderer.Picture();
            }
            finally { window.LetGo(); }
        }
    }

    public void Dispose()
    {
        if (renderer == null) return;
        lock (turn)
        {
            window!.Take();
            renderer.Dispose();
            window.LetGo();
        }
    }
}
