namespace Velkora.Game.Teams;

/// <summary>The teams that were found. Their buttons depend on the player's open join requests.</summary>
public sealed class ClanSearchManager : PanelList
{
    SceneObject? emptyInfo;

    public static ClanSearchManager Build(RectTransform parent, Place place)
    {
        var list = parent.AddList(new ClanSearchManager { itemTemplate = ClanSearchItem.Build }, place);
        list.emptyInfo = list.AddEmptyInfo("search", "text_popup_text_clannotfound");
        list.AddPanel(PanelButton.Team(list.OnViewTeamInfo));
        return list;
    }

    public override void SetData(WQItemDataBase?[]? _datas)
    {
        base.SetData(_datas);
        emptyInfo?.Active = datas.Count == 0;
        ReadRequests();
    }

    public override void HideAllItems()
    {
        base.HideAllItems();
        emptyInfo?.Active = false;
    }

    public void OnViewTeamInfo()
    {
        if (GetSelecting<ClanSearchItem>() is not { } row) return;
        row.OnViewTeamClick();
        viewBtn?.HideViewButton(immediate: false);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        Listen(ClanStatus.Instance.OnClanChange, _ => Refresh());
        this.RefreshAtLogin(ReadRequests);
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        ReadRequests();
    }

    /// <summary>Reads the player's join requests again, because the backend doesn't announce when a leader has rejected one.</summary>
    void ReadRequests() => ClanStatus.Instance.LoadRequestSent(Refresh);
}
