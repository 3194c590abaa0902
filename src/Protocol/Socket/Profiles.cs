namespace Velkora.Protocol;

public sealed class PushProfileReq(
    string name, int avatar, int level, int cp,
    int firstTryWin, int helpMade, int helpReceived, int carCompleted, int playingSince, int cup) : RequestBase(WSCommand.PUSH_PROFILE)
{
    public string n = name;
    public int a = avatar;
    public int lv = level;
    public int cp = cp;
    public int ftw = firstTryWin;
    public int hm = helpMade;
    public int hr = helpReceived;
    public int ccp = carCompleted;
    public int pS = playingSince;
    public int cup = cup;

    public PushProfileReq(int avatar, int level, int cp) : this("", avatar, level, cp) { }

    public PushProfileReq(string name, int avatar, int level, int cp) : this(name, avatar, level, cp, 0, 0, 0, 0, 0, 0) { }
}

public sealed class ReadProfileReq(string userID) : RequestBase(WSCommand.READ_PROFILE)
{
    public string k = userID;
}

public sealed class ReadProfileRes : ResponseBase<ReadProfileResData>;

public sealed class ReadProfileResData
{
    public string cc = "";
    public int sc;
    public int a;
    public long ti;
    public int rk;
    public int lv;
    public int rkC;
    public string id = "";
    public int cp;
    public string n = "";
    public int cA;
    public int cId;
    public string cN = "";
    public int ftw;
    public int hm;
    public int hr;
    public int ccp;
    public int pS;
    public int cup;

    public string CountryCode => cc;
    public int Score => sc;
    public int Avatar => a;
    public long Time => ti;
    public int Rank => rk;
    public int Level => lv;
    public int RankCountry => rkC;
    public string Id => id;
    public int CP => cp;
    public string Name => n;
    public int ClanAvatar => cA;
    public int ClanId => cId;
    public string ClanName => cN;
    public int FirstTryWin => ftw;
    public int HelpMade => hm;
    public int HelpReceived => hr;
    public int CarCompleted => ccp;
    public int PlayingSince => pS;
    public int LeagueCup => cup;
}
