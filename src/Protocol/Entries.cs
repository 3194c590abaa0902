namespace Velkora.Protocol;

// The base classes of the entries in lists. All times are in milliseconds since 1970, in UTC.

/// <summary>A list entry about a player, such as a sender or a team member.</summary>
public abstract class PlayerEntry
{
    public string cc = "";
    public int a;
    public string k = "";
    public string n = "";

    public string CountryCode => cc;
    public int AvatarId => a;
    public string UserId => k;
    public string Name => n;
}

/// <summary>A chat message. Its time is in milliseconds since 1970, in UTC.</summary>
public abstract class MessageEntry : PlayerEntry
{
    /// <summary>The maximum number of characters in a message.</summary>
    public const int MaxTextLength = 200;

    public string t = "";
    public long ti;

    public string Text => t;
    public long Time => ti;
}

/// <summary>A request to join a team or for lives, or a life that was given. The record ID is used to respond to it.</summary>
public abstract class RequestEntry : PlayerEntry
{
    public long ti;
    public int lv;
    public string rId = "";

    public long Time => ti;
    public int Level => lv;
    public string RecordId => rId;
}

/// <summary>A player in a ranking.</summary>
public abstract class RankingEntry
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

    public string CountryCode => cc;
    public string Id => id;
    public int Score => sc;
    public int AvatarId => a;
    public long Time => ti;
    public int Level => lv;
    public int Cp => cp;
    public string Name => n;
    public int ClanIcon => cA;
    public int ClanId => cId;
    public string ClanName => cN;
}

public abstract class TeamEntry
{
    /// <summary>The maximum number of members in a team.</summary>
    public const int MaxMembers = 50;

    public int a;
    public int c;
    public int lv;
    public string n = "";
    public int sc;
    public string des = "";
    public int s;
    public long cTi;
    public bool pub;
    public int cId;

    public int Icon => a;

    /// <summary>The number of members.</summary>
    public int Count => c;

    /// <summary>The minimum level to join.</summary>
    public int Level => lv;
    public string Name => n;
    public int Score => sc;
    public string Description => des;

    /// <summary>The maximum number of members.</summary>
    public int Size => s;
    public long CreateTime => cTi;
    public bool IsPublic => pub;
    public int ClanId => cId;
}
