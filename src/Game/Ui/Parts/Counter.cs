namespace Velkora.Game.Ui;

/// <summary>Shows how much of something the player has, with its icon and, if there is a way to get more, a plus button.</summary>
public sealed class Counter : Component
{
    public const float Height = 84, Width = 286;

    public required Label Text { get; init; }
    public required Image Icon { get; init; }
    public Button? More { get; init; }
}

public static class Counters
{
    /// <param name="overhang">How far the icon sticks out to the left.</param>
    public static Counter AddCounter(
        this RectTransform parent, string icon, string text = "", bool hasMore = true, float overhang = 44, Place? place = null)
    {
        const float IconSize = 112, MoreSize = 74;
        var plate = parent.AddShape(Plates.Counter, place ?? Place.Middle(Counter.Width, Counter.Height)).Rect;
        var picture = plate.AddPicture(icon, IconSize, Place.On(Spot.Left, IconSize, IconSize, -overhang));
        var rightEnd = Place.On(Spot.Right, MoreSize, MoreSize, -14);
        var more = hasMore ? plate.AddButton(ButtonLook.Green, icon: "plus", size: ButtonSize.Round(MoreSize), place: rightEnd) : null;
        var label = plate.AddLabel(text, Lettering.Label, Place.Fill(IconSize - overhang + 4, 0, hasMore ? MoreSize - 8 : 24, 0));
        return plate.Object.Add(new Counter { Text = label, Icon = picture, More = more });
    }
}
