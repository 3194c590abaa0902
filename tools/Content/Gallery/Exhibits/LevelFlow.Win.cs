using Velkora.Game.LevelFlow;
using Velkora.Services.Ads;

namespace Velkora.Content.Gallery;

/// <summary>The celebration after a win, and the notices before a level.</summary>
static class WinExhibits
{
    [Exhibit("win")]
    public static void WithEvents(Stand stand)
    {
        var game = stand.Start(level: 2, coins: 2450);
        EventExhibits.UnlockEvents();
        game.JoinBattle(stages: 2);
        Win(game, streak: 3, level: 42);
        stand.Delay = 5;
    }

    [Exhibit("win-opening", 1, 0.45f)]
    [Exhibit("win-first", 1, 5f)]
    [Exhibit("win-booster", 7, 5f)]
    public static void Win(Stand stand, int streak, float delay)
    {
        Win(stand.Start(level: 2, coins: 2450), streak);
        stand.Delay = delay;
    }

    [Exhibit("win-streak")]
    public static void WithoutAd(Stand stand)
    {
        var game = stand.Start(level: 2, coins: 2450);
        while (AdsDataManager.Instance[AdLocation.X2GoldWin].state == AdsState.CanWatch)
        {
            AdsManager.Instance!.ShowVideoReward(AdLocation.X2GoldWin, null, null);
            game.Until(() => game.Ads.Rewarded.IsShowRequested);
            game.Ads.Rewarded.Watch();
            game.Run(1);
        }
        Win(game, streak: 4);
        stand.Delay = 2.15f;
    }

    [Exhibit("win-banner")]
    public static void OverBanner(Stand stand)
    {
        var game = stand.Start(level: 2, coins: 2450, _ => ExternalServices.Instance.Ads = new HouseAds());
        Win(game, streak: 1);
        AdsManager.Instance!.InitializeBannerAds();
    }

    [Exhibit("win-multiplying", 0.5f)]
    [Exhibit("win-multiplied", 2.4f)]
    public static void Multiplied(Stand stand, float delay)
    {
        var game = stand.Start(level: 2, coins: 2450);
        Win(game, streak: 1);
        game.Until(() => WinPopup.Existing!.pointerMovement.CurrentMultiplier == 5);
        game.Tap("win_popup_button_claim");
        game.Until(() => game.Ads.Rewarded.IsShowRequested);
        game.Ads.Rewarded.Watch();
        stand.Delay = delay;
    }

    [Exhibit("level-complete")]
    public static void Plain(Stand stand)
    {
        stand.Start();
        LevelCompletePopup.Instance!.Show(overlay: true);
    }

    [Exhibit("hard", LevelMark.Hard)]
    [Exhibit("super-hard", LevelMark.SuperHard)]
    public static void Hard(Stand stand, LevelMark mark)
    {
        stand.Start(level: 11);
        HardWarningPopup.Instance!.Show(mark);
        stand.Delay = 0.6f;
    }

    [Exhibit("new-drill", ItemID.DrillBooster)]
    [Exhibit("new-magnet", ItemID.MagnetBooster)]
    public static void NewBooster(Stand stand, ItemID booster)
    {
        stand.Start(level: 6);
        UnlockBoosterPopup.Instance!.Show(booster);
    }

    [Exhibit("start", StartLevelPopup.CalmLook)]
    [Exhibit("start-hard", StartLevelPopup.HardLook)]
    public static void Start(Stand stand, int look)
    {
        stand.Start(level: 11).GoHome();
        var popup = StartLevelPopup.Instance!;
        popup.Show();
        popup.ChangeLook(look);
        popup.slotStateCtrls[0].SetBooster(ItemID.DrillBooster);
        popup.slotStateCtrls[^1].CurrentState = SlotState.Locked;
    }

    [Exhibit("offline")]
    public static void Offline(Stand stand)
    {
        stand.Start(level: 11).GoHome();
        InternetRetryPopup.ShowPopup(null);
    }

    [Exhibit("offline-wait")]
    public static void WaitingForConnection(Stand stand)
    {
        var game = stand.Start(level: 11);
        game.GoHome();
        game.Backend.Stop();
        game.Until(() => !Connection.Instance!.isConnected);
        NoInternetPopup.ShowPopup(hideToHome: false);
    }

    [Exhibit("maintenance")]
    public static void Maintenance(Stand stand)
    {
        stand.Start();
        SceneLoader.Instance!.ShowMaintain();
    }

    [Exhibit("update")]
    public static void Update(Stand stand)
    {
        stand.Start();
        SceneLoader.Instance!.ShowForceUpdate();
    }

    static void Win(RunningGame game, int streak, int level = 12)
    {
        PlayerStatus.Instance.WinStreak = streak - 1;
        PlayerStatus.Instance.RewardWinStreakClaim = WinStreakRewardConfig.Instance.GetIndexByStreak(streak - 1) + 1;
        PlayerStatus.Instance.SetLevel(level);
        BoardPlay.Win(game);
        game.Until(game.Shows<WinPopup>);
    }
}
