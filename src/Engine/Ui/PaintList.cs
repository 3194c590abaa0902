using System.Runtime.InteropServices;
using SkiaSharp;

namespace Velkora.Engine.Ui;

/// <summary>
/// A flat list of everything that one canvas shows, in painting order. Lengths are in window points, measured from the canvas's pivot.
/// </summary>
sealed class PaintList
{
    enum Kind { Element, Clip, Fade, End }

    /// <param name="Matrix">Maps painting coordinates, from the rectangle's upper left corner, to the canvas.</param>
    /// <param name="Area">The area it paints, after clipping. For a fading group, the area of everything in it.</param>
    readonly record struct Step(Kind Kind, Component? Component, Matrix3x2 Matrix, SKRect Area);

    readonly record struct Target(Element Element, Matrix3x2 Matrix, SKRect? Clip);

    /// <summary>The state that an object passes on to everything below it.</summary>
    readonly record struct InheritedState(Matrix3x2 Matrix, float Depth, SKRect? Clip, float Opacity, bool IsTouchable);

    readonly List<Target> targets = [];
    List<Step> steps = [], before = [];
    int round, lastIndex;
    SKRect changed;

    /// <summary>The number of points per layout unit when the list was last collected.</summary>
    public float Unit { get; private set; }

    /// <summary>The bounding box of everything painted.</summary>
    public SKRect Area { get; private set; }

    /// <summary>The colour of the whole canvas, if it shows nothing but one plain element.</summary>
    public Color? Plain => steps is [{ Component: Element only }] ? only.Plain : null;

    /// <summary>Collects the canvas's elements again and returns the area that has changed.</summary>
    public SKRect Collect(Canvas canvas)
    {
        (steps, before) = (before, steps);
        steps.Clear();
        targets.Clear();
        (Area, changed) = (SKRect.Empty, SKRect.Empty);
        (lastIndex, Unit) = (-1, canvas.Runtime.Screen.PointsPerUnit);
        round++;
        Collect(canvas.Rect, new(Matrix3x2.CreateScale(Unit, -Unit), 0, null, 1, true), isRoot: true);
        foreach (ref readonly var step in CollectionsMarshal.AsSpan(before))
            if (step.Component is Element gone && (gone.LastPaint.List != this || gone.LastPaint.Round != round)) Change(step.Area);
        before.Clear();
        return changed;
    }

    /// <summary>Finds the elements that receive touches at this point, topmost first.</summary>
    public void Find(Vector2 point, List<Element> found)
    {
        for (int i = targets.Count - 1; i >= 0; i--)
        {
            var (element, matrix, clip) = targets[i];
            if (clip is { } area && !area.Contains(point.X, point.Y) || !Matrix3x2.Invert(matrix, out var back)) continue;
            if (element.IsOn && element.IsHit(Vector2.Transform(point, back), element.Rect.Size)) found.Add(element);
        }
    }

    public Element? FindShortcut(Key key)
    {
        for (int i = targets.Count - 1; i >= 0; i--)
            if (targets[i].Element is { IsOn: true } element && element.Shortcut == key) return element;
        return null;
    }

    /// <param name="below">If given, paints only this object and everything below it.</param>
    public void Paint(SKCanvas canvas, Log log, Transform? below = null)
    {
        var visible = canvas.LocalClipBounds;
        int open = 0;
        foreach (ref readonly var step in CollectionsMarshal.AsSpan(steps))
        {
            bool isWanted = below == null
                || (step.Component == null ? open > 0 : step.Component.Transform == below || step.Component.Transform.IsBelow(below));
            if (!isWanted) continue;
            open += step.Kind switch { Kind.Element => 0, Kind.End => -1, _ => 1 };
            switch (step.Kind)
            {
                case Kind.End:
                    canvas.Restore();
                    break;
                case Kind.Fade:
                    using (var paint = new SKPaint { ColorF = new(0, 0, 0, ((CanvasGroup)step.Component!).Alpha) })
                        canvas.SaveLayer(step.Area, paint);
                    break;
                case Kind.Clip:
                    var clip = (ClipArea)step.Component!;
                    var matrix = canvas.TotalMatrix;
                    canvas.Save();
                    canvas.Concat(step.Matrix.ToSkia());
                    if (clip.Radius > 0) canvas.ClipRoundRect(new SKRoundRect(clip.Area, clip.Radius), antialias: true);
                    else canvas.ClipRect(clip.Area);
                    canvas.SetMatrix(matrix);
                    break;
                case Kind.Element when step.Area.IntersectsWith(visible):
                    int depth = canvas.Save();
                    canvas.Concat(step.Matrix.ToSkia());
                    try { ((Element)step.Component!).Paint(canvas, ((Element)step.Component!).Rect.Size); }
                    catch (Exception error) { log.Exception(error); }
                    canvas.RestoreToCount(depth);
                    break;
            }
        }
    }

