using Velkora.Game.Director;
using Velkora.Game.Events;

namespace Velkora.Game.Player;

partial class UserAssistant
{
    /// <summary>All that has a part in the cloud save, in the order in which it is restored and pushed.</summary>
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
