namespace Velkora.Protocol;

/// <summary>Used for checking, joining and refreshing the league.</summary>
public sealed class JoinRoyalLeagueReq(int level) : RequestBase(WSCommand.JOIN_ROYAL_LEAGUE)
{
    public int lv = level;
}

public sealed class JoinRoyalLeagueRes : ResponseBase<RoyalLeagueResData>;

public sealed class RoyalLeagueResData
{
    public List<RoyalLeagueResItemData> arr = [];
    public int rk;

    public List<RoyalLeagueResItemData> ItemDatas => arr;
    public int Rank => rk;
}

public sealed class RoyalLeagueResItemData : RankingEntry
{
    public bool cl;
    public int gr;
    public int lg;

    public bool Claimed => cl;
    public int GroupId => gr;
    public int League => lg;
}

/// <summary>Adds a value, which may be negative, to the player's score.</summary>
public sealed class ScoreRoyalLeagueReq(int value) : RequestBase(WSCommand.SCORE_ROYAL_LEAGUE)
{
    public int v = value;
}

public sealed class ScoreRoyalLeagueRes : ResponseBase<ScoreRoyalLeagueResData>;

public sealed class ScoreRoyalLeagueResData
{
    public int rk;

    public int Rank => rk;
}

public sealed class ClaimRoyalLeagueReq() : RequestBase(WSCommand.CLAIM_ROYAL_LEAGUE);
