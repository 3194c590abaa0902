using System.Globalization;
using Velkora.Engine.Objects;

namespace Velkora.Services.Store;

/// <summary>
/// A store that moves no real money. It asks about one purchase at a time: listen to <see cref="Changed"/> to let the player
/// answer. Tests answer directly.
/// </summary>
public sealed class TestStore : IStore
{
    readonly Queue<StoreProduct> questions = [];
    IStoreListener? listener;

    /// <summary>Whether the simulated store can be reached.</summary>
    public bool IsOpen { get; set; } = true;

    public Dictionary<string, StoreProduct> Products { get; } = [];

    /// <summary>The product whose purchase is waiting for an answer, if any.</summary>
    public StoreProduct? PendingPurchase => questions.TryPeek(out var product) ? product : null;

    /// <summary>Raised when <see cref="PendingPurchase"/> has changed.</summary>
    public Event Changed { get; } = new();

    public void Initialize(IReadOnlyList<(string Id, decimal Dollars)> listPrices, IStoreListener listener)
    {
        this.listener = listener;
        foreach (var (id, dollars) in listPrices)
            Products.TryAdd(id, new(id, dollars.ToString("0.00\u00A0", CultureInfo.InvariantCulture), "USD", dollars));
        if (IsOpen) listener.OnInitialized(this);
        else listener.OnInitializeFailed("The store is closed");
    }

    public StoreProduct? Find(string id) => Products.GetValueOrDefault(id);

    public void Purchase(StoreProduct product)
    {
        questions.Enqueue(product);
        if (questions.Count == 1) Changed.Invoke();
    }

    public void Buy() => listener!.ProcessPurchase(new(Answer(), $"test-{Guid.NewGuid():N}", "A test purchase: no money has moved."));
    public void Cancel() => listener!.OnPurchaseFailed(Answer(), "The player has cancelled");
    public void Fail() => listener!.OnPurchaseFailed(Answer(), "The payment was declined");

    StoreProduct Answer()
    {
        if (!questions.TryDequeue(out var product)) throw new InvalidOperationException("The game hasn't asked for a purchase.");
        Changed.Invoke();
        return product;
    }
}
