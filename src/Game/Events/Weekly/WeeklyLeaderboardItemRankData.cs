namespace Velkora.Game.Events;

/// <summary>A row on the weekly leaderboard.</summary>
public sealed class WeeklyLeaderboardItemRankData : RankItemData
{
    public string countryId = "";
    public int level;
}
