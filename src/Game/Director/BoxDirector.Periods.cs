using static Velkora.Game.Director.AlgorithmPeriod;

namespace Velkora.Game.Director;

// How far the attempt has progressed, and when it is meant to be lost.
partial class BoxDirector
{
    const int finalPeriodEasyThreshold = 12;

    bool loseConInitialized;

    /// <summary>When the attempt's plan wants it to be lost. Only used by a level band whose pattern is AlternatingHard.</summary>
    public HardProgress PlannedProgress { get; set; }

    /// <summary>Returns whether the player has used so much help that no loss may be forced.</summary>
    public Func<bool> IsExempt { get; set; } = () => false;

    public HardProgress HardProgress { get; private set; }

    public float loseProgessThreshold => screwLoseThreshold / 100f;

    public GameState gameState => ScrewShare switch { > 0.6f => GameState.Early, > 0.4f => GameState.Mid, _ => GameState.Late };

    public override AlgorithmPeriod CurrentPeriod => difficulty switch
    {
        Difficulty.SuperHard or Difficulty.Hard or Difficulty.Normal when activeLevelObjectCount < finalPeriodThreshold => FinalPeriod,
        Difficulty.Easy when activeLevelObjectCount < finalPeriodEasyThreshold => FinalPeriod,
        Difficulty.SuperHard when HasMoreThan(0.85f) => FirstPeriod,
        Difficulty.SuperHard when HasMoreThan(0.7f) => SecondPeriod,
        Difficulty.SuperHard => HasMoreThan(0.5f) ? ThirdPeriod : ForthPeriod,
        _ => PeriodByPieces(allLevelObjectCount),
    };

    int screwLoseThreshold => (int)HardProgress;

    float ScrewShare => (float)activeScrews.Count / allScrewsCount;

    public override bool ReachLoseCon()
    {
        if (IsExempt()) return false;
        if (firstReachedLoseCon) return true;
        if (difficultyConfig == null) return false;
        if (!loseConInitialized && difficultyConfig.hp != HardPatternType.DynamicHard)
        {
            HardProgress = difficultyConfig.hp == HardPatternType.AlternatingHard ? PlannedProgress : HardProgress.None;
            loseConInitialized = true;
        }
        if (CheckLoseCon() || CheckLoseEarly()) BeginLoss();
        return firstReachedLoseCon;
    }

    /// <summary>
    /// Whether the planned loss is due. The threshold must be reached both as a number of screws and as a percentage of them.
    /// </summary>
    public bool CheckLoseCon() => activeScrews.Count <= screwLoseThreshold && ScrewShare <= loseProgessThreshold;

    bool HasMoreThan(float share) => activeLevelObjectCount > share * allLevelObjectCount && activeScrews.Count > share * allScrewsCount;
}
