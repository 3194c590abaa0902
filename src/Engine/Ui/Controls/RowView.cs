namespace Velkora.Engine.Ui.Controls;

/// <summary>What a <see cref="RowList"/> asks whoever knows the data.</summary>
public interface IRows
{
    int Count { get; }

    /// <summary>
    /// The row's height, or its width in a list that runs sideways. It may be a guess until the row was filled: the list
    /// asks again then, and keeps still what is in view.
    /// </summary>
    float LengthOf(int index);

    /// <summary>Takes a row from the list with <see cref="RowList.Take"/> and fills it.</summary>
    RowView Fill(RowList list, int index);
}

/// <summary>The view of one entry. It shows another one after it has left the window.</summary>
public class RowView : Component
{
    public RectTransform Rect => (RectTransform)Transform;

    /// <summary>The entry that it shows.</summary>
    public int Index { get; internal set; } = -1;

    /// <summary>How high its content wants it to be at the width that it has.</summary>
    public float NaturalHeight
    {
        get
        {
            Rect.Rebuild();
            return SizeRequest.Of(Rect, 1).Preferred;
        }
    }

    /// <summary>The entry may have changed: shows it anew.</summary>
    public virtual void Refresh() { }
}
