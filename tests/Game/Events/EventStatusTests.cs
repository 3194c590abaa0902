using Velkora.Game.Events;
using static Velkora.Game.Events.EventStatus;

namespace Velkora.Game.Tests.Events;

public sealed class EventStatusTests : IDisposable
{
    const int Hour = 3600, Day = 24 * Hour;

    readonly RunningGame game = RunningGame.Launch();

    static TestEventStatus Status => TestEventStatus.Instance;

    public void Dispose() => game.Dispose();

    [Fact]
    public void An_event_with_a_waiting_prize_can_only_restart_or_move_to_a_later_state()
    {
        var taken = Enum.GetValues<EventState>().Where(next =>
        {
            Status.EndEvent();
            Status.Running(EventState.Claimable, Hour).ChangeState(next);
            return Status.state == next;
        });
        Assert.Equal([0, 300, 400, 450, 460, 500, 600], taken.Select(state => (int)state));
        Assert.Equal((1, 0), (Status.finishedCount, Status.finishCountPerDay));
    }

    [Theory]
    [InlineData(EventState.Joined, false, EventState.FinishAfterJoin)]
    [InlineData(EventState.Claimable, false, EventState.FinishAfterJoin)]
    [InlineData(EventState.WaitingFinish, false, EventState.NotStart)]
    [InlineData(EventState.NotStart, true, EventState.NotStart)]
    [InlineData(EventState.Joined, true, EventState.Finished)]
    [InlineData(EventState.WaitingFinish, true, EventState.Finished)]
    [InlineData(EventState.Claimable, true, EventState.Claimable)]
    [InlineData(EventState.FinishChecked, true, EventState.FinishChecked)]
    public void The_end_of_a_round_moves_the_state_on_whether_the_game_is_open_or_closed(EventState from, bool isRealEnd, EventState to)
    {
        int unclaimed = 0;
        Begin().OnFinishUnclaimed.Add(() => unclaimed++);
        game.PassTime(TimeSpan.FromHours(2));
        Assert.Equal((to, to == EventState.Claimable ? 1 : 0), (Status.state, unclaimed));

        Status.EndEvent();
        Begin();
        game.Restart(after: TimeSpan.FromHours(2));
        Assert.Equal(to, Status.state);

        TestEventStatus Begin()
        {
            Status.Running(from, Hour).ActualEndTime = EventTimeManager.SecondsFromNow(isRealEnd ? Hour : Day);
            return Status;
        }
    }

    [Fact]
    public void A_player_who_dropped_out_joins_again_for_the_rest_of_the_day()
    {
        Status.Running(EventState.Joined, 3 * Day).openEveryday = true;
        Status.JoinShowed = true;
        Status.SetWaitRejoin(1800);
        game.Restart(after: TimeSpan.FromMinutes(20));
        Assert.True(Status.IsWaitingRejoin);
        game.PassTime(TimeSpan.FromMinutes(11));
        Assert.Equal((EventState.Started, false), (Status.state, Status.JoinShowed));
        Assert.Equal(AsynDateTime.GoogleNow.Date.AddDays(1), Status.EndTime);
    }

    [Fact]
    public void The_cloud_section_is_read_back_as_it_was_written()
    {
        Status.Running(EventState.Finished, Day).WinCountPerEvent = 4;
        EventServerData sent = new(), again = new();
        Status.WriteServerData(sent);
        Status.Clear();
        Status.ReadServerData(sent);
        Status.WriteServerData(again);
        Assert.Equal(Json.Write(sent), Json.Write(again));
        Assert.Equal((1, true), (again.fC, Status.UnlockShowed));

        Status.Clear();
        Status.ReadServerData(new() { s = 77 });
        Assert.Equal((EventState.NotStart, false), (Status.state, Status.UnlockShowed));
    }

    [Fact]
    public void Assets_that_another_version_has_loaded_are_not_ready()
    {
        Assert.True(Status.IsAssetReady);
        LiveOpsConfig.Instance.serverSetups.Add(new() { id = Status.originalID });
        Assert.False(Status.IsAssetReady);
        Status.IsAssetReady = true;
        Assert.True(Status.IsAssetReady);
        Status.assetManager.verDownloaded = "0.0";
        Assert.False(Status.IsAssetReady);
    }
}
