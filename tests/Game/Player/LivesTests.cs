namespace Velkora.Game.Tests.Player;

public sealed class LivesTests : IDisposable
{
    static readonly DateTime ten = new(2026, 3, 5, 10, 0, 0, DateTimeKind.Utc);

    readonly HeadlessHost host = new();
    readonly LifeObj lives;
    readonly List<string> heard = [];

    public LivesTests()
    {
        host.Device.UtcNow = ten;
        lives = PlayerStatus.Instance.lifeInfo;
        lives.ClearInfiniteTime();
        lives.onLifeRestoreTimeTick.Add(heard.Add);
        lives.onLifeRestoreTimeout.Add(() => heard.Add("full"));
        lives.OnVariableChange.Add(() => heard.Add($"{lives.Number}"));
    }

    public void Dispose() => host.Dispose();

    [Fact]
    public void Lost_lives_come_back_one_after_another()
    {
        lives.Number--;
        Assert.Equal((4, Minute(20)), (lives.Number, lives.RestoreEndTime));
        WaitUntil(5);
        lives.Number--;
        Assert.Equal((3, Minute(40)), (lives.Number, lives.RestoreEndTime));
        WaitUntil(25);
        Assert.Equal((900, 4), (lives.OneLiveRemainRestoreTime, lives.Number));
        WaitUntil(40);
        Assert.Equal((0, 5), (lives.OneLiveRemainRestoreTime, lives.Number));
        Assert.Equal(["4", "3", "4", "15:00", "full", "5"], heard);
    }

    [Theory]
    [InlineData("take one of none", 0, 100, 0, 100)]
    [InlineData("recount", 4, 180, 0, 100)]
    [InlineData("add two", 2, 60, 4, 20)]
    [InlineData("fill up", 2, 60, 5, 0)]
    public void Changing_the_number_of_lives_moves_the_time_at_which_all_are_back(
        string change, int before, int minutesLeft, int after, int minutesLeftAfter)
    {
        lives.number = before;
        lives.RestoreEndTime = Minute(minutesLeft);
        if (change == "take one of none") lives.Number--;
        if (change == "recount") _ = lives.OneLiveRemainRestoreTime;
        if (change == "add two") lives.AddLives(2);
        if (change == "fill up") lives.SetFullLive();
        Assert.Equal((after, minutesLeftAfter * 60), (lives.Number, lives.FullLiveRemainRestoreTime));
    }

    [Fact]
    public void While_lives_are_unlimited_none_is_lost_and_those_missing_come_back_later()
    {
        lives.Number = 3;
        lives.AddInfiniteTime(900);
        lives.AddInfiniteTime(1800);
        lives.Number = 1;
        WaitUntil(44);
        Assert.Equal((5, 3, 60), (lives.Number, lives.number, lives.infRemainTime));
        _ = lives.OneLiveRemainRestoreTime;
        Assert.Equal(3, lives.number);

        lives.AddInfiniteTime(-300);
        Assert.Equal((3, Minute(40)), (lives.Number, lives.InfEndTime));
        Assert.Equal((0, 5), (lives.OneLiveRemainRestoreTime, lives.number));
    }

    [Fact]
    public void A_life_that_was_sent_can_be_used_when_one_is_missing()
    {
        foreach (string name in new[] { "Ann", "Ben", "Cleo" }) lives.AddReceivedLive(new PlayerInfo { id = name });
        lives.AddLiveFromReceived("Ann");
        Assert.Equal((5, 3), (lives.Number, lives.ReceivedNum));

        lives.Number = 2;
        lives.AddLiveFromReceived("Ben");
        lives.AddLiveFromReceived(1, () => heard.Add("got it"));
        lives.AddLiveFromReceived(1, () => heard.Add("got it"));
        Assert.Equal((4, "Ann", 3), (lives.Number, Assert.Single(lives.LivesList).id, lives.ReceivedCount));
        Assert.Single(heard, "got it");
    }

    static DateTime Minute(int minute) => ten.AddMinutes(minute);

    void WaitUntil(int minute) => host.Device.Advance(Minute(minute) - host.Device.UtcNow);
}
