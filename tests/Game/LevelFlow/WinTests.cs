using Velkora.Game.Board;
using Velkora.Game.Director;
using Velkora.Game.Events;
using Velkora.Game.Home;
using Velkora.Game.LevelFlow;
using Velkora.Services.Review;

namespace Velkora.Game.Tests.LevelFlow;

public sealed class WinTests
{
    const string Claim = "win_popup_button_claim", Continue = "win_popup_button_continue";

    static PlayerStatus Player => PlayerStatus.Instance;
    static WinPopup Popup => WinPopup.Existing!;
    static SceneLoader Loader => SceneLoader.Instance!;

    [Fact]
    public void An_ad_multiplies_the_award_once_and_two_taps_credit_it_once()
    {
        using var game = RunningGame.Start(level: 2, coins: 100);
        Win(game);
        Assert.Equal(("Level 2", "+25", 0), (Popup.txtLevel.Text, Popup.txtCoin.Text, AudioAssistant.Instance!.musicVolume));

        AskForAd(game, factor: 5);
        game.Ads.Rewarded.FailToDisplay();
        game.Until(Popup.pointerMovement.IsPointerMoving);
        Assert.Equal("", Popup.pointerMovement.resultText!.Text);
        AskForAd(game, factor: 3);
        game.Ads.Rewarded.Watch();
        Project.OnRewardAdsSuccess.Invoke(AdLocation.X2GoldWin);
        game.Run(2);
        Assert.Equal(("+75", false, 100), (Popup.txtCoin.Text, Popup.btnAds.IsInteractable, Player.Coin));

        game.Tap(Continue);
        Popup.OnScreenClick();
        AwaitNextScene(game);
        Assert.Equal((175, 3, true), (Player.Coin, Player.Level, Loader.IsGameScene));
        Assert.True(AudioAssistant.Instance.musicVolume > 0, "The music is back");
    }

    [Fact]
    public void The_home_screen_stays_if_it_is_tapped_while_it_slides_in_after_a_win()
    {
        using var game = RunningGame.Start(level: 18);
        game.JoinBattle(stages: 2);
        Win(game);
        Popup.OnScreenClick();
        game.Until(game.Shows<SurvivalBattlePopup>);
        for (; !Loader.IsMenuScene; game.Run(0.1f)) game.Press(Key.Escape);
        game.Run(0.15f);
        game.Host.Tap(HomeManager.Instance!.lifeInfo.Object.GetBelow<Button>()!);
        game.Run(2);
        Assert.True(HomeManager.Instance.IsShowing);
    }

    [Fact]
    public void The_ad_after_a_win_is_shown_even_if_the_game_is_paused_just_before()
    {
        using var game = RunningGame.Start(level: 2);
        game.Ads.Interstitial.Fills = true;
        Player.SetLevel(30);
        Win(game);
        Popup.OnScreenClick();
        game.Until(() => !Popup.isShowed);
        while (!AdsManager.Instance!.IsLoading) game.Press(Key.Escape);
        Assert.True(game.Shows<PausePopup>());
        game.Until(() => game.Ads.Interstitial.IsShowRequested);
    }

    [Theory]
    [InlineData("at the last screw", 25)]
    [InlineData("after the ad", 125)]
    [InlineData("while the coins fly", 125)]
    public void A_player_who_closes_the_game_after_a_win_has_still_won(string moment, int coins)
    {
        using var game = RunningGame.Start(level: 2, coins: 0);
        BoardPlay.Win(game);
        var kept = game.OnDisk<PlayerStatus>();
        Assert.Equal((3, 1, true), (kept.Level, kept.WinStreak, game.Runtime.Preferences.Has("PendingRewards")));
        if (moment != "at the last screw")
        {
            AskForAd(game, factor: 5);
            game.Ads.Rewarded.Watch();
        }
        if (moment == "while the coins fly") game.Tap(Continue);

        game.Restart();
        Assert.Equal((3, 1, coins, 5), (Player.Level, Player.WinStreak, Player.Coin, Player.lifeInfo.Number));
    }

