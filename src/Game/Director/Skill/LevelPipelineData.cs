namespace Velkora.Game.Director;

/// <summary>The attempts at one level, their plan, and what they say about the player.</summary>
public sealed class LevelPipelineData(int level, int target, LevelType levelType)
{
    const float decay = 0.5f, winLoseScore = 80, easyLoseScore = 40, normalLoseScore = 20, hardLoseScore = 10, hardWinScore = 10;
    const float PoorWinRate = 0.15f;
    const int GreenFlags = 3;

    public int level = level, target = target;

    /// <summary>The plan that was drawn at the first attempt.</summary>
    public DifficultyInstanceNew? diff;

    public LevelType levelType = levelType;
    public List<PipelineData> pipelineDatas = [];

    /// <summary>The number of signs that levels are too hard for the player (red) or too easy (green), as of the last win.</summary>
    public int redFlag, greenFlag;

    /// <summary>The share of attempts that were won, and how much help they took, as of the last win.</summary>
    public float winRate;
    public int supportPoint;

    public LevelPipelineData() : this(0, 0, LevelType.None) { }

    public int TotalPlay => pipelineDatas.Count;
    public int RedFlag => redFlag;
    public int GreenFlag => greenFlag;
    public float WinRate => winRate;
    public int SupportPoint => supportPoint;

    /// <summary>Gets the first attempt. Setting it adds another one.</summary>
    [System.Diagnostics.CodeAnalysis.DisallowNull]
    public PipelineData? PipelineData { get => pipelineDatas.FirstOrDefault(); set => pipelineDatas.Add(value); }

    /// <summary>
    /// The player's score for the level, from 0 to 100, or -1 without an attempt. The easier a lost attempt was, the more it costs,
    /// and each further loss counts only half as much as the one before.
    /// </summary>
    public int Score
    {
        get
        {
            if (TotalPlay == 0) return -1;
            var (score, share) = (100f, 1f);
            foreach (var difficulty in pipelineDatas.Where(attempt => attempt.IsLost).Select(lost => lost.difficulty).OrderDescending())
            {
                score -= CostOfLosing(difficulty) * share;
                share *= decay;
            }
            if (pipelineDatas.FindLast(attempt => attempt.IsWon)?.difficulty == Difficulty.Hard) score += hardWinScore * share;
            return (int)MathF.Round(Math.Clamp(score, 0, 100));
        }
    }

    /// <summary>Counts the red flags. They stand for a lot of help, and for levels in a row that took many attempts.</summary>
    public void CalculateScore()
    {
        (winRate, supportPoint, redFlag) = (1, 0, 0);
        if (TotalPlay == 0) return;
        var config = FirebaseRemote.AllSegmentConfig;
        winRate = 1f / TotalPlay;
        supportPoint = pipelineDatas.Sum(attempt => attempt.SupportPoint);
        redFlag = pipelineDatas.Count(attempt => attempt.IsLost && attempt.SupportPoint >= config.GetBadSupportPoint(levelType));
        if (supportPoint >= config.GetTargetSupportPoint(levelType)) redFlag += winRate < PoorWinRate ? 2 : 1;
        if ((winRate + WinRateAt(level - 1)) / 2 <= config.last_2_bad_winrate) redFlag += 2;
        if ((winRate + WinRateAt(level - 1) + WinRateAt(level - 2)) / 3 <= config.last_3_bad_winrate) redFlag++;
    }

    /// <summary>Counts the green flags. They stand for a win streak, and for doing without the help that the player could afford.</summary>
    public void CalculateGreenScore()
    {
        var (config, player, random) = (FirebaseRemote.AllSegmentConfig, PlayerStatus.Instance, Runtime.Current.Random);
        bool hadLittleHelp = supportPoint / 3 <= config.average_support_point_last_3;
        greenFlag = 0;
        if (player.WinStreak >= random.Range(5, 7)) greenFlag += GreenFlags;
        if (player.WinStreak >= random.Range(3, 4) && hadLittleHelp) greenFlag += GreenFlags;
        if (player.ResourceScore >= config.min_resource_score && hadLittleHelp) greenFlag += GreenFlags;
    }

    static float WinRateAt(int level) => PipelineDataManager.Instance[level]?.winRate ?? 1;

    static float CostOfLosing(Difficulty difficulty) => difficulty switch
    {
        Difficulty.Win => winLoseScore,
        Difficulty.Easy => easyLoseScore,
        Difficulty.Normal => normalLoseScore,
        Difficulty.Hard => hardLoseScore,
        _ => 0,
    };
}
