namespace Velkora.Game.App;

/// <summary>When notifications are passed to the scheduler, and what happens to them when the player returns.</summary>
[Flags]
public enum OperatingMode
{
    /// <summary>Notifications are scheduled immediately.</summary>
    NoQueue = 0,

    /// <summary>Notifications are queued until the game loses focus.</summary>
    Queue = 1,

    /// <summary>All notifications are cancelled when the player returns.</summary>
    ClearOnForegrounding = 2,

    /// <summary>Notifications cancelled on the player's return are scheduled again if they ask for it.</summary>
    RescheduleAfterClearing = 4,

    QueueAndClear = Queue | ClearOnForegrounding,
    QueueClearAndReschedule = QueueAndClear | RescheduleAfterClearing,
}
