namespace Velkora.Game.Events;

/// <summary>A step on the home screen that shows an event's popup. The popup is created beforehand, and stays hidden until then.</summary>
public abstract class EventPopupSeqAction : SeqAction
{
    protected readonly EventStatus status;
    readonly IEventPopup eventPopup;

    protected EventPopupSeqAction(EventStatus status, IEventPopup eventPopup, int priority) =>
        (this.status, this.eventPopup, this.priority) = (status, eventPopup, priority);

    /// <summary>Whether to show the popup. It isn't needed if the player has already joined, perhaps on another device.</summary>
    protected virtual bool IsNeeded => !status.HasJoined;

    public override void Init() => seqType = SeqType.WaitToFinish;

    public override IEnumerator DoAction()
    {
        yield return SequenceManager.WaitPopupReady();
        if (IsNeeded) yield return Show();
        else eventPopup.Kill();
        OnEventCompleted();
    }

    protected virtual IEnumerator Show()
    {
        bool isGone = false;
        eventPopup.ShowPopup(status, null, () => isGone = true);
        yield return Wait.Until(() => isGone && SequenceManager.IsScreenFree);
    }
}

/// <summary>Asks the player to join a round that has already begun.</summary>
public sealed class EventJoinPopupSeqAction(EventStatus status, IEventPopup eventPopup, int priority)
    : EventPopupSeqAction(status, eventPopup, priority);

/// <summary>Starts and introduces an event when it unlocks.</summary>
public class EventUnlockPopupSeqAction(EventStatus status, IEventPopup eventPopup, int priority)
    : EventPopupSeqAction(status, eventPopup, priority)
{
    /// <summary>Whether to show the popup. An event that the server has switched off isn't introduced.</summary>
    protected override bool IsNeeded => base.IsNeeded && status.CanStartLevel();

    public override void OnEventCompleted()
    {
        base.OnEventCompleted();
        status.UnlockShowed = true;
    }

    protected override IEnumerator Show()
    {
        status.StartFromCalendar();
        return base.Show();
    }
}

/// <summary>Starts and announces a later round of an event.</summary>
public sealed class EventStartSeqAction(EventStatus status, IEventPopup eventPopup, int priority)
    : EventUnlockPopupSeqAction(status, eventPopup, priority)
{
    protected override bool IsNeeded => true;
}
