using System.Globalization;
using Velkora.Game.Board;

namespace Velkora.Game.Tests.App;

public sealed class ClockTests
{
    static readonly DateTime web = new(2026, 3, 5, 14, 0, 0, DateTimeKind.Utc);

    [Theory]
    [InlineData("right", 0)]
    [InlineData("a little wrong", 50)]
    [InlineData("a day ahead", 24 * 3600)]
    [InlineData("a day ahead, offline", 24 * 3600)]
    [InlineData("a day ahead, no date", 24 * 3600)]
    [InlineData("a day ahead, no date", 24 * 3600, "Fri, 31 Dec 9999 23:59:59 GMT")]
    [InlineData("a day ahead, no date", 24 * 3600, "Sat, 31 Dec 2022 23:59:59 GMT")]
    [InlineData("a day ahead, set back later", 24 * 3600)]
    public void The_time_comes_from_the_web_when_the_device_is_wrong(string device, int secondsAhead, string noDate = "soon")
    {
        string date = device.Contains("no date") ? noDate : web.ToString("R", CultureInfo.InvariantCulture);
        using var game = RunningGame.Launch(host =>
        {
            host.Device.UtcNow = web.AddSeconds(secondsAhead);
            host.Device.UtcOffset = TimeSpan.FromHours(2);
            host.Http.IsOnline = !device.Contains("offline");
            host.Http.Answer = _ => new(200, "", ("Date", date));
        });
        game.Run(10);
        if (device.Contains("set back")) game.Host.Device.UtcNow = web.AddDays(-3);

        bool isCorrected = device is "a day ahead" or "a day ahead, set back later";
        var expected = web.AddSeconds((isCorrected ? 0 : secondsAhead) + 10);
        Assert.InRange((AsynDateTime.GoogleNow - expected).TotalSeconds, -0.1, 0.1);
        Assert.InRange((AsynDateTime.LocalNow - expected).TotalHours, 1.999, 2.001);
        Assert.Equal(secondsAhead < 60 ? 1 : 0, game.Runtime.Preferences.GetInt("TwoTimeUsing"));

        bool? answer = null;
        AsynDateTime.Instance.AsynInternetTime(known => answer = known);
        Assert.Equal(device.Contains("offline") ? false : device.Contains("no date") ? null : true, answer);

        AsynDateTime.Instance.Cheat = true;
        Assert.Equal(game.Host.Device.UtcNow, AsynDateTime.GoogleNow);
    }

    [Fact]
    public void Local_time_follows_the_player_on_a_journey_without_making_a_level_longer()
    {
        using var game = RunningGame.Start();
        Assert.Equal(AsynDateTime.GoogleNow, AsynDateTime.LocalNow);
        game.Host.Device.UtcOffset = TimeSpan.FromHours(9);
        Assert.Equal(AsynDateTime.GoogleNow.AddHours(9), AsynDateTime.LocalNow);
        Assert.InRange(ScrewGameManager.GetEndGameData().PlayDuration, 0, 60);
    }

    [Fact]
    public void The_clock_ticks_once_a_second_and_never_makes_up_for_missed_ticks()
    {
        using var game = RunningGame.Launch();
        var ticks = new List<double>();
        AsynDateTime.Instance.OnTick.Add(_ => ticks.Add(Math.Round(game.Runtime.Clock.RealTime, 1)));
        game.Runtime.Clock.Scale = 0;
        game.Run(1.9f);
        game.Host.Step(2.5f);
        game.Run(1.5f);
        Assert.Equal([1, 4.4, 5.4], ticks);
    }

    [Fact]
    public void A_countdown_ticks_ends_once_and_can_begin_again()
    {
        using var game = RunningGame.Launch();
        List<string> heard = [];
        Register(2.5);
        Register(-1, "past");
        Assert.Equal(["00:02", "past over"], heard);
        game.Run(5);
        Assert.Equal(["00:02", "past over", "00:01", "00:00", "over"], heard);

        heard.Clear();
        Register(-1);
        Assert.Empty(heard);
        Register(90);
        TimeTicker.Unregister("life");
        game.Run(3);
        Assert.Equal(["01:30"], heard);

        // When a countdown ends, it may start others.
        TimeTicker.Register("chain", AsynDateTime.GoogleNow.AddSeconds(0.5), (Action<string>?)null, () => Register(1, "next"));
        game.Run(4);
        Assert.Equal("next over", heard[^1]);

        void Register(double seconds, string name = "") => TimeTicker.Register(name == "" ? "life" : name,
            AsynDateTime.GoogleNow.AddSeconds(seconds), heard.Add, () => heard.Add($"{name} over".Trim()));
    }
}
