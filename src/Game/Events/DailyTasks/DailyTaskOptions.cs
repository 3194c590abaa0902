namespace Velkora.Game.Events;

/// <summary>Debug options for testers: set the day's wins without playing.</summary>
public sealed class DailyTaskOptions : IDebugOptions
{
    public void AddTo(DebugOptions options) => options.Category("DailyTaskPopup", "tasks").Button(SetDailyTaskPopupDone);

    public void SetDailyTaskPopupDone()
    {
        var tasks = DailyTaskStatus.Instance;
        (tasks.NumWinGame, tasks.NumWinStreak) = (10, 10);
        MenuEvent.OnDailyTaskChangedStatus.SafeInvoke();
    }
}
