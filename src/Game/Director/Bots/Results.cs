namespace Velkora.Game.Director;

/// <summary>The results of a <see cref="ScrewBot"/> run.</summary>
public sealed class Results
{
    /// <summary>The number of attempts since the last win, and of all attempts up to it.</summary>
    public int currentRetry, totalRetry;

    public int sucessRun;
    public float totalWinRate;

    public float AverageRetry => (float)totalRetry / sucessRun;
    public float AverageWinRate => totalWinRate / sucessRun;

    public void Count(bool isWon)
    {
        currentRetry++;
        if (!isWon) return;
        sucessRun++;
        totalRetry += currentRetry;
        totalWinRate += 1f / currentRetry;
        currentRetry = 0;
    }
}
