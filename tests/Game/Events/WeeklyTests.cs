using Velkora.Game.Events;
using Velkora.Protocol;
using static Velkora.Game.Events.EventStatus;

namespace Velkora.Game.Tests.Events;

public sealed class WeeklyTests
{
    static readonly DateTime monday = new(2026, 1, 5, 0, 0, 0, DateTimeKind.Utc);

    static WeeklyLeaderboardStatus Week => WeeklyLeaderboardStatus.Instance;

    [Theory]
    [InlineData(7, 2, "2.10:00", 21)]
    [InlineData(7, 2, "2.09:10", 20)]
    [InlineData(10, 0, "6.23:59", 83)]
    [InlineData(10, 0, "0.00:08", 2)]
    [InlineData(10, 0, "0.00:09", 3)]
    [InlineData(2, 8, "3.07:00", 6)]
    public void A_bots_score_follows_the_clock_and_never_falls(int target, int hour, string intoWeek, int expected)
    {
        using var host = new HeadlessHost();
        var bot = new WeeklyLeaderboardBot();
        bot.ConfigureDailyPlan(target, hour);
        bot.SyncScoreByTime(monday + TimeSpan.Parse(intoWeek));
        bot.SyncScoreByTime(monday.AddDays(7));
        Assert.Equal(expected, bot.score);
    }

    /// <summary>The player ends the week this many points behind the bot in this place.</summary>
    [Theory]
    [InlineData(1, 0, EventState.Claimable)]
    [InlineData(1, 1, EventState.Claimable)]
    [InlineData(9, 1, EventState.FinishAfterJoin)]
    public void A_week_ends_the_same_way_whether_the_game_is_open_or_closed(int place, int behind, EventState expected)
    {
        var open = Play(game =>
        {
            for (int hour = 0; hour < 7 * 24; hour += 6) game.PassTime(TimeSpan.FromHours(6));
        });
        Assert.Equal(open, Play(game => game.Restart(after: TimeSpan.FromDays(7))));
        Assert.Equal(expected, open.State);
        Assert.Equal(behind == 0, open.Rank == 1);

        (EventState State, int Rank, string Board) Play(Action<RunningGame> letTheWeekPass)
        {
            using var game = Join();
            foreach (var (slot, bot) in Week.bots!.Index()) bot.ConfigureDailyPlan(10 - slot, slot);
            Week.Score = Week.bots![place - 1].CalculateExpectedScore(Week.EndTime) - behind;
            letTheWeekPass(game);
            return (Week.state, Week.Rank, string.Join(' ', Week.GetRankList().Select(row => row.score)));
        }
    }

    [Fact]
    public void A_prize_waits_through_wins_and_weeks_and_stays_what_it_was()
    {
        using var game = Join();
        Week.Score = Week.bots!.Max(bot => bot.CalculateExpectedScore(Week.EndTime)) - 1;
        foreach (var bot in Week.bots!.OrderByDescending(bot => bot.dailyLevelTarget).Skip(1)) bot.ConfigureDailyPlan(1, 0);
        game.PassTime(TimeSpan.FromDays(7));
        Week.Score += 5;
        game.Restart(after: TimeSpan.FromDays(20));
        Week.CheckEventStart();
        Assert.Equal((EventState.Claimable, 2, ChestType.Silver), (Week.state, Week.Rank, Week.GetChestType()));
        Assert.Equal([true, true, true, false], Week.GetRankList().Take(4).Select(row => row.hasPrize));
    }

    /// <summary>The second week is never joined, and the third only after two wins and one more without the backend.</summary>
    [Theory]
    [InlineData(1000, EventState.Claimable)]
    [InlineData(0, EventState.FinishAfterJoin)]
    public void Wins_before_a_week_is_joined_only_count_for_that_week(int score, EventState expected)
    {
        using var game = Join();
        Week.Score = score;
        game.Restart(after: TimeSpan.FromDays(7));
        Win(3);
        Assert.Equal((expected, score), (Week.state, Week.Score));
        game.Restart(after: TimeSpan.FromDays(7));
        Win(2);
        game.Restart();
        game.Backend.Stop();
        Week.Claim();
        Week.RejoinEvent();
        Win(1);
        game.Backend.Start();
        game.Until(() => Week.HasJoined, seconds: 90);
        Assert.Equal(3, Week.Score);

        static void Win(int levels)
        {
            for (int i = 0; i < levels; i++) UserAssistant.Instance!.OnWinLevel(new());
        }
    }

