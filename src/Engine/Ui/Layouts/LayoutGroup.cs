namespace Velkora.Engine.Ui.Layouts;

/// <summary>
/// Lays out its direct children that are active. Those that can measure themselves (texts, other layouts) get the size they
/// need; the others keep their own. It only runs after a relevant change, once at the end of the frame.
/// </summary>
public abstract class LayoutGroup : Component, IMeasured
{
    readonly List<RectTransform> children = [];

    public Edges Padding { get; set { field = value; Changed(); } }

    /// <summary>Where the content goes if there is more space than it needs.</summary>
    public Spot Alignment { get; set { field = value; Changed(); } } = Spot.Middle;

    protected RectTransform Rect => (RectTransform)Transform;

    public abstract SizeRequest Measure(int axis);

    /// <summary>Sets every child's position and length along one axis (0: x, 1: y).</summary>
    protected abstract void LayOutChildren(List<RectTransform> children, int axis);

    /// <summary>Returns the space inside the padding along one axis.</summary>
    protected float AvailableLength(int axis) => Rect.Size[axis] - Padding.Along(axis);

    /// <summary>Returns where content of this length starts when it is aligned in the available space.</summary>
    protected float Start(int axis, float length)
    {
        var share = Alignment.ToFraction();
        return Padding.Before(axis) + (AvailableLength(axis) - length) * (axis == 0 ? share.X : 1 - share.Y);
    }

    protected void Changed()
    {
        if (Object != null) Changed(Rect);
    }

    internal override void OnIsOnChanged()
    {
        Rect.Layout = IsOn ? this : null;
        Changed(Rect);
    }

    internal void LayOutChildren(int axis) => LayOutChildren(Children(), axis);

    /// <summary>Returns the children that take part in the layout, in order.</summary>
    protected List<RectTransform> Children()
    {
        children.Clear();
        foreach (var child in Rect.Children)
            if (child.Object.Active && child is RectTransform rect && ControlsSizeOf(rect)) children.Add(rect);
        return children;
    }

    /// <summary>Schedules the layouts that this rectangle affects, because the size it needs has changed.</summary>
    public static void Changed(RectTransform rect)
    {
        var top = rect.Layout != null || rect.Fitter != null ? rect : null;
        for (var above = rect.Parent as RectTransform; above is { Layout: not null }; above = above.Parent as RectTransform) top = above;
        if (top != null) top.Object.Runtime.Canvases.ArrangeLater(top);
    }

    /// <summary>Returns whether the layout on its parent determines its size.</summary>
    internal static bool ControlsSizeOf(RectTransform rect) =>
        rect.Parent is RectTransform { Layout: not null } && rect.Object.Get<Sizing>() is not { IgnoresLayout: true };

    /// <summary>
    /// Schedules the layout of a rectangle that has been resized. If the
    /// parent's layout did that, it continues with the children by itself.
    /// </summary>
    internal static void Resized(RectTransform rect)
    {
        if (rect.Layout == null && rect.Fitter == null || rect.Parent is RectTransform { Layout: not null }) return;
        rect.Object.Runtime.Canvases.ArrangeLater(rect);
    }
}
