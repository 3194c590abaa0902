using static Velkora.Game.Events.EventStatus;

namespace Velkora.Game.Events;

/// <summary>Debug options for testers: set any stage and state of the survival battle.</summary>
public sealed class SurvivalOptions : IDebugOptions
{
    public int SurvivalBattleStage;
    public EventState SurvivalBattleState;

    static SurvivalBattleStatus Battle => SurvivalBattleStatus.Instance;

    public void AddTo(DebugOptions options) => options.Category("Survival Battle", "volcano")
        .Field("Stage", () => ref SurvivalBattleStage, new(0, SurvivalBattleStatus.LevelCount))
        .Field("State", () => ref SurvivalBattleState)
        .Button(ApplySurvivalBattleStage, "Apply Stage")
        .Button(ApplySurvivalBattleState, "Apply State")
        .Button(LoadSurvivalBattleDebugValues, "Load Current")
        .Button(SetSurvivalBattleReadyToRejoinNow, "Ready To Rejoin Now");

    public void LoadSurvivalBattleDebugValues() => (SurvivalBattleStage, SurvivalBattleState) = (Battle.level, Battle.state);

    public void ApplySurvivalBattleStage()
    {
        if (!Battle.HasJoined)
        {
            Battle.Reset();
            Battle.state = EventState.Joined;
        }
        Battle.level = Math.Clamp(SurvivalBattleStage, 0, SurvivalBattleStatus.LevelCount);
        SaveChanges();
    }

    public void ApplySurvivalBattleState()
    {
        Battle.state = SurvivalBattleState;
        if (Battle.IsWaitRejoin) Battle.WaitRejoinTime = AsynDateTime.GoogleNow;
        if (Battle.HasJoined && Battle.PlayerCount < 1) Battle.PlayerCount = SurvivalBattleStatus.MaxPlayer;
        SaveChanges();
    }

    public void SetSurvivalBattleReadyToRejoinNow()
    {
        Battle.state = EventState.WaitRejoin;
        Battle.WaitRejoinTime = AsynDateTime.GoogleNow;
        Battle.IsPaused = false;
        SaveChanges();
    }

    void SaveChanges()
    {
        Battle.Save();
        Battle.PushServer();
        LoadSurvivalBattleDebugValues();
    }
}