    [Theory]
    [InlineData(1, 0, 0)]
    [InlineData(2, 20, 1)]
    [InlineData(3, 20, 1)]
    [InlineData(5, 40, 2)]
    [InlineData(6, 0, 3)]
    [InlineData(9, 0, 3)]
    public void A_streak_pays_its_highest_reward_even_to_a_player_who_continues_at_once(int streak, int coins, int claim)
    {
        using var game = RunningGame.Start(level: 2, coins: 0);
        Player.WinStreak = streak - 1;
        Win(game);
        var panel = Popup.winStreakPopup;
        Popup.OnScreenClick();
        game.Until(() => !Popup.isShowed);
        Assert.Equal((25 + coins, 25 + coins, claim), (Player.Coin, Popup.coinInfo.coinNum, Player.RewardWinStreakClaim));
        var (bar, filling) = ((RectTransform)panel.slideStreak.Transform, panel.slideStreak.Filling.Rect);
        Assert.Equal(panel.valueSlideStreak[Math.Min(streak, 6)], filling.Size.X / bar.Size.X, 3);
    }

    [Fact]
    public void Coins_that_are_bought_before_the_award_is_collected_are_counted_at_once()
    {
        using var game = RunningGame.Start(level: 2, coins: 100);
        Win(game);
        Player.EarnCoin("Piggy", 350, "PiggyBankPurchase");
        Assert.Equal(450, Popup.coinInfo.coinNum);
        game.Tap(Continue);
        game.Until(() => !Popup.isShowed);
        Assert.Equal((475, 475), (Player.Coin, Popup.coinInfo.coinNum));
    }

    [Fact]
    public void An_event_opened_while_the_win_popup_is_still_appearing_does_not_block_the_next_level()
    {
        using var game = RunningGame.Start(level: 7);
        PiggyBankStatus.Instance.UnLockEvent();
        PiggyBankStatus.Instance.StartFromCalendar();
        GameManager.Instance!.OnGameResult(isWon: true);
        game.Until(() => BoardPlay.IsInReach(Pig()));
        game.Tap(Pig()!);
        Assert.False(Popup.DoneShow);
        game.Await<PiggyBankPopup>();
        game.Press(Key.Escape);
        game.Tap(Continue);
        AwaitNextScene(game);
        Assert.Equal(8, Player.Level);

        static Button? Pig() => WinPopup.Existing?.eventManager.Object.GetBelow<PiggyBankInfo>()?.Get<Button>();
    }

    [Fact]
    public void An_event_that_fails_after_a_win_does_not_block_the_next_level()
    {
        using var game = RunningGame.Start(level: 2);
        EventRegistry.Register(EventMetadata.Of<SpoiltEvent>(LiveOpsID.Boat_Race));
        Win(game);
        game.Tap(Continue);
        AwaitNextScene(game);
        var faults = game.Host.Lines.Select(line => line.Error).OfType<FormatException>();
        Assert.Equal(["starts", "books", "hears", "leads"], faults.Select(fault => fault.Message).Distinct());
    }

    [Fact]
    public void A_win_counts_and_is_paid_even_if_one_of_its_listeners_fails()
    {
        using var game = RunningGame.Start(level: 2, coins: 100);
        ScrewGameManager.Instance!.OnGameResult.Add((_, _) => throw new TimeoutException());
        Win(game);
        game.Tap(Continue);
        AwaitNextScene(game);
        Assert.Equal((125, 3), (Player.Coin, Player.Level));
        Assert.Single(game.Host.Lines, line => line.Error is TimeoutException);
    }

    [Fact]
    public void Coins_that_cannot_be_saved_are_paid_at_home_and_do_not_block_the_next_level()
    {
        using var game = RunningGame.Start(level: 2, coins: 100);
        Win(game);
        Player.OnVariableChange.Add(SpoilOnce);
        game.Tap(Continue);
        AwaitNextScene(game);
        Assert.Equal((100, 3), (Player.Coin, Player.Level));
        Loader.LoadScene(SceneName.MenuScene);
        game.Until(() => HomeManager.Existing is { IsShowing: true });
        Assert.Equal(125, Player.Coin);
        Assert.Single(game.Host.Lines, line => line.Error != null);

        void SpoilOnce()
        {
            Player.OnVariableChange.Remove(SpoilOnce);
            DataPersistent.WriteSecuredData("Spoilt", typeof(int)); // can't be written, which undoes the transaction
        }
    }

