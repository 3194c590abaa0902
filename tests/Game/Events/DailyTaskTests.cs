using Velkora.Game.Board;
using Velkora.Game.Events;
using Velkora.Game.LevelFlow;
using Velkora.Game.Tests.Home;

namespace Velkora.Game.Tests.Events;

public sealed class DailyTaskTests
{
    static DailyTaskStatus Status => DailyTaskStatus.Instance;
    static DailyTaskPopup Popup => DailyTaskPopup.Existing!;
    static PlayerStatus Player => PlayerStatus.Instance;
    static Button Chest => Popup.rewardInfoPopup.Get<Button>()!;
    static bool Alerts => HomePlay.Icon<DailyTaskInfo>().alertIcon.Active;
    static string Rows => string.Join(' ', Popup.taskItems.Select(row => row.taskState));

    /// <summary>Does everything that the three tasks ask for, and more.</summary>
    internal static void DoTasks()
    {
        Win(4);
        for (int i = 0; i < 3; i++) Project.OnBoosterUse.SafeInvoke(ItemID.DrillBooster);
        Project.OnSpendCoin.SafeInvoke(900);
    }

    internal static void Win(int levels)
    {
        for (int i = 0; i < levels; i++) UserAssistant.Instance!.OnWinLevel(new(coin: 25));
    }

    [Theory]
    [InlineData(10, "0 0 0")]
    [InlineData(11, "3 2 500")]
    public void Progress_counts_from_the_unlock_level_and_stops_at_the_target(int level, string progress)
    {
        using var game = RunningGame.Start(level);
        game.Restart(arrange: host => host.Http.IsOnline = false);
        Project.OnBoosterUse.SafeInvoke(ItemID.DrillBooster); // before any screen has shown the tasks
        Player.SpendCoin("Test", 50, "test");
        Assert.Equal(level == 11 ? [0, 1, 50] : [0, 0, 0], Status.TaskProgresses);
        DoTasks();
        Assert.Equal((progress, 4, 0), (string.Join(' ', Status.TaskProgresses), Status.NumWinGame, Status.NumWinStreak));
    }

    [Fact]
    public void A_drill_and_an_unlocked_box_count_as_soon_as_they_are_used()
    {
        using var game = RunningGame.Start(level: 12, coins: 1000);
        game.Tap(UIManager.Instance!.ButtonOf(ItemID.DrillBooster).Button);
        game.Until(() => Status.TaskProgresses[1] == 1);
        game.Tap(ScrewGameManager.Instance!.boxes.Find(box => box.CurrentState == BoxState.LOCKED)!.Look.Button);
        game.Tap("booster_popup_button_buy");
        game.Run(1);
        Assert.Equal([0, 2, 500], Status.TaskProgresses);
        Assert.Equal(500, Player.Coin);
    }

    [Fact]
    public void Claiming_all_three_tasks_unlocks_the_bonus_and_five_wins_in_a_row_earn_its_chest_once()
    {
        using var game = RunningGame.Start(level: 12, coins: 0);
        DoTasks();
        game.GoHome();
        Assert.True(Alerts);
        game.TapIcon<DailyTaskInfo>();
        var target = game.Await<DailyTaskPopup>().bonusTask.txtLocalInfo.Single(text => text.Object.IsLive);
        Assert.Equal("Win 5 levels in a row!", target.Get<Label>()!.Text); // shown even before all tasks are claimed
        for (int i = 0; i < 3; i++)
        {
            game.Tap("dailytask_button_claim");
            game.TapThroughPrizes();
        }
        Assert.Equal((190, "Claimed Claimed Claimed", true, false), (Player.Coin, Rows, Status.isOpenBonusTask, Alerts));
        List<bool> previews = [];
        for (int i = 0; i < 2; i++) previews.Add(TapChest(game));
        Assert.Equal([true, false], previews);
        game.DoubleClick(Chest);
        Assert.True(Popup.rewardGO.IsLive);

        Win(4);
        UserAssistant.Instance!.OnLoseLevel();
        Win(4);
        Assert.False(Status.canCollectBonusPrize);
        Win(1);
        UserAssistant.Instance.OnLoseLevel();
        game.GoHome();
        Assert.True(Alerts);
        for (int i = 0; i < 2; i++)
        {
            game.TapIcon<DailyTaskInfo>();
            TapChest(game);
            game.TapThroughPrizes();
            Assert.Equal((390, 2, false), (Player.Coin, BoosterStatus.Instance[ItemID.DrillBooster], Alerts));
            Win(5);
        }
        Assert.False(DailyLoginStatus.Instance.SpecialHourPrizeClaimed);
    }

