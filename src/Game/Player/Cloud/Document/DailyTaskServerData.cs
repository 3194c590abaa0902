using System.Diagnostics.CodeAnalysis;

namespace Velkora.Game.Player;

public sealed class DailyTaskServerData : EventServerData
{
    public int wN;
    public int wsN;
    public string nd = "";
    public int tDC;
    public int oBT;
    public int cCBP;
    public int cBP;
    public List<int> tS = [];
    public List<int> tP = [];

    public int WinNumber { get => wN; set => wN = value; }
    public int WinStreakNumber { get => wsN; set => wsN = value; }

    /// <summary>When the next tasks arrive, such as "25-12-2024 00:00:00".</summary>
    public string NextDayStr { get => nd; set => nd = value; }

    public int TaskDoneCount { get => tDC; set => tDC = value; }
    public bool IsOpenBonusTask { get => oBT == 1; set => oBT = value ? 1 : 0; }
    public bool CanCollectBonusPrize { get => cCBP == 1; set => cCBP = value ? 1 : 0; }
    public bool CollectedBonusPrize { get => cBP == 1; set => cBP = value ? 1 : 0; }
    [AllowNull] public List<int> TaskStates { get => tS; set => tS = value ?? []; }
    [AllowNull] public List<int> TaskProgresses { get => tP; set => tP = value ?? []; }

    public void UpdateDailyTaskServerData(int wins, int winStreak, string nextDay) => (wN, wsN, nd) = (wins, winStreak, nextDay);

    public void UpdateDailyTaskServerData(
        int wins, int winStreak, string nextDay, int tasksDone,
        bool isBonusOpen, bool canCollectBonus, bool hasCollectedBonus, List<int>? states, List<int>? progresses)
    {
        UpdateDailyTaskServerData(wins, winStreak, nextDay);
        (IsOpenBonusTask, CanCollectBonusPrize, CollectedBonusPrize) = (isBonusOpen, canCollectBonus, hasCollectedBonus);
        (TaskDoneCount, TaskStates, TaskProgresses) = (tasksDone, states, progresses);
    }
}