    void Collect(Transform transform, InheritedState inherited, bool isRoot = false)
    {
        int first = steps.Count, ends = 0;
        var components = transform.Object.Components;
        for (int i = 0; i < components.Count && !isRoot; i++)
        {
            if (components[i] is not CanvasGroup { IsOn: true } group) continue;
            inherited = inherited with
            {
                Opacity = inherited.Opacity * group.Alpha,
                IsTouchable = inherited.IsTouchable && group.TakesTouches,
            };
            if (group.Alpha == 0) return;
            if (group.Alpha < 1) Open(Kind.Fade, group, default, ref ends);
        }
        for (int i = 0; i < components.Count; i++)
            if (components[i] is Element { IsOn: true } element) Add(element, inherited);
        for (int i = 0; i < components.Count; i++)
        {
            if (components[i] is not ClipArea { IsOn: true } clip) continue;
            var corner = UiGeometry.FromCorner(clip.Rect) * inherited.Matrix;
            inherited = inherited with { Clip = UiGeometry.Intersect(inherited.Clip, UiGeometry.BoundingBox(clip.Area, corner)) };
            Open(Kind.Clip, clip, corner, ref ends);
        }
        for (int i = 0; i < transform.Children.Count; i++)
        {
            var child = transform.Children[i];
            if (child.Object.IsLive && child is not RectTransform { Canvas: not null })
                Collect(child, inherited with
                {
                    Matrix = UiGeometry.ToParent(child) * inherited.Matrix,
                    Depth = inherited.Depth + child.LocalPosition.Z,
                });
        }
        if (first < steps.Count && steps[first].Kind == Kind.Fade) steps[first] = steps[first] with { Area = AreaFrom(first) };
        for (; ends > 0; ends--) steps.Add(new(Kind.End, null, default, default));
    }

    SKRect AreaFrom(int first)
    {
        var area = SKRect.Empty;
        for (int i = first; i < steps.Count; i++) area = UiGeometry.Join(area, steps[i].Area);
        return area;
    }

    void Open(Kind kind, Component component, Matrix3x2 matrix, ref int ends)
    {
        steps.Add(new(kind, component, matrix, default));
        ends++;
    }

    void Add(Element element, in InheritedState inherited)
    {
        var rect = element.Rect;
        var matrix = UiGeometry.FromCorner(rect) * inherited.Matrix;
        if (inherited.Depth != 0) matrix *= Matrix3x2.CreateScale(element.Runtime.Canvases.ScaleAt(inherited.Depth));
        if (element.TakesTouches && inherited.IsTouchable) targets.Add(new(element, matrix, inherited.Clip));

        var over = element.Overflow;
        var area = UiGeometry.BoundingBox(new(-over.Left, -over.Top, rect.Size.X + over.Right, rect.Size.Y + over.Bottom), matrix);
        area.Inflate(1, 1);
        if (inherited.Clip is { } clip) area = SKRect.Intersect(area, clip);
        if (!element.IsPainted) area = SKRect.Empty;
        ref var last = ref element.LastPaint;
        bool isNew = last.List != this || last.Round != round - 1;
        if (isNew
            || last.Index < lastIndex
            || (last.LookVersion, last.Matrix, last.Area, last.Opacity) != (element.LookVersion, matrix, area, inherited.Opacity))
        {
            if (!isNew) Change(last.Area);
            Change(area);
        }
        if (!isNew) lastIndex = Math.Max(lastIndex, last.Index);
        last = new(this, round, steps.Count, element.LookVersion, matrix, area, inherited.Opacity);
        steps.Add(new(Kind.Element, element, matrix, area));
        Area = UiGeometry.Join(Area, area);
    }

    void Change(SKRect area) => changed = UiGeometry.Join(changed, area);
}
