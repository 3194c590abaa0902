using Silk.NET.OpenGL;
using SkiaSharp;

namespace Velkora.Engine.Drawing.OpenGl;

/// <summary>Draws the stage with OpenGL, into the window whose context is current.</summary>
public sealed class GlRenderer(GL gl) : IRenderer, IDisposable
{
    /// <summary>What wasn't seen for so many frames leaves the graphics memory.</summary>
    const int KeptFrames = 600;

    /// <summary>The world is kept when it has stood still for so many frames.</summary>
    const int FramesToKeep = 3;

    readonly GlFrame picture = new(gl);
    readonly GlModels models = new(gl);
    readonly GlLayers layers = new(gl);
    readonly BackgroundLayer background = new();
    readonly List<ILayer> ordered = [];
    long frame;
    int stillFrames;
    (int, int, int) lastLook;

    public void Draw(Runtime runtime)
    {
        var (stage, screen) = (runtime.Stage, runtime.Screen);
        frame++;
        picture.Begin(screen.PixelWidth, screen.PixelHeight);
        background.Show(stage, screen);
        models.Begin(runtime, frame);
        Order(stage.Layers);
        DrawWorld(screen);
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

    /// <summary>The background with the lowest models on it. What has stood still for some frames is copied from the last one.</summary>
    void DrawWorld(Screen screen)
    {
        bool isBelowLayers = ordered.Count == 0 || models.NextOrder <= ordered[0].Order;
        var look = (background.Version, screen.PixelWidth, screen.PixelHeight);
        stillFrames = picture.IsWorthKeeping && isBelowLayers && models.AreStill && look == lastLook ? stillFrames + 1 : 0;
        lastLook = look;
        if (stillFrames > FramesToKeep)
        {
            picture.Recall();
            models.SkipNext();
            return;
        }
        layers.Draw(background, screen, frame);
        if (isBelowLayers && models.NextOrder != null) picture.Smooth(models.DrawNext());
        if (stillFrames == FramesToKeep) picture.Keep();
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
