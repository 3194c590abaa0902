using Velkora.Services.Analytics;
using Velkora.Services.Haptics;
using Velkora.Services.Push;
using Velkora.Services.Remote;

namespace Velkora.Services;

/// <summary>All that the game asks of others. A local form does the work until the program or a test sets another.</summary>
public sealed class OutsideServices
{
    public static OutsideServices Instance => Runtime.Current.Get<OutsideServices>();

    public IAnalyticsSink Analytics
    {
        get => field ??= Runtime.Current.DataFolder is { } folder ? new EventFile(folder) : new RecordingAnalytics();
        set;
    }

    public IHaptics Haptics { get => field ??= new DesktopHaptics(); set; }
    public PushMessages Push { get; } = new();
    public IRemoteValues RemoteValues { get => field ??= new LocalRemoteValues(); set; }
}
