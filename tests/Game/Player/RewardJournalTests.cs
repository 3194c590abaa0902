using Microsoft.Data.Sqlite;

namespace Velkora.Game.Tests.Player;

public sealed class RewardJournalTests
{
    const string Source = "Win Level";

    static readonly PrizeData[] reward = [new(PrizeID.Coin, 10), new(PrizeID.DrillBooster, 1)];

    static (int Rewards, int Boosters) Paid => ((PlayerStatus.Instance.Coin - 100) / 10, BoosterStatus.Instance[ItemID.DrillBooster] - 1);

    [Fact]
    public void A_program_killed_at_any_moment_has_paid_each_reward_once_and_in_full_by_its_next_start()
    {
        using var folder = new TestFolder();
        for (int round = 0; round < 6; round++)
        {
            int won = KilledProgram.Run(folder, lines: Random.Shared.Next(1, 60), nameof(WinRewards));
            using var host = new HeadlessHost(data: folder);
            AppScene.Build();
            host.Run(0.1f);
            Assert.InRange(Paid.Rewards, won, won + 1);
            Assert.Equal(Paid.Rewards, Paid.Boosters);
            Assert.False(host.Runtime.Preferences.Has("PendingRewards"));
        }
    }

    [Fact]
    public void A_reward_that_the_disk_refuses_is_paid_immediately_but_not_again_after_a_restart()
    {
        using var folder = new TestFolder();
        using (var host = new HeadlessHost(data: folder)) UserAssistant.AddPenddingRewards(Source, reward);
        Change(folder,
            "CREATE TRIGGER full BEFORE INSERT ON records WHEN new.name = 'BoosterStatus' BEGIN SELECT RAISE(ABORT, 'full'); END");
        using (var host = new HeadlessHost(data: folder))
        {
            UserAssistant.ApplyPenddingRewards(Source);
            Assert.Equal((1, 1), Paid);
        }
        Change(folder, "DROP TRIGGER full");
        using (var host = new HeadlessHost(data: folder))
        {
            UserAssistant.CheckPenddingRewards();
            UserAssistant.CheckPenddingRewards();
            Assert.Equal((1, 1), Paid);
        }
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)] // such as a bought pack or an event's chest
    public void A_prize_that_the_disk_refuses_is_credited_and_is_written_completely_with_the_next_save(bool isPresentedFirst)
    {
        using var folder = new TestFolder();
        using (new HeadlessHost(data: folder)) { }
        Change(folder, """
            CREATE TRIGGER full BEFORE INSERT ON records WHEN EXISTS (SELECT 1 FROM preferences WHERE name = 'full')
            BEGIN SELECT RAISE(ABORT, 'full'); END
            """);
        using var host = new HeadlessHost(data: folder);
        host.Runtime.Preferences.Set("full", 1);
        if (isPresentedFirst)
        {
            DataPersistent.RunInTransaction(() =>
            {
                PlayerStatus.Save();
                UserAssistant.AddPenddingRewards(Source, reward);
            });
            UserAssistant.ApplyPenddingRewards(Source);
        }
        else UserAssistant.ClaimPrizes(reward, Source);
        Assert.Equal((1, 1), Paid);
        Assert.Null(DataPersistent.ReadSecuredData<BoosterStatus>(nameof(BoosterStatus)));

        host.Runtime.Preferences.Delete("full");
        PlayerStatus.Save();
        host.Step();
        Assert.Equal(2, DataPersistent.ReadSecuredData<BoosterStatus>(nameof(BoosterStatus))![ItemID.DrillBooster]);
    }

    [Fact]
    public void A_journal_that_cannot_be_read_is_set_aside_and_the_next_reward_is_paid()
    {
        using var host = new HeadlessHost();
        host.Runtime.Preferences.Set("PendingRewards", "{ \"list\": [");
        UserAssistant.AddPenddingRewards(Source, reward);
        UserAssistant.ApplyPenddingRewards(Source);
        Assert.Equal((1, 1), Paid);
        Assert.Equal("{ \"list\": [", host.Runtime.Preferences.GetText("PendingRewards-unreadable"));
    }

    static void Change(string folder, string command)
    {
        using var file = new SqliteConnection($"Data Source={Path.Combine(folder, "game.db")};Pooling=False");
        file.Open();
        new SqliteCommand(command, file).ExecuteNonQuery();
    }

    /// <summary>Wins and receives one reward after another, without end.</summary>
    internal static void WinRewards(string folder)
    {
        using var host = new HeadlessHost(data: folder);
        AppScene.Build();
        host.Run(0.1f);
        while (true)
        {
            UserAssistant.AddPenddingRewards(Source, reward);
            Console.WriteLine(Paid.Rewards + 1);
            UserAssistant.ApplyPenddingRewards(Source);
        }
    }
}
