namespace Velkora.Game.LevelFlow;

/// <summary>Every product that is sold for real money, with its list price.</summary>
public sealed class ProductTable : IChecked
{
    public List<IAPPack> packs = [];

    public static ProductTable Instance => ResourceManager.Get<ProductTable>();

    static IEnumerable<ItemID> Products =>
        Enum.GetValues<ItemID>().Where(id => id is >= ItemID.season_pass and <= ItemID.com_qorvex_removeads_01);

    public IAPPack? this[ItemID skuID] => packs.Find(pack => pack.skuID == skuID);

    /// <summary>
    /// Checks a product for a config that sells it. Returns its faults, which mention the field that names the product in the config.
    /// </summary>
    public static IEnumerable<string> CheckProduct(string field, ItemID skuID) => Instance.FaultsOf(field, skuID);

    public IEnumerable<string> Faults() => Products.SelectMany(id => FaultsOf(nameof(packs), id));

    IEnumerable<string> FaultsOf(string field, ItemID skuID) =>
        this[skuID] is { defaul_USD: > 0 } ? [] : [$"{field}: {skuID} has no price"];
}

public sealed class IAPPack
{
    /// <summary>The product. The store uses the name of this enum value as its id.</summary>
    public ItemID skuID;

    public float defaul_USD;

    /// <summary>The list price as an exact decimal. As a double it would read 0.9900000095367432.</summary>
    public decimal Dollars => (decimal)defaul_USD;

    public string DefaultPrice => $"{defaul_USD}$";
}
