namespace Velkora.Engine.Ui.Layouts;

/// <summary>Arranges its children in cells of equal size, row by row from the upper left corner.</summary>
public sealed class Grid : LayoutGroup
{
    public required Vector2 Cell { get; set { field = value; Changed(); } }
    public Vector2 Spacing { get; set { field = value; Changed(); } }

    /// <summary>The number of cells per row, or 0 for as many as fit.</summary>
    public int Columns { get; set { field = value; Changed(); } }

    public override SizeRequest Measure(int axis)
    {
        int count = Children().Count;
        if (axis == 0)
        {
            float widest = Length(0, Columns > 0 ? Math.Min(Columns, count) : count);
            float narrowest = Columns > 0 ? widest : Length(0, Math.Min(1, count));
            return new(narrowest + Padding.Along(0), widest + Padding.Along(0));
        }
        float height = Length(1, Rows(count)) + Padding.Along(1);
        return new(height, height);
    }

    protected override void LayOutChildren(List<RectTransform> children, int axis)
    {
        int columns = ColumnsFor(children.Count);
        float start = Start(axis, Length(axis, axis == 0 ? columns : Rows(children.Count)));
        for (int i = 0; i < children.Count; i++)
            children[i].PlaceAlong(axis, start + (axis == 0 ? i % columns : i / columns) * (Cell[axis] + Spacing[axis]), Cell[axis]);
    }

    int ColumnsFor(int count)
    {
        int fit = Columns > 0 ? Columns : (int)((AvailableLength(0) + Spacing.X + 0.01f) / (Cell.X + Spacing.X));
        return Math.Clamp(fit, 1, Math.Max(1, count));
    }

    int Rows(int count) => (count + ColumnsFor(count) - 1) / ColumnsFor(count);

    float Length(int axis, int cells) => cells * Cell[axis] + Math.Max(0, cells - 1) * Spacing[axis];
}
