namespace Velkora.Game.Events;

/// <summary>The league's board.</summary>
public sealed class RoyalLeagueItemManager : RankItemManager
{
    public RoyalLeagueItem? SelectingRankItem => selectingItem as RoyalLeagueItem;

    /// <summary>No row of the last board stays while the new ones come.</summary>
    public override void SetData(
        WQItemDataBase?[]? datas, float delayOffset, Action? onSetDataFinished, Action<int>? setDataIndex = null, bool hideAllItem = true)
        => base.SetData(datas, delayOffset, onSetDataFinished, setDataIndex, hideAllItem: true);
}
