using Velkora.Game.Board;

namespace Velkora.Game.LevelFlow;

/// <summary>Records the loss of a level that the player has given up or left, and then retries it or goes home.</summary>
static class LostLevel
{
    /// <summary>
    /// Takes the life and the win streak in one transaction. After that, the next start of the game won't charge for the level again.
    /// </summary>
    public static void RecordLoss(GameResult result) => DataPersistent.RunInTransaction(() =>
    {
        var player = PlayerStatus.Instance;
        player.IsLosingLevel = true;
        SceneLoader.IsLevelAtStake = false;
        var figures = ScrewGameManager.GetEndGameData();
        player.WinStreak = 0;
        player.LoseStreak++;
        Report(result, figures);
        if (result == GameResult.Quit) UserAssistant.OnPlayerQuitWhenPlaying();
        else UserAssistant.OnPlayerLoseWhenPlaying();
    });

    /// <summary>
    /// Records the loss, and takes what was at stake in the events in the same transaction. Closing the game while an event's popup is
    /// open therefore doesn't avert the loss.
    /// </summary>
    /// <param name="onDone">Called once that popup has closed, or at once if there is none.</param>
    public static void RecordLossWithEvents(GameResult result, Action onDone) => DataPersistent.RunInTransaction(() =>
    {
        RecordLoss(result);
        UserAssistant.Instance!.OnLoseLevel(onDone);
    });

    /// <summary>
    /// Reloads the level, or goes home if there is none left to play, for example because the royal league's week is over.
    /// </summary>
    public static void Retry()
    {
        if (!UserAssistant.HasLevelToPlay)
        {
            GoHome();
            return;
        }
        gameplay_info.Instance.play_type = "restart";
        SceneLoader.Instance!.LoadScene(SceneName.GameScene);
    }

    public static void GoHome() => SceneLoader.Instance!.LoadScene(SceneName.MenuScene);

    static void Report(GameResult result, EndGameData figures)
    {
        WQAnalytic.SetUserProperties(PropertyConst.win_streak_n, 0);
        WQAnalytic.SetUserProperties(PropertyConst.lose_streak_n, PlayerStatus.Instance.LoseStreak);
        WQAnalytic.g_gamePlayed(result, figures.RetryCount, 0, 0, figures.PlayDuration, figures.ScrewsLeft, figures.BuyMoveCount, "");
        WQAnalytic.LogZEKLevelFail(figures.PlayDuration, figures.ScrewsLeft);
        if (result == GameResult.Quit) gameplay_info.Instance.DataBucketQuitGame();
        else gameplay_info.Instance.DataBucketLoseGame();
    }
}
