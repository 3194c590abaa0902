namespace Velkora.Services.Ads;

/// <summary>The game's ads for itself. They are always available, earn nothing and don't share anything about the player.</summary>
public sealed class HouseAds : IAdNetwork
{
    public string Platform => "house";
    public HouseAd Rewarded { get; } = new(isRewarded: true);
    public HouseAd Interstitial { get; } = new(isRewarded: false);
    public HouseBanner Banner { get; } = new();

    FullScreenAd IAdNetwork.Rewarded => Rewarded;
    FullScreenAd IAdNetwork.Interstitial => Interstitial;
    BannerAd IAdNetwork.Banner => Banner;

    public void Start(AdViewer viewer, Action done) => Runtime.Current.MainThread.Post(done);

    internal static AdInfo Describe(AdUnit unit, string format, string? placement = null) =>
        new("house", unit.Id, format, placement ?? "", Revenue: 0, "exact");
}

public sealed class HouseBanner : BannerAd
{
    public const float UnitsHigh = 150;

    public override float Height => UnitsHigh * Runtime.Current.Screen.PointsPerUnit;

    AdInfo Info => HouseAds.Describe(this, "BANNER");

    public override void Load() => Runtime.Current.MainThread.Post(() => Loaded.Invoke(Info));

    public void Click() => Clicked.Invoke(Info);
}
