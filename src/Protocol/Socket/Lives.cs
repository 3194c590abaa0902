namespace Velkora.Protocol;

public sealed class AskLiveReq() : RequestBase(WSCommand.ASK_LIVE);

public sealed class HelpLiveReq(string recordId) : RequestBase(WSCommand.HELP_LIVE)
{
    public string rId = recordId;
}

/// <summary>Who in the player's team asks for lives.</summary>
public sealed class FetchAskLiveReq() : RequestBase(WSCommand.FETCH_ASK_LIVE);

public sealed class FetchAskLiveRes : ResponseBase<AskLiveDataRes>;

public sealed class AskLiveDataRes
{
    public List<AskLiveItemDataRes> arr = [];
    public long nA;

    public List<AskLiveItemDataRes> ItemData => arr;
    public long NextAction => nA;
}

public sealed class AskLiveItemDataRes
{
    public string cc = "";
    public int a;
    public long ti;
    public bool avl;
    public int sz;
    public int lv;
    public string k = "";
    public string rId = "";
    public int co;
    public string n = "";

    public string CountryCode => cc;
    public int AvatarId => a;
    public long Time => ti;
    public bool Available => avl;
    public int Size => sz;
    public int Level => lv;
    public string UserId => k;
    public string RecordId => rId;
    public int Count => co;
    public string Name => n;
}

/// <summary>The lives that others gave to the player.</summary>
public sealed class FetchHelpedLiveReq() : RequestBase(WSCommand.FETCH_HELPED_LIVE);

public sealed class FetchHelpedLiveRes : ResponseBase<HelpedLiveDataRes>;

public sealed class HelpedLiveDataRes
{
    public List<HelpedLiveItemDataRes> arr = [];

    public List<HelpedLiveItemDataRes> ItemData => arr;
}

public sealed class HelpedLiveItemDataRes
{
    public string cc = "";
    public int a;
    public long ti;
    public int lv;
    public string k = "";
    public string rId = "";
    public string n = "";

    public string CountryCode => cc;
    public int AvatarId => a;
    public long Time => ti;
    public int Level => lv;
    public string UserId => k;
    public string RecordId => rId;
    public string Name => n;
}

public sealed class ClaimLiveReq(string recordId) : RequestBase(WSCommand.CLAIM_LIVE)
{
    public string rId = recordId;
}
