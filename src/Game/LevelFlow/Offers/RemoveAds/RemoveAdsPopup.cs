namespace Velkora.Game.LevelFlow;

/// <summary>Sells the removal of ads, together with the goods in the shop's bundle that also removes them.</summary>
public sealed class RemoveAdsPopup : InstantiateSingletonPopup<RemoveAdsPopup>
{
    const ItemID Product = ItemID.com_qorvex_removeads_02;
    const string Source = "RemoveAdsBundle";

    /// <summary>The bundle on display. The player gets exactly this one, even if the remote config arrives in the meantime.</summary>
    BundleComboVipData bundle = new();

    public required OfferDialog Offer { get; init; }

    public static RemoveAdsPopup Build()
    {
        var frame = new OfferDialog("removeads_popup_text_title", PanelLook.Violet, "no-ads", ShowcaseLook.Calm, "shop_text_noads_promise");
        var popup = frame.Finish(new RemoveAdsPopup { Offer = frame });
        frame.Buy.Clicked.Add(popup.OnBuyButtonClicked);
        return popup;
    }

    public static void Open() => PopupManager.CreateNewInstance<RemoveAdsPopup>(PopupID.RemoveAdsPopup)!.Show();

    public void Show()
    {
        Show(overlay: true);
        bundle = ShopConfig.Content.bundleComboVipData;
        Offer.ShowPrice(Product, bundle.discount);
        Offer.Goods.Show(bundle);
    }

    public void OnBuyButtonClicked()
    {
        var prizes = bundle.ToPrizeData();
        InAppManager.Instance!.PurchaseProduct(Product, success => OnBuyDone(success, prizes), PurchaseLocation.HomeMenu, grant: () =>
        {
            PlayerStatus.Instance.RemoveAds = true;
            UserAssistant.AddPenddingRewards(Source, prizes);
        });
    }

    void OnBuyDone(bool success, PrizeData[] prizes)
    {
        if (!success)
        {
            TextPopup.Show("text_popup_text_purchasecancelled");
            return;
        }
        Hide();
        OfferDialog.Present(Source, prizes, then: Project.OnRemoveAdsBuyComplete);
    }
}
