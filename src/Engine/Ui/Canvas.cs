using SkiaSharp;

namespace Velkora.Engine.Ui;

/// <summary>
/// One kept picture of the interface: everything below its object, up to the next canvas. A canvas without another one
/// above it fills the view. Moving, turning, scaling or fading a whole canvas never paints it anew, so what moves all the
/// time gets one of its own.
/// </summary>
public sealed class Canvas : Component, ILayer
{
    readonly PaintList list = new();
    SKRect bounds, changed;
    SKRect? clip;
    int version;
    bool isStale = true, isTouchable;

    public RectTransform Rect => (RectTransform)Transform;

    /// <summary>Its place among canvases and meshes. Without one it lies just over the canvas around it.</summary>
    public int? Order { get; set; }

    /// <summary>Whether anything on it can be touched, with all canvases below it.</summary>
    public bool TakesTouches { get; set; } = true;

    /// <summary>Is as wide as the window, where that is wider than the view; for backgrounds.</summary>
    public bool FillsWindow { get; set; }

    /// <summary>Its builder's promise that a ground on it covers the whole window.</summary>
    public bool IsOpaque { get; set; }

    /// <summary>No clip area around it cuts it: for a bubble that reaches out of its list.</summary>
    public bool IgnoresClipping { get; init; }

    /// <summary>The canvas around it.</summary>
    public Canvas? ParentCanvas => Of(Transform.Parent);

    /// <summary>How clearly it shows, with all groups around it.</summary>
    public float Opacity { get; private set; }

    /// <summary>From its picture, counted from its pivot, to the window; both in points.</summary>
    public Matrix3x2 Placement { get; private set; }

    int ILayer.Order => DrawnOrder;
    int ILayer.Version => version;
    SKRect ILayer.Bounds => bounds;
    SKRect? ILayer.Clip => clip;
    Color? ILayer.Plain => clip == null && list.Plain is { } color && CoversWindow() ? color : null;
    SKRect ILayer.ChangedSince(int since) => since == version ? SKRect.Empty : since == version - 1 ? changed : bounds;
    void ILayer.Paint(SKCanvas canvas) => list.Paint(canvas, Runtime.Log);

    int DrawnOrder => Order ?? ParentCanvas?.DrawnOrder ?? 0;

    /// <summary>The nearest canvas on this object or above it.</summary>
    internal static Canvas? Of(Transform? place)
    {
        for (; place != null; place = place.Parent)
            if (place is RectTransform { Canvas: { } canvas }) return canvas;
        return null;
    }

    /// <summary>Something on it may look different or lie elsewhere; it is gone through at the end of the frame.</summary>
    internal void Invalidate() => isStale = true;

    internal override void Switched()
    {
        if (IsOn) Runtime.Canvases.Add(this);
        else Runtime.Canvases.Remove(this);
    }

    protected override void OnCreate()
    {
        ParentCanvas?.Invalidate();
        Rect.Canvas = this;
    }

    protected override void OnDestroy()
    {
        Rect.Canvas = null;
        ParentCanvas?.Invalidate();
    }

    /// <summary>Below 0 when the other one is drawn over it.</summary>
    internal int CompareTo(Canvas other)
    {
        int order = DrawnOrder.CompareTo(other.DrawnOrder);
        return order != 0 ? order : Transform.CompareInTree(other.Transform);
    }

    internal void StandAt(Vector3 middle, Quaternion turn, float unit, Vector2 view)
    {
        var screen = Runtime.Screen;
        Rect.Size = FillsWindow ? view with { X = Math.Max(view.X, screen.Width / screen.PointsPerUnit) } : view;
        (Rect.Scale, Rect.Rotation, Rect.Position) = (new(unit), turn, middle);
    }

    internal void Find(Vector2 point, List<Element> found)
    {
        if (!isTouchable || Opacity == 0 || clip is { } area && !area.Contains(point.X, point.Y)) return;
        if (Matrix3x2.Invert(Placement, out var back)) list.Find(Vector2.Transform(point, back), found);
    }

    internal Element? FindShortcut(Key key) => isTouchable && Opacity > 0 ? list.FindShortcut(key) : null;

    /// <summary>How everything on this place and below it was painted last, counted from its upper left corner, in units.</summary>
    internal SKPicture Record(RectTransform place, SKRect area)
    {
        var onCanvas = UiGeometry.FromCorner(place);
        for (Transform each = place; each != Transform; each = each.Parent!) onCanvas *= UiGeometry.ToParent(each);
        onCanvas *= Matrix3x2.CreateScale(list.Unit, -list.Unit);
        using var recorder = new SKPictureRecorder();
        var canvas = recorder.BeginRecording(area);
        if (Matrix3x2.Invert(onCanvas, out var back)) canvas.Concat(back.ToSkia());
        list.Paint(canvas, Runtime.Log, place);
        return recorder.EndRecording();
    }

