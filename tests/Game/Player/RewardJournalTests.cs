namespace Velkora.Game.Tests.Player;

public sealed class RewardJournalTests
{
    const string Source = "Win Level";

    static (int Rewards, int Boosters) Paid => ((PlayerStatus.Instance.Coin - 100) / 10, BoosterStatus.Instance[ItemID.DrillBooster] - 1);

    [Fact]
    public void A_program_killed_at_any_moment_has_paid_each_reward_once_and_whole_by_its_next_start()
    {
        using var folder = new TestFolder();
        for (int round = 0; round < 8; round++)
        {
            int won = KilledProgram.Run(folder, lines: Random.Shared.Next(1, 60));
            using var host = new HeadlessHost(data: folder);
            AppScene.Build();
            host.Run(0.1f);
            Assert.InRange(Paid.Rewards, won, won + 1);
            Assert.Equal(Paid.Rewards, Paid.Boosters);
            Assert.False(host.Runtime.Preferences.Has("PendingRewards"));
        }
    }

    /// <summary>The tests, started as a program, win a reward, show it and credit it, without end.</summary>
    static void Main(string[] arguments)
    {
        using var host = new HeadlessHost(data: arguments[0]);
        AppScene.Build();
        host.Run(0.1f);
        while (true)
        {
            UserAssistant.AddPenddingRewards(Source, [new(PrizeID.Coin, 10), new(PrizeID.DrillBooster, 1)]);
            Console.WriteLine(Paid.Rewards + 1);
            host.Step();
            UserAssistant.ApplyPenddingRewards(Source);
            host.Step();
        }
    }
}
