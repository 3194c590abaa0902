namespace Velkora.Game.Events;

/// <summary>Reminds the player of events while the game is out of sight. It can't show anything yet, so it plans nothing.</summary>
public static class GameNotificationsManager
{
    public static void EnableFullLive(bool isWanted) { }

    public static void SetEventNotification(EventStatus status, int nextDay) { }

    public static void ClearEventNotification(EventStatus status) { }
}
