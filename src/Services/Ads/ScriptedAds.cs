namespace Velkora.Services.Ads;

/// <summary>An ad network controlled by a test. By default, it has rewarded ads and a banner, but no interstitials.</summary>
public sealed class ScriptedAds : IAdNetwork
{
    public string Platform => "scripted";
    public ScriptedAd Rewarded { get; } = new("REWARDED") { Fills = true };
    public ScriptedAd Interstitial { get; } = new("INTER");
    public ScriptedBanner Banner { get; } = new();
    public AdViewer? Viewer { get; private set; }

    FullScreenAd IAdNetwork.Rewarded => Rewarded;
    FullScreenAd IAdNetwork.Interstitial => Interstitial;
    BannerAd IAdNetwork.Banner => Banner;

    public void Start(AdViewer viewer, Action done)
    {
        Viewer = viewer;
        done();
    }
}

/// <summary>
/// A full-screen ad controlled by a test. To raise its events in a different
/// order than its methods do, invoke them with <see cref="Info"/>.
/// </summary>
public sealed class ScriptedAd(string format) : FullScreenAd
{
    public const double Revenue = 0.01;

    bool isLoading;
    string? placement;

    /// <summary>Whether loading succeeds immediately. If not, it waits until this is set or <see cref="FailToLoad"/> is called.</summary>
    public bool Fills
    {
        get;
        set
        {
            field = value;
            Fill();
        }
    }

    /// <summary>Whether the game has asked to show the ad, and is still waiting for it.</summary>
    public bool IsShowRequested { get; private set; }

    public int Loads { get; private set; }
    public AdInfo Info => new("script", Id, format, placement ?? "", Revenue, "exact");

    public override void Load()
    {
        Loads++;
        (isLoading, IsReady) = (true, false);
        Fill();
    }

    public override void Show(string? placement) => (IsReady, IsShowRequested, this.placement) = (false, true, placement);

    public void FailToLoad()
    {
        isLoading = false;
        LoadFailed.Invoke();
    }

    public void FailToDisplay() => DisplayFailed.Invoke(Answer());

    public void Display()
    {
        Displayed.Invoke(Answer());
        RevenuePaid.Invoke(Info);
    }

    /// <summary>Simulates a player who watches the ad to its end.</summary>
    public void Watch()
    {
        Display();
        RewardReceived.Invoke(Info);
        Hidden.Invoke(Info);
    }

    /// <summary>Simulates a player who closes the ad before the reward.</summary>
    public void Skip()
    {
        Display();
        Hidden.Invoke(Info);
    }

    AdInfo Answer()
    {
        if (!IsShowRequested) throw new InvalidOperationException("The game hasn't asked for an ad.");
        IsShowRequested = false;
        return Info;
    }

    void Fill()
    {
        if (!Fills || !isLoading) return;
        (isLoading, IsReady) = (false, true);
        Loaded.Invoke(Info);
    }
}

public sealed class ScriptedBanner : BannerAd
{
    public override float Height => 75;

    public override void Load() => Runtime.Current.MainThread.Post(() => Loaded.Invoke(new("script", Id, "BANNER", "", 0, "exact")));
}
