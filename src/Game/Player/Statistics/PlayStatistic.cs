namespace Velkora.Game.Player;

/// <summary>How a number of plays went.</summary>
/// <typeparam name="TShare">How exactly it is known how much of a level was done.</typeparam>
public abstract class PlayStatistic<TShare>
{
    public int winCount, loseCount, badLoseCount, extremeBadLoseCount, winLeftOverTime;

    /// <summary>How much of the level was done at each loss.</summary>
    public List<TShare> rmDP = [];

    public int winTotalTimeUsage, buyMoveCount;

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
