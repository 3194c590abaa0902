using SkiaSharp;

namespace Velkora.Engine.Drawing.OpenGl;

/// <summary>Takes pictures of a stage without a display. All instances in a process take turns using one OpenGL context.</summary>
sealed class OffscreenRenderer : IDisposable
{
    static readonly Lock turn = new();
    static GlWindow? window;

    GlRenderer? renderer;

    public SKBitmap Picture(Runtime runtime)
    {
        lock (turn)
        {
            (window ??= GlWindow.Offscreen(16, 16)).MakeCurrent();
            try
            {
                renderer ??= new GlRenderer(window.Gl);
                renderer.Draw(runtime);
                return renderer.Picture();
            }
            finally { window.ReleaseContext(); }
        }
    }

    public void Dispose()
    {
        if (renderer == null) return;
        lock (turn)
        {
            window!.MakeCurrent();
            renderer.Dispose();
            window.ReleaseContext();
        }
    }
}
