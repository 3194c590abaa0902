namespace Velkora.Game.Config;

public enum TargetType { Normal, Good, Bad }

/// <summary>A target for each level, in three kinds. No rule of the game reads it.</summary>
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

    /// <summary>It goes by the place in the list, not by the number that an entry bears. Beyond the list it is -1.</summary>
    public int this[int level] => lvs.ElementAtOrDefault(level - 1)?.target ?? -1;
}

public sealed class LevelProperties
{
    public int lv, tg;

    public int level => lv;
    public int target => tg;
    public string Label => $"Level {lv}";
}
