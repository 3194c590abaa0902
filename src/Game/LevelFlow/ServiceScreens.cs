using Velkora.Services.Ads;
using Velkora.Services.Store;

namespace Velkora.Game.LevelFlow;

/// <summary>
/// Adds the screens for the desktop's own ads and test store, each when it is first needed. Real ad networks and stores bring their own.
/// </summary>
sealed class ServiceScreens : Component
{
    HouseAdScreen AdScreen => field ??= HouseAdScreen.Build(Object);
    TestStoreScreen StoreScreen => field ??= TestStoreScreen.Build(Object);

    protected override void OnStart()
    {
        var services = ExternalServices.Instance;
        if (services.Store is TestStore store) Listen(store.Changed, () => StoreScreen.Show(store));
        if (services.Ads is not HouseAds ads) return;
        Listen(ads.Rewarded.Displayed, _ => AdScreen.Show(ads.Rewarded));
        Listen(ads.Interstitial.Displayed, _ => AdScreen.Show(ads.Interstitial));
        SceneObject? strip = null;
        Listen(ads.Banner.Toggled, isShown => (strip ??= HouseBannerStrip.Build(Object, ads.Banner)).Active = isShown);
    }
}
