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

public sealed class ReadProfileResData : RankingEntry
{
    public int rk;
    public int rkC;
    public int ftw;
    public int hm;
    public int hr;
    public int ccp;
    public int pS;
    public int cup;

    public int Avatar => a;
    public int Rank => rk;
    public int RankCountry => rkC;
    public int CP => cp;
    public int ClanAvatar => cA;
    public int FirstTryWin => ftw;
    public int HelpMade => hm;
    public int HelpReceived => hr;
    public int CarCompleted => ccp;

    /// <summary>The player's first day, as DDMMYYYY, or 0 if unknown.</summary>
    public int PlayingSince => pS;
    public int LeagueCup => cup;
}
