namespace Velkora.Protocol;

// What the entries of the lists have in common.

/// <summary>Somebody who does something, or belongs somewhere.</summary>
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

/// <summary>What somebody says. All times here are milliseconds since 1970, in UTC.</summary>
public abstract class MessageEntry : PlayerEntry
{
    /// <summary>No text has more letters.</summary>
    public const int LongestText = 200;

    public string t = "";
    public long ti;

    public string Text => t;
    public long Time => ti;
}

/// <summary>What somebody asks for or gives. The record's id serves to answer it.</summary>
public abstract class RequestEntry : PlayerEntry
{
    public long ti;
    public int lv;
    public string rId = "";

    public long Time => ti;
    public int Level => lv;
    public string RecordId => rId;
}

/// <summary>A player with a score.</summary>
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
    /// <summary>No team has more members.</summary>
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
    public int Count => c;

    /// <summary>The lowest that may join.</summary>
    public int Level => lv;
    public string Name => n;
    public int Score => sc;
    public string Description => des;
    public int Size => s;
    public long CreateTime => cTi;
    public bool IsPublic => pub;
    public int ClanId => cId;
}
