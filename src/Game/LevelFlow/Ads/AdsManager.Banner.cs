using Velkora.Game.Home;
using Velkora.Services.Ads;

namespace Velkora.Game.LevelFlow;

// The banner along the bottom edge, which every screen makes room for.
partial class AdsManager
{
    /// <summary>How long the home screen takes to make room for the banner, in seconds.</summary>
    public float scaleUITime = 0.1f;

    /// <summary>The banner's height as a fraction of the window's height.</summary>
    public float bannerToScreenRatio;

    /// <summary>Whether to show the banner as soon as it has loaded.</summary>
    bool isLoadingBanner;

    public bool isBannerLoaded { get; private set; }
    public bool isShowingBanner { get; private set; }

    /// <summary>Raised when the banner appears (true) or disappears (false).</summary>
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

    /// <summary>Does nothing, because a hidden banner stays hidden until the game restarts.</summary>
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

    /// <summary>
    /// Starts the banner as soon as its placement allows it, which may only be after the remote config arrives or at a later level.
    /// </summary>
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
