namespace Velkora.Game.Events;

/// <summary>Balances two columns of icons. Everything visible in a column counts, but only event icons are moved.</summary>
public sealed class EventUIPositioner(RectTransform leftHolder, RectTransform rightHolder)
{
    const int ChangeThreshold = 2, MaxEventCountPerSide = 5;
    const float CompactScale = 0.8f, CompactPadding = -20;

    public static (List<InfoBase> Icons, int Count) GetActiveEvents(Transform holder)
    {
        var shown = holder.Children.Select(child => child.Object).Where(child => child.Active).ToList();
        return ([.. shown.Select(child => child.Get<InfoBase>()).OfType<InfoBase>()], shown.Count);
    }

    /// <summary>Moves icons from the end of the list to the end of the other column.</summary>
    public static void MoveEvents(List<InfoBase> events, Transform target, EventSide side, int moveCount)
    {
        for (; moveCount > 0 && events is [.., var last]; moveCount--)
        {
            last.Transform.SetParent(target, keepWorld: true);
            last.ChangeSide(side);
            events.Remove(last);
        }
    }

    public static void SortLockedEventsToEnd(InfoBase[] allEvents)
    {
        foreach (var icon in allEvents)
            if (icon.Status == null) WQLogger.LogWarning($"{icon.Name} has no status");
            else if (!icon.Status.UnlockShowed) icon.Transform.SiblingIndex = int.MaxValue;
    }

    public static void SetHolderScale(Transform holder, float scale)
    {
        foreach (var child in holder.Children)
        {
            child.LocalScale = new(scale);
            child.Object.Get<ButtonScaler>()?.UpdateOriginScale();
        }
    }

    public void UpdatePositions(InfoBase[] allEvents)
    {
        SortLockedEventsToEnd(allEvents);
        BalanceEventDistribution();
        AdjustScaleIfNeeded();
    }

    public void BalanceEventDistribution()
    {
        var (left, right) = (GetActiveEvents(leftHolder), GetActiveEvents(rightHolder));
        int more = left.Count - right.Count;
        if (more >= ChangeThreshold) MoveEvents(left.Icons, rightHolder, EventSide.Right, more / 2);
        else if (-more >= ChangeThreshold) MoveEvents(right.Icons, leftHolder, EventSide.Left, -more / 2);
    }

    public void AdjustScaleIfNeeded()
    {
        if (Math.Max(GetActiveEvents(leftHolder).Count, GetActiveEvents(rightHolder).Count) > MaxEventCountPerSide) ApplyCompactMode();
    }

    /// <summary>Makes the icons smaller and moves them closer together. This is never undone while the columns exist.</summary>
    public void ApplyCompactMode()
    {
        Shrink(leftHolder, new(CompactPadding, 0, 0, 0));
        Shrink(rightHolder, new(0, 0, CompactPadding, 0));

        static void Shrink(RectTransform holder, Edges padding)
        {
            SetHolderScale(holder, CompactScale);
            if (holder.Object.Get<Column>() is { } column) (column.Padding, column.Spacing) = (padding, 0);
        }
    }
}
