using Velkora.Game.Board;
using Velkora.Game.Events;
using Velkora.Game.Home;
using static Velkora.Game.Events.EventStatus;

namespace Velkora.Game.Tests.Events;

/// <summary>Tests the season as a player experiences it.</summary>
public sealed class SeasonTrackTests : IDisposable
{
    const string Claim = "home_text_evntState_claim";

    readonly RunningGame game = RunningGame.Start(level: 2, coins: 0);

    public SeasonTrackTests()
    {
        Season.unlockLevel = 2;
        game.GoHome();
        game.Until(() => game.Shows<SeasonPassPopup>());
        Close();
    }

    static SeasonPassStatus Season => SeasonPassStatus.Instance;
    static PlayerStatus Player => PlayerStatus.Instance;
    static SeasonPassPopup Popup => SeasonPassPopup.Existing!;
    static SeasonPassItemManager Track => Popup.seasonPassManager;
    static SeasonPassItemData[] Stages => [.. Track.Datas.OfType<SeasonPassItemData>()];
    static SeasonPassInfo Icon => EventManager.Instance!.events.OfType<SeasonPassInfo>().Single();

    public void Dispose() => game.Dispose();

    [Fact]
    public void The_season_introduces_itself_at_its_level_takes_the_key_of_a_win_and_pays_a_prize_once()
    {
        Assert.Equal((true, true, true), (Season.HasJoined, Season.UnlockShowed, Icon.alertIcon!.Active));
        Open();
        var cell = Track.currentNumberItem!.freePrize;
        game.Tap(Claim);
        cell.SetData(new() { prizeNum = 80, itemIndex = 0, prizeState = PrizeState.Unclaim }, "Stale");
        cell.OnClaimItem();
        Close();
        Assert.Equal((80, false), (Player.Coin, Icon.alertIcon.Active));

        Season.AccquiredKey = 2;
        BeginLevel();
        GameManager.Instance!.OnGameResult(isWon: true);
        game.Until(() => SpawnerManager.Instance!.RunningSpawners.Any(spawner => spawner is EventItemSpawner { numTxt.Text: "+1" }));
        Assert.Equal((1, 0), (Season.currentSeasonNumber, Season.acquiredKey));
        game.GoHome();
        Assert.True(Icon.alertIcon.Active);
    }

    [Fact]
    public void A_player_who_continues_before_the_keys_have_flown_still_sees_at_home_that_a_prize_is_waiting()
    {
        Season.MarkClaimed(isGolden: false, 0);
        Season.AccquiredKey = 2;
        BeginLevel();
        GameManager.Instance!.OnGameResult(isWon: true);
        game.Tap("win_popup_button_continue");
        game.Until(() => SceneLoader.Instance!.IsLoading);
        game.Until(() => !SceneLoader.Instance!.IsLoading);
        game.GoHome();
        Assert.Equal((1, true), (Season.UnclaimedCount, Icon.alertIcon!.Active));
    }

    [Theory]
    [InlineData(2, 0, "2/3")]
    [InlineData(4, 1, "1/3")]
    [InlineData(16, 4, "2/5")]
    [InlineData(76, 13, "2/10")]
    [InlineData(SeasonPassTests.AllKeys + 13, 29, "3/10")]
    public void The_keys_since_the_last_visit_move_the_lock_and_open_the_stages_in_and_out_of_view(int keys, int stage, string bar)
    {
        Season.AccquiredKey = keys;
        Open();
        Assert.Equal(PrizeState.Locked, Stages[1].freeData.prizeState);
        game.Until(() => BoardPlay.IsInReach(Popup.btnClose!));
        game.Run(2);
        Assert.Equal(Season.freeStatus, Stages.Select(each => each.freeData.prizeState));
        Assert.Equal([stage], Stages.Where(each => each.seasonNumData.isCurrentNumber).Select(each => each.itemIndex));
        Assert.Equal((bar, stage < 29), (Popup.seasonNumProgressCtrl.valueTxt!.Text, Track.currentNumberItem!.objLock.Active));

        Close();
        Open();
        Assert.Equal((bar, true), (Popup.seasonNumProgressCtrl.valueTxt.Text, BoardPlay.IsInReach(Popup.btnClose!)));
    }

