namespace Velkora.Game.Config;

/// <summary>Chains of consecutive levels. The player's skill would be rated at the end of each chain, but no game rule uses them.</summary>
public sealed class LevelChainConfig : RemoteAsset<AllLevelChainConfig>
{
    public int MaxLevel = 30;
    public AllLevelChainConfig allLevelChainConfig = new();
    public bool showOnlyModify;

    [NotStored] int levelPhanLoaiFinal;

    public static LevelChainConfig Instance => ResourceManager.Get<LevelChainConfig>();

    /// <summary>The last level before the first chain.</summary>
    public static int LevelPhanLoaiFinal { get => Instance.levelPhanLoaiFinal; set => Instance.levelPhanLoaiFinal = value; }

    protected override ref AllLevelChainConfig Record => ref allLevelChainConfig;

    public void Validate() => allLevelChainConfig.Validate();
}

public sealed class AllLevelChainConfig : IChecked
{
    public List<ChainWinLosePercent> w = [];
    public string c = "";

    public List<ChainWinLosePercent> winLosePercent => w;

    /// <summary>The lengths of the chains, such as "5,5,10". The last one repeats for ever.</summary>
    public string ChainDuration => c;

    public LevelPoint this[int level] => new() { l = level };

    public ChainWinLosePercent GetChainWinLosePercent(int level) =>
        w.Find(range => range.Level >= level) ?? new() { l = level, w = 60, o = 40 };

    public List<int> GetChainDuration() => StringUtils.ToListInt(c, ',') ?? [];

    /// <summary>Returns whether a chain ends with this level.</summary>
    public bool IsCalculateSkillLevel(int level)
    {
        var lengths = GetChainDuration();
        int end = LevelChainConfig.LevelPhanLoaiFinal;
        foreach (int length in lengths)
        {
            end += length;
            if (level == end) return true;
        }
        return level > end && (level - end) % lengths[^1] == 0;
    }

    /// <summary>Returns the level from which the chain that ends with this level is counted.</summary>
    public int FromLevel(int level)
    {
        var lengths = GetChainDuration();
        int start = LevelChainConfig.LevelPhanLoaiFinal;
        foreach (int length in lengths)
        {
            if (level == start + length) return start;
            start += length;
        }
        return level - lengths[^1] + 1;
    }

    /// <summary>Sorts the entries by level.</summary>
    public void Validate() => w = [.. w.OrderBy(range => range.Level)];

    public IEnumerable<string> Faults() => GetChainDuration() is [.., > 0] ? [] : [$"c: \"{c}\" isn't a list such as \"5,5,10\""];
}

/// <summary>The percentages for all levels up to <see cref="Level"/>.</summary>
public sealed class ChainWinLosePercent
{
    public int l, w, o;

    public int Level => l;
    public int WinPercent => w;
    public int LosePercent => o;
}

/// <summary>Settings for a single level. No level has any yet.</summary>
public sealed class LevelPoint
{
    public int l;

    public int Level => l;

    public void Validate(int lv) => l = lv;
    public int BigLoseCompletedPercentThreshole() => 0;
    public int GetWinLeftOverTimeThreshold() => 0;

    /// <summary>Returns how many ranks the level moves a player up, and how many down.</summary>
    public (int, int) CheckTangGiamHang() => (0, 0);
}
