using Velkora.Engine.Drawing;

namespace Velkora.Services.Notifications;

/// <summary>
/// Shows notifications on the desktop, all with the same icon and without channels or badges. A minimised game runs no frames,
/// so a timer checks what is due.
/// </summary>
/// <param name="iconName">The name of one of the game's pictures.</param>
public sealed class DesktopNotifications(string iconName) : NotificationScheduler
{
    static readonly TimeSpan checkInterval = TimeSpan.FromSeconds(1);

    readonly Lock gate = new();

    /// <summary>The desktop's own numbers for the notifications that it shows, by their IDs. Only queued calls may access this.</summary>
    readonly Dictionary<int, uint> shown = [];

    Task pendingCalls = Task.CompletedTask;
    Timer? timer;
    byte[] icon = [];

    public override void Schedule(Notification notification)
    {
        if (timer == null)
        {
            using var png = Runtime.Get<Pictures>()[iconName].Image(128).Encode();
            icon = png.ToArray();
            timer = new(_ => DeliverDue(), null, checkInterval, checkInterval);
        }
        base.Schedule(notification);
    }

    public override void Dismiss(int id) => Enqueue(() => Remove(id));

    public override void DismissAll() => Enqueue(() => shown.Keys.ToList().ForEach(Remove));

    public override void Dispose()
    {
        timer?.Dispose();
        base.Dispose();
    }

    protected override void Show(Notification notification) => Enqueue(() =>
    {
        int id = notification.Id!.Value;
        Remove(id);
        if (SystemNotifications.Show(notification.Title, notification.Body, icon) is not 0 and var number) shown[id] = number;
        else Runtime.MainThread.Post(() => Runtime.Log.Warning("This system can't show notifications"));
    });

    void Remove(int id)
    {
        if (shown.Remove(id, out uint number)) SystemNotifications.Remove(number);
    }

    /// <summary>Queues a call to the desktop. Calls may be slow, so they run on another thread, one after the other.</summary>
    void Enqueue(Action call)
    {
        lock (gate) pendingCalls = pendingCalls.ContinueWith(_ => Runtime.Log.Guard(call));
    }
}
