using Velkora.Game.Board;

namespace Velkora.Game.LevelFlow;

/// <summary>The books of a level that the player has given up or left.</summary>
static class LostLevel
{
    /// <summary>The life and the streak go together. From here on, the next start of the game finds nothing to charge.</summary>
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

    /// <summary>What the events had at stake goes with them, so that closing the game over an event's popup saves nothing.</summary>
    /// <param name="onDone">Is called when that popup has gone, or at once.</param>
    public static void RecordLossWithEvents(GameResult result, Action onDone) => DataPersistent.RunInTransaction(() =>
    {
        RecordLoss(result);
        UserAssistant.Instance!.OnLoseLevel(onDone);
    });

    /// <summary>Loads the level anew. A round of the royal league has none once the week is over.</summary>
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
