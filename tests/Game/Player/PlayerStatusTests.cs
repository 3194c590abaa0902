using System.Globalization;
using System.Text;
using Velkora.Engine.Net;

namespace Velkora.Game.Tests.Player;

public sealed class PlayerStatusTests : IDisposable
{
    static readonly DateTime ten = new(2026, 3, 5, 10, 0, 0, DateTimeKind.Utc);

    readonly string folder = Path.Combine(Directory.CreateTempSubdirectory().FullName, "data");
    HeadlessHost host;

    public PlayerStatusTests() => host = new HeadlessHost(data: folder);

    static PlayerStatus Player => PlayerStatus.Instance;

    public void Dispose() => host.Dispose();

    [Theory]
    [InlineData(true, 0)]
    [InlineData(true, 24)]
    [InlineData(true, -24)]
    [InlineData(false, 0)]
    public void The_player_finds_everything_as_it_is_whatever_the_device_says_of_the_time(bool isOnline, int hoursChanged)
    {
        Start(ten);
        Player.lifeInfo.ClearInfiniteTime();
        Player.lifeInfo.Number -= 2;
        Player.EarnCoin("Test", 50, "reward");
        Player.PlayerName = "Ann";
        Player.Token = "secret";

        Start(ten.AddMinutes(25), isOnline, hoursChanged);
        Assert.Equal((4, 15), (Player.lifeInfo.Number, Math.Round(Player.lifeInfo.FullLiveRemainRestoreTime / 60, 1)));
        Assert.Equal((150, "Ann", "secret"), (Player.Coin, Player.PlayerName, Player.Token));
        Assert.Equal((5032026, 2, 0, 2), (Player.FirstSignInTime, Player.ActiveDay, Player.RetentionDay, Player.GetFrequentPlayHour()[10]));
        host.Runtime.Records.Read(nameof(PlayerStatus), out byte[] record);
        Assert.DoesNotContain("secret", Encoding.UTF8.GetString(record));
    }

    [Fact]
    public void Each_start_counts_even_when_nothing_else_happens()
    {
        for (int i = 1; i <= 3; i++)
        {
            Start(ten);
            Assert.Equal((i, i), (Player.ActiveDay, Player.GetFrequentPlayHour()[10]));
        }
    }

    /// <summary>Closes the game, and opens it at that time, on a device that may be wrong about it.</summary>
    void Start(DateTime now, bool isOnline = true, int hoursWrong = 0)
    {
        host.Dispose();
        host = new HeadlessHost(data: folder);
        host.Device.UtcNow = now.AddHours(hoursWrong);
        host.Http.IsOnline = isOnline;
        host.Http.Answer = _ => new(200, "", ("Date", (now + host.Device.Uptime).ToString("R", CultureInfo.InvariantCulture)));
        AppScene.Build();
        host.Step(2); // the clock ticks before the server has answered
        host.Run(1);
    }
}
