namespace Velkora.Services.Notifications;

/// <summary>Simulates a desktop, and records what it shows.</summary>
public sealed class RecordingNotifications : NotificationScheduler
{
    readonly List<Notification> shown = [];

    /// <summary>All notifications that have been shown so far and weren't dismissed, oldest first.</summary>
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
