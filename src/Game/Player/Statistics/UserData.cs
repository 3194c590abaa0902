namespace Velkora.Game.Player;

/// <summary>What the player has, and how the last levels went.</summary>
public sealed class UserData
{
    /// <summary>Levels further back than this from the newest are forgotten.</summary>
    public const int TotalSaveLevel = 30;

    public Dictionary<ItemID, int> items = [];
    public Dictionary<int, LevelStatistic> levelStatistics = [];

    /// <summary>The most losses of one level, as far as anybody has looked.</summary>
    public int maxRetryCount;

    public bool setFirstWinTry;

    /// <summary>Levels won without a loss.</summary>
    public int firstWinTry;

    public int combo;
}
