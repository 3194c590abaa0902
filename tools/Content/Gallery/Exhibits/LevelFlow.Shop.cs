using Velkora.Game.Home;
using Velkora.Game.LevelFlow;
using Velkora.Services.Ads;

namespace Velkora.Content.Gallery;

static class ShopExhibits
{
    [Exhibit("shop")]
    public static void Page(Stand stand)
    {
        stand.Start(level: 12, coins: 2450).GoHome();
        HomeManager.Instance!.ShowShop();
    }

    [Exhibit("shop-popup", 0f)]
    [Exhibit("shop-bundles", 0.5f)]
    [Exhibit("shop-coins", 1f)]
    public static void Popup(Stand stand, float scrolled)
    {
        var game = stand.Start(level: 12, coins: 240);
        ShopPopup.Open("ingame_booster");
        game.Run(1);
        var shelves = ShopPopup.Existing!.shopHandler.scrollView;
        shelves.Offset = scrolled * shelves.Range;
    }

    [Exhibit("shop-store", false)]
    [Exhibit("shop-bought", true)]
    public static void Purchase(Stand stand, bool isBought)
    {
        Page(stand);
        stand.Game.Run(1);
        stand.Game.Runtime.Scenes.Find<Bundle>()!.OnBuyButtonClick();
        if (!isBought) return;
        stand.Game.Store.Buy();
        stand.Delay = 1.1f;
    }

    [Exhibit("home-offers")]
    public static void Icons(Stand stand) => stand.Start(level: 31).GoHome();

    [Exhibit("house-ad", 2f)]
    [Exhibit("house-ad-skip", 7f)]
    [Exhibit("house-ad-end", 12.5f)]
    public static void HouseAd(Stand stand, float seconds)
    {
        stand.Start(level: 3, arrange: _ => ExternalServices.Instance.Ads = new HouseAds());
        AdsManager.Instance!.ShowVideoReward(AdLocation.AddLive, null, null);
        stand.Delay = seconds;
    }

    [Exhibit("ad-wait")]
    public static void WaitForAd(Stand stand)
    {
        stand.Start(level: 3, arrange: _ => ExternalServices.Instance.Ads = new ScriptedAds { Rewarded = { Fills = false } });
        AdsManager.Instance!.ShowVideoReward(AdLocation.AddLive, null, null);
        stand.Delay = 5.5f;
    }

    [Exhibit("ad-break")]
    public static void BeforeInterstitial(Stand stand)
    {
        stand.Start(level: 31).Ads.Interstitial.Fills = true;
        AdsManager.Instance!.TryShowInterstitialAds();
        stand.Delay = 0.3f;
    }

    [Exhibit("ad-buttons")]
    public static void Buttons(Stand stand)
    {
        var column = stand.AddPage().AddColumn(90, place: Place.Fill(180, 0, 180, 0));
        column.Object.Get<Column>()!.Stretches = true;
        var placements = AdsDataManager.Instance;
        placements[AdLocation.BoosterInGame].WatchedToday = 2;
        placements[AdLocation.AddLive].NextShowTime = AsynDateTime.GoogleNow.AddMinutes(5);
        placements[AdLocation.X2GoldWin].adsParameter!.r = 3;
        placements[AdLocation.X2GoldWin].WatchedToday = 1;
        foreach (var id in new[] { AdLocation.AddMove, AdLocation.X2GoldWin, AdLocation.AddLive, AdLocation.BoosterInGame })
            column.AddAdsButton(id, "housead_button_go");
    }

    [Exhibit("banner", false)]
    [Exhibit("banner-popup", true)]
    public static void Banner(Stand stand, bool hasPopup)
    {
        var game = stand.Start(level: 19, arrange: _ => ExternalServices.Instance.Ads = new HouseAds());
        AdsManager.Instance!.InitializeBannerAds();
        game.Run(0.5f);
        if (hasPopup) ShopPopup.Open("ingame_booster");
    }

    [Exhibit("starter")]
    public static void Starter(Stand stand)
    {
        stand.Start(level: 19);
        StarterPackPopup.Open();
    }

    [Exhibit("remove-ads")]
    public static void RemoveAds(Stand stand)
    {
        stand.Start(level: 31);
        RemoveAdsPopup.Open();
    }
}
