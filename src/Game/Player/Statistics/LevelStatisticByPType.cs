namespace Velkora.Game.Player;

/// <summary>The player's statistics for levels of one kind.</summary>
public sealed class LevelStatisticByPType : PlayStatistic<int>
{
    public int playCount => winCount + loseCount;
}
