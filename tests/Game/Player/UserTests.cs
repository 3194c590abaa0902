namespace Velkora.Game.Tests.Player;

public sealed class UserTests : IDisposable
{
    readonly TestFolder folder = new();
    HeadlessHost host;

    public UserTests() => host = new HeadlessHost(data: folder);

    public void Dispose()
    {
        try { host.Dispose(); }
        finally { folder.Dispose(); }
    }

    [Fact]
    public void Items_and_the_statistics_of_the_latest_levels_are_kept()
    {
        foreach (int level in new[] { 3, 40, 70 }) User.Instance.GetLevelStatistic(level).OnWin(5, 60, 1);
        int heard = 0;
        Project.OnItemChanged.Add((item, amount) => heard += amount);
        User.Instance[ItemID.Coin] = 7;

        host.Dispose();
        host = new HeadlessHost(data: folder);
        Assert.Equal((7, 7, 0, 3), (heard, User.Instance[ItemID.Coin], User.Instance[ItemID.OpenBox], User.Instance.TotalFirstWinLevel()));
        Assert.Equal([40, 70], User.Instance.userData.levelStatistics.Keys);
        User.Instance.Clear();
        Assert.Equal(0, User.Instance[ItemID.Coin]);
    }

    [Fact]
    public void Items_from_a_change_that_fails_are_taken_back()
    {
        User.Instance[ItemID.Coin] = 7;
        Assert.Throws<TimeoutException>(() => DataPersistent.RunInTransaction(() =>
        {
            User.Instance[ItemID.Coin] = 8;
            throw new TimeoutException();
        }));
        Assert.Equal(7, User.Instance[ItemID.Coin]);
    }

    [Fact]
    public void The_last_levels_show_how_the_player_is_doing()
    {
        PlayerStatus.Instance.SetLevel(3);
        Play(1, losses: 2);
        Play(2, losses: 0);
        Play(3, losses: 1, isWon: false);
        Assert.Equal(("2_0_1", "01100", 3, 2), (User.Instance.GetProgressionValue(), User.Instance.GetProgression(),
            User.Instance.LastGroupLevelTotalLose(3), User.Instance.MaxRetryCount()));
        Assert.Equal((5, 1, 2),
            (User.Instance.Last10LevelBuyMoveTotal(), User.Instance.LastGroupLevelBuyMoveAverage(3), User.Instance.TotalBuyMove(2)));

        static void Play(int number, int losses, bool isWon = true)
        {
            var level = User.Instance.GetLevelStatistic(number);
            for (int i = 0; i < losses; i++) level.OnLose(0.5f, buyMoveCount: 1);
            if (isWon) level.OnWin(winLeftOverTime: 5, winTotalTimeUsage: 60, buyMoveCount: number == 2 ? 2 : 0);
        }
    }
}
