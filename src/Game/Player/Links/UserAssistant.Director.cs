using Velkora.Game.Board;
using Velkora.Game.Director;

namespace Velkora.Game.Player;

partial class UserAssistant
{
    /// <summary>Moves the level's plan on, if the attempt was a real one: more than a fifth of the screws came out.</summary>
    static void ReportLoss()
    {
        if (ScrewGameManager.Instance is not { levelLoaded: true } board) return;
        if (5 * board.screwLeftCnt < 4 * board.initialScrewCnt || GameManager.ForceTrueLose)
            ScrewSmartBoxGenerator.Instance!.RecordAttempt(isWon: false);
    }
}
