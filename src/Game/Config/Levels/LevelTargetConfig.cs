namespace Velkora.Game.Config;

public enum TargetType { Normal, Good, Bad }

/// <summary>Three kinds of targets for each level. No game rule uses them.</summary>
public sealed class LevelTargetConfig : RemoteAsset<AllLevelTargetConfig>
{
    public AllLevelTargetConfig allLevelTargetConfig = new();

    public static LevelTargetConfig Instance => ResourceManager.Get<LevelTargetConfig>();
    public static string remoteConfig => FirebaseRemote.KeyRemote.LevelTargetConfig.Key;

    public AllLevelTargetConfig AllLevelTargetConfig => allLevelTargetConfig;

    protected override ref AllLevelTargetConfig Record => ref allLevelTargetConfig;
}

public sealed class AllLevelTargetConfig
{
    public List<LevelTargets> at = [];

    public List<LevelTargets> allTargets => at;

    public LevelTargets? this[TargetType type] => at.Find(targets => targets.TargetType == type);
}

public sealed class LevelTargets
{
    public TargetType t;
    public List<LevelProperties> lvs = [];

    public TargetType TargetType => t;
    public List<LevelProperties> Levels => lvs;

    /// <summary>
    /// The target of a level, or -1 past the end of the list. Uses the position in the list, not the level number of the entry.
    /// </summary>
    public int this[int level] => lvs.ElementAtOrDefault(level - 1)?.target ?? -1;
}

public sealed class LevelProperties
{
    public int lv, tg;

    public int level => lv;
    public int target => tg;
    public string Label => $"Level {lv}";
}
