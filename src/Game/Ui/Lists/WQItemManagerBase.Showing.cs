namespace Velkora.Game.Ui;

/// <summary>How the rows come and go, all at once or one after the other.</summary>
partial class WQItemManagerBase
{
    /// <summary>Hides all rows, whether the icon comes or goes.</summary>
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

    /// <summary>Steps for a routine: the disabled rows come from the first on, or the others fade from the last on.</summary>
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

    /// <summary>The rows go from the last to the first.</summary>
    public virtual void HideItemsReverse(float delayOffset, Action? onDeleteFinished)
    {
        HidePinnedCell();
        if (IsEmpty())
        {
            onDeleteFinished?.Invoke();
            return;
        }
        StopRoutines();
        isLoading = false; // a fill may have been among them
        StartRoutine(Steps());

        IEnumerator Steps()
        {
            foreach (var row in Rows.Reverse().ToArray())
            {
                bool isSeen = row.IsInsideScreenView(horizontal: true); // sideways only: those above and below fade, too
                row.HideItem(withAnimation: isSeen);
                yield return isSeen ? Wait.Seconds(delayOffset) : null;
            }
            onDeleteFinished?.Invoke();
        }
    }
}
