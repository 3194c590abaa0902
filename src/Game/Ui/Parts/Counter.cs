namespace Velkora.Game.Ui;

/// <summary>Shows how much of something the player has, with its icon and, if there is a way to get more, a plus button.</summary>
public sealed class Counter : Component
{
    public const float Height = 84, Width = 286;

    public required Label Text { get; init; }
    public required Image Icon { get; init; }
    public Button? PlusButton { get; init; }
}

public static class Counters
{
    /// <param name="overhang">How far the icon sticks out to the left.</param>
    public static Counter AddCounter(
        this RectTransform parent, string icon, string text = "", bool hasPlusButton = true, float overhang = 44, Place? place = null)
    {
        const float IconSize = 112, PlusSize = 74;
        var plate = parent.AddShape(Plates.Counter, place ?? Place.Middle(Counter.Width, Counter.Height)).Rect;
        var picture = plate.AddPicture(icon, IconSize, Place.On(Spot.Left, IconSize, IconSize, -overhang));
        var rightEnd = Place.On(Spot.Right, PlusSize, PlusSize, -14);
        var plusButton = hasPlusButton
            ? plate.AddButton(ButtonLook.Green, icon: "plus", size: ButtonSize.Round(PlusSize), place: rightEnd) : null;
        var label = plate.AddLabel(text, Lettering.Label, Place.Fill(IconSize - overhang + 4, 0, hasPlusButton ? PlusSize - 8 : 24, 0));
        return plate.Object.Add(new Counter { Text = label, Icon = picture, PlusButton = plusButton });
    }
}
