namespace Velkora.Game.Events;

/// <summary>
/// The weekly leaderboard. From Monday to Sunday, each won level scores a point against nine bots, and the best three win a prize.
/// This file contains the course of a week; the ranking, the bots and the requests to the backend have files of their own.
/// </summary>
public sealed partial class WeeklyLeaderboardStatus : EventStatus
{
    public const string PrizeSource = "WeeklyLeaderboardPrize";

    const int PrizeRanks = 3, LastRank = BotCount + 1;

    [Stored] int score, rank;

    /// <summary>The number of levels won in a calendar week, and the day on which that week ends.</summary>
    [Stored] int weekWins, weekWinsDay;

    /// <summary>Saved, but not used for anything.</summary>
    public float topRate = 0.4f;
    public bool canWin = true;

    /// <summary>The bots, with the best first as of the last ranking. Null between two weeks.</summary>
    public WeeklyLeaderboardBot[]? bots;
    public bool botFixIQSet;

    /// <summary>
    /// Whether this week's win has been reported to analytics. The week's end is processed at each start until the prize is claimed.
    /// </summary>
    [NotStored] bool wasCounted;

    public WeeklyLeaderboardStatus() : base(LiveOpsID.Weekly_Leaderboard, unlockLevel: 53) => collectable = true;

    public static WeeklyLeaderboardStatus Instance => SecuredDataSave<WeeklyLeaderboardStatus>.Instance;

    public static int ClaimableRank => DataSetter.Instance.WeeklyPrizeConfigs.Count;

    /// <summary>The number of levels won this week. Wins after the end of the week no longer change the result.</summary>
    public int Score
    {
        get => score;
        set
        {
            if (!IsUnlocked() || value == score || IsOver) return;
            score = value;
            if (HasJoined) UpdateRank();
            Save();
        }
    }

    /// <summary>The player's rank, from 1.</summary>
    public int Rank { get => rank; set => SetAndSave(ref rank, value); }

    /// <summary>Whether there is a result to show.</summary>
    public bool IsOver => state >= EventState.Claimable;

    protected override bool HasRealEnd => false;

    bool HasPrizeRank => rank is >= 1 and <= PrizeRanks;

    /// <summary>Returns whether the player's level is high enough. For other events, having been unlocked before is enough.</summary>
    public new bool IsUnlocked() => PlayerStatus.Instance.Level >= unlockLevel;

    public override string ToString() => "Weekly Leaderboard";
    public override string NotiContent() => Text("notification_weekly_body");
    protected override string NotiName() => Text("notification_weekly_name");

    public override void ApplyWin(Result result)
    {
        if (PlayerStatus.Instance.Level > unlockLevel) WinsThisWeek++; // the win that unlocked the leaderboard doesn't count
        Score++;
    }

    public override SeqAction? CreateGreeting() =>
        UserAssistant.IsFeatureUnlocked(this) ? new WeeklyLeaderboardUnlockSeqAction() : null;

    /// <summary>Starts a new week, unless one is running or a prize is waiting.</summary>
    public override void CheckEventStart()
    {
        unlockLevel = FirebaseRemote.GetWeeklyLeaderboardUnlockLevel();
        if (IsUnlocked() && state is EventState.NotStart or >= EventState.Claimed) RejoinEvent();
    }

    public void RejoinEvent()
    {
        ResetEvent();
        JoinEvent();
    }

    public void ResetEvent()
    {
        StopBots();
        (rank, bots, score) = (LastRank, null, 0);
        state = EventState.NotStart;
        ResetOriginalEndTime();
    }

    /// <summary>Sets the end of the round to the last second of this Sunday.</summary>
    public new void ResetOriginalEndTime() => EndTime = EndOfThisWeek;

    static DateTime EndOfThisWeek => WeeklyLeaderboardBot.GetWeekStart(AsynDateTime.GoogleNow).AddDays(7).AddSeconds(-1);

    /// <summary>
    /// The number of levels won this week, including any from before the player joined it. Joining has to wait until the last prize is
    /// claimed.
    /// </summary>
    int WinsThisWeek
    {
        get => weekWinsDay == EndOfThisWeek.GetElapsedTime(TimeType.Day) ? weekWins : 0;
        set
        {
            (weekWins, weekWinsDay) = (value, EndOfThisWeek.GetElapsedTime(TimeType.Day));
            Save();
        }
    }

    public override void StartEvent(LiveOpsID activeID, DateTime endTime)
    {
        score = 0;
        base.StartEvent(activeID, endTime);
    }

    /// <summary>
    /// Closes a week that is over and returns its prizes, which are added to the pending rewards under
    /// <see cref="PrizeSource"/> in the same transaction.
    /// </summary>
    public PrizeData[] Claim()
    {
        PrizeData[] prizes = IsClaimable && HasPrizeRank ? GetPrizes() : [];
        DataPersistent.RunInTransaction(() =>
        {
            if (prizes.Length > 0) UserAssistant.AddPenddingRewards(PrizeSource, prizes);
            state = EventState.Claimed;
        });
        return prizes;
    }

    public override void OnLoaded()
    {
        base.OnLoaded();
        if (HasJoined) ResumeBots();
        SceneLoader.Instance?.OnSceneChange.AddOnce(OnSceneChange);
    }

    public override void OnReplaced()
    {
        SceneLoader.Existing?.OnSceneChange.Remove(OnSceneChange);
        StopBots();
        base.OnReplaced();
    }

    protected override void OnFirebaseFetchSuccess() => SetAndSave(ref unlockLevel, FirebaseRemote.GetWeeklyLeaderboardUnlockLevel());

    protected internal override void OnStateChanged()
    {
        if (IsFinishAfterJoin) EndWeek();
        else if (IsClaimed) ResetOriginalEndTime();
    }

    /// <summary>Resets a week that has already been closed, so that it can't end a second time with a second prize.</summary>
    protected internal override void OnTimerOut()
    {
        wasCounted = IsClaimable;
        if (IsFinishAfterJoin || IsClaimed) state = EventState.NotStart;
    }

    void EndWeek()
    {
        // Bots score up to the end of the week, not up to now. If the game was closed at that moment, a new week has already begun.
        foreach (var bot in bots ?? []) bot.SyncScoreByTime(EndTime);
        StopBots();
        UpdateRank();
        if (HasPrizeRank)
        {
            state = EventState.Claimable;
            if (!wasCounted) LifetimeTrackManager.MappingLiveOpsWin(originalID);
        }
        else if (rank == PrizeRanks + 1) LifetimeTrackManager.MappingLiveOpsNearTop(originalID);
        else ResetOriginalEndTime();
    }

    void OnSceneChange(SceneName scene)
    {
        if (scene == SceneName.GameScene || !HasJoined) return;
        UpdateRank();
        Save();
    }
}
