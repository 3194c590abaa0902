namespace Velkora.Services.Store;

/// <summary>Sells consumable products for real money. All its callbacks come on the game's own thread.</summary>
public interface IStore
{
    /// <param name="listPrices">The IDs of the products, each with its price in US dollars.</param>
    void Initialize(IReadOnlyList<(string Id, decimal Dollars)> listPrices, IStoreListener listener);

    StoreProduct? Find(string id);

    /// <summary>Asks the player to buy a product. The listener is told how that ended.</summary>
    void Purchase(StoreProduct product);
}

public interface IStoreListener
{
    void OnInitialized(IStore store);
    void OnInitializeFailed(string reason);

    /// <summary>Called when the player has paid. Returns true to complete the purchase, so that the product can be bought again.</summary>
    bool ProcessPurchase(StorePurchase purchase);

    void OnPurchaseFailed(StoreProduct product, string reason);
}

/// <summary>A product with its price in the player's own currency.</summary>
/// <param name="Currency">The ISO code of the currency.</param>
public sealed record StoreProduct(string Id, string PriceText, string Currency, decimal Price, bool IsAvailable = true);

public sealed record StorePurchase(StoreProduct Product, string TransactionId, string Receipt);
