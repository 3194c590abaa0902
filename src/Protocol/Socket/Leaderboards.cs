namespace Velkora.Protocol;

/// <summary>An empty country asks for the world's list.</summary>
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

public sealed class ReadLeaderboardItem
{
    public string cc = "";
    public string id = "";
    public int sc;
    public int a;
    public long ti;
    public int lv;
    public int cp;
    public string n = "";
    public int cA;
    public int cId;
    public string cN = "";
    public int cup;

    public string CountryCode => cc;
    public string Id => id;
    public int Score => sc;
    public int Avatar => a;
    public long Time => ti;
    public int Level => lv;
    public int Cp => cp;
    public string Name => n;
    public int ClanIcon => cA;
    public int ClanId => cId;
    public string ClanName => cN;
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

public sealed class ReadTopWeeklyScoreResItemData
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
    public int wk;
    public long ti;
    public string id = "";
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
    public int WeekId => wk;
    public long Time => ti;
    public string Id => id;
    public int ClanIcon => cA;
    public int ClanId => cId;
}
