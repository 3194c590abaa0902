using Velkora.Protocol;

namespace Velkora.Game.Teams;

public sealed class TeamMemberItemData : WQItemDataBase
{
    /// <summary>The member's rank in the team, starting from 1.</summary>
    public int rank;
    public int avatarId;
    public string memName = "";
    public string id = "";
    public int cupNum;
    public int level;
    public long lastOnlineTime;
    public string country = "";
    public bool isOnLine;
    public bool isLeader;

    public bool IsCurrentUser => id == PlayerStatus.Instance.Id;

    public static List<TeamMemberItemData> From(List<ClanMemberItemDataRes> members) => [.. members.Select(From)];

    static TeamMemberItemData From(ClanMemberItemDataRes member, int index) => new()
    {
        rank = index + 1,
        id = member.UserId,
        memName = member.Name,
        avatarId = member.AvatarId,
        cupNum = member.LeagueCup,
        level = member.Level,
        country = member.CountryCode,
        lastOnlineTime = member.LastOnlineTime,
        isOnLine = member.IsOnLine,
        isLeader = member.MemberType == ClanMemberItemDataRes.LeaderType,
    };
}
