using Velkora.Services.Ads;

namespace Velkora.Game.LevelFlow;

// Interstitials, the ads between levels. The player never has to wait for one to load.
partial class AdsManager
{
    const WQAnalytic.AdFormat Interstitial = WQAnalytic.AdFormat.interstitial;
    const float SecondsOfWarning = 0.5f;
    const int MaxDoublings = 6;

    /// <summary>True from the decision to show an interstitial until it is on screen.</summary>
    bool hasDelayInterstitial;

    int interstitialLoadAttempt;
    TimeSpan interLoadTime;

    public Event OnInterAdsClose { get; } = new();

    /// <summary>Shows an interstitial if the rules allow it, unless the player is about to be asked for feedback.</summary>
    public void TryShowInterstitialAds()
    {
        if (AreAdsRemoved || hasDelayInterstitial) return;
        var player = PlayerStatus.Instance;
        var state = Placements[AdLocation.InterstitalAds].state;
        bool isDue = state == AdsState.CanWatch || state == AdsState.CoolDown && NoCooldownAds;
        bool isFeedbackDue = player.Level == FirebaseRemote.ShowFeedbackLevel + 1 && !player.ShowedFeedback;
        if (isDue && !isFeedbackDue) ShowVideoInterstitial(AdLocation.InterstitalAds);
    }

    public void ShowVideoInterstitial(AdLocation loc)
    {
        if (AreAdsRemoved) return;
        WQAnalytic.offerAds(loc);
        AppsFlyerManager.on_af_inters_logicgame();
        WQAnalytic.LogZEKAdsInterClick($"{loc}");
        (loadingLocation, forceClose) = (loc, false);
        IsLoading = !CheatAds && Network.Interstitial.IsReady;
        if (IsLoading) StartRoutine(IE_DelayInterstitial());
        else if (!CheatAds)
        {
            forceClose = true;
            Network.Interstitial.Load();
        }
    }

    public void LoadInterstitialAd(float delay) => StartRoutine(IE_LoadInterstitialAd(delay));

    IEnumerator IE_LoadInterstitialAd(float delay)
    {
        if (delay > 0) yield return Wait.Seconds(delay);
        interLoadTime = Runtime.Device.Uptime;
        Network.Interstitial.Load();
    }

    IEnumerator IE_DelayInterstitial()
    {
        hasDelayInterstitial = true;
        yield return Wait.RealSeconds(SecondsOfWarning); // real time, because the game may be paused
        Show(Network.Interstitial, nameof(AdLocation.InterstitalAds));
    }

    void InitializeInterstitialAds()
    {
        if (AreAdsRemoved) return;
        var unit = Network.Interstitial;
        ReportFrom(unit, Interstitial);
        Listen(unit.Loaded, OnInterstitialLoaded);
        Listen(unit.LoadFailed, OnInterstitialLoadFailed);
        Listen(unit.Displayed, OnInterstitialDisplayed);
        Listen(unit.DisplayFailed, OnInterstitialDisplayFailed);
        Listen(unit.Hidden, OnInterstitialHidden);
        hasDelayInterstitial = false;
        LoadInterstitialAd(0);
    }

    void OnInterstitialLoaded(AdInfo ad)
    {
        interstitialLoadAttempt = 0;
        AppsFlyerManager.on_af_inters_successfullyloaded();
        if (!IsAdAwaited || loadingLocation != AdLocation.InterstitalAds) return;
        ReportLoad(Interstitial, ad, interLoadTime);
        if (!hasDelayInterstitial) Show(Network.Interstitial, null);
    }

    void OnInterstitialLoadFailed()
    {
        ReportLoad(Interstitial, null, interLoadTime);
        LoadInterstitialAd(1 << Math.Min(MaxDoublings, ++interstitialLoadAttempt));
    }

    void OnInterstitialDisplayed(AdInfo ad)
    {
        IsLoading = hasDelayInterstitial = false;
        Placements[AdLocation.InterstitalAds].WatchedToday++;
        RemoveAdsData.Instance.InterShowTime++;
        PlayerStatus.Instance.AdInterCount++;
        AppsFlyerManager.on_af_inters_displayed();
        WQAnalytic.LogZEKAdsInterComplete($"{loadingLocation}");
        PauseGame();
    }

    void OnInterstitialDisplayFailed(AdInfo ad)
    {
        WQAnalytic.LogZEKAdsInterFail($"{loadingLocation}");
        IsLoading = hasDelayInterstitial = false;
        ResumeGame();
        LoadInterstitialAd(0);
    }

    void OnInterstitialHidden(AdInfo ad)
    {
        ReportEnd(Interstitial, ad, WQAnalytic.EndType.done);
        ResumeGame();
        OnInterAdsClose.SafeInvoke();
        LoadInterstitialAd(0);
    }
}
