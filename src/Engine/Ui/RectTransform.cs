namespace Velkora.Engine.Ui;

/// <summary>
/// A rectangle that hangs on the one above it. The anchors are two points of that one, as shares of its width and
/// height from the lower left corner; this one grows and moves with them. Its place in the tree follows at once, so it
/// can also be moved, turned and scaled like any other. Below anything that is no rectangle it hangs on that point.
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

    /// <summary>The point that is placed, and about which it turns and scales, as shares from the lower left corner.</summary>
    public Vector2 Pivot { get => pivot; set => Place = Place with { Pivot = value }; }

    /// <summary>From the anchors to the pivot.</summary>
    public Vector2 AnchoredPosition { get => anchoredPosition; set => Place = Place with { Position = value }; }

    /// <summary>How much larger it is than the room between its anchors.</summary>
    public Vector2 SizeDelta { get => sizeDelta; set => Place = Place with { Size = value }; }

    public Vector2 Size { get => size; set => SizeDelta += value - size; }

    /// <summary>From the lower anchor to the lower left corner.</summary>
    public Vector2 OffsetMin
    {
        get => anchoredPosition - sizeDelta * pivot;
        set
        {
            var more = OffsetMin - value;
            Place = Place with { Size = sizeDelta + more, Position = anchoredPosition - more * (Vector2.One - pivot) };
        }
    }

    /// <summary>From the upper anchor to the upper right corner.</summary>
    public Vector2 OffsetMax
    {
        get => anchoredPosition + sizeDelta * (Vector2.One - pivot);
        set
        {
            var more = value - OffsetMax;
            Place = Place with { Size = sizeDelta + more, Position = anchoredPosition + more * pivot };
        }
    }

    /// <summary>Moves it away from where it belongs, whatever layouts do meanwhile; for motions that end at zero.</summary>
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

    /// <summary>The lower left corner, seen from the pivot.</summary>
    public Vector2 Min => -pivot * size;

    /// <summary>The upper right corner, seen from the pivot.</summary>
    public Vector2 Max => (Vector2.One - pivot) * size;

    public Vector2 Center => (new Vector2(0.5f) - pivot) * size;

    /// <summary>The middle of the rectangle in the world, wherever its pivot is.</summary>
    public Vector3 WorldCenter => ToWorld(new(Center, 0));

    /// <summary>The corners in the world: lower left, upper left, upper right, lower right.</summary>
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

    /// <summary>Has the layouts on it and below it work at once instead of at the end of the frame.</summary>
    public void Rebuild() => Object.Runtime.Canvases.Arrange(this);

    /// <summary>Makes an object below this one.</summary>
    public RectTransform Add(Place place, string name = "Rect") =>
        (RectTransform)new SceneObject(name, this, new RectTransform(place)).Transform;

    /// <summary>Makes an object below this one that carries the component.</summary>
    public T Add<T>(Place place, T component) where T : Component => Add(place, typeof(T).Name).Object.Add(component);

    /// <summary>Makes an object below this one, whose layout says where it goes and how large it gets.</summary>
    public T Add<T>(T component) where T : Component => Add(Place.Middle(), component);

    /// <summary>The canvas, layout and size fitter that stand on this very object.</summary>
    internal Canvas? Canvas { get; set; }
    internal LayoutGroup? Layout { get; set; }
    internal SizeFitter? Fitter { get; set; }

    /// <summary>The size that it has where no layout says otherwise.</summary>
    internal Vector2 OwnSize { get; private set; }

    /// <summary>Lays it along one axis (0: x, 1: y), so far from the left or upper edge of the rectangle above.</summary>
    internal void PlaceAlong(int axis, float start, float length)
    {
        float edge = axis == 0 ? 0 : 1;
        (anchorMin[axis], anchorMax[axis], sizeDelta[axis]) = (edge, edge, length);
        anchoredPosition[axis] = axis == 0 ? start + length * pivot.X : length * (pivot.Y - 1) - start;
        Arrange(pivotMoved: false);
    }

    /// <summary>Gives it a length along one axis. It grows away from the edge on which it hangs.</summary>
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

    /// <summary>Works out size and place from the rectangle above, then those of all below.</summary>
    void Arrange(bool pivotMoved)
    {
        var room = ParentSize;
        var hook = room * (anchorMin + (anchorMax - anchorMin) * pivot - ((Parent as RectTransform)?.pivot ?? Vector2.Zero));
        var newSize = room * (anchorMax - anchorMin) + sizeDelta;
        base.LocalPosition = new(hook + anchoredPosition + shift, base.LocalPosition.Z);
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

/// <summary>A component that hears when its rectangle got another size.</summary>
public interface IResized { void OnResized(); }
