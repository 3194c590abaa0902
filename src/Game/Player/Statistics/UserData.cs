namespace Velkora.Game.Player;

/// <summary>The player's items, and the statistics of the latest levels.</summary>
public sealed class UserData
{
    /// <summary>How many levels back from the newest one the statistics are kept.</summary>
    public const int TotalSaveLevel = 30;

    public Dictionary<ItemID, int> items = [];
    public Dictionary<int, LevelStatistic> levelStatistics = [];

    /// <summary>The highest number of losses in a single level, as of the last call of <see cref="User.MaxRetryCount"/>.</summary>
    public int maxRetryCount;

    public bool setFirstWinTry;

    /// <summary>The number of levels won without a loss.</summary>
    public int firstWinTry;

    public int combo;
}
