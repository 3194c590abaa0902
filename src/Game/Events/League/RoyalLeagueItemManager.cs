namespace Velkora.Game.Events;

/// <summary>The league's leaderboard.</summary>
public sealed class RoyalLeagueItemManager : RankItemManager
{
    public RoyalLeagueItem? SelectingRankItem => selectingItem as RoyalLeagueItem;

    /// <summary>Always hides the old rows while the new ones appear, whatever <paramref name="hideAllItem"/> says.</summary>
    public override void SetData(
        WQItemDataBase?[]? datas, float delayOffset, Action? onSetDataFinished, Action<int>? setDataIndex = null, bool hideAllItem = true)
        => base.SetData(datas, delayOffset, onSetDataFinished, setDataIndex, hideAllItem: true);
}
