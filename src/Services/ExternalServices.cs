using Velkora.Services.Ads;
using Velkora.Services.Analytics;
using Velkora.Services.Attribution;
using Velkora.Services.Haptics;
using Velkora.Services.Links;
using Velkora.Services.Notifications;
using Velkora.Services.Push;
using Velkora.Services.Remote;
using Velkora.Services.Review;
using Velkora.Services.Store;

namespace Velkora.Services;

/// <summary>All external services that the game uses. Each has a local implementation, unless the program or a test sets another.</summary>
public sealed class ExternalServices
{
    public static ExternalServices Instance => Runtime.Current.Get<ExternalServices>();

    public IAdNetwork Ads { get => field ??= new HouseAds(); set; }
    public IStore Store { get => field ??= new TestStore(); set; }
    public ILinks Links { get => field ??= new DesktopLinks(); set; }

    public IAttribution Attribution
    {
        get => field ??= Runtime.Current.DataFolder is { } folder ? new AttributionFile(folder) : new RecordingAttribution();
        set;
    }

    public IAnalyticsSink Analytics
    {
        get => field ??= Runtime.Current.DataFolder is { } folder ? new EventFile(folder) : new RecordingAnalytics();
        set;
    }

    public IHaptics Haptics { get => field ??= new DesktopHaptics(); set; }
    public NotificationScheduler Notifications { get => field ??= new RecordingNotifications(); set; }
    public PushMessages Push { get; } = new();
    public IRemoteValues RemoteValues { get => field ??= new LocalRemoteValues(); set; }
    public IReviewClient Review { get => field ??= new DesktopReview(); set; }
}
