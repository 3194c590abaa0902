namespace Velkora.Game.LevelFlow;

/// <summary>The contents of the packs that have a card of their own, such as the daily offer.</summary>
public sealed class OfferPackConfig : RemoteAsset<AllOfferPacksConfig>, IChecked
{
    public AllOfferPacksConfig content = new();

    public static OfferPackConfig Instance => ResourceManager.Get<OfferPackConfig>();

    protected override ref AllOfferPacksConfig Record => ref content;

    /// <summary>Returns the contents of a pack. If the server doesn't define it, the values that ship with the game apply.</summary>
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

    /// <summary>How much of the prize there is. For prizes that last for a time, this is in seconds.</summary>
    public int Amount => n;
}
