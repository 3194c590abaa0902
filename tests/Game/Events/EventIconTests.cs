using Velkora.Game.Events;
using static Velkora.Game.Events.EventStatus;

namespace Velkora.Game.Tests.Events;

public sealed class EventIconTests : IDisposable
{
    const int Hour = 3600, Day = 24 * Hour;

    readonly RunningGame game = RunningGame.Start(level: 30);
    readonly TestEventStatus status = TestEventStatus.Register();
    readonly RectTransform screen = new();
    readonly EventManager manager;
    readonly TestEventIcon icon;

    public EventIconTests()
    {
        new SceneObject("Screen", transform: screen).Add(new Canvas { Order = 900 });
        manager = EventManager.Build(screen, screen.Add(Place.Left(190)), screen.Add(Place.Right(190)));
        icon = manager.events.OfType<TestEventIcon>().Single();
        game.Runtime.Scenes.Active.Add(screen.Object);
    }

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(19, EventState.NotStart, 0, "hidden")]
    [InlineData(20, EventState.NotStart, 0, "locked")]
    [InlineData(30, EventState.NotStart, 0, "hidden")]
    [InlineData(30, EventState.Joined, Day + 5 * Hour + 60, "1d 5h")]
    [InlineData(30, EventState.Joined, Day - 1, "23:59:59")]
    [InlineData(30, EventState.Claimed, Day, "Finished!")]
    [InlineData(30, EventState.Claimable, 0, "Claim!")]
    [InlineData(30, EventState.WaitingFinish, Day, "hidden")]
    [InlineData(30, EventState.FinishChecked, 0, "hidden")]
    public void The_look_of_an_icon_depends_on_level_state_and_time(int level, EventState state, int seconds, string look)
    {
        PlayerStatus.Instance.SetLevel(level);
        icon.SetStatus(status.Running(state, seconds));
        Assert.Equal(look, icon.Look);
    }

    [Fact]
    public void An_icon_follows_one_countdown_at_a_time_until_it_is_destroyed()
    {
        icon.SetStatus(status);
        status.Running(EventState.Started, 2 * Day + Hour / 2);
        Assert.Equal("2d 0h!", icon.Look);
        game.Step();
        game.Tap(icon.Get<Button>()!);
        Assert.Equal("2d 0h", icon.Look);

        status.SetWaitRejoin(90);
        game.Run(3);
        Assert.StartsWith("01:2", icon.Look);
        game.PassTime(TimeSpan.FromMinutes(2));
        Assert.Equal("2d 0h", icon.Look);
        game.PassTime(TimeSpan.FromDays(3));
        Assert.Equal("Finished!", icon.Look);

        icon.Object.DestroyNow();
        Assert.Equal((null, false), (status.EventInfo, status.OnStateChange.HasListeners));
    }

    [Fact]
    public void A_tap_on_the_lock_opens_its_bubble_and_any_other_closes_it()
    {
        PlayerStatus.Instance.SetLevel(25);
        manager.SetEventStatus();
        game.Step();
        var bubble = icon.lockHandler!.levelInfo;
        foreach (var second in new[] { bubble.button!.WindowCenter, new Vector2(270, 900) })
        {
            game.Tap(bubble.button);
            game.Run(0.3f);
            Assert.Equal((true, "Unlocks at level 30"), (bubble.content.Active, icon.lockHandler.txtUnlockLevel.Text));
            game.Host.Tap(second);
            game.Run(0.3f);
            Assert.False(bubble.content.Active);
        }
        game.Run(1);
        game.DoubleClick(bubble.button!);
        Assert.True(bubble.content.Active);
    }

    [Fact]
    public void A_failing_icon_does_not_affect_the_others_on_the_screen()
    {
        icon.Fails = true;
        manager.SetEventStatus();
        Assert.Equal([icon], manager.events.Where(each => each.Status == null));
        Assert.Single(game.Host.Lines, line => line.Error is InvalidOperationException);
    }

    [Theory]
    [InlineData(EventState.NotStart, false, EventState.Started)]
    [InlineData(EventState.Joined, false, EventState.Joined)]
    [InlineData(EventState.Claimed, false, EventState.Claimed)]
    [InlineData(EventState.FinishChecked, false, EventState.Started)]
    [InlineData(EventState.Finished, true, EventState.Finished)]
    public void The_calendar_starts_a_round_unless_one_is_running_or_holds_a_prize(EventState from, bool holdsPrize, EventState to)
    {
        (status.Running(from, Day).UnlockShowed, status.holdsPrize) = (true, holdsPrize);
        manager.SetEventStatus();
        Assert.Equal(to, status.state);
    }

    [Fact]
    public void On_a_full_screen_an_event_can_only_start_by_replacing_one_that_is_over()
    {
        icon.SetStatus(status.Running(EventState.Joined, Day));
        var league = RoyalLeagueStatus.Instance;
        int shown = 12;
        Assert.False(manager.TryStartEvent(league, league.originalID, Day, ref shown));
        status.ChangeState(EventState.Finished);
        status.holdsPrize = true;
        Assert.False(manager.TryStartEvent(league, league.originalID, Day, ref shown));
        status.holdsPrize = false;
        Assert.True(manager.TryStartEvent(league, league.originalID, Day, ref shown));
        Assert.Equal(("hidden", 11, true), (icon.Look, shown, league.IsStarting));
    }

    [Theory]
    [InlineData(5, 2, 4, 3, 1)]
    [InlineData(0, 4, 2, 2, 1)]
    [InlineData(3, 2, 3, 2, 1)]
    [InlineData(7, 4, 6, 5, 0.8f)]
    public void The_columns_even_out_and_shrink_when_they_are_full(int left, int right, int leftAfter, int rightAfter, float scale)
    {
        RectTransform[] columns = [screen.Add(Place.Left(190)), screen.Add(Place.Right(190))];
        for (int i = 0; i < left + right; i++) TestEventIcon.Build(columns[i < left ? 0 : 1]);
        new EventUIPositioner(columns[0], columns[1]).UpdatePositions([]);
        Assert.Equal([leftAfter, rightAfter], columns.Select(column => column.Children.Count));
        Assert.All(columns.SelectMany(column => column.Children), each => Assert.Equal(scale, each.LocalScale.X));
    }

    [Theory]
    [InlineData("fast", true, null)]
    [InlineData("missing", false, "Failed to load assets for Piggy_Bank")]
    [InlineData("slow", false, "Timeout loading event assets. Remaining: 1")]
    public void An_event_is_ready_once_its_assets_have_loaded(string key, bool isReady, string? error)
    {
        game.Runtime.Assets.AddTemplate("fast", () => new("Fast"));
        game.Runtime.Assets.AddTemplate("slow", () => new("Slow"));
        LiveOpsConfig.Instance.serverSetups.Add(new() { id = status.originalID, assetReferences = [new(key)] });
        status.UnlockShowed = true;
        manager.SetEventStatus();
        Assert.Equal("hidden", icon.Look);
        if (key == "slow") game.Runtime.Clock.Scale = 1000; // the time is up within a frame
        game.Run(0.1f);
        Assert.Equal(isReady, status.IsAssetReady);
        Assert.Equal(error != null, game.Host.Lines.Exists(line => line.Text == error));
    }

    [Fact]
    public void The_win_screen_shows_the_running_events_and_counts_up_their_progress()
    {
        EventClaimSequenceBuilder.RegisterIconAnimation(status, result => result.coin > 0, result => 2 * result.coin, delay: 0.2f);
        var row = WinEventItemManager.Build(screen);
        row.SetEventData([]);
        Assert.True(row.IsEmpty);
        Assert.Empty(row.CheckClaimSequence(new(coin: 25)));

        row.SetEventData([status.Running(EventState.Joined, Day)]);
        row.Show(() => SequenceManager.Instance.StartSequence(row.CheckClaimSequence(new(coin: 25))));
        var shown = row.events.OfType<TestEventIcon>().Single();
        game.Run(1.3f);
        Assert.Equal(0, shown.Counted);
        game.Run(0.4f);
        Assert.Equal((50, false), (shown.Counted, SequenceManager.Instance.IsPlayingSequence));
    }

    [Theory]
    [InlineData("", false, 3 * Day + 5 * Hour + 9, "3d 5h")]
    [InlineData("", false, 240, "04:00")]
    [InlineData("", true, Day + 9, "Starts in 1d 0h")]
    [InlineData("Ends", false, Day + 9, "Ends in 1d 0h")]
    [InlineData("Ends", false, 240, "Ends in 04:00")]
    [InlineData("Ends", true, 240, "Starts in 04:00")]
    public void A_popup_shows_the_time_left_and_closing_it_late_ends_the_event(string prefix, bool waits, int seconds, string text)
    {
        status.Running(EventState.Joined, waits ? 9 * Day : seconds);
        if (waits) status.SetWaitRejoin(seconds);
        var popup = RoyalLeagueStartPopup.Instance!;
        popup.remainTimePrefixStr = prefix;
        popup.ShowPopup(status, null, null);
        Assert.Equal((text, true), (popup.remainTimeTxt!.Text, status.JoinShowed));
        game.PassTime(TimeSpan.FromDays(10));
        Assert.Equal("Finished", popup.remainTimeTxt.Text);
        popup.Hide();
        Assert.Equal(EventState.FinishChecked, status.state);
    }

    [Fact]
    public void Animations_use_none_of_the_random_numbers_that_decide_the_game()
    {
        game.JoinBattle();
        var icon = game.BattleIcon().Object;
        icon.Active = false;
        game.Runtime.Random.Seed(1);
        icon.Active = true;
        game.Run(10);
        Assert.Equal(new RandomSource(1).Value, game.Runtime.Random.Value);
    }
}
