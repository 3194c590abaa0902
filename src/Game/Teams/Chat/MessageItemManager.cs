namespace Velkora.Game.Teams;

/// <summary>
/// The messages of one chat, with the newest at the bottom. Scrolls to new messages, unless the player has scrolled up to read.
/// </summary>
public sealed class MessageItemManager : WQItemManagerBase
{
    /// <summary>The assumed height of a message that hasn't been measured yet.</summary>
    public const float GuessedHeight = 200;

    const float Gap = 32, NearEnd = 60, FollowSeconds = 0.25f;

    Tween? scrollTween;

    /// <summary>Whether messages were added or removed while the list was hidden, because nothing can be measured then.</summary>
    bool needsLayout;

    public ChatDataType type;

    /// <summary>The views of the messages that are currently visible.</summary>
    public IEnumerable<MessageItem> msgItems => Rows.Cast<UserOtherMessageItem>().Select(row => row.Shown);

    public bool IsAtEnd => scrollTween is { IsDone: false } || Scroller.Range.Y - Scroller.Offset.Y < NearEnd;

    RowList Scroller => scroller!;
    bool IsWaiting => loadingIcon!.Active;

    public static MessageItemManager Build(RectTransform parent, Place place, ChatDataType type = default)
    {
        var list = parent.AddList(new MessageItemManager { itemTemplate = UserOtherMessageItem.Build, type = type }, place);
        list.Scroller.Spacing = Gap;
        return list;
    }

    /// <param name="lines">The messages, newest first.</param>
    public void SetData(List<MessageItemData> lines)
    {
        lines.Reverse();
        datas = [.. lines];
        ToggleLoadState(false);
        UpdateLayout(toEnd: true);
    }

    public void AddMessage(MessageItemData line, Action? done = null)
    {
        bool follows = IsAtEnd || line.source == MessageSource.FromUser;
        datas.Add(line);
        UpdateLayout(toEnd: false);
        if (follows && Object.IsLive) scrollTween = Scroller.JumpTo(datas.Count, FollowSeconds).Ease(Motions.Out);
        Rows.FirstOrDefault(row => row.data == line)?.PlayShowAnimation();
        done.SafeInvoke();
    }

    public void Remove(MessageItemData line)
    {
        if (datas.Remove(line)) UpdateLayout(toEnd: false);
    }

    public override void ClearItem(WQItemBase item) => Remove(item.data!.Cast<MessageItemData>());

    public override float GetCellViewSize(RowList? scroller, int dataIndex) =>
        datas[dataIndex]!.cellSize is var measured and not 0 ? measured : GuessedHeight;

    public void RefreshElapsedTime()
    {
        foreach (var view in msgItems) view.RefreshElapsedTime();
    }

    public void PlayShowAnimationAllItems()
    {
        foreach (var view in msgItems) view.PlayShowAnimation();
    }

    public void ToggleLoadState(bool isOn) => loadingIcon!.Active = isOn;

    /// <summary>Redoes the layout. This hides the list for one frame.</summary>
    public void RefreshContent()
    {
        CoroutineHandler.Instance.RunCoroutine(Steps(), isSceneCoroutine: true);

        IEnumerator Steps()
        {
            LayoutUtils.RefreshLayout(Scroller.Content);
            Object.Active = false;
            yield return null;
            if (!IsDestroyed) Object.Active = true;
        }
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        if (needsLayout) StartRoutine(CatchUp());

        // The rows only become active after the list does.
        IEnumerator CatchUp()
        {
            yield return null;
            if (needsLayout) UpdateLayout(toEnd: true);
        }
    }

    /// <summary>Updates the layout. Messages that don't fill the window are aligned to its lower edge.</summary>
    void UpdateLayout(bool toEnd)
    {
        toEnd |= needsLayout;
        needsLayout = !Object.IsLive;
        if (needsLayout || IsWaiting) return;
        Scroller.Padding = new(0, Gap / 2, 0, Gap + 8);
        if (toEnd) Scroller.Reload(1);
        else Scroller.Reload();
        float room = Scroller.Rect.Size.Y - Scroller.Content.Size.Y;
        if (room <= 0) return;
        Scroller.Padding = Scroller.Padding with { Top = Scroller.Padding.Top + room };
        Scroller.Reload();
    }
}
