namespace Velkora.Game.Events;

/// <summary>The numbers are stored and sent, and of two devices' states the higher one holds.</summary>
public enum TaskState { Claimable, UnClaimable, Claimed }

/// <summary>
/// How far the player is with the tasks of the day, and with the wins in a row that follow them. It has no rounds: from its
/// level on it is always open, and begins anew at each midnight.
/// </summary>
public sealed partial class DailyTaskStatus() : EventStatus(LiveOpsID.DailyTask, unlockLevel: 11)
{
    /// <summary>Under this name the chest's widget pays.</summary>
    public const string BonusSource = "BonusPrize";

    const int DefaultStreakTarget = 7;

    /// <summary>Levels won today, and those won in a row since the bonus task opened.</summary>
    public int numWinGame, numWinStreak;

    public bool canCollectBonusPrize, collectedBonusPrize;

    [Stored] bool _isOpenBonusTask;
    [Stored] int _taskDoneCount;
    [Stored] List<int>? _taskProgresses = [];
    [Stored] List<TaskState> _taskStates = [];

    public static DailyTaskStatus Instance => SecuredDataSave<DailyTaskStatus>.Instance;

    /// <summary>In the order of their rows. Null without a configuration.</summary>
    public static List<DailyTaskItemConfig>? Tasks => FirebaseRemote.AllDailyTaskConfig?.tasks;

    public int NumWinStreakTarget => FirebaseRemote.AllDailyTaskConfig?.bonusTaskTarget ?? DefaultStreakTarget;

    /// <summary>Wins count towards the chest. Opening it starts their count anew.</summary>
    public bool isOpenBonusTask
    {
        get => _isOpenBonusTask;
        set
        {
            if (SetAndSave(ref _isOpenBonusTask, value) && value) (numWinStreak, canCollectBonusPrize, collectedBonusPrize) = (0, false, false);
        }
    }

    public int NumWinStreak
    {
        get => isOpenBonusTask ? numWinStreak : 0;
        set
        {
            numWinStreak = isOpenBonusTask ? value : 0;
            if (!isOpenBonusTask) return;
            canCollectBonusPrize |= value >= NumWinStreakTarget && !collectedBonusPrize;
            Save();
        }
    }

    public int NumWinGame { get => numWinGame; set => SetAndSave(ref numWinGame, value); }
    public bool CanCollectBonusPrize { get => canCollectBonusPrize; set => SetAndSave(ref canCollectBonusPrize, value); }

    public bool CollectedBonusPrize
    {
        get => collectedBonusPrize;
        set
        {
            collectedBonusPrize = value;
            canCollectBonusPrize &= !value;
            Save();
        }
    }

    /// <summary>Tasks that were claimed today.</summary>
    public int taskDoneCount { get => _taskDoneCount; set => SetAndSave(ref _taskDoneCount, value); }

    public List<TaskState> TaskStates { get => _taskStates; set => SetAndSave(ref _taskStates, value); }

    /// <summary>At least one for each task.</summary>
    public List<int> TaskProgresses
    {
        get
        {
            _taskProgresses ??= [];
            while (_taskProgresses.Count < Tasks?.Count) _taskProgresses.Add(0);
            return _taskProgresses;
        }
        set => SetAndSave(ref _taskProgresses, value);
    }

    /// <summary>The chest for the wins in a row.</summary>
    public PrizeItemData BonusPrize => new()
    {
        prizeID = PrizeID.WoodenChest,
        prizeState = PrizeState.Unclaim,
        prizeNum = 1,
        chestPrizes = FirebaseRemote.AllDailyTaskConfig?.finalChestRewards is { Count: > 0 } prizes
            ? prizes.GroupBy(prize => prize.itemID).ToDictionary(same => same.Key, same => same.Sum(prize => prize.number))
            : new() { [PrizeID.MagnetBooster] = 1, [PrizeID.HammerBooster] = 1 },
    };

    public bool IsJoined() => PlayerStatus.Instance.Level >= unlockLevel;

    /// <summary>All tasks of the day are claimed.</summary>
    public bool IsOpenBonusTask() => taskDoneCount >= Tasks?.Count;

    public TaskState GetTaskState(int index)
    {
        if (index >= _taskStates.Count) UpdateTaskState(index, TaskState.UnClaimable);
        return _taskStates[index];
    }

    public void UpdateTaskState(int index, TaskState state)
    {
        while (_taskStates.Count <= index) _taskStates.Add(TaskState.UnClaimable);
        _taskStates[index] = state;
        Save();
    }

    /// <summary>A task that reaches its target keeps its state: the popup makes it claimable.</summary>
    public void UpdateProgressForType(DailyTaskType type, int increaseAmount)
    {
        if (!IsJoined()) return;
        foreach (var (index, task) in (Tasks ?? []).Index())
        {
            if (task.taskType != type || GetTaskState(index) != TaskState.UnClaimable) continue;
            TaskProgresses[index] = Math.Min(TaskProgresses[index] + increaseAmount, task.target);
            Save();
        }
    }

    /// <summary>Something waits to be claimed.</summary>
    public bool CheckShowNoti()
    {
        return isOpenBonusTask ? canCollectBonusPrize : (Tasks ?? []).Where(IsPrizeWaiting).Any();

        bool IsPrizeWaiting(DailyTaskItemConfig task, int index) =>
            GetTaskState(index) == TaskState.Claimable || GetTaskState(index) != TaskState.Claimed && TaskProgresses[index] >= task.target;
    }

    public void OnSpendCoin(int amount) => UpdateProgressForType(DailyTaskType.SpendGold, amount);

    public void OnUseBooster(ItemID boosterID) => UpdateProgressForType(DailyTaskType.UseBooster, 1);

    protected override string NotiName() => Text("notification_tasks_name");

    public override void OnWinLevel(Result result)
    {
        NumWinGame++;
        NumWinStreak++;
        UpdateProgressForType(DailyTaskType.WinLevel, 1);
    }

    public override void OnLoseLevel() => NumWinStreak = 0;

    public override SeqAction? CreateGreeting() => UserAssistant.IsFeatureUnlocked(this) ? new DailyTaskPopupSeqAction(90) : null;

    public override void OnLoaded()
    {
        base.OnLoaded();
        activeID = LiveOpsID.DailyTask;
        if (!Runtime.Current.Http.IsReachable) RegisterNextDayTimer();
        Project.OnSpendCoin.AddOnce(OnSpendCoin);
        Project.OnBoosterUse.AddOnce(OnUseBooster);
    }

    public override void OnReplaced()
    {
        base.OnReplaced();
        Project.OnSpendCoin.Remove(OnSpendCoin);
        Project.OnBoosterUse.Remove(OnUseBooster);
        if (TimeTicker.Existing != null) TimeTicker.Unregister(NewDayTimerKey);
    }
}
