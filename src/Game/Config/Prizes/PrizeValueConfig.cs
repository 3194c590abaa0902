namespace Velkora.Game.Config;

/// <summary>How many coins prizes are worth, and the maximum value of a bundle.</summary>
public sealed class PrizeValueConfig
{
    public AllPrizeValueConfig allPrizeValueConfig = new();

    public static PrizeValueConfig Instance => ResourceManager.Get<PrizeValueConfig>();

    public float maxValue => allPrizeValueConfig.m;

    /// <summary>The value of one item in this slot of an <see cref="Invt"/>. Slots that aren't listed are worth nothing.</summary>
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
