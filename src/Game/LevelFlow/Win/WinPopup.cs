using Velkora.Game.Director;
using Velkora.Game.Events;

namespace Velkora.Game.LevelFlow;

/// <summary>
/// Celebrates a win and pays out its coins, which have been among the pending rewards since the last screw. An ad can add to
/// them once.
/// </summary>
public sealed partial class WinPopup : InstantiateSingletonPopup<WinPopup>, ILateUpdate
{
    public const string WinLevelKey = "Win Level";

    /// <summary>The heights of the streak panel: out of sight, at its overshoot, and at rest.</summary>
    const float StreakOutOfSight = -500, StreakOvershoot = 320, StreakRest = 290.12f;

    Result result = new();
    int wonLevel;
    float multiplierValue = 1;
    bool isMultiplied, isCollected;
    Sequence? pointFxSeq;

    public required Label txtCoin, txtLevel, txtPoint;
    public required Button btnContinue, btnAds;
    public required RectTransform coinGroup;
    public required CoinInfo coinInfo;
    public required Fireworks fxFireworks;
    public required ParticleEmitter fxPaperConfetti, fxFlare;
    public required ParticleEmitter[] fxPoppers;

    /// <summary>The strip of multipliers and its button.</summary>
    public required SceneObject AdsGroup;

    public required MultiplierPointer pointerMovement;
    public required StateChangeManager stateChangeManager;
    public required WinStreakPopup winStreakPopup;
    public required WinEventItemManager eventManager;

    /// <summary>The beams behind the award. They follow the award, whose height depends on what is below it.</summary>
    public required RectTransform light;

    public LocalizedText localLevelText => txtLevel.Get<LocalizedText>()!;

    bool OffersAd => !isMultiplied && !isCollected && AdsDataManager.Instance[AdLocation.X2GoldWin].state == AdsState.CanWatch;

    /// <param name="level">The level that was won. The player's own level has already moved on to the next one.</param>
    public void Show(Result result, int level)
    {
        (this.result, wonLevel, multiplierValue, isMultiplied, isCollected) = (result, level, 1, false, false);
        AudioAssistant.PlaySound("LevelWinSound");
        VibrateManager.HapticVerySoft();
        ShowAward();
        ShowLevel();
        winStreakPopup.ShowStreakWithWin();
        ShowEvents();
        UserAssistant.Instance!.OnWinLevel(result);
        PrepareAd();
        Show(overlay: true, showCompletedCallback: OnShown);
        CheckStates(AdsManager.Instance!.isShowingBanner);
        StartRoutine(SlideStreakIn());
        foreach (var popper in fxPoppers) popper.Play();
        AudioAssistant.Instance?.MusicOn = false;
    }

    public void OnPointerResult(float value) => multiplierValue = value;

    public override void OnRewardAdsSuccess(AdLocation id)
    {
        if (id != AdLocation.X2GoldWin || isMultiplied) return;
        isMultiplied = true;
        int plain = result.coin;
        result.coin = (int)(multiplierValue * plain);
        UserAssistant.AddPenddingReward(WinLevelKey, new(PrizeID.Coin, result.coin - plain));
        btnAds.IsInteractable = false;
        if (!isCollected) PlayPointFx(multiplierValue);
    }

    /// <summary>Makes the multiplier rise from the strip and fly into the award.</summary>
    public void PlayPointFx(float multiplier)
    {
        var point = txtPoint.Rect;
        animator!.Enabled = false;
        (point.Object.Active, point.LocalScale) = (true, Vector3.One);
        (point.Position, txtPoint.Text) = (pointerMovement.Transform.Position, $"x{multiplier}");
        pointFxSeq?.Kill();
        pointFxSeq = Runtime.Tweens.Sequence(this)
            .Pause(0.1f)
            .Add(point.ScaleTo(1.3f, 0.2f).Ease(Ease.OutBack))
            .With(AdsGroup.Get<CanvasGroup>()!.FadeTo(0, 0.2f))
            .Pause(0.3f)
            .Add(point.MoveTo(coinGroup.Position, 0.5f).Ease(Ease.InBack))
            .With(point.ScaleTo(0.5f, 0.5f).Ease(Ease.InBack))
            .Call(OnPointLanded);
    }

    /// <summary>Collects the coins and moves on.</summary>
    public void OnScreenClick()
    {
        if (isCollected) return;
        isCollected = true;
        pointFxSeq?.Kill();
        animator!.Enabled = true;
        fxFlare.Stop(atOnce: true);
        btnAds.IsInteractable = coinGroup.Object.Active = txtPoint.Object.Active = false;
        pointerMovement.Enabled = false;
        WinCoins.Fly(WinLevelKey, result.coin, coinGroup, coinInfo, () => StartRoutine(Leave()));
    }

    public void CheckStates(bool isShowingBanner) => stateChangeManager.ChangeState(isShowingBanner ? "HasBanner" : "NoBanner");

