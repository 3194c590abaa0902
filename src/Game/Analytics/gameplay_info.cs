namespace Velkora.Game.Analytics;

/// <summary>What is noted of the running attempt at a level.</summary>
public sealed class gameplay_info : ClassSingleton<gameplay_info>
{
    /// <summary>How often the player held a piece to look through it.</summary>
    public int soiCount;

    public void StartLevel()
    {
        PlayerStatus.Instance.TotalPlay++;
        soiCount = 0;
    }
}
