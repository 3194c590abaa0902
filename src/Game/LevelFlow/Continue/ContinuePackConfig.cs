namespace Velkora.Game.LevelFlow;

/// <summary>The store packs that continue a lost level. The server chooses which one is on sale.</summary>
public sealed class ContinuePackConfig : RemoteAsset<AllContinuePackConfigs>
{
    public List<ContinuePackVariant> variants = [];
    public AllContinuePackConfigs allContinuePackConfigs = new();

    public static ContinuePackConfig Instance => ResourceManager.Get<ContinuePackConfig>();

    protected override ref AllContinuePackConfigs Record => ref allContinuePackConfigs;

    /// <summary>Returns the pack that the server has chosen, or the first one if that doesn't exist.</summary>
    public ContinuePackVariant GetActiveVariant()
    {
        var chosen = (FirebaseRemote.AllContinuePackConfigs ?? allContinuePackConfigs).itemID;
        return variants.Find(variant => variant.ItemID == chosen) ?? GetVariant(0);
    }

    public ContinuePackVariant GetVariant(int index) => variants.Count == 0 ? new() : variants[Math.Clamp(index, 0, variants.Count - 1)];
}

public sealed class AllContinuePackConfigs
{
    public ItemID id = ItemID.com_qorvex_revive_01;

    public ItemID itemID => id;
}

public sealed class ContinuePackVariant : IChecked
{
    public ItemID id = ItemID.com_qorvex_revive_01;
    public List<ContinueRewardItem> rw = [];

    public ItemID ItemID => id;
    public List<ContinueRewardItem> Rewards => rw;
    public bool HasRewards => rw.Exists(reward => reward.Amount > 0);

    public int GetRewardAmount(PrizeID prizeID) => rw.Find(reward => reward.PrizeID == prizeID)?.Amount ?? 0;

    public IEnumerable<string> Faults()
    {
        foreach (string fault in ProductTable.CheckProduct("id", id)) yield return fault;
        if (rw.Count == 0 || rw.Exists(reward => reward.n < 1)) yield return $"rw: {id} lacks prizes";
    }
}

public sealed class ContinueRewardItem
{
    public PrizeID p;
    public int n;

    public PrizeID PrizeID => p;
    public int Amount => n;
}
