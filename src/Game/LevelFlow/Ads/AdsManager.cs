using Velkora.Services.Ads;

namespace Velkora.Game.LevelFlow;

/// <summary>
/// The only place where the game talks to the ad network. It counts views but grants nothing: the placement's <see cref="AdsData"/>
/// raises <see cref="Project.OnRewardAdsSuccess"/> when a reward is due. Each kind of ad has its own file.
/// </summary>
public sealed partial class AdsManager : Singleton<AdsManager>
{
    const float SecondsBeforeClose = 5;
    const int MaxReportedClicks = 4;

    bool isInit;
    Routine? waitShowCloseRoutine;
    float timeScale = 1;

    /// <summary>The placement of the latest request.</summary>
    AdLocation loadingLocation;

    /// <summary>Whether the latest request was abandoned. If its ad still arrives, it is kept for the next request.</summary>
    bool forceClose;

    TimeSpan showTime;
    int clickCount;

    public required AdsLoading Overlay { get; init; }

    /// <summary>A debug option: rewarded ads count as watched without being shown, and there are no interstitials.</summary>
    public bool CheatAds
    {
        get => DebugOptions.IsOn && Runtime.Preferences.GetInt("CheatAds") == 1;
        set => Runtime.Preferences.Set("CheatAds", value ? 1 : 0);
    }

    /// <summary>A debug option: interstitials ignore their cooldown.</summary>
    public bool NoCooldownAds
    {
        get => DebugOptions.IsOn && Runtime.Preferences.GetInt("NoCooldownAds") == 1;
        set => Runtime.Preferences.Set("NoCooldownAds", value ? 1 : 0);
    }

    /// <summary>Whether a request is waiting for its ad. While it is, the overlay is shown.</summary>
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

    /// <summary>Whether an ad covers the game. While it does, the game is paused and muted.</summary>
    public bool IsPause { get; private set; }

    /// <summary>Whether an ad is loading or on screen. Moving on after a win, or retrying a level, waits until this is false.</summary>
    public bool IsBusy => IsLoading || IsPause;

    static IAdNetwork Network => ExternalServices.Instance.Ads;
    static AdsDataManager Placements => AdsDataManager.Instance;
    static bool AreAdsRemoved => PlayerStatus.Instance.RemoveAds;

    bool IsAdAwaited => IsLoading && !forceClose;

    /// <summary>A random id for this installation. The ad network learns nothing else about the device.</summary>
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

    /// <summary>Starts the ad network, after the first scene has loaded. Players aren't asked for consent, so none is claimed.</summary>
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

    /// <summary>Does nothing, because desktops have no tracking permission to ask for.</summary>
    public void RequestAuthorizationTracking() { }

    public void PauseGame()
    {
        if (IsPause) return;
        IsPause = true;
        AudioAssistant.Instance!.Pause();
        (timeScale, Runtime.Clock.Scale) = (Runtime.Clock.Scale, 0);
    }

    /// <summary>Resumes the game after an ad. If it was already paused before the ad, it stays paused.</summary>
    public void ResumeGame()
    {
        if (!IsPause) return;
        IsPause = false;
        if (timeScale > 0) Runtime.Clock.Scale = timeScale;
        AudioAssistant.Instance!.Resume();
    }

    IEnumerator IE_WaitShowClose()
    {
        yield return Wait.RealSeconds(SecondsBeforeClose); // real time, because the game may be paused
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

    /// <summary>Reports the events that all full-screen ads have in common.</summary>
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

    /// <param name="ad">Null if the ad failed to load.</param>
    void ReportLoad(WQAnalytic.AdFormat format, AdInfo? ad, TimeSpan began) => WQAnalytic.DataBucketAdRequest(
        format, Network.Platform, ad?.NetworkName ?? "null", ad?.Placement ?? "null",
        is_load: ad != null, MillisecondsSince(began), ad?.Revenue ?? 0, ad?.RevenuePrecision ?? "");

    void ReportEnd(WQAnalytic.AdFormat format, AdInfo ad, WQAnalytic.EndType end) =>
        WQAnalytic.DataBucketAdComplete(format, Network.Platform, ad.NetworkName, ad.Placement, end, MillisecondsSince(showTime));

    int MillisecondsSince(TimeSpan began) => (int)(Runtime.Device.Uptime - began).TotalMilliseconds;
}
