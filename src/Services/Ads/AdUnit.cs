using Velkora.Engine.Drawing;
using Velkora.Engine.Objects;

namespace Velkora.Services.Ads;

/// <summary>A place for one ad at a time.</summary>
public abstract class AdUnit
{
    /// <summary>What the network knows it by. It is set before the first load.</summary>
    public string Id { get; set; } = "";

    public Event<AdInfo> Loaded { get; } = new();
    public Event LoadFailed { get; } = new();
    public Event<AdInfo> Clicked { get; } = new();
    public Event<AdInfo> RevenuePaid { get; } = new();

    public abstract void Load();
}

/// <summary>An ad that covers the game. Reward and revenue may be told before or after <see cref="Hidden"/>.</summary>
public abstract class FullScreenAd : AdUnit
{
    public Event<AdInfo> Displayed { get; } = new();
    public Event<AdInfo> DisplayFailed { get; } = new();
    public Event<AdInfo> RewardReceived { get; } = new();
    public Event<AdInfo> Hidden { get; } = new();

    public bool IsReady { get; protected set; }

    /// <summary>Uses up the ad that is loaded.</summary>
    public abstract void Show(string? placement);
}

/// <summary>A strip along the lower edge.</summary>
public abstract class BannerAd : AdUnit
{
    /// <summary>At the full width, in points.</summary>
    public abstract float Height { get; }

    public Color Background { get; set; }

    /// <summary>It changes its ad by itself from time to time.</summary>
    public bool AutoRefresh { get; set; }

    public bool Exists { get; private set; }
    public bool IsShown { get; private set; }

    /// <summary>It has come (true) or gone.</summary>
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
