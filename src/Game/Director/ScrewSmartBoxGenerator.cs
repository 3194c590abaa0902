using Velkora.Game.Board;

namespace Velkora.Game.Director;

/// <summary>
/// Connects the director to the game. It determines how hard this attempt should be for this player, tells its
/// <see cref="BoxDirector"/> what happens on the board, and relents when the player uses help.
/// </summary>
public sealed partial class ScrewSmartBoxGenerator : Singleton<ScrewSmartBoxGenerator>
{
    /// <summary>The random seed for levels with fixed colours, so that the choice of boxes is the same every time, too.</summary>
    public int seed = 1;

    ScrewGameManager board = null!;
    int level, retryCount;

    public BoxDirector Director => field ??= new(Runtime.Random, Runtime.Log) { IsExempt = UseManySupport };

    /// <summary>The attempt, counted from 0, from which on the level is meant to be won.</summary>
    public int TargetRetry { get; private set; }

    /// <summary>The type of this level for the player's segment.</summary>
    public LevelType LevelType { get; private set; }

    public Difficulty InitialDifficulty { get; private set; }

    /// <summary>The current difficulty, which boosters may have lowered since the start.</summary>
    public Difficulty Difficulty => Director.difficulty;

    public int GetActiveScrewsCount() => Director.activeScrews.Count;

    public bool HasOuterScrewInBox() => Director.HasOuterScrewInBox();

    public MyColor? GetSmartNextBoxColor() => Director.GetSmartNextBoxColor();

    /// <summary>Begins an attempt. This must happen after the screws have their colours, and before the first box asks for one.</summary>
    public void InitSmartGenerator()
    {
        board = ScrewGameManager.Instance!;
        var (data, player) = (board.levelData!, PlayerStatus.Instance);
        (level, LevelType) = (player.Level, data.TypeFor(player.DifficultySegment));
        retryCount = PipelineDataManager.Instance.GetRetryCount(level);
        boostersUsed.Clear();

        // A separate random source. Seeding the game's own would give all players the same luck from then on.
        Director.Random = data.forcePreset ? new((ulong)seed) : Runtime.Random;
        Director.difficultyConfig = FirebaseRemote.AllDifficultyWithSegmentConfig
            .GetDifficultyConfigAtSegment(player.DifficultySegment)?.GetDifficultyConfigAtLevel(level);
        Director.SetUp(board);
        Listen(Project.OnScrewRemoved, OnScrewRemoved);
        Listen(Project.OnLevelObjectRemove, OnLevelObjectRemove);
        Listen(Project.OnBoosterUse, OnBoosterUsed);
        StartRoutine(Solution.IE_Init());

        var step = PlanAttempt(data);
        bool isTrial = data.isTesting && SceneLoader.Instance == null;
        Director.difficulty = InitialDifficulty = isTrial ? data.testDifficulty : step?.d ?? Difficulty.None;
        Director.PlannedProgress = data.forcedDifficulty ? data.hardProgress : step?.hs ?? HardProgress.None;
        gameplay_info.Instance.gameType = NameInReports(Difficulty);
        WQLogger.Log($"Level: {level} type {LevelType} TargetRetry: {TargetRetry}  RetryCount:  {retryCount}  Difficulty: {Difficulty}");
    }

    /// <summary>Adds the attempt to the record of the player's level.</summary>
    public void RecordAttempt(bool isWon)
    {
        var (pipeline, played) = (PipelineDataManager.Instance, PlayerStatus.Instance.Level);
        var (boxes, continues, boosters) = (board.BuyBoxCount, board.buyMoveCount, board.useBoosterCount);
        if (isWon) pipeline.OnGameWin(played, TargetRetry, InitialDifficulty, LevelType, boxes, continues, boosters);
        else pipeline.OnGameLose(played, TargetRetry, InitialDifficulty, LevelType, boxes, continues, boosters);
    }

    static string NameInReports(Difficulty difficulty) => difficulty switch
    {
        Difficulty.Hard or Difficulty.Normal or Difficulty.Easy or Difficulty.Win => $"{difficulty}",
        Difficulty.EarlyLevel => "Early",
        _ => "None",
    };

    /// <summary>Returns the plan for this attempt. A level's plan is drawn at the first attempt, and all later ones follow it.</summary>
    LevelDifficulty? PlanAttempt(LevelData data)
    {
        if (Director.difficultyConfig is not { } band)
        {
            TargetRetry = 1;
            Runtime.Log.Error("Cảnh báo level chưa có cấu hình TargetRetry và DifficultyPartern");
            return null;
        }
        var record = PipelineDataManager.Instance[level]!;
        var plan = retryCount == 0 ? DrawPlan(band, data) : record.diff;
        if (plan != null) (record.diff, TargetRetry) = (plan, plan.tg);
        if (retryCount == 0) (record.target, record.levelType) = (TargetRetry, LevelType);
        return plan?.GetLevelDifficulty(retryCount, TargetRetry);
    }

    DifficultyInstanceNew? DrawPlan(DifficultyConfigAtLevelNew band, LevelData data)
    {
        var drawn = data.isRealHardLevel && band.hh
            ? band.GetRandomHardDifficultyConfig(LevelType, Director.Random)
            : band.GetRandomDifficultyConfig(LevelType, Director.Random);
        if (drawn == null || !data.forcedDifficulty) return drawn;
        if (data.ForceDifficultyAtTarget.Find(entry => entry.t == LevelType) is not { d: [var forced, ..] } own) return drawn;
        forced.tg = own.tg;
        return forced;
    }

    void OnScrewRemoved(Screw screw) => Director.OnScrewRemoved(screw, pause: Runtime.Clock.Time - Screw.LastScrewTime);

    void OnLevelObjectRemove(LevelObject piece) => Director.OnLevelObjectRemove(piece);
}
