namespace Velkora.Game.Player;

/// <summary>The statistics of a number of attempts.</summary>
/// <typeparam name="TShare">The type of the completion percentages, which decides how precise they are.</typeparam>
public abstract class PlayStatistic<TShare>
{
    public int winCount, loseCount, badLoseCount, extremeBadLoseCount, winLeftOverTime;

    /// <summary>The percentage of the level that was completed at each loss.</summary>
    public List<TShare> rmDP = [];

    public int winTotalTimeUsage;

    /// <summary>The number of continues that the player bought.</summary>
    public int buyMoveCount;

    public void OnWin(int winLeftOverTime, int winTotalTimeUsage, int buyMoveCount)
    {
        if (loseCount == 0) User.Instance.OnFirstWin();
        winCount = 1;
        (this.winLeftOverTime, this.winTotalTimeUsage) = (winLeftOverTime, winTotalTimeUsage);
        this.buyMoveCount += buyMoveCount;
    }

    public void OnLose(TShare loseCompletePercent, int buyMoveCount)
    {
        loseCount++;
        rmDP.Add(loseCompletePercent);
        this.buyMoveCount += buyMoveCount;
    }
}
