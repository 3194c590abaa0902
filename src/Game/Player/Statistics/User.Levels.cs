using System.Text;

namespace Velkora.Game.Player;

// Queries about the levels up to the player's current one.
partial class User
{
    const int ProgressionLength = 15;

    int fetchRetryFrom;

    static int Level => PlayerStatus.Instance.Level;

    LevelStatistic Current => GetLevelStatistic(Level);

    /// <summary>Returns the statistics of a level. If there are none yet, they are created.</summary>
    public LevelStatistic GetLevelStatistic(int level)
    {
        if (userData.levelStatistics.TryGetValue(level, out var known)) return known;
        var statistic = userData.levelStatistics[level] = new LevelStatistic();
        Save();
        return statistic;
    }

    public bool LastLevelBadExperience() => Current.IsBadLevel;
    public bool LastLevelExtremeBadExperience() => Current.IsExtremeBadLevel;
    public bool LastLevelLoseAndGoldLessThan(int goldNum) => Current.loseCount > 0 && PlayerStatus.Instance.Coin < goldNum;
    public bool LastLevelLoseAndBuyMoveMoreThan(int moveCount) => Current.loseCount > 0 && LastLevelBuyMoveMoreThan(moveCount);
    public bool LastLevelBuyMoveMoreThan(int moveCount) => Current.buyMoveCount > moveCount;
    public int LastLevelBuyCount() => Current.buyMoveCount;
    public int LastLevelTotalLose() => Current.loseCount;

    /// <summary>Returns the number of bad levels from the first level up to, but not including, the last.</summary>
    public int LastGroupLevelBadLoseTotal(int fromLevel, int toLevel) =>
        fromLevel < 1 || toLevel < 1 ? 0 : Levels(fromLevel, toLevel - 1).Count(level => level.IsBadLevel);

    public int LastGroupLevelBadLoseTotal(int maxLevel) => LastGroupLevelBadLoseTotal(Level - maxLevel, Level);

    public bool LastGroupLevelBadLoseMoreThan(int fromLevel, int toLevel, int num) =>
        LastGroupLevelBadLoseTotal(fromLevel, toLevel) > num;

    public bool Last5LevelBadLoseMoreThan(int num) => LastGroupLevelBadLoseMoreThan(Level - 5, Level, num);
    public bool Last10LevelBadLoseMoreThan(int num) => LastGroupLevelBadLoseMoreThan(Level - 10, Level, num);

    public bool Last10LevelBuyMoveMoreThan(int moveCount) => Last10LevelBuyMoveTotal() > moveCount;
    public int Last10LevelBuyMoveTotal() => LastGroupLevelBuyMoveTotal(10);
    public int LastGroupLevelBuyMoveTotal(int totalLevel) => Last(totalLevel).Sum(level => level.buyMoveCount);
    public int LastGroupLevelBuyMoveAverage(int lastTotalLevel) => LastGroupLevelBuyMoveTotal(lastTotalLevel) / lastTotalLevel;
    public int LastGroupLevelTotalLose(int lastLevelCount) => Last(lastLevelCount).Sum(level => level.loseCount);

    /// <summary>Returns how many continues the player bought before this level.</summary>
    public int TotalBuyMove(int level) => Levels(1, level - 1).Sum(each => each.buyMoveCount);

    public bool UserNotReturnAfter(int dayNum) => WQAnalytic.DayNumAfterLastOpen >= dayNum;

    /// <summary>Returns the highest number of losses in a single level so far.</summary>
    public int MaxRetryCount()
    {
        userData.maxRetryCount = Levels(fetchRetryFrom, Level).Select(level => level.loseCount).Append(userData.maxRetryCount).Max();
        fetchRetryFrom = Level;
        return userData.maxRetryCount;
    }

    /// <summary>Returns the losses in each of the last ten levels, such as "2_0_1". Levels that weren't played are left out.</summary>
    public string GetProgressionValue()
    {
        int first = Math.Max(1, Level - 9);
        var text = new StringBuilder();
        for (int number = first; number <= Level; number++)
        {
            var level = GetLevelStatistic(number);
            if (level.totalPlay == 0) continue;
            if (number > first) text.Append('_');
            text.Append(level.loseCount);
        }
        return text.ToString();
    }

    /// <summary>Returns the last attempts, newest first: 1 for a level won, 0 for each loss.</summary>
    public string GetProgression()
    {
        var text = new StringBuilder();
        for (int number = Level; number >= Math.Max(1, Level - 14); number--)
        {
            var level = GetLevelStatistic(number);
            if (level.winCount > 0) text.Append('1');
            if (level.winCount > 0 && text.Length >= ProgressionLength) break;
            for (int loss = 0; loss < level.loseCount; loss++)
            {
                text.Append('0');
                if (text.Length >= ProgressionLength) break;
            }
        }
        return text.ToString();
    }

    IEnumerable<LevelStatistic> Last(int count) => Levels(Level - count + 1, Level);

    IEnumerable<LevelStatistic> Levels(int first, int last)
    {
        for (int level = first; level <= last; level++) yield return GetLevelStatistic(level);
    }
}
