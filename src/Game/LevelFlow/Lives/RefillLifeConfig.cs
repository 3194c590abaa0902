namespace Velkora.Game.LevelFlow;

/// <summary>What the refill pack contains besides the lives.</summary>
public sealed class RefillLifeConfig : IChecked
{
    /// <summary>The discount to show, in percent.</summary>
    public int discount;

    public int coinNum;
    public PrizeData booster = new();
    public ItemID packID;

    public static RefillLifeConfig Instance => ResourceManager.Get<RefillLifeConfig>();

    public IEnumerable<string> Faults()
    {
        foreach (string fault in ProductTable.CheckProduct("packID", packID)) yield return fault;
        if (coinNum < 1) yield return "coinNum: the pack holds no coins";
        if (booster.number < 1) yield return "booster: the pack holds none";
    }
}
