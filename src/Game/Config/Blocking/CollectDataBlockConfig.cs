using System.Text.Json;
using static Velkora.Game.Analytics.WQAnalytic;

namespace Velkora.Game.Config;

/// <summary>An analytics event, and a rule that applies to it.</summary>
public sealed class BlockDict
{
    public EventName e;
    public CollectDataBlockType t;
}

/// <summary>
/// Which analytics events are sent for which players. The server sends this as a grid, with a row for each event and a column
/// for each rule. Designers write the rules as pairs, and have the grid generated from them.
/// </summary>
public sealed class CollectDataBlockConfig : IChecked
{
    public static readonly int eventCount = Enum.GetValues<EventName>().Length;
    public static readonly int blockTypeCount = Enum.GetValues<CollectDataBlockType>().Length;

    public string remoteConfig = "CollectDataBlock";
    public List<BlockDict> a = [];

    /// <summary>The grid in the text form that the server sends.</summary>
    public string remoteString = "";

    /// <summary>For designers to look at: the player's mask, and what it means for the even-numbered and the odd-numbered events.</summary>
    [NotStored] public string PlayerStatusValue = "", firstString = "", secondString = "";

    [NotStored] int[][] blockCount = [];

    public static CollectDataBlockConfig Instance => ResourceManager.Get<CollectDataBlockConfig>();

    public List<BlockDict> blockDictList => a;
    public int[][] BlockCount => blockCount.Length > 0 ? blockCount : blockCount = GridOf([]);

    IEnumerable<EventName> Contradicted =>
        Enum.GetValues<EventName>().Where(name => Has(name, CollectDataBlockType.AllowAll) && Has(name, CollectDataBlockType.BlockAll));

    /// <summary>Sets the player's mask from the server's grid. If the grid can't be used, the default applies.</summary>
    public bool UpdateRemote(string text)
    {
        try
        {
            remoteString = text;
            if (SetBlockDictList()) PlayerStatus.Instance.ConvertCollectDataBlockToLong(BlockCount);
            return true;
        }
        catch (Exception) { return false; }
    }

    /// <summary>Reads the pairs from the text. Returns false if the text isn't a valid grid.</summary>
    public bool SetBlockDictList()
    {
        if (ParseGrid(remoteString) is not { } grid)
        {
            LoadDefault();
            return false;
        }
        blockCount = grid;
        a =
        [
            .. from name in Enum.GetValues<EventName>()
               from rule in Enum.GetValues<CollectDataBlockType>()
               where grid[(int)name][(int)rule] > 0
               select new BlockDict { e = name, t = rule },
        ];
        return true;
    }

    /// <summary>Replaces the pairs with ones that block the same events as a mask.</summary>
    public bool SetBlockDictList(long mask)
    {
        a = [.. Enum.GetValues<EventName>().Select(name => new BlockDict { e = name, t = RuleOf(name) })];
        return true;

        CollectDataBlockType RuleOf(EventName name) =>
            BitwiseOperations.IsBitSet(mask, (int)name) ? CollectDataBlockType.BlockAll : CollectDataBlockType.AllowAll;
    }

    public void LoadDefault()
    {
        a.Clear();
        PlayerStatus.Instance.SetDefaultCollectDataBlock();
    }

    /// <summary>Generates the grid from the pairs. If they contradict each other, returns false and leaves the grid empty.</summary>
    public bool CheckValid()
    {
        var contradicted = Contradicted.ToList();
        foreach (var name in contradicted.Take(1)) Runtime.Current.Log.Info(Complaint(name));
        blockCount = GridOf(contradicted.Count == 0 ? a : []);
        return contradicted.Count == 0;
    }

    public void Generate() => remoteString = CheckValid() ? Json.Write(BlockCount) : "";
    public void ParseFromString() => SetBlockDictList();

    public void UpdatePlayerStatusValue()
    {
        Generate();
        PlayerStatus.Instance.ConvertCollectDataBlockToLong(BlockCount);
        ShowCollectDataBlockStatus();
    }

    public void ShowCollectDataBlockStatus()
    {
        long mask = PlayerStatus.Instance.CollectDataBlock;
        (PlayerStatusValue, firstString, secondString) = ($"{mask}", Lines(0), Lines(1));

        string Lines(int parity) => string.Concat(
            from name in Enum.GetValues<EventName>()
            where (int)name % 2 == parity
            select $"{name} : {(BitwiseOperations.IsBitSet(mask, (int)name) ? "" : "ENABLE")}\n");
    }

    public IEnumerable<string> Faults() =>
    [
        .. Contradicted.Select(name => $"a: {Complaint(name)}"),
        .. FaultsOfGrid(remoteString).Select(fault => $"remoteString: {fault}"),
    ];

    /// <summary>
    /// Returns what is wrong with a grid. The game silently ignores a grid that it can't use, so the content check looks for
    /// errors here.
    /// </summary>
    public static IEnumerable<string> FaultsOfGrid(string text) =>
        text == "" || ParseGrid(text) != null ? [] : [$"it must be {eventCount} rows of {blockTypeCount} numbers"];

    bool Has(EventName name, CollectDataBlockType rule) => a.Exists(pair => pair.e == name && pair.t == rule);

    static string Complaint(EventName name) => $"Cannot Generate remoteStr because {name} is set both BlockAll & AllowAll";

    static int[][] GridOf(List<BlockDict> pairs)
    {
        int[][] grid = [.. Enumerable.Range(0, eventCount).Select(_ => new int[blockTypeCount])];
        foreach (var pair in pairs) grid[(int)pair.e][(int)pair.t]++;
        return grid;
    }

    static int[][]? ParseGrid(string text)
    {
        try
        {
            var grid = Json.Read<int[][]>(text);
            return grid.Length >= eventCount && grid.Take(eventCount).All(row => row?.Length >= blockTypeCount) ? grid : null;
        }
        catch (JsonException) { return null; }
    }
}
