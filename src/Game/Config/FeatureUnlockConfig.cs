namespace Velkora.Game.Config;

public enum FeatureUnlockId { None, RoyalLeague, Leaderboard, SyncData }

/// <summary>Which features are on.</summary>
public sealed class FeatureUnlockConfig : RemoteAsset<FeatureUnlockConfigContent>
{
    public FeatureUnlockConfigContent c = new();

    public static FeatureUnlockConfig Instance => ResourceManager.Get<FeatureUnlockConfig>();

    public FeatureUnlockConfigContent Content => FirebaseRemote.FeatureUnlockConfigContent ?? c;

    protected override ref FeatureUnlockConfigContent Record => ref c;

    public FeatureUnlockConfigItem? GetItem(FeatureUnlockId id) => Content.ConfigList.Find(item => item.FeatureId == id);

    /// <summary>Returns whether a feature is on. Features that aren't listed are off.</summary>
    public bool IsFeatureUnlocked(FeatureUnlockId id) => GetItem(id) is { Unlocked: true };
}

public sealed class FeatureUnlockConfigContent
{
    public List<FeatureUnlockConfigItem> cl = [];

    public List<FeatureUnlockConfigItem> ConfigList => cl;
}

public sealed class FeatureUnlockConfigItem
{
    public FeatureUnlockId id;
    public bool u;

    public FeatureUnlockId FeatureId => id;
    public bool Unlocked => u;
}
