using Velkora.Services.Ads;

namespace Velkora.Game.LevelFlow;

// Rewarded ads, which the player asks for.
partial class AdsManager
{
    const WQAnalytic.AdFormat Rewarded = WQAnalytic.AdFormat.video_rewarded;
    const float SecondsBeforeReload = 10;

    Action? OnRewardSuccess, OnRewardFail;
    bool isRewardSuccess;
    TimeSpan rewardLoadTime;

    /// <summary>
    /// Requests a rewarded ad, replacing any pending request. The actions only report the outcome, and are dropped when the scene
    /// changes.
    /// </summary>
    public void ShowVideoReward(AdLocation loc, Action? successAction, Action? failAction)
    {
        PendingRewardAds(loc, successAction, failAction);
        forceClose = isRewardSuccess = false;
        IsLoading = true;
        AppsFlyerManager.on_af_rewarded_logicgame();
        WQAnalytic.LogZEKAdsRewardClick($"{loc}");
        if (CheatAds)
        {
            IsLoading = false;
            OnVideoSuccess();
        }
        else if (Network.Rewarded.IsReady) Show(Network.Rewarded, $"{loc}");
        else Network.Rewarded.Load();
    }

    /// <summary>Stores a request for <see cref="ShowPenndingVideoReward"/> to start.</summary>
    public void PendingRewardAds(AdLocation loc, Action? successAction, Action? failAction) =>
        (loadingLocation, OnRewardSuccess, OnRewardFail) = (loc, successAction, failAction);

    public void ShowPenndingVideoReward() => ShowVideoReward(loadingLocation, OnRewardSuccess, OnRewardFail);

    public void SkipVideoReward() => OnVideoSuccess();

    public void LoadRewardedAd(float delay) => StartRoutine(IE_LoadRewardedAd(delay));

    IEnumerator IE_LoadRewardedAd(float delay)
    {
        if (delay > 0) yield return Wait.Seconds(delay);
        rewardLoadTime = Runtime.Device.Uptime;
        Network.Rewarded.Load();
    }

    void InitializeRewardedAds()
    {
        var unit = Network.Rewarded;
        ReportFrom(unit, Rewarded);
        Listen(unit.Loaded, OnRewardedLoaded);
        Listen(unit.LoadFailed, OnRewardedLoadFailed);
        Listen(unit.Displayed, OnRewardedDisplayed);
        Listen(unit.DisplayFailed, OnRewardedDisplayFailed);
        Listen(unit.RewardReceived, OnRewardReceived);
        Listen(unit.Hidden, OnRewardedHidden);
        LoadRewardedAd(0);
    }

    void OnRewardedLoaded(AdInfo ad)
    {
        AppsFlyerManager.on_af_rewarded_successfullyloaded();
        if (!IsAdAwaited || loadingLocation == AdLocation.InterstitalAds) return;
        ReportLoad(Rewarded, ad, rewardLoadTime);
        Show(Network.Rewarded, $"{loadingLocation}");
    }

    void OnRewardedLoadFailed()
    {
        ReportLoad(Rewarded, null, rewardLoadTime);
        if (!hasDelayInterstitial) OnVideoFail(); // otherwise the overlay belongs to the interstitial
        LoadRewardedAd(SecondsBeforeReload);
    }

    void OnRewardedDisplayed(AdInfo ad)
    {
        IsLoading = false;
        AppsFlyerManager.on_af_rewarded_displayed();
        PauseGame();
    }

    void OnRewardedDisplayFailed(AdInfo ad)
    {
        WQAnalytic.LogZEKAdsRewardFail($"{loadingLocation}");
        OnVideoFail();
        ResumeGame();
        LoadRewardedAd(0);
    }

    void OnRewardReceived(AdInfo ad)
    {
        WQAnalytic.LogZEKAdsRewardComplete($"{loadingLocation}");
        PlayerStatus.Instance.AdRewardCount++;
        OnVideoSuccess();
    }

    void OnRewardedHidden(AdInfo ad)
    {
        ReportEnd(Rewarded, ad, isRewardSuccess ? WQAnalytic.EndType.done : WQAnalytic.EndType.quit);
        if (!isRewardSuccess) OnVideoFail();
        ResumeGame();
        LoadRewardedAd(0);
    }

    /// <summary>Counts the view, and saves it in one transaction with whatever its listeners grant for it.</summary>
    void OnVideoSuccess()
    {
        DataPersistent.RunInTransaction(() =>
        {
            Placements[loadingLocation].WatchedToday++;
            var interstitial = Placements[AdLocation.InterstitalAds];
            interstitial.WatchedToday = interstitial.WatchedToday; // restarts its cooldown, so that no interstitial follows right away
        });
        isRewardSuccess = true;
        ForgetRequester().Success.SafeInvoke();
    }

    void OnVideoFail()
    {
        if (IsLoading) TextPopup.Show("rewardAds_notFound_text");
        IsLoading = isRewardSuccess = false;
        ForgetRequester().Fail.SafeInvoke();
    }

    (Action? Success, Action? Fail) ForgetRequester()
    {
        var actions = (OnRewardSuccess, OnRewardFail);
        OnRewardSuccess = OnRewardFail = null;
        return actions;
    }
}
