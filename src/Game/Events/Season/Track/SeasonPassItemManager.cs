namespace Velkora.Game.Events;

/// <summary>
/// The season's track: a header, the stages and the coin bank, side by side. Only the visible rows exist. If a stage changes, its
/// row animates the change; without a row, only its data is updated.
/// </summary>
public sealed partial class SeasonPassItemManager : WQItemManagerBase
{
    /// <summary>Where to scroll a waiting prize to, and a stage that is about to be animated, as fractions of the view's width.</summary>
    const float UnclaimedAt = 0.1f, StageAt = 0.3f;

    const float UnlockStep = 0.2f;

    readonly ObjectPool headers = new(() => SeasonPassItemHeader.Build().Object), banks = new(() => SeasonPassLastItem.Build().Object);

    public SeasonPassItem? currentNumberItem => StageRows.FirstOrDefault(row => row.SeasonPassItemData.seasonNumData.isCurrentNumber);

    static SeasonPassStatus Season => SeasonPassStatus.Instance;

    IEnumerable<SeasonPassItem> StageRows => Rows.OfType<SeasonPassItem>();
    IEnumerable<SeasonPassItemData> StageEntries => datas.OfType<SeasonPassItemData>();

    public static SeasonPassLastItemData GetLastItemData(SeasonPassStatus status) =>
        new() { coinNum = status.coinBank, prizeState = status.CoinBankState };

    /// <param name="updateImmediate">Whether the rows, and the first waiting prize, are shown at once.</param>
    public void SetData(WQItemDataBase[] datas, bool updateImmediate, Action? onFinish)
    {
        SetData(datas);
        if (updateImmediate) ShowItemAnimsImmediate();
        StartRoutine(Steps());

        IEnumerator Steps()
        {
            if (!updateImmediate) yield return Wait.Seconds(ItemShowDuration);
            ScrollToFirstUnclaim(withAnim: !updateImmediate);
            onFinish?.Invoke();
        }
    }

    public override float GetCellViewSize(RowList? scroller, int dataIndex) => datas[dataIndex] switch
    {
        SeasonPassItemHeaderData => SeasonPassItemHeader.Width,
        SeasonPassLastItemData => SeasonPassLastItem.Width,
        _ => cellSize,
    };

    public override WQItemBase GetCellView(RowList? scroller, int dataIndex, int cellIndex)
    {
        var entry = datas[dataIndex]!;
        if (entry is SeasonPassItemData) return base.GetCellView(scroller, dataIndex, cellIndex);
        var row = (WQItemBase)scroller!.Take(entry is SeasonPassLastItemData ? banks : headers);
        row.SetData(entry);
        return row;
    }

    public NumberItemDataBase[] GetSeasonNumberData() => [.. StageEntries.Select(entry => entry.seasonNumData)];

    public void ShowFxs(bool value)
    {
        foreach (var row in StageRows) row.ShowUnclaimFxs(value);
    }

    public void ScrollToFirstUnclaim(bool withAnim)
    {
        var jump = JumpTo(entry => entry.HasUnclaimed, 0.5f, UnclaimedAt);
        if (!withAnim) jump.Finish();
    }

    public Tween ScrollToIndex(int index, float duration) => JumpTo(entry => entry.itemIndex == index, duration, StageAt);

    public Tween ScrollToCurrentNumberItem() => JumpTo(entry => entry.seasonNumData.isCurrentNumber, 1, StageAt);

    /// <summary>Puts the locked barrier after a stage. Returns what to wait for, if anything.</summary>
    public Wait? PutDelimiter(int index, bool withAnimation)
    {
        EntryOf(index).seasonNumData.isCurrentNumber = true;
        return RowOf(index)?.TurnOnLockItem(withAnimation);
    }

    public IEnumerator? PlayCurItemUnlockEffect() => currentNumberItem?.PlayUnlockFx();

    public void SetCurrentItemProgress(int value, int maxValue)
    {
        GetSeasonNumberData().First(stage => stage.isCurrentNumber).keyNum = value;
        currentNumberItem?.seasonNumber.SetProgress(value, maxValue);
    }

    /// <summary>Fills the lines between the stages one after the other, the last one as far as the keys reach.</summary>
    public void PlayProgress(int fromIndex, int toIndex, int lastProgress, float duration)
    {
        StartRoutine(Steps(seconds: duration / (toIndex - fromIndex)));

        IEnumerator Steps(float seconds)
        {
            for (int stage = fromIndex; stage <= toIndex; stage++)
            {
                var number = EntryOf(stage).seasonNumData;
                if (stage == toIndex) number.keyNum = lastProgress;
                else number.isCurrentNumber = false;
                if (RowOf(stage) is not { } row) continue;
                if (stage == toIndex) row.seasonNumber.SetProgressAnim(lastProgress, seconds, null);
                else row.seasonNumber.SetFullProgressAnim(seconds, null);
                yield return Wait.Seconds(seconds);
            }
        }
    }

    public void UnlockFrom(int start, int end)
    {
        StartRoutine(Steps());

        IEnumerator Steps()
        {
            for (int stage = start; stage <= end; stage++)
            {
                if (RowOf(stage) is { } row)
                {
                    row.Unlock();
                    yield return Wait.Seconds(UnlockStep);
                }
                else Unlock(EntryOf(stage));
            }
        }

        static void Unlock(SeasonPassItemData entry)
        {
            if (entry.seasonNumData.unlocked) return;
            entry.seasonNumData.unlocked = true;
            entry.freeData.prizeState = PrizeState.Unclaim;
            if (Season.GoldenPassActivated) entry.goldenData.prizeState = PrizeState.Unclaim;
        }
    }

    public void UnlockGoldenPass()
    {
        for (int stage = 0; stage <= Season.currentSeasonNumber; stage++)
        {
            if (RowOf(stage) is { } row) row.UnlockGoldenPass();
            else EntryOf(stage).goldenData.prizeState = PrizeState.Unclaim;
        }
        if (Season.CoinBankState != PrizeState.Unclaim) return;
        if (scroller!.Shown is [.., SeasonPassLastItem bank]) bank.Unlock();
        else datas.OfType<SeasonPassLastItemData>().Single().prizeState = PrizeState.Unclaim;
    }

    protected override void OnDestroy()
    {
        headers.Clear();
        banks.Clear();
        base.OnDestroy();
    }

    SeasonPassItem? RowOf(int stage) => StageRows.FirstOrDefault(row => row.data!.itemIndex == stage);

    SeasonPassItemData EntryOf(int stage) => StageEntries.ElementAt(stage);

    /// <summary>Scrolls to the first stage that matches, or else to the start.</summary>
    Tween JumpTo(Func<SeasonPassItemData, bool> fits, float seconds, float at)
    {
        int position = datas.FindIndex(entry => entry is SeasonPassItemData stage && fits(stage));
        return scroller!.JumpTo(Math.Max(0, position), seconds, at).Ease(Ease.InOutSine);
    }
}
