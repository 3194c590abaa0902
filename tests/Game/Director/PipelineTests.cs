using Velkora.Game.Director;

namespace Velkora.Game.Tests.Director;

public sealed class PipelineTests
{
    static PipelineDataManager Pipeline => PipelineDataManager.Instance;

    /// <summary>All attempts but the last are lost, each after this many continues.</summary>
    [Theory]
    [InlineData("Normal", 0, 100, 0, 0)]
    [InlineData("Easy Hard Hard", 0, 58, 0, 0)]
    [InlineData("EarlyLevel Win Win", 1, 60, 2, 0)]
    [InlineData("Normal Easy", 2, 80, 3, 1)]
    [InlineData("Win Win Win Win Win Win Win Win", 1, 0, 7, 4)]
    public void A_won_level_is_scored_and_flagged_by_its_attempts(string attempts, int continues, int score, int support, int red)
    {
        using var host = new HeadlessHost();
        var played = attempts.Split(' ').Select(Enum.Parse<Difficulty>).ToArray();
        foreach (var lost in played[..^1]) Pipeline.OnGameLose(1, 1, lost, LevelType.Normal, 0, continues, 0);
        Pipeline.OnGameWin(1, 1, played[^1], LevelType.Normal, 0, 0, 0);
        Assert.Equal((score, support, red), (Pipeline[1]!.Score, Pipeline[1]!.SupportPoint, Pipeline[1]!.RedFlag));
    }

    /// <summary>Of twenty players with this chance of winning an attempt, at least this many are in the segment at level 40.</summary>
    [Theory]
    [InlineData(0.3f, SegmentType.Easy, 20)]
    [InlineData(0.4f, SegmentType.Easy, 16)]
    [InlineData(0.75f, SegmentType.Normal, 12)]
    [InlineData(1f, SegmentType.Hard, 20)]
    public void Players_find_their_segment(float winRate, SegmentType segment, int least)
    {
        Assert.InRange(Enumerable.Range(0, 20).Count(seed => SegmentOf((ulong)seed) == segment), least, 20);

        SegmentType SegmentOf(ulong seed)
        {
            using var host = new HeadlessHost(seed);
            var player = PlayerStatus.Instance;
            for (int level = 1; level < 40; level++)
            {
                player.SetLevel(level);
                for (; host.Runtime.Random.Value > winRate; player.WinStreak = 0)
                    Pipeline.OnGameLose(level, 1, Difficulty.Normal, LevelType.Normal, 0, 0, 0);
                player.WinStreak++;
                Pipeline.OnGameWin(level, 1, Difficulty.Normal, LevelType.Normal, 0, 0, 0);
            }
            return player.DifficultySegment;
        }
    }

    /// <summary>Rank E needs a win within 30 s, C within 60 s. The first level took 20 s.</summary>
    [Theory]
    [InlineData(30, "E")]
    [InlineData(31, "D")]
    public void The_times_of_the_first_levels_determine_the_rank(int seconds, string rank)
    {
        const string Times = """[{"s":5,"m":30},{"s":4,"m":30},{"s":3,"m":60}]""";
        using var host = new HeadlessHost();
        PlayerStatus.Instance.Country = "de";
        AssignConfigHandler.Instance.InitVariableMap();
        AssignConfigHandler.Instance.SetVariable(KeyAssignConfig.EarlyLevelWinMoveThreshold,
            $$"""{"m":[2],"p":[{"l":[{"l":1,"t":{{Times}}},{"l":2,"t":{{Times}}}]}]}""");
        User.Instance.GetLevelStatistic(1).winTotalTimeUsage = 20;
        User.Instance.GetLevelStatistic(2).winTotalTimeUsage = seconds;
        Pipeline.UpdateEarlySkillLevel(2, isWin: true);
        Assert.Equal((rank, rank), (Pipeline.UserSkillLevel.ToShort(), Pipeline.FixedUserSkillLevel.ToShort()));
    }

    [Fact]
    public void The_rank_stays_between_A_and_E_and_is_saved_in_the_cloud()
    {
        using var game = RunningGame.Start(level: 3);
        game.Until(() => ServerDataSave.CanPushServer);
        Pipeline.UserSkillLevel = UserSkillLevel.E_XuatSac;
        Pipeline.ForceUpRank();
        Pipeline.ForceDownRank();
        game.Until(() => ServerDataSave.ServerData!.PipelineData.skill == 4);
        game.Restart();
        Assert.Equal("D", gameplay_info.SkillLetter);
    }
}
