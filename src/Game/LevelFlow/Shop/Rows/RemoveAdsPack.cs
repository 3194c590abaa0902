namespace Velkora.Game.LevelFlow;

/// <summary>The strip in the shop that sells only the removal of ads.</summary>
public sealed class RemoveAdsPack : Component
{
    const ItemID Product = ItemID.com_qorvex_removeads_01;

    public required OfferCard Card { get; init; }

    public static RemoveAdsPack Build(RectTransform column)
    {
        var strip = (RectTransform)column.Put(null, new Sizing { Height = 156 }).Transform;
        return strip.Object.Add(new RemoveAdsPack { Card = new(strip, PanelLook.Violet, "no-ads", "removeads_popup_text_title") });
    }

    public void OnBuyClick() =>
        InAppManager.Instance!.PurchaseProduct(Product, OnBuyDone, CoinItem.Location, grant: () => PlayerStatus.Instance.RemoveAds = true);

    protected override void OnStart()
    {
        Card.Buy.Clicked.Add(OnBuyClick);
        Card.Price.Text = InAppManager.Instance!.GetPriceString(Product);
        Object.Active = !PlayerStatus.Instance.RemoveAds;
    }

    /// <summary>Announces the purchase. Every shop then hides its two offers to remove ads, including this one.</summary>
    static void OnBuyDone(bool success)
    {
        if (success) Project.OnRemoveAdsBuyComplete.SafeInvoke();
        else CoinItem.OnBuyFail();
    }
}
