namespace Velkora.Services.Notifications;

/// <summary>A kind of notifications, which a phone lets its user silence as a whole.</summary>
public sealed record NotificationChannel(string Id, string Name, string Description);
