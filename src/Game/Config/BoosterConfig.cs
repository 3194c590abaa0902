namespace Velkora.Game.Config;

/// <summary>From which level on there are boosters, and what they cost.</summary>
public sealed class BoosterConfig : RemoteAsset<AllBoosterConfigs>
{
    public AllBoosterConfigs allBoosterConfigs = new();

    public static BoosterConfig Instance => ResourceManager.Get<BoosterConfig>();

    protected override ref AllBoosterConfigs Record => ref allBoosterConfigs;

    /// <summary>The prices for buyers. <see cref="FirebaseRemote.IsBuyer"/> says who counts as one.</summary>
    static BoosterConfig ForBuyers => ResourceManager.Get<BoosterConfig>("IapBoosterConfig");

    public BoosterConfigItem? this[ItemID boosterID]
    {
        get
        {
            var boosters = FirebaseRemote.IsBuyer ? ForBuyers.allBoosterConfigs : FirebaseRemote.allBoosterConfigs ?? allBoosterConfigs;
            return boosters.configList.Find(item => item.id == boosterID);
        }
    }
}

public sealed class AllBoosterConfigs : IChecked
{
    public List<BoosterConfigItem> cl = [];

    public List<BoosterConfigItem> configList => cl;

    /// <summary>A booster that isn't listed stays locked. A locked box would open for nothing.</summary>
    public IEnumerable<string> Faults()
    {
        if (!cl.Exists(item => item.id == ItemID.OpenBox)) yield return $"cl: {ItemID.OpenBox} lacks a price";
    }
}

public sealed class BoosterConfigItem : IChecked
{
    public ItemID id;
    public int ul;
    public List<BoosterBuyConfigItem> bc = [];

    public int unlockLevel => ul;

    /// <summary>What it costs after so many purchases in the same level. The last price goes on.</summary>
    public BoosterBuyConfigItem? this[int buyCount] => bc.Count == 0 ? null : bc[Math.Min(buyCount, bc.Count - 1)];

    public IEnumerable<string> Faults()
    {
        if (bc.Count == 0 || bc.Exists(price => price.c < 0)) yield return $"bc: {id} lacks a price";
    }
}

public sealed class BoosterBuyConfigItem
{
    public int c, a = 1;
    public bool ad;

    public int Cost => c;
    public int Amount => a;

    /// <summary>Watching an ad will do instead.</summary>
    public bool AllowAds => ad;
}
