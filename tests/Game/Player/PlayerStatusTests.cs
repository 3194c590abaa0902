using System.Globalization;
using System.Text;

namespace Velkora.Game.Tests.Player;

public sealed class PlayerStatusTests
{
    static readonly DateTime ten = new(2026, 3, 5, 10, 0, 0, DateTimeKind.Utc);

    static PlayerStatus Player => PlayerStatus.Instance;

    [Theory]
    [InlineData(true, 0)]
    [InlineData(true, 24)]
    [InlineData(true, -24)]
    [InlineData(false, 0)]
    public void The_player_finds_everything_up_to_date_whatever_time_the_device_shows(bool isOnline, int hoursChanged)
    {
        using var game = RunningGame.Launch(At(ten) + Hosts.SwitchOffUnlimitedLives);
        LearnTimeLate(game);
        Player.lifeInfo.Number -= 2;
        Player.EarnCoin("Test", 50, "reward");
        Player.PlayerName = "Ann";
        BackendAccount.Store("ann", "secret", Protocol.SignInType.QuickPlay);

        game.Restart(arrange: At(ten.AddMinutes(25), isOnline, hoursChanged));
        LearnTimeLate(game);
        Assert.Equal((4, 15), (Player.lifeInfo.Number, Math.Round(Player.lifeInfo.FullLiveRemainRestoreTime / 60, 1)));
        Assert.Equal((150, "Ann", "secret"), (Player.Coin, Player.PlayerName, Player.Token));
        Assert.Equal((5032026, 2, 0, 2), (Player.FirstSignInTime, Player.ActiveDay, Player.RetentionDay, Player.GetFrequentPlayHour()[10]));
        game.Runtime.Records.Read(nameof(PlayerStatus), out byte[] record);
        Assert.DoesNotContain("secret", Encoding.UTF8.GetString(record));
    }

    [Fact]
    public void The_last_days_of_play_are_remembered()
    {
        using var game = RunningGame.Launch(At(ten));
        LearnTimeLate(game);
        foreach (int day in new[] { 1, 2, 3, 3 })
        {
            game.Restart(arrange: At(ten.AddDays(day).AddHours(day)));
            LearnTimeLate(game);
        }
        Assert.Equal((5, 3, 1), (Player.ActiveDay, Player.RetentionDay, Player.AverageSessionCountLast3Day));
        Assert.Equal("11:1 12:1 13:2", string.Join(' ', Player.GetFrequentPlayHour().Select(hour => $"{hour.Key}:{hour.Value}")));
    }

    [Fact]
    public void The_first_purchase_marks_the_player_as_a_buyer_permanently()
    {
        using var host = new HeadlessHost();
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
    [InlineData("0 0 0 0 0 0", false, false, WQAnalytic.EventName.i_button)] // which is sent unless a rule blocks it
    [InlineData("0 1 1 0 0 1", false, true, WQAnalytic.EventName.i_button)]
    public void Rules_decide_which_events_are_not_sent_for_which_players(
        string rules, bool isBlocked, bool isBlockedForBuyers, WQAnalytic.EventName asked = WQAnalytic.EventName.offerAds)
    {
        using var host = new HeadlessHost();
        var grid = new int[21][];
        Array.Fill(grid, new int[6]);
        grid[(int)asked] = [.. rules.Split(' ').Select(int.Parse)];
        Assert.Equal(isBlocked, IsBlocked());
        Player.IapCount = 1;
        Assert.Equal(isBlockedForBuyers, IsBlocked());

        bool IsBlocked()
        {
            Player.ConvertCollectDataBlockToLong(grid);
            return WQAnalytic.isDisableCollectData(asked);
        }
    }

    /// <summary>Sets the true time, for a device that may be wrong about it.</summary>
    static Action<HeadlessHost> At(DateTime now, bool isOnline = true, int hoursWrong = 0) => host =>
    {
        host.Device.UtcNow = now.AddHours(hoursWrong);
        host.Http.IsOnline = isOnline;
        host.Http.Answer = _ => new(200, "", ("Date", (now + host.Device.Uptime).ToString("R", CultureInfo.InvariantCulture)));
    };

    static void LearnTimeLate(RunningGame game)
    {
        game.Host.Step(2); // the clock ticks before the server has answered
        game.Run(1);
    }
}
