namespace Velkora.Game.Tests.App;

public sealed class TimeTextTests : IDisposable
{
    readonly HeadlessHost host = new();

    public void Dispose() => host.Dispose();

    [Theory]
    [InlineData(59.9, "00:59", "00:59", "")]
    [InlineData(245, "04:05", "04:05", "4m")]
    [InlineData(1800, "30:00", "30:00", "30m")]
    [InlineData(3600, "01:00:00", "01:00:00", "1h")]
    [InlineData(5459, "01:30:59", "01:30:59", "1.5h")]
    [InlineData(5460, "01:31:00", "01:31:00", "1h31m")]
    [InlineData(7260, "02:01:00", "02:01:00", "2h1m")]
    [InlineData(86399, "23:59:59", "23:59:59", "23h59m")]
    [InlineData(90061, "1d 1h", "1d 1h", "25h1m")]
    public void Durations_are_formatted_as_text(double seconds, string remaining, string length, string hours)
    {
        Assert.Equal(remaining, TimeTickData.FormatTime(TimeSpan.FromSeconds(seconds)));
        Assert.Equal(length, ClockUtil.SecondToString(seconds));
        Assert.Equal(hours, ClockUtil.SecondToHours(seconds));
    }

    [Theory]
    [InlineData(1, 5, 0, "1d ago")]
    [InlineData(0, 5, 59, "5h ago")]
    [InlineData(0, 0, -3, "-3m ago")]
    [InlineData(0, 0, 0, "0s ago")]
    public void Elapsed_time_is_formatted_as_text(int days, int hours, int minutes, string text)
    {
        var span = new TimeSpan(days, hours, minutes, 0);
        Assert.Equal(text, DateTimeUtils.FormatElapsedTime(span));
        Assert.Equal(text, DateTimeUtils.FormatElapsedTime(DateTimeUtils.DateTimeToSeconds(host.Device.UtcNow - span)));
    }

    [Theory]
    [InlineData(2024, 3, 5, 5032024, 50324, "5/3/2024", "05-03-2024 08:05:09")]
    [InlineData(2024, 12, 25, 25122024, 251224, "25/12/2024", "25-12-2024 08:05:09")]
    public void Dates_are_written_as_codes_and_texts(int year, int month, int day, int code, int shortCode, string shown, string stored)
    {
        var date = new DateTime(year, month, day, 8, 5, 9);
        Assert.Equal((code, shortCode), (DateTimeUtils.ToInt(date), DateTimeUtils.ToShortInt(date)));
        Assert.Equal((shown, date.Date), (DateTimeUtils.IntToString(code), DateTimeUtils.IntToDate(code)));

        DateTime read = default;
        Assert.Equal(stored, date.ToStringFormat());
        Assert.True(DateTimeUtils.TryParseFormat(stored, ref read));
        Assert.False(DateTimeUtils.TryParseFormat("2024-03-05", ref read));
        Assert.Equal(date, read);

        DateTimeUtils.SaveDate("bonus", date);
        Assert.Equal(date, DateTimeUtils.GetDate("bonus"));
        Assert.Equal(1970, DateTimeUtils.GetDate("never").Year);
    }

    [Theory]
    [InlineData("2023-01-02T23:59:00Z", TimeType.Day, 1)]
    [InlineData("2023-01-02T23:59:00Z", TimeType.Hour, 47)]
    [InlineData("2023-01-01T00:01:30Z", TimeType.Second, 90)]
    [InlineData("2022-12-25T00:00:00Z", TimeType.Day, 0)]
    [InlineData("2024-01-01T00:00:00Z", TimeType.Month, 0)]
    public void Whole_units_of_time_are_counted_from_2023(string date, TimeType type, int units)
    {
        Assert.Equal(units, DateTimeUtils.GetElapsedTime(type, DateTimeOffset.Parse(date).UtcDateTime));
        Assert.Equal(units, DateTimeUtils.ParseElapsedTime(units, type).GetElapsedTime(type));
    }
}
