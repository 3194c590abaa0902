namespace Velkora.Game.Events;

/// <summary>Shows how many books the player has collected towards the current stage's prize.</summary>
public sealed class BoTProgressCtrl : ProgressControl
{
    public PrizeValue? prizeValue;

    /// <summary>Builds a progress bar with a book over its left end.</summary>
    /// <param name="hasPrize">Whether to show the prize beyond the right end of the bar.</param>
    public static BoTProgressCtrl Build(RectTransform parent, float height, Place place, bool hasPrize = true)
    {
        var bar = parent.AddProgress(new BoTProgressCtrl { fillDuration = 0.7f }, height, place);
        var (root, size) = ((RectTransform)bar.Transform, height * 2.1f);
        root.AddPicture("book", size, Place.On(Spot.Left, size, size, x: -size * 0.75f));
        if (hasPrize) bar.prizeValue = root.AddPrize(size * 0.9f, Place.On(Spot.Right, size * 0.9f, size * 1.1f, x: -size));
        return bar;
    }

    public void SetProgress(BookOfTreasureStatus bookStatus)
    {
        SetProgress(bookStatus.acquiredNumber, bookStatus.numberRequired);
        prizeValue?.SetData(bookStatus.prizeItemData);
    }
}
