namespace Velkora.Services.Notifications;

/// <summary>Plays the desktop, and keeps account of what it shows.</summary>
public sealed class RecordingNotifications : NotificationScheduler
{
    readonly List<Notification> shown = [];

    /// <summary>All that have come up to now and were not dismissed, the oldest first.</summary>
    public IReadOnlyList<Notification> Shown
    {
        get
        {
            DeliverDue();
            return shown;
        }
    }

    public override void Dismiss(int id) => shown.RemoveAll(notification => notification.Id == id);

    public override void DismissAll() => shown.Clear();

    protected override void Show(Notification notification) => shown.Add(notification);
}
