using System.Text.RegularExpressions;
using Velkora.Services.Store;

namespace Velkora.Game.LevelFlow;

// Prices: the store's own, or the list prices of the product table if there is no store.
partial class InAppManager
{
    public List<IAPPack> packs => ProductTable.Instance.packs;

    public IAPPack? this[ItemID skuID] => ProductTable.Instance[skuID];

    /// <summary>Returns a product's name for the statistics, such as "Com Qorvex Coin" for com_qorvex_coin_1.</summary>
    public static string GetPackNameFromID(ItemID packID) =>
        string.Join(' ', Regex.Replace($"{packID}", @"_\d+$", "").Split('_').Select(word => char.ToUpperInvariant(word[0]) + word[1..]));

    public string GetPriceString(ItemID skuID)
    {
        if (FindInStore(skuID) is { } product) return product.PriceText + product.Currency;
        if (this[skuID] is { } pack) return pack.DefaultPrice;
        Runtime.Log.Error($"InApp Pack not found: {skuID}");
        return "";
    }

    public float GetPriceNum(ItemID skuID) => (float?)FindInStore(skuID)?.Price ?? GetDefaultPriceNum(skuID);
    public float GetDefaultPriceNum(ItemID skuID) => this[skuID]?.defaul_USD ?? 0;
    public string GetDefaultPriceString(ItemID skuID) => this[skuID]?.DefaultPrice ?? "";
    public string GetCurrency(ItemID skuID) => FindInStore(skuID)?.Currency ?? "$";

    StoreProduct? FindInStore(ItemID skuID) => store?.Find($"{skuID}");
}
