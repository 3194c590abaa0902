namespace Velkora.Game.Events;

/// <summary>The entry before the first stage.</summary>
public sealed class SeasonPassItemHeaderData : WQItemDataBase
{
    public SeasonPassItemHeaderData() => itemIndex = -2;
}

/// <summary>The data for a stage and its two prizes.</summary>
public sealed class SeasonPassItemData : WQItemDataBase
{
    public readonly PrizeItemData goldenData, freeData;
    public readonly NumberItemDataBase seasonNumData;

    /// <param name="seen">The progress that the player last saw. Stages beyond it are locked, even if they have been reached since.</param>
    public SeasonPassItemData(SeasonPassStatus season, int stage, SeasonPassProgressData seen)
    {
        var offer = DataSetter.Instance.SeasonPassData[stage];
        bool isReached = stage <= seen.seasonNumber;
        itemIndex = stage;
        goldenData = Prize(offer.goldenPrizeData, offer.paidChestId, season.vipStatus);
        freeData = Prize(offer.freePrizeData, offer.freeChestId, season.freeStatus);
        seasonNumData = new()
        {
            number = stage,
            unlocked = isReached,
            isLastIndex = stage == season.EndStage,
            isCurrentNumber = stage == seen.seasonNumber,
            keyNum = seen.value,
            keyNumRequire = offer.keyNumRequire,
        };

        PrizeItemData Prize(PrizeData[] prizes, PrizeID chest, PrizeState[] track)
        {
            var prize = PrizeItemData.Of(prizes, chest);
            (prize.itemIndex, prize.maxIndex) = (stage, season.EndStage);
            prize.prizeState = isReached ? track[stage] : PrizeState.Locked;
            return prize;
        }
    }

    public bool HasUnclaimed => goldenData.prizeState == PrizeState.Unclaim || freeData.prizeState == PrizeState.Unclaim;
}

/// <summary>The coin bank, after the last stage.</summary>
public sealed class SeasonPassLastItemData : WQItemDataBase
{
    public int coinNum;
    public PrizeState prizeState;

    public SeasonPassLastItemData() => itemIndex = -3;
}
