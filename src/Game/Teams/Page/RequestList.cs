namespace Velkora.Game.Teams;

/// <summary>Requests to join, which go as they are settled. Without any, it says so.</summary>
public abstract class RequestList : WQItemManagerBase
{
    readonly List<WQItemDataBase?> settled = [];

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
        settled.Add(request);
        if (Rows.FirstOrDefault(row => row.data == request) is not { } shown) TakeOutSettled();
        else
        {
            shown.PlayHideAnimation();
            Runtime.Tweens.After(shown.hideAnimation?.Length ?? 0, TakeOutSettled, this); // the row may scroll out of sight meanwhile
        }
    }

    /// <summary>Also those whose rows are still on their way out, as the reload would bring them back.</summary>
    void TakeOutSettled()
    {
        if (datas.RemoveAll(settled.Contains) == 0) return;
        settled.Clear();
        scroller?.Reload();
        ShowIfEmpty();
    }

    void ShowIfEmpty() => emptyRequestInfo?.Active = datas.Count == 0;
}
