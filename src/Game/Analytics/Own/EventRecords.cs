namespace Velkora.Game.Analytics;

// The data in each of the game's own events. The names are those that the collector expects.
sealed record DeviceInfo(
    string city, string state, string country, string language, string platform, string os_version, string model_name, string app_version);

/// <param name="c_iap">The number of purchases. <paramref name="ltv_iap"/> is their total in dollars.</param>
/// <param name="c_rwd">The number of rewarded ads watched.</param>
/// <param name="c_inter">The number of interstitials seen.</param>
sealed record BasicInfo(
    long user_id, int level, int play, string level_name, int c_iap, double ltv_iap, int c_rwd, int c_inter, double ltv_ads, int coin);

/// <summary>The player's lives, drills, brooms and magnets.</summary>
sealed record Inventory(int lf, int dr, int bl, int mg);
