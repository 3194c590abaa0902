namespace Velkora.Game.Config;

public enum DailyTaskType { WinLevel, UseBooster, SpendGold }

/// <summary>What there is to do each day, and what for.</summary>
public sealed class DailyTaskConfig : RemoteAsset<DailyTaskConfigContent>
{
    public DailyTaskConfigContent allDailyTaskConfig = new();

    public static DailyTaskConfig Instance => ResourceManager.Get<DailyTaskConfig>();

    public DailyTaskConfigContent AllDailyTaskConfig => allDailyTaskConfig;

    protected override ref DailyTaskConfigContent Record => ref allDailyTaskConfig;
}

public sealed class DailyTaskConfigContent
{
    public List<DailyTaskItemConfig> tasks = [];

    /// <summary>Levels to win in a row, once the tasks are done, for the chest.</summary>
    public int bonusTaskTarget;

    public List<PrizeData> finalChestRewards = [];
}

public sealed class DailyTaskItemConfig
{
    public DailyTaskType taskType;
    public int target, rewardCoin;
}
