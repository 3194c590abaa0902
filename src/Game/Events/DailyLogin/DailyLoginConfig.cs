namespace Velkora.Game.Events;

/// <summary>The prizes for the seven days and for the golden chest, and the hours in which the golden chest can be claimed.</summary>
public sealed class DailyLoginConfig : RemoteAsset<DailyRewardConfigManager>
{
    public const string remoteConfig = nameof(DailyLoginConfig);

    public DailyRewardConfigManager configManager = new();

    public static DailyLoginConfig Instance => ResourceManager.Get<DailyLoginConfig>();

    protected override ref DailyRewardConfigManager Record => ref configManager;

    public bool IsRangeMode() => configManager.timeRanges.Count > 0;

    public bool CheckTimeInRange(DateTime time) => configManager.timeRanges.Exists(range => range.Contains(time));

    /// <summary>Returns the seven days, each with its current state for the player.</summary>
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

    /// <summary>The golden chest's contents.</summary>
    public DailyRewardConfig special = new();

    /// <summary>The hours when the golden chest can be claimed. If empty, one minute of each hour counts, such as 10:10 or 11:11.</summary>
    public List<TimeRange> timeRanges = [];

    public bool HasAllDays => rewards.Length >= DailyLoginStatus.DayCount;

    public IEnumerable<string> Faults() => HasAllDays ? [] : [$"rewards: there must be {DailyLoginStatus.DayCount}"];
}

/// <summary>A prize. If it has contents it is a chest, and <see cref="prizeID"/> only decides what the chest looks like.</summary>
public sealed class DailyRewardConfig : IChecked
{
    public PrizeID prizeID;
    public int prizeNum;
    public List<PrizeID> chestPrizeIDs = [];
    public List<int> chestPrizeCount = [];

    IEnumerable<PrizeData> Contents => chestPrizeIDs.Zip(chestPrizeCount, (id, count) => new PrizeData(id, count));

    /// <summary>Returns the chest's contents. If a prize is listed twice, the first amount counts.</summary>
    public Dictionary<PrizeID, int> ChestPrizes() => PrizeItemData.PrizeDataToDict([.. Contents.DistinctBy(prize => prize.itemID)]);

    public IEnumerable<string> Faults() =>
        chestPrizeIDs.Count != chestPrizeCount.Count ? ["chestPrizeCount: there must be one for each of chestPrizeIDs"]
        : chestPrizeIDs.Count > 0 ? PrizeRules.Faults(nameof(chestPrizeIDs), [.. Contents])
        : PrizeRules.Faults(nameof(prizeID), [new(prizeID, prizeNum)]);
}

/// <summary>A range of whole hours in the player's local time. The end hour is exclusive.</summary>
public sealed class TimeRange : IChecked
{
    public int startTime, endTime;

    public bool Contains(DateTime time) => startTime <= time.Hour && time.Hour < endTime;

    public IEnumerable<string> Faults() =>
        startTime >= 0 && startTime < endTime && endTime <= 24 ? [] : ["endTime: must be after startTime, and both from 0 to 24"];

    public override string ToString() => $"{startTime:D2}:00 - {endTime:D2}:00";
}

/// <summary>One day of the login streak, numbered from 1.</summary>
public sealed class DailyItemData : PrizeItemData
{
    public int dayNum;
}
