using Velkora.Game.LevelFlow;

namespace Velkora.Game.Home;

/// <summary>The shop page. It loads the short version of the shop when it is first opened, and again after a purchase.</summary>
public sealed class MenuShop : MenuPage
{
    bool dataLoaded;

    public required ShopHandler shopHandler;

    public static MenuShop Build(RectTransform page)
    {
        var shop = ShopHandler.Build(page, Place.Fill(0, TopBar.Height, 0, TabBars.Height), PurchaseLocation.HomeShop);
        return page.Object.Add(new MenuShop { shopHandler = shop });
    }

    public override void OnActive()
    {
        if (dataLoaded) shopHandler.dailyOffer.Offer();
        else shopHandler.LoadData(loadFull: false);
        dataLoaded = true;
    }

    protected override void OnStart() => Listen(MenuEvent.OnBuySuccess, () => dataLoaded = false);
}
