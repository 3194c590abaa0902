namespace Velkora.Game.Teams;

/// <summary>Requests to join, which go as they are settled. Without any, it says so.</summary>
public abstract class RequestList : WQItemManagerBase
{
    public SceneObject? emptyRequestInfo;

    public override void SetData(WQItemDataBase?[]? _datas)
    {
        base.SetData(_datas);
        ShowIfEmpty();
    }

    public override void ClearItem(WQItemBase item)
    {
        base.ClearItem(item);
        ShowIfEmpty();
    }

    /// <summary>Its row may show another by now.</summary>
    public void Remove(WQItemDataBase request)
    {
        if (Rows.FirstOrDefault(row => row.data == request) is { } shown) shown.PlayHideAnimation(TakeOut);
        else TakeOut();

        void TakeOut()
        {
            if (!datas.Remove(request)) return;
            scroller?.Reload();
            ShowIfEmpty();
        }
    }

    void ShowIfEmpty() => emptyRequestInfo?.Active = datas.Count == 0;
}
