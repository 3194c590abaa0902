namespace Velkora.Engine.Ui.Layouts;

/// <summary>Arranges its children side by side.</summary>
public sealed class Row : Line
{
    protected override int MainAxis => 0;
}

/// <summary>Arranges its children from top to bottom.</summary>
public sealed class Column : Line
{
    protected override int MainAxis => 1;
}

/// <summary>Arranges its children one after another along one axis.</summary>
public abstract class Line : LayoutGroup
{
    /// <summary>The space between two children.</summary>
    public float Spacing { get; set { field = value; Changed(); } }

    /// <summary>Whether all children are stretched to the width of the column, or the height of the row.</summary>
    public bool Stretches { get; set { field = value; Changed(); } }

    /// <summary>Whether the children fill the whole line, all with the same length.</summary>
    public bool DividesEvenly { get; set { field = value; Changed(); } }

    protected abstract int MainAxis { get; }

    public override SizeRequest Measure(int axis)
    {
        var sum = new SizeRequest();
        var children = Children();
        foreach (var child in children)
        {
            var want = SizeRequest.Of(child, axis);
            sum = axis == MainAxis
                ? new(sum.Min + want.Min, sum.Preferred + want.Preferred, sum.Grow + want.Grow)
                : new(Math.Max(sum.Min, want.Min), Math.Max(sum.Preferred, want.Preferred), Math.Max(sum.Grow, want.Grow));
        }
        float more = Padding.Along(axis) + (axis == MainAxis ? Gaps(children) : 0);
        return new(sum.Min + more, sum.Preferred + more, sum.Grow);
    }

    protected override void LayOutChildren(List<RectTransform> children, int axis)
    {
        if (axis == MainAxis) LayAlong(children, axis);
        else
            foreach (var child in children)
            {
                var want = SizeRequest.Of(child, axis);
                float room = AvailableLength(axis);
                float length = Stretches || want.Grow > 0 ? room : Math.Clamp(room, want.Min, Math.Max(want.Min, want.Preferred));
                child.PlaceAlong(axis, Start(axis, length), length);
            }
    }

    void LayAlong(List<RectTransform> children, int axis)
    {
        float min = 0, preferred = 0, grow = 0;
        foreach (var child in children)
        {
            var want = SizeRequest.Of(child, axis);
            (min, preferred, grow) = (min + want.Min, preferred + want.Preferred, grow + want.Grow);
        }
        float room = AvailableLength(axis) - Gaps(children), left = Math.Max(0, room - preferred);
        float ease = preferred > min ? Math.Clamp((room - min) / (preferred - min), 0, 1) : 1;
        float taken = left > 0 && grow > 0 ? room : min + (preferred - min) * ease;
        float at = DividesEvenly ? Padding.Before(axis) : Start(axis, taken + Gaps(children));
        foreach (var child in children)
        {
            var want = SizeRequest.Of(child, axis);
            float length = DividesEvenly
                ? room / children.Count
                : want.Min + (want.Preferred - want.Min) * ease + (grow > 0 ? left * want.Grow / grow : 0);
            child.PlaceAlong(axis, at, length);
            at += length + Spacing;
        }
    }

    float Gaps(List<RectTransform> children) => Spacing * Math.Max(0, children.Count - 1);
}
