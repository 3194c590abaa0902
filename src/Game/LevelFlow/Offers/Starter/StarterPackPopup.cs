namespace Velkora.Game.LevelFlow;

/// <summary>Sells the shop's starter bundle, which can only be bought once, either here or in the shop.</summary>
public sealed class StarterPackPopup : InstantiateSingletonPopup<StarterPackPopup>
{
    const ItemID Product = ItemID.com_qorvex_starterpack;
    const string Source = "StarterPackBundle";

    BundleData? shopData;

    public required OfferDialog Offer { get; init; }

    public static StarterPackPopup Build()
    {
        var frame = new OfferDialog("starter_bundle_title", PanelLook.Orange, "chest-gold", ShowcaseLook.Offer);
        frame.Showcase.Rect.AddPicture("coins-pile", 170, Place.Middle(170, 170, x: -170, y: 76));
        frame.Showcase.Rect.AddPicture("heart-unlimited", 150, Place.Middle(150, 150, x: 170, y: 84));
        var popup = frame.Finish(new StarterPackPopup { Offer = frame });
        frame.Buy.Clicked.Add(popup.OnBuyButtonClicked);
        return popup;
    }

    /// <summary>Opens the popup, unless the shop has no starter bundle.</summary>
    public static void Open()
    {
        if (ShopConfig.Content.StarterBundle != null) PopupManager.CreateNewInstance<StarterPackPopup>(PopupID.StarterPackPopup)!.Show();
    }

    public void Show()
    {
        Show(overlay: true);
        shopData = ShopConfig.Content.StarterBundle;
        if (shopData == null) return;
        Offer.ShowPrice(Product, shopData.discount);
        Offer.Goods.Show(shopData);
    }

    public void OnBuyButtonClicked()
    {
        if (shopData?.ToPrizeData() is not { } prizes) return;
        InAppManager.Instance!.PurchaseProduct(Product, success => OnBuyDone(success, prizes), PurchaseLocation.HomeMenu, grant: () =>
        {
            PlayerStatus.Instance.StartBundleBought = true;
            UserAssistant.AddPenddingRewards(Source, prizes);
        });
    }

    void OnBuyDone(bool success, PrizeData[] prizes)
    {
        if (!success)
        {
            TextPopup.Show("starter_pack_fail");
            return;
        }
        Project.OnStarterBought.SafeInvoke();
        Hide();
        OfferDialog.Present(Source, prizes);
    }
}
