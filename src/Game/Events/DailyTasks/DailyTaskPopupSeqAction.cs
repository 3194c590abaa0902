namespace Velkora.Game.Events;

/// <summary>Shows the daily tasks to the player once, when they unlock.</summary>
public sealed class DailyTaskPopupSeqAction(int priority) : PopupSeqAction(priority)
{
    public override void OnEventCompleted()
    {
        base.OnEventCompleted();
        DailyTaskStatus.Instance.UnlockShowed = true;
    }

    protected override BasePopup Open() => DailyTaskPopup.Open();
}
