using SkiaSharp;

namespace Velkora.Engine.Drawing.OpenGl;

/// <summary>
/// A step in drawing a frame: one layer, or all models of one order, with everything that affects how it looks.
/// Equal steps look the same.
/// </summary>
readonly record struct FrameStep(ILayer? Layer, int Order, long Version)
{
    public SKRect Bounds { get; init; }
    public SKRect? Clip { get; init; }
    public Matrix3x2 Placement { get; init; }
    public float Opacity { get; init; }

    public static FrameStep Of(ILayer layer) => new(layer, layer.Order, layer.Version)
    {
        Bounds = layer.Bounds,
        Clip = layer.Clip,
        Placement = layer.Placement,
        Opacity = layer.Opacity,
    };
}

/// <summary>
/// Finds how many steps at the back of a frame stay the same from frame to frame. They are drawn once and then copied.
/// Behind a popup, that is everything except what moves on the popup itself.
/// </summary>
sealed class StaticSteps
{
    /// <summary>The number of frames to compare before deciding what is worth a copy.</summary>
    const int Patience = 4;

    readonly List<FrameStep> last = [];
    int least = int.MaxValue, frames;

    /// <summary>The number of steps that the copy replaces in this frame.</summary>
    public int Copied { get; private set; }

    /// <summary>The number of steps after which a new copy has to be made in this frame, or 0 if none is due.</summary>
    public int Due { get; private set; }

    public void Compare(List<FrameStep> steps)
    {
        int same = 0;
        while (same < steps.Count && same < last.Count && steps[same] == last[same]) same++;
        last.Clear();
        last.AddRange(steps);

        if (Due > 0) Copied = Due; // the previous frame made that copy
        if (same < Copied) Copied = 0;
        (least, Due) = (Math.Min(least, same), 0);
        if (++frames < Patience) return;
        if (least > Copied) Due = least;
        (least, frames) = (int.MaxValue, 0);
    }

    public void Forget()
    {
        last.Clear();
        (Copied, Due) = (0, 0);
    }
}
