using Silk.NET.OpenGL;
using SkiaSharp;

namespace Velkora.Engine.Drawing.OpenGl;

/// <summary>Draws the stage with OpenGL, into the window whose context is current.</summary>
public sealed class GlRenderer(GL gl) : IRenderer, IDisposable
{
    /// <summary>What wasn't seen for so many frames leaves the graphics memory.</summary>
    const int KeptFrames = 600;

    readonly GlFrame picture = new(gl);
    readonly GlModels models = new(gl);
    readonly GlLayers layers = new(gl);
    readonly BackgroundLayer background = new();
    readonly List<ILayer> ordered = [];
    long frame;

    public void Draw(Runtime runtime)
    {
        var (stage, screen) = (runtime.Stage, runtime.Screen);
        frame++;
        picture.Begin(screen.PixelWidth, screen.PixelHeight);
        background.Show(stage, screen);
        layers.Draw(background, screen, frame);
        models.Begin(runtime, frame);
        Order(stage.Layers);
        foreach (var layer in ordered)
        {
            DrawModels(layer.Order);
            layers.Draw(layer, screen, frame);
        }
        DrawModels(int.MaxValue);
        picture.Show();
        if (frame % KeptFrames == 0) Forget(frame - KeptFrames);
    }

    /// <summary>The last frame.</summary>
    public SKBitmap Picture() => picture.Picture();

    public void Dispose()
    {
        picture.Dispose();
        models.Dispose();
        layers.Dispose();
    }

    void DrawModels(int lastOrder)
    {
        while (models.NextOrder <= lastOrder) picture.Smooth(models.DrawNext());
    }

    /// <summary>Layers of the same order stay in the order in which they came.</summary>
    void Order(List<ILayer> from)
    {
        ordered.Clear();
        foreach (var layer in from)
        {
            int at = ordered.Count;
            while (at > 0 && ordered[at - 1].Order > layer.Order) at--;
            ordered.Insert(at, layer);
        }
    }

    void Forget(long unseenSince)
    {
        models.Forget(unseenSince);
        layers.Forget(unseenSince);
    }
}
