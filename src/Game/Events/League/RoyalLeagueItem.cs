namespace Velkora.Game.Events;

/// <summary>A row on the league's leaderboard. The score is the number of crowns.</summary>
public sealed class RoyalLeagueItem : RankItem
{
    public RoyalLeagueItemData? Data => data as RoyalLeagueItemData;

    public static RoyalLeagueItem BuildRow() => Build(new RoyalLeagueItem(), scoreIcon: "crown");
}