    [Fact]
    public void A_week_requested_in_the_last_second_of_another_is_the_next_one_and_ends_normally()
    {
        using var game = Join();
        PassTimeUntil(monday.AddDays(7).AddSeconds(-0.5));
        Week.RejoinEvent();
        game.Run(1);
        Week.CheckEventStart();
        game.Until(() => Week.HasJoined);
        Assert.Equal(monday.AddDays(14).AddSeconds(-1), Week.EndTime);
        PassTimeUntil(monday.AddDays(14));
        Assert.False(Week.HasJoined);

        void PassTimeUntil(DateTime time) => game.PassTime(time - AsynDateTime.GoogleNow);
    }

    [Fact]
    public void There_are_nine_opponents_with_names_however_few_profiles_there_are()
    {
        using var game = Join();
        Week.OnJoinSuccess(new()
        {
            arr = [Row(PlayerStatus.Instance.Id, "Me"), Row("a", "Ann"), Row("b", "Player 7"), Row("c", ""), Row("d", "Unnamed")],
        });
        Assert.Equal("a b c d fakeId_0 fakeId_1 fakeId_2 fakeId_3 fakeId_4", string.Join(' ', Week.bots!.Select(bot => bot.id)));
        Assert.Equal("Ann", Week.bots![0].name);
        Assert.All(Week.bots[1..], bot => Assert.Contains(bot.name, FlagManager.Instance!.FakeNameList));

        static EventResItemData Row(string id, string name) => new() { id = id, n = name };
    }

    [Fact]
    public void Without_the_backend_no_week_begins_until_it_is_back()
    {
        using var game = Join();
        game.Backend.Stop();
        game.Restart(after: TimeSpan.FromDays(7));
        bool? hasJoined = null;
        Week.ResetEvent();
        Week.JoinEvent(answer => hasJoined = answer);
        Assert.Equal((false, EventState.NotStart), (hasJoined, Week.state));
        game.Backend.Start();
        game.Until(() => Week.HasJoined, seconds: 90);
        Assert.Equal(monday.AddDays(14).AddSeconds(-1), Week.EndTime);
    }

    [Theory]
    [InlineData(false, EventState.Joined)]
    [InlineData(true, EventState.WaitingFinish)]
    public void A_week_from_the_cloud_save_continues_with_new_opponents(bool isRefused, EventState expected)
    {
        using var game = Join();
        Week.Score = 4;
        game.Until(() => game.Host.Http.Calls.Exists(call => call.BodyText is { } text && text.Contains("puEv")
            && text.Contains("\"sc\":4")));
        Assert.Equal((int)EventState.Joined, ServerDataSave.ServerData!.oD.wlS);
        game.Run(1);

        Week.Clear();
        game.Run(1);
        ServerDataSave.ServerData.oD.wlS = (int)EventState.Joined;
        var backend = game.Host.Http.Answer;
        game.Host.Http.Answer = call => isRefused ? new(200, """{"status":1}""") : backend(call);
        Week.ReadServer();
        game.Run(1);
        Assert.Equal((expected, true, monday.AddDays(7).AddSeconds(-1)), (Week.state, Week.UnlockShowed, Week.EndTime));
        Assert.Equal(isRefused ? null : 9, Week.bots?.Length);
    }

    /// <summary>Joins the week on a Monday morning, in a level.</summary>
    static RunningGame Join()
    {
        bool isFirstStart = true;
        var game = RunningGame.Start(level: 3, arrange: host =>
        {
            if (isFirstStart) host.Device.UtcNow = monday.AddHours(1);
            isFirstStart = false;
            host.SetRemote("weekly_leaderboard_unlock_level", 2);
        });
        game.UntilOnline();
        Week.CheckEventStart();
        game.Until(() => Week.HasJoined);
        return game;
    }
}
