namespace Velkora.Game.Ui;

// Showing and hiding rows, all at once or one after the other.
partial class WQItemManagerBase
{
    /// <summary>Shows or hides the loading icon. Either way, all rows are hidden.</summary>
    public void ShowLoading(bool value)
    {
        loadingIcon?.Active = value;
        HideAllItems();
    }

    public virtual void HideAllItems()
    {
        scroller?.Clear();
        HideJumpButtons();
        HidePinnedCell();
        EnableAllItem(false);
    }

    public void EnableAllItem(bool enable)
    {
        foreach (var row in Rows) row.Object.Active = enable;
    }

    public void ActiveItem(int index, bool value)
    {
        var row = items[index];
        row?.Object.Active = value;
        row?.data?.isDisable = !value;
    }

    public void ShowItemAnimsImmediate()
    {
        foreach (var row in Rows)
            if (row.Object.Active) row.PlayShowAnimation(immediate: true);
    }

    /// <summary>Returns a routine that shows the disabled rows from first to last, or fades out the others from last to first.</summary>
    public virtual IEnumerator EnableAllItem(bool enable, float timeOffset, Action? onFinished)
    {
        foreach (var row in (enable ? Rows : Rows.Reverse()).ToArray())
        {
            if (row.data?.isDisable != enable) continue;
            if (enable)
            {
                row.data.isDisable = false;
                row.PlayShowAnimation();
            }
            else row.PlayHideAnimation();
            yield return Wait.Seconds(timeOffset);
        }
        onFinished?.Invoke();
    }

    /// <summary>Hides the rows one after the other, from last to first.</summary>
    public virtual void HideItemsReverse(float delayOffset, Action? onDeleteFinished)
    {
        HidePinnedCell();
        if (IsEmpty())
        {
            onDeleteFinished?.Invoke();
            return;
        }
        StopRoutines();
        isLoading = false; // one of them may have been filling the list
        StartRoutine(Steps());

        IEnumerator Steps()
        {
            foreach (var row in Rows.Reverse().ToArray())
            {
                bool isSeen = row.IsInsideScreenView(horizontal: true); // sideways only: rows above and below the viewport fade, too
                row.HideItem(withAnimation: isSeen);
                yield return isSeen ? Wait.Seconds(delayOffset) : null;
            }
            onDeleteFinished?.Invoke();
        }
    }
}
