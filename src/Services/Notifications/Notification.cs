namespace Velkora.Services.Notifications;

/// <summary>A message for a player who isn't looking at the game.</summary>
public sealed class Notification
{
    /// <summary>The notification replaces an earlier one with the same ID. If null, an ID is assigned when it is scheduled.</summary>
    public int? Id;

    public string Title = "", Body = "", Channel = "", SmallIcon = "", LargeIcon = "";
    public int? BadgeNumber;

    /// <summary>When to deliver it, in UTC. If null, it is due immediately.</summary>
    public DateTime? DeliveryTime;

    /// <summary>Whether it has been scheduled.</summary>
    public bool Scheduled { get; internal set; }
}
