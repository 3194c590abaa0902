using Velkora.Protocol;

namespace Velkora.Game.Events;

// The daily tasks' section of the cloud save.
partial class DailyTaskStatus
{
    public override void PushServer(OnHttpResponseCallback? onResponseCallback = null) => PushSection("DailyTask PushServer", save =>
        save.DailyTaskServerData.UpdateDailyTaskServerData(
            numWinGame, NumWinStreak, nextDayStr, taskDoneCount, isOpenBonusTask, canCollectBonusPrize, collectedBonusPrize,
            TaskStates.ConvertAll(state => (int)state), TaskProgresses.ConvertAll(progress => Math.Max(0, progress))));

    /// <summary>Ignores an earlier day's data, and takes over a later day's. For the same day, keeps the better of the two.</summary>
    public override void ReadServer(Action? OnReadDone = null) => ReadSection("DailyTask ReadServer", save =>
    {
        var (section, ownDay) = (save.DailyTaskServerData, NextDay.Date);
        if (DateTimeUtils.ParseUtc(section.NextDayStr)?.Date is { } day && day >= ownDay) Merge(section, isSameDay: day == ownDay);
        OnReadDone?.Invoke();
    });

    void Merge(DailyTaskServerData cloud, bool isSameDay)
    {
        var tasks = Tasks ?? [];
        var states = tasks.Select((_, index) => MergedState(cloud, index, isSameDay)).ToList();
        if (!isSameDay) UpdateNewDay();

        _taskDoneCount = Math.Max(_taskDoneCount, cloud.TaskDoneCount);
        numWinGame = Math.Max(numWinGame, cloud.WinNumber);
        _isOpenBonusTask |= cloud.IsOpenBonusTask || tasks.Count > 0 && cloud.TaskDoneCount >= tasks.Count;
        collectedBonusPrize |= cloud.CollectedBonusPrize;
        canCollectBonusPrize = (canCollectBonusPrize || cloud.CanCollectBonusPrize) && !collectedBonusPrize;
        numWinStreak = _isOpenBonusTask ? Math.Max(numWinStreak, cloud.WinStreakNumber) : 0;
        (nextDayStr, _nextDay) = (cloud.NextDayStr, null);

        (_taskProgresses, _taskStates) = ([.. tasks.Select(MergedProgress)], states);
        if (_taskDoneCount == 0) _taskDoneCount = states.Count(state => state == TaskState.Claimed);
        Save();

        int MergedProgress(DailyTaskItemConfig task, int index) => states[index] == TaskState.UnClaimable
            ? Math.Min(Math.Max(cloud.TaskProgresses.ElementAtOrDefault(index), TaskProgresses[index]), task.target)
            : task.target;
    }

    TaskState MergedState(DailyTaskServerData cloud, int index, bool isSameDay)
    {
        bool isKnown = index < cloud.TaskStates.Count && Enum.IsDefined((TaskState)cloud.TaskStates[index]);
        var theirs = isKnown ? (TaskState)cloud.TaskStates[index] : TaskState.UnClaimable;
        return isSameDay && GetTaskState(index) > theirs ? GetTaskState(index) : theirs;
    }
}
