namespace Velkora.Game.LevelFlow;

/// <summary>Debug options to show ads at any time, or none at all.</summary>
public sealed class AdsOptions : IDebugOptions
{
    static AdsManager Ads => AdsManager.Instance!;

    public void AddTo(DebugOptions options) => options.Category("Ads", "film")
        .Button(CheatAds, isActive: () => Ads.CheatAds)
        .Button(TrueAds, isActive: () => !Ads.CheatAds)
        .Button(NoCooldown, isActive: () => Ads.NoCooldownAds)
        .Button(HasCooldown, isActive: () => !Ads.NoCooldownAds)
        .Button(ShowAds)
        .Button(ShowInterstialAds)
        .Button(ShowBanner)
        .Button(HideBanner)
        .Button(LoadBanner);

    public void CheatAds() => Ads.CheatAds = true;
    public void TrueAds() => Ads.CheatAds = false;
    public void NoCooldown() => Ads.NoCooldownAds = true;
    public void HasCooldown() => Ads.NoCooldownAds = false;
    public void ShowAds() => Ads.ShowVideoReward(AdLocation.None, successAction: null, failAction: null);
    public void ShowInterstialAds() => Ads.TryShowInterstitialAds();
    public void ShowBanner() => Ads.ShowBannerAds();
    public void HideBanner() => Ads.HideBannerAds();
    public void LoadBanner() => Ads.LoadBannerAd(delay: 0);
}
