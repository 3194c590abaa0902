namespace Velkora.Game.Director;

/// <summary>What a run of <see cref="ScrewBot"/> has come to.</summary>
public sealed class Results
{
    /// <summary>The attempts since the last win, and all up to it.</summary>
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
