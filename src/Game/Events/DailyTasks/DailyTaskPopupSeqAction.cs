namespace Velkora.Game.Events;

/// <summary>Shows the player the daily tasks, once, when they have opened.</summary>
public sealed class DailyTaskPopupSeqAction(int priority) : PopupSeqAction(priority)
{
    public override void OnEventCompleted()
    {
        base.OnEventCompleted();
        DailyTaskStatus.Instance.UnlockShowed = true;
    }

    protected override BasePopup Open() => DailyTaskPopup.Open();
}
