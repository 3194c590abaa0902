namespace Velkora.Engine.Ui.Controls;

/// <summary>
/// A virtualised list: only the visible rows exist. It is empty until
/// <see cref="Reload()"/>, which must also be called when entries are added or removed.
/// </summary>
public sealed class RowList : ScrollView, ILateUpdate
{
    /// <summary>The most rows that are filled in one go.</summary>
    const int MaxRows = 100;

    readonly List<RowView> shown = [];

    /// <summary>Where each row starts, followed by where the next one after the last would start.</summary>
    float[] starts = [0];
    float crossLength;

    public required IRows Rows { get; set; }
    public float Spacing { get; set; }

    /// <summary>The space around all rows together.</summary>
    public Edges Padding { get; set; }

    /// <summary>The visible rows, in order.</summary>
    public IReadOnlyList<RowView> Shown => shown;

    /// <summary>The index of the first visible entry. Like <see cref="EndIndex"/>, it is -1 if there is none.</summary>
    public int StartIndex => shown.Count > 0 ? shown[0].Index : -1;
    public int EndIndex => shown.Count > 0 ? shown[^1].Index : -1;

    /// <summary>Raised with true after a row has become visible, and with false just before it is removed.</summary>
    public Event<RowView, bool> VisibilityChanged { get; } = new();

    int Axis => Horizontal ? 0 : 1;
    int Count => starts.Length - 1;

    /// <summary>Returns where a row starts, measured from the start of the list.</summary>
    public float StartOf(int index) => starts[Math.Clamp(index, 0, Count)];

    /// <summary>
    /// Takes a row from this pool and makes it as wide as the list, or as
    /// high if the list is horizontal. Meant for <see cref="IRows.Fill"/>.
    /// </summary>
    public RowView Take(ObjectPool kind)
    {
        var row = kind.Spawn(Content).Get<RowView>()!;
        if (row.Get<Canvas>() == null) row.Object.Add<Canvas>(); // so that scrolling doesn't repaint it
        row.Rect.PlaceAlong(1 - Axis, Padding.Before(1 - Axis), crossLength);
        return row;
    }

    /// <summary>Refills all rows and keeps the scroll position, unless the list has become too short for it.</summary>
    public void Reload()
    {
        Begin();
        Offset = Vector2.Clamp(Offset, Vector2.Zero, Range);
        Show();
    }

    /// <summary>Refills all rows and scrolls to a fraction of the way from the start (0) to the end (1).</summary>
    public void Reload(float share)
    {
        Stop();
        Begin();
        // Filling a row may correct its length, which moves the target, so this repeats until it is reached.
        for (int round = 0; round < MaxRows && (round == 0 || Offset != Range * share); round++)
        {
            Offset = Range * share;
            Show();
        }
    }

    /// <summary>Scrolls until a row starts at this fraction of the visible length, as far as the list allows.</summary>
    public Tween JumpTo(int index, float seconds, float at = 0) => ScrollTowards(() =>
    {
        var goal = Offset;
        goal[Axis] = StartOf(index) - Rect.Size[Axis] * at;
        return goal;
    }, seconds);

    /// <summary>Removes all rows until the next reload.</summary>
    public void Clear()
    {
        while (shown.Count > 0) Hide(shown.Count - 1);
        starts = [0];
    }

    /// <summary>Updates all visible rows from their entries.</summary>
    public void Refresh()
    {
        foreach (var row in shown) row.Refresh();
    }

    public void LateUpdate()
    {
        if (Count > 0 && crossLength != MeasureCrossLength()) Reload();
        else Show();
    }

    void Begin()
    {
        Clear();
        crossLength = MeasureCrossLength();
        starts = new float[Rows.Count + 1];
        starts[0] = Padding.Before(Axis);
        Measure(0);
    }

    float MeasureCrossLength() => Rect.Size[1 - Axis] - Padding.Along(1 - Axis);

    /// <summary>Recalculates where the rows are, from this one on.</summary>
    void Measure(int from)
    {
        for (int i = from; i < Count; i++) starts[i + 1] = starts[i] + Rows.LengthOf(i) + Spacing;
        var size = Content.Size;
        size[Axis] = Count == 0 ? 0 : starts[Count] - Spacing + Padding.Along(Axis) - Padding.Before(Axis);
        Content.Size = size;
        foreach (var row in shown) Place(row);
    }

    /// <summary>Removes the rows that have scrolled out of view and fills those that have come into view.</summary>
    void Show()
    {
        for (int filled = 0; filled < MaxRows; filled++)
        {
            float top = Offset[Axis], bottom = top + Rect.Size[Axis];
            int first = Count > 0 && bottom > top ? RowAt(top) : 0, end = first;
            while (end < Count && starts[end] < bottom) end++;
            for (int i = shown.Count - 1; i >= 0; i--)
                if (shown[i].Index < first || shown[i].Index >= end) Hide(i);

            if (shown.Count == 0 && first < end) Fill(first, 0);
            else if (StartIndex > first) Fill(StartIndex - 1, 0);
            else if (shown.Count > 0 && EndIndex < end - 1) Fill(EndIndex + 1, shown.Count);
            else return;
        }
    }

    /// <summary>Returns the last row that starts at or before this point.</summary>
    int RowAt(float point)
    {
        int found = Array.BinarySearch(starts, 0, Count, point);
        return Math.Max(0, found >= 0 ? found : ~found - 1);
    }

    void Fill(int index, int at)
    {
        var row = Rows.Fill(this, index);
        row.Index = index;
        shown.Insert(at, row);
        float before = starts[index + 1], length = Rows.LengthOf(index);
        if (starts[index] + length + Spacing == before) Place(row);
        else
        {
            Measure(index);
            if (at == 0 && shown.Count > 1) ShiftBy(starts[index + 1] - before);
        }
        VisibilityChanged.Invoke(row, true);
    }

    void ShiftBy(float length)
    {
        var by = Vector2.Zero;
        by[Axis] = length;
        Shift(by);
    }

    void Place(RowView row) => row.Rect.PlaceAlong(Axis, starts[row.Index], starts[row.Index + 1] - starts[row.Index] - Spacing);

    void Hide(int at)
    {
        var row = shown[at];
        VisibilityChanged.Invoke(row, false);
        shown.RemoveAt(at);
        row.Index = -1;
        row.Object.Despawn();
    }
}
