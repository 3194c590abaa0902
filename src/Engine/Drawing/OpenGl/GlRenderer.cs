using System.Runtime.InteropServices;
using Silk.NET.OpenGL;
using SkiaSharp;

namespace Velkora.Engine.Drawing.OpenGl;

/// <summary>Draws the stage with OpenGL, into the window whose context is current.</summary>
public sealed class GlRenderer(GL gl) : IRenderer, IDisposable
{
    /// <summary>Models that weren't seen for so many drawn frames leave the graphics memory.</summary>
    const int KeptFrames = 180;

    readonly GlFrame picture = new(gl);
    readonly GlModels models = new(gl);
    readonly GlLayers layers = new(gl);
    readonly BackgroundLayer background = new();
    readonly List<ILayer> ordered = [];
    readonly List<FrameStep> steps = [], drawn = [];
    readonly StaticSteps staticSteps = new();
    long frame;

    /// <summary>So many orders of models lie beneath an opaque layer.</summary>
    int hiddenOrders;

    /// <summary>False when the last frame looked like the one before it. It wasn't drawn then, and the window needs no new one.</summary>
    public bool HasDrawn { get; private set; }

    public void Draw(Runtime runtime)
    {
        var (stage, screen) = (runtime.Stage, runtime.Screen);
        if (picture.Begin(screen.PixelWidth, screen.PixelHeight))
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

    /// <summary>The window has lost its picture: the next frame is drawn, whatever it looks like.</summary>
    public void Invalidate() => drawn.Clear();

    /// <summary>The last frame.</summary>
    public SKBitmap Picture() => picture.Picture();

    public void Dispose()
    {
        picture.Dispose();
        models.Dispose();
        layers.Dispose();
    }

    void DrawSteps(Screen screen)
    {
        frame++;
        models.Begin();
        for (int i = 0; i < hiddenOrders; i++) models.SkipNext();
        if (picture.IsWorthKeeping) staticSteps.Compare(steps);
        if (staticSteps.Copied > 0) picture.Restore();
        for (int i = 0; i < steps.Count; i++)
        {
            if (i < staticSteps.Copied) Skip(steps[i]);
            else Draw(steps[i], screen);
            if (i + 1 == staticSteps.Due) picture.Save();
        }
        picture.Show();
        layers.Forget(frame);
        if (frame % KeptFrames == 0) models.Forget(frame - KeptFrames);
    }

    /// <summary>Puts models and layers into one row, from the rearmost to the foremost.</summary>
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
        picture.UseDepth(step.Layer == null);
        if (step.Layer != null) layers.Draw(step.Layer, screen, frame);
        else
            foreach (var area in models.DrawNext()) picture.Smooth(area);
    }

    void Skip(in FrameStep step)
    {
        if (step.Layer != null) layers.Skip(step.Layer, frame);
        else models.SkipNext();
    }

    /// <summary>Sorts the layers that show. Those of the same order stay in the order in which they came.</summary>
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

    /// <summary>A layer's bounds reach a little beyond what it shows, so the page next to the window still touches it.</summary>
    static bool IsInSight(ILayer layer, SKRect window) =>
        Ui.UiGeometry.BoundingBox(layer.Bounds, layer.Placement).IntersectsWith(Ui.UiGeometry.Intersect(layer.Clip, SKRect.Inflate(window, -2, -2)));
}
