using Velkora.Game.Board;

namespace Velkora.Game.LevelFlow;

/// <summary>Ends a lost level: shows how far the player got, and offers another try. Closing it leads home.</summary>
public sealed class LevelFailedPopup : InstantiateSingletonPopup<LevelFailedPopup>
{
    public required Button tryAgain;
    public required LifeInfo lifeInfo;
    public required ToyMiniature toy;
    public required ProgressControl boltProgress;
    public required WinStreakPopup winStreakPopup;
    public required Label streakText;

    /// <summary>What another try puts at stake: "InfLive" or "OneLive".</summary>
    public required SwitchGOStateChange state;

    static LifeObj Lives => PlayerStatus.Instance.lifeInfo;

    public static LevelFailedPopup Build()
    {
        var frame = new PriceDialog("info_popup_text_title_lose");
        var showcase = frame.Body.AddShowcase("heart-broken", ShowcaseLook.Loss, height: 490);
        showcase.Picture.Object.Active = false;
        var toy = ToyMiniature.Build(showcase.Rect, Place.Fill(130, 20, 130, 116));
        var progress = showcase.Rect.AddProgress(new ProgressControl { fillDuration = 0.8f }, 64, Place.Bottom(64, 130, 42, 56));
        progress.Object.Add<Canvas>(); // over the rain
        ((RectTransform)progress.Transform).AddPicture("screw", 104, Place.On(Spot.Left, 104, 104, -92));

        var streakText = frame.AddText();
        var streak = WinStreakPopup.Build(frame.Body, isLoss: false);
        var tryAgain = frame.AddButton(ButtonLook.Green, "info_popup_button_retry", size: ButtonSize.Large).TrackedAs(ButtonID.Replay);
        var stake = tryAgain.Object.Add<SwitchGOStateChange>();
        stake.states = [new("OneLive", tryAgain.AddPicture("heart").Object), new("InfLive", tryAgain.AddPicture("heart-unlimited").Object)];
        return frame.Finish(new LevelFailedPopup
        {
            tryAgain = tryAgain,
            lifeInfo = LifeInfo.Build(frame.Counters, hasPlusButton: false),
            toy = toy,
            boltProgress = progress,
            winStreakPopup = streak,
            streakText = streakText,
            state = stake,
        });
    }

    /// <summary>Opens the popup with the progress on the current board.</summary>
    public static void Open(bool showOnLose, LostStreak lost = default)
    {
        if (ScrewGameManager.Instance is not { } board) return;
        PopupManager.CreateNewInstance<LevelFailedPopup>(PopupID.LevelFailedPopup)
            ?.ShowPopup(board.initialScrewCnt - board.screwLeftCnt, board.initialScrewCnt, showOnLose, lost);
    }

    /// <param name="showOnLose">Whether the popup opens for the first time after this loss.</param>
    public void ShowPopup(int curBolt, int maxBolt, bool showOnLose, LostStreak lost = default)
    {
        StartRoutine(winStreakPopup.ShowLostWinStreak(lost));
        streakText.Write(lost.Wins > 0 ? "failed_popup_text_streaklost" : "failed_popup_text_nostreak");
        if (showOnLose)
        {
            AudioAssistant.PlaySound("LevelLoseSound");
            boltProgress.SetProgress(0, maxBolt);
        }
        boltProgress.SetProgressAnim(curBolt, maxBolt, null, null);
        lifeInfo.SetInfo(Lives);
        ShowStake();
        Show(overlay: true);
        toy.Show(ScrewGameManager.Instance);
    }

    public void OnTryAgainClick()
    {
        if (!isShowed) return;
        if (Lives.Number < 1)
        {
            MoreLivePopup.Open(isNoMoreLive: true);
            return;
        }
        if (FirebaseRemote.allCountryAdsConfig is { ShowAfterLose: true }) AdsManager.Instance!.TryShowInterstitialAds();
        CoroutineHandler.Instance!.RunCoroutine(RetryLevelRoutine(), isSceneCoroutine: true);
    }

    public override void Hide()
    {
        if (isShowed) Hide(LostLevel.GoHome);
    }

    /// <summary>Updates the stake, because the player may have bought unlimited lives in the shop.</summary>
    public override void OnShowByOthers() => ShowStake();

    protected override void OnCreate()
    {
        base.OnCreate();
        tryAgain.Clicked.Add(OnTryAgainClick);
        Listen(AsynDateTime.Instance.OnTick, _ =>
        {
            if (isShowed) ShowStake(); // the unlimited lives may end in the meantime
        });
    }

    IEnumerator RetryLevelRoutine()
    {
        while (AdsManager.Instance!.IsBusy) yield return null;
        Hide(LostLevel.Retry);
    }

    void ShowStake() => state.ChangeState(Lives.isInfinite ? "InfLive" : "OneLive");
}
