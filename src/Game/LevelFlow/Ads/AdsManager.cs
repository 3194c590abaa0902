using Velkora.Services.Ads;

namespace Velkora.Game.LevelFlow;

/// <summary>
/// The one place where the game talks to the ad network. It grants nothing: it counts the view, and the placement's
/// <see cref="AdsData"/> says when <see cref="Project.OnRewardAdsSuccess"/> is due. Each kind of ad has a file of its own.
/// </summary>
public sealed partial class AdsManager : Singleton<AdsManager>
{
    const float SecondsBeforeClose = 5;
    const int MaxReportedClicks = 4;

    bool isInit;
    Routine? waitShowCloseRoutine;
    float timeScale = 1;

    /// <summary>The placement of the newest request.</summary>
    AdLocation loadingLocation;

    /// <summary>That request was given up: an ad that comes now waits for the next.</summary>
    bool forceClose;

    TimeSpan showTime;
    int clickCount;

    public required AdsLoading Overlay { get; init; }

    /// <summary>For trials: what the player asks for counts as watched, without an ad, and none comes between levels.</summary>
    public bool CheatAds
    {
        get => DebugOptions.IsOn && Runtime.Preferences.GetInt("CheatAds") == 1;
        set => Runtime.Preferences.Set("CheatAds", value ? 1 : 0);
    }

    /// <summary>For trials: interstitials don't wait for their cooldown.</summary>
    public bool NoCooldownAds
    {
        get => DebugOptions.IsOn && Runtime.Preferences.GetInt("NoCooldownAds") == 1;
        set => Runtime.Preferences.Set("NoCooldownAds", value ? 1 : 0);
    }

    /// <summary>A request waits for its ad, behind the overlay.</summary>
    public bool IsLoading
    {
        get;
        private set
        {
            field = value;
            waitShowCloseRoutine?.Stop();
            Overlay.Show(value, loadingLocation == AdLocation.InterstitalAds);
            waitShowCloseRoutine = value ? StartRoutine(IE_WaitShowClose()) : null;
        }
    }

    /// <summary>An ad covers the game, which stands still and is silent.</summary>
    public bool IsPause { get; private set; }

    /// <summary>An ad is awaited or shown. What leads on to another screen waits until it is over.</summary>
    public bool IsBusy => IsLoading || IsPause;

    static IAdNetwork Network => ExternalServices.Instance.Ads;
    static AdsDataManager Placements => AdsDataManager.Instance;
    static bool AreAdsRemoved => PlayerStatus.Instance.RemoveAds;

    bool IsAdAwaited => IsLoading && !forceClose;

    /// <summary>The network learns nothing of the device: only a number that this installation has drawn.</summary>
    string InstallationId
    {
        get
        {
            if (!Runtime.Preferences.Has("AdViewerId")) Runtime.Preferences.Set("AdViewerId", $"{Guid.NewGuid():N}");
            return Runtime.Preferences.GetText("AdViewerId");
        }
    }

    public static void OnAdsEngagement(string adUnitId, AdInfo ad)
    {
        WQAnalytic.ad_impression(adUnitId, new(ad.Placement, ad.NetworkName, ad.Format, ad.UnitId, ad.Revenue));
        AppsFlyerManager.on_ad_revenue(adUnitId, ad);
    }

    /// <summary>Starts the network, once the first scene is there. Nobody is asked for consent, so none is claimed.</summary>
    public void Init()
    {
        IsLoading = false;
        isLoadingBanner = true;
        if (isInit) return;
        isInit = true;
        (Network.Rewarded.Id, Network.Interstitial.Id) = (ServiceKeys.RewardedUnit, ServiceKeys.InterstitialUnit);
        Network.Banner.Id = ServiceKeys.BannerUnit;
        Listen(SceneLoader.Instance!.OnSceneStartChange, _ => ForgetRequester());
        Listen(Overlay.btnClose.Clicked, GiveUp);
        Network.Start(new(InstallationId, HasConsented: false, DoNotSell: true), () =>
        {
            InitializeRewardedAds();
            InitializeInterstitialAds();
            StartBannerWhenAllowed();
        });
    }

    /// <summary>A desktop has nobody to ask.</summary>
    public void RequestAuthorizationTracking() { }

    public void PauseGame()
    {
        if (IsPause) return;
        IsPause = true;
        AudioAssistant.Instance!.Pause();
        (timeScale, Runtime.Clock.Scale) = (Runtime.Clock.Scale, 0);
    }

    /// <summary>A game that stood still before the ad stays so.</summary>
    public void ResumeGame()
    {
        if (!IsPause) return;
        IsPause = false;
        if (timeScale > 0) Runtime.Clock.Scale = timeScale;
        AudioAssistant.Instance!.Resume();
    }

    IEnumerator IE_WaitShowClose()
    {
        yield return Wait.RealSeconds(SecondsBeforeClose); // a pause may have stopped the game's time
        Overlay.btnClose.Object.Active = true;
    }

    void GiveUp()
    {
        forceClose = true;
        OnVideoFail();
    }

    void Show(FullScreenAd unit, string? placement)
    {
        (clickCount, showTime) = (0, Runtime.Device.Uptime);
        unit.Show(placement);
    }

    /// <summary>What all ads that cover the screen have to tell alike.</summary>
    void ReportFrom(FullScreenAd unit, WQAnalytic.AdFormat format)
    {
        Listen(unit.Displayed, ad => ReportImpression(ad, isShown: true));
        Listen(unit.DisplayFailed, ad => ReportImpression(ad, isShown: false));
        Listen(unit.Clicked, ad =>
        {
            if (clickCount++ < MaxReportedClicks) WQAnalytic.DataBucketAdClick(format, Network.Platform, ad.NetworkName, ad.Placement);
        });
        Listen(unit.RevenuePaid, ad =>
        {
            OnAdsEngagement(unit.Id, ad);
            PlayerStatus.Instance.AdsTotal += ad.Revenue;
        });

        void ReportImpression(AdInfo ad, bool isShown) =>
            WQAnalytic.DataBucketAdImpression(format, Network.Platform, ad.NetworkName, ad.Placement, isShown, ad.Revenue);
    }

    /// <param name="ad">Null when the load has failed.</param>
    void ReportLoad(WQAnalytic.AdFormat format, AdInfo? ad, TimeSpan began) => WQAnalytic.DataBucketAdRequest(
        format, Network.Platform, ad?.NetworkName ?? "null", ad?.Placement ?? "null",
        is_load: ad != null, MillisecondsSince(began), ad?.Revenue ?? 0, ad?.RevenuePrecision ?? "");

    void ReportEnd(WQAnalytic.AdFormat format, AdInfo ad, WQAnalytic.EndType end) =>
        WQAnalytic.DataBucketAdComplete(format, Network.Platform, ad.NetworkName, ad.Placement, end, MillisecondsSince(showTime));

    int MillisecondsSince(TimeSpan began) => (int)(Runtime.Device.Uptime - began).TotalMilliseconds;
}
