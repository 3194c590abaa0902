namespace Velkora.Game.Board;

// Winning, losing and going on.
public sealed partial class ScrewGameManager
{
    /// <summary>Won when no screw is left on the model, lost when some are and no free spot is left.</summary>
    public void CheckGameState()
    {
        if (IsGameEnd || IsBoxRecycling) return;
        bool isWon = screwLeftCnt == 0;
        if (!isWon && freeSpots.Exists(spot => spot.IsFree)) return;
        IsGameEnd = true;
        OnGameResult.Invoke(this, isWon);
    }
}
