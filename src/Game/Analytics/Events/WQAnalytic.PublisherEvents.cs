namespace Velkora.Game.Analytics;

// The events for the publisher. They are short, always sent, and about levels, ads, boosters, coins and purchases.
public sealed partial class WQAnalytic
{
    static (string, object?) Level => ("level", $"{PlayerStatus.Instance.Level}");
    internal static (string, object?) HardScore => ("hard_score", PlayerStatus.Instance.DifficultySegment);

    /// <summary>Does nothing, because the publisher no longer needs this event.</summary>
    public static void LogZEKLevelStart() { }

    /// <param name="playDur">The seconds since the level started.</param>
    public static void LogZEKLevelComplete(int playDur) => SendPlain("level_complete", Level, ("duration", playDur), HardScore);

    /// <param name="dp_lose">The number of screws left on the model.</param>
    public static void LogZEKLevelFail(int playDur, int dp_lose) =>
        SendPlain("level_fail", Level, ("duration", playDur), ("remaining_block", dp_lose), HardScore);

    public static void LogZEKAdsRewardClick(string placement) => SendPlain("ads_reward_click", ("place", placement), Level);
    public static void LogZEKAdsRewardComplete(string placement) => SendPlain("ads_reward_complete", ("place", placement), Level);
    public static void LogZEKAdsRewardFail(string placement) => SendPlain("ads_reward_fail", ("place", placement), Level);
    public static void LogZEKAdsInterClick(string placement) => SendPlain("ad_inter_click", ("place", placement), Level);
    public static void LogZEKAdsInterComplete(string placement) => SendPlain("ad_inter_show", ("place", placement), Level);
    public static void LogZEKAdsInterFail(string placement) => SendPlain("ad_inter_fail", ("place", placement), Level);

    public static void LogZEKBoosterEarned(GamePlacement placement, ItemID boosterID, int boosterCount) =>
        SendPlain("booster_earn", ("place", placement), ("booster", boosterID), Level, ("value", boosterCount));

    /// <param name="isRevive">Whether the booster was used to continue a lost level.</param>
    public static void LogZEKBoosterSpent(ItemID boosterID, bool isRevive) =>
        SendPlain("booster_spend", ("booster", boosterID), Level, ("place", isRevive ? "Revive" : "InGame"));

    public static void LogZEKCoinEarn(GamePlacement placement, int value) =>
        SendPlain("coins_earn", ("place", placement), ("value", value), Level);

    public static void LogZEKCoinSpend(GamePlacement placement, int value, ItemID boosterID = ItemID.None) =>
        SendPlain("coins_spend", ("place", boosterID == ItemID.None ? $"{placement}" : $"{placement}{boosterID}"), ("value", value), Level);

    /// <summary>
    /// Reports a successful purchase. The player's first one is also reported as a second event, with the seconds since they started
    /// their first level.
    /// </summary>
    public static void LogZEKiapPurchase(ItemID packID, string packName, PurchaseLocation location, string price)
    {
        try
        {
            SendPlain("iapPurchased_confirmed",
                ("pack_ID", packID), ("packName", packName), ("location", location), Level, ("price", price));
            var player = PlayerStatus.Instance;
            if (player.FirstPurchased) return;
            long seconds = (long)Math.Round((AsynDateTime.GoogleNow - player.FirstPlay).TotalSeconds);
            SendPlain("iap_firstpurchased", ("duration", $"{seconds}"), ("pack_ID", packID), Level, ("price", price));
            player.FirstPurchased = true;
        }
        catch (Exception) { Error("WQAnalytic LogZEKiapPurchase"); }
    }

    /// <summary>Reports the player's progress, and their group of levels whenever a new group of 5, 10, 20 or 50 levels begins.</summary>
    public static void SetUserPropertiesOnWin()
    {
        int level = PlayerStatus.Instance.Level;
        SetUserProperties(nameof(ZEKUserProperties.Level), $"{level}");
        SetUserProperties(nameof(ZEKUserProperties.winstreak), PlayerStatus.Instance.WinStreak);
        foreach (int size in (ReadOnlySpan<int>)[5, 10, 20, 50])
            if (level % size == 1) SetUserProperties($"group_{size}", $"{level}-{level + size - 1}");
    }

    public static void SetUserPropertiesOnNewDay(int day) => SetUserProperties(nameof(ZEKUserProperties.Retention_day), $"{day}");
}
