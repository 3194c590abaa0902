namespace Velkora.Game.Events;

/// <summary>The data for one stage of the Book of Treasure, with its prize.</summary>
public sealed class BoTItemData : WQItemDataBase
{
    public readonly NumberItemDataBase bookNumberData;
    public readonly PrizeItemData prizeData;

    public BoTItemData(int stage, int currentStage)
    {
        var offer = BookOfTreasureStatus.dataSet[stage];
        bookNumberData = new()
        {
            number = stage + 1,
            unlocked = stage < currentStage,
            isCurrentNumber = stage == currentStage,
            isLastIndex = stage == BookOfTreasureStatus.EndStage - 1,
        };
        prizeData = PrizeItemData.Of(offer.prizeData, offer.chestId);
        prizeData.prizeState = bookNumberData.unlocked ? PrizeState.Claimed : PrizeState.Locked;
    }
}

/// <summary>A row for one stage of the Book of Treasure. The current stage sparkles.</summary>
public sealed class BoTItem : WQItemBase
{
    public const float Height = 236;

    public required BoTNumber bookNumber;
    public required BoTPrizeItem prizeItem;

    public BoTItemData bookData => (BoTItemData)data!;

    public static BoTItem Build()
    {
        var row = Lists.NewRow(Height);
        return row.FinishRow(new BoTItem
        {
            bookNumber = BoTNumber.Build(row, Place.Left(140, left: 66)),
            prizeItem = BoTPrizeItem.Build(row, Place.Fill(256, 14, 40, 26)),
        });
    }

    public override void SetData(WQItemDataBase data)
    {
        base.SetData(data);
        (bookData.prizeData.itemIndex, bookData.prizeData.maxIndex) = (data.itemIndex, data.maxIndex);
        bookNumber.SetData(bookData.bookNumberData);
        prizeItem.SetData(bookData.prizeData, BookOfTreasureStatus.Source);
        bookNumber.ActiveStageFx(bookData.bookNumberData.isCurrentNumber);
        if (bookData.bookNumberData.isCurrentNumber) prizeItem.stateChange.ChangeState(BoTPrizeItem.Next);
    }
}

/// <summary>The list of stages in the Book of Treasure.</summary>
public sealed class BoTItemManager : WQItemManagerBase
{
    /// <summary>The last completed stage, judging only by the visible rows, or -1 if they don't show it.</summary>
    public int CurrentStage =>
        scroller!.Shown.OfType<BoTItem>().FirstOrDefault(row => !row.bookData.bookNumberData.unlocked)?.bookData.itemIndex - 1 ?? -1;
}
