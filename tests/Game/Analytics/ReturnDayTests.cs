namespace Velkora.Game.Tests.Analytics;

public sealed class ReturnDayTests : IDisposable
{
    readonly TestFolder folder = new();

    public void Dispose() => folder.Dispose();

    [Fact]
    public void Every_new_day_counts_once()
    {
        Open("2026-01-01 23:00", (Session: 1, Away: 0, Returns: 0, FromStart: 0, Dates: ""));
        Open("2026-01-01 23:30", (2, 0, 0, 0, ""));
        Open("2026-01-02 01:00", (3, 0, 1, 0, ""));
        Open("2026-01-03 02:00", (4, 1, 2, 1, "1"));
        Open("2026-02-15 23:30", (5, 43, 3, 45, "1"));
        Open("2026-03-02 23:30", (6, 15, 4, 60, "1_60"));
    }

    void Open(string time, (int Session, int Away, int Returns, int FromStart, string Dates) expected)
    {
        using var host = new HeadlessHost(data: folder);
        host.Device.UtcNow = DateTime.Parse(time);
        AppScene.Build();
        host.Run(0.1f);
        Assert.Equal(expected, (WQAnalytic.SessionCount, WQAnalytic.DayNumAfterLastOpen, WQAnalytic.ReturnDay, WQAnalytic.DayFromStart,
            string.Join('_', WQAnalytic.GetReturnDates())));
    }
}
