namespace Velkora.Game.Events;

/// <summary>A row of the weekly board.</summary>
public sealed class WeeklyLeaderboardItemRankData : RankItemData
{
    public string countryId = "";
    public int level;
}
