namespace Velkora.Services.Notifications;

/// <summary>A category of notifications that users can silence as a whole on a phone.</summary>
public sealed record NotificationChannel(string Id, string Name, string Description);
