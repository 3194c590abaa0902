namespace Velkora.Game.Player;

public sealed class SurvivalBattleServerData : EventServerData
{
    public int l;
    public int p;
    public int d;
    public int w;
    public int e;
    public int r;
    public int i;

    public int SurvivalBattleLevel { get => l; set => l = value; }
    public int SurvivalBattlePlayerCount { get => p; set => p = value; }
    public int SurvivalBattleDropRateIdx { get => d; set => d = value; }
    public int SurvivalBattleWinCount { get => w; set => w = value; }
    public int SurvivalBattleEndTime { get => e; set => e = value; }
    public int SurvivalBattleWaitRejoinTime { get => r; set => r = value; }

    /// <summary>1 while the battle is paused.</summary>
    public int SurvivalBattlePaused { get => i; set => i = value; }

    public int SurvivalBattleFinishCount { get => fC; set => fC = value; }
    public int SurvivalBattleState { get => s; set => s = value; }
}
