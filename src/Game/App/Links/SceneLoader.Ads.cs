using Velkora.Game.LevelFlow;

namespace Velkora.Game.App;

partial class SceneLoader
{
    /// <summary>The share of the window's height that the banner ad currently covers, or 0 if none is shown.</summary>
    static float BannerShare => AdsManager.Instance is { isShowingBanner: true } ads ? ads.bannerToScreenRatio : 0;

    void StartAds()
    {
        AdsManager.Instance!.Init();
        Listen(OnSceneChange, TryShowAdsOnReturnHome);
        Listen(AdsManager.Instance.OnInterAdsClose, RemoveAdsHandler.CheckShowPack);
    }

    void TryShowAdsOnReturnHome(SceneName scene)
    {
        if (scene != SceneName.MenuScene || prevScene is SceneName.SplashScene or SceneName.MenuScene) return;
        AdsManager.Instance!.TryShowInterstitialAds();
        AdsManager.Instance.TryShowBannerAds(false);
    }
}
