using Velkora.Services.Notifications;

namespace Velkora.Game.App;

/// <summary>A notification that is queued or scheduled.</summary>
public sealed class PendingNotification(Notification notification)
{
    public Notification Notification { get; } = notification;

    /// <summary>Whether to schedule it again after the player's return has cancelled it.</summary>
    public bool Reschedule { get; set; }

    public bool IsQueued => !Notification.Scheduled;
}
