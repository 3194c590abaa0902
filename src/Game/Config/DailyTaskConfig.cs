namespace Velkora.Game.Config;

public enum DailyTaskType { WinLevel, UseBooster, SpendGold }

/// <summary>The tasks for each day, and the rewards for them.</summary>
public sealed class DailyTaskConfig : RemoteAsset<DailyTaskConfigContent>
{
    public DailyTaskConfigContent allDailyTaskConfig = new();

    public static DailyTaskConfig Instance => ResourceManager.Get<DailyTaskConfig>();

    public DailyTaskConfigContent AllDailyTaskConfig => allDailyTaskConfig;

    protected override ref DailyTaskConfigContent Record => ref allDailyTaskConfig;
}

public sealed class DailyTaskConfigContent : IChecked
{
    /// <summary>The number of tasks, which is limited by the rows in the popup.</summary>
    public const int TaskCount = 3;

    public List<DailyTaskItemConfig> tasks = [];

    /// <summary>How many levels the player has to win in a row to get the chest, once all tasks are done.</summary>
    public int bonusTaskTarget;

    public List<PrizeData> finalChestRewards = [];

    public IEnumerable<string> Faults()
    {
        if (tasks.Count != TaskCount) yield return $"tasks: there must be {TaskCount}";
        if (tasks.Exists(task => task.target < 1)) yield return "tasks: each needs a target of 1 at least";
        if (bonusTaskTarget < 1) yield return "bonusTaskTarget: it must be 1 at least";
        foreach (string fault in PrizeRules.Faults(nameof(finalChestRewards), finalChestRewards)) yield return fault;
    }
}

public sealed class DailyTaskItemConfig
{
    public DailyTaskType taskType;
    public int target, rewardCoin;
}
