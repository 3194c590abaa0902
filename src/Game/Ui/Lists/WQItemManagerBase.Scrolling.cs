namespace Velkora.Game.Ui;

// Getting around a long list: the player's own row at the bottom, and the buttons that jump to either end.
partial class WQItemManagerBase
{
    const float PinJumpSeconds = 0.3f, EndJumpSeconds = 1, ButtonSeconds = 2;
    const int RowsAbovePinned = 2;

    Tween? jump, hideTopBot;

    /// <summary>An extra row that stands in for the pinned entry's own row while that is below the viewport.</summary>
    public WQItemBase? pinnedCell;
    public Button? btnTop, btnBot;

    protected WQItemDataBase? pinnedData;
    protected int pinnedDataIdx = -1;
    protected Routine? CheckPinnedCellRoutine;

    public bool isAutoScrolling => jump is { IsDone: false };

    public void ShowPinnedCell() => pinnedCell?.Object.Active = true;

    public void HidePinnedCell()
    {
        pinnedCell?.Object.Active = false;
        CheckPinnedCellRoutine?.Stop();
    }

    public void SetPinnedCellView(WQItemDataBase? pinnedData)
    {
        (this.pinnedData, pinnedDataIdx) = (pinnedData, -1);
        if (pinnedCell == null || scroller == null) return;
        if (datas.Count == 0 || pinnedData == null) pinnedCell.Object.Active = false;
        else if (Object.IsLive)
        {
            pinnedDataIdx = datas.IndexOf(pinnedData);
            int end = scroller.EndIndex;
            bool isBelowPinnedCell = end >= 0 && pinnedDataIdx == end
                && scroller.Shown[^1].Transform.Position.Y < pinnedCell.Transform.Position.Y;
            if (pinnedDataIdx > end || isBelowPinnedCell) Pin();
        }
    }

    /// <summary>Called when a row has entered the viewport, or is about to leave it.</summary>
    public virtual void CellViewVisibilityChanged(WQItemBase cellView, bool isVisible)
    {
        var (start, end) = (scroller!.StartIndex, scroller.EndIndex);
        if (end != start && scroller.Range != Vector2.Zero) OfferJumps();
        if (pinnedDataIdx == -1) return;
        bool isOwn = cellView.Index == pinnedDataIdx;
        if (isOwn) CheckPinnedCellRoutine?.Stop();
        // Every row that appears is checked, since a fast jump can skip the pinned entry's own.
        if (isVisible && pinnedDataIdx <= end) pinnedCell!.Object.Active = false;
        else if ((isVisible || isOwn && pinnedDataIdx >= (end + start) / 2) && !pinnedCell!.Object.Active) Pin();
    }

    public void OnPinCellClick(WQItemBase item) =>
        scroller?.JumpTo(Math.Max(0, pinnedDataIdx - RowsAbovePinned), PinJumpSeconds).Ease(Ease.Linear);

    public void OnTopClick() => JumpToEnd(btnTop, 0);

    public void OnBotClick()
    {
        if (datas.Count > 0) JumpToEnd(btnBot, datas.Count);
    }

    /// <summary>
    /// Returns a routine that checks in every frame whether the real row is further down, and shows the pinned row only then. It is
    /// for lists in which <see cref="CellViewVisibilityChanged"/> isn't exact enough.
    /// </summary>
    protected IEnumerator IE_CheckPinnedCell(WQItemBase realRow)
    {
        while (pinnedCell != null && scroller != null)
        {
            bool isRealRowLower = realRow.Transform.Position.Y < pinnedCell.Transform.Position.Y;
            pinnedCell.Object.Active = isRealRowLower && pinnedDataIdx >= scroller.EndIndex;
            yield return null;
        }
    }

    void Pin()
    {
        pinnedCell!.SetData(pinnedData!);
        pinnedCell.RegisterListener(OnPinCellClick);
        ShowPinnedCell();
    }

    void JumpToEnd(Button? button, int position)
    {
        if (scroller is not { Object.IsLive: true }) return;
        button?.Object.Active = false;
        jump = scroller.JumpTo(position, EndJumpSeconds).Ease(Ease.InOutSine);
    }

    void OfferJumps()
    {
        if (btnTop == null && btnBot == null) return;
        if (!isAutoScrolling) ShowJumpButtons(true);
        hideTopBot?.Kill();
        hideTopBot = Runtime.Tweens.After(ButtonSeconds, HideJumpButtons, this);
    }

    void HideJumpButtons() => ShowJumpButtons(false);

    void ShowJumpButtons(bool areShown)
    {
        btnTop?.Object.Active = areShown;
        btnBot?.Object.Active = areShown;
    }
}
