using System.Runtime.InteropServices;
using Silk.NET.OpenGL;
using SkiaSharp;

namespace Velkora.Engine.Drawing.OpenGl;

/// <summary>Draws the stage with OpenGL, into the window whose context is current.</summary>
public sealed class GlRenderer(GL gl) : IRenderer, IDisposable
{
    /// <summary>Models that haven't been seen for this many drawn frames are removed from graphics memory.</summary>
    const int KeptFrames = 180;

    readonly GlFrame target = new(gl);
    readonly GlModels models = new(gl);
    readonly GlLayers layers = new(gl);
    readonly BackgroundLayer background = new();
    readonly List<ILayer> ordered = [];
    readonly List<FrameStep> steps = [], drawn = [];
    readonly StaticSteps staticSteps = new();
    long frame;

    /// <summary>The number of model orders that are hidden beneath an opaque layer.</summary>
    int hiddenOrders;

    /// <summary>
    /// Whether the last frame was drawn. It isn't if it looks the same as the one before, and then the window needs no update.
    /// </summary>
    public bool HasDrawn { get; private set; }

    public void Draw(Runtime runtime)
    {
        var (stage, screen) = (runtime.Stage, runtime.Screen);
        if (target.Begin(screen.PixelWidth, screen.PixelHeight))
        {
            staticSteps.Forget();
            Invalidate();
        }
        background.Show(stage, screen);
        models.Gather(runtime, frame + 1);
        Plan(stage, screen);
        HasDrawn = !CollectionsMarshal.AsSpan(steps).SequenceEqual(CollectionsMarshal.AsSpan(drawn));
        if (!HasDrawn) return;
        drawn.Clear();
        drawn.AddRange(steps);
        DrawSteps(screen);
    }

    /// <summary>Makes sure that the next frame is drawn even if nothing has changed, because the window has lost its content.</summary>
    public void Invalidate() => drawn.Clear();

    /// <summary>Returns the last frame.</summary>
    public SKBitmap Picture() => target.Picture();

    public void Dispose()
    {
        target.Dispose();
        models.Dispose();
        layers.Dispose();
    }

    void DrawSteps(Screen screen)
    {
        frame++;
        models.Begin();
        for (int i = 0; i < hiddenOrders; i++) models.SkipNext();
        if (target.IsCopyingFaster) staticSteps.Compare(steps);
        if (staticSteps.Copied > 0) target.Restore();
        for (int i = 0; i < steps.Count; i++)
        {
            if (i < staticSteps.Copied) Skip(steps[i]);
            else Draw(steps[i], screen);
            if (i + 1 == staticSteps.Due) target.Save();
        }
        target.Show();
        layers.Forget(frame);
        if (frame % KeptFrames == 0) models.Forget(frame - KeptFrames);
    }

    /// <summary>Lists the models and layers in drawing order, from back to front.</summary>
    void Plan(Stage stage, Screen screen)
    {
        Order(stage.Layers, SKRect.Create(screen.Width, screen.Height));
        steps.Clear();
        steps.Add(FrameStep.Of(background));
        int next = hiddenOrders = 0;
        foreach (var layer in ordered)
        {
            for (; next < models.Orders.Count && models.Orders[next] <= layer.Order; next++) Plan(models.Orders[next]);
            if (HidesAllBeneath(layer))
            {
                steps.Clear();
                hiddenOrders = next;
            }
            steps.Add(FrameStep.Of(layer));
        }
        for (; next < models.Orders.Count; next++) Plan(models.Orders[next]);
    }

    static bool HidesAllBeneath(ILayer layer) =>
        layer is { IsOpaque: true, Opacity: >= 1, Clip: null, Placement: { M11: > 0.999f, M22: > 0.999f } };

    void Plan(int order) => steps.Add(new(null, order, models.LastChange(order, frame + 1)));

    void Draw(in FrameStep step, Screen screen)
    {
        target.UseDepth(step.Layer == null);
        if (step.Layer != null) layers.Draw(step.Layer, screen, frame);
        else
            foreach (var area in models.DrawNext()) target.Smooth(area);
    }

    void Skip(in FrameStep step)
    {
        if (step.Layer != null) layers.Skip(step.Layer, frame);
        else models.SkipNext();
    }

    /// <summary>Collects the visible layers, sorted by z-order. Equal ones stay in the order in which they were added.</summary>
    void Order(List<ILayer> from, SKRect window)
    {
        ordered.Clear();
        foreach (var layer in from)
        {
            if (layer.Opacity <= 0 || layer.Bounds.IsEmpty || !IsInSight(layer, window)) continue;
            int at = ordered.Count;
            while (at > 0 && ordered[at - 1].Order > layer.Order) at--;
            ordered.Insert(at, layer);
        }
    }

    /// <summary>
    /// Returns whether any part of a layer is inside the window. Bounds are slightly larger than what a layer shows, so a page
    /// just beside the window would count without the margin.
    /// </summary>
    static bool IsInSight(ILayer layer, SKRect window) =>
        Ui.UiGeometry.BoundingBox(layer.Bounds, layer.Placement)
            .IntersectsWith(Ui.UiGeometry.Intersect(layer.Clip, SKRect.Inflate(window, -2, -2)));
}
