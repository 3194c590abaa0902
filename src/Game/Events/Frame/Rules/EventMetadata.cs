namespace Velkora.Game.Events;

/// <summary>A row in the registry: an event, and how it is presented.</summary>
public sealed record EventMetadata(Type statusType, LiveOpsID liveOpsID, Func<EventStatus> read)
{
    public const int NoStep = -1;

    public EventIconRow? icon { get; init; }

    /// <summary>The popup shown when the event unlocks or starts, and the one that asks the player to join.</summary>
    public PopupID startPopupID { get; init; }
    public PopupID joinPopupID { get; init; }

    /// <summary>The priorities of these popups among the home screen's steps, or <see cref="NoStep"/> for none.</summary>
    public int unlockPriority { get; init; } = NoStep;
    public int startPriority { get; init; } = NoStep;
    public int joinPriority { get; init; } = NoStep;

    /// <summary>The status that is currently in use. This changes when the player's data is reset.</summary>
    public EventStatus instance => read();

    public Type? infoType => icon?.Type;

    public static EventMetadata Of<TStatus>(LiveOpsID id) where TStatus : EventStatus, new() =>
        new(typeof(TStatus), id, () => SecuredDataSave<TStatus>.Instance);
}

public enum EventSide { Left, Right }

/// <summary>An event's icon, and where it is placed before the columns are balanced.</summary>
/// <param name="Order">Icons with a lower order are higher up in their column.</param>
public sealed record EventIconRow(Type Type, Func<RectTransform, Component> Build, EventSide Side, int Order)
{
    public static EventIconRow Of<TIcon>(Func<RectTransform, TIcon> build, EventSide side, int order) where TIcon : Component =>
        new(typeof(TIcon), build, side, order);
}
