namespace Velkora.Game.LevelFlow;

/// <summary>What the packs hold that stand on a screen by themselves, such as the daily offer.</summary>
public sealed class OfferPackConfig : RemoteAsset<AllOfferPacksConfig>, IChecked
{
    public AllOfferPacksConfig content = new();

    public static OfferPackConfig Instance => ResourceManager.Get<OfferPackConfig>();

    protected override ref AllOfferPacksConfig Record => ref content;

    /// <summary>What the server leaves out is as it ships.</summary>
    public OfferPackContent GetContent(ItemID packID) => FirebaseRemote.AllOfferPacksConfig?[packID] ?? content[packID] ?? new();

    public IEnumerable<string> Faults() =>
        content[ItemID.com_qorvex_dailyoffer] == null ? [$"content: {ItemID.com_qorvex_dailyoffer} has no prizes"] : [];
}

public sealed class AllOfferPacksConfig
{
    public List<OfferPackContent> pks = [];

    public List<OfferPackContent> packs => pks;

    public OfferPackContent? this[ItemID packID] => pks?.Find(pack => pack.id == packID);
}

public sealed class OfferPackContent : IChecked
{
    public ItemID id = ItemID.com_qorvex_dailyoffer;
    public List<OfferRewardItem>? rw = [];

    public ItemID itemID => id;
    public List<OfferRewardItem> rewards => rw ?? [];
    public bool HasRewards => rewards.Exists(reward => reward.Amount > 0);

    public int GetRewardAmount(PrizeID prizeID) => rewards.Find(reward => reward.PrizeID == prizeID)?.Amount ?? 0;

    public PrizeData[] ToPrizeData() => [.. rewards.Select(reward => new PrizeData(reward.PrizeID, reward.Amount))];

    public IEnumerable<string> Faults()
    {
        foreach (string fault in ProductTable.CheckProduct(nameof(id), id)) yield return fault;
        if (!HasRewards) yield return $"{nameof(rw)}: {id} has no prizes";
    }
}

public sealed class OfferRewardItem
{
    public PrizeID p;
    public int n;

    public PrizeID PrizeID => p;

    /// <summary>Of a prize that counts in time, the seconds.</summary>
    public int Amount => n;
}
