namespace Velkora.Services.Store;

/// <summary>Sells what is used up, for real money. All its answers come on the game's own thread.</summary>
public interface IStore
{
    /// <param name="listPrices">The products by their ids, each with its price in US dollars.</param>
    void Initialize(IReadOnlyList<(string Id, decimal Dollars)> listPrices, IStoreListener listener);

    StoreProduct? Find(string id);

    /// <summary>Asks the player. The listener hears how it ended.</summary>
    void Purchase(StoreProduct product);
}

public interface IStoreListener
{
    void OnInitialized(IStore store);
    void OnInitializeFailed(string reason);

    /// <summary>The player has paid. True completes the purchase, so that the product can be bought again.</summary>
    bool ProcessPurchase(StorePurchase purchase);

    void OnPurchaseFailed(StoreProduct product, string reason);
}

/// <summary>A product with its price in the player's own money.</summary>
/// <param name="Currency">Its ISO code.</param>
public sealed record StoreProduct(string Id, string PriceText, string Currency, decimal Price, bool IsAvailable = true);

public sealed record StorePurchase(StoreProduct Product, string TransactionId, string Receipt);