    public void LateUpdate()
    {
        var middle = light.Parent!.ToLocal(coinGroup.Position) + new Vector3(0, CoinLift, 0);
        if (Vector3.Distance(middle, light.LocalPosition) > 1) light.LocalPosition = middle;
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        btnContinue.Clicked.Add(OnScreenClick);
        btnAds.Clicked.Add(OnAdClick);
        pointerMovement.OnMultiplierResult.Add(OnPointerResult);
        Listen(AdsManager.Instance!.OnBannerToggle, CheckStates);
        Listen(PlayerStatus.Instance.OnVariableChange, CountOtherCoins);
    }

    /// <summary>Updates the counter when the player buys the piggy bank here, because its coins don't fly to the counter.</summary>
    void CountOtherCoins()
    {
        int owned = PlayerStatus.Instance.Coin;
        if (owned > coinInfo.coinNum) coinInfo.SetInfo(owned);
    }

    void ShowAward()
    {
        pointFxSeq?.Kill();
        (coinGroup.Object.Active, txtPoint.Object.Active, txtCoin.Text) = (true, false, $"+{result.coin:N0}");
        Runtime.Tweens.Kill(coinGroup.Object);
        coinGroup.AnchoredPosition = Vector2.Zero;
        coinInfo.SetInfo(PlayerStatus.Instance.Coin);
    }

    /// <summary>Shows the level that was won. In the royal league this is the round, even if the week has ended in the meantime.</summary>
    void ShowLevel()
    {
        var league = RoyalLeagueStatus.Instance;
        bool isRound = league.HasJoined || wonLevel > LevelFileManager.Instance.maxLevel;
        localLevelText.key = isRound ? "trophy_league_home" : "level_button_home";
        localLevelText.replaceValueFirst = $"{(isRound ? league.round : wonLevel)}";
        localLevelText.OnLanguageChange();
    }

    void ShowEvents()
    {
        eventManager.Object.Active = true;
        eventManager.SetEventStatus();
        eventManager.SetEventData(UserAssistant.GetOnGoingEvents());
        eventManager.Show(CountEventsUp);
        foreach (var icon in eventManager.infoList)
        {
            if (EventRegistry.GetStatusByInfoType(icon.GetType()) is not { originalID: LiveOpsID.Lava } battle) continue;
            icon.Object.Active = battle.IsUnlocked;
            icon.SetStatus(battle);
        }
        eventManager.CheckEventPosition();
        eventManager.Object.Active = !eventManager.IsEmpty;
    }

    void CountEventsUp()
    {
        if (isShowed && !isCollected) SequenceManager.Instance.StartSequence(eventManager.CheckClaimSequence(result));
    }

    void PrepareAd()
    {
        (AdsGroup.Active, pointerMovement.Enabled, btnAds.IsInteractable) = (OffersAd, true, false);
        pointerMovement.ResetPointer();
        pointerMovement.SetCoin(result.coin);
        btnContinue.Face().Look = OffersAd ? ButtonLook.Blue : ButtonLook.Green;
    }

    IEnumerator SlideStreakIn()
    {
        var panel = (RectTransform)winStreakPopup.Transform;
        panel.AnchoredPosition = panel.AnchoredPosition with { Y = StreakOutOfSight };
        yield return Wait.RealSeconds(0.15f);
        yield return panel.SlideTo(panel.AnchoredPosition with { Y = StreakOvershoot }, 0.3f).Ease(Motions.Out);
        yield return panel.SlideTo(panel.AnchoredPosition with { Y = StreakRest }, 0.1f);
        yield return winStreakPopup.ShowWinStreak();
    }

    void OnShown()
    {
        if (wonLevel == FirebaseRemote.ShowFeedbackLevel) WQReviewManager.Instance.RequestReview();
        ResumePointer();
        StartRoutine(Celebrate());
    }

    IEnumerator Celebrate()
    {
        fxFireworks.Play();
        yield return Wait.RealSeconds(Fireworks.Duration);
        fxPaperConfetti.Play();
    }

    void ResumePointer()
    {
        btnAds.IsInteractable = isShowed && OffersAd;
        if (btnAds.IsInteractable) pointerMovement.StartMoving();
    }

    void OnAdClick()
    {
        if (!OffersAd) return;
        pointerMovement.StopPointer();
        if (pointerMovement.CurrentMultiplier > 1) AdsManager.Instance!.ShowVideoReward(AdLocation.X2GoldWin, null, ResumePointer);
    }

    void OnPointLanded()
    {
        (txtPoint.Object.Active, txtCoin.Text, pointerMovement.Enabled) = (false, $"+{result.coin:N0}", false);
        btnContinue.Face().Look = ButtonLook.Green;
        VibrateManager.HapticVerySoft();
        AudioAssistant.PlaySound("RewardClaim");
        coinGroup.PunchScale(new(0.1f), 0.3f, vibrato: 10, elasticity: 2);
        coinGroup.SlideTo(new(0, -OfferHeight / 2), 0.6f).Ease(Motions.Sine).Delay(0.3f);
        fxFireworks.Play();
    }

    /// <summary>
    /// Closes the popup once the streak's coins and the events' items have arrived, because the next scene would cut them off.
    /// </summary>
    IEnumerator Leave()
    {
        do yield return null;
        while (SpawnerManager.Instance!.IsSpawning || SequenceManager.Instance.IsPlayingSequence);
        Hide(OnHidden);
    }
}
