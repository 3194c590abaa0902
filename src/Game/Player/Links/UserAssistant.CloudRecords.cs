using Velkora.Game.Director;
using Velkora.Game.Events;

namespace Velkora.Game.Player;

partial class UserAssistant
{
    /// <summary>All records with a section in the cloud save, in the order in which they are restored and pushed.</summary>
    static IEnumerable<I_ServerData> CloudRecords =>
    [
        PlayerStatus.Instance,
        BoosterStatus.Instance,
        PipelineDataManager.Instance,
        .. EventStatuses,
        BookOfTreasureStatus.Instance,
    ];

    static IEnumerable<StatusBase> EventStatuses => [.. EventRegistry.GetAllStatuses(), DailyLoginStatus.Instance];
}
