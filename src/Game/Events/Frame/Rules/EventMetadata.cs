namespace Velkora.Game.Events;

/// <summary>A row of the registry: an event, and how it is presented.</summary>
public sealed record EventMetadata(Type statusType, LiveOpsID liveOpsID, Func<EventStatus> read)
{
    public const int NoStep = -1;

    public EventIconRow? icon { get; init; }

    /// <summary>The popup that greets the player when it unlocks or starts, and the one that asks to join.</summary>
    public PopupID startPopupID { get; init; }
    public PopupID joinPopupID { get; init; }

    /// <summary>When they come among the steps at home.</summary>
    public int unlockPriority { get; init; } = NoStep;
    public int startPriority { get; init; } = NoStep;
    public int joinPriority { get; init; } = NoStep;

    /// <summary>The status that is in use now, also after the player's data was reset.</summary>
    public EventStatus instance => read();

    public Type? infoType => icon?.Type;

    public static EventMetadata Of<TStatus>(LiveOpsID id) where TStatus : EventStatus, new() =>
        new(typeof(TStatus), id, () => SecuredDataSave<TStatus>.Instance);
}

public enum EventSide { Left, Right }

/// <summary>An event's icon, and where it stands before the columns balance themselves.</summary>
/// <param name="Order">Lower ones stand higher in their column.</param>
public sealed record EventIconRow(Type Type, Func<RectTransform, Component> Build, EventSide Side, int Order)
{
    public static EventIconRow Of<TIcon>(Func<RectTransform, TIcon> build, EventSide side, int order) where TIcon : Component =>
        new(typeof(TIcon), build, side, order);
}
