namespace Velkora.Engine.Ui;

/// <summary>
/// A rectangle that is anchored to its parent rectangle. The anchors are two points of the parent, as fractions of its width
/// and height from the lower left corner; this rectangle moves and grows with them. Its transform is updated immediately, so it
/// can also be moved, rotated and scaled like any other. A parent that isn't a rectangle counts as a single point.
/// </summary>
public class RectTransform : Transform
{
    Vector2 anchorMin = new(0.5f), anchorMax = new(0.5f), pivot = new(0.5f);
    Vector2 anchoredPosition, sizeDelta, size, shift;

    public RectTransform() { }
    public RectTransform(Place place) => Place = place;

    public Place Place
    {
        get => new(anchorMin, anchorMax, pivot, anchoredPosition, sizeDelta);
        set
        {
            bool pivotMoved = pivot != value.Pivot, resized = sizeDelta != value.Size;
            (anchorMin, anchorMax, pivot, anchoredPosition, sizeDelta) = value;
            Arrange(pivotMoved);
            if (!resized) return;
            OwnSize = size;
            LayoutGroup.Changed(this);
        }
    }

    public Vector2 AnchorMin { get => anchorMin; set => Place = Place with { AnchorMin = value }; }
    public Vector2 AnchorMax { get => anchorMax; set => Place = Place with { AnchorMax = value }; }

    /// <summary>
    /// The point that is positioned, and around which the rectangle rotates
    /// and scales, as fractions of its size from the lower left corner.
    /// </summary>
    public Vector2 Pivot { get => pivot; set => Place = Place with { Pivot = value }; }

    /// <summary>The offset from the anchors to the pivot.</summary>
    public Vector2 AnchoredPosition { get => anchoredPosition; set => Place = Place with { Position = value }; }

    /// <summary>How much larger the rectangle is than the area between its anchors.</summary>
    public Vector2 SizeDelta { get => sizeDelta; set => Place = Place with { Size = value }; }

    public Vector2 Size { get => size; set => SizeDelta += value - size; }

    /// <summary>The offset from the lower anchor to the lower left corner.</summary>
    public Vector2 OffsetMin
    {
        get => anchoredPosition - sizeDelta * pivot;
        set
        {
            var more = OffsetMin - value;
            Place = Place with { Size = sizeDelta + more, Position = anchoredPosition - more * (Vector2.One - pivot) };
        }
    }

    /// <summary>The offset from the upper anchor to the upper right corner.</summary>
    public Vector2 OffsetMax
    {
        get => anchoredPosition + sizeDelta * (Vector2.One - pivot);
        set
        {
            var more = value - OffsetMax;
            Place = Place with { Size = sizeDelta + more, Position = anchoredPosition + more * pivot };
        }
    }

    /// <summary>
    /// An extra offset from the rectangle's regular position, which layouts leave alone. Meant for animations that end at zero.
    /// </summary>
    public Vector2 Shift
    {
        get => shift;
        set
        {
            if (shift == value) return;
            var more = value - shift;
            shift = value;
            base.LocalPosition += new Vector3(more, 0);
        }
    }

    /// <summary>The lower left corner, relative to the pivot.</summary>
    public Vector2 Min => -pivot * size;

    /// <summary>The upper right corner, relative to the pivot.</summary>
    public Vector2 Max => (Vector2.One - pivot) * size;

    public Vector2 Center => (new Vector2(0.5f) - pivot) * size;

    /// <summary>The centre of the rectangle in the world, wherever its pivot is.</summary>
    public Vector3 WorldCenter => ToWorld(new(Center, 0));

    /// <summary>Gets the corners in the world: lower left, upper left, upper right, lower right.</summary>
    public void GetWorldCorners(Span<Vector3> corners)
    {
        var (min, max) = (Min, Max);
        corners[0] = ToWorld(new(min, 0));
        corners[1] = ToWorld(new(min.X, max.Y, 0));
        corners[2] = ToWorld(new(max, 0));
        corners[3] = ToWorld(new(max.X, min.Y, 0));
    }

