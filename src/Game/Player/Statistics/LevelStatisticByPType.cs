namespace Velkora.Game.Player;

/// <summary>How the levels of one kind went.</summary>
public sealed class LevelStatisticByPType : PlayStatistic<int>
{
    public int playCount => winCount + loseCount;
}
