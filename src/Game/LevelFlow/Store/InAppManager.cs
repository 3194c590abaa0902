using Velkora.Services.Store;

namespace Velkora.Game.LevelFlow;

/// <summary>
/// The one gate to the store. It books a purchase and reports it; what the purchase gives is the business of whoever began it.
/// Each answer of the store goes to the order for its own product, so that no purchase can push another aside.
/// </summary>
public sealed partial class InAppManager : Singleton<InAppManager>, IStoreListener
{
    /// <summary>What the store has been asked for, by the store's ids.</summary>
    readonly Dictionary<string, Order> orders = [];

    /// <summary>What it has answered while the player was still away in it. A failure has no purchase.</summary>
    readonly Queue<(Order Order, StorePurchase? Purchase)> answers = [];

    IStore? store;
    string transactionID = "";

    /// <summary>A purchase has begun and not ended.</summary>
    public bool showingIAP { get; private set; }

    /// <summary>The player has bought something.</summary>
    public Event onPlayerInApp { get; } = new();

    public bool IsInitialized() => store != null;

    public void InitializePurchasing()
    {
        if (IsInitialized()) return;
        ExternalServices.Instance.Store.Initialize([.. packs.Select(pack => ($"{pack.skuID}", pack.Dollars))], this);
    }

    /// <summary>
    /// Nobody is called back where the store doesn't sell the product, or is still busy with it: a second click buys nothing twice.
    /// </summary>
    /// <param name="OnComplete">Hears whether it was bought, and shows that. Its popup may be gone by then.</param>
    /// <param name="grant">Gives the goods, or notes them in the journal. It runs in the transaction that books the purchase.</param>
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

    /// <summary>All that is sold is used up, and the stores that this game runs with keep nothing to bring back.</summary>
    public void RestorePurchases() { }

    public void OnInitialized(IStore store) => this.store = store;

    /// <summary>Prices then come from the table, and nothing can be bought.</summary>
    public void OnInitializeFailed(string reason) { }

    /// <summary>A purchase that nobody has ordered stays with the store: nobody here could give its goods.</summary>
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
        // At once: the player may still be away in the store, and the game may end before they return.
        if (purchase != null && this[order.Sku] is { } pack) Runtime.Log.Guard(() => DataPersistent.RunInTransaction(() => RecordPurchase(order, pack)));
        answers.Enqueue((order, purchase));
        StartRoutine(IEWaitGameFocus());
        return true;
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

    static void RecordPurchase(Order order, IAPPack pack)
    {
        PlayerStatus.Instance.IapTotal += pack.defaul_USD;
        PlayerStatus.Instance.IapCount++;
        order.Grant.SafeInvoke();
    }

    /// <summary>Only the attribution hears what the player has really paid. All others count in list prices.</summary>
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
