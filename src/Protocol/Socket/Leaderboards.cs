namespace Velkora.Protocol;

/// <summary>Fetches a leaderboard. If the country is empty, it is the one for the whole world.</summary>
public sealed class ReadLeaderboardReq(string countryCode) : RequestBase(WSCommand.READ_LEADERBOARD)
{
    public string cc = countryCode;

    public override string Key => c + cc;
}

public sealed class ReadLeaderboardRes : ResponseBase<ReadLeaderboardResData>
{
    public override string Key => c + d.cc;
}

public sealed class ReadLeaderboardResData
{
    public int rk;
    public List<ReadLeaderboardItem> arr = [];
    public string cc = "";

    public int Rank => rk;
    public List<ReadLeaderboardItem> Items => arr;
    public string CountryCode => cc;
}

public sealed class ReadLeaderboardItem : RankingEntry
{
    public int cup;

    public int Avatar => a;
    public int numCup => cup;
}

public sealed class ReadTopClanReq() : RequestBase(WSCommand.READ_TOP_CLAN);

public sealed class ReadTopClanCountryReq(string countryCode) : RequestBase(WSCommand.READ_TOP_CLAN)
{
    public string cc = countryCode;

    public override string Key => c + cc;
}

public sealed class ReadTopClanRes : ResponseBase<ReadTopClanDataRes>
{
    public override string Key => c + d.cc;
}

public sealed class ReadTopClanDataRes
{
    public List<ClanItemDataRes> arr = [];
    public string cc = "";

    public List<ClanItemDataRes> ItemData => arr;
    public string CountryCode => cc;
}

public sealed class ReadTopWeeklyScoreReq(int week) : RequestBase(WSCommand.READ_TOP_WEEKLY_SCORE)
{
    public int wk = week;
}

public sealed class ReadTopWeeklyScoreRes : ResponseBase<ReadTopWeeklyScoreResData>;

public sealed class ReadTopWeeklyScoreResData
{
    public List<ReadTopWeeklyScoreResItemData> arr = [];
    public int rk;

    public List<ReadTopWeeklyScoreResItemData> ItemDatas => arr;
    public int Rank => rk;
}

public sealed class ReadTopWeeklyScoreResItemData : RankingEntry
{
    public bool cl;
    public int gr;
    public int wk;

    public bool Claimed => cl;
    public int GroupId => gr;
    public int WeekId => wk;
}
