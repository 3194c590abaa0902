namespace Velkora.Engine.Ui.Controls;

/// <summary>The data source of a <see cref="RowList"/>.</summary>
public interface IRows
{
    int Count { get; }

    /// <summary>
    /// Returns the row's height, or its width in a horizontal list. It may be an estimate until the row has been filled: the
    /// list then asks again, and keeps what is in view in place.
    /// </summary>
    float LengthOf(int index);

    /// <summary>Gets a row with <see cref="RowList.Take"/> and fills it with this entry.</summary>
    RowView Fill(RowList list, int index);
}

/// <summary>The view of one entry. It is reused for another entry after it has scrolled out of view.</summary>
public class RowView : Component
{
    public RectTransform Rect => (RectTransform)Transform;

    /// <summary>The index of the entry that it shows, or -1 while it isn't in use.</summary>
    public int Index { get; internal set; } = -1;

    /// <summary>The height that its content needs at its current width.</summary>
    public float NaturalHeight
    {
        get
        {
            Rect.Rebuild();
            return SizeRequest.Of(Rect, 1).Preferred;
        }
    }

    /// <summary>Updates the view after its entry may have changed.</summary>
    public virtual void Refresh() { }
}
