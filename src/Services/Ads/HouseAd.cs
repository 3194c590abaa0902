namespace Velkora.Services.Ads;

/// <summary>
/// The rules of a house ad: how long it lasts, when it can be closed, and whether its reward has been earned. The game draws
/// the ad once <see cref="FullScreenAd.Displayed"/> is raised, and passes on what the player does.
/// </summary>
public sealed class HouseAd(bool isRewarded) : FullScreenAd
{
    public const float Seconds = 12, SecondsBeforeSkip = 5;

    readonly Runtime runtime = Runtime.Current;
    string? placement;
    double? shownAt;

    public bool IsRewarded => isRewarded;
    public float SecondsLeft => Math.Max(0, Seconds - SecondsShown);

    /// <summary>How long the player is asked to watch: to the end for a reward, otherwise until the ad can be closed.</summary>
    public float RequiredSeconds => isRewarded ? Seconds : SecondsBeforeSkip;
    public float RequiredSecondsLeft => Math.Max(0, RequiredSeconds - SecondsShown);
    public bool CanClose => SecondsShown >= SecondsBeforeSkip;

    float SecondsShown => (float)(runtime.Clock.RealTime - shownAt ?? 0);
    AdInfo Info => HouseAds.Describe(this, isRewarded ? "REWARDED" : "INTER", placement);

    public override void Load() => runtime.MainThread.Post(() =>
    {
        IsReady = true;
        Loaded.Invoke(Info);
    });

    public override void Show(string? placement)
    {
        bool canShow = IsReady && shownAt == null;
        (IsReady, this.placement) = (false, placement);
        runtime.MainThread.Post(canShow ? Display : () => DisplayFailed.Invoke(Info));
    }

    public void Click()
    {
        if (shownAt != null) Clicked.Invoke(Info);
    }

    /// <summary>Closes the ad, if that is allowed yet. The reward is only given now, so that the player sees its effect.</summary>
    public void Close()
    {
        if (!CanClose) return;
        bool hasEarned = isRewarded && SecondsLeft == 0;
        shownAt = null;
        if (hasEarned) runtime.Log.Guard(() => RewardReceived.Invoke(Info));
        Hidden.Invoke(Info);
    }

    void Display()
    {
        shownAt = runtime.Clock.RealTime;
        Displayed.Invoke(Info);
    }
}
