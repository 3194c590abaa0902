namespace Velkora.Game.LevelFlow;

/// <summary>All that is sold for money, with its list price.</summary>
public sealed class ProductTable : IChecked
{
    public List<IAPPack> packs = [];

    public static ProductTable Instance => ResourceManager.Get<ProductTable>();

    static IEnumerable<ItemID> Products =>
        Enum.GetValues<ItemID>().Where(id => id is >= ItemID.season_pass and <= ItemID.com_qorvex_removeads_01);

    public IAPPack? this[ItemID skuID] => packs.Find(pack => pack.skuID == skuID);

    /// <summary>For the check of a record that sells this product in this field.</summary>
    public static IEnumerable<string> CheckProduct(string field, ItemID skuID) => Instance.FaultsOf(field, skuID);

    public IEnumerable<string> Faults() => Products.SelectMany(id => FaultsOf(nameof(packs), id));

    IEnumerable<string> FaultsOf(string field, ItemID skuID) =>
        this[skuID] is { defaul_USD: > 0 } ? [] : [$"{field}: {skuID} has no price"];
}

public sealed class IAPPack
{
    /// <summary>The store knows the product by the name of this.</summary>
    public ItemID skuID;

    public float defaul_USD;

    /// <summary>The same, to the cent. As a double it would read 0.9900000095367432.</summary>
    public decimal Dollars => (decimal)defaul_USD;

    public string DefaultPrice => $"{defaul_USD}$";
}
