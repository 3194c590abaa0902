namespace Velkora.Game.Director;

/// <summary>How likely each booster is to make an attempt easy, in percent for each use.</summary>
public sealed class BoosterSaveConfig : RemoteAsset<AllBoosterSaveConfig>
{
    public AllBoosterSaveConfig allBoosterSaveConfig = new();

    public static BoosterSaveConfig Instance => ResourceManager.Get<BoosterSaveConfig>();

    public AllBoosterSaveConfig AllBoosterSaveConfig => allBoosterSaveConfig;

    protected override ref AllBoosterSaveConfig Record => ref allBoosterSaveConfig;

    public void Validate() => Record.cf = [.. Record.cf.OrderBy(band => band.lv)];
}

/// <summary>How likely each booster is to make an attempt easy, in bands of levels.</summary>
public sealed class AllBoosterSaveConfig : IChecked
{
    public List<BoosterSaveConfigAtLevel> cf = [];

    public List<BoosterSaveConfigAtLevel> Configs { get => cf; set => cf = value; }

    /// <summary>The chance for a booster at the player's level, in percent. Past the last band, it is 0.</summary>
    public int this[ItemID booster] => cf.Find(band => band.lv >= PlayerStatus.Instance.Level)?[booster] ?? 0;

    public IEnumerable<string> Faults() =>
        cf.Zip(cf.Skip(1))
            .Where(pair => pair.First.lv >= pair.Second.lv)
            .Select(pair => $"the band up to level {pair.Second.lv} must come earlier");
}

public sealed class BoosterSaveConfigAtLevel
{
    /// <summary>The last level of the band.</summary>
    public int lv;

    public List<BoosterSaveValue> bv = [];

    public int Level => lv;
    public List<BoosterSaveValue> BoosterValues => bv;

    /// <summary>The values by booster. If a booster has two, the later one counts.</summary>
    [field: NotStored]
    public Dictionary<ItemID, int> BoosterValueDict =>
        field ??= bv.GroupBy(value => value.bt).ToDictionary(same => same.Key, same => same.Last().vl);

    public int this[ItemID booster] => BoosterValueDict.GetValueOrDefault(booster);
}

public sealed class BoosterSaveValue
{
    public ItemID bt;
    public int vl;

    public ItemID Booster { get => bt; set => bt = value; }
    public int Value { get => vl; set => vl = value; }
}