    [Fact]
    public void A_change_of_scenes_during_the_unlocking_leaves_no_blocker_and_loses_nothing()
    {
        Season.AccquiredKey = 16;
        Open();
        Assert.False(BoardPlay.IsInReach(Popup.btnClose!));
        game.GoHome();
        Open();
        Assert.Equal(Season.freeStatus, Stages.Select(each => each.freeData.prizeState));
    }

    [Theory]
    [InlineData(25, "8/10", 200)]
    [InlineData(600, "10/10", 5000)]
    public void At_the_last_stage_the_bar_runs_over_into_the_bank(int gain, string bar, int coins)
    {
        Reach(SeasonPassTests.AllKeys);
        Season.AccquiredKey = 3;
        Season.SaveLastProgress();
        Season.AccquiredKey += gain;
        Open();
        game.Run(1);
        var bank = (SeasonPassLastItemData)Track.Datas[^1]!;
        Assert.Equal((bar, coins), (Popup.seasonNumProgressCtrl.valueTxt!.Text, bank.coinNum));
    }

    [Fact]
    public void The_bank_shows_its_size_in_the_number_format_of_a_new_language()
    {
        Reach(SeasonPassTests.AllKeys);
        Assert.Contains(" 5,000 ", Read());
        Close();
        LocalizationManager.Instance.ChangeLaguage(LanguageSetting.German);
        Assert.Contains(" 5\u202F000 ", Read());

        string Read()
        {
            Open();
            Track.ScrollToIndex(29, 0.1f);
            game.Run(0.5f);
            return Track.Object.GetBelow<SeasonPassLastItem>()!.hint.Get<Label>()!.Text;
        }
    }

    [Fact]
    public void At_the_last_stage_the_bar_stays_still_on_the_first_two_visits_after_a_restart()
    {
        game.Restart();
        game.GoHome();
        Season.AccquiredKey = SeasonPassTests.AllKeys + 3;
        for (int visit = 0; visit < 2; visit++)
        {
            game.TapIcon<SeasonPassInfo>();
            HashSet<string> bars = [];
            for (int frame = 0; frame < 120; frame++, game.Step())
                if (game.Shows<SeasonPassPopup>()) bars.Add(Popup.seasonNumProgressCtrl.valueTxt!.Text);
            Assert.Equal(["3/10"], bars);
            Close();
        }
    }

    [Fact]
    public void The_golden_pass_is_bought_once_and_opens_all_golden_prizes_and_the_bank()
    {
        Reach(SeasonPassTests.AllKeys + 500);
        Open();
        game.Tap("season_popup_button_activate");
        game.Run(0.5f);
        var offer = UnlockSeasonPassPopup.Existing!;
        var buy = offer.txtCost.Object.GetAbove<Button>()!;
        game.Tap(buy);
        game.Store.Cancel();
        game.Run(0.5f);
        Assert.Equal((false, "5"), (Season.GoldenPassActivated, offer.txtMaxLiveDesChangeL.replaceValueSecond));

        game.Tap(buy);
        game.Store.Buy();
        game.Run(0.3f);
        game.Tap(buy);
        game.Until(() => offer.DoneHidden, seconds: 2);
        Assert.Equal((1, 8), (Player.IapCount, Player.lifeInfo.Number));
        Assert.All(Stages, stage => Assert.Equal(PrizeState.Unclaim, stage.goldenData.prizeState));

        Track.ScrollToIndex(29, 0.1f);
        game.Run(0.5f);
        game.Tap(Track.currentNumberItem!.goldenPrize.Object.AllBelow<Button>().Single(button => button.Object.GetBelow<Label>() != null));
        game.Tap(Track.Object.GetBelow<SeasonPassLastItem>()!.btnChest);
        Assert.Equal((1000 + 5000, 3), (Player.Coin, BoosterStatus.Instance[ItemID.HammerBooster]));
    }

