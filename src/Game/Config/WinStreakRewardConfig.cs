namespace Velkora.Game.Config;

/// <summary>
/// The rewards for winning several levels in a row: two steps with coins, then one with a booster at the start of each level.
/// </summary>
public sealed class WinStreakRewardConfig : IChecked
{
    /// <summary>The last step of the bar. Longer streaks stay there.</summary>
    public const int TopStep = 6;

    /// <summary>The steps of the reward, from the shortest streak to the longest.</summary>
    public List<RewardStreak> RewardStreaks = [];

    public static WinStreakRewardConfig Instance => ResourceManager.Get<WinStreakRewardConfig>();

    public int MaxStreak => RewardStreaks.LastOrDefault()?.streak ?? 0;

    /// <summary>Returns the index of the step that a streak has reached, or -1 below the first one.</summary>
    public int GetIndexByStreak(int streak) => RewardStreaks.FindLastIndex(step => step.streak <= streak);

    public (ItemID Item, int Amount) GetRewardByStreak(int streak) =>
        RewardStreaks.ElementAtOrDefault(GetIndexByStreak(streak)) is { } step ? (step.rewardItem, step.number) : (ItemID.None, 0);

    public ItemID GetLastRewardStreak() => RewardStreaks.LastOrDefault()?.rewardItem ?? ItemID.None;

    public IEnumerable<string> Faults()
    {
        if (RewardStreaks is not [{ rewardItem: ItemID.Coin }, { rewardItem: ItemID.Coin }, _])
            yield return "there must be two steps of coins and one of a booster";
        if (GetLastRewardStreak() is not (ItemID.DrillBooster or ItemID.MagnetBooster or ItemID.HammerBooster))
            yield return "the last step must be a booster that can be used before the first move";
        foreach (var (before, step) in RewardStreaks.Zip(RewardStreaks.Skip(1)))
            if (step.streak <= before.streak) yield return "Chú ý xếp streak theo thứ tự từ nhỏ đến lớn (the streaks must ascend)";
        if (RewardStreaks.Exists(step => step.streak is < 1 or > TopStep)) yield return $"the bar has only the steps 1 to {TopStep}";
    }
}

public sealed class RewardStreak
{
    /// <summary>The number of wins in a row from which this reward applies.</summary>
    public int streak;

    public ItemID rewardItem;
    public int number;
}