    /// <summary>Brings placement and picture up to date; true when anything on it may lie elsewhere than before.</summary>
    internal bool Refresh()
    {
        bool moved = FindPlacement();
        if (!isStale && list.Unit == Runtime.Screen.PointsPerUnit) return moved;
        isStale = false;
        var found = list.Collect(this);
        if (found.IsEmpty) return true;
        changed = found;
        version++;
        FitBounds();
        return true;
    }

    bool FindPlacement()
    {
        var before = (Placement, clip, isTouchable, Opacity == 0);
        (Opacity, isTouchable, clip) = (1, TakesTouches, null);
        var screen = Runtime.Screen;
        float unit = screen.PointsPerUnit, depth = 0;
        var place = ToWindow(Transform, ref depth);
        if (depth != 0) place *= Matrix3x2.CreateScale(Runtime.Canvases.ScaleAt(depth), new Vector2(screen.Width, screen.Height) / 2);
        place = Matrix3x2.CreateScale(1 / unit, -1 / unit) * place;
        Placement = IsUpright(place) ? Matrix3x2.CreateTranslation(Snap(place.M31), Snap(place.M32)) : place;
        return before != (Placement, clip, isTouchable, Opacity == 0);
    }

    /// <summary>From a place's own units to the window, gathering on the way what the objects up there do to all below.</summary>
    Matrix3x2 ToWindow(Transform place, ref float depth)
    {
        var screen = Runtime.Screen;
        var canvas = (place as RectTransform)?.Canvas;
        Matrix3x2 matrix;
        if (canvas is { ParentCanvas: null })
            matrix = new(screen.PointsPerUnit, 0, 0, -screen.PointsPerUnit, screen.Width / 2f, screen.Height / 2f);
        else
        {
            depth += place.LocalPosition.Z;
            matrix = UiGeometry.ToParent(place) * ToWindow(place.Parent!, ref depth);
        }
        if (canvas is { IsOn: false }) Opacity = 0;
        if (canvas is { TakesTouches: false }) isTouchable = false;
        if (canvas is { IgnoresClipping: true }) clip = null;
        var components = place.Object.Components;
        for (int i = 0; i < components.Count; i++)
        {
            if (components[i] is CanvasGroup { IsOn: true } group)
            {
                Opacity *= group.Alpha;
                isTouchable &= group.TakesTouches;
            }
            else if (components[i] is ClipArea { IsOn: true } area && place != Transform)
                clip = UiGeometry.Intersect(clip, UiGeometry.BoundingBox(area.Area, UiGeometry.FromCorner(area.Rect) * matrix));
        }
        return matrix;
    }

    /// <summary>A picture that is only moved lies on whole pixels, so that it stays as sharp as it was painted.</summary>
    static bool IsUpright(in Matrix3x2 place) =>
        MathF.Abs(place.M11 - 1) + MathF.Abs(place.M22 - 1) + MathF.Abs(place.M12) + MathF.Abs(place.M21) < 1e-4f;

    float Snap(float points) => MathF.Round(points * Runtime.Screen.Density) / Runtime.Screen.Density;

    bool CoversWindow() => UiGeometry.BoundingBox(list.Area, Placement).Contains(SKRect.Create(Runtime.Screen.Width, Runtime.Screen.Height));

    /// <summary>
    /// The picture covers what is painted, at most a window's size to each side of the pivot. It grows in large steps, to the
    /// side that needs it, and never shrinks, since each new size costs a whole painting.
    /// </summary>
    void FitBounds()
    {
        const float Unseen = 0.01f;
        var (width, height) = (Runtime.Screen.Width, Runtime.Screen.Height);
        var most = ParentCanvas == null
            ? new SKRect(-width / 2f - 1, -height / 2f - 1, width / 2f + 1, height / 2f + 1)
            : new SKRect(-width, -height, width, height);
        var needed = SKRect.Intersect(list.Area, most);
        if (needed.IsEmpty || bounds.IsEmpty || !most.Contains(bounds))
        {
            bounds = needed;
            return;
        }
        float across = needed.Width / 4, down = needed.Height / 4;
        if (needed.Left < bounds.Left - Unseen) bounds.Left = Math.Max(most.Left, needed.Left - across);
        if (needed.Right > bounds.Right + Unseen) bounds.Right = Math.Min(most.Right, needed.Right + across);
        if (needed.Top < bounds.Top - Unseen) bounds.Top = Math.Max(most.Top, needed.Top - down);
        if (needed.Bottom > bounds.Bottom + Unseen) bounds.Bottom = Math.Min(most.Bottom, needed.Bottom + down);
    }
}
