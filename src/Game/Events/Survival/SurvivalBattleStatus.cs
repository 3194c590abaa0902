namespace Velkora.Game.Events;

/// <summary>
/// A hundred players set out over the lava. Each won level is a stage, at which some of the others fall; a lost one ends the
/// player's entry. Those who get through all seven share the prize.
/// </summary>
public sealed partial class SurvivalBattleStatus : EventStatus
{
    public const int LevelCount = 7, MaxPlayer = 100, MaxRoundPerDay = 0;

    const int DefaultUnlockLevel = 16, DefaultCoinReward = 2500, DefaultHours = 24;

    /// <summary>So many opponents have a name and a face.</summary>
    const int NamedOpponents = 20;

    /// <summary>The seconds to wait after an entry whose time ran out.</summary>
    const int WaitAfterTimeOut = 1800;

    /// <summary>The step that the board has shown last was survived.</summary>
    public bool isWinStep = true;

    /// <summary>The stages that were survived in this entry.</summary>
    public int level;

    /// <summary>The last win was booked from the win screen. The way to the next scene clears it.</summary>
    [NotStored] public bool isActionWinAni;

    /// <summary>A level is won, and the board hasn't booked it. If the game ends before it does, the next start makes up for it.</summary>
    public bool isStageOwed;

    public int dropRateIdx;

    /// <summary>Those who were left before the last drop, and those who are now; the player is one of them until the fall.</summary>
    [NotStored] public int prevPlayerCount;
    public int playerCount;

    /// <summary>The last entry ended with the prize.</summary>
    public bool winLastRound;

    public LevelMark winLevelMark;
    public int winCount;

    /// <summary>The minutes to wait after a fall.</summary>
    public int rejoinDuration;

    public List<PlayerInfo> fakePlayerList = [];

    [NotStored] public bool shouldShowLosePopup;

    /// <summary>A level that starts while this is set ends the entry. The game itself never sets it.</summary>
    public bool isPaused;

    public SurvivalBattleStatus() : base(LiveOpsID.Lava, DefaultUnlockLevel) => collectable = true;

    public static SurvivalBattleStatus Instance => SecuredDataSave<SurvivalBattleStatus>.Instance;

    public static int CoinReward => FirebaseRemote.IsFetchSuccess ? FirebaseRemote.SurvivalRewardCoin : DefaultCoinReward;

    /// <summary>So long after the joining an entry ends, however many stages were survived.</summary>
    public static int EntryHours => FirebaseRemote.IsFetchSuccess ? FirebaseRemote.SurvivalDuration : DefaultHours;

    /// <summary>Setting it books a survived stage, with the fall of others that belongs to it.</summary>
    public int Level
    {
        get => level;
        set
        {
            if (value <= LevelCount && HasJoined) DataPersistent.RunInTransaction(() => Survive(value));
        }
    }

    public int PlayerCount
    {
        get => playerCount;
        set
        {
            (prevPlayerCount, playerCount) = (playerCount, value);
            Save();
        }
    }

    /// <summary>One that the configuration no longer has is drawn anew.</summary>
    public int DropRateIdx
    {
        get
        {
            if (dropRateIdx < 0 || dropRateIdx >= Config.dropRates.Count) DropRateIdx = Config.RandomDropRateIdx;
            return dropRateIdx;
        }
        set => SetAndSave(ref dropRateIdx, Math.Clamp(value, 0, Math.Max(0, Config.dropRates.Count - 1)));
    }

    /// <summary>The named opponents who still stand. Where the backend has given none, they are made up.</summary>
    public List<PlayerInfo> FakePlayerList
    {
        get
        {
            if (fakePlayerList.Count == 0)
                FakePlayerList = FlagManager.Instance!.GetFakePlayers(Math.Clamp(playerCount, 0, NamedOpponents));
            return fakePlayerList;
        }
        set => SetAndSave(ref fakePlayerList, value);
    }

    public bool WinLastRound { get => winLastRound; set => SetAndSave(ref winLastRound, value); }
    public LevelMark WinLevelMark { get => winLevelMark; set => SetAndSave(ref winLevelMark, value); }
    public int WinCount { get => winCount; set => SetAndSave(ref winCount, value); }
    public bool IsPaused { get => isPaused; set => SetAndSave(ref isPaused, value); }
    public bool IsActionWinAni { get => isActionWinAni; set => isActionWinAni = value; }

    public override bool HasPrizeUnclaim => IsClaimable;

    public override TimeSpan MaxRejoinWait => base.MaxRejoinWait + TimeSpan.FromMinutes(rejoinDuration);

    static SurvivalBattleConfig Config => SurvivalBattleConfig.Instance;

