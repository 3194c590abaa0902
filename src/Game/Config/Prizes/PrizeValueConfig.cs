namespace Velkora.Game.Config;

/// <summary>What prizes are worth in coins, and how much of that one bundle may hold.</summary>
public sealed class PrizeValueConfig
{
    public AllPrizeValueConfig allPrizeValueConfig = new();

    public static PrizeValueConfig Instance => ResourceManager.Get<PrizeValueConfig>();

    public float maxValue => allPrizeValueConfig.m;

    /// <summary>One of what this slot of an <see cref="Invt"/> counts. What isn't listed is worth nothing.</summary>
    public float this[int slot] => allPrizeValueConfig.v.ElementAtOrDefault(slot);
}

public sealed class AllPrizeValueConfig : IChecked
{
    public float m;
    public List<float> v = [];

    public IEnumerable<string> Faults()
    {
        if (v.Count != Invt.MAX) yield return $"v: there must be {Invt.MAX} values, one for each slot";
    }
}
