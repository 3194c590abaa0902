namespace Velkora.Services.Ads;

/// <summary>Brings the ads. All its answers come on the game's own thread.</summary>
public interface IAdNetwork
{
    /// <summary>Its name in the statistics.</summary>
    string Platform { get; }

    FullScreenAd Rewarded { get; }
    FullScreenAd Interstitial { get; }
    BannerAd Banner { get; }

    /// <summary>Nothing can be loaded before it has called back.</summary>
    void Start(AdViewer viewer, Action done);
}

/// <summary>Who sees the ads, and what may be done with that knowledge.</summary>
public sealed record AdViewer(string UserId, bool HasConsented, bool DoNotSell);

/// <summary>What the network says of an ad.</summary>
/// <param name="Revenue">In US dollars.</param>
public sealed record AdInfo(string NetworkName, string UnitId, string Format, string Placement, double Revenue, string RevenuePrecision);
