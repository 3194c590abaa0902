using Velkora.Protocol;

namespace Velkora.Game.Events;

/// <summary>A player's place in the league, with the prize for that place.</summary>
public sealed class RoyalLeagueItemData : RankItemData
{
    public int crownNum;

    public RoyalLeagueItemData(RoyalLeagueResItemData row, int rank)
    {
        (id, playerName, avatarId, clanName, clanId) = (row.Id, row.Name, row.AvatarId, row.ClanName, row.ClanId);
        (this.rank, crownNum, score) = (rank, row.Score, row.Score);
        (hasPrize, pinned) = (rank <= RoyalLeagueStatus.CLAIMABLE_RANK, IsCurrentUser);
        if (DataSetter.Instance.WorldLeagueData.ElementAtOrDefault(rank - 1) is not { } prize) return;
        prizeData = prize.prizeData;
        GetChestType(prize.chestId);
    }
}