    [Fact]
    public void A_win_that_cannot_be_celebrated_leads_home_and_is_paid()
    {
        using var game = RunningGame.Start(level: 2, coins: 100);
        WinStreakRewardConfig.Instance.RewardStreaks = null!; // neither the journal nor the popup can tell the streak's reward
        BoardPlay.Win(game);
        game.Until(() => HomeManager.Existing is { IsShowing: true });
        Assert.Equal((125, 3), (Player.Coin, Player.Level));
        Assert.Equal(2, game.Host.Lines.Count(line => line.Error != null));
    }

    [Fact]
    public void The_player_goes_home_after_a_listed_level_and_after_the_last()
    {
        foreach (var (level, scene) in ((int, SceneName)[])[(2, SceneName.GameScene), (3, SceneName.MenuScene), (-1, SceneName.MenuScene)])
        {
            using var game = RunningGame.Start(level: 2, arrange: host => host.SetRemote("forceGoHomeLevels", "x, 3,"));
            Player.SetLevel(level > 0 ? level : LevelFileManager.Instance.maxLevel);
            Win(game);
            game.Tap(Continue);
            AwaitNextScene(game);
            Assert.Equal(scene, Loader.curScene);
        }
    }

    [Theory]
    [InlineData(2, 1)]
    [InlineData(3, 0)]
    public void A_review_is_only_requested_after_one_particular_level(int level, int launches)
    {
        using var game = RunningGame.Start(level: 2, arrange: host => host.SetRemote("feedback_show_level", 2));
        Player.SetLevel(level);
        Win(game);
        game.Run(2);
        Assert.Equal(launches, ((DesktopReview)ExternalServices.Instance.Review).Launches);
    }

    [Fact]
    public void Without_a_store_no_review_dialog_is_launched()
    {
        using var game = RunningGame.Launch(_ => ExternalServices.Instance.Review = new MissingStore());
        WQReviewManager.Instance.RequestReview();
        game.Run(0.1f);
        Assert.Contains(game.Host.Lines, line => line.Text == "RequestReviewFlow failed with error: PlayStoreNotFound");
    }

    [Fact]
    public void The_pointer_picks_the_nearest_factor_prefers_the_left_of_two_and_turns_at_both_ends()
    {
        using var host = new HeadlessHost();
        var strip = host.Runtime.Scenes.Active.Add(new SceneObject("Strip"));
        Transform At(float x) => new SceneObject("Point", strip.Transform) { Transform = { LocalPosition = new(x, 0, 0) } }.Transform;
        var pointer = strip.Add(new MultiplierPointer
        {
            pointerTransform = At(77),
            multiplierPositions = [At(0), At(100), At(200), At(300), At(400)],
            pointerSpeed = 800,
        });
        host.Step();
        pointer.StartMoving();
        var factors = new List<float>();
        for (int i = 0; i < 18; i++)
        {
            host.Step(1 / 16f);
            factors.Add(pointer.CurrentMultiplier);
        }
        Assert.Equal([1, 3, 3, 5, 5, 3, 3, 1, 3, 3, 5, 5, 3, 3, 1, 1, 1, 3], factors);
    }

    static void Win(RunningGame game)
    {
        BoardPlay.Win(game);
        game.Until(game.Shows<WinPopup>);
    }

    static void AskForAd(RunningGame game, float factor)
    {
        game.Until(() => WinPopup.Existing is { btnAds.IsInteractable: true, DoneShow: true } && !SpawnerManager.Instance!.IsSpawning);
        game.Until(() => Popup.pointerMovement.CurrentMultiplier != factor);
        game.Until(() => Popup.pointerMovement.CurrentMultiplier == factor);
        game.Tap(Claim);
        game.Until(() => game.Ads.Rewarded.IsShowRequested);
    }

    static void AwaitNextScene(RunningGame game)
    {
        game.Until(() => Loader.IsLoading);
        game.Until(() => !Loader.IsLoading);
    }

    sealed class SpoiltEvent() : EventStatus(LiveOpsID.Boat_Race)
    {
        public override void ApplyWin(Result result) => throw new FormatException("books");
        public override void OnWinLevel(Result result) => throw new FormatException("hears");
        public override void CheckEventStart() => throw new FormatException("starts");
        public override bool ShouldGoBackMainMenu() => throw new FormatException("leads");
    }

    sealed class MissingStore : IReviewClient
    {
        public ReviewOperation RequestReviewFlow() => new() { IsDone = true, Error = ReviewErrorCode.PlayStoreNotFound };

        public ReviewOperation LaunchReviewFlow(object? reviewInfo) => throw new InvalidOperationException("No review was granted.");
    }
}
