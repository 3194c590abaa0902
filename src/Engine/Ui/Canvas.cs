using SkiaSharp;

namespace Velkora.Engine.Ui;

/// <summary>
/// A cached layer of the UI: everything below its object, up to the next nested canvas. A root canvas fills the view. Moving,
/// rotating, scaling or fading a whole canvas never repaints it, so anything that moves constantly gets a canvas of its own.
/// </summary>
public sealed class Canvas : Component, ILayer
{
    readonly PaintList list = new();
    SKRect bounds, changed;
    SKRect? clip;
    int version;
    bool isStale = true, isTouchable;

    public RectTransform Rect => (RectTransform)Transform;

    /// <summary>The draw order among canvases and meshes. If null, the canvas is drawn just in front of its parent canvas.</summary>
    public int? Order { get; set; }

    /// <summary>Whether this canvas and all canvases below it receive touches.</summary>
    public bool TakesTouches { get; set; } = true;

    /// <summary>Whether it widens to the whole window if that is wider than the view. Used for backgrounds.</summary>
    public bool FillsWindow { get; set; }

    /// <summary>Set by the code that builds the canvas, as a promise that its background covers the whole window.</summary>
    public bool IsOpaque { get; set; }

    /// <summary>Whether it ignores the clip areas around it, e.g. for a speech bubble that sticks out of its list.</summary>
    public bool IgnoresClipping { get; init; }

    /// <summary>The parent canvas, or null for a root canvas.</summary>
    public Canvas? ParentCanvas => Of(Transform.Parent);

    /// <summary>The resulting opacity, including all canvas groups around it.</summary>
    public float Opacity { get; private set; }

    /// <summary>Maps the cached picture, whose origin is the canvas's pivot, to the window. Both are in points.</summary>
    public Matrix3x2 Placement { get; private set; }

    int ILayer.Order => DrawnOrder;
    int ILayer.Version => version;
    SKRect ILayer.Bounds => bounds;
    SKRect? ILayer.Clip => clip;
    Color? ILayer.Plain => clip == null && list.Plain is { } color && CoversWindow() ? color : null;
    SKRect ILayer.ChangedSince(int since) => since == version ? SKRect.Empty : since == version - 1 ? changed : bounds;
    void ILayer.Paint(SKCanvas canvas) => list.Paint(canvas, Runtime.Log);

    int DrawnOrder => Order ?? ParentCanvas?.DrawnOrder ?? 0;

    /// <summary>Returns the nearest canvas, on this object or an ancestor.</summary>
    internal static Canvas? Of(Transform? transform)
    {
        for (; transform != null; transform = transform.Parent)
            if (transform is RectTransform { Canvas: { } canvas }) return canvas;
        return null;
    }

    /// <summary>Marks the canvas as changed, so that its elements are collected again at the end of the frame.</summary>
    internal void Invalidate() => isStale = true;

    internal override void OnIsOnChanged()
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

    /// <summary>Compares the draw order. Negative if the other canvas is drawn in front of this one.</summary>
    internal int CompareTo(Canvas other)
    {
        int order = DrawnOrder.CompareTo(other.DrawnOrder);
        return order != 0 ? order : Transform.CompareInTree(other.Transform);
    }

    internal void PlaceAt(Vector3 center, Quaternion rotation, float unit, Vector2 view)
    {
        var screen = Runtime.Screen;
        Rect.Size = FillsWindow ? view with { X = Math.Max(view.X, screen.Width / screen.PointsPerUnit) } : view;
        (Rect.Scale, Rect.Rotation, Rect.Position) = (new(unit), rotation, center);
    }

    internal void Find(Vector2 point, List<Element> found)
    {
        if (!isTouchable || Opacity == 0 || clip is { } area && !area.Contains(point.X, point.Y)) return;
        if (Matrix3x2.Invert(Placement, out var back)) list.Find(Vector2.Transform(point, back), found);
    }

    internal Element? FindShortcut(Key key) => isTouchable && Opacity > 0 ? list.FindShortcut(key) : null;

    /// <summary>Records how an object and its children were last painted, in layout units from the object's upper left corner.</summary>
    internal SKPicture Record(RectTransform rect, SKRect area)
    {
        var onCanvas = UiGeometry.FromCorner(rect);
        for (Transform each = rect; each != Transform; each = each.Parent!) onCanvas *= UiGeometry.ToParent(each);
        onCanvas *= Matrix3x2.CreateScale(list.Unit, -list.Unit);
        using var recorder = new SKPictureRecorder();
        var canvas = recorder.BeginRecording(area);
        if (Matrix3x2.Invert(onCanvas, out var back)) canvas.Concat(back.ToSkia());
        list.Paint(canvas, Runtime.Log, rect);
        return recorder.EndRecording();
    }

