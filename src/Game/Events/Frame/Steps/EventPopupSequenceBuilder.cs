namespace Velkora.Game.Events;

/// <summary>Builds an event's steps on the home screen from its row in the registry. Each needs both a popup and a priority.</summary>
public static class EventPopupSequenceBuilder
{
    public static SeqAction? BuildUnlockSequence(EventStatus status) =>
        RowOf(status) is { unlockPriority: >= 0 } row && Prepare(row.startPopupID) is { } popup
            ? new EventUnlockPopupSeqAction(status, popup, row.unlockPriority)
            : null;

    public static SeqAction? BuildStartSequence(EventStatus status) =>
        RowOf(status) is { startPriority: >= 0 } row && Prepare(row.startPopupID) is { } popup
            ? new EventStartSeqAction(status, popup, row.startPriority)
            : null;

    public static SeqAction? BuildJoinSequence(EventStatus status) =>
        RowOf(status) is { joinPriority: >= 0 } row && Prepare(row.joinPopupID) is { } popup
            ? new EventJoinPopupSeqAction(status, popup, row.joinPriority)
            : null;

    static EventMetadata? RowOf(EventStatus status) => EventRegistry.Get(status.GetType());

    static IEventPopup? Prepare(PopupID id) =>
        id == PopupID.None ? null : PopupManager.CreateNewInstance<BasePopup>(id, dim: true, hideInstance: true) as IEventPopup;
}
