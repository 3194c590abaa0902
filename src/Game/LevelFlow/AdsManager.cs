namespace Velkora.Game.LevelFlow;

/// <summary>Shows ads. There are none yet, so no banner ever takes room.</summary>
public sealed class AdsManager : Singleton<AdsManager>
{
    /// <summary>A banner appeared (true) or went away.</summary>
    public Event<bool> OnBannerToggle { get; } = new();

    /// <summary>A banner is shown.</summary>
    public bool isShowingBanner => false;

    /// <summary>The banner's height, as a share of the window's.</summary>
    public float bannerToScreenRatio;

    /// <summary>The seconds in which the screen makes room for it.</summary>
    public float scaleUITime = 0.3f;
}
