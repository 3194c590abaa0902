namespace Velkora.Game.Events;

/// <summary>
/// The timed events that take part in the game. A row here gives an event its icons, its popups at home and its share of each
/// level's result, and has it asked for its section of the cloud save.
/// </summary>
public static class EventRegistry
{
    /// <summary>So many events may show a popup after a lost level.</summary>
    public const int MaxShowLosePopup = 1;

    /// <summary>One of them has begun a round.</summary>
    public static Event OnEventStarted => Runtime.Current.Get<Table>().Started;

    /// <summary>In the order in which they were registered.</summary>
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

    /// <summary>Takes the place of an earlier row of the same status.</summary>
    public static void Register(EventMetadata row) => Registry[row.statusType] = row;

    public static EventMetadata? Get(Type statusType) => Registry.GetValueOrDefault(statusType);

    public static EventMetadata? Get<T>() where T : EventStatus => Get(typeof(T));

    public static EventStatus? GetStatusByInfoType(Type infoType) => Rows.FirstOrDefault(row => row.infoType == infoType)?.instance;

    /// <summary>Each is read only when its turn comes.</summary>
    public static IEnumerable<EventStatus> GetAllStatuses() => Rows.Select(row => row.instance);

    sealed class Table
    {
        public readonly Event Started = new();
        public OrderedDictionary<Type, EventMetadata>? Rows;
    }
}
