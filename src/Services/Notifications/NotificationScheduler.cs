namespace Velkora.Services.Notifications;

/// <summary>
/// Holds notifications until they are due, and shows them if the game
/// is in the background at that time. They are lost when the game ends.
/// </summary>
public abstract class NotificationScheduler : IDisposable
{
    /// <summary>How far the clocks of the game and of this scheduler may differ.</summary>
    static readonly TimeSpan leeway = TimeSpan.FromSeconds(2);

    readonly Lock gate = new();
    readonly List<Notification> waiting = [];
    bool isInFront = true;

    /// <summary>Raised on the game's own thread when a notification falls due while the game is in the foreground.</summary>
    public event Action<Notification>? Received;

    /// <summary>The available channels. The first one is for notifications that don't name any.</summary>
    public List<NotificationChannel> Channels { get; } = [];

    protected Runtime Runtime { get; } = Runtime.Current;

    public virtual void Schedule(Notification notification)
    {
        lock (gate)
        {
            notification.Id ??= waiting.Select(other => other.Id).Append(0).Max() + 1;
            if (notification.Channel == "" && Channels.Count > 0) notification.Channel = Channels[0].Id;
            notification.Scheduled = true;
            waiting.RemoveAll(other => other.Id == notification.Id);
            waiting.Add(notification);
        }
        DeliverDue();
    }

    /// <summary>
    /// Cancels a notification. In the background, one that is already due is shown instead: the game continues to run without the
    /// focus, and would otherwise cancel "your lives are full" at the very moment when they are.
    /// </summary>
    public void Cancel(int id)
    {
        lock (gate)
        {
            if (!isInFront) DeliverDue(leeway);
            waiting.RemoveAll(notification => notification.Id == id);
        }
    }

    public void CancelAll()
    {
        lock (gate) waiting.Clear();
    }

    /// <summary>Removes a notification that is being shown.</summary>
    public abstract void Dismiss(int id);

    public abstract void DismissAll();

    public void OnForeground() => SetForeground(toFront: true);

    public void OnBackground() => SetForeground(toFront: false);

    public virtual void Dispose() => CancelAll();

    /// <summary>Delivers all notifications that are due. Can be called on any thread.</summary>
    protected void DeliverDue(TimeSpan early = default)
    {
        lock (gate)
        {
            var now = Runtime.Device.UtcNow + early;
            foreach (var due in waiting.Where(one => !(one.DeliveryTime > now)).OrderBy(one => one.DeliveryTime).ToArray())
            {
                waiting.Remove(due);
                if (isInFront) Runtime.MainThread.Post(() => Received?.Invoke(due));
                else Show(due);
            }
        }
    }

    /// <summary>Shows a notification. Must return immediately.</summary>
    protected abstract void Show(Notification notification);

    void SetForeground(bool toFront)
    {
        lock (gate)
        {
            DeliverDue();
            isInFront = toFront;
        }
    }
}
