using Velkora.Game.Home;

namespace Velkora.Game.Tests.Home;

public sealed class LifeInfoTests : IDisposable
{
    readonly RunningGame game = AtHome.Start();

    static LifeObj Lives => PlayerStatus.Instance.lifeInfo;
    static LifeInfo Counter => HomeManager.Instance!.lifeInfo;

    /// <summary>The number or symbol on the heart and the words beside it, without the seconds of a clock.</summary>
    static string Look
    {
        get
        {
            string words = Counter.stateTxt.Text;
            return $"{(Counter.infIcon.Active ? "∞" : Counter.lifeNumTxt.Text)} {(words.Contains(':') ? words[..^3] : words)}";
        }
    }

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(5, 0, 0, "5 Full")]
    [InlineData(3, 0, 0, "3 19")]
    [InlineData(3, 0, 25, "4 14")]
    [InlineData(3, 0, 41, "5 Full")]
    [InlineData(3, 90, 0, "∞ 01:29")]
    [InlineData(3, 27 * 60 + 30, 0, "∞ 1d 3h")]
    [InlineData(3, 10, 12, "3 07")] // the lost lives kept coming back
    [InlineData(5, 10, 12, "5 Full")]
    public void The_counter_shows_the_lives_and_the_time_that_matters(int lives, int unlimitedMinutes, int minutesLater, string look)
    {
        Lives.Number = lives;
        if (unlimitedMinutes > 0) Counter.OnInfiniteLiveReceive(60 * unlimitedMinutes);
        game.PassTime(TimeSpan.FromSeconds(60 * minutesLater + 3));
        Assert.Equal(look, Look);
        Counter.UpdateLife();
        Assert.Equal(look, Look);
    }

    [Theory]
    [InlineData(5, 0, "5 Full", "∞ 59")]
    [InlineData(5, 10, "∞ 09", "∞ 01:09")]
    [InlineData(2, 0, "2 19", "∞ 59")]
    public void The_counter_ignores_lives_that_are_still_flying_to_it(int lives, int unlimitedMinutes, string meanwhile, string after)
    {
        Lives.Number = lives;
        Lives.AddInfiniteTime(60 * unlimitedMinutes);
        game.Run(2);
        Counter.StopUpdate = true;
        Lives.AddInfiniteTime(3600);
        game.Run(3);
        Assert.Equal(meanwhile, Look);
        Counter.StopUpdate = false;
        Assert.Equal(after, Look);
    }
}
