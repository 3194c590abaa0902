namespace Velkora.Game.Events;

/// <summary>What the seven days and the golden chest give, and when that may be taken.</summary>
public sealed class DailyLoginConfig : RemoteAsset<DailyRewardConfigManager>
{
    public const string remoteConfig = nameof(DailyLoginConfig);

    public DailyRewardConfigManager configManager = new();

    public static DailyLoginConfig Instance => ResourceManager.Get<DailyLoginConfig>();

    protected override ref DailyRewardConfigManager Record => ref configManager;

    public bool IsRangeMode() => configManager.timeRanges.Count > 0;

    public bool CheckTimeInRange(DateTime time) => configManager.timeRanges.Exists(range => range.Contains(time));

    /// <summary>The seven days, each as it stands for the player.</summary>
    public DailyItemData[] GetRewards() =>
    [
        .. configManager.rewards.Take(DailyLoginStatus.DayCount).Select((reward, day) => new DailyItemData
        {
            dayNum = day + 1,
            prizeID = reward.prizeID,
            prizeNum = reward.prizeNum,
            chestPrizes = reward.ChestPrizes(),
            prizeState = DailyLoginStatus.Instance.GetState(day),
        }),
    ];

    public PrizeItemData GetSpecialReward() =>
        new() { prizeID = PrizeID.Chest, prizeNum = 1, chestPrizes = configManager.special.ChestPrizes() };
}

public sealed class DailyRewardConfigManager : IChecked
{
    public DailyRewardConfig[] rewards = [];

    /// <summary>The golden chest.</summary>
    public DailyRewardConfig special = new();

    /// <summary>The golden hours. Without any, each hour has one golden minute: 10:10, 11:11.</summary>
    public List<TimeRange> timeRanges = [];

    public bool HasAllDays => rewards.Length >= DailyLoginStatus.DayCount;

    public IEnumerable<string> Faults() => HasAllDays ? [] : [$"rewards: there must be {DailyLoginStatus.DayCount}"];
}

/// <summary>A prize. With contents it is a chest, and its own id only says how that looks.</summary>
public sealed class DailyRewardConfig : IChecked
{
    public PrizeID prizeID;
    public int prizeNum;
    public List<PrizeID> chestPrizeIDs = [];
    public List<int> chestPrizeCount = [];

    IEnumerable<PrizeData> Contents => chestPrizeIDs.Zip(chestPrizeCount, (id, count) => new PrizeData(id, count));

    /// <summary>Of a prize that comes twice, the first amount holds.</summary>
    public Dictionary<PrizeID, int> ChestPrizes() => PrizeItemData.PrizeDataToDict([.. Contents.DistinctBy(prize => prize.itemID)]);

    public IEnumerable<string> Faults() =>
        chestPrizeIDs.Count != chestPrizeCount.Count ? ["chestPrizeCount: there must be one for each of chestPrizeIDs"]
        : chestPrizeIDs.Count > 0 ? PrizeRules.Faults(nameof(chestPrizeIDs), [.. Contents])
        : PrizeRules.Faults(nameof(prizeID), [new(prizeID, prizeNum)]);
}

/// <summary>Whole hours of the player's own day. The last one isn't a part of it.</summary>
public sealed class TimeRange : IChecked
{
    public int startTime, endTime;

    public bool Contains(DateTime time) => startTime <= time.Hour && time.Hour < endTime;

    public IEnumerable<string> Faults() =>
        startTime >= 0 && startTime < endTime && endTime <= 24 ? [] : ["endTime: the hours hold no time"];

    public override string ToString() => $"{startTime:D2}:00 - {endTime:D2}:00";
}

/// <summary>One day of the streak, counted from 1.</summary>
public sealed class DailyItemData : PrizeItemData
{
    public int dayNum;
}
