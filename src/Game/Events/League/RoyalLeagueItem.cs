namespace Velkora.Game.Events;

/// <summary>A row of the league's board. Its score is the crowns.</summary>
public sealed class RoyalLeagueItem : RankItem
{
    public RoyalLeagueItemData? Data => data as RoyalLeagueItemData;

    public static RoyalLeagueItem BuildRow() => Build(new RoyalLeagueItem(), scoreIcon: "crown");
}
