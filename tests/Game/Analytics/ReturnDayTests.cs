namespace Velkora.Game.Tests.Analytics;

public sealed class ReturnDayTests
{
    static (int Session, int Away, int Returns, int FromStart, string Dates) Counts => (
        WQAnalytic.SessionCount, WQAnalytic.DayNumAfterLastOpen, WQAnalytic.ReturnDay, WQAnalytic.DayFromStart,
        string.Join('_', WQAnalytic.GetReturnDates()));

    [Fact]
    public void Every_new_day_counts_once()
    {
        using var game = RunningGame.Launch(At("2026-01-01 23:00"));
        game.Run(0.1f);
        Assert.Equal((Session: 1, Away: 0, Returns: 0, FromStart: 0, Dates: ""), Counts);
        ComeBack("2026-01-01 23:30", (2, 0, 0, 0, ""));
        ComeBack("2026-01-02 01:00", (3, 0, 1, 0, ""));
        ComeBack("2026-01-03 02:00", (4, 1, 2, 1, "1"));
        ComeBack("2026-02-15 23:30", (5, 43, 3, 45, "1"));
        ComeBack("2026-03-02 23:30", (6, 15, 4, 60, "1_60"));

        void ComeBack(string time, (int, int, int, int, string) expected)
        {
            game.Restart(arrange: At(time));
            game.Run(0.1f);
            Assert.Equal(expected, Counts);
        }
    }

    static Action<HeadlessHost> At(string time) => host => host.Device.UtcNow = DateTime.Parse(time);
}
