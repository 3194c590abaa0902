namespace Velkora.Services.Ads;

/// <summary>An ad network. All its callbacks and events come on the game's own thread.</summary>
public interface IAdNetwork
{
    /// <summary>The network's name in analytics.</summary>
    string Platform { get; }

    FullScreenAd Rewarded { get; }
    FullScreenAd Interstitial { get; }
    BannerAd Banner { get; }

    /// <summary>Starts the network. No ad can be loaded before it has called back.</summary>
    void Start(AdViewer viewer, Action done);
}

/// <summary>The user who sees the ads, with their privacy choices.</summary>
public sealed record AdViewer(string UserId, bool HasConsented, bool DoNotSell);

/// <summary>What the network reports about an ad.</summary>
/// <param name="Revenue">The revenue in US dollars.</param>
public sealed record AdInfo(string NetworkName, string UnitId, string Format, string Placement, double Revenue, string RevenuePrecision);
