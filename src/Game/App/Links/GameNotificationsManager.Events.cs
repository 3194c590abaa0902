using Velkora.Game.Events;

namespace Velkora.Game.App;

partial class GameNotificationsManager
{
    /// <summary>The number of upcoming rounds of an event that the player is reminded of.</summary>
    const int EventReminders = 10;

    /// <summary>The ID of an event's first reminder. The reminders for later rounds use the next nine IDs.</summary>
    public static int EventStatusID(EventStatus status) => IdOf(status.ToString());

    /// <param name="nextDay">The number of days until the event's next round begins.</param>
    public void SetEventNotification(EventStatus status, int nextDay)
    {
        int cycle = LiveOpsConfig.Instance.CycleDays(status.originalID);
        if (cycle <= 0) return;
        var first = AsynDateTime.GoogleNow.Date.AddDays(nextDay).AddHours(status.NotiHour());
        for (int round = 0; round < EventReminders; round++)
            SendNotification(EventStatusID(status) + round, status.NotiTitle(), status.NotiContent(), first.AddDays(round * cycle));
    }

    public void ClearEventNotification(EventStatus status) => Cancel(IdRange(EventStatusID(status), EventReminders));

    void ScheduleEventReminders()
    {
        foreach (var status in EventRegistry.GetAllStatuses())
        {
            ClearEventNotification(status);
            status.SendEventNotification();
        }
    }
}
