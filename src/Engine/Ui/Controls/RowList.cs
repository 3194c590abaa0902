namespace Velkora.Engine.Ui.Controls;

/// <summary>
/// A scroll view over any number of rows, of which only those in the window exist. It shows nothing until
/// <see cref="Reload()"/>, and learns of more or fewer entries only by that.
/// </summary>
public sealed class RowList : ScrollView, ILateUpdate
{
    /// <summary>The most rows that are filled at once.</summary>
    const int MostRows = 100;

    readonly List<RowView> shown = [];

    /// <summary>Where each row starts, and last where a next one would.</summary>
    float[] starts = [0];
    float crossLength;

    public required IRows Rows { get; set; }
    public float Spacing { get; set; }

    /// <summary>Room around all rows.</summary>
    public Edges Padding { get; set; }

    /// <summary>The rows in the window, in their order.</summary>
    public IReadOnlyList<RowView> Shown => shown;

    /// <summary>The first and the last entry in the window, -1 where there is none.</summary>
    public int StartIndex => shown.Count > 0 ? shown[0].Index : -1;
    public int EndIndex => shown.Count > 0 ? shown[^1].Index : -1;

    /// <summary>A row came into the window (true) or is about to leave it.</summary>
    public Event<RowView, bool> VisibilityChanged { get; } = new();

    int Axis => Horizontal ? 0 : 1;
    int Count => starts.Length - 1;

    /// <summary>Where a row begins, counted from the start of the list.</summary>
    public float StartOf(int index) => starts[Math.Clamp(index, 0, Count)];

    /// <summary>Takes a spare row of this kind, as wide as the list, for the entry that is to be filled.</summary>
    public RowView Take(ObjectPool kind)
    {
        var row = kind.Spawn(Content).Get<RowView>()!;
        if (row.Get<Canvas>() == null) row.Object.Add<Canvas>(); // so that scrolling paints nothing
        row.Rect.PlaceAlong(1 - Axis, Padding.Before(1 - Axis), crossLength);
        return row;
    }

    /// <summary>Fills all rows anew and stays where it is, as far as the list still reaches there.</summary>
    public void Reload()
    {
        Begin();
        Offset = Vector2.Clamp(Offset, Vector2.Zero, Range);
        Show();
    }

    /// <summary>Fills all rows anew and goes to a share of the way from the start (0) to the end (1).</summary>
    public void Reload(float share)
    {
        Stop();
        Begin();
        // Rows that are measured only now move the place that is meant.
        for (int round = 0; round < MostRows && (round == 0 || Offset != Range * share); round++)
        {
            Offset = Range * share;
            Show();
        }
    }

    /// <summary>Scrolls until a row starts at a share of the window's length, as far as the list reaches.</summary>
    public Tween JumpTo(int index, float seconds, float at = 0) => ScrollTowards(() =>
    {
        var goal = Offset;
        goal[Axis] = StartOf(index) - Rect.Size[Axis] * at;
        return goal;
    }, seconds);

    /// <summary>Puts all rows away until the next reload.</summary>
    public void Clear()
    {
        while (shown.Count > 0) Hide(shown.Count - 1);
        starts = [0];
    }

    /// <summary>Shows the entries in the window anew.</summary>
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

    /// <summary>Works out where the rows lie, from this one on.</summary>
    void Measure(int from)
    {
        for (int i = from; i < Count; i++) starts[i + 1] = starts[i] + Rows.LengthOf(i) + Spacing;
        var size = Content.Size;
        size[Axis] = Count == 0 ? 0 : starts[Count] - Spacing + Padding.Along(Axis) - Padding.Before(Axis);
        Content.Size = size;
        foreach (var row in shown) Place(row);
    }

    /// <summary>Puts away what has left the window and fills what came into it.</summary>
    void Show()
    {
        for (int filled = 0; filled < MostRows; filled++)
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

    /// <summary>The last row that starts at this point or before it.</summary>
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
