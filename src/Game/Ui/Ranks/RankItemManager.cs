namespace Velkora.Game.Ui;

/// <summary>A ranking with prizes. Tapping a row offers the player's profile and team.</summary>
public partial class RankItemManager : PanelList
{
    const int ViewPlayer = 0, ViewTeam = 1;

    /// <summary>How much of the list shows above the player's row when their prize is ready, in layout units.</summary>
    const float RoomAbove = 500;

    readonly Event claimed = new();

    public int currentUserIndex;

    RankItemData? Selected => selectingItem?.data as RankItemData;

    public RankItem? FindCurrentUserItem() =>
        Rows.OfType<RankItem>().FirstOrDefault(row => row.data is RankItemData { IsCurrentUser: true });

    public RankItemData? FindCurrentUserData() => datas.OfType<RankItemData>().FirstOrDefault(entry => entry.IsCurrentUser);
    public int CurrentUserIndex() => FindCurrentUserData() is { } own ? currentUserIndex = own.itemIndex : -1;

    /// <summary>Scrolls to the player's row, without an animation.</summary>
    public void SetUserPrizeReady()
    {
        if (scroller == null) return;
        scroller.Stop();
        scroller.Offset = Vector2.Clamp(new(scroller.StartOf(CurrentUserIndex()) - RoomAbove), Vector2.Zero, scroller.Range);
        scroller.LateUpdate();
    }

    public void EnableScroll(bool value) => scroller?.IsLocked = !value;

    /// <summary>Registers a callback for claimed prizes, including those of rows that don't exist yet.</summary>
    public void RegisterClaimEvent(Action callback) => claimed.AddOnce(callback);

    public override WQItemBase GetCellView(RowList? scroller, int dataIndex, int cellIndex)
    {
        var row = base.GetCellView(scroller, dataIndex, cellIndex);
        (row as RankItem)?.OnClaimPrize.AddOnce(claimed.Invoke);
        return row;
    }

    public virtual void OnViewTeamClick()
    {
        if (Selected is not { } entry) return;
        ShowTeam(entry.clanId);
        viewBtn?.HideViewButton(immediate: false);
    }

    public virtual void OnViewPlayerClick()
    {
        if (Selected is not { id: { } id }) return;
        ShowPlayer(id);
        viewBtn?.HideViewButton(immediate: false);
    }

    protected override int[] ButtonsFor(WQItemBase row)
    {
        if (row.data is not RankItemData entry) return [];
        List<int> buttons = [];
        if (!string.IsNullOrEmpty(entry.clanName)) buttons.Add(ViewTeam);
        if (!string.IsNullOrEmpty(entry.playerName) && !string.IsNullOrEmpty(entry.id)) buttons.Add(ViewPlayer);
        return [.. buttons];
    }
}

public static class Rankings
{
    /// <summary>Adds a complete ranking: the rows, the player's own row pinned, and the panel for a tapped row.</summary>
    public static T AddRanking<T>(this RectTransform parent, T list, Place? place = null, bool hasJumpButtons = false)
        where T : RankItemManager
    {
        parent.AddList(list, place, hasPinnedRow: true, hasJumpButtons);
        list.AddPanel(PanelButton.Player(list.OnViewPlayerClick), PanelButton.Team(list.OnViewTeamClick));
        return list;
    }
}
