namespace Velkora.Game.Config;

/// <summary>Chains of levels, to judge a player's skill at the end of each. No rule of the game reads them.</summary>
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

    /// <summary>A chain ends with this level.</summary>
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

    /// <summary>Where the chain that ends with this level is counted from.</summary>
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

    /// <summary>Puts the levels in order.</summary>
    public void Validate() => w = [.. w.OrderBy(range => range.Level)];

    public IEnumerable<string> Faults() => GetChainDuration() is [.., > 0] ? [] : [$"c: \"{c}\" are no lengths such as \"5,5,10\""];
}

/// <summary>For the levels up to this one.</summary>
public sealed class ChainWinLosePercent
{
    public int l, w, o;

    public int Level => l;
    public int WinPercent => w;
    public int LosePercent => o;
}

/// <summary>The tuning of a single level. No level has any of its own.</summary>
public sealed class LevelPoint
{
    public int l;

    public int Level => l;

    public void Validate(int lv) => l = lv;
    public int BigLoseCompletedPercentThreshole() => 0;
    public int GetWinLeftOverTimeThreshold() => 0;

    /// <summary>By how many ranks it moves a player up, and down.</summary>
    public (int, int) CheckTangGiamHang() => (0, 0);
}
