namespace Velkora.Game.Config;

/// <summary>The levels at which boosters are unlocked, and their prices.</summary>
public sealed class BoosterConfig : RemoteAsset<AllBoosterConfigs>
{
    public AllBoosterConfigs allBoosterConfigs = new();

    public static BoosterConfig Instance => ResourceManager.Get<BoosterConfig>();

    protected override ref AllBoosterConfigs Record => ref allBoosterConfigs;

    /// <summary>The prices for paying players. <see cref="FirebaseRemote.IsBuyer"/> decides who is one.</summary>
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

    /// <summary>Boosters that aren't listed simply stay locked, but a locked box without a price would open for free.</summary>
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

    /// <summary>The price after this many purchases in the same level. The last price applies to all further purchases.</summary>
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

    /// <summary>Whether the player can watch an ad instead of paying.</summary>
    public bool AllowAds => ad;
}
