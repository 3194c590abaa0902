using Velkora.Services.Store;

namespace Velkora.Game.LevelFlow;

/// <summary>
/// The only gateway to the store. It records and reports purchases, and leaves granting the goods to the caller. Each answer from the
/// store goes to the order for that product, so that purchases can't displace each other.
/// </summary>
public sealed partial class InAppManager : Singleton<InAppManager>, IStoreListener
{
    /// <summary>The pending orders, by the store's product ids.</summary>
    readonly Dictionary<string, Order> orders = [];

    /// <summary>The store's answers to report once the player is back in the game. A failure has no purchase.</summary>
    readonly Queue<(Order Order, StorePurchase? Purchase)> answers = [];

    IStore? store;
    string transactionID = "";

    /// <summary>Whether a purchase is in progress.</summary>
    public bool showingIAP { get; private set; }

    /// <summary>Raised after each successful purchase.</summary>
    public Event onPlayerInApp { get; } = new();

    public bool IsInitialized() => store != null;

    public void InitializePurchasing()
    {
        if (IsInitialized()) return;
        ExternalServices.Instance.Store.Initialize([.. packs.Select(pack => ($"{pack.skuID}", pack.Dollars))], this);
    }

    /// <summary>
    /// Starts a purchase. Nothing is called back if the store doesn't sell the product, or if an order for it is still pending: a second
    /// click doesn't buy it twice.
    /// </summary>
    /// <param name="OnComplete">
    /// Receives whether the product was bought, to show the result. The popup it was bought in may have closed by then.
    /// </param>
    /// <param name="grant">Grants the goods or adds them to the pending rewards, in the transaction that records the purchase.</param>
    public void PurchaseProduct(ItemID skuID, Action<bool>? OnComplete, PurchaseLocation purchaseLocation, Action? grant = null)
    {
        CompleteAnswered();
        string id = $"{skuID}";
        if (orders.ContainsKey(id)) return;
        WQAnalytic.DataBucketIapClick(WQAnalytic.iapPlacement, WQAnalytic.iapShowType, WQAnalytic.iapTriggerType, id);
        showingIAP = true;
        if (IsOnSale(id)) orders[id] = new(skuID, purchaseLocation, OnComplete, grant);
        BuyProductID(id);
    }

    public void BuyProductID(string productId)
    {
        if (IsOnSale(productId)) store!.Purchase(store.Find(productId)!);
    }

    /// <summary>Does nothing. Every product is a consumable, and the stores that this game supports keep nothing to restore.</summary>
    public void RestorePurchases() { }

    public void OnInitialized(IStore store) => this.store = store;

    /// <summary>Does nothing. Prices then come from the product table, and nothing can be bought.</summary>
    public void OnInitializeFailed(string reason) { }

    /// <summary>
    /// Accepts a purchase if there is an order for it, and its goods have been granted. Otherwise it stays with the store.
    /// </summary>
    public bool ProcessPurchase(StorePurchase purchase) => Answer(purchase.Product, purchase);

    public void OnPurchaseFailed(StoreProduct product, string reason) => Answer(product, null);

    protected override void OnStart()
    {
        InitializePurchasing();
        Listen(Runtime.Application.Quitting, CompleteAnswered);
    }

    bool IsOnSale(string productId) => store?.Find(productId) is { IsAvailable: true };

    bool Answer(StoreProduct product, StorePurchase? purchase)
    {
        if (!orders.Remove(product.Id, out var order)) return false;
        // Recorded at once, because the player may still be in the store, and the game may close before they return.
        if (purchase != null && this[order.Sku] is { } pack && !TryRecord(order, pack))
        {
            purchase = null;
            // The store can't tell the player, because it has sold the product. Shown last, to replace the popup's own message, which may
            // blame the player for it.
            order = order with { OnComplete = order.OnComplete + (_ => TextPopup.Show("starter_pack_fail")) };
        }
        answers.Enqueue((order, purchase));
        StartRoutine(IEWaitGameFocus());
        return purchase != null;
    }

    IEnumerator IEWaitGameFocus()
    {
        while (!Runtime.Application.HasFocus) yield return null;
        CompleteAnswered();
    }

    void CompleteAnswered()
    {
        while (answers.TryDequeue(out var answer))
        {
            Runtime.Log.Guard(() => Complete(answer.Order, answer.Purchase));
            showingIAP = orders.Count > 0;
        }
    }

    void Complete(Order order, StorePurchase? purchase)
    {
        if (this[order.Sku] is not { } pack)
        {
            order.OnComplete?.Invoke(false);
            return;
        }
        if (purchase == null) AnalyticsManager.IapEvent(0, $"{pack.skuID}", pack.defaul_USD, transactionID, "");
        else
        {
            onPlayerInApp.SafeInvoke();
            Report(order, pack, purchase);
        }
        LifetimeTrackManager.MappingPurc(order.Sku, purchase != null);
        order.OnComplete?.Invoke(purchase != null);
    }

    /// <summary>Records the purchase and grants its goods. If either fails, does neither and returns false.</summary>
    bool TryRecord(Order order, IAPPack pack)
    {
        try
        {
            DataPersistent.RunInTransaction(() =>
            {
                PlayerStatus.Instance.IapTotal += pack.defaul_USD;
                PlayerStatus.Instance.IapCount++;
                order.Grant?.Invoke();
            });
            return true;
        }
        catch (Exception error)
        {
            Runtime.Log.Exception(error);
            return false;
        }
    }

    /// <summary>
    /// Reports a purchase. Only the attribution service gets the price that the player really paid; all others get the list price.
    /// </summary>
    void Report(Order order, IAPPack pack, StorePurchase purchase)
    {
        var (id, dollars) = (purchase.Product.Id, pack.defaul_USD);
        transactionID = purchase.TransactionId;
        AnalyticsManager.IapEvent(1, id, dollars, transactionID, purchase.Receipt);
        WQAnalytic.e_inAppPurchase(id, dollars);
        WQAnalytic.DataBucketIapPurchase(
            WQAnalytic.iapPlacement, WQAnalytic.iapShowType, WQAnalytic.iapTriggerType, id, (double)pack.Dollars, "USD");
        AppsFlyerManager.on_af_purchase(purchase.Product.Price, purchase.Product.Currency, 1, id);
        WQAnalytic.LogZEKiapPurchase(order.Sku, GetPackNameFromID(order.Sku), order.Location, pack.DefaultPrice);
    }

    sealed record Order(ItemID Sku, PurchaseLocation Location, Action<bool>? OnComplete, Action? Grant);
}
