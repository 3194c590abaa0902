namespace Velkora.Game.Events;

/// <summary>
/// The game's timed events. Registering an event here gives it its icon, its popups on the home screen, its share of each level's
/// result, and its section of the cloud save.
/// </summary>
public static class EventRegistry
{
    /// <summary>The most events that may show a popup after one lost level.</summary>
    public const int MaxShowLosePopup = 1;

    /// <summary>Raised whenever an event starts a round.</summary>
    public static Event OnEventStarted => Runtime.Current.Get<Table>().Started;

    /// <summary>All rows, in the order in which they were registered.</summary>
    public static IEnumerable<EventMetadata> Rows => Registry.Values;

    static OrderedDictionary<Type, EventMetadata> Registry
    {
        get
        {
            var table = Runtime.Current.Get<Table>();
            if (table.Rows != null) return table.Rows;
            table.Rows = [];
            RegisterAll();
            return table.Rows;
        }
    }

    public static void RegisterAll()
    {
        Register(EventMetadata.Of<WeeklyLeaderboardStatus>(LiveOpsID.Weekly_Leaderboard));
        Register(EventMetadata.Of<DailyTaskStatus>(LiveOpsID.DailyTask) with
        {
            icon = EventIconRow.Of(DailyTaskInfo.Build, EventSide.Right, order: 20),
            startPopupID = PopupID.DailyTaskPopup,
        });
        Register(EventMetadata.Of<PiggyBankStatus>(LiveOpsID.Piggy_Bank) with
        {
            icon = EventIconRow.Of(PiggyBankInfo.Build, EventSide.Left, order: 30),
        });
        Register(EventMetadata.Of<RoyalLeagueStatus>(LiveOpsID.Royal_League) with
        {
            icon = EventIconRow.Of(RoyalLeagueInfo.Build, EventSide.Right, order: 30),
        });
        Register(EventMetadata.Of<SurvivalBattleStatus>(LiveOpsID.Lava) with
        {
            icon = EventIconRow.Of(SurvivalBattleInfo.Build, EventSide.Left, order: 20),
            startPopupID = PopupID.SurvivalBattleJoinPopup,
            joinPopupID = PopupID.SurvivalBattleJoinPopup,
            unlockPriority = 402,
        });
        Register(EventMetadata.Of<SeasonPassStatus>(LiveOpsID.Season_Pass) with
        {
            icon = EventIconRow.Of(SeasonPassInfo.Build, EventSide.Left, order: 10),
            startPopupID = PopupID.SeasonPassPopup,
            joinPopupID = PopupID.SeasonPassPopup,
            unlockPriority = 40,
            joinPriority = 40,
        });
    }

    /// <summary>Adds a row, replacing any earlier one for the same status.</summary>
    public static void Register(EventMetadata row) => Registry[row.statusType] = row;

    public static EventMetadata? Get(Type statusType) => Registry.GetValueOrDefault(statusType);

    public static EventMetadata? Get<T>() where T : EventStatus => Get(typeof(T));

    public static EventStatus? GetStatusByInfoType(Type infoType) => Rows.FirstOrDefault(row => row.infoType == infoType)?.instance;

    /// <summary>Returns the status of every event, loading each one only when it is enumerated.</summary>
    public static IEnumerable<EventStatus> GetAllStatuses() => Rows.Select(row => row.instance);

    sealed class Table
    {
        public readonly Event Started = new();
        public OrderedDictionary<Type, EventMetadata>? Rows;
    }
}
