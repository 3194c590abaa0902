namespace Velkora.Services.Notifications;

/// <summary>Holds notifications until they are due, and shows them if the game is in the background then. They end with the run.</summary>
public abstract class NotificationScheduler : IDisposable
{
    /// <summary>The game and this scheduler read different clocks, which may differ by so much about one moment.</summary>
    static readonly TimeSpan leeway = TimeSpan.FromSeconds(2);

    readonly Lock gate = new();
    readonly List<Notification> waiting = [];
    bool isInFront = true;

    /// <summary>One has fallen due while the game is in front. Raised on the game's own thread.</summary>
    public event Action<Notification>? Received;

    /// <summary>The first is for notifications that name none.</summary>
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
    /// It is too late for one that is due. Without the focus the game plays on, and takes back "your lives are full" at the very
    /// moment when they are.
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

    /// <summary>Takes one that is shown off the screen.</summary>
    public abstract void Dismiss(int id);

    public abstract void DismissAll();

    public void OnForeground() => SetForeground(toFront: true);

    public void OnBackground() => SetForeground(toFront: false);

    public virtual void Dispose() => CancelAll();

    /// <summary>Any thread may call it.</summary>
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

    /// <summary>Must return at once.</summary>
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
