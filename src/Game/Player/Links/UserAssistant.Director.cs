using Velkora.Game.Board;
using Velkora.Game.Director;
using Velkora.Game.Events;

namespace Velkora.Game.Player;

partial class UserAssistant
{
    /// <summary>Whether the player has won every level there is.</summary>
    public static bool IsMaxLevel => PlayerStatus.Instance.Level > LevelFileManager.Instance.maxLevel;

    /// <summary>Whether there is a level to play: the next one, or a round of the royal league.</summary>
    public static bool HasLevelToPlay => !IsMaxLevel || RoyalLeagueStatus.Instance.HasJoined;

    /// <summary>Returns whether a loss was a real attempt, in which more than a fifth of the screws were removed.</summary>
    public static bool IsTrueLoss(int screwsLeft, int screws) => 5 * screwsLeft < 4 * screws || GameManager.ForceTrueLose;

    /// <summary>Adds the loss to the level's record, if it was a real attempt.</summary>
    static void ReportLoss()
    {
        if (ScrewGameManager.Instance is not { levelLoaded: true } board) return;
        if (IsTrueLoss(board.screwLeftCnt, board.initialScrewCnt)) ScrewSmartBoxGenerator.Instance!.RecordAttempt(isWon: false);
    }
}
