namespace Velkora.Protocol;

public sealed class EventResponse : HttpResponseBase
{
    public EventResData data = new();
}

public sealed class EventResData : HttpResData
{
    public List<EventResItemData> arr = [];
    public int rk;
    public int sc;

    public List<EventResItemData> Items => arr;
    public int Rank => rk;
    public int Score => sc;
}

public sealed class EventResItemData
{
    public int sc;
    public string cc = "";
    public int eId;
    public int a;
    public long ti;
    public int lv;
    public string id = "";
    public string cN = "";
    public int cp;
    public string n = "";
    public int cA;
    public int cId;

    public int Score => sc;
    public string CountryCode => cc;
    public int EventId => eId;
    public int AvatarId => a;
    public long Time => ti;
    public int Level => lv;
    public string Id => id;
    public string ClanName => cN;
    public int Cp => cp;
    public string Name => n;
    public int ClanIcon => cA;
    public int ClanId => cId;
}
