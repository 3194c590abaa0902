namespace Velkora.Protocol;

public sealed class AskLiveReq() : RequestBase(WSCommand.ASK_LIVE)
{
    /// <summary>The number of lives that fill a request, and the number of hours for which it stays open.</summary>
    public const int MaxLives = 5, OpenHours = 4;
}

public sealed class HelpLiveReq(string recordId) : RequestBase(WSCommand.HELP_LIVE)
{
    public string rId = recordId;
}

/// <summary>Fetches the open life requests in the player's team.</summary>
public sealed class FetchAskLiveReq() : RequestBase(WSCommand.FETCH_ASK_LIVE);

public sealed class FetchAskLiveRes : ResponseBase<AskLiveDataRes>;

public sealed class AskLiveDataRes
{
    public List<AskLiveItemDataRes> arr = [];
    public long nA;

    public List<AskLiveItemDataRes> ItemData => arr;

    /// <summary>When the player can next ask for lives, in milliseconds since 1970, or 0 if they already can.</summary>
    public long NextAction => nA;
}

public sealed class AskLiveItemDataRes : RequestEntry
{
    public bool avl;
    public int sz;
    public int co;

    /// <summary>Whether the player can give a life for this request.</summary>
    public bool Available => avl;

    /// <summary>The number of lives that fill the request.</summary>
    public int Size => sz;

    /// <summary>The number of lives given so far.</summary>
    public int Count => co;
}

/// <summary>Fetches the lives that others have given to the player.</summary>
public sealed class FetchHelpedLiveReq() : RequestBase(WSCommand.FETCH_HELPED_LIVE);

public sealed class FetchHelpedLiveRes : ResponseBase<HelpedLiveDataRes>;

public sealed class HelpedLiveDataRes
{
    public List<HelpedLiveItemDataRes> arr = [];

    public List<HelpedLiveItemDataRes> ItemData => arr;
}

public sealed class HelpedLiveItemDataRes : RequestEntry;

public sealed class ClaimLiveReq(string recordId) : RequestBase(WSCommand.CLAIM_LIVE)
{
    public string rId = recordId;
}
