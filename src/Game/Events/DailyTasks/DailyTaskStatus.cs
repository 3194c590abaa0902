namespace Velkora.Game.Events;

/// <summary>The state of a daily task. The numbers are saved and synced. If two devices disagree, the higher number wins.</summary>
public enum TaskState { Claimable, UnClaimable, Claimed }

/// <summary>
/// The player's progress in the day's tasks, and in the win streak that follows them. Unlike other events it has no rounds: once
/// unlocked, it is always open, and it starts again at midnight.
/// </summary>
public sealed partial class DailyTaskStatus() : EventStatus(LiveOpsID.DailyTask, unlockLevel: 11)
{
    /// <summary>The source of a bonus chest that is claimed through <see cref="RewardInfoPopup"/> itself.</summary>
    public const string BonusSource = "BonusPrize";

    const int DefaultStreakTarget = 7;

    /// <summary>The levels won today, and those won in a row since the bonus task was unlocked.</summary>
    public int numWinGame, numWinStreak;

    public bool canCollectBonusPrize, collectedBonusPrize;

    [Stored] bool _isOpenBonusTask;
    [Stored] int _taskDoneCount;
    [Stored] List<int>? _taskProgresses = [];
    [Stored] List<TaskState> _taskStates = [];

    public static DailyTaskStatus Instance => SecuredDataSave<DailyTaskStatus>.Instance;

    /// <summary>The day's tasks, in the order of their rows. Null if there is no configuration.</summary>
    public static List<DailyTaskItemConfig>? Tasks => FirebaseRemote.AllDailyTaskConfig?.tasks;

    public int NumWinStreakTarget => FirebaseRemote.AllDailyTaskConfig?.bonusTaskTarget ?? DefaultStreakTarget;

    /// <summary>Whether wins count towards the bonus chest. Turning this on resets the win streak.</summary>
    public bool isOpenBonusTask
    {
        get => _isOpenBonusTask;
        set
        {
            if (SetAndSave(ref _isOpenBonusTask, value) && value)
                (numWinStreak, canCollectBonusPrize, collectedBonusPrize) = (0, false, false);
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

    /// <summary>The number of tasks claimed today.</summary>
    public int taskDoneCount { get => _taskDoneCount; set => SetAndSave(ref _taskDoneCount, value); }

    public List<TaskState> TaskStates { get => _taskStates; set => SetAndSave(ref _taskStates, value); }

    /// <summary>The progress of each task. There is at least one entry for every task.</summary>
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

    /// <summary>The bonus chest for a win streak.</summary>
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

    /// <summary>Returns whether all of the day's tasks have been claimed.</summary>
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

    /// <summary>Adds progress to all unfinished tasks of a type. The popup then makes those that reached their target claimable.</summary>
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

    /// <summary>Returns whether anything is waiting to be claimed.</summary>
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