    [Fact]
    public void Claiming_through_the_chest_itself_pays_once_and_counts_as_the_golden_chest()
    {
        using var game = RunningGame.Start(level: 12, coins: 0);
        HomePlay.FinishTasks(winsInARow: 5);
        var chest = DailyTaskPopup.Open().rewardInfoPopup;
        chest.OnClick();
        chest.OnClick();
        Popup.ClickChest();
        game.TapThroughPrizes();
        Assert.Equal((200, true, false), (Player.Coin, DailyLoginStatus.Instance.SpecialHourPrizeClaimed, game.Shows<DailyTaskPopup>()));
    }

    [Fact]
    public void Midnight_removes_what_an_open_popup_offers()
    {
        using var game = RunningGame.Start(level: 12, coins: 0);
        DoTasks();
        game.GoHome();
        game.TapIcon<DailyTaskInfo>();
        game.PassTime(TimeSpan.FromHours(12));
        Popup.taskItems[0].ClaimTask();
        Assert.Equal(("UnClaimable UnClaimable UnClaimable", 0, false, 0), (Rows, Status.taskDoneCount, Alerts, Player.Coin));
        Assert.Equal((new DateTime(2026, 1, 3), "23:59"), (Status.NextDay, Popup.timeTxt.Text[..5]));
    }

    [Fact]
    public void A_clock_that_was_ahead_does_not_delay_the_next_day_once_it_is_corrected()
    {
        using var game = RunningGame.Start(level: 12);
        game.Restart(after: TimeSpan.FromDays(-30));
        Assert.Equal(new DateTime(2025, 12, 3), Status.NextDay);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void The_tasks_introduce_themselves_at_their_level_and_Go_starts_a_level_just_like_Play(int lives)
    {
        using var game = AtHome.Launch();
        Player.SetLevel(11);
        Player.lifeInfo.Number = lives;
        Assert.True(Status.ShouldGoBackMainMenu());
        game.GoHome();
        game.Tap("dailytask_button_go");
        game.Run(2);
        Assert.Equal((lives == 0, lives > 0), (game.Shows<MoreLivePopup>(), SceneLoader.Instance!.IsGameScene));
        game.GoHome();
        game.Run(1);
        Assert.False(game.Shows<DailyTaskPopup>() || Status.ShouldGoBackMainMenu());
    }

    [Theory]
    [InlineData("01-01-2026 00:00:00", "Claimed UnClaimable UnClaimable", "3 1 0", 1, 3)]
    [InlineData("no date", "Claimed UnClaimable UnClaimable", "3 1 0", 1, 3)]
    [InlineData("02-01-2026 00:00:00", "Claimed UnClaimable UnClaimable", "3 1 500", 1, 3)]
    [InlineData("03-01-2026 00:00:00", "UnClaimable Claimable UnClaimable", "1 2 500", 0, 1)]
    public void The_cloud_s_day_is_ignored_merged_or_adopted(string nextDay, string states, string progress, int claimed, int wins)
    {
        using var game = RunningGame.Start(level: 12);
        game.UntilOnline();
        (Status.TaskProgresses, Status.taskDoneCount, Status.NumWinGame) = ([3, 1, 0], 1, 3);
        Status.TaskStates = [TaskState.Claimed, TaskState.UnClaimable, TaskState.UnClaimable];
        ServerDataSave.ServerData!.DailyTaskServerData =
            new() { nd = nextDay, wN = 1, wsN = 4, tDC = -1, tS = [1, 0, 7], tP = [1, 0, 900] };
        bool isDone = false;
        Status.ReadServer(() => isDone = true);
        Assert.Equal((states, progress), (string.Join(' ', Status.TaskStates), string.Join(' ', Status.TaskProgresses)));
        Assert.Equal((claimed, wins, 0, true), (Status.taskDoneCount, Status.NumWinGame, Status.numWinStreak, isDone));
    }

    [Fact]
    public void A_bar_shows_one_line_fewer_than_it_has_steps_and_keeps_spare_lines()
    {
        using var game = RunningGame.Start(level: 12);
        var lines = DailyTaskPopup.Open().bonusTask.unlockDividerSpawner;
        lines.Build(7);
        lines.Build(4);
        var all = lines.lineDecorParent!.Children.Cast<RectTransform>().ToList();
        Assert.Equal(6, all.Count);
        Assert.Equal([0.25f, 0.5f, 0.75f], all.Where(line => line.Object.Active).Select(line => line.AnchorMin.X));
    }

    /// <summary>Taps the chest, and returns whether its contents are shown.</summary>
    static bool TapChest(RunningGame game)
    {
        game.Until(() => DailyTaskPopup.Existing is { DoneShow: true } && BoardPlay.IsInReach(Chest));
        game.Tap(Chest);
        game.Run(0.5f);
        return Popup.rewardGO.IsLive;
    }
}
