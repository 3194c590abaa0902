namespace Velkora.Engine.Ui.Layouts;

/// <summary>
/// Lays out the active objects right below it. Those that know their size (texts, other layouts) get it; the others
/// keep their own. It works again only when something that matters for it has changed, once at the end of the frame.
/// </summary>
public abstract class LayoutGroup : Component, IMeasured
{
    readonly List<RectTransform> children = [];

    public Edges Padding { get; set { field = value; Changed(); } }

    /// <summary>Where the content lies in the room that it doesn't need.</summary>
    public Spot Alignment { get; set { field = value; Changed(); } } = Spot.Middle;

    protected RectTransform Rect => (RectTransform)Transform;

    public abstract SizeRequest Measure(int axis);

    /// <summary>Gives every child its length and its place along one axis.</summary>
    protected abstract void LayOutChildren(List<RectTransform> children, int axis);

    /// <summary>The room between the paddings.</summary>
    protected float Room(int axis) => Rect.Size[axis] - Padding.Along(axis);

    /// <summary>Where something of this length starts when it is aligned in the room.</summary>
    protected float Start(int axis, float length)
    {
        var share = Alignment.ToFraction();
        return Padding.Before(axis) + (Room(axis) - length) * (axis == 0 ? share.X : 1 - share.Y);
    }

    protected void Changed()
    {
        if (Object != null) Changed(Rect);
    }

    internal override void Switched()
    {
        Rect.Layout = IsOn ? this : null;
        Changed(Rect);
    }

    internal void LayOutChildren(int axis) => LayOutChildren(Children(), axis);

    /// <summary>Those that take part, in their order.</summary>
    protected List<RectTransform> Children()
    {
        children.Clear();
        foreach (var child in Rect.Children)
            if (child.Object.Active && child is RectTransform place && ControlsSizeOf(place)) children.Add(place);
        return children;
    }

    /// <summary>What this rectangle wants has changed: the layouts that hold it work again.</summary>
    public static void Changed(RectTransform place)
    {
        var top = place.Layout != null || place.Fitter != null ? place : null;
        for (var above = place.Parent as RectTransform; above is { Layout: not null }; above = above.Parent as RectTransform) top = above;
        if (top != null) top.Object.Runtime.Canvases.ArrangeLater(top);
    }

    /// <summary>Whether the layout above it says how large it is.</summary>
    internal static bool ControlsSizeOf(RectTransform place) =>
        place.Parent is RectTransform { Layout: not null } && place.Object.Get<Sizing>() is not { IgnoresLayout: true };

    /// <summary>Its size changed. Where a layout did that, it goes on to what lies below by itself.</summary>
    internal static void Resized(RectTransform place)
    {
        if (place.Layout == null && place.Fitter == null || place.Parent is RectTransform { Layout: not null }) return;
        place.Object.Runtime.Canvases.ArrangeLater(place);
    }
}
