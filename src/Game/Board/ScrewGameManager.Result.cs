using Velkora.Game.Director;

namespace Velkora.Game.Board;

/// <summary>The figures that are reported at the end of an attempt.</summary>
/// <param name="RetryCount">The number of earlier attempts at this level.</param>
/// <param name="PlayDuration">The duration of the attempt in seconds.</param>
/// <param name="ScrewsLeft">The number of screws left on the model.</param>
/// <param name="BuyMoveCount">The number of continues that the player bought.</param>
public readonly record struct EndGameData(int RetryCount, int PlayDuration, int ScrewsLeft, int BuyMoveCount);

// Winning, losing and continuing.
public sealed partial class ScrewGameManager
{
    /// <summary>Whether a bot produced the result. Bots keep their own statistics, so nothing is recorded or shown for them.</summary>
    public bool IsPlayedByBot { get; private set; }

    /// <summary>
    /// Ends the level if it is won (no screw is left on the model) or lost (some are, but no free spot is). While a box is being
    /// replaced, the outcome is still open; the check is repeated when the box is back.
    /// </summary>
    public void CheckGameState()
    {
        if (IsGameEnd || IsBoxRecycling) return;
        if (screwLeftCnt == 0) End(isWon: true);
        else if (freeSpotLeft == 0 && !isMagnetPulling) End(isWon: false);
    }

    /// <summary>Ends the attempt when the player leaves. Screws that are still in flight can no longer produce a result.</summary>
    public void Abandon() => IsGameEnd = true;

    /// <summary>Returns the figures of the attempt. Each call counts as the end of an attempt, and raises the number of retries.</summary>
    public static EndGameData GetEndGameData()
    {
        int retries = WQAnalytic.GetRetryCount();
        WQAnalytic.SetRetryCount(retries + 1);
        return new(retries, (int)(Now - startLevelTime).TotalSeconds, Instance?.screwLeftCnt ?? 0, Instance?.buyMoveCount ?? 0);
    }

    /// <summary>
    /// Opens a locked box in the most common colour of the free spots. If no box is locked, sweeps all screws out of the spots.
    /// </summary>
    public void ContinueWithBox()
    {
        if (!HasLockBox)
        {
            ContinueWithBroom();
            return;
        }
        buyMoveCount++;
        var waiting = freeSpots.Where(spot => !spot.IsFree).CountBy(spot => spot.HoldingScrewColor).ToList();
        MyColor? color = waiting.Count > 0 ? waiting.MaxBy(each => each.Value).Key : null;
        if (color is { } early) levelData!.boxColorQueue.Remove(early); // otherwise its box would come twice
        boxes.Find(box => box.CurrentState == BoxState.LOCKED)!.UnlockBox(color);
        ResumeAfterContinue(ItemID.OpenBox);
    }

    /// <summary>Sweeps all screws out of the free spots.</summary>
    public void ContinueWithBroom()
    {
        buyMoveCount++;
        freeSpotStorage.DoClear();
        StartRoutine(PlayBroomAnim(EndBooster));
        ResumeAfterContinue(ItemID.BroomBooster);
    }

    /// <summary>Sweeps all screws out of the free spots, and adds one more spot.</summary>
    public void ContinueWithBroomAndDrill()
    {
        buyMoveCount++;
        freeSpotStorage.DoClear();
        int pendingAnimations = 2;
        StartRoutine(PlayBroomAnim(EndOne));
        var spot = freeSpotsController.AddSpots();
        StartRoutine(PlayDrillAnim(spot, EndOne));
        if (spot != null) freeSpots.Add(spot);
        OnFreeSpotChange(lessFree: false);
        IsGameEnd = false;

        void EndOne()
        {
            if (--pendingAnimations == 0) EndBooster();
        }
    }

    /// <summary>Ends the level with the given result, no matter what is still on the model.</summary>
    internal void End(bool isWon)
    {
        IsPlayedByBot = ScrewBot.isActive;
        if (isWon && !IsPlayedByBot) DataPersistent.RunInTransaction(Win);
        else
        {
            if (!isWon) Runtime.Log.Info("Lose");
            Announce(isWon);
        }
    }

    /// <summary>Records the win. The streak is saved in one transaction with everything that the event's listeners award.</summary>
    void Win()
    {
        OnGameWinAnalytics();
        Announce(isWon: true);
    }

    void Announce(bool isWon)
    {
        IsGameEnd = true;
        OnGameResult.SafeInvoke(this, isWon); // a listener that fails must not undo the win
    }

    void ResumeAfterContinue(ItemID booster)
    {
        IsGameEnd = false;
        WQAnalytic.LogZEKBoosterSpent(booster, isRevive: true);
    }

    void OnGameWinAnalytics()
    {
        var player = PlayerStatus.Instance;
        if (player.LoseStreak == 0) player.FirstTryWin++;
        var figures = GetEndGameData();
        player.WinStreak++;
        player.LoseStreak = 0;
        WQAnalytic.SetUserProperties(PropertyConst.win_streak_n, player.WinStreak);
        WQAnalytic.SetUserProperties(PropertyConst.lose_streak_n, 0);
        ScrewSmartBoxGenerator.Instance!.RecordAttempt(isWon: true);
        gameplay_info.Instance.level_score = PipelineDataManager.Instance[player.Level]?.Score ?? -1;
        WQAnalytic.g_gamePlayed(
            GameResult.Win, figures.RetryCount, 0, 0, figures.PlayDuration, figures.ScrewsLeft, figures.BuyMoveCount, "");
        WQAnalytic.SetRetryCount(0);
        WQAnalytic.LogZEKLevelComplete(figures.PlayDuration);
        gameplay_info.Instance.DataBucketWinGame();
    }
}
