using SkiaSharp;

namespace Velkora.Engine.Drawing.OpenGl;

/// <summary>Takes pictures of a stage without a display. All studios of a process share one OpenGL context, by turns.</summary>
sealed class Studio : IDisposable
{
    static readonly Lock turn = new();
    static GlWindow? window;

    GlRenderer? renderer;
    GlPicture? picture;

    public SKBitmap Picture(Runtime runtime)
    {
        var (width, height) = (runtime.Screen.PixelWidth, runtime.Screen.PixelHeight);
        lock (turn)
        {
            (window ??= GlWindow.Offscreen(16, 16)).Take();
            try
            {
                renderer ??= new GlRenderer(window.Gl);
                if (picture == null || (picture.Width, picture.Height) != (width, height))
                {
                    picture?.Dispose();
                    picture = new GlPicture(window.Gl, width, height);
                }
                picture.Bind();
                renderer.Draw(runtime);
                return picture.Read();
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
            picture?.Dispose();
            window.LetGo();
        }
    }
}
