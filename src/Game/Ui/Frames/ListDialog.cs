namespace Velkora.Game.Ui;

/// <summary>
/// A tall panel with a scrolling list. Whatever is added before <see cref="AddList"/> goes above the list, the rest below.
/// </summary>
public sealed class ListDialog : Dialog
{
    /// <summary>The height over which the bottom of the list fades into the panel.</summary>
    const float SoftEnd = 36;

    public ListDialog(string title = "", float height = 1500, PanelLook? look = null) : base(title, look)
    {
        Panel.Object.Get<SizeFitter>()!.Enabled = false;
        Panel.Size = Panel.Size with { Y = height };
        Body.Object.Add(new Sizing { GrowY = 1 });
        var column = Body.Object.Get<Column>()!;
        (column.Padding, column.Spacing) = (new(34, 34, 34, 50), 34);
    }

    /// <summary>
    /// Adds a list that fills the remaining height. Its content is a column, except in a
    /// <see cref="RowList"/>, which has a layout of its own.
    /// </summary>
    public T AddList<T>(T list) where T : ScrollView
    {
        Body.Add(list).Object.Add(new Sizing { GrowY = 1, Height = 0 });
        var content = list.Content;
        if (list is not RowList) content.Object.Add(new Column { Stretches = true, Spacing = 23, Padding = new(0, 6, 0, SoftEnd) });
        var fading = new Plate(new Shade(Palette.Cream.WithAlpha(0), Palette.Cream), 0);
        var end = list.Rect.AddShape(fading, Place.Bottom(SoftEnd, -20, 0, -20));
        end.Object.Add(new Canvas { TakesTouches = false }); // above the rows, which have canvases of their own
        return list;
    }
}