    public int MyReward() => playerCount == 0 ? 0 : CoinReward / playerCount;

    public override bool CanStartLevel() => (!FirebaseRemote.IsFetchSuccess || FirebaseRemote.SurvivalEnable) && base.CanStartLevel();

    public override void StartEvent(LiveOpsID activeID, DateTime endTime)
    {
        Reset();
        WinCount = 0;
        base.StartEvent(activeID, endTime);
    }

    /// <summary>The whole field stands at the start again.</summary>
    public void Reset()
    {
        (isPaused, isStageOwed) = (false, false);
        (level, playerCount) = (0, MaxPlayer);
        DropRateIdx = FirstUnlock ? SurvivalBattleConfig.FirstDropRateIdx : Config.RandomDropRateIdx;
        Save();
    }

    /// <param name="fail">The player is among those who fall.</param>
    public void DropPlayer(bool fail)
    {
        int opponents = Config.GetRemainPercent(DropRateIdx, level) * (playerCount - 1) / 100;
        PlayerCount = opponents + (fail ? 0 : 1);
        TrimOpponents();
    }

    public void OnLose()
    {
        if (!HasJoined) return;
        state = EventState.Fail;
        (WinLastRound, IsPaused) = (false, false);
    }

    /// <summary>Pays the player's share. No further entry is offered in this round.</summary>
    public void OnClaim()
    {
        if (IsClaimable) DataPersistent.RunInTransaction(Claim);
    }

    /// <summary>Tells the analytics what the player did, and how the battle stands.</summary>
    public void ReportStanding(string action) => ReportAction(action, level, playerCount);

    public override void OnLoaded()
    {
        base.OnLoaded();
        openEveryday = true;
        prevPlayerCount = playerCount;
    }

    public override int NotiHour() => 19;

    public override string NotiTitle() => Text("notification_survival_title");

    public override string NotiContent() => Text("notification_event_collect", "notification_survival_body");

    public override string ToString() => "Survival Battle";

    protected override void OnFirebaseFetchSuccess()
    {
        (unlockLevel, rejoinDuration) = (FirebaseRemote.GetSurvivalBattleUnlockLevel(), FirebaseRemote.RejoinEventDuration);
        Save();
    }

    protected internal override void OnStateChanged()
    {
        switch (state)
        {
            case EventState.Joined:
                EndTime = AsynDateTime.GoogleNow.AddHours(EntryHours);
                break;
            case EventState.Fail:
                DropPlayer(fail: true);
                SetWaitRejoin(rejoinDuration * 60);
                ResetOriginalEndTime();
                break;
            case EventState.FinishAfterJoin:
                WaitRejoinTime = EndTime.AddSeconds(WaitAfterTimeOut);
                ResetOriginalEndTime();
                state = EventState.WaitRejoin;
                timeManager.CheckIsWaitingRejoin(); // the game may have been closed for longer
                break;
            case EventState.Claimable when ActualEndTime > EndTime:
                EndTime = ActualEndTime.Value; // an earlier end would send the player back to wait, without the prize
                break;
        }
    }

    void Survive(int stages)
    {
        DropPlayer(fail: false);
        (level, isStageOwed) = (stages, false);
        if (level == 4) LifetimeTrackManager.MappingLiveOpsNearTop(LiveOpsID.Lava);
        if (level == 6) LifetimeTrackManager.MappingLiveOpsOnTop(LiveOpsID.Lava);
        if (level == LevelCount)
        {
            LifetimeTrackManager.MappingLiveOpsWin(LiveOpsID.Lava);
            state = EventState.Claimable;
        }
        Save();
    }

    void TrimOpponents()
    {
        var named = FakePlayerList;
        while (named.Count > Math.Max(0, playerCount - 1)) named.RemoveAt(Runtime.Current.Random.Range(0, named.Count - 1));
        Save();
    }

    void Claim()
    {
        int amount = MyReward();
        PlayerStatus.Instance.EarnCoin("SurvivalBattle", amount, "SurvivalBattleReward");
        LifetimeTrackManager.MappingEarnGold(amount, EarnType.from_event, LiveOpsID.Lava);
        state = EventState.Claimed;
        WinLastRound = true;
        WinCount++;
        ReportStanding("claim_rewards");
        Reset();
        state = EventState.WaitingFinish;
        FinishedCount++;
        ResetOriginalEndTime();
        EndIfOver();
    }

    /// <summary>The countdown tells of its end only once, and may have done so while the state was another.</summary>
    void EndIfOver()
    {
        if (IsStarted && !IsClaimable && state < EventState.Finished && IsRealFinished) state = EventState.Finished;
    }
}
