namespace Velkora.Game.LevelFlow;

/// <summary>A pack of coins, and the base of the shop's bundles.</summary>
public class CoinItemData : WQItemDataBase, IChecked
{
    public ItemID packID;

    /// <summary>The number of coins.</summary>
    public int benefit;

    public int icon;

    /// <summary>The discount to show, in percent. It doesn't change the price.</summary>
    public int discount;

    public string infoDiscount = "";

    public virtual PrizeData[] ToPrizeData() => [new(PrizeID.Coin, benefit)];

    public IEnumerable<string> Faults()
    {
        foreach (string fault in ProductTable.CheckProduct(nameof(packID), packID)) yield return fault;
        if (!ToPrizeData().Any(prize => prize.number > 0)) yield return $"{nameof(packID)}: {packID} has no prizes";
    }
}

/// <summary>A bundle of coins, boosters and unlimited lives.</summary>
public sealed class BundleData : CoinItemData
{
    public string title = "";
    public bool isSpecial, isLuxury, isBestValue;
    public BoosterData[] boosterDatas = [];

    /// <summary>The seconds of unlimited lives.</summary>
    public int healthTime;

    public int? AmountOf(ItemID booster) => Array.Find(boosterDatas, data => data.id == booster)?.Amount;

    public override PrizeData[] ToPrizeData()
    {
        var prizes = new List<PrizeData>();
        foreach (var booster in boosterDatas)
            if (booster.Amount != 0 && PrizeOf(booster.id) is { } prize) prizes.Add(new(prize, booster.Amount));
        if (healthTime > 0) prizes.Add(new(PrizeID._1HourLive, healthTime));
        return [.. prizes, new(PrizeID.Coin, benefit)];
    }

    static PrizeID? PrizeOf(ItemID booster) => booster switch
    {
        ItemID.DrillBooster => PrizeID.DrillBooster,
        ItemID.BroomBooster => PrizeID.BroomBooster,
        ItemID.MagnetBooster => PrizeID.MagnetBooster,
        ItemID.HammerBooster => PrizeID.HammerBooster,
        _ => null,
    };
}

/// <summary>
/// The bundle that also removes ads. It grants <see cref="coin"/> coins; <see cref="CoinItemData.benefit"/> is only used in reports.
/// </summary>
public sealed class BundleComboVipData : CoinItemData
{
    public int coin;

    /// <summary>The seconds of unlimited lives.</summary>
    public int infLive;

    public int drill, broom, magnet, hammer;

    public int? AmountOf(ItemID booster) => booster switch
    {
        ItemID.DrillBooster => drill,
        ItemID.BroomBooster => broom,
        ItemID.MagnetBooster => magnet,
        ItemID.HammerBooster => hammer,
        _ => null,
    };

    public static PrizeData GetPrizeData(PrizeID id, int number) => new(id, number);

    public override PrizeData[] ToPrizeData()
    {
        PrizeData[] prizes =
        [
            GetPrizeData(PrizeID.DrillBooster, drill),
            GetPrizeData(PrizeID.BroomBooster, broom),
            GetPrizeData(PrizeID.MagnetBooster, magnet),
            GetPrizeData(PrizeID.HammerBooster, hammer),
            GetPrizeData(PrizeID.Coin, coin),
        ];
        return infLive > 0 ? [.. prizes, GetPrizeData(PrizeID._1HourLive, infLive)] : prizes;
    }
}

public enum PowerUpID { Drill, Broom, Magnet, Hammer }

public sealed class PowerUpData
{
    public PowerUpID powerUpIcon;
    public int amount;
}
