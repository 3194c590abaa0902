namespace Velkora.Game.Events;

/// <summary>The player's tasks of the day. There are none yet, and so the bonus task never opens.</summary>
public sealed class DailyTaskStatus : StatusBase
{
    public static DailyTaskStatus Instance => SecuredDataSave<DailyTaskStatus>.Instance;

    public bool IsOpenBonusTask() => false;
}
