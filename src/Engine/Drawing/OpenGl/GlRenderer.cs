using Silk.NET.OpenGL;

namespace Velkora.Engine.Drawing.OpenGl;

/// <summary>Draws the stage with OpenGL, into the frame buffer that is bound.</summary>
public sealed class GlRenderer(GL gl) : IRenderer, IDisposable
{
    /// <summary>What wasn't seen for so many frames leaves the graphics memory.</summary>
    const int KeptFrames = 600;

    readonly GlModels models = new(gl);
    readonly GlLayers layers = new(gl);
    readonly BackgroundLayer background = new();
    readonly List<ILayer> ordered = [];
    long frame;

    public void Draw(Runtime runtime)
    {
        var (stage, screen) = (runtime.Stage, runtime.Screen);
        frame++;
        gl.Viewport(0, 0, (uint)screen.PixelWidth, (uint)screen.PixelHeight);
        background.Show(stage, screen);
        layers.Draw(background, screen, frame);
        models.Begin(runtime, frame);
        Order(stage.Layers);
        foreach (var layer in ordered)
        {
            models.DrawUpTo(layer.Order);
            layers.Draw(layer, screen, frame);
        }
        models.DrawUpTo(int.MaxValue);
        if (frame % KeptFrames == 0) Forget(frame - KeptFrames);
    }

    public void Dispose()
    {
        models.Dispose();
        layers.Dispose();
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
