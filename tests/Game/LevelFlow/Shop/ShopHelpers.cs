using Velkora.Services.Analytics;
using Velkora.Services.Attribution;

namespace Velkora.Game.Tests.LevelFlow;

/// <summary>What the tests of ads and purchases need from the world around the game.</summary>
static class ShopHelpers
{
    public static RecordingAttribution Attribution => (RecordingAttribution)ExternalServices.Instance.Attribution;

    /// <summary>The player's coins, drills, brooms, magnets and hammers, and the minutes of unlimited lives.</summary>
    public static int[] Owned =>
    [
        PlayerStatus.Instance.Coin,
        .. Enumerable.Range((int)ItemID.DrillBooster, 4).Select(id => BoosterStatus.Instance[(ItemID)id]),
        (int)Math.Round(PlayerStatus.Instance.lifeInfo.infRemainTime / 60),
    ];

    public static int[] GainSince(int[] before) => [.. Owned.Zip(before, (now, then) => now - then)];

    public static RecordingAnalytics Analytics => (RecordingAnalytics)ExternalServices.Instance.Analytics;

    public static int Sent(string name) => Analytics.Events.Count(sent => sent.Name == name);

    /// <summary>Arranges a start with these rules for everybody at one placement, and none at the others.</summary>
    public static Action<HeadlessHost> WithAdRules(AdLocation id, string rules) =>
        host => host.SetRemote("CountryAdsConfig", $$"""{"c":[{"i":{{(int)id}},"d":[{"p":3,"e":true,{{rules}}}]}]}""");
}
