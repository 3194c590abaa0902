namespace Velkora.Game.Events;

/// <summary>
/// From Monday to Sunday each won level is a point against nine bots, and the best three get a prize. Here is the course of a
/// week; the board, the bots and the dealings with the backend have files of their own.
/// </summary>
public sealed partial class WeeklyLeaderboardStatus : EventStatus
{
    public const string PrizeSource = "WeeklyLeaderboardPrize";

    const int PrizeRanks = 3, LastRank = BotCount + 1;

    [Stored] int score, rank;

    /// <summary>The levels that were won in a week of the calendar, and the day on which that ends.</summary>
    [Stored] int weekWins, weekWinsDay;

    /// <summary>They are kept, and decide nothing.</summary>
    public float topRate = 0.4f;
    public bool canWin = true;

    /// <summary>The best first, as of the last ranking. None between two weeks.</summary>
    public WeeklyLeaderboardBot[]? bots;
    public bool botFixIQSet;

    /// <summary>The week's end comes anew at each start for as long as its prize waits, but it is counted once.</summary>
    [NotStored] bool wasCounted;

    public WeeklyLeaderboardStatus() : base(LiveOpsID.Weekly_Leaderboard, unlockLevel: 53) => collectable = true;

    public static WeeklyLeaderboardStatus Instance => SecuredDataSave<WeeklyLeaderboardStatus>.Instance;

    public static int ClaimableRank => DataSetter.Instance.WeeklyPrizeConfigs.Count;

    /// <summary>The levels that were won this week. What is won after its end changes the result no more.</summary>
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

    /// <summary>From 1.</summary>
    public int Rank { get => rank; set => SetAndSave(ref rank, value); }

    /// <summary>There is a result to look at.</summary>
    public bool IsOver => state >= EventState.Claimable;

    protected override bool HasRealEnd => false;

    bool HasPrizeRank => rank is >= 1 and <= PrizeRanks;

    /// <summary>By level alone: it doesn't count that the board was shown before.</summary>
    public new bool IsUnlocked() => PlayerStatus.Instance.Level >= unlockLevel;

    public override string ToString() => "Weekly Leaderboard";
    public override string NotiContent() => Text("notification_weekly_body");
    protected override string NotiName() => Text("notification_weekly_name");

    public override void ApplyWin(Result result)
    {
        if (PlayerStatus.Instance.Level > unlockLevel) WinsThisWeek++; // the win that has opened the board is no part of it
        Score++;
    }

    public override SeqAction? CreateGreeting() =>
        UserAssistant.IsFeatureUnlocked(this) ? new WeeklyLeaderboardUnlockSeqAction() : null;

    /// <summary>Begins a week, unless one runs or a prize waits.</summary>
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

    /// <summary>The last second of the coming Sunday.</summary>
    public new void ResetOriginalEndTime() => EndTime = EndOfThisWeek;

    static DateTime EndOfThisWeek => WeeklyLeaderboardBot.GetWeekStart(AsynDateTime.GoogleNow).AddDays(7).AddSeconds(-1);

    /// <summary>Also those from before the player has joined it: the last week's prize may have waited until then.</summary>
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
    /// Closes a week that is over. Its prize goes into the journal under <see cref="PrizeSource"/> in the same step, and is the result.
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

    /// <summary>A week that was closed mustn't end a second time, with a second prize.</summary>
    protected internal override void OnTimerOut()
    {
        wasCounted = IsClaimable;
        if (IsFinishAfterJoin || IsClaimed) state = EventState.NotStart;
    }

    void EndWeek()
    {
        // The game may have been closed at the week's end, and by the clock of the next one the bots have hardly played.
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
