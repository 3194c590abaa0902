using Velkora.Engine.Drawing;
using Velkora.Engine.Objects;

namespace Velkora.Services.Ads;

/// <summary>An ad unit, which holds one ad at a time.</summary>
public abstract class AdUnit
{
    /// <summary>The ad network's ID for this unit. Must be set before the first load.</summary>
    public string Id { get; set; } = "";

    public Event<AdInfo> Loaded { get; } = new();
    public Event LoadFailed { get; } = new();
    public Event<AdInfo> Clicked { get; } = new();
    public Event<AdInfo> RevenuePaid { get; } = new();

    public abstract void Load();
}

/// <summary>An ad that covers the game. The events for reward and revenue may come before or after <see cref="Hidden"/>.</summary>
public abstract class FullScreenAd : AdUnit
{
    public Event<AdInfo> Displayed { get; } = new();
    public Event<AdInfo> DisplayFailed { get; } = new();
    public Event<AdInfo> RewardReceived { get; } = new();
    public Event<AdInfo> Hidden { get; } = new();

    public bool IsReady { get; protected set; }

    /// <summary>Shows the ad that is loaded, which uses it up.</summary>
    public abstract void Show(string? placement);
}

/// <summary>A banner along the lower edge of the screen.</summary>
public abstract class BannerAd : AdUnit
{
    /// <summary>The height at full width, in points.</summary>
    public abstract float Height { get; }

    public Color Background { get; set; }

    /// <summary>Whether the banner replaces its ad from time to time.</summary>
    public bool AutoRefresh { get; set; }

    public bool Exists { get; private set; }
    public bool IsShown { get; private set; }

    /// <summary>Raised when the banner is shown (true) or hidden (false).</summary>
    public Event<bool> Toggled { get; } = new();

    public void Create() => Exists = true;
    public void Show() => Toggle(Exists);
    public void Hide() => Toggle(false);

    public void Destroy()
    {
        Hide();
        Exists = false;
    }

    void Toggle(bool isShown)
    {
        if (IsShown != isShown) Toggled.Invoke(IsShown = isShown);
    }
}