    public override Vector3 LocalPosition
    {
        get => base.LocalPosition;
        set
        {
            anchoredPosition += new Vector2(value.X - base.LocalPosition.X, value.Y - base.LocalPosition.Y);
            base.LocalPosition = value;
        }
    }

    /// <summary>
    /// Lays out this object and the layouts nested in it now, instead of at the end of the frame. Layouts inside a child that has
    /// no layout of its own still wait.
    /// </summary>
    public void Rebuild() => Object.Runtime.Canvases.Arrange(this);

    /// <summary>Creates a child object.</summary>
    public RectTransform Add(Place place, string name = "Rect") =>
        (RectTransform)new SceneObject(name, this, new RectTransform(place)).Transform;

    /// <summary>Creates a child object with this component.</summary>
    public T Add<T>(Place place, T component) where T : Component => Add(place, typeof(T).Name).Object.Add(component);

    /// <summary>Creates a child object with this component. The layout on this object determines its position and size.</summary>
    public T Add<T>(T component) where T : Component => Add(Place.Middle(), component);

    /// <summary>
    /// The canvas on this very object, if any. <see cref="Layout"/> and <see cref="Fitter"/> are the layout and size fitter on it.
    /// </summary>
    internal Canvas? Canvas { get; set; }
    internal LayoutGroup? Layout { get; set; }
    internal SizeFitter? Fitter { get; set; }

    /// <summary>The size that it has when no layout determines it.</summary>
    internal Vector2 OwnSize { get; private set; }

    /// <summary>Sets its position and length along one axis (0: x, 1: y), measured from the left or upper edge of the parent.</summary>
    internal void PlaceAlong(int axis, float start, float length)
    {
        float edge = axis == 0 ? 0 : 1;
        (anchorMin[axis], anchorMax[axis], sizeDelta[axis]) = (edge, edge, length);
        anchoredPosition[axis] = axis == 0 ? start + length * pivot.X : length * (pivot.Y - 1) - start;
        Arrange(pivotMoved: false);
    }

    /// <summary>Sets its length along one axis. It grows away from the edge that it is anchored to.</summary>
    internal void Stretch(int axis, float length)
    {
        float more = length - size[axis];
        sizeDelta[axis] += more;
        anchoredPosition[axis] += more * (pivot[axis] - (anchorMin[axis] + anchorMax[axis]) / 2);
        Arrange(pivotMoved: false);
    }

    protected internal override Transform MakeChild() => new RectTransform();

    protected override void ParentChanged(bool keepWorld)
    {
        if (keepWorld) sizeDelta = size - ParentSize * (anchorMax - anchorMin);
        Arrange(pivotMoved: false);
    }

    protected override void Moved()
    {
        base.Moved();
        if (Canvas == null) Canvas.Of(this)?.Invalidate();
    }

    protected internal override void ChildrenChanged()
    {
        Canvas.Of(this)?.Invalidate();
        LayoutGroup.Changed(this);
    }

    Vector2 ParentSize => (Parent as RectTransform)?.size ?? Vector2.Zero;

    /// <summary>Recalculates size and position from the parent, then those of everything below.</summary>
    void Arrange(bool pivotMoved)
    {
        var parentSize = ParentSize;
        var anchor = parentSize * (anchorMin + (anchorMax - anchorMin) * pivot - ((Parent as RectTransform)?.pivot ?? Vector2.Zero));
        var newSize = parentSize * (anchorMax - anchorMin) + sizeDelta;
        base.LocalPosition = new(anchor + anchoredPosition + shift, base.LocalPosition.Z);
        bool resized = newSize != size;
        size = newSize;
        if (!resized && !pivotMoved) return;
        foreach (var child in Children) (child as RectTransform)?.Arrange(pivotMoved: false);
        Canvas.Of(this)?.Invalidate();
        if (!resized) return;
        LayoutGroup.Resized(this);
        for (int i = 0; i < Object?.Components.Count; i++) (Object.Components[i] as IResized)?.OnResized();
    }
}

/// <summary>A component that is notified when its rectangle has been resized.</summary>
public interface IResized { void OnResized(); }