    /// <summary>Updates the placement and the picture. Returns true if anything on the canvas may have moved.</summary>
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
        var matrix = ToWindow(Transform, ref depth);
        if (depth != 0) matrix *= Matrix3x2.CreateScale(Runtime.Canvases.ScaleAt(depth), new Vector2(screen.Width, screen.Height) / 2);
        matrix = Matrix3x2.CreateScale(1 / unit, -1 / unit) * matrix;
        Placement = IsUpright(matrix) ? Matrix3x2.CreateTranslation(Snap(matrix.M31), Snap(matrix.M32)) : matrix;
        return before != (Placement, clip, isTouchable, Opacity == 0);
    }

    /// <summary>
    /// Returns the matrix from an object's local space to the window. On the way up, it collects the depth, opacity, clipping
    /// and touch settings that the ancestors impose.
    /// </summary>
    Matrix3x2 ToWindow(Transform transform, ref float depth)
    {
        var screen = Runtime.Screen;
        var canvas = (transform as RectTransform)?.Canvas;
        Matrix3x2 matrix;
        if (canvas is { ParentCanvas: null })
            matrix = new(screen.PointsPerUnit, 0, 0, -screen.PointsPerUnit, screen.Width / 2f, screen.Height / 2f);
        else
        {
            depth += transform.LocalPosition.Z;
            matrix = UiGeometry.ToParent(transform) * ToWindow(transform.Parent!, ref depth);
        }
        if (canvas is { IsOn: false }) Opacity = 0;
        if (canvas is { TakesTouches: false }) isTouchable = false;
        if (canvas is { IgnoresClipping: true }) clip = null;
        var components = transform.Object.Components;
        for (int i = 0; i < components.Count; i++)
        {
            if (components[i] is CanvasGroup { IsOn: true } group)
            {
                Opacity *= group.Alpha;
                isTouchable &= group.TakesTouches;
            }
            else if (components[i] is ClipArea { IsOn: true } area && transform != Transform)
                clip = UiGeometry.Intersect(clip, UiGeometry.BoundingBox(area.Area, UiGeometry.FromCorner(area.Rect) * matrix));
        }
        return matrix;
    }

    /// <summary>
    /// Returns whether the picture is neither rotated nor scaled. It is then
    /// aligned to whole pixels, to stay as sharp as it was painted.
    /// </summary>
    static bool IsUpright(in Matrix3x2 matrix) =>
        MathF.Abs(matrix.M11 - 1) + MathF.Abs(matrix.M22 - 1) + MathF.Abs(matrix.M12) + MathF.Abs(matrix.M21) < 1e-4f;

    float Snap(float points) => MathF.Round(points * Runtime.Screen.Density) / Runtime.Screen.Density;

    bool CoversWindow() => UiGeometry.BoundingBox(list.Area, Placement)
        .Contains(SKRect.Create(Runtime.Screen.Width, Runtime.Screen.Height));

    /// <summary>
    /// Makes the cached picture cover everything painted, up to a window's size on each side of the pivot. It grows in large
    /// steps, only on the side that needs it, and doesn't shrink with its content, because every new size costs a full repaint.
    /// </summary>
    void FitBounds()
    {
        const float Unseen = 0.01f;
        var (width, height) = (Runtime.Screen.Width, Runtime.Screen.Height);
        var limits = ParentCanvas == null
            ? new SKRect(-width / 2f - 1, -height / 2f - 1, width / 2f + 1, height / 2f + 1)
            : new SKRect(-width, -height, width, height);
        var needed = SKRect.Intersect(list.Area, limits);
        if (needed.IsEmpty || bounds.IsEmpty || !limits.Contains(bounds))
        {
            bounds = needed;
            return;
        }
        float across = needed.Width / 4, down = needed.Height / 4;
        if (needed.Left < bounds.Left - Unseen) bounds.Left = Math.Max(limits.Left, needed.Left - across);
        if (needed.Right > bounds.Right + Unseen) bounds.Right = Math.Min(limits.Right, needed.Right + across);
        if (needed.Top < bounds.Top - Unseen) bounds.Top = Math.Max(limits.Top, needed.Top - down);
        if (needed.Bottom > bounds.Bottom + Unseen) bounds.Bottom = Math.Min(limits.Bottom, needed.Bottom + down);
    }
}
