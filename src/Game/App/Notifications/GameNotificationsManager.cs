using Velkora.Services.Notifications;

namespace Velkora.Game.App;

/// <summary>
/// Sends reminders to players who have left the game. This part manages the queue and limits the number per day. The reminders
/// themselves are in GameNotificationsManager.Reminders.cs.
/// </summary>
public sealed partial class GameNotificationsManager : Singleton<GameNotificationsManager>, IUpdate
{
    public const string DefaultFilename = "notifications.bin";
    public const string ChannelId = "game_channel0", ReminderChannelId = "reminder_channel1", NewsChannelId = "news_channel2";

    /// <summary>Queued notifications that are due within this time after the player leaves are dropped.</summary>
    public static readonly TimeSpan MinimumNotificationTime = TimeSpan.FromMinutes(2);

    static readonly NotificationChannel[] channels =
    [
        new(ChannelId, "Default Game Channel", "Generic notifications"),
        new(NewsChannelId, "News Channel", "News feed notifications"),
        new(ReminderChannelId, "Reminder Channel", "Reminder notifications"),
    ];

    public OperatingMode mode = OperatingMode.QueueClearAndReschedule;

    /// <summary>Whether queued notifications get the badge numbers 1, 2, 3 in the order of their delivery.</summary>
    public bool autoBadging = true;

    /// <summary>The number of notifications scheduled for each day of the year.</summary>
    readonly Dictionary<int, int> dateNotiCount = [];

    bool inForeground = true;

    /// <summary>Raised when a notification is delivered while the player is in the game.</summary>
    public Event<PendingNotification> LocalNotificationDelivered { get; } = new();

    /// <summary>Raised when a notification falls due while it is still queued.</summary>
    public Event<PendingNotification> LocalNotificationExpired { get; } = new();

    public List<PendingNotification> PendingNotifications { get; } = [];
    public NotificationFile Serializer { get; } = new(DefaultFilename);
    public bool Initialized { get; private set; }

    /// <summary>The most notifications that can be sent on one day. Lower for players who seldom play.</summary>
    public int MaxNotiDay { get; private set; } = 3;

    static NotificationScheduler Platform => ExternalServices.Instance.Notifications;

    DateTime Now => Runtime.Device.UtcNow;

    /// <param name="deliveryTime">The time in UTC.</param>
    public void SendNotification(
        int? id, string title, string body, DateTime? deliveryTime, int? badgeNumber = null, bool reschedule = true,
        string channelId = "", string smallIcon = "notify_icon_small", string largeIcon = "notify_large_icon")
    {
        if (!IsEnableNotification()) return;
        var notification = new Notification
        {
            Id = id,
            Title = title,
            Body = body,
            DeliveryTime = deliveryTime,
            BadgeNumber = badgeNumber,
            Channel = channelId == "" ? ChannelId : channelId,
            SmallIcon = smallIcon,
            LargeIcon = largeIcon,
        };
        ScheduleNotification(notification).Reschedule = reschedule;
    }

    /// <summary>Schedules or queues a notification. Replaces a pending one with the same ID.</summary>
    public PendingNotification ScheduleNotification(Notification notification)
    {
        Initialize();
        if (notification.Id is { } id) CancelNotification(id);
        if (mode.HasFlag(OperatingMode.Queue) && notification.DeliveryTime != null) notification.Id ??= NewId();
        else ScheduleNoti(notification);
        PendingNotifications.Add(new(notification));
        return PendingNotifications[^1];
    }

    public void CancelNotification(int id)
    {
        Initialize();
        Platform.Cancel(id);
        PendingNotifications.RemoveAll(pending => pending.Notification.Id == id);
    }

    public void CancelAllNotifications()
    {
        Initialize();
        Platform.CancelAll();
        PendingNotifications.Clear();
    }

    public void DismissNotification(int id) => Platform.Dismiss(id);

    public void DismissAllNotifications() => Platform.DismissAll();

    public void Update()
    {
        if (!mode.HasFlag(OperatingMode.Queue)) return;
        var now = Now;
        for (int i = PendingNotifications.Count - 1; i >= 0; i--)
        {
            if (PendingNotifications.ElementAtOrDefault(i) is not { IsQueued: true } pending) continue;
            if (!(pending.Notification.DeliveryTime < now)) continue;
            PendingNotifications.RemoveAt(i);
            LocalNotificationExpired.SafeInvoke(pending);
        }
    }

