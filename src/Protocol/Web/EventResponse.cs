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

public sealed class EventResItemData : RankingEntry
{
    public int eId;

    public int EventId => eId;
}
