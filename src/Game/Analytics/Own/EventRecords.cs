namespace Velkora.Game.Analytics;

// What every own event carries, by the names that the collector gets.
sealed record DeviceInfo(
    string city, string state, string country, string language, string platform, string os_version, string model_name, string app_version);

/// <param name="c_iap">Purchases, with all their dollars in <paramref name="ltv_iap"/>.</param>
/// <param name="c_rwd">Ads watched for a reward.</param>
/// <param name="c_inter">Ads between two levels.</param>
sealed record BasicInfo(
    long user_id, int level, int play, string level_name, int c_iap, double ltv_iap, int c_rwd, int c_inter, double ltv_ads, int coin);

/// <summary>Lives, drills, brooms and magnets.</summary>
sealed record Inventory(int lf, int dr, int bl, int mg);
