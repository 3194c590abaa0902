using Velkora.Game.Home;
using Velkora.Services.Ads;

namespace Velkora.Game.LevelFlow;

// The strip along the lower edge, for which all screens make room.
partial class AdsManager
{
    /// <summary>The seconds that the home screen takes to make that room.</summary>
    public float scaleUITime = 0.1f;

    /// <summary>The banner's height, as a share of the window's.</summary>
    public float bannerToScreenRatio;

    /// <summary>It is to be shown as soon as it has loaded.</summary>
    bool isLoadingBanner;

    public bool isBannerLoaded { get; private set; }
    public bool isShowingBanner { get; private set; }

    /// <summary>A banner appeared (true) or went away.</summary>
    public Event<bool> OnBannerToggle { get; } = new();

    static BannerAd Banner => Network.Banner;
    static AdsData BannerPlacement => Placements[AdLocation.BannerAds];

    public void InitializeBannerAds()
    {
        isBannerLoaded = isShowingBanner = false;
        if (AreAdsRemoved) return;
        Banner.Create();
        CalculateBannerSize();
        Banner.Background = Color.Black;
        Listen(Banner.Loaded, OnBannerLoaded);
        Listen(Banner.LoadFailed, OnBannerLoadFailed);
        Listen(Banner.RevenuePaid, OnBannerRevenuePaid);
        Listen(BannerPlacement.OnStateChanged, EndBannerUnlessAllowed);
        Listen(InAppManager.Instance!.onPlayerInApp, HideBannerAds);
        LoadBannerAd(0);
    }

    public void CalculateBannerSize() => bannerToScreenRatio = Banner.Height / Runtime.Screen.Height;

    public void LoadBannerAd(float delay) => StartRoutine(IE_LoadBannerAd(delay));

    public void AutoRefreshBannerAds() => Banner.AutoRefresh = true;

    /// <summary>Where a banner could come back. One that has gone stays away until the next start.</summary>
    public void TryShowBannerAds(bool isShowOnInit) { }

    public void ShowBannerAds()
    {
        if (AreAdsRemoved)
        {
            HideBannerAds();
            return;
        }
        (isShowingBanner, isLoadingBanner) = (true, false);
        OnBannerToggle.SafeInvoke(true);
        if (HomeManager.Instance != null) StartRoutine(IE_DelayShowBanner());
        else
        {
            WQAnalytic.offerAds(AdLocation.BannerAds);
            Banner.Show();
        }
    }

    public void HideBannerAds()
    {
        if (!isShowingBanner) return;
        isLoadingBanner = isShowingBanner = false;
        OnBannerToggle.SafeInvoke(false);
        Banner.Hide();
    }

    IEnumerator IE_LoadBannerAd(float delay)
    {
        Banner.AutoRefresh = false;
        if (delay > 0) yield return Wait.Seconds(delay);
        Banner.Load();
    }

    IEnumerator IE_DelayShowBanner()
    {
        yield return Wait.Seconds(scaleUITime);
        if (isShowingBanner) Banner.Show();
    }

    /// <summary>Its rule may be on now, or come with the server's values or with a later level.</summary>
    void StartBannerWhenAllowed()
    {
        if (BannerPlacement.state != AdsState.CanWatch) BannerPlacement.OnStateChanged.AddOnce(StartBannerWhenAllowed);
        else
        {
            BannerPlacement.OnStateChanged.Remove(StartBannerWhenAllowed);
            InitializeBannerAds();
        }
    }

    void EndBannerUnlessAllowed()
    {
        if (BannerPlacement.state == AdsState.CanWatch) return;
        HideBannerAds();
        isLoadingBanner = false;
        Banner.Destroy();
    }

    void OnBannerLoaded(AdInfo ad)
    {
        AutoRefreshBannerAds();
        isBannerLoaded = true;
        if (isLoadingBanner) ShowBannerAds();
    }

    void OnBannerLoadFailed()
    {
        isBannerLoaded = false;
        LoadBannerAd(SecondsBeforeReload);
    }

    static void OnBannerRevenuePaid(AdInfo ad) => OnAdsEngagement(Banner.Id, ad);
}
