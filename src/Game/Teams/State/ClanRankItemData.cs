using Velkora.Protocol;

namespace Velkora.Game.Teams;

/// <summary>A team in a ranking.</summary>
public sealed class ClanRankItemData : WQItemDataBase
{
    public int rank;
    public string clanName = "";
    public int clanImgId;
    public string slogan = "";
    public int member;
    public int score;
    public int id;

    /// <summary>The minimum level to join.</summary>
    public int level;
    public bool isPublic;
    public long createTime;

    /// <summary>Always false, because no team's row is pinned, not even the one of the player's own team.</summary>
    public bool IsCurrentUser => false;

    public static ClanRankItemData From(ClanItemDataRes team, int rank) => new()
    {
        rank = rank,
        clanName = team.Name,
        clanImgId = team.Icon,
        slogan = team.Description,
        member = team.Count,
        score = team.Score,
        id = team.ClanId,
        level = team.Level,
        isPublic = team.IsPublic,
        createTime = team.CreateTime,
    };
}
