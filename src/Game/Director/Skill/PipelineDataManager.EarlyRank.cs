namespace Velkora.Game.Director;

// A first estimate of the player's rank, based on how fast they won the first levels.
partial class PipelineDataManager
{
    public void UpdateEarlySkillLevel(int level, bool isWin) => Runtime.Current.Log.Guard(() =>
    {
        var milestones = EarlyLevelWinPlaytimeThreshold.Instance.GetEarlyRankLevelMilstone();
        int last = milestones.LastOrDefault();
        if (last != 0) LevelChainConfig.LevelPhanLoaiFinal = last;
        if (isWin && level <= last && milestones.Contains(level)) CheckEalySkillLevel(1, level, finalCheck: level == last);
    });

    public void CheckEalySkillLevel(int fromLevel, int toLevel, bool finalCheck)
    {
        var ranks = Enumerable.Range(fromLevel, Math.Max(0, toLevel - fromLevel + 1)).Select(RankAt).OfType<UserSkillLevel>();
        float average = ranks.Select(RankToScore).DefaultIfEmpty(0).Average();
        UserSkillLevel = ScoreToRank(average);
        if (finalCheck) FixedUserSkillLevel = UserSkillLevel;
        WQLogger.Log($"Average score: {average} Skill: {UserSkillLevel}");
    }

    /// <summary>Returns the highest rank whose time limit the player met, or null if there is none or no recorded time.</summary>
    static UserSkillLevel? RankAt(int level)
    {
        if (!User.Instance.userData.levelStatistics.TryGetValue(level, out var statistic)) return null;
        for (var rank = UserSkillLevel.E_XuatSac; rank >= UserSkillLevel.A_Kem; rank--)
        {
            int allowed = EarlyLevelWinPlaytimeThreshold.Instance.GetWinThreshold(level, -1, rank);
            if (allowed == -1) Runtime.Current.Log.Error($"EarlyLevelWinMoveThreshold Không tìm thấy config của level {level}");
            else if (allowed >= statistic.winTotalTimeUsage) return rank;
        }
        return null;
    }
}
