using Velkora.Services.Remote;

namespace Velkora.Game.Tests.Config;

public sealed class CalendarTests : IDisposable
{
    static readonly DateTime monday = new(2026, 1, 5, 18, 0, 0, DateTimeKind.Utc);

    readonly HeadlessHost host = new();

    public CalendarTests() => host.Device.UtcNow = monday;

    static LiveOpsConfig Calendar => LiveOpsConfig.Instance;

    public void Dispose() => host.Dispose();

    [Theory]
    [InlineData(0, 6, 7, "6 5 4 3 2 1 0", "6 5 4 3 2 1 0")]
    [InlineData(2, 1, 7, "-1 -1 1 0 -1 -1 -1", "1 0 6 5 4 3 2")]
    [InlineData(5, 3, 7, "1 0 -1 -1 -1 3 2", "4 3 2 1 0 6 5")]
    [InlineData(0, 3, 0, "-1 -1 -1 -1 -1 -1 -1", "30 30 30 30 30 30 30")]
    public void A_schedule_counts_down_to_its_end_and_to_its_next_opening(int start, int days, int cycle, string left, string next)
    {
        Schedule(new LiveOpsSchedule { i = LiveOpsID.Lava, s = start, d = days, l = cycle });
        Assert.Equal(left, OverAWeek(() => Calendar.RemainDay(LiveOpsID.Lava, newUnlock: false)));
        Assert.Equal(next, OverAWeek(() => Calendar.NextDay(LiveOpsID.Lava)));
    }

    [Fact]
    public void There_is_a_survival_battle_each_weekday_and_one_over_the_weekend()
    {
        Assert.Equal("Lava_1:6 Lava_1:6 Lava_1:6 Lava_1:6 Lava_1:6 Lava:30 Lava:6", OverAWeek(() => Open(newUnlock: false)));
        Assert.Equal("Lava:24", Open(newUnlock: true));
        Assert.Equal((false, LiveOpsID.None, 0), Calendar.IsActive(LiveOpsID.Boat_Race, newUnlock: true));

        static string Open(bool newUnlock)
        {
            var (_, variant, seconds) = Calendar.IsActive(LiveOpsID.Lava, newUnlock);
            return $"{variant}:{seconds / 3600}";
        }
    }

    [Theory]
    [InlineData("10,30,50", "10 30 50 70 90", "5 25 49 52 71")]
    [InlineData("40,100", "1 19 40 79 101 139 160 161 220", "20 80 140 200 219")]
    [InlineData("40", "10 40 41", "20 39")]
    [InlineData("50,30", "51", "49")]
    public void An_event_waits_for_its_next_gate_once_that_is_near(string gates, string may, string waits)
    {
        Schedule(new LiveOpsSchedule { i = LiveOpsID.Lava, l = 1, t = StringUtils.ToListInt(gates, ',')! });
        Assert.Equal(may, string.Join(' ', $"{may} {waits}".Split(' ').Select(int.Parse).Where(level =>
        {
            PlayerStatus.Instance.SetLevel(level);
            return Calendar.CanStartLevel(LiveOpsID.Lava);
        })));
    }

    [Theory]
    [InlineData(false, LiveOpsID.Lava_10)]
    [InlineData(true, LiveOpsID.Lava_1)]
    public void A_calendar_from_the_server_applies_unless_the_game_has_already_used_another(bool isAskedEarly, LiveOpsID open)
    {
        var sent = new Dictionary<string, string> { ["LiveOpsConfig"] = """{"s":[{"i":37,"s":0,"d":0,"l":1}]}""" };
        ExternalServices.Instance.RemoteValues = new LocalRemoteValues { Server = () => sent };
        if (isAskedEarly) Calendar.NextDay(LiveOpsID.Lava);
        FirebaseRemote.Instance.Init();
        host.Run(0.1f);
        Assert.Equal(open, Calendar.IsActive(LiveOpsID.Lava_1, newUnlock: false).activeID);
    }

    [Fact]
    public void Events_get_their_prizes_and_unknown_ones_an_empty_table()
    {
        var prizes = DataSetter.Instance;
        Assert.Equal((30, 500), (prizes.SeasonPassData.Count, PrizeData.GetCoinReward(prizes.SeasonPassData[^1].freePrizeData)));
        Assert.Equal((22, 10, 3), (prizes.BookOfTreasureData.Count, prizes.WorldLeagueData.Count, prizes.WeeklyPrizeConfigs.Count));

        prizes.CarRaceData = prizes.WorldLeagueData;
        prizes.dataSet.carRaceData_2 = prizes.WeeklyPrizeConfigs;
        Assert.Equal([0, 0, 3, 0, 0], Enumerable.Range(-1, 5).Select(race => prizes.GetCarRaceData(race).Count));
    }

    static void Schedule(LiveOpsSchedule schedule) => Calendar._allLiveOpsSchedules.schedules = [schedule];

    string OverAWeek<T>(Func<T> ask) => string.Join(' ', Enumerable.Range(0, 7).Select(_ =>
    {
        var answer = ask();
        host.Device.Advance(TimeSpan.FromDays(1));
        return answer;
    }));
}
