namespace Velkora.Game.Analytics;

/// <summary>What is noted of the running attempt at a level.</summary>
public sealed class gameplay_info : ClassSingleton<gameplay_info>
{
    /// <summary>The screws at the start: how many, and of which colours, packed into a word.</summary>
    public int max_dp;
    public long init_color;

    /// <summary>How often the player held a piece to look through it.</summary>
    public int soiCount;

    public void StartLevel()
    {
        PlayerStatus.Instance.TotalPlay++;
        (init_color, soiCount) = (0, 0);
    }

    /// <summary>The level is won. No event tells of it yet.</summary>
    public void DataBucketWinGame() { }
}
