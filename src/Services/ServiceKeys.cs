namespace Velkora.Services;

/// <summary>
/// The keys and IDs by which external services know this game. They come from
/// environment variables, so that none of the game's files contain them.
/// </summary>
public static class ServiceKeys
{
    public static string RewardedUnit => Read("VELKORA_AD_UNIT_REWARDED", "house-rewarded");
    public static string InterstitialUnit => Read("VELKORA_AD_UNIT_INTERSTITIAL", "house-interstitial");
    public static string BannerUnit => Read("VELKORA_AD_UNIT_BANNER", "house-banner");
    public static string AttributionKey => Read("VELKORA_ATTRIBUTION_KEY", "");
    public static string AttributionApp => Read("VELKORA_ATTRIBUTION_APP", "velkora");

    static string Read(string name, string fallback) => Environment.GetEnvironmentVariable(name) ?? fallback;
}
