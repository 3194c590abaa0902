namespace Velkora.Game.Events;

/// <summary>The books of the current stage, on their way to its prize.</summary>
public sealed class BoTProgressCtrl : ProgressControl
{
    public PrizeValue? prizeValue;

    /// <summary>A bar with a book over its left end.</summary>
    /// <param name="hasPrize">The prize stands beyond its right end.</param>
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
