namespace Velkora.Game.Ui;

/// <summary>One of several options. The chosen one is gold and has a tick.</summary>
public sealed class Cell : Component
{
    public required Button Button { get; init; }
    public required Shape Plate { get; init; }
    public required Shape Tick { get; init; }

    public bool IsChosen
    {
        get;
        set
        {
            field = value;
            Plate.Look = value ? Plates.ChosenCell : Plates.Cell;
            Tick.Object.Active = value;
        }
    }
}

public static class Cells
{
    public static Cell AddCell(this RectTransform parent, string picture, float size, Place? place = null) =>
        parent.AddCell(Art.Find(picture), size, place);

    /// <param name="picture">Without a picture, add something else to the plate.</param>
    public static Cell AddCell(this RectTransform parent, Picture? picture, float size, Place? place = null)
    {
        var button = parent.Put(place ?? Place.Middle(size, size), new SingleTouchButton());
        button.Object.Add<ButtonScaler>();
        var plate = button.Rect.AddShape(Plates.Cell, Place.Fill());
        if (picture != null) button.Rect.AddImage(size * 0.8f).Picture = picture;
        return button.Object.Add(new Cell { Button = button, Plate = plate, Tick = button.Rect.AddTick(56), IsChosen = false });
    }
}
