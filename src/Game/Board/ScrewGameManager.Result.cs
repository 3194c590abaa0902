using Velkora.Game.Director;

namespace Velkora.Game.Board;

/// <summary>How an attempt ended, in the figures that are reported.</summary>
/// <param name="RetryCount">Earlier attempts at this level.</param>
/// <param name="PlayDuration">In seconds.</param>
/// <param name="ScrewsLeft">Those on the model.</param>
/// <param name="BuyMoveCount">Continues that were bought.</param>
public readonly record struct EndGameData(int RetryCount, int PlayDuration, int ScrewsLeft, int BuyMoveCount);

// Winning, losing and going on.
public sealed partial class ScrewGameManager
{
    /// <summary>The result is a bot's, which keeps its own books: nothing is booked or shown for it.</summary>
    public bool IsPlayedByBot { get; private set; }

    /// <summary>
    /// Won when no screw is left on the model, lost when some are and no free spot is left. While a box is on its way
    /// nobody can tell yet; it asks again when it is back.
    /// </summary>
    public void CheckGameState()
    {
        if (IsGameEnd || IsBoxRecycling) return;
        if (screwLeftCnt == 0) End(isWon: true);
        else if (freeSpotLeft == 0 && !isMagnetPulling) End(isWon: false);
    }

    /// <summary>The player leaves. What is still on its way brings no result any more.</summary>
    public void Abandon() => IsGameEnd = true;

    /// <summary>Counts as the end of an attempt, whenever it is asked for.</summary>
    public static EndGameData GetEndGameData()
    {
        int retries = WQAnalytic.GetRetryCount();
        WQAnalytic.SetRetryCount(retries + 1);
        return new(retries, (int)(Now - startLevelTime).TotalSeconds, Instance?.screwLeftCnt ?? 0, Instance?.buyMoveCount ?? 0);
    }

    /// <summary>Opens a box in the colour that waits most in the free spots.</summary>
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
        if (color is { } early) levelData!.boxColorQueue.Remove(early); // else its box would come a second time
        boxes.Find(box => box.CurrentState == BoxState.LOCKED)!.UnlockBox(color);
        ResumeAfterContinue(ItemID.OpenBox);
    }

    /// <summary>Sweeps the free spots clear.</summary>
    public void ContinueWithBroom()
    {
        buyMoveCount++;
        freeSpotStorage.DoClear();
        StartRoutine(PlayBroomAnim(EndBooster));
        ResumeAfterContinue(ItemID.BroomBooster);
    }

    /// <summary>Sweeps the free spots clear and adds one more.</summary>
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

    /// <summary>Gives the level its result, whatever is still on the model.</summary>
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

    /// <summary>The streak is kept together with all that the listeners give for the level.</summary>
    void Win()
    {
        OnGameWinAnalytics();
        Announce(isWon: true);
    }

    void Announce(bool isWon)
    {
        IsGameEnd = true;
        OnGameResult.Invoke(this, isWon);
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
