using System.Diagnostics;

namespace Velkora.Game.Tests.Player;

public sealed class RewardJournalTests
{
    const string Source = "Win Level";

    static (int Rewards, int Boosters) Paid => ((PlayerStatus.Instance.Coin - 100) / 10, BoosterStatus.Instance[ItemID.DrillBooster] - 1);

    [Fact]
    public void A_program_killed_at_any_moment_has_paid_each_reward_once_and_whole_by_its_next_start()
    {
        string folder = Path.Combine(Path.GetTempPath(), Path.GetRandomFileName());
        for (int round = 0; round < 8; round++)
        {
            int won = WinUntilKilled(folder, wins: Random.Shared.Next(1, 60));
            using var host = new HeadlessHost(data: folder);
            AppScene.Build();
            host.Run(0.1f);
            Assert.InRange(Paid.Rewards, won, won + 1);
            Assert.Equal(Paid.Rewards, Paid.Boosters);
            Assert.False(host.Runtime.Preferences.Has("PendingRewards"));
        }
        Directory.Delete(folder, recursive: true);
    }

    /// <summary>Gives the last win that the program had reported before it was killed.</summary>
    static int WinUntilKilled(string folder, int wins)
    {
        var start = new ProcessStartInfo(Environment.GetEnvironmentVariable("DOTNET_HOST_PATH") ?? "dotnet",
            [typeof(RewardJournalTests).Assembly.Location, folder]) { RedirectStandardOutput = true };
        using var program = Process.Start(start)!;
        string last = "";
        while (wins-- > 0) last = program.StandardOutput.ReadLine()!;
        Thread.SpinWait(Random.Shared.Next(100_000));
        program.Kill();
        string rest = program.StandardOutput.ReadToEnd();
        program.WaitForExit();
        return int.Parse(rest.Split('\n').SkipLast(1).LastOrDefault(last));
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