    protected override void OnStart()
    {
        MaxNotiDay = Math.Clamp(PlayerStatus.Instance.AverageSessionCountLast3Day, 1, 3);
        Initialize();
        Listen(Runtime.Application.FocusChanged, OnFocus);
        Listen(Runtime.Application.Quitting, () => Runtime.Log.Guard(OnQuit));
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        inForeground = false;
        if (!Initialized) return;
        Platform.Received -= OnReceived;
        Platform.Dispose();
    }

    void Initialize()
    {
        if (Initialized) return;
        Initialized = true;
        Platform.Channels.AddRange(channels);
        Platform.Received += OnReceived;
        OnForegrounding();
    }

    void OnFocus(bool hasFocus)
    {
        inForeground = hasFocus;
        Runtime.Log.Guard(hasFocus ? OnForegrounding : OnBackgrounding);
    }

    void OnForegrounding()
    {
        PendingNotifications.Clear();
        Platform.OnForeground();
        bool clears = mode.HasFlag(OperatingMode.ClearOnForegrounding);
        if (clears) Platform.CancelAll();
        foreach (var notification in Serializer.Read().Where(kept => kept.DeliveryTime > Now))
        {
            if (!clears) Restore(notification);
            else if (mode.HasFlag(OperatingMode.RescheduleAfterClearing)) ScheduleNotification(notification).Reschedule = true;
        }
    }

    /// <summary>
    /// Schedules a saved notification again, in case it is from an earlier run, which the scheduler doesn't remember. It has
    /// passed the daily limit before, so that isn't checked again.
    /// </summary>
    void Restore(Notification notification)
    {
        Platform.Schedule(notification);
        PendingNotifications.Add(new(notification));
    }

    void OnBackgrounding()
    {
        ScheduleEventReminders();
        FullLives();
        ReminderEveryday();
        Platform.OnBackground();
        if (mode.HasFlag(OperatingMode.Queue)) ScheduleQueued();
        Serializer.Write([.. PendingNotifications.Where(IsKept).Select(pending => pending.Notification)]);
    }

    void OnQuit()
    {
        SetEnableNotification(true);
        FullLives();
        ReminderEveryday();
    }

    /// <summary>
    /// Schedules the queued notifications. If a day doesn't have room for all of them, the ones added last take priority.
    /// </summary>
    void ScheduleQueued()
    {
        PendingNotifications.RemoveAll(pending => pending.IsQueued && pending.Notification.DeliveryTime - Now < MinimumNotificationTime);
        var all = PendingNotifications.ConvertAll(pending => pending.Notification);
        bool badges = autoBadging && all.TrueForAll(notification => notification.DeliveryTime != null);
        if (badges)
            foreach (var (index, queued) in all.Where(one => !one.Scheduled).OrderBy(one => one.DeliveryTime).Index())
                queued.BadgeNumber = index + 1;

        dateNotiCount.Clear();
        foreach (var notification in Enumerable.Reverse(all))
            if (notification.Scheduled) AddDateNotiCount(notification, 1);
            else ScheduleNoti(notification);
        if (badges) all.ForEach(notification => notification.BadgeNumber = null);
    }

    bool IsKept(PendingNotification pending)
    {
        if (pending.IsQueued) return false;
        if (!mode.HasFlag(OperatingMode.ClearOnForegrounding)) return true;
        return mode.HasFlag(OperatingMode.RescheduleAfterClearing) && pending is { Reschedule: true, Notification.DeliveryTime: not null };
    }

    void ScheduleNoti(Notification notification)
    {
        if (FullNotiCount(notification)) return;
        Platform.Schedule(notification);
        AddDateNotiCount(notification, 1);
    }

    bool FullNotiCount(Notification notification) => DayOf(notification) is { } day && dateNotiCount.GetValueOrDefault(day) >= MaxNotiDay;

    void AddDateNotiCount(Notification notification, int count)
    {
        if (DayOf(notification) is { } day) dateNotiCount[day] = dateNotiCount.GetValueOrDefault(day) + count;
    }

    int? DayOf(Notification notification) => (notification.DeliveryTime + Runtime.Device.UtcOffset)?.DayOfYear;

    int NewId() => IdOf($"{Now + Runtime.Device.UtcOffset:yyMMddHHmmssffffff}") & int.MaxValue;

    void OnReceived(Notification notification)
    {
        if (!inForeground || PendingNotifications.Find(one => one.Notification.Id == notification.Id) is not { } pending) return;
        PendingNotifications.Remove(pending);
        LocalNotificationDelivered.SafeInvoke(pending);
    }
}
