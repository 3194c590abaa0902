using Velkora.Game.Board;
using Velkora.Game.Events;
using Velkora.Game.Home;
using Velkora.Game.LevelFlow;

namespace Velkora.Game.Tests.Home;

public sealed class HomeTests
{
    static HomeManager Home => HomeManager.Instance!;
    static SceneLoader Loader => SceneLoader.Instance!;

    [Fact]
    public void Home_pays_waiting_rewards_blocks_taps_until_it_has_slid_in_and_drops_its_listeners_when_it_closes()
    {
        using var game = RunningGame.Start(level: 3, coins: 40);
        UserAssistant.AddPenddingRewards("Test", [new PrizeData(PrizeID.Coin, 60)]);
        Loader.LoadScene(SceneName.MenuScene);
        game.Until(() => Loader.IsMenuScene);
        int greetings = 0;
        MenuEvent.HomeAnimationIn.Add(() => greetings++);
        game.Run(0.35f);
        Assert.Equal((100, false, false), (Home.coinInfo.coinNum, Home.IsShowing, BoardPlay.IsInReach(Home.Play())));

        game.Tap("level_button_home");
        game.Until(() => Loader.IsGameScene);
        Assert.Equal((1, false), (greetings, MenuEvent.HomeAnimationIn.HasListeners));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Home_shows_no_greeting_and_leaves_no_blocker_if_the_player_leaves_before_it_has_slid_in(bool hasStarted)
    {
        using var game = RunningGame.Start(level: 3);
        bool isGreeted = false;
        Loader.LoadScene(SceneName.MenuScene, () => MenuEvent.HomeAnimationIn.Add(() => isGreeted = true));
        if (hasStarted) game.Until(() => Loader.IsMenuScene);
        else Loader.OnSceneChange.Add(Leave);
        if (hasStarted) Leave(SceneName.MenuScene);
        game.Run(2);
        Assert.Equal((true, false), (Loader.IsGameScene, isGreeted));
        Assert.Empty(ClickPreventer.Instance!.Object.AllBelow<TouchArea>());

        static void Leave(SceneName scene)
        {
            if (scene == SceneName.MenuScene) Loader.LoadScene(SceneName.GameScene);
        }
    }

    [Theory]
    [InlineData(0.1f)]
    [InlineData(0.17f)]
    [InlineData(0.25f)]
    public void A_player_who_double_clicks_everything_opens_and_closes_one_thing_at_a_time(float pause)
    {
        using var game = RunningGame.Start(level: 30);
        game.GoHome();
        var tasks = HomePlay.Icon<DailyTaskInfo>().Get<Button>()!;
        foreach (var button in (Button[])[Home.Object.GetBelow<TopBar>()!.Settings, Home.lifeInfo.Object.GetBelow<Button>()!, tasks])
        {
            game.Until(() => BoardPlay.IsInReach(button));
            game.DoubleClick(button, pause);
            var popup = Assert.Single(PopupManager.Instance!.popupStacks);
            game.DoubleClick(popup.btnClose!, pause);
            Assert.Empty(PopupManager.Instance.popupStacks);
        }
    }

    [Fact]
    public void A_popup_that_home_makes_room_for_does_not_open_over_a_level_started_in_the_meantime()
    {
        using var game = AtHome.Start();
        game.Tap(Home.lifeInfo.Object.GetBelow<Button>()!);
        game.Run(0.03f);
        game.Tap(Home.Play());
        game.Until(() => Loader.IsGameScene);
        Assert.Empty(PopupManager.Instance!.popupStacks);
    }

    [Theory]
    [InlineData(false, 1, false, true, "GameScene")]
    [InlineData(false, 0, true, true, "GameScene")]
    [InlineData(false, 0, false, true, "MoreLivePopup")]
    [InlineData(true, 5, false, true, "RoyalLeagueStartPopup")]
    [InlineData(true, 5, false, false, "InfoPopup")]
    public void Play_leads_to_the_level_or_says_what_is_missing(bool hasWonAll, int lives, bool isUnlimited, bool hasLeague, string where)
    {
        using var game = AtHome.Start();
        var player = PlayerStatus.Instance;
        FeatureUnlockConfig.Instance.GetItem(FeatureUnlockId.RoyalLeague)!.u = hasLeague;
        if (hasWonAll) player.SetLevel(Game.Director.LevelFileManager.Instance.maxLevel + 1);
        player.lifeInfo.Number = lives;
        if (isUnlimited) player.lifeInfo.AddInfiniteTime(60);
        game.Tap("level_button_home");
        game.Run(1);
        Assert.Equal(where, Loader.IsMenuScene ? $"{PopupManager.Instance!.popupStacks.Single().id}" : $"{Loader.curScene}");
        if (Loader.IsGameScene) return;

        game.Press(Key.Escape);
        game.Until(() => Home.IsShowing && BoardPlay.IsInReach(Home.Play()), seconds: 1);
    }

    [Fact]
    public void A_popup_that_is_opened_again_from_under_another_moves_above_the_dark_layer()
    {
        using var game = AtHome.Start();
        foreach (var open in (Action[])[Home.lifeInfo.ShowLifePopup, Home.coinInfo.ShowShop, Home.lifeInfo.ShowLifePopup])
        {
            open();
            game.Run(0.6f);
        }
        foreach (var popup in (BasePopup[])[MoreLivePopup.Existing!, ShopPopup.Existing!])
        {
            Assert.True(BoardPlay.IsInReach(popup.btnClose!), popup.Name);
            game.Tap(popup.btnClose!);
            game.Run(0.6f);
        }
        Assert.True(BoardPlay.IsInReach(Home.Play()));
    }

    [Fact]
    public void A_new_slide_drops_the_callbacks_of_the_old_one_and_a_failing_callback_holds_nothing_up()
    {
        using var game = AtHome.Start();
        List<string> log = [];
        Slide("dropped", reverse: false);
        Slide("out", reverse: false);
        game.Run(0.2f);
        Assert.Equal(("out begun", true), (log.Single(), Home.IsShowing));
        game.Run(0.4f);
        Assert.Equal((false, false), (Home.IsShowing, BoardPlay.IsInReach(Home.Play())));

        Home.PlayHomeAnimation(() => throw new FormatException(), reverse: true, 0.1f, () => log.Add("in"));
        game.Run(0.7f);
        Assert.Equal(["out begun", "out", "in"], log);
        Assert.Equal((true, true), (Home.IsShowing, BoardPlay.IsInReach(Home.Play())));
        Assert.Single(game.Host.Lines, line => line.Error is FormatException);

        void Slide(string name, bool reverse) =>
            Home.PlayHomeAnimation(() => log.Add($"{name} begun"), reverse, 0.1f, () => log.Add(name));
    }

    [Fact]
    public void Home_comes_back_when_the_popup_that_it_made_room_for_fails()
    {
        using var game = AtHome.Start();
        HomeManager.MakeRoomFor(() => throw new FormatException());
        game.Run(1);
        Assert.Equal((true, true), (Home.IsShowing, BoardPlay.IsInReach(Home.Play())));
        Assert.Single(game.Host.Lines, line => line.Error is FormatException);
    }

    [Fact]
    public void Pages_that_slide_past_are_drawn_until_half_a_second_after_the_last_choice_of_a_tab()
    {
        using var game = AtHome.Start();
        Assert.Equal("-x--", Drawn());
        Choose(MenuTabID.Shop, 0.6f);
        Assert.Equal("x---", Drawn());
        Choose(MenuTabID.Team, 0.4f);
        Assert.Equal(("xxxx", 3), (Drawn(), Home.menuItem.strip.Position));
        Choose(MenuTabID.Home, 0.2f);
        Assert.Equal("xxxx", Drawn());
        game.Run(0.4f);
        Assert.Equal(("-x--", MenuTabID.Home), (Drawn(), Home.menuItem.ShowingTab));
        var (tab, marker) = (Home.Tab(MenuTabID.Home), Home.menuItem.rectFocus.Object.GetBelow<Shape>()!);
        // Only the selected tab shows its name.
        Assert.Equal((tab, null), (BoardPlay.FindButton("home_tab_home"), BoardPlay.FindButton("home_tab_team")));
        Assert.Equal(tab.WindowCenter.X, marker.WindowCenter.X, tolerance: 1);

        foreach (var (width, height) in new[] { (1400, 800), (400, 1000) })
        {
            game.Host.Resize(width, height);
            game.Step();
            Assert.Equal(width / 2f, Home.Play().WindowCenter.X, tolerance: 1);
        }

        void Choose(MenuTabID tab, float seconds)
        {
            game.Tap(Home.Tab(tab));
            game.Run(seconds);
        }

        static string Drawn() => string.Concat(Home.menuItem.panels.Select(page => page.IsPageActive ? 'x' : '-'));
    }

    [Fact]
    public void The_banner_lifts_Play_and_the_tab_bar_and_lets_them_down_at_once()
    {
        using var game = AtHome.Start();
        var ads = AdsManager.Instance!;
        ads.bannerToScreenRatio = 0.1f;
        var rest = Heights();
        Home.StartScaleUIForBannerAds(true);
        game.Run(ads.scaleUITime + 0.1f);
        Assert.Equal(rest - new Vector2(96), Heights());
        Home.StartScaleUIForBannerAds(false);
        game.Run(0.05f);
        Assert.Equal(rest, Heights());

        static Vector2 Heights() => Vector2.Round(new(Home.Play().WindowCenter.Y, Home.Tab(MenuTabID.Team).WindowCenter.Y));
    }

    [Theory]
    [InlineData(-4, "Unlock NextUnlock NextUnlock NextUnlock NextUnlock")]
    [InlineData(0, "Unlock Lock Lock Lock Lock")]
    [InlineData(1, "Lock Lock Lock Lock Lock")]
    public void The_path_shows_which_levels_lie_ahead(int beyondLast, string states)
    {
        using var game = AtHome.Start();
        int level = Game.Director.LevelFileManager.Instance.maxLevel + beyondLast;
        PlayerStatus.Instance.SetLevel(level);
        var stops = game.GoHome().Object.GetBelow<LevelGroup>()!.lvInfos;
        Assert.Equal((states, $"{level + 4}"), (string.Join(' ', stops.Select(stop => stop.State)), stops[4].txtLevel!.Text));
        Assert.Equal(beyondLast > 0 ? "Play" : $"Level {level}", Home.localTxtPlay.Get<Label>()!.Text);
    }

    [Theory]
    [InlineData(6, "", false)]
    [InlineData(7, "greeted", true)]
    [InlineData(8, "", true)] // the level was passed without a greeting
    public void An_event_greets_the_player_once_and_only_at_its_own_level(int level, string log, bool isMarked)
    {
        using var game = AtHome.Start();
        var status = GreetingStatus.Register(LiveOpsID.Book_Of_Treasure);
        PlayerStatus.Instance.SetLevel(level);
        for (int visit = 0; visit < 2; visit++) game.GoHome();
        game.Until(() => BoardPlay.IsInReach(Home.Play()));
        Assert.Equal((log, isMarked), (status.Log, status.UnlockShowed));
    }

    /// <summary>The win before this one should have led home, but the game was closed first.</summary>
    [Theory]
    [InlineData(7, SceneName.MenuScene, "greeted")]
    [InlineData(8, SceneName.GameScene, "")]
    public void An_event_greets_the_player_after_its_own_level_if_the_game_was_opened_there(int level, SceneName next, string log)
    {
        using var game = RunningGame.Start(level);
        var status = GreetingStatus.Register(LiveOpsID.Book_Of_Treasure);
        GameManager.Instance!.OnGameResult(isWon: true);
        game.Tap("win_popup_button_continue");
        game.Until(() => SceneLoader.Instance!.IsLoading);
        game.Until(() => !SceneLoader.Instance!.IsLoading);
        Assert.Equal(next, SceneLoader.Instance!.curScene);
        for (int visit = 0; visit < 2; visit++) game.GoHome();
        game.Run(1);
        Assert.Equal((log, true, false), (status.Log, status.UnlockShowed, status.ShouldGoBackMainMenu()));
    }

    [Fact]
    public void A_failing_greeting_frees_the_screen_and_only_joined_events_continue()
    {
        using var game = AtHome.Start(level: 7);
        var status = GreetingStatus.Register(LiveOpsID.Book_Of_Treasure);
        status.Fails = true;
        Assert.True(BoardPlay.IsInReach(game.GoHome().Play()));
        Assert.Single(game.Host.Lines, line => line.Error is FormatException);

        status.StartEvent(status.originalID, AsynDateTime.GoogleNow.AddHours(1));
        var ongoing = Enum.GetValues<EventStatus.EventState>().Where(state =>
        {
            status.stateManager.currentState = state;
            return UserAssistant.GetOnGoingEvents().Contains(status);
        });
        Assert.Equal("Joined Claimable FinishAfterJoin", string.Join(' ', ongoing));
    }

    sealed class GreetingStatus() : EventStatus(LiveOpsID.Book_Of_Treasure, unlockLevel: 7)
    {
        [field: NotStored] public string Log { get; private set; } = "";
        [field: NotStored] public bool Fails { get; set; }

        public static GreetingStatus Register(LiveOpsID id)
        {
            EventRegistry.Register(EventMetadata.Of<GreetingStatus>(id));
            var status = SecuredDataSave<GreetingStatus>.Instance;
            status.originalID = id;
            return status;
        }

        public override SeqAction? CreateGreeting() =>
            Fails ? throw new FormatException() : UserAssistant.IsFeatureUnlocked(this) ? new Hello(this) : null;

        sealed class Hello(GreetingStatus status) : SeqAction
        {
            public override void Init() => seqType = SeqType.WaitToFinish;

            public override IEnumerator DoAction()
            {
                (status.Log, status.UnlockShowed) = (status.Log + "greeted", true);
                OnEventCompleted();
                yield break;
            }
        }
    }
}
