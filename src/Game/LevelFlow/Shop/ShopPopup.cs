namespace Velkora.Game.LevelFlow;

/// <summary>The full shop as a popup, for players who are short of coins. The popups that it covers come back afterwards.</summary>
public sealed class ShopPopup : InstantiateSingletonPopup<ShopPopup>
{
    public required ShopHandler shopHandler;

    public static ShopPopup Build()
    {
        var page = new Page("shop_text_title");
        var coins = page.Head.AddCounter("coin", hasPlusButton: false, place: Place.At(80, 52, 260, Counter.Height));
        var shop = ShopHandler.Build(page.Root, Place.Fill(0, Page.HeadHeight, 0, 0), PurchaseLocation.IngameShop, coins.Text);
        return page.Finish(new ShopPopup { shopHandler = shop });
    }

    /// <param name="placement">Where the player came from. The statistics record it with everything bought here.</param>
    public static void Open(string placement)
    {
        WQAnalytic.DataBucketIapShow(placement, WQAnalytic.ShowType.shop, WQAnalytic.TriggerType.click, "null");
        PopupManager.CreateNewInstance<ShopPopup>(PopupID.ShopPopup)!.ShowPopup();
    }

    public void ShowPopup()
    {
        shopHandler.LoadData(loadFull: true);
        bool wasShown = isShowed;
        Show(overlay: true);
        if (!wasShown) HideOthers();
    }

    public override void Hide()
    {
        base.Hide();
        ShowOthers();
    }
}

/// <summary>Keeps the particles on this object above the shop popup while that is open.</summary>
public sealed class ShopParticleHandler : Component
{
    protected override void OnStart()
    {
        if (PopupManager.Instance!.IsPopupShowed(PopupID.ShopPopup)) ShopPopup.Existing!.AddFxParticle(Get<ParticleEmitter>());
    }
}
