namespace Velkora.Game.Events;

/// <summary>
/// The survival battle. A hundred players set out across the lava. Each won level is a stage, at which some of the opponents fall.
/// A lost level puts the player out of the battle. Those who survive all seven stages share the prize.
/// </summary>
public sealed partial class SurvivalBattleStatus : EventStatus
{
    public const int LevelCount = 7, MaxPlayer = 100, MaxRoundPerDay = 0;

    const int DefaultUnlockLevel = 16, DefaultCoinReward = 2500, DefaultHours = 24;

    /// <summary>The number of opponents who have a name and an avatar.</summary>
    const int NamedOpponents = 20;

    /// <summary>How long a player whose time ran out has to wait, in seconds.</summary>
    const int WaitAfterTimeOut = 1800;

    /// <summary>Whether the player survived the stage that the board showed last.</summary>
    public bool isWinStep = true;

    /// <summary>The number of stages that the player has survived since joining.</summary>
    public int level;

    /// <summary>Whether the last win was already counted from the win screen. Cleared on the way to the next scene.</summary>
    [NotStored] public bool isActionWinAni;

    /// <summary>Whether a level was won that the board hasn't counted yet. If the game ends first, the next start counts it.</summary>
    public bool isStageOwed;

    public int dropRateIdx;

    /// <summary>The number of players left before the last drop, and now. This includes the player, until they fall.</summary>
    [NotStored] public int prevPlayerCount;
    public int playerCount;

    /// <summary>Whether the player won the prize the last time they took part.</summary>
    public bool winLastRound;

    public LevelMark winLevelMark;
    public int winCount;

    /// <summary>How long a player has to wait after falling, in minutes.</summary>
    public int rejoinDuration;

    public List<PlayerInfo> fakePlayerList = [];

    [NotStored] public bool shouldShowLosePopup;

    /// <summary>If set, starting a level puts the player out of the battle. The game itself never sets this.</summary>
    public bool isPaused;

    public SurvivalBattleStatus() : base(LiveOpsID.Lava, DefaultUnlockLevel) => collectable = true;

    public static SurvivalBattleStatus Instance => SecuredDataSave<SurvivalBattleStatus>.Instance;

    public static int CoinReward => FirebaseRemote.IsFetchSuccess ? FirebaseRemote.SurvivalRewardCoin : DefaultCoinReward;

    /// <summary>The number of hours that a player has from joining, however many stages they survive.</summary>
    public static int EntryHours => FirebaseRemote.IsFetchSuccess ? FirebaseRemote.SurvivalDuration : DefaultHours;

    /// <summary>The number of stages survived. Setting it counts a stage, at which some of the opponents fall.</summary>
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

    /// <summary>The index of the drop rates in use. If the configuration no longer has it, a new one is drawn.</summary>
    public int DropRateIdx
    {
        get
        {
            if (dropRateIdx < 0 || dropRateIdx >= Config.dropRates.Count) DropRateIdx = Config.RandomDropRateIdx;
            return dropRateIdx;
        }
        set => SetAndSave(ref dropRateIdx, Math.Clamp(value, 0, Math.Max(0, Config.dropRates.Count - 1)));
    }

    /// <summary>The named opponents who are still in the battle. If the backend hasn't provided any, they are made up.</summary>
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

    /// <summary>Puts all players back at the start.</summary>
    public void Reset()
    {
        (isPaused, isStageOwed) = (false, false);
        (level, playerCount) = (0, MaxPlayer);
        DropRateIdx = FirstUnlock ? SurvivalBattleConfig.FirstBattleDropRateIdx : Config.RandomDropRateIdx;
        Save();
    }

    /// <param name="fail">Whether the player is among those who fall.</param>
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

    /// <summary>Pays the player's share of the prize. They can't join again in this round.</summary>
    public void OnClaim()
    {
        if (IsClaimable) DataPersistent.RunInTransaction(Claim);
    }

    /// <summary>Reports to analytics what the player did, with the number of stages survived and players left.</summary>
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
                timeManager.CheckIsWaitingRejoin(); // the game may have been closed for longer than the wait
                break;
            case EventState.Claimable when ActualEndTime > EndTime:
                EndTime = ActualEndTime.Value; // an earlier end would make the player wait again, and cost them the prize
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

    /// <summary>Finishes the event if its time is up. The countdown reports it only once, perhaps while the state was different.</summary>
    void EndIfOver()
    {
        if (IsStarted && !IsClaimable && state < EventState.Finished && IsRealFinished) state = EventState.Finished;
    }
}
