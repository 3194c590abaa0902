namespace Velkora.Game.Player;

/// <summary>The player's statistics for one level, over all attempts.</summary>
public sealed class LevelStatistic : PlayStatistic<float>
{
    public int hammerUseCount, freezeTimeUseCount, addGridUseCount, addMoveDirectionUseCount;

    public int totalPlay => winCount + loseCount;

    public bool IsBadLevel => totalPlay > 0 && badLoseCount * 100 / totalPlay > 59;
    public bool IsExtremeBadLevel => totalPlay > 4 && extremeBadLoseCount * 100 / totalPlay > 29 || totalPlay > 9 && IsBadLevel;
}
