namespace Velkora.Game.Teams;

/// <summary>A list of join requests, which are removed as they are settled. Shows a notice when it is empty.</summary>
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

    /// <summary>Removes a settled request. Its row may be showing another one by now.</summary>
    public void Remove(WQItemDataBase request)
    {
        settled.Add(request);
        if (Rows.FirstOrDefault(row => row.data == request) is not { } shown) RemoveSettled();
        else
        {
            shown.PlayHideAnimation();
            Runtime.Tweens.After(shown.hideAnimation?.Length ?? 0, RemoveSettled, this); // the row may have scrolled out of sight by then
        }
    }

    /// <summary>
    /// Removes all settled requests. This includes those whose rows are still being animated, because reloading would bring
    /// them back.
    /// </summary>
    void RemoveSettled()
    {
        if (datas.RemoveAll(settled.Contains) == 0) return;
        settled.Clear();
        scroller?.Reload();
        ShowIfEmpty();
    }

    void ShowIfEmpty() => emptyRequestInfo?.Active = datas.Count == 0;
}
