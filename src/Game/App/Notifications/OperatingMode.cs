namespace Velkora.Game.App;

/// <summary>When notifications are handed to the scheduler, and what becomes of them when the player returns.</summary>
[Flags]
public enum OperatingMode
{
    /// <summary>Each is scheduled at once.</summary>
    NoQueue = 0,

    /// <summary>They wait until the game loses the focus.</summary>
    Queue = 1,

    /// <summary>The player's return cancels all.</summary>
    ClearOnForegrounding = 2,

    /// <summary>Of those cancelled so, the ones that ask for it are sent again.</summary>
    RescheduleAfterClearing = 4,

    QueueAndClear = Queue | ClearOnForegrounding,
    QueueClearAndReschedule = QueueAndClear | RescheduleAfterClearing,
}
