namespace Velkora.Engine.Ui.Layouts;

/// <summary>Lays its children beside each other.</summary>
public sealed class Row : Line
{
    protected override int Along => 0;
}

/// <summary>Lays its children below each other.</summary>
public sealed class Column : Line
{
    protected override int Along => 1;
}

/// <summary>Lays its children one after the other.</summary>
public abstract class Line : LayoutGroup
{
    /// <summary>Between two children.</summary>
    public float Spacing { get; set { field = value; Changed(); } }

    /// <summary>All children are as wide as the column, or as high as the row.</summary>
    public bool Stretches { get; set { field = value; Changed(); } }

    /// <summary>All children fill the line, each with the same share of it.</summary>
    public bool DividesEvenly { get; set { field = value; Changed(); } }

    protected abstract int Along { get; }

    public override SizeRequest Measure(int axis)
    {
        var sum = new SizeRequest();
        var children = Children();
        foreach (var child in children)
        {
            var want = SizeRequest.Of(child, axis);
            sum = axis == Along
                ? new(sum.Min + want.Min, sum.Preferred + want.Preferred, sum.Grow + want.Grow)
                : new(Math.Max(sum.Min, want.Min), Math.Max(sum.Preferred, want.Preferred), Math.Max(sum.Grow, want.Grow));
        }
        float more = Padding.Along(axis) + (axis == Along ? Gaps(children) : 0);
        return new(sum.Min + more, sum.Preferred + more, sum.Grow);
    }

    protected override void LayOutChildren(List<RectTransform> children, int axis)
    {
        if (axis == Along) LayAlong(children, axis);
        else
            foreach (var child in children)
            {
                var want = SizeRequest.Of(child, axis);
                float room = Room(axis);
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
        float room = Room(axis) - Gaps(children), left = Math.Max(0, room - preferred);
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
