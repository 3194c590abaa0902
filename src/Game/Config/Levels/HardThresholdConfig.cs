namespace Velkora.Game.Config;

/// <summary>A threshold for each range of levels and each difficulty label. No game rule uses it.</summary>
public sealed class HardThresholdConfig : RemoteAsset<AllHardThreshold>
{
    public const int defaultThreshold = 1;

    public AllHardThreshold allHardThreshold = new();

    public static HardThresholdConfig Instance => ResourceManager.Get<HardThresholdConfig>();
    public static string remoteConfig => FirebaseRemote.KeyRemote.HardThresholdConfig.Key;

    protected override ref AllHardThreshold Record => ref allHardThreshold;

    public int GetHardThreshold(int level, LevelMark levelHard)
    {
        var range = (FirebaseRemote.allHardThreshold ?? allHardThreshold).levels.Find(each => each.level >= level);
        return range == null ? defaultThreshold : levelHard switch
        {
            LevelMark.Normal => range.normal,
            LevelMark.Hard => range.hard,
            LevelMark.SuperHard => range.superHard,
            _ => defaultThreshold,
        };
    }
}

public sealed class AllHardThreshold
{
    public List<HardThreshold> h = [];

    public List<HardThreshold> levels => h;
}

/// <summary>The thresholds for all levels up to <see cref="level"/>.</summary>
public sealed class HardThreshold
{
    public int l = 1, n = 1, h = 1, s = 1;

    public int level => l;
    public int normal => n;
    public int hard => h;
    public int superHard => s;
}
