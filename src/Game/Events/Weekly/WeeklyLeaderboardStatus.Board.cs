using Velkora.Game.Teams;

namespace Velkora.Game.Events;

// The ranking, and the prize for each rank. The player wins ties.
partial class WeeklyLeaderboardStatus
{
    public void UpdateRank()
    {
        if (bots is not { Length: > 0 }) return;
        bots = [.. bots.OrderByDescending(bot => bot.score)];
        rank = 1 + bots.Count(bot => bot.score > score);
    }

    /// <summary>Returns the prizes for the player's rank, or a prize of 0 coins if there are none.</summary>
    public PrizeData[] GetPrizes() => PrizeOf(rank)?.prizeData ?? [new() { itemID = PrizeID.Coin, number = 0 }];

    public ChestType GetChestType() => PrizeOf(rank) is { } prize ? PrizeData.GetChestType(prize.chestId) : ChestType.None;

    public WeeklyLeaderboardItemRankData[] GetRankList()
    {
        if (bots is not { Length: > 0 }) InitLocalBots();
        var rows = bots!.Select(RowOf).Prepend(OwnRow()).OrderByDescending(row => row.score).ToArray();
        foreach (var (index, row) in rows.Index())
        {
            row.rank = index + 1;
            if (PrizeOf(row.rank) is not { } prize) continue;
            (row.hasPrize, row.prizeData) = (true, prize.prizeData);
            row.GetChestType(prize.chestId);
        }
        return rows;
    }

    static RankDataSet? PrizeOf(int rank) =>
        rank is >= 1 and <= PrizeRanks ? DataSetter.Instance.WeeklyPrizeConfigs.Take(rank).LastOrDefault() : null;

    WeeklyLeaderboardItemRankData OwnRow()
    {
        var player = PlayerStatus.Instance;
        return new()
        {
            id = player.Id,
            playerName = player.PlayerName,
            avatarId = player.FrameAvatar,
            clanName = ClanStatus.Instance.ClanName,
            clanId = ClanStatus.Instance.Id,
            score = score,
            countryId = player.Country,
            level = player.Level,
            pinned = true,
        };
    }

    WeeklyLeaderboardItemRankData RowOf(WeeklyLeaderboardBot bot) => new()
    {
        id = bot.id,
        playerName = bot.name == "" ? PlainName.Unnamed : bot.name,
        avatarId = bot.avatar,
        clanName = bot.clanName,
        clanId = bot.clanId,
        score = Math.Max(0, bot.score),
        countryId = bot.countryId,
        level = Math.Max(unlockLevel, Math.Min(bot.score + bot.level + unlockLevel, PlayerStatus.HighestLevel - 1)),
    };
}
