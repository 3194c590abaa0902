namespace Velkora.Protocol;

/// <summary>Checks, joins and refreshes alike.</summary>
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

public sealed class RoyalLeagueResItemData
{
    public string cc = "";
    public int a;
    public bool cl;
    public int lv;
    public int gr;
    public string cN = "";
    public int cp;
    public string n = "";
    public int sc;
    public long ti;
    public string id = "";
    public int lg;
    public int cA;
    public int cId;

    public string CountryCode => cc;
    public int AvatarId => a;
    public bool Claimed => cl;
    public int Level => lv;
    public int GroupId => gr;
    public string ClanName => cN;
    public int Cp => cp;
    public string Name => n;
    public int Score => sc;
    public long Time => ti;
    public string Id => id;
    public int League => lg;
    public int ClanIcon => cA;
    public int ClanId => cId;
}

/// <summary>The value is added to the score, and may be negative.</summary>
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
