namespace Velkora.Services.Notifications;

/// <summary>A message for a player who is looking elsewhere.</summary>
public sealed class Notification
{
    /// <summary>It takes the place of an earlier one with the same id. One that has none gets one when it is scheduled.</summary>
    public int? Id;

    public string Title = "", Body = "", Channel = "", SmallIcon = "", LargeIcon = "";
    public int? BadgeNumber;

    /// <summary>In UTC. Without one it is due at once.</summary>
    public DateTime? DeliveryTime;

    /// <summary>A scheduler has it.</summary>
    public bool Scheduled { get; internal set; }
}
