using Velkora.Game.Board;
using Velkora.Game.Director;
using Velkora.Game.Events;

namespace Velkora.Game.Player;

partial class UserAssistant
{
    /// <summary>The player has won every level that there is.</summary>
    public static bool IsMaxLevel => PlayerStatus.Instance.Level > LevelFileManager.Instance.maxLevel;

    /// <summary>That is the next one, or a round of the royal league.</summary>
    public static bool HasLevelToPlay => !IsMaxLevel || RoyalLeagueStatus.Instance.HasJoined;

    /// <summary>More than a fifth of the screws came out.</summary>
    public static bool IsTrueLoss(int screwsLeft, int screws) => 5 * screwsLeft < 4 * screws || GameManager.ForceTrueLose;

    /// <summary>Moves the level's plan on, if the attempt was a real one.</summary>
    static void ReportLoss()
    {
        if (ScrewGameManager.Instance is not { levelLoaded: true } board) return;
        if (IsTrueLoss(board.screwLeftCnt, board.initialScrewCnt)) ScrewSmartBoxGenerator.Instance!.RecordAttempt(isWon: false);
    }
}
