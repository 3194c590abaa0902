namespace Velkora.Game.LevelFlow;

/// <summary>The whole shop over the screen, for a player who is short of coins. What it covers comes back afterwards.</summary>
public sealed class ShopPopup : InstantiateSingletonPopup<ShopPopup>
{
    public required ShopHandler shopHandler;

    public static ShopPopup Build()
    {
        var page = new Page("shop_text_title");
        var coins = page.Head.AddCounter("coin", hasMore: false, place: Place.At(80, 52, 260, Counter.Height));
        var shop = ShopHandler.Build(page.Root, Place.Fill(0, Page.HeadHeight, 0, 0), PurchaseLocation.IngameShop, coins.Text);
        return page.Finish(new ShopPopup { shopHandler = shop });
    }

    /// <param name="placement">Where the player comes from. The statistics name it with all that is bought here.</param>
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

/// <summary>Keeps the particles beside it above the shop's popup, while that is open.</summary>
public sealed class ShopParticleHandler : Component
{
    protected override void OnStart()
    {
        if (PopupManager.Instance!.IsPopupShowed(PopupID.ShopPopup)) ShopPopup.Existing!.AddFxParticle(Get<ParticleEmitter>());
    }
}
