using System.Globalization;
using System.Text;
using Velkora.Services.Remote;

namespace Velkora.Game.Tests.Player;

public sealed class PlayerStatusTests : IDisposable
{
    static readonly DateTime ten = new(2026, 3, 5, 10, 0, 0, DateTimeKind.Utc);

    readonly TestFolder folder = new();
    HeadlessHost host;

    public PlayerStatusTests() => host = new HeadlessHost(data: folder);

    static PlayerStatus Player => PlayerStatus.Instance;

    public void Dispose()
    {
        host.Dispose();
        folder.Dispose();
    }

    [Theory]
    [InlineData(true, 0)]
    [InlineData(true, 24)]
    [InlineData(true, -24)]
    [InlineData(false, 0)]
    public void The_player_finds_everything_as_it_is_whatever_the_device_says_of_the_time(bool isOnline, int hoursChanged)
    {
        SwitchOffUnlimitedLives();
        Start(ten);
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
    public void The_last_days_of_play_are_remembered()
    {
        for (int day = 0; day < 4; day++) Start(ten.AddDays(day).AddHours(day));
        Start(ten.AddDays(3).AddHours(3));
        Assert.Equal((5, 3, 1), (Player.ActiveDay, Player.RetentionDay, Player.AverageSessionCountLast3Day));
        Assert.Equal("11:1 12:1 13:2", string.Join(' ', Player.GetFrequentPlayHour().Select(hour => $"{hour.Key}:{hour.Value}")));
    }

    [Fact]
    public void The_first_purchase_makes_a_buyer_for_good()
    {
        Player.SetLevel(4);
        Player.IapCount++;
        Player.SetLevel(9);
        Player.IapCount++;
        Player.InAppType = PlayerInAppType.Predict_IAP;
        Assert.Equal((4, 9, PlayerInAppType.IAP), (Player.FirstIapLevel, Player.LastIapLevel, Player.InAppType));
    }

    [Theory]
    [InlineData("0 0 0 0 0 0", true, true)]
    [InlineData("0 1 0 0 1 0", true, false)]
    [InlineData("0 0 0 0 1 0", true, false)]
    [InlineData("1 1 0 0 0 0", false, false)]
    [InlineData("0 1 0 1 0 0", false, false)]
    public void Rules_say_which_events_are_not_sent_for_whom(string rules, bool isBlocked, bool isBlockedForBuyers)
    {
        const WQAnalytic.EventName Event = WQAnalytic.EventName.offerAds;
        var grid = new int[21][];
        Array.Fill(grid, new int[6]);
        grid[(int)Event] = [.. rules.Split(' ').Select(int.Parse)];
        Assert.Equal(isBlocked, IsBlocked());
        Player.IapCount = 1;
        Assert.Equal(isBlockedForBuyers, IsBlocked());

        bool IsBlocked()
        {
            Player.ConvertCollectDataBlockToLong(grid);
            return WQAnalytic.isDisableCollectData(Event);
        }
    }

    void SwitchOffUnlimitedLives()
    {
        var values = new LocalRemoteValues { Server = () => new Dictionary<string, string> { ["start_live_time"] = "0" } };
        values.Fetch(() => values.Activate(() => { }));
        host.Run(0.1f);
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