    [Theory]
    [InlineData(11, 0, 2)] // the card is at the edge of the screen
    [InlineData(SeasonPassTests.AllKeys, 29, 4)]
    public void The_prizes_of_a_chest_appear_side_by_side_on_the_screen(int keys, int scrollTo, int prizes)
    {
        const float Wide = 150, Room = (Screen.UnitsWide - Wide) / 2;
        Reach(keys);
        Open();
        Track.ScrollToIndex(scrollTo, 0.1f);
        game.Run(0.5f);
        Track.currentNumberItem!.freePrize.OnClaimItem();
        game.Run(0.8f);
        var screen = LayoutUtils.ScreenOf((RectTransform)Track.Transform);
        float[] places = [.. Track.Object.AllBelow<ClaimPrizePopup>().Select(prize => screen.ToLocal(prize.Transform.Position).X)];
        Assert.Equal(prizes, places.Length);
        Assert.All(places, place => Assert.InRange(place, -Room, Room));
        Assert.All(places.Zip(places[1..]), pair => Assert.True(pair.Second - pair.First > Wide));
    }

    [Theory]
    [InlineData("popup")]
    [InlineData("level")]
    [InlineData("closed")]
    public void A_season_that_ends_keeps_its_prizes_for_a_last_look_and_then_the_next_begins(string where)
    {
        Reach(keys: 4);
        game.PassTime(TimeSpan.FromDays(26));
        Assert.True(Season.HasJoined);
        if (where == "popup") Open();
        if (where == "level") BeginLevel();
        if (where == "closed") game.Restart(after: TimeSpan.FromDays(9));
        else game.PassTime(TimeSpan.FromDays(9));
        Season.ApplyWin(new() { keyCollected = 1 });
        Assert.True(Season.ShouldGoBackMainMenu());
        if (where != "popup") game.GoHome();
        game.Until(() => game.Shows<SeasonPassPopup>());
        game.Run(1);
        Assert.Equal((EventState.Finished, 1), (Season.state, Season.acquiredKey));
        Assert.Null(BoardPlay.FindButton("season_popup_button_activate"));
        game.Tap(Claim);
        Close();
        game.TapThroughPrizes();
        Assert.Equal((80, 1 + 1), (Player.Coin, BoosterStatus.Instance[ItemID.DrillBooster]));
        Assert.Equal((true, 0, 1, 1), (Season.HasJoined, Season.currentSeasonNumber, Season.UnclaimedCount, Season.FinishedCount));
        Assert.Equal((TimeSpan.Zero, true), (Season.EndTime.TimeOfDay, Icon.alertIcon!.Active));
        Open();
        Assert.Equal(Season.freeStatus, Stages.Select(each => each.freeData.prizeState));
    }

    [Fact]
    public void A_restored_save_without_a_season_is_paid_nothing_when_the_page_closes()
    {
        Open();
        Season.EndTime = DateTime.UnixEpoch;
        Season.ChangeState(EventState.NotStart);
        Close();
        Assert.Equal((0, true), (Player.Coin, Season.HasJoined));
    }

    [Fact]
    public void A_season_without_a_waiting_prize_is_followed_by_the_next_at_once()
    {
        Season.MarkClaimed(isGolden: false, 0);
        game.Restart(after: TimeSpan.FromDays(35));
        game.GoHome();
        Assert.Equal((true, 1, PrizeState.Unclaim), (Season.HasJoined, Season.FinishedCount, Season.freeStatus[0]));
    }

    /// <summary>Gives the player this many keys, as if they had already watched them arrive.</summary>
    static void Reach(int keys)
    {
        Season.AccquiredKey = keys;
        Season.SaveLastProgress();
    }

    void BeginLevel()
    {
        HomeManager.Instance!.StartLevel();
        game.Until(() => SceneLoader.Instance!.IsGameScene && UIManager.Instance!.UIShowCompleted);
    }

    void Open()
    {
        game.Until(() => BoardPlay.IsInReach(Icon.Get<Button>()!));
        game.Tap(Icon.Get<Button>()!);
        game.Until(() => game.Shows<SeasonPassPopup>());
        game.Run(0.8f);
    }

    void Close()
    {
        game.Until(() => BoardPlay.IsInReach(Popup.btnClose!));
        game.Tap(Popup.btnClose!);
        game.Run(1);
    }
}
